/*
 * Checks the translation call: the request it builds, the reply it reads and where the results are
 * put. A played server gives every request the same reply and notes its path, so the tests compare
 * both the returned text and the addresses asked for.
 */
using CoreGame;
using Tirovan.Engine;
using static CoreGame.VelkoranTranslate;

namespace Tirovan.Tests;

public sealed class TranslationTests : GameTest
{
    private readonly PlayedServer server = new();
    private readonly List<string> asked = [];
    /// <summary>
    /// The first list holds sentence pairs, translation before source. The language found stands
    /// third and the confidence seventh.
    /// </summary>
    private string reply = """[[["Selamat ","Good"],["pagi","morning"]],null,"en",null,null,null,0.5]""";

    public TranslationTests()
    {
        App.Files.WriteText("settings.json", """{"translate_server": "https://words.example"}""");
        server.Answer(path =>
        {
            asked.Add(path);
            return PlayedServer.Text(reply);
        });
    }

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void The_text_travels_as_data_and_its_sentences_are_joined()
    {
        Assert.Equal(new("a&b =?", "Selamat pagi", "en", 0.5f), Finish(TranslateAsync("a&b =?", Language.Hebrew, Language.Zulu)));
        // Blank text comes back without a request, which is why only one path is noted below.
        Assert.Equal(" ", Finish(TranslateAsync(" ", Language.Thai)));
        Assert.Equal(["/translate_a/single?client=gtx&sl=iw&tl=zu&dt=t&dt=bd&dt=rm&dt=at&q=a%26b%20%3D%3F"], asked);
    }

    /// <summary>
    /// In the last case the confidence is no number: the language is kept, but the translation "x"
    /// is dropped with the rest.
    /// </summary>
    [Theory]
    [InlineData("<html>", null)]
    [InlineData("{}", null)]
    [InlineData("[[[]]]", null)]
    [InlineData("""[[["x"]],null,"en",null,null,null,"sure"]""", "en")]
    public void Nonsense_leaves_the_text_as_it_was(string nonsense, string? language)
    {
        reply = nonsense;
        Assert.Equal(new("Hello", "Hello", language), Finish(TranslateAsync("Hello", Language.Thai)));
    }

    [Fact]
    public void One_language_goes_into_its_place_and_several_into_a_list_of_their_own()
    {
        string[] texts = ["Good morning", "", "", ""];
        Assert.Same(texts, Finish(TranslateAsync(texts, [TirovanLanguage.Thai])));
        // Two languages give a new list and leave texts alone. Thai, asked for by itself above,
        // went into the fourth place of the array passed in.
        Assert.Equal(["Selamat pagi", "Selamat pagi"], Finish(TranslateAsync(texts, [TirovanLanguage.Indonesian, TirovanLanguage.All])));
        Assert.Equal(["Good morning", "", "", "Selamat pagi"], texts);
        // Cut at each "&", the third part of the path is the target language; All is asked for as
        // English.
        Assert.Equal(["tl=th", "tl=id", "tl=en"], asked.Select(path => path.Split('&')[2]));
        Assert.Throws<ArgumentException>(() => Finish(TranslateAsync(texts, [TirovanLanguage.French])));
    }
}
