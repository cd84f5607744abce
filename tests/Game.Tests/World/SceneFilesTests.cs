/*
 * Loads every scene file and runs SceneCheck over each, then spoils area01 in known ways to prove
 * that the checks notice. Check builds and enters the scene, and joins the faults from SceneCheck
 * with lines caught from the log in the meantime. A separate test compares each signpost's boards
 * with the side on which the exits lie.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Every scene file at once: what it names exists, and everything in it can be reached and used.</summary>
public sealed class SceneFilesTests : SceneTest
{
    /// <summary>
    /// xUnit constructs the class once for each test case, so every case fills a dictionary of its
    /// own. Names are matched without regard to case.
    /// </summary>
    private readonly Dictionary<string, SceneFile> files =
        SceneFile.Names.Select(SceneFile.Load).ToDictionary(file => file.Name, StringComparer.OrdinalIgnoreCase);

    public SceneFilesTests() => Finish(ContentLibraries.LoadAll());

    [Fact]
    public void Every_scene_holds_together()
    {
        // The paths of all scenes together, because shared code may look for a thing that only
        // some scenes have. A path is lost only when no scene has it.
        var everywhere = files.Values.SelectMany(SceneCheck.PathsOf).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var lost = from code in SceneCheck.LookedUp() where !everywhere.Contains(code.Path) select $"{code.File}: no scene has {code.Path}";
        Faults.None(files.Values.SelectMany(file => Check(file).Select(fault => $"{file.Path}: {fault}")).Concat(lost));
    }

    /// <summary>
    /// The second text is a part of the expected fault. "does nothing" and the unicorn are not
    /// among SceneCheck's own messages; they arrive through the log.
    /// </summary>
    [Theory]
    [InlineData("a wall across the street", "gudangPakRT cannot be reached")]
    [InlineData("a point inside a house", "hearth cannot be reached")]
    [InlineData("a house without a way out", "exit to inside_gudangPakRT: no way leads back")]
    [InlineData("a door without an exit", "pintuLaundry leads nowhere")]
    [InlineData("a lost group", "looks for /groups/showNormalObject")]
    [InlineData("a lost object", "looks for /objects/sungai")]
    [InlineData("a thing of an unknown kind", "sungai does nothing")]
    [InlineData("a piece that nobody drew", "street/unicorn")]
    [InlineData("a street without music", "no music")]
    public void A_spoilt_scene_is_found_out(string spoilt, string fault)
    {
        var town = files["area01"];
        switch (spoilt)
        {
            case "a wall across the street": (town.Start, town.Blocks) = (new(12, -7), [new(2, -40, 3, 40)]); break;
            case "a point inside a house": town.Points["hearth"] = new(-2.5f, 0.8f); break;
            // The house is spoilt, but the fault shows in the town, whose exit to it now has no
            // way back.
            case "a house without a way out": files["inside_gudangPakRT"].Exits = []; break;
            // Without its exits the town's door has nowhere to lead, which is what Unusable
            // reports.
            case "a door without an exit": town.Exits = []; break;
            case "a lost group": town.Groups.Remove("showNormalObject"); break;
            case "a lost object": town.Objects = [.. town.Objects.Where(thing => thing.Name != "sungai")]; break;
            case "a thing of an unknown kind": town.Objects = [.. town.Objects, new("sungai", Is: "river")]; break;
            case "a street without music": town.Music = null; break;
            // The undrawn piece is handled here, as would be any text without a case of its own.
            default: town.Put = [.. town.Put, "street/unicorn 0 0"]; break;
        }
        // Other faults may turn up beside the expected one, since one change can break several
        // things.
        Assert.Contains(Check(town), found => found.Contains(fault, StringComparison.Ordinal));
    }

    /// <summary>Of the two boards the upper one points right.</summary>
    [Fact]
    public void Signposts_point_the_way() => Faults.None(
        from file in files.Values
        from post in SceneLine.All([.. file.Put, .. file.Groups.Values.SelectMany(hidden => hidden)])
        where post.Piece == "street/signpost"
        from board in post.Signs.Index()
        from exit in file.Exits
        where board.Item.Equals($"DSN_{exit.To}", StringComparison.OrdinalIgnoreCase)
        let isRight = exit.Dir == "right" || exit.Dir != "left" && exit.At?.X > post.Numbers[0]
        where isRight != (board.Index == 0)
        select $"{file.Path}: {board.Item} lies to the {(isRight ? "right" : "left")} of its signpost");

    /// <summary>The scene is entered as in the game, so that its objects and its script have had their turn.</summary>
    private List<string> Check(SceneFile file)
    {
        // Takes two sources: error lines or lines naming this file, as they are logged, and then
        // the findings of SceneCheck.
        var faults = new List<string>();
        void Note(string line)
        {
            if (line.StartsWith("ERROR", StringComparison.Ordinal) || line.Contains(file.Path, StringComparison.Ordinal)) faults.Add(line);
        }
        // Subscribed before the scene is built, so that complaints made while building are caught
        // too.
        Log.Written += Note;
        try
        {
            // The scene built here is handed to the loader, so the one that is entered is the very
            // one inspected below.
            var scene = SceneBuilder.Build(file);
            App.Scenes.Build = _ => scene;
            App.Scenes.Load(file.Name);
            Host.Frame();
            if (scene.First<gameBase>() != null) Host.Frame();
            faults.AddRange(new SceneCheck(file, files, scene).Faults());
            return faults;
        }
        finally
        {
            // The log outlives this call, so a handler left behind would go on collecting lines
            // from later scenes.
            Log.Written -= Note;
        }
    }
}
