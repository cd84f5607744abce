using System.Text.Json;
using System.Text.Json.Serialization;
using CoreGame;

namespace breakScene;

/// <summary>A commercial as its file in assets/commercials tells it: a few shots,
/// of which the last one stays. Words are keys of texts.</summary>
public sealed record Film(string Colour, Shot[] Shots)
{
    private static readonly JsonSerializerOptions format = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter() }, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true,
    };

    /// <summary>Reads a film; null when the file is missing or damaged.</summary>
    public static Film? Load(string name)
    {
        try
        {
            return JsonSerializer.Deserialize<Film>(Assets.ReadText($"commercials/{name}.json"), format) is { Shots.Length: > 0 } film
                && Palette.Has($"{film.Colour}1") ? film : throw new JsonException("It needs shots and a colour of the palette");
        }
        catch (Exception e) when (e is IOException or JsonException)
        {
            Log.Error($"commercials/{name}.json cannot be played", e);
            return null;
        }
    }
}

/// <summary>One picture of a film, with a drawing from art/views or, without `View`, turning rays behind the cast.
/// `Says` is a spoken line, `Name` the shop's name.</summary>
public sealed record Shot(Actor[] Cast, string View = "", string Says = "", soundEnum Sound = soundEnum.none, bool Quakes = false)
{
    public string Name { get; init; } = "";
    public string[] Slogans { get; init; } = [];
}

/// <summary>A person (`Who`) or a drawing below art (`Thing`), which appears `After` some seconds. `Size` is its height.</summary>
public sealed record Actor(float X, float Y, float Size, string Who = "", string Thing = "", Motion Moves = Motion.Pop, float After = 0)
{
    public expressionOption Mood { get; init; } = expressionOption.Normal;
    public soundEnum Sound { get; init; }
}

public enum Motion { Pop, Rise, Slide, Drop, Hop, Tremble, Fly }
