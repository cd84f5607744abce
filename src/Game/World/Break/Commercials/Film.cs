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

    /// <summary>Nothing when the file is missing or damaged.</summary>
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

/// <summary>Before a drawing of art/views or, without one, before turning rays.
/// Somebody `Says` something, or a shop's `Name` shows.</summary>
public sealed record Shot(Actor[] Cast, string View = "", string Says = "", soundEnum Sound = soundEnum.none, bool Quakes = false)
{
    public string Name { get; init; } = "";
    public string[] Slogans { get; init; } = [];
}

/// <summary>A portrait with its mood, or a drawing below art. It comes `After` some seconds; `Size` is its height.</summary>
public sealed record Actor(float X, float Y, float Size, string Who = "", string Thing = "", Motion Moves = Motion.Pop, float After = 0)
{
    public expressionOption Mood { get; init; } = expressionOption.Normal;
    public soundEnum Sound { get; init; }
}

public enum Motion { Pop, Rise, Slide, Drop, Hop, Tremble, Fly }
