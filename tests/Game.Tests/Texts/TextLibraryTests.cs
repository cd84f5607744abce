/*
 * Tests how a text is found and filled in: by language, with its placeholders, from a newer cache
 * or from the built-in texts, and with a fallback when something is missing. The library keeps its
 * texts in static state and loads them when they are first asked for. Each test therefore starts
 * unloaded, and those about the cache write the cache and version files before the first
 * `showText`. Further tests cover version numbers, a sign on screen and the debug log.
 */
using System.Text;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class TextLibraryTests : GameTest
{
    /// <summary>
    /// The first text has one language and the second has two. `UIX_YES` is missing on purpose, so
    /// that a test can see it come from the built-in texts.
    /// </summary>
    private static readonly List<JsonTextLibraryModel> newer = [new("UIX_OK", ["Fine"]), new("tX_new", ["New", "Baru"])];

    public TextLibraryTests() => TextLibrary.Unload();

    public override void Dispose()
    {
        TextLibrary.Unload();
        base.Dispose();
    }

    /// <summary>
    /// The language is changed without unloading in between, so a lookup must read
    /// `GameData.language` anew instead of keeping an earlier answer.
    /// </summary>
    [Fact]
    public void A_change_of_language_shows_at_once()
    {
        Assert.Equal("Yes", TextLibrary.showText("UIX_YES"));
        GameData.language = (int)languageCode.Thai;
        Assert.Equal("ใช่", TextLibrary.showText("UIX_YES"));
        Assert.Equal("Sim", ShowIn(languageCode.Portuguese));
    }

    [Fact]
    public void Looking_up_a_text_allocates_nothing()
    {
        // The first round loads the texts, which does allocate, so it has to run before the
        // counter is read.
        LookUp();
        // Counts this thread alone, so tests that run beside this one do not disturb the figure.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) LookUp();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        static void LookUp()
        {
            TextLibrary.showText("UIX_YES");
            TextDisplayHelper.DisplayUIText(UITextDisplay.SAVEANDSLEEP);
            TextDisplayHelper.DisplaySceneName("inside_rumah");
            TextDisplayHelper.ShowTimeName(dayPart.night);
            TextDisplayHelper.translateJobName("Guru");
            timeTool.showDay();
            timeTool.showClock();
        }
    }

    /// <summary>
    /// `VAR10` and `MYVAR1` contain `VAR1` but are other words and stay. A value that looks like a
    /// placeholder itself is left as inserted, and an empty value leaves its placeholder standing.
    /// </summary>
    [Fact]
    public void Only_whole_placeholder_words_are_replaced()
    {
        string[] text = ["Open VAR1 to VAR2, (VAR1) not VAR10 or MYVAR1"];
        Assert.Equal("Open 08:00 to 17:00, (08:00) not VAR10 or MYVAR1", TextLibrary.showText(text, "08:00", "17:00"));
        Assert.Equal("Open VAR1 to VAR1, (VAR1) not VAR10 or MYVAR1", TextLibrary.showText(text, "VAR1", "VAR1"));
        Assert.Equal("Open VAR1 to 17:00, (VAR1) not VAR10 or MYVAR1", TextLibrary.showText(text, "", "17:00"));
    }

    /// <summary>
    /// The fallbacks differ: an unknown key, scene or `dayPart.none` shows nothing, a display name
    /// shows itself in capitals, and a job shows the name it was given.
    /// </summary>
    [Fact]
    public void Missing_texts_show_what_is_known()
    {
        Assert.Equal("", TextLibrary.showText("tX_noSuchText"));
        Assert.Equal("", TextDisplayHelper.DisplaySceneName("nowhere"));
        Assert.Equal("HOP", TextDisplayHelper.DisplayUIText("hop"));
        Assert.Equal("juggler", TextDisplayHelper.translateJobName("juggler"));
        Assert.Equal("", TextDisplayHelper.ShowTimeName(dayPart.none));
    }

    /// <summary>
    /// The language is an index into the array. French lies beyond two entries, so index 0,
    /// English, is shown; an empty or null array gives an empty string.
    /// </summary>
    [Theory]
    [InlineData(languageCode.French, new[] { "Hello", "Halo" }, "Hello")]
    [InlineData(languageCode.Indonesia, new[] { "Hello", "Halo" }, "Halo")]
    [InlineData(languageCode.French, new string[0], "")]
    [InlineData(languageCode.French, null, "")]
    public void Records_with_few_languages_show_English(languageCode language, string[]? texts, string shown)
    {
        GameData.language = (int)language;
        Assert.Equal(shown, JsonConvertionHelper.GetTextArrayOffsetHandler(texts));
        Assert.Equal(shown, TextLibrary.showText(texts));
    }

    [Fact]
    public void Names_take_their_place_in_sentences()
    {
        GameData.playerName = "Ujang";
        // No baby name is set yet, so `Adek` takes its place.
        Assert.Equal("Hi Ujang, hi Adek", TextDisplayHelper.replacePlaceholderText("Hi $playerName, hi $childName"));
        GameData.BABY_NAME = "Melati";
        // A pair handed in wins over the game's own value: `Budi` replaces the player's name,
        // while the child's name still comes from `GameData`.
        Assert.Equal("Hi Budi, hi Melati",
            TextDisplayHelper.replacePlaceholderText("Hi $playerName, hi $childName", "$playerName", "Budi"));
        // An empty value handed in does not blank the name; `$playerName` falls back to `Ujang`.
        Assert.Equal("Ujang, 5, Melati",
            TextDisplayHelper.replacePlaceholderText("$playerName, $n, $childName", ["$playerName", "$n"], ["", "5"]));
    }

    /// <summary>
    /// The version must be above the built-in one for the cache to count. The cache is laid over
    /// the built-in texts: one changed, one added, and `UIX_YES` still there.
    /// </summary>
    [Fact]
    public void A_newer_cache_is_shown_over_the_built_in_texts()
    {
        JsonTextLib.CreateJsonFromTextLib(JsonTextLib.CacheFile, newer);
        JsonConvertionHelper.ReplaceLocalJsonVersion("1.1.0", JsonTextLib.VersionFile);
        Assert.Equal(["Fine", "New", "Yes"], new[] { "UIX_OK", "tX_new", "UIX_YES" }.Select(TextLibrary.showText));
    }

    /// <summary>
    /// With empty content no cache file is written at all. Either way the stored version must drop
    /// back to the built-in one, or it would go on claiming 1.1.0 for texts that are not there.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("damaged")]
    public void A_newer_cache_that_is_lost_gives_way_to_the_built_in_texts(string content)
    {
        JsonConvertionHelper.ReplaceLocalJsonVersion("1.1.0", JsonTextLib.VersionFile);
        if (content.Length > 0) App.Files.WriteText(JsonTextLib.CacheFile, content.PadRight(200));
        Assert.Equal("OK", TextLibrary.showText("UIX_OK"));
        Assert.Equal(GameData.jsonTextLibraryVersion, JsonConvertionHelper.GetLocalJsonVersion(JsonTextLib.VersionFile));
    }

    /// <summary>
    /// Run together as digits, 1.0.10 would be 1010 and beat 110, so the parts must be compared one
    /// by one. Letters and a line break behind a number do no harm, and a version without any
    /// number ranks below 0.0.1.
    /// </summary>
    [Theory]
    [InlineData("1.0.10", "1.1.0")]
    [InlineData("0.0.0", "1.0.2b")]
    [InlineData("ERROR", "0.0.1")]
    [InlineData("1.9", "2\n")]
    public void Versions_compare_number_by_number(string older, string later) =>
        Assert.True(JsonConvertionHelper.ParseVersion(older) < JsonConvertionHelper.ParseVersion(later));

    /// <summary>
    /// Both a very short and a longer file of zero bytes must read as 0.0.0, after which the
    /// built-in texts are shown.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(200)]
    public void A_damaged_version_file_counts_as_none(int length)
    {
        App.Files.Write(JsonTextLib.VersionFile, new byte[length]);
        Assert.Equal("0.0.0", JsonConvertionHelper.GetLocalJsonVersion(JsonTextLib.VersionFile));
        Assert.Equal("OK", TextLibrary.showText("UIX_OK"));
    }

    [Fact]
    public void A_sign_follows_the_language()
    {
        // Builds a bare scene in place of the real one; the sign needs no more than an interface
        // to hang in.
        App.Scenes.Build = name => new(name);
        App.Scenes.Load("street");
        Host.Frame();
        var sign = App.Scenes.Current!.Interface.Popups.Add(new TranslateThisText(["Exit", "Keluar"], Style.Text));
        Assert.Equal("Exit", sign.Text);
        GameData.language = (int)languageCode.Indonesia;
        // The sign gets a frame to take up the new language before its text is read again.
        Host.Frame();
        Assert.Equal("Keluar", sign.Text);
    }

    [Fact]
    public void The_log_can_be_sent_in()
    {
        JsonConvertionHelper.GetLocalJsonVersion("SomeVersion.txt");
        JsonConvertionHelper.MyDebug();
        // `MyDebug` stores the log encoded, so it has to go through `MorluDataFormat.Decode`
        // before it can be read as UTF-8.
        var log = Encoding.UTF8.GetString(MorluDataFormat.Decode(App.Files.Read("MyDebugLog.txt"))!);
        Assert.Contains("Get local json SomeVersion.txt is success", log, StringComparison.Ordinal);
    }

    /// <summary>
    /// Leaves the language changed, so later lookups in the same test use it too.
    /// </summary>
    private static string ShowIn(languageCode language)
    {
        GameData.language = (int)language;
        return TextLibrary.showText("UIX_YES");
    }
}
