namespace CoreGame;

/// <summary>How the player's child helps: it hunts for treasure, fishes and looks after the garden.</summary>
public static class ChildBehaviourLibrary
{
    private const int treasureHunt = 0, fishing = 1, gardening = 2;
    private const int plantsOfGoodPupil = 6, plantsOfChild = 3, healthyPlant = 5;

    private static bool IsBadPupil => GameData.CHILD_SCHOOL_STATUS && GameData.CHILD_SCHOOL_SCORE <= GameData.CHILD_SCHOOL_SCORING_BASE[1];
    private static bool IsGoodPupil => GameData.CHILD_SCHOOL_STATUS && GameData.CHILD_SCHOOL_SCORE >= GameData.CHILD_SCHOOL_SCORING_BASE[2];

    /// <summary>Takes over the abilities that were switched on yesterday for today.</summary>
    public static void transferAbilityValues() => GameData.TOMORROW_CHILD_ABILITY.CopyTo(GameData.TODAY_CHILD_ABILITY, 0);

    /// <summary>Lets the child care for some plants. Runs every morning, after the plants have grown.</summary>
    public static void careForPlant()
    {
        GameData.child_plantCareCount = 0;
        if (!gameBase.IsFamilyHere() || GameData.CHILD_ABILITY[gardening] < 1 || GameData.TODAY_CHILD_ABILITY[gardening] < 1) return;
        var strength = IsGoodPupil ? plantsOfGoodPupil : IsBadPupil ? 0 : plantsOfChild;
        foreach (var slot in plantLibrary.instance.plantSlotList.Where(slot =>
            slot is { potType: >= 0, potCondition: > 0, plantID: >= 0, plantCondition: > 0 }).Take(strength))
        {
            slot.isWatered = true;
            slot.plantCondition = Math.Max(slot.plantCondition + (slot.weedCondition > 0 ? 2 : 1), healthyPlant);
            slot.weedCondition = 0;
            GameData.child_plantCareCount++;
        }
    }

    public static void plantCareStatement() => Say(GameData.child_plantCareCount < 1
        ? TextLibrary.showText("tX_childdialogue_gardeningAbilityNoPlant")
        : TextLibrary.showText("tX_childdialogue_gardeningAbility", $"{GameData.child_plantCareCount}", "", ""));

    public static void generateTreasure() => BringFind(treasureHunt, itemData.itemQuestProb, "tX_childdialogue_treasureAbility");

    public static void generateFish() => BringFind(fishing, itemData.fishProbQuestNoRare, "tX_childdialogue_fishAbility");

    /// <summary>Starts the mini-game in which the child will not eat and has to be caught first.</summary>
    public static void feedChild()
    {
        var scene = App.Scenes.Current;
        if (scene?.Find("/characters/playerChild") is not { } child || scene.Find("/characters/player") is not { } player) return;
        GameData.minigameData =
            new feedChildPacket(scene.Name, player.WorldPosition, Direction.front, child.WorldPosition, Direction.front);
        gameBase.instance?.instantlyGoToScene("minigame_anakMakan");
    }

    /// <summary>Gives the player what the child has found, once a day. Good pupils bring two things, bad ones none.</summary>
    private static void BringFind(int ability, Randomizer.ProbItem<int>[] table, string text)
    {
        if (IsBadPupil)
        {
            QuestManager.childSchoolBadScore();
            return;
        }
        GameData.TODAY_CHILD_ABILITY[ability] = 0;
        Say(TextLibrary.showText(text), IsGoodPupil
            ? new multipleRewardPacket([new(0, Draw(), 0), new(0, Draw(), 0)])
            : new RewardItem(itemLibrary.instance.ReferenceItemList[Draw()]));

        int Draw() => itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, table, false, false);
    }

    /// <summary>The reward is handed over when the line has been read.</summary>
    private static void Say(string text, object? reward = null) =>
        gameBase.instance?.startConversation(text, nameof(portraitOption.PlayerChild), storedData: reward);
}
