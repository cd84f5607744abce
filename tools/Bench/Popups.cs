using CoreGame;

namespace Tirovan.Tools;

/// <summary>A frame with an open window, beside copying one full picture. What stands still in it has been painted before.</summary>
internal static class Popups
{
    /// <summary>A quarter of a frame's time at 60 frames a second.
    /// The most expensive popups show a whole town that passes by behind a working player.</summary>
    private const double MostCopies = 5;

    private static readonly (string What, Action<gameBase> Open)[] samples =
    [
        ("a talk", static stage => stage.startConversation(TextLibrary.showText("tX_guidanceQuestSmsDetail_20"), "BuNoer")),
        ("an illustrated scene", static stage => stage.InstantiatePopup(popupName.CGscene, new CGScenePacket("FirstMeet_Isma"))),
        ("the phone", static stage => stage.InstantiatePopup(popupName.hapeMain)),
        ("the map", static stage => stage.InstantiatePopup(popupName.hapeMap)),
        ("the bag", static stage => stage.InstantiatePopup(popupName.bagPopup)),
        ("the cupboard", static stage => stage.InstantiatePopup(popupName.cupboard)),
        ("a shop", static stage => stage.InstantiatePopup(popupName.buyTatang)),
        ("a plant", static stage => stage.InstantiatePopup(popupName.gardeningSlot, new gardenSlotPacket(0, false))),
        ("work in a room", static stage => Work(stage, jobType.PenjagaWarnet)),
        ("work in the street", static stage => Work(stage, jobType.TukangSapu)),
        ("a reward", static stage => stage.InstantiatePopup(popupName.dailyRewards)),
        ("a cutscene", static _ => CutsceneManager.instance!.instantiateCutscene("MeetPakSoleh")),
    ];

    public static void Measure()
    {
        foreach (var (what, open) in samples)
        {
            using var host = Stage.Open(nameof(sceneName.area01));
            host.Run(1);
            DataLoader.adjustTestingSceneData();
            // Things in every place, and a growing plant
            Array.Fill(GameData.INVENTORY_ITEM, 2);
            plantLibrary.instance.plantSlotList = [new() { potType = 3, potCondition = 2, plantID = 2, plantAge = 3, plantCondition = 4 }];
            var stage = gameBase.instance!;
            stage._popupmanager.CloseCurrentPopup(false);
            open(stage);
            // A long line is typed out first
            host.Run(8);
            if (stage.PopUpObject == null) throw new InvalidOperationException($"{what} was not to be seen");
            var (copy, step, draw) = Frames.Time(host, host.Frame);
            Report.Line($"{what}: frame", (step + draw) / copy, "x", MostCopies);
            Report.Line($"{what}: allocated in most frames", Frames.Allocated(host, 100).Order().ElementAt(90), "bytes");
        }
    }

    private static void Work(gameBase stage, jobType job)
    {
        GameData.selectedJob = (int)job;
        stage.InstantiatePopup(popupName.work);
    }
}
