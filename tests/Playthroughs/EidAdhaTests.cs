/*
 * Plays the two feasts of Eid al-Adha, the town's with its goat hunt and ticket stalls and the
 * orphans' with its story in steps. SaveAndRestart moves the player to a chosen date, which shows
 * that a feast returns in the next year but is not given twice in one. In the town's test the
 * order matters: the hunt earns the tickets, the stalls use them up, and the goat is bought with
 * tickets added afterwards.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Eid al-Adha from the first biscuit to the last satay, and in the next year once more.</summary>
public sealed class EidAdhaTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening(new() { Date = new(2026, 5, 18, 10, 0, 0) });

    public void Dispose() => player.Dispose();

    /// <summary>The town's feast: the goats bring tickets, and tickets buy what the kitchens have.</summary>
    [Theory]
    [InlineData(2026), InlineData(2027)]
    public void The_town_invites_him_once_a_year(int year)
    {
        var (he, visits) = (new Habits(player), new Visits(player, new(player)));
        player.SaveAndRestart(year == 2026 ? new(2026, 5, 25, 10, 0, 0) : new(2027, 5, 14, 10, 0, 0));
        // Marks the feast as last held the year before, so it is due again; after the hunt the
        // same entry must hold this year.
        GameData.BIGEVENT[(int)BigEventTypeName.EidAdha] = year - 1;
        GameData.money = 5000;
        visits.Enter(nameof(sceneName.area03), _ => true);
        he.Use("panitiaKurban");
        Choose("tX_joinEvent");
        he.ReadOn(() => player.IsFreeIn(Feast));
        var catcher = new GoatCatcher(player, byKeys: true);
        // The first hunt is broken off with Escape and a yes, to show that he may come back and
        // try again. The second one is played to its goal.
        RunAfterGoats();
        player.Press("Escape", 0.1f);
        player.Wait(0.5f);
        player.Tap(TextDisplayHelper.DisplayUIText(UITextDisplay.YES));
        while (player.Scene.Name != Feast) player.Press("Enter", 0.3f);
        player.Until(() => player.IsFreeIn(Feast), "another try", 10);
        RunAfterGoats();
        Assert.Equal(IdulAdha_gameBase.targetGoal, catcher.Catch());
        player.Wait(2.2f);
        player.Press("Enter", 0.1f);
        player.Until(() => player.IsFreeIn(Feast), "the feast", 10);
        // A successful hunt brings three tickets and enters the year.
        Assert.Equal((3, year), (Tickets, GameData.BIGEVENT[(int)BigEventTypeName.EidAdha]));

        he.AskFor(popupName.buyKurbanSate, "penjualSate");
        he.Buy(ItemEnum.sate);
        he.AskFor(popupName.buyKurbanDaging, "penjualDaging");
        he.Buy(ItemEnum.daging);
        // Satay and meat together use up the three tickets.
        Assert.Equal(0, Tickets);
        he.AskFor(popupName.buyIdulAdha, "mejaPanitia");
        he.Buy(ItemEnum.tiketKurban);
        // One ticket was bought at the table and the rest is added here, so he holds exactly the
        // price in FARM_PRICE[2]. The goat must therefore leave him with none.
        GameData.INVENTORY_ITEM[(int)ItemEnum.tiketKurban] += GameData.FARM_PRICE[2] - 1;
        he.AskFor(popupName.buyKurbanKambing, "pedagangKurbanKambing");
        he.Press(TextLibrary.showText("tX_Kambing"));
        he.Press("yes");
        player.Type("Beni");
        player.Press("Enter", 0.1f);
        he.ReadOn();
        var goat = NPCDataLibrary.getPet(nameof(petAlias.kambing01))!;
        Assert.Equal((0, true, "Beni"), (Tickets, goat.hasHome, goat.userGivenPetName));

        // What he gets here may want some room in his bag
        player.Press("B", 0.5f);
        Assert.IsType<bagPopUp>(Habits.Popup);
        player.Press("Escape", 0.5f);

        // Once the hunt is won, the same man just talks and the player stays at the feast.
        he.Use("pengejarKambing");
        he.ReadOn();
        Assert.Equal(Feast, player.Scene.Name);
        he.Use("/portals/to home");
        // Reads on until the scene changes; the next call reads what the new scene shows on
        // arrival.
        he.ReadOn(() => player.Scene.Name != Feast);
        he.ReadOn();
        Assert.Equal(BigEventTypeName.None, GameData.currentEnteringEvent);
        Assert.Empty(player.Errors);

        void Choose(string key) => visits.Choose(button => button.Text == TextLibrary.showText(key));

        // Leaves the player inside the minigame with the catcher ready. What happens next, giving
        // up or catching, is up to the caller.
        void RunAfterGoats()
        {
            he.Use("pengejarKambing");
            Choose("tX_Help");
            player.Until(() => player.Scene.Name == nameof(sceneName.minigame_IdulAdha), "the goats", 10);
            catcher.Begin();
        }
    }

    private const string Feast = nameof(sceneName.IdulAdhaScene);
    private static int Tickets => itemLibrary.getTotalItemCount(ItemEnum.tiketKurban);
    private static int Satay => itemLibrary.getTotalItemCount(ItemEnum.sate);
    private static bool HasLittleGoat => NPCDataLibrary.getPet(nameof(petAlias.kambing02))!.hasHome;

    [Fact]
    public void The_children_give_a_feast_every_year()
    {
        var he = new Habits(player);
        var story = new GoatForTheOrphans(player, he);
        // The steps but for the last two are played through Saving, and those two are run
        // directly.
        new Saving(player, he).CatchUp().Play(story.Steps[..^2]);
        foreach (var step in story.Steps[^2..]) step();
        Assert.Equal((2026, 5, 1, true), (GameData.orphansFeastYear, Satay,
            itemLibrary.getTotalItemCount(ItemEnum.petNametag), HasLittleGoat));

        player.SaveAndRestart(new(2026, 9, 1, 10, 0, 0));
        he.ReadOn();
        // A restart later in the same year must add nothing: the satay stays at 5.
        Assert.Equal((5, 1), (Satay, GameData.IDUL_ADHA_2025_EVENT[7]));
        player.SaveAndRestart(new(2027, 5, 8, 10, 0, 0));
        foreach (var step in story.Steps) step();
        // Next year's feast brings five more satay, 10 in all, while the name tag stays the single
        // one of the first year.
        Assert.Equal((2027, 10, 1), (GameData.orphansFeastYear, Satay, itemLibrary.getTotalItemCount(ItemEnum.petNametag)));
        Assert.Empty(player.Errors);
    }
}
