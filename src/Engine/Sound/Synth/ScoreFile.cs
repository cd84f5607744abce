using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tirovan.Engine;

/// <summary>Reads scores and instruments; a fault names the file and the line.</summary>
internal static class ScoreFile
{
    private static readonly JsonSerializerOptions options = new()
    {
        PropertyNameCaseInsensitive = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new Phrases() },
    };

    private static readonly Lazy<Dictionary<string, Instrument>> instruments = new(() =>
    {
        Dictionary<string, Instrument> band = [];
        Use<Dictionary<string, Instrument>>("music/instruments.json", found => band = found);
        return band;
    });

    /// <summary>The band's instruments, which every score can use.</summary>
    public static Dictionary<string, Instrument> Instruments => instruments.Value;

    /// <summary>Reads a file and gives it to some work. An error is logged in one line, and the game goes on.</summary>
    public static void Use<T>(string file, Action<T> work)
    {
        try
        {
            work(Parse<T>(Assets.ReadText(file)));
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Log.Error($"{file}: {e.Message}");
        }
    }

    public static T Parse<T>(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, options) ?? throw new FormatException("the file is empty");
        }
        catch (JsonException e)
        {
            throw new FormatException($"line {e.LineNumber + 1}, {e.Path}: {e.Message.Split(" Path:")[0]}");
        }
    }

    /// <summary>A long line may be written as a list, one phrase in each string.</summary>
    private sealed class Phrases : JsonConverter<string>
    {
        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType != JsonTokenType.StartArray) return reader.GetString() ?? "";
            using var phrases = JsonDocument.ParseValue(ref reader);
            return string.Join(" | ", phrases.RootElement.EnumerateArray().Select(phrase => phrase.GetString()));
        }

        public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
    }
}
