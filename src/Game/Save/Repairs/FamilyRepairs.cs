namespace CoreGame;

/// <summary>Corrections of marriage, child and the wife's work.</summary>
internal static class FamilyRepairs
{
    private static bool IsBabyNamed => GameData.BABY_NAME.Length > 0 && GameData.BABY_GENDER >= 0;

    public static void CheckWishForBaby()
    {
        var isRoomBegun = GameData.BABY_ROOMREQLEVEL.Any(level => level != 0);
        var isRoomWanted = QuestManager.AvailableFurnitureQuest.Count + QuestManager.takenFurnitureQuest.Count > 0;
        if (!GameData.WIFE_HASBABY && !isRoomBegun && !isRoomWanted) GameData.WIFE_WANTTOHAVEBABY = false;
    }

    /// <summary>A child needs a name, a gender and the scene of its birth. If one of them is missing, there is no child.</summary>
    public static void CheckBaby()
    {
        var isBorn = GameData.WIFE_PREGNANTLEVEL >= GameData.wifeMaxPregnantLevel;
        var isSeen = GameData.HasSeen(cutsceneTitleEnum.baby);
        if (GameData.WIFE_HASBABY ? isBorn && (IsBabyNamed || !isSeen) : !isSeen) return;
        GameData.Seen(cutsceneTitleEnum.baby) = 0;
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER) = (false, "", -1);
    }

    /// <summary>A player with a child has reached the end of the story. Runs after `CheckBaby`, which removes an incomplete
    /// child.</summary>
    public static void EndStory() => GameData.GAME_END |= GameData.WIFE_HASBABY && GameData.BABY_NAME.Length > 0;

    /// <summary>Ends a marriage or engagement when the player does not own the house, or when the woman cannot be married.</summary>
    public static void CheckMarriage()
    {
        var isSingle = GameData.ENGAGED == 0 && GameData.MARRIED == 0;
        if (GameData.OwnsHouse && (isSingle || DataLoader.isBachelorette(GameData.Wife))) return;
        (GameData.ENGAGED, GameData.MARRIED, GameData.WIFE_ID) = (0, 0, -1);
        (GameData.WIFE_PREGNANTLEVEL, GameData.WIFE_HASBABY) = (0, false);
    }

    public static void CheckChild()
    {
        if (GameData.CHILD_GROWTHLEVEL < GameData.ChildsmallLevel) GameData.CHILDROOM_COMPLETE = false;
        if (GameData.CHILD_GROWTHLEVEL < GameData.MAXCHILD_GROWTHLEVEL)
            (GameData.CHILD_ABILITY, GameData.TOMORROW_CHILD_ABILITY) = (new int[3], new int[3]);
        GameData.WIFE_HASBABY |= IsBabyNamed;
    }

    public static void CheckWifeBusiness()
    {
        if (GameData.WIFE_BUSINESS_LEVEL_PASS.Any(passed => passed != 0)) return;
        for (var level = 0; level < Math.Min(GameData.WIFEROOM_LEVEL, GameData.WIFE_BUSINESS_LEVEL_PASS.Length); level++)
            GameData.WIFE_BUSINESS_LEVEL_PASS[level] = 1;
    }

    /// <summary>Raises the wife's skills to those she had before the wedding.</summary>
    public static void KeepWifeSkills()
    {
        if (GameData.MARRIED == 0 || !GameData.WIFE_SKILL_BASE.TryGetValue(GameData.Wife, out var known)) return;
        for (var i = 0; i < known.Length; i++)
            if (GameData.WIFE_SKILL[i] < known[i])
                (GameData.WIFE_SKILL[i], GameData.WIFE_SKILL_XP[i]) = (known[i], GameData.xpRequired[known[i] - 1] + 1);
    }
}
