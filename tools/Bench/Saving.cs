/*
 * Times full saves and loads over all slots on a headless host. Measure loads the libraries and
 * the starting data, fills the shared static game state, saves, loads, and finally deletes the
 * slots. The saves must come first, since the loads read what they wrote.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Saving and loading a game in full swing, with all ten slots in use: a load looks at each of them.</summary>
internal static class Saving
{
    private const int Slots = GameData.offlineSlotToCheck;

    public static void Measure()
    {
        using var host = Stage.Open("breakScene");
        Finish(host, ContentLibraries.LoadAll());
        GameData.passedData = null;
        Finish(host, DataLoader.CheckStartingData());
        FillGame();

        // Goes over the slots twice: with ten slots, round 13 writes slot 3 again. Result blocks,
        // so the whole save is timed.
        var saves = Time(2 * Slots, round =>
        {
            if (!saveHelper.savingData(round % Slots, toLocalSave: true).Result) throw new IOException("The game was not saved");
        });
        Report.Line("a full save, the first", saves[0], "ms", atMost: 50);
        // Of twenty sorted times this takes the eleventh, close to the median. Order leaves the
        // array itself in the order of the rounds.
        Report.Line("a full save, as a rule", saves.Order().ElementAt(Slots), "ms", atMost: 50);

        var loads = Time(Slots, Load);
        Report.Line("a load with repairs, the first", loads[0], "ms", atMost: 300);
        Report.Line("a load with repairs, as a rule", loads.Order().ElementAt(Slots / 2), "ms", atMost: 300);
        for (var slot = 0; slot < Slots; slot++) saveHelper.deleteSaveGame(new(saveHelper.getPrefixName(slot)));
    }

    /// <summary>Loads a slot. The game is complete when the call returns;
    /// after that it only waits until the loading screen has been read.</summary>
    private static void Load(int slot)
    {
        (GameData.passedData, GameData.money) = (new gameSavePacket(saveHelper.getPrefixName(slot)), 0);
        // Nobody awaits the task. Money was set to 0 just before, so any other amount shows that
        // the saved state has arrived.
        _ = DataLoader.CheckStartingData();
        if (GameData.money == 0) throw new IOException("The game was not loaded");
    }

    private static void FillGame()
    {
        DataLoader.adjustTestingSceneData();
        GameData.changingDay = false;
        foreach (var resident in NPCDataLibrary.NPCDataList) QuestManager.startNewDailyQuest(QuestCategory.Fishing, resident.alias);
        QuestManager.checkChildAbilityToysQuests();
        for (var type = CommonQuestType.JuliaQuest00; type <= CommonQuestType.JuliaQuest08; type++) QuestManager.Give(type, false);
        plantLibrary.instance.plantSlotList = [.. Enumerable.Range(0, 40).Select(i => new plantSlot { potType = 0, plantID = i % 10 })];
        var furniture = Enumerable.Range(0, GameData.APARTMENT_FURNITURE_LIMIT).Select(i => new ApartmentItems { positionX = i / 4f });
        GameData.localApartments = [new() { Furnitures = [.. furniture] }];
    }

    /// <summary>
    /// Runs frames until the task ends instead of blocking on it, so work that needs the host can
    /// go on.
    /// </summary>
    private static void Finish(HeadlessHost host, Task work)
    {
        while (!work.IsCompleted) host.Frame();
    }

    private static double[] Time(int rounds, Action<int> work) =>
        [.. Enumerable.Range(0, rounds).Select(round => Report.Time(() => work(round)))];
}
