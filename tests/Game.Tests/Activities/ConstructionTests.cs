/*
 * Builds things through the itemBuild popup as a player would, and checks what is used up, what
 * stops the work and what follows. Supply puts a plan's materials into the inventory, Ask opens
 * the popup and may press an answer, and Break reads the packet that finished work leaves in
 * GameData. Skills, story and clock are static game state; the constructor sets values under which
 * the plans can be built, and single tests take one of them away.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Activities;

public sealed class ConstructionTests : BagTest
{
    public ConstructionTests()
    {
        (GameData.CONSTRUCTION_SKILL, GameData.FARMING_SKILL, GameData.STORY_JOKOASIH[1]) = (3, 2, 1);
        (GameData.CHILD_ABILITY, GameData.BABY_NAME) = ([1, 1, 1], "Ayu");
    }

    /// <summary>
    /// Targets without a plan are left out, since Supply and the tests rely on one being there.
    /// </summary>
    public static TheoryData<itemToBuild> Targets => [.. Enum.GetValues<itemToBuild>().Where(target => Construction.Of(target) != null)];

    private static generalBreakPacket Break => Assert.IsType<generalBreakPacket>(GameData.passedData);

    [Theory, MemberData(nameof(Targets))]
    public void It_is_built_once_and_only_with_everything_there(itemToBuild target)
    {
        var plan = Supply(target);
        // One piece of the last material is missing, so "yes" must close the popup without
        // building.
        GameData.INVENTORY_ITEM[(int)plan.Materials.Things[^1].Item]--;
        Ask(target, "yes");
        Assert.Equal((false, null), (plan.IsBuilt(), Stage.PopUpObject));

        Supply(target);
        Popups.InstantiatePopup(popupName.itemBuild, target);
        var yes = Named("yes");
        yes.Press();
        // The second press on the same button must neither build nor charge again. Energy of 50
        // and a clock of 660 are the values after a single payment.
        yes.Press();
        Assert.Equal((true, 0, 50, 660), (plan.IsBuilt(), GameData.INVENTORY_ITEM.Sum(), GameData.energy, GameData.currentTime));
        Assert.Equal(breakEnum.building, Break.breakMode);
    }

    /// <summary>
    /// Building needs 2 and farming 1; each of the first two rows falls short in one of them.
    /// </summary>
    [Theory, InlineData(2, 0, false), InlineData(1, 1, false), InlineData(2, 1, true)]
    public void A_hen_house_takes_both_skills(int building, int farming, bool built)
    {
        (GameData.CONSTRUCTION_SKILL, GameData.FARMING_SKILL) = (building, farming);
        Supply(itemToBuild.chickenHouse);
        Ask(itemToBuild.chickenHouse, "yes");
        Assert.Equal(built, GameData.CHICKEN_HOUSE_COMPLETE);
    }

    /// <summary>
    /// Energy must be above 50, as 51 passes and 50 does not. The work moves the clock from 840 by
    /// 150 to 990. By afternoon not even full strength helps, and a refusal leaves clock and
    /// materials untouched.
    /// </summary>
    [Theory, InlineData(dayPart.day, 51, 990), InlineData(dayPart.day, 50, 840), InlineData(dayPart.afternoon, 100, 840)]
    public void The_bridge_needs_daylight_and_strength_and_is_done_before_dark(dayPart part, int energy, int clock)
    {
        var plan = Supply(itemToBuild.jembatanRusak);
        (GameData.daypart, GameData.energy, GameData.currentTime) = (part, energy, 840);
        Ask(itemToBuild.jembatanRusak, "yes");
        Assert.Equal((clock, clock > 840, clock == 840), (GameData.currentTime, plan.IsBuilt(), plan.Materials.AreThere));
    }

    [Fact]
    public void The_hotel_waits_for_its_story_and_is_seen_from_the_street()
    {
        var plan = Supply(itemToBuild.hotelEnaEna);
        GameData.STORY_JOKOASIH[1] = 0;
        Ask(itemToBuild.hotelEnaEna, "yes");
        Assert.False(plan.IsBuilt());
        GameData.STORY_JOKOASIH[1] = 1;
        // No new supply is needed, because the refused attempt used nothing up.
        Ask(itemToBuild.hotelEnaEna, "yes");
        Assert.Equal(("area03", "area04", new Vector2(-5.5f, -18.5f)), (Break.originScene, Break.sceneToMoveTo, Break.playerPosition));
    }

    [Fact]
    public void The_childs_room_fulfils_its_wish_and_has_no_toys_yet()
    {
        var wish = new ChildGrowthQuest { questType = ChildGrowthQuestType.buildRoom };
        QuestManager.takenChildGrowthQuest.Add(wish);
        Supply(itemToBuild.childRoom);
        Ask(itemToBuild.childRoom, "yes");
        // The abilities start at 1, 1, 1 from the constructor, so a sum of 0 shows that building
        // the room clears them.
        Assert.Equal((true, 0, 0), (wish.roomDone, QuestManager.takenChildGrowthQuest.Count, GameData.CHILD_ABILITY.Sum()));
        Assert.Equal(TextLibrary.showText("tX_questDone"), Break.thingsToAnnounce![0]);
    }

    /// <summary>
    /// Growth is looked at first: at 99 the hint is to let her grow, though the quest is taken.
    /// From 100 on the quest decides between the other two.
    /// </summary>
    [Theory, InlineData(99, true, "Let her grow"), InlineData(100, false, "He may have a plan"), InlineData(100, true, "Tio is waiting")]
    public void A_toy_without_a_plan_tells_how_to_get_one(int growth, bool asked, string hint)
    {
        (GameData.CHILD_ABILITY, GameData.CHILD_GROWTHLEVEL, GameData.BABY_GENDER) = ([0, 0, 0], growth, 0);
        if (asked) QuestManager.takenAbilityToyQuest.Add(new() { id = "ChildAbilityToy_Fishing" });
        Ask(itemToBuild.fishingToy);
        Assert.Contains(Seen, text => text.Contains(hint, StringComparison.Ordinal));
    }

    [Fact]
    public void One_toy_is_the_game_of_tomorrow()
    {
        (GameData.CHILD_ABILITY, GameData.TOMORROW_CHILD_ABILITY) = ([2, 2, 0], [1, 0, 0]);
        Ask(itemToBuild.fishingToy, "yes");
        // The choice replaces the earlier one instead of joining it: the 1 moves from the first
        // place to the second.
        Assert.Equal([0, 1, 0], GameData.TOMORROW_CHILD_ABILITY);
        Ask(itemToBuild.fishingToy);
        Assert.Contains(Seen, text => text.EndsWith("Chosen for tomorrow.", StringComparison.Ordinal));
    }

    private static Construction Supply(itemToBuild target)
    {
        var plan = Construction.Of(target)!;
        // Counts are set, not added, so supplying again leaves exactly what the plan needs.
        foreach (var (item, count) in plan.Materials.Things) GameData.INVENTORY_ITEM[(int)item] = count;
        return plan;
    }

    private void Ask(itemToBuild target, string? answer = null)
    {
        Popups.InstantiatePopup(popupName.itemBuild, target);
        // The popup gets a moment to run before a button is looked up. Without an answer it stays
        // open, so a test can read its text.
        Host.Run(0.3f);
        if (answer != null) Named(answer).Press();
    }
}
