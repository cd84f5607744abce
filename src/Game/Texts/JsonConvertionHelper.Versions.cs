using System.Globalization;
using System.Text;

namespace CoreGame;

public static partial class JsonConvertionHelper
{
    private const string NoVersion = "0.0.0";
    private static readonly char[] versionMarkers = ['a', 'b', 'r'];

    /// <summary>The version in a version file. A missing file is begun with "0.0.0", an unreadable one counts as that.</summary>
    public static string GetLocalJsonVersion(string Jsonfileversion)
    {
        try
        {
            if (!App.Files.Exists(Jsonfileversion)) WriteVersion(Jsonfileversion, NoVersion);
            var version = MorluDataFormat.Decode(App.Files.Read(Jsonfileversion)) ?? throw new InvalidDataException("It is cut off.");
            Note($"Get local json {Jsonfileversion} is success");
            return Encoding.UTF8.GetString(version);
        }
        catch (Exception e)
        {
            Note($"Error get local json {Jsonfileversion} , {e.Message}");
            return NoVersion;
        }
    }

    public static void ReplaceLocalJsonVersion(string gVersion, string Jsonfilepath)
    {
        try
        {
            WriteVersion(Jsonfilepath, gVersion);
            Note($"Replace local json {Jsonfilepath} is success");
        }
        catch (Exception e)
        {
            Note($"Error Replace local {Jsonfilepath} , {e.Message}");
        }
    }

    public static string FilterVersionMarker(string str, IEnumerable<char> charsToRemove) =>
        string.Concat(str.Where(c => !charsToRemove.Contains(c)));

    /// <summary>"1.0.2", "1.0.2b" and "r1.0.2" are the same version. Versions compare number by number; a part that is no number counts as
    /// 0.</summary>
    public static Version ParseVersion(string text)
    {
        var numbers = FilterVersionMarker(text, versionMarkers).Split('.')
            .Select(part => int.TryParse(part, CultureInfo.InvariantCulture, out var number) ? Math.Max(number, 0) : 0)
            .ToArray();
        return new(numbers[0], numbers.ElementAtOrDefault(1), numbers.ElementAtOrDefault(2));
    }

    /// <summary>True for a version as a server may send it: up to three numbers, and nothing else but markers and blanks.</summary>
    public static bool IsVersion(string text) =>
        FilterVersionMarker(text, versionMarkers).Trim().Split('.') is { Length: <= 3 } numbers
        && numbers.All(number => int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out _));

    private static void WriteVersion(string file, string version) =>
        App.Files.Write(file, MorluDataFormat.Encode(Encoding.UTF8.GetBytes(version)));
}
