using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>What somebody looks like in one outfit: the parts that make up the figure and the portrait, their colours and sizes.</summary>
public sealed class Look
{
    private readonly ConcurrentDictionary<string, Recolour> colours = new(StringComparer.Ordinal);

    public string[] Shadow { get; set; } = ["shadow"];
    [JsonRequired] public string[] Legs { get; set; } = [];
    [JsonRequired] public string[] Body { get; set; } = [];
    [JsonRequired] public string[] Face { get; set; } = [];
    /// <summary>Parts in front of everything else, such as the side of a pushchair.</summary>
    public string[] Front { get; set; } = [];
    public string[] Bust { get; set; } = [];
    /// <summary>The parts of the portrait. A star in a name stands for the mood.</summary>
    public string[] Portrait { get; set; } = [];

    /// <summary>The tones that replace those in which the parts are drawn.</summary>
    public Dictionary<string, string> Colours { get; set; } = [];
    /// <summary>Further replacements for single parts, by the part's name.</summary>
    public Dictionary<string, Dictionary<string, string>> Own { get; set; } = [];

    public float Size { get; set; } = 1;
    /// <summary>Stretches legs and body sideways.</summary>
    public float Wide { get; set; } = 1;
    /// <summary>The height at which the body floats above the ground.</summary>
    public float Lift { get; set; }
    /// <summary>How much less a small body moves up and down than a grown one.</summary>
    public float Drop { get; set; } = 1;
    public float Alpha { get; set; } = 1;
    public HeadPlace Head { get; set; } = new();
    public BustSize? BustSize { get; set; }
    /// <summary>World units that two steps cover.</summary>
    public float Stride { get; set; } = 1.15f;

    /// <summary>Poses that this body replaces by another one, such as an animal that lies down to sleep.</summary>
    public Dictionary<string, string> Poses { get; set; } = [];

    /// <summary>The other people in the portrait, from the back to the front.</summary>
    public Neighbour[] Beside { get; set; } = [];
    /// <summary>Moods that are shown as another one.</summary>
    public Dictionary<string, string> Moods { get; set; } = [];

    public Recolour ColoursOf(string part) =>
        colours.GetOrAdd(Own.ContainsKey(part) ? part : "", static (part, look) => Tones.Exchange(look, part), this);

    public Look WithoutShoes()
    {
        var bare = (Look)MemberwiseClone();
        bare.Legs = Array.ConvertAll(Legs, Undress);
        return bare;

        // Ghosts have no feet, so they keep their legs as they are
        static string Undress(string part) =>
            part.IndexOf("legs-", StringComparison.Ordinal) is >= 0 and var at && part[at..] != "legs-none" ? part[..at] + "legs-bare" : part;
    }

    /// <summary>The plain figure that is shown when a look is missing or damaged.</summary>
    public static Look Plain { get; } = new()
    {
        Legs = ["legs-shoe", "bottom-trousers"], Body = ["far", "body", "top-tee", "arms"], Face = ["head", "face-man", "hair-crop"],
        Bust = ["bust", "cloth-tee"], Portrait = ["face", "mood-man-*", "hair-crop"],
    };
}

/// <summary>How the head sits on another body; `Left` counts in the side view only.</summary>
public sealed record HeadPlace(float Left = 0, float Down = 0, float Scale = 1);

public sealed record BustSize(float Wide, float High);

public sealed record Neighbour(string Look, float Right = 0, float Down = 0, float Scale = 1);

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true)]
[JsonSerializable(typeof(Look))]
[JsonSerializable(typeof(PoseText))]
[JsonSerializable(typeof(Dictionary<string, string[]>))]
[JsonSerializable(typeof(Dictionary<string, string>))]
internal sealed partial class PeopleFormat : JsonSerializerContext;
