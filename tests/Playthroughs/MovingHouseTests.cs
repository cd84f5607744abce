/*
 * Takes a player through the homes of the game and checks the price, the conditions and the saved
 * place. Knock goes to an area and uses its door; IsRefused and MovesInto build on it and check
 * the two possible outcomes. The long test is one chain: money, week, friends and quests carry
 * over from line to line, so its steps cannot be reordered.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>From the storehouse to a house of one's own, on foot and at the doors.</summary>
public sealed class MovingHouseTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public MovingHouseTests() => he = new(player);

    public void Dispose() => player.Dispose();

    /// <summary>This holds right after saving, and when the game is loaded.</summary>
    [Fact]
    public void A_day_that_was_saved_in_the_parents_house_goes_on_there()
    {
        const string guestRoom = "inside_parentHouse1";
        gameBase.instance!.GoToScene(guestRoom, default);
        player.Until(() => player.IsFreeIn(guestRoom), guestRoom, 10);
        he.Use(player.Scene.First<Bed>()!.Entity.Name);
        he.Reach(popupName.sleeping);
        he.Press("save");
        player.SaveInFirstSlot();
        player.Until(() => player.IsFreeIn(guestRoom), "the same room", 30);
        player.Restart();
        player.Until(() => player.IsFreeIn(guestRoom), "the room of the saved game", 30);
    }

    [Fact]
    public void Both_rooms_are_rented_and_the_house_is_bought_each_for_its_price()
    {
        // With 99 the first room is refused, one short of its price of 100. From 300 the first
        // room leaves 200, and the second costs all of that.
        GameData.money = 99;
        IsRefused("area02", "area02_kosan01_moneyNotEnoughStatement");
        GameData.money = 300;
        MovesInto("inside_kosan01", "area02", moneyLeft: 200);
        MovesInto("inside_kosan02", "area04", moneyLeft: 0);

        // The money is 0 here too, yet the debt is named first. Each change below removes one
        // obstacle, so the next refusal shows the order of the conditions: debt, money, friends,
        // quests.
        IsRefused("area03", "LivingSpace_debtNotSettledStatement");
        GameData.CURRENT_WEEK = 11;
        IsRefused("area03", "LivingSpace_notEnoughMoneyForHouseStatement");
        // The house costs 12,000, so 50 must remain once the last condition is met.
        GameData.money = 12_050;
        // Five friends with these values give the count (5/6), and the sixth, set after this
        // refusal, meets the condition.
        foreach (var friend in NPCDataLibrary.NPCDataList.Take(5)) (friend.friendshipStatus, friend.relationshipLevel) = (1, 2);
        IsRefused("area03", "LivingSpace_friendshipNeededStatement", "(5/6)");
        (NPCDataLibrary.NPCDataList[5].friendshipStatus, NPCDataLibrary.NPCDataList[5].relationshipLevel) = (1, 2);
        GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT = 4;
        IsRefused("area03", "LivingSpace_QuestNeededStatement", "(4/5)");
        GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT = 5;
        MovesInto("inside_rumah", "area03", moneyLeft: 50);

        // This door led to a rented room before, but an owner of the house must be turned away.
        IsRefused("area04", "area04_kosan02_alreadyHaveHomeStatement");
        Assert.Empty(player.Errors);
    }

    private void Knock(string area)
    {
        (GameData.currentTime, GameData.energy) = (9 * 60, 100);
        he.GoTo(area);
        he.Use(player.Scene.First<LivingSpace>()!.Entity.Name);
        player.Wait(0.2f);
    }

    private void IsRefused(string area, string reason, string ending = "")
    {
        var before = (GameData.money, GameData.KOSAN);
        Knock(area);
        var talk = Assert.IsType<DialogueSystem>(Habits.Popup);
        // The stored sentence has places marked with $ that are filled in when it is shown, so
        // only the part before the first one is compared.
        Assert.StartsWith(TextLibrary.showText(reason).Split('$')[0], talk.currentSentence, StringComparison.Ordinal);
        he.ReadOn(() => talk.currentSentence.EndsWith(ending, StringComparison.Ordinal));
        he.ReadOn();
        Assert.Equal(before, (GameData.money, GameData.KOSAN));
    }

    /// <summary>Moves into a home, and checks that coming back later costs nothing.</summary>
    private void MovesInto(string home, string area, int moneyLeft)
    {
        Knock(area);
        new Household(player, he).SayYes();
        Assert.Equal(home, player.Scene.Name);
        // The home is left and entered again, and the money is checked only then, so a second
        // charge would show up.
        he.GoTo(area);
        he.GoTo(home);
        Assert.Equal((home, moneyLeft), (gameBase.HomeScene, GameData.money));
    }
}
