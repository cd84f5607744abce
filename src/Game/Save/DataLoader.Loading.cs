namespace CoreGame;

public static partial class DataLoader
{
    /// <summary>Sets everything back to the first morning of a new game.</summary>
    public static void resetData()
    {
        GameData.Reset();
        TutorialManagerGlobal.DisableTutorial();
        ArrowPointer.DisableTarget();
        SavedTown.Reset();
        QuestManager.resetQuestData();
    }

    private static void loadGameValues(gameSavePacket slot)
    {
        if (!saveHelper.Load(slot)) throw new StartException(TextLibrary.showText("tX_savegame_saveMissingOrCorrupted"));
        foreach (var value in saveHelper.Kept) value.KeepInBounds();
        GameData.FIRST_TURN = GameData.DAY;
        if (!GameData.changingDay)
        {
            GameData.daypart = timeTool.DayPartAt(GameData.currentTime) ?? dayPart.none;
            NPCDataLibrary.resetPetLocation();
            NPCDataLibrary.setPetLocation();
        }
        if (Car.Current is not { IsOwned: true }) translateCarAbilities();
        QuestManager.takenGuidanceQuest.RemoveAll(quest => !quest.isActive);
        QuestManager.takenCommonQuest.RemoveAll(quest => !quest.isActive);
        QuestManager.FixCerminQuest();
        GameData.PLAYER_LOGS_LIST.RemoveAll(log => log.CurrentDateTick == 0);
        PayErrandsInCoupons();
    }

    /// <summary>Early versions paid errands in money. Pays four coupons instead.</summary>
    private static void PayErrandsInCoupons()
    {
        foreach (var rewards in QuestManager.QUEST_DAILY.Select(quest => quest.rewards).Where(all => all.Exists(one => one.money > 0)))
        {
            rewards.ForEach(reward => reward.money = 0);
            rewards.Add(new(money: 0, itemID: -1, coupon: 4));
        }
    }

    /// <summary>The scene in which the game was saved, or the player's home if this version has no such scene.</summary>
    private static sceneName SceneOfSlot()
    {
        if (Enum.TryParse<sceneName>(GameData.cachedLastSceneSaved, ignoreCase: true, out var scene)
            && Enum.IsDefined(scene) && scene is not (sceneName.any or sceneName.none)) return scene;
        GameData.afterSave = null;
        return GameData.HOME_SCENE_NAME[GameData.KOSAN];
    }

    /// <summary>The player drives the best car he owns.</summary>
    public static void translateCarAbilities() => GameData.currentCarProfile =
        GameData.Owns(AbilityId.eliteCar) ? carProfileEnum.elitecar
        : GameData.Owns(AbilityId.normalCar) ? carProfileEnum.normalcar
        : GameData.Owns(AbilityId.junkCar) ? carProfileEnum.junkcar
        : carProfileEnum.none;
}
