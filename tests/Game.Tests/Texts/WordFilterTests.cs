/*
 * Tests that `WordFilterHelper.Mask` hides rude words and leaves everyday ones alone. Which words
 * are rude depends on `GameData.language`, so the tests that turn on it set it before they call
 * `Mask`.
 */
using CoreGame;

namespace Tirovan.Tests;

public class WordFilterTests : GameTest
{
    /// <summary>
    /// Each masked word becomes as many stars as it had characters, so `b4st-ard` gives eight, its
    /// digit and hyphen included. Masking also shrinks the double blank to one. A longer word such
    /// as `Bastardy` passes.
    /// </summary>
    [Theory]
    [InlineData("You BASTARD what a  room", "You ******* what a room")]
    [InlineData("b4st-ard goblok tanga", "******** ****** *****")]
    [InlineData("Bastardy, bastard, 2025", "Bastardy, bastard, 2025")]
    public void Whole_rude_words_are_masked(string text, string masked) => Assert.Equal(masked, WordFilterHelper.Mask(text));

    /// <summary>
    /// Each sentence must pass in its own language and change in English, which proves that the
    /// language makes the difference.
    /// </summary>
    [Theory]
    [InlineData(languageCode.Tagalog, "Ang sarap ng adobo mo!")]
    [InlineData(languageCode.Indonesia, "Aku jual semen dan pakis")]
    [InlineData(languageCode.French, "Je suis en retard")]
    [InlineData(languageCode.Spanish, "Un café con leche")]
    public void What_is_rude_elsewhere_may_be_an_everyday_word_here(languageCode language, string text)
    {
        GameData.language = (int)language;
        Assert.Equal(text, WordFilterHelper.Mask(text));
        GameData.language = (int)languageCode.English;
        Assert.NotEqual(text, WordFilterHelper.Mask(text));
    }

    /// <summary>The game's own texts are a sample of each language. The mild words are the rudest that they contain.</summary>
    [Fact]
    public void The_games_own_words_pass()
    {
        string[] mild = ["idiot", "idiots", "engot", "lintik", "pantat", "bego"];
        var texts = BuiltInTexts.Read();
        Faults.None(Enum.GetValues<languageCode>().SelectMany(language =>
        {
            GameData.language = (int)language;
            // `ToArray` runs the masking while this language is still set. A missing translation
            // counts as empty text.
            return texts.Select(text => text.TextByLanguage?[(int)language] ?? "")
                .SelectMany(text => text.ToLowerInvariant().Split(' ', '.', ',', '!', '?', '\n')).Distinct().Except(mild).Where(word => WordFilterHelper.Mask(word) != word).Select(word => $"{language}: {word}").ToArray();
        }));
    }
}
