/*
 * Checks the records read from the game's content and the small calculations made on them: the
 * texts of a cutscene, rewards, lookups by name, log lines, prices and schedule positions. The
 * cases are independent of one another; most build a record in place or ask a lookup helper, then
 * compare the result.
 */
using System.Numerics;
using CoreGame;

namespace Tirovan.Tests;

public class RecordTests : ContentTest
{
    [Fact]
    public void A_cutscene_gives_up_all_its_texts_in_their_order()
    {
        // The child's branch is added last but expected before the wife's, so the order of adding
        // does not decide. The branch without dialogues adds nothing.
        var branches = new Dictionary<checkerBranch, ActionChoice>
        {
            [checkerBranch.wifeIsma] = new() { ReactionDialogues = [Line("wife")] },
            [checkerBranch.hasWifeFalse] = new(),
            [checkerBranch.hasChildTrue] = new() { ReactionDialogues = [Line("child")] },
        };
        choiceItem answer = new() { TextByLanguage = ["answer"], ReactionDialogues = [Line("reply")] };
        var cutscene = new CutScene
        {
            statusDescription = ["status"],
            cutsceneList =
            [
                new() { ItemFunction = CutsceneEnum.StartAConversation, dialogues = [Line("talk")] },
                new() { ItemFunction = CutsceneEnum.Wait, dialogues = [Line("unsaid")] },
                new() { ItemFunction = CutsceneEnum.giveAChoice, ChoiceDialogue = Line("question"), choices = [answer] },
                new() { ItemFunction = CutsceneEnum.addBlackscreen, blackscreenTextByLanguage = ["dark"] },
                new() { ItemFunction = CutsceneEnum.specialConditionChecker, checker = new() { branches = branches } },
            ],
        };
        Assert.Equal("status talk question answer reply dark child wife", string.Join(' ', cutscene.Texts.SelectMany(text => text)));

        static Dialogue Line(string text) => new() { TextByLanguage = [text] };
    }

    [Fact]
    public void Every_step_of_guidance_but_the_first_letters_gives_something()
    {
        // The pattern matches a step only if its three lists are all empty; one entry in any of
        // them counts as a reward.
        var unpaid = GameData.guidanceItemRewards.Where(step => step.Value is ([], [], [])).Select(step => step.Key);
        Assert.Equal([GuidanceQuestType.CitizenLetters01], unpaid);
    }

    [Fact]
    public void Records_are_found_by_their_names()
    {
        Assert.Equal(1, JsonConvertionHelper.GetAbilityFromResource("0_1")!.alternativeIndex);
        // A lookup of one record answers null when nothing is found, while the lookups of lists
        // below answer with an empty list. Names are case-sensitive: "ibu" is found and "Ibu" is
        // not.
        Assert.Null(JsonConvertionHelper.GetAbilityFromResource("hammer"));
        Assert.NotEmpty(JsonConvertionHelper.GetExtraDialogesFromResource("kampungHalaman", "ibu")!.NPCDialogue);
        Assert.Null(JsonConvertionHelper.GetExtraDialogesFromResource("kampungHalaman", "Ibu"));
        Assert.Equal(8, JsonConvertionHelper.GetWifeCostumesFromResource("Julia").Count(costume => costume.wifeName == WifeAlias.Julia));
        Assert.Empty(JsonConvertionHelper.GetWifeCostumesFromResource("Tio"));
        Assert.Empty(JsonConvertionHelper.GetExtraNPCfromResource("nowhere"));
    }

    [Theory]
    [InlineData(null, "null")]
    [InlineData(new int[0], "{  }")]
    [InlineData(new[] { 1, -2, 3 }, "{ 1, -2, 3 }")]
    public void Lists_make_one_line_of_the_log(int[]? numbers, string line) =>
        Assert.Equal((line, line), (debugHelper.displayArray(numbers), debugHelper.displayList(numbers?.ToList())));

    /// <summary>
    /// In the lunar dress the player pays 10 less for an item of 105 and receives 10 more for one
    /// of 50.
    /// </summary>
    [Theory]
    [InlineData(costume.normal, 105, 50)]
    [InlineData(costume.BajuLunar, 95, 60)]
    public void The_lunar_dress_moves_both_prices(costume worn, int toBuy, int toSell)
    {
        var item = new InventoryItemBase { buyPrice = 105, sellPrice = 50 };
        GameData.CURRENT_COSTUME = (int)worn;
        Assert.Equal((toBuy, toSell), (item.GetBuyPrice(), item.GetSellPrice()));
    }

    /// <summary>
    /// With the old coordinates the tile (20, -3) ends 13.5 lower in x and 10.5 higher in y;
    /// otherwise it comes back unchanged.
    /// </summary>
    [Theory]
    [InlineData(true, 6.5f, 7.5f)]
    [InlineData(false, 20, -3)]
    public void Old_schedules_count_from_another_corner(bool old, float x, float y) =>
        Assert.Equal(new(x, y), new NPCScheduleBase { usingOldCoordinate = old, tileLocation = new Vector2(20, -3) }.GetLocation());
}
