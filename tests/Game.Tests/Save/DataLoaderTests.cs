using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class DataLoaderTests : GameTest
{
    private string Start(object? packet)
    {
        GameData.passedData = packet;
        Finish(DataLoader.CheckStartingData());
        Host.Frame();
        return App.Scenes.Current!.Name;
    }

    [Fact]
    public void A_new_game_begins_fresh_in_the_village()
    {
        (GameData.money, GameData.DAY, GameData.KOSAN) = (500, 3, 2);
        QuestManager.takenCommonQuest.Add(new());
        Assert.Equal("kampungHalaman", Start(null));
        Assert.Equal((0, 0, 0), (GameData.money, GameData.DAY, GameData.KOSAN));
        Assert.Empty(QuestManager.takenCommonQuest);
        Assert.Equal(GameData.garbagePlaces.Length, GameData.activeGarbagePlaces.Count);
    }

    [Theory]
    [InlineData("area03", "area03")]
    [InlineData("", "inside_kosan02")]
    [InlineData("a place of yore", "inside_kosan02")]
    public void A_slot_opens_where_it_was_saved_or_at_home(string savedIn, string openedIn)
    {
        (GameData.cachedLastSceneSaved, GameData.KOSAN, GameData.money) = (savedIn, 2, 77);
        Finish(saveHelper.savingData(5, toLocalSave: true));
        Assert.Equal(openedIn, Start(new gameSavePacket("_5")));
        Assert.Equal(77, GameData.money);
    }

    [Fact]
    public void An_empty_slot_is_refused_with_a_word_and_leads_back_to_the_menu()
    {
        GameData.passedData = new gameSavePacket("_8");
        var start = DataLoader.CheckStartingData();
        Host.Run(0.5f);
        Assert.Equal(TextLibrary.showText("tX_savegame_saveMissingOrCorrupted"), DataLoader.LoadingText);
        Host.Run(3);
        Assert.Equal("Returning to Main Menu in 2", DataLoader.LoadingText);
        Host.Run(2);
        Finish(start);
        Host.Frame();
        Assert.Equal("mainMenu", App.Scenes.Current!.Name);
    }

    [Fact]
    public void A_library_that_is_missing_is_named()
    {
        Background.Patience = 0.1f;
        ContentLibrary[] libraries = [new GoodLibrary(), new BrokenLibrary(), new SilentLibrary()];
        var e = Assert.Throws<StartException>(() => Finish(DataLoader.WaitForLibraries(libraries, 0.3f)));
        Assert.EndsWith("BrokenLibrary, SilentLibrary", e.Message);
        Background.Patience = 60;
    }

    private sealed class GoodLibrary : ContentLibrary
    {
        protected override void Load() { }
    }

    private sealed class BrokenLibrary : ContentLibrary
    {
        protected override void Load() => throw new InvalidDataException("as expected");
    }

    private sealed class SilentLibrary : ContentLibrary
    {
        protected override void Load() => Thread.Sleep(Timeout.Infinite);
    }
}
