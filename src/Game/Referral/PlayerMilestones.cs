namespace CoreGame;

/// <summary>How far the player has come in any of his saved games. His mentor is rewarded for it.</summary>
public static class PlayerMilestones
{
    public static readonly string[] TextKeys =
        ["tX_startGameText", "tX_tutorialAwalText", "tX_dateText", "tX_menikahText", "tX_punyaAnakText", "tX_anakBesarText"];

    private const int FirstDate = 7;

    /// <summary>Asked in the menu, where the contents of all slots are known.</summary>
    public static bool[] Reached()
    {
        var saves = from slot in Enumerable.Range(0, GameData.onlineSlotToCheck)
                    from isLocal in (bool[])[true, false]
                    select In(saveHelper.getPrefixName(slot), isLocal);
        return saves.Aggregate((all, one) => [.. all.Zip(one, (before, now) => before || now)]);
    }

    /// <summary>Each milestone requires the ones before it, except the opening.</summary>
    private static bool[] In(string slot, bool isLocal)
    {
        var events = saveHelper.getIntArrayKey($"EVENT_COMPLETED{slot}", GameData.EVENT_COMPLETED, isLocal);
        var isGrown = saveHelper.getIntKey($"CHILD_GROWTHLEVEL{slot}", 0, isLocal) >= GameData.ChildbigLevel;
        var hasChild = isGrown || saveHelper.getBoolKey($"WIFE_HASBABY{slot}", false, isLocal);
        var isMarried = hasChild || saveHelper.getIntKey($"MARRIED{slot}", 0, isLocal) > 0;
        var hasDated = isMarried || HasDated(saveHelper.getStringKey($"NPC_DATA{slot}", isLocal) ?? "");
        return [true, events[(int)cutsceneTitleEnum.intro05] == 1, hasDated, isMarried, hasChild, isGrown];
    }

    private static bool HasDated(string residents) =>
        residents.Split('-').Any(resident => resident.Split(',').ElementAtOrDefault(FirstDate) == "1");
}
