using System.Globalization;

namespace CoreGame;

/// <summary>Texts whose keys follow from a name or a number, and the names that sentences speak of.</summary>
public static partial class TextDisplayHelper
{
    public const string PlayerName = "$playerName";
    public const string ChildName = "$childName";

    /// <summary>The name of the player's child. Without a child it is a general word, since the gallery can show scenes of other games that
    /// speak of one.</summary>
    public static string NameOfChild => GameData.BABY_NAME.Length > 0 ? GameData.BABY_NAME : TextLibrary.showText("tX_anyChild");

    /// <summary>Speakers who are no residents, such as the landlord.</summary>
    public static string DisplayUnNPCName(string characterName) => TextLibrary.showText($"tX_{characterName}_Name");

    public static string DisplaySceneName(string sceneName) => TextLibrary.Find("DSN_", KnownAs(sceneName)) ?? "";
    /// <summary>The name by which a place is known. The old hotel gets a new one when it has been restored.</summary>
    public static string KnownAs(string sceneName) =>
        sceneName == "inside_hotelRusak" && GameData.STORY_JOKOASIH[JokoAsihStep.HotelBuilt] == 1
            ? "inside_hotelRusak_restored" : sceneName;
    public static string DisplayUIText(UITextDisplay label) => DisplayUIText(Enum.GetName(label) ?? "");
    public static string DisplayUIText(string displayText)
    {
        var label = displayText.ToUpperInvariant();
        return TextLibrary.Find("UIX_", label) ?? label;
    }

    public static string DisplayFishingLocation(fishingLocation location)
    {
        var name = Enum.GetName(location) ?? "";
        return TextLibrary.Find("DFL_", name) ?? name;
    }

    /// <summary>How far somebody or something has come, such as "Lv. 2".</summary>
    public static string DisplayLevel(int level) => TextLibrary.showText("tX_level", $"{level}");

    public static string translateJobName(string originalJobName) => TextLibrary.Find("TJN_", originalJobName) ?? originalJobName;

    public static string showDayName(int dayNumber, bool isAbbreviated) =>
        ShowNumbered(isAbbreviated ? "SDN_A" : "SDN_", dayNumber);
    public static string showMonthName(int monthNumber, bool isAbbreviated) =>
        ShowNumbered(isAbbreviated ? "SDN_AM" : "SDN_M", monthNumber);

    public static string ShowTimeName(dayPart daypart) => TextLibrary.Find("SDN_", Enum.GetName(daypart)) ?? "";

    /// <summary>The player's and the child's name are known; any other placeholder needs its new word.</summary>
    public static string replacePlaceholderText(string sentence, string placeholderText = PlayerName, string newWord = "") =>
        WithChildName(placeholderText.Length == 0 ? sentence : sentence.Replace(placeholderText,
            placeholderText == PlayerName && newWord.Length == 0 ? GameData.playerName : newWord));

    public static string replacePlaceholderText(string sentence, string[] placeholderTexts, string[] newWords)
    {
        foreach (var (placeholder, newWord) in placeholderTexts.Zip(newWords).Where(pair => pair.First.Length > 0))
            sentence = sentence.Replace(placeholder, placeholder == PlayerName ? GameData.playerName : newWord);
        return WithChildName(sentence);
    }

    /// <summary>The names in one text. A name that occurs several times is there once, with its number.</summary>
    public static string List(IEnumerable<string> names) =>
        string.Join(", ", names.CountBy(name => name).Select(name => name.Value > 1 ? $"{name.Key} x{name.Value}" : name.Key));

    private static string ShowNumbered(string prefix, int number)
    {
        Span<char> digits = stackalloc char[11];
        number.TryFormat(digits, out var length, provider: CultureInfo.InvariantCulture);
        return TextLibrary.Find(prefix, digits[..length]) ?? "";
    }

    private static string WithChildName(string sentence) =>
        sentence.Contains(ChildName, StringComparison.Ordinal) ? sentence.Replace(ChildName, NameOfChild) : sentence;
}
