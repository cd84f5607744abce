/*
 * Counts events by name in four dictionaries, which start empty and only grow. Callers report each
 * event through Enter, Open, Use or Press and ask for the counts later, as Wanderer does to prefer
 * what it has done least. Days is kept by the caller, and ToString sums everything up.
 */
using System.Text;
using CoreGame;

namespace Tirovan.Tools;

/// <summary>How often a player has come to each place, popup and thing.</summary>
public sealed class Tally
{
    /// <summary>
    /// Only names that are both a scene file and a value of sceneName are expected, so others are
    /// counted but left out of the summary.
    /// </summary>
    private static readonly string[] scenes = [.. SceneFile.Names.Intersect(Enum.GetNames<sceneName>()).Order()];
    private static readonly string[] popups = [.. Enum.GetValues<popupName>().Where(PopupTemplates.Has).Select(name => $"{name}").Order()];
    private readonly Dictionary<string, int> scenesSeen = [], popupsSeen = [], thingsUsed = [], buttonsPressed = [];

    public int Days { get; set; }

    public void Enter(string scene) => Count(scenesSeen, scene);
    public void Open(string popup) => Count(popupsSeen, popup);
    public void Use(string scene, string thing) => Count(thingsUsed, $"{scene}/{thing}");
    public void Press(string popup, string button) => Count(buttonsPressed, $"{popup}/{button}");

    public int Visits(string scene) => scenesSeen.GetValueOrDefault(scene);
    public int Openings(string popup) => popupsSeen.GetValueOrDefault(popup);
    /// <summary>
    /// The key must be built as in Use. A thing that was never used gives 0.
    /// </summary>
    public int Uses(string scene, string thing) => thingsUsed.GetValueOrDefault($"{scene}/{thing}");
    public int Presses(string popup, string button) => buttonsPressed.GetValueOrDefault($"{popup}/{button}");

    /// <summary>
    /// The number of things is that of different keys, so one door used five times counts once.
    /// </summary>
    public override string ToString() => new StringBuilder()
        .AppendLine($"{Days} days, {thingsUsed.Count} things and people used, {buttonsPressed.Count} buttons pressed")
        .AppendLine(Tell("scenes", scenes, scenesSeen))
        .Append(Tell("popups", popups, popupsSeen)).ToString();

    private static string Tell(string kind, string[] all, Dictionary<string, int> seen) =>
        $"{all.Count(seen.ContainsKey)} of {all.Length} {kind}; never {string.Join(' ', all.Where(name => !seen.ContainsKey(name)))}";

    private static void Count(Dictionary<string, int> counts, string name) => counts[name] = counts.GetValueOrDefault(name) + 1;
}
