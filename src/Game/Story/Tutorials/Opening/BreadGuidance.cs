namespace CoreGame;

/// <summary>Bread for Tio from the other minimarket, where the player meets Sarah or Windy.</summary>
[Lesson(tutorialEnum.BuyRotiToOmegamart)]
public sealed class BreadGuidance : Guidance
{
    private const int ToTheMarket = 0, AtTheTill = 1, BackToTio = 2, HandOver = 3, Done = 4;
    private const sceneName Market = sceneName.inside_omegamart;

    private static string Bread => itemLibrary.GetItemName(ItemEnum.Roti);
    private static bool GirlsAreAtWork =>
        OpeningHours.IsOpen(Market.ToString()) && GameData.DAY != (int)dayEnum.Sunday && GameData.daypart != dayPart.midnight;

    public static void Resume() => GoTo(itemLibrary.checkBackpackItem(ItemEnum.Roti)
        && NPCDataLibrary.isAnyBacheloreNPCHasMeet([NPCAlias.Sarah, NPCAlias.Windy]) ? BackToTio : ToTheMarket);

    public override void Run(int step)
    {
        switch (step)
        {
            // The clock stands still on the way, so the lesson waits for an hour at which the girls are at work
            case ToTheMarket when !GirlsAreAtWork:
                TutorialManagerGlobal.DisableTutorial();
                break;
            case ToTheMarket:
                TirovanFirebase.SendStartTutorialAnalytic(Name);
                if (Stage.GetCurrentSceneType() == sceneName.area01) NPCPlacer.CheckAndSpawnPakTio();
                Refresh(step);
                break;
            case AtTheTill:
                Buy();
                break;
            case BackToTio:
                Manager.Release();
                Refresh(step);
                break;
            case HandOver:
                HoldFor(ItemEnum.Roti, NPCPlacer.CheckAndSpawnPakTio(), "tX_BuyRotiToOmegamart3", () => GoTo(Done));
                break;
            case Done:
                End();
                break;
        }
    }

    public override void Refresh(int step)
    {
        if (step == ToTheMarket && Stage.GetCurrentSceneType() == Market) MeetTheClerk(() => GoTo(AtTheTill));
        else if (step == ToTheMarket)
            Lead(Text("tX_BuyRotiToOmegamart0", gameBase.SceneToTx(Market), Bread), () => ArrowPointer.SetTarget(Market));
        else if (step == BackToTio)
        {
            Lead(Text("tX_BuyRotiToOmegamart2"),
                () => ArrowPointer.SetTarget(sceneName.area01, "PakTioPapanPengumuman", () => GoTo(HandOver)));
            // From here the keys offer to give it to him
            When(() => Stage is { CanWalk: true, playerObject: { } player } && Stage.GetCurrentSceneType() == sceneName.area01
                && Vector2.Distance(player.WorldPosition, ArrowPointer.TargetPosition) <= KeyDrag.Reach, ArrowPointer.Arrive);
        }
    }

    private static void GoTo(int step) => TutorialManagerGlobal.StartBuyRotiToOmegamart(step);

    private static void Buy()
    {
        Hold(tutorialStyle.freestyle);
        MakeRoomInTheBag();
        // A player who has spent his wages on the way gets enough money for the bread
        GameData.money = Math.Max(GameData.money, itemLibrary.Get(ItemEnum.Roti).GetBuyPrice());
        SpawnInstruction(Text("tX_BuyRotiToOmegamart1", Bread), top: true);
        var till = Stage.Scene.Find("/objects/kasir")!;
        Manager.AddTarget(till.Name);
        PointAt(Spot.Of(till, new(0, 0.5f)));
        PointAtShop(popupName.buyOmegamart, ItemEnum.Roti);
    }
}
