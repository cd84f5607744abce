using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Prepares games at different points of a life, to be played on at home.</summary>
public static class Lives
{
    public static void Become(Player player, string who)
    {
        switch (who)
        {
            case "newcomer": Habits.SkipOpening(); break;
            case "midgame": DataLoader.adjustTestingSceneData(); break;
            case "father": BecomeAFather(); break;
            case "leader": BecomeTheLeader(); break;
            default: throw new CannotException($"nobody is called {who}");
        }
        GameData.passedData = null;
        App.Scenes.Load(nameof(sceneName.breakScene));
        player.Until(() => player.IsFreeIn(gameBase.HomeScene), gameBase.HomeScene, 20);
        // Loading a game adds what was left out when its values were set
        new Habits(player).ReadOn();
        player.SaveAndRestart();
    }

    /// <summary>Makes the player a father who has built everything and whose daughter goes to school.</summary>
    public static void BecomeAFather()
    {
        DataLoader.adjustTestingSceneData();
        // A married player has no quest to date anybody
        QuestManager.takenGuidanceQuest.RemoveAll(quest => quest.questType == GuidanceQuestType.DatingAnyGirls);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BRING_FAMILY) = (1, (int)NPCAlias.Nabila, [1, 1]);
        (GameData.WIFE_WANTTOHAVEBABY, GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER) = (true, true, "Sari", 0);
        (GameData.WIFE_PREGNANTLEVEL, GameData.GAME_END) = (GameData.wifeMaxPregnantLevel, true);
        GameData.BABY_ROOMREQLEVEL = [.. GameData.babyRoomReqMaxLevel];
        foreach (var story in (cutsceneTitleEnum[])[cutsceneTitleEnum.married, cutsceneTitleEnum.pregnant, cutsceneTitleEnum.baby])
            GameData.EVENT_COMPLETED[(int)story] = 1;
        (GameData.CHILD_GROWTHLEVEL, GameData.CHILD_ABILITY) = (GameData.MAXCHILD_GROWTHLEVEL, [2, 1, 0]);
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, 0, 1);
        GameData.CHILDROOM_COMPLETE = GameData.COW_HOUSE_COMPLETE = GameData.PARENT_HOUSE_COMPLETE[1] = true;
    }

    /// <summary>Makes the player the leader, with all stories told.</summary>
    private static void BecomeTheLeader()
    {
        BecomeAFather();
        Array.Fill(GameData.EVENT_COMPLETED, 1);
        foreach (var story in (int[][])[GameData.JULIA_HEARTQUESTSTATUS, GameData.STORY_JOKOASIH, GameData.BASKORO_ARRESTED_EVENT,
                     GameData.BRANDON_ARRESTED_EVENT]) Array.Fill(story, 1);
        // Both lawyers have written their letters
        (GameData.PLAYER_ACCUSED_CLEAN, GameData.LAWYER_QUEST_COMPLETE) = (true, [2, 2]);
        GameData.ABILITIES_DATA[(int)AbilityId.normalCar] = 1;
        GameData.currentCarProfile = carProfileEnum.normalcar;
    }
}
