using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A scene as it is written in assets/scenes; the README.md there tells how to read it.</summary>
public sealed class SceneFile
{
    [JsonIgnore] public string Name { get; private set; } = "";
    public string Kind { get; set; } = "";
    public bool Indoor { get; set; }
    /// <summary>The music by day; `stop` for silence.</summary>
    public musicEnum? Music { get; set; }
    public bool OutOfTown { get; set; }
    public bool Garden { get; set; }
    /// <summary>True when people take off their shoes here.</summary>
    public bool Barefoot { get; set; }
    /// <summary>True when the scene is part of a holiday: its square, a game or a visit.</summary>
    public bool Feast { get; set; }
    /// <summary>Another scene whose layout this one shows.</summary>
    public string? Like { get; set; }
    public Rect Bounds { get; set; } = new(-9, -5, 9, 5);
    public Vector2 Start { get; set; }
    /// <summary>True when the player can walk about here; otherwise the scene is a picture for a game or a menu.</summary>
    public bool Walk { get; set; } = true;
    public Rect? Camera { get; set; }
    /// <summary>What the camera shows first when the player comes here for the first time; in a room it is the foot of the back
    /// wall.</summary>
    public Vector2? Landmark { get => field ?? (IsRoom ? Bounds.Center with { Y = Bounds.Top } : null); set; }
    /// <summary>How close the camera is: the smaller the number, the more of a landscape is seen. In rooms it is computed.</summary>
    public float Zoom { get; set; } = 0.75f;

    public string? Rim { get; set; }
    public bool Open { get; set; }
    public string[] Floors { get; set; } = [];
    public string[] Walls { get; set; } = [];
    public string[] Put { get; set; } = [];
    public string[] Grow { get; set; } = [];
    public string[] Closed { get; set; } = [];
    public string[] Shown { get; set; } = [];
    public Dictionary<string, string[]> Groups { get; set; } = [];
    public string[] Fishing { get; set; } = [];
    public string[] Light { get; set; } = [];
    public Rect[] Blocks { get; set; } = [];
    public Dictionary<string, SceneStrip> Strips { get; set; } = [];

    public Dictionary<string, Vector2> Rubbish { get; set; } = [];
    public Dictionary<string, Vector2> Mounds { get; set; } = [];
    public SceneThing[] Objects { get; set; } = [];
    public Dictionary<string, Vector2> Points { get; set; } = [];
    public SceneExit[] Exits { get; set; } = [];

    [JsonIgnore] public bool IsRoom => Rim != null;
    [JsonIgnore] public string Path => $"scenes/{Name}.json";

    /// <summary>The names of all scenes, which are those of their files.</summary>
    public static IEnumerable<string> Names => Assets.List("scenes", "*.json").Select(System.IO.Path.GetFileNameWithoutExtension)!;

    public static SceneFile Load(string name)
    {
        var found = Names.FirstOrDefault(n => n.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? throw new FileNotFoundException($"scenes: there is no scene \"{name}\"");
        try
        {
            var json = Assets.Read($"scenes/{found}.json");
            JsonNulls.Refuse(json);
            var file = JsonSerializer.Deserialize(json, WorldJson.Default.SceneFile)!;
            if (file.Bounds is not { Width: > 1, Height: > 1 }) throw new FormatException("$.bounds: there is no room between them");
            file.Name = found;
            return file;
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"scenes/{found}.json: line {e.LineNumber + 1}, {e.Path}: {e.Message.Split(" Path: ")[0]}", e);
        }
        catch (FormatException e)
        {
            throw new InvalidDataException($"scenes/{found}.json: {e.Message}", e);
        }
    }
}

/// <summary>A strip of scenery that passes by without end.</summary>
public sealed record SceneStrip(float Length, string[] Put);

/// <summary>A thing that code looks up by its path. Without a slash it lies below /objects.</summary>
public sealed record SceneThing(string Name, Vector2? At = null, string Is = "")
{
    public string? Popup { get; set; }
    public string? Level { get; set; }
    public string? Place { get; set; }
    public string? Skill { get; set; }
    public string? Index { get; set; }
    public string? Item { get; set; }
    public string? Car { get; set; }
    public string? Investigation { get; set; }
    public string[] Serves { get; set; } = [];

    [JsonIgnore] public string Path => Name.StartsWith('/') ? Name : "/objects/" + Name;

    /// <summary>Reads a number that may be left out; it is 0 then.</summary>
    public static int Count(string? text) => text == null ? 0 : int.Parse(text, CultureInfo.InvariantCulture);
}

/// <summary>A way to another scene and the place where one arrives there.</summary>
public sealed record SceneExit(string To, string By, Vector2? At = null)
{
    public string? Dir { get; set; }
    public string? Object { get; set; }
    public Vector2? Arrive { get; set; }
    /// <summary>Until this condition holds, the game sends nobody this way; null for a way without a condition. Places that the player has
    /// to find by chance have `never`.</summary>
    public Condition? When { get; set; }
    /// <summary>True when there is no way back.</summary>
    public bool OneWay { get; set; }
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    RespectRequiredConstructorParameters = true, UseStringEnumConverter = true,
    Converters = [typeof(PointConverter), typeof(BoxConverter)])]
[JsonSerializable(typeof(SceneFile))]
[JsonSerializable(typeof(Dictionary<string, Piece>))]
internal sealed partial class WorldJson : JsonSerializerContext;

/// <summary>Reads a point, written as [x, y].</summary>
internal sealed class PointConverter : JsonConverter<Vector2>
{
    public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        Span<float> n = stackalloc float[2];
        Numbers.Read(ref reader, n);
        return new(n[0], n[1]);
    }

    public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options) => throw new NotSupportedException();
}

/// <summary>Reads a box, written as [left, bottom, right, top].</summary>
internal sealed class BoxConverter : JsonConverter<Rect>
{
    public override Rect Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        Span<float> n = stackalloc float[4];
        Numbers.Read(ref reader, n);
        return new(n[0], n[1], n[2], n[3]);
    }

    public override void Write(Utf8JsonWriter writer, Rect value, JsonSerializerOptions options) => throw new NotSupportedException();
}

internal static class Numbers
{
    public static void Read(ref Utf8JsonReader reader, scoped Span<float> into)
    {
        if (reader.TokenType != JsonTokenType.StartArray) throw new JsonException($"{into.Length} numbers are wanted");
        for (var i = 0; i < into.Length; i++)
            into[i] = reader.Read() && reader.TokenType == JsonTokenType.Number ? reader.GetSingle()
                : throw new JsonException($"{into.Length} numbers are wanted");
        if (!reader.Read() || reader.TokenType != JsonTokenType.EndArray) throw new JsonException($"only {into.Length} numbers are wanted");
    }
}
