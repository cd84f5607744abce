using System.Collections.Concurrent;
using System.Text.Json;

namespace CoreGame;

/// <summary>Everybody's outfits by name: "Nabila" in everyday clothes, "Nabila/work" at work.
/// Each is read when it is first asked for.</summary>
public static class Looks
{
    private const string Folder = "art/people/", NoShoes = "+barefoot";
    private static readonly Lazy<Dictionary<string, JsonElement>> written = new(() => Open("looks.json"));
    private static readonly Lazy<Dictionary<string, JsonElement>> aliases = new(() => Open("aliases.json"));
    private static readonly Lazy<Dictionary<string, JsonElement>> poses = new(() => Open("poses.json"));
    private static readonly ConcurrentDictionary<string, Lazy<Look>> looks = new(StringComparer.OrdinalIgnoreCase);
    private static readonly ConcurrentDictionary<string, Lazy<Pose>> readPoses = new(StringComparer.Ordinal);

    public static IEnumerable<string> Names => written.Value.Keys;
    public static IEnumerable<string> Poses => poses.Value.Keys;

    public static bool Knows(string name) => KeyOf(name.Split('+')[0]) != null;

    /// <summary>Finds a look. A missing outfit becomes everyday clothes, an unknown name a plain figure.
    /// "child/femaleSmall+Citra" gives the child Citra's hair colour.</summary>
    public static Look Find(string name) => looks.GetOrAdd(name, static name => new(() => Read(name))).Value;

    /// <summary>The name of somebody's look in clothes that the game calls "Work", "Costume03" or "Funeral".</summary>
    public static string In(string who, string clothes) => clothes switch
    {
        "" or "Normal" => who,
        "Funeral" => $"{who}/mourning",
        _ when clothes.StartsWith("Costume", StringComparison.Ordinal) => $"{who}/{clothes["Costume".Length..].TrimStart('0')}",
        _ => $"{who}/{clothes.ToLowerInvariant()}",
    };

    /// <summary>The name of a look in this place: without shoes where people take them off at the door.</summary>
    public static string At(string place, string name) =>
        Places.All.GetValueOrDefault(place) is { Barefoot: true } ? name + NoShoes : name;

    public static Pose Pose(string name) => readPoses.GetOrAdd(name, static name => new(() => ReadPose(name))).Value;

    private static Look Read(string name)
    {
        if (name.EndsWith(NoShoes, StringComparison.Ordinal)) return Read(name[..^NoShoes.Length]).WithoutShoes();
        var (own, mother) = name.Split('+') is [var first, var second] ? (first, second) : (name, null);
        if (KeyOf(own) is not { } key)
        {
            Log.Warn($"{Folder}looks.json: nobody is called \"{own}\"");
            return Look.Plain;
        }
        var look = Read(key, written.Value[key]);
        if (mother != null && look != Look.Plain && Find(mother).Colours.TryGetValue("hair", out var hair)) look.Colours["hair"] = hair;
        return look;
    }

    /// <summary>Reads a look. A damaged one is reported in the log and replaced by the plain figure.</summary>
    internal static Look Read(string name, JsonElement text)
    {
        try
        {
            JsonNulls.Refuse(text);
            var look = text.Deserialize(PeopleFormat.Default.Look)!;
            Tones.Check(look);
            return look;
        }
        catch (Exception e) when (e is JsonException or FormatException)
        {
            Log.Warn($"{Folder}looks.json: look \"{name}\": {e.Message}");
            return Look.Plain;
        }
    }

    private static Pose ReadPose(string name)
    {
        const string file = Folder + "poses.json";
        try
        {
            if (poses.Value.TryGetValue(name, out var text)) return new(text.Deserialize(PeopleFormat.Default.PoseText)!);
            Log.Warn($"{file}: there is no pose \"{name}\"");
        }
        catch (Exception e) when (e is JsonException or FormatException)
        {
            Log.Warn($"{file}: pose \"{name}\": {e.Message}");
        }
        return name == "stand" ? new(new() { All = [["shadow", "legs 0", "body 0", "face"]] }) : Pose("stand");
    }

    private static string? KeyOf(string name)
    {
        if (aliases.Value.TryGetValue(name, out var other)) name = other.GetString()!;
        if (written.Value.ContainsKey(name)) return name;
        var outfit = name.LastIndexOf('/');
        return outfit > 0 ? KeyOf(name[..outfit]) : null;
    }

    internal static Dictionary<string, JsonElement> Open(string name)
    {
        var records = new Dictionary<string, JsonElement>(StringComparer.OrdinalIgnoreCase);
        try
        {
            foreach (var record in JsonDocument.Parse(Assets.Read(Folder + name)).RootElement.EnumerateObject())
                if (!records.TryAdd(record.Name, record.Value)) Log.Warn($"{Folder}{name}: \"{record.Name}\" is there twice");
        }
        catch (Exception e) when (e is JsonException or IOException or InvalidOperationException)
        {
            Log.Warn($"{Folder}{name}: {e.Message}");
        }
        return records;
    }
}
