/*
 * Checks the order in which Turns.Next hands out lines. Turns remembers what was said between
 * calls, so each expected string depends on the calls before it.
 */
using CoreGame;

namespace Tirovan.Tests;

public sealed class TurnsTests : GameTest
{
    private static readonly Dialogue[] lines =
        [.. "ABC".Select(letter => Dialogue.Of(portraitOption.Tio, letter.ToString()))];

    private static string Say(IEnumerable<Dialogue> lines) => Turns.Next(lines).TextByLanguage[0];

    [Fact]
    public void Everything_is_said_once_before_anything_comes_back()
    {
        // After ABCABC the line C is the latest. Of B and C it is therefore B's turn, and after
        // that A's, because B has just been said.
        Assert.Equal("ABCABC", string.Concat(Enumerable.Range(0, 6).Select(_ => Say(lines))));
        // A person with fewer lines to choose from still does not repeat himself
        Assert.Equal("B", Say(lines[1..]));
        Assert.Equal("A", Say(lines[..2]));
    }

    [Fact]
    public void A_loaded_game_begins_with_another_line()
    {
        (GameData.DAY, GameData.FIRST_TURN) = (5, 5);
        // With day and first turn at 5 the round starts at the third line and then wraps around.
        Assert.Equal("CAB", string.Concat(Enumerable.Range(0, 3).Select(_ => Say(lines))));
    }

    /// <summary>The tests' date lies in Ramadan.</summary>
    [Theory, InlineData(dayPart.day, "ACAC"), InlineData(dayPart.night, "ABCA")]
    public void Who_fasts_speaks_of_food_only_when_he_has_nothing_else_to_say(dayPart hour, string said)
    {
        GameData.daypart = hour;
        Dialogue food = new() { TextByLanguage = ["B"], IsAboutFood = true };
        // By day the food line is passed over while A and C are there to alternate; at night it
        // takes its normal turn.
        Assert.Equal(said, string.Concat(Enumerable.Range(0, 4).Select(_ => Say([lines[0], food, lines[2]]))));
        Assert.Equal("B", Say([food]));
    }

    [Fact]
    public void While_the_town_mourns_only_those_joke_who_have_nothing_else_to_say()
    {
        (GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent), GameData.KAKEKSEN_DEAD_TIME) = (1, [GameData.DAY, GameData.CURRENT_WEEK]);
        // The happy expression is what sets this line apart from the other two.
        var joke = Dialogue.Of(portraitOption.Tio, "B", expressionOption.Happy);
        Assert.Equal("ACAC", string.Concat(Enumerable.Range(0, 4).Select(_ => Say([lines[0], joke, lines[2]]))));
        Assert.Equal("B", Say([joke]));
    }

    [Fact]
    public void A_text_goes_on_in_its_numbered_versions()
    {
        TextLibrary.Update([new("tX_rain", ["Rain"]), new("tX_rain_2", ["More rain"]), new("tX_rain_4", ["Sun"])]);
        // The versions are followed without a gap: as _3 is missing, _4 is not reached and the
        // text starts over.
        Assert.Equal(["tX_rain", "tX_rain_2", "tX_rain"], Enumerable.Range(0, 3).Select(_ => Turns.Next("tX_rain")));
        TextLibrary.Unload();
    }
}
