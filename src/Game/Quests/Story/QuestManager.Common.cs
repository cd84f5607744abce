using static CoreGame.CommonQuestType;

namespace CoreGame;

/// <summary>Quests of the stories. Many ask for more than things: friendship, clothes, money or the right hour.</summary>
public static partial class QuestManager
{
    /// <summary>Notes for every quest whether everything except the items is there. True when a quest has been finished.</summary>
    public static bool checkCurrentCommonQuest(bool finishAfterDone)
    {
        var hasFinished = false;
        foreach (var quest in takenCommonQuest.ToArray())
        {
            quest.isOtherConditionDone = RefusalOf(quest) == null;
            if (!finishAfterDone || !quest.isDone || !quest.isOtherConditionDone) continue;
            finishCommonQuest(quest);
            hasFinished = true;
        }
        return hasFinished;
    }

    /// <summary>Ends a quest: takes its price, and marks its step of the story as done.</summary>
    public static void finishCommonQuest(CommonQuest quest)
    {
        RemoveCommonQuest(quest);
        GameData.Spend(quest.reqMoneyAmountTarget);
        Price.Coupons(Math.Min(quest.reqCouponAmountTarget, GameData.coupon)).Take($"{quest.questType}");
        if (quest.questType == QuestTravelPaket) GameData.honeyMoonItemQuestState = 2;
        if (quest.questType == PlayerAccused) GameData.PLAYER_ACCUSED_CLEAN = true;
        if (quest.questType == JokoAsihQuest05) GameData.STORY_JOKOASIH[JokoAsihStep.RitualReady] = 1;
        if (quest.rewardType == RewardType.RefrigatorAccess) GameData.GET_FRIDGE_ACCESS = true;
        if (StepOf(quest.questType) is var (story, step)) story[step] = 1;
        PopUpManager.Queue(popupName.endQuest, quest, runImmediately: true);
    }

    /// <summary>The key of the line that says what is missing besides the items; null when nothing is.</summary>
    private static string? RefusalOf(CommonQuest quest)
    {
        var hearts = NPCDataLibrary.getCharacter(NPCAlias.Julia)?.relationshipLevel ?? 0;
        var isReady = quest.questType switch
        {
            JuliaQuest00 => hearts >= 1,
            JuliaQuest01 => hearts >= 2 && GameData.CURRENT_COSTUME == (int)costume.SeragamBiru,
            JuliaQuest02 => hearts >= 3 && GameData.BODY_PHYSIC >= GameData.MAX_STAT_LEVEL,
            JuliaQuest03 => hearts >= 4,
            JuliaQuest08 => hearts >= 5,
            BrandonQuest2 => GameData.daypart == dayPart.afternoon,
            _ => GameData.money >= quest.reqMoneyAmountTarget && GameData.coupon >= quest.reqCouponAmountTarget,
        };
        return isReady ? null : quest.questType switch
        {
            BrandonQuest2 => "tX_accessShouldAfternoon",
            >= JuliaQuest00 and <= JuliaQuest08 and not JuliaQuest05 => "tX_questJuliaHeartNotEqual",
            _ => "tX_Quest_stillNeedOther",
        };
    }

    /// <summary>The story and the step in it to which the quest belongs; null when it belongs to none.</summary>
    internal static (int[] Story, int Step)? StepOf(CommonQuestType type) => type switch
    {
        >= JuliaQuest00 and <= JuliaQuest08 => (GameData.JULIA_HEARTQUESTSTATUS, type - JuliaQuest00),
        >= JokoAsihQuest01 and <= JokoAsihQuest05 => (GameData.STORY_JOKOASIH, JokoAsihStep.FirstMemory + (type - JokoAsihQuest01)),
        >= LunarQuest01 and <= LunarQuest04 => (GameData.LUNAR_EVENT, LunarStep.Lanterns + (type - LunarQuest01)),
        >= BaskoroQuest1 and <= BaskoroQuest4 => (GameData.BASKORO_ARRESTED_EVENT, BaskoroStep.Evidence + (type - BaskoroQuest1)),
        BaskoroQuest5 => (GameData.BASKORO_ARRESTED_EVENT, BaskoroStep.FirstClues),
        BaskoroQuest6 => (GameData.BASKORO_ARRESTED_EVENT, BaskoroStep.DidisWatch),
        BaskoroQuest7 => (GameData.BASKORO_ARRESTED_EVENT, BaskoroStep.LastClues),
        BrandonQuest2 => (GameData.BRANDON_ARRESTED_EVENT, BrandonStep.Equipped),
        >= IdulAdha2025Quest1 and <= IdulAdha2025Quest6 =>
            (GameData.IDUL_ADHA_2025_EVENT, OrphansStep.Envelopes + (type - IdulAdha2025Quest1)),
        _ => null,
    };
}
