namespace CoreGame;

/// <summary>What a talk or a present adds to a friendship.</summary>
internal static class Friendship
{
    private const int Prayer = 1;

    /// <summary>True when a neighbour's friendship cannot grow further before the player is married.</summary>
    public static bool WaitsForWedding(NPCData resident) =>
        GameData.MARRIED < 1 && !DataLoader.isBachelorette(resident) && resident.relationshipLevel >= GameData.maxNormalNPCLevel;

    /// <summary>Changes a friendship, and shows that over the resident's head. A new heart is celebrated when the resident next
    /// speaks.</summary>
    public static void Grow(NPCData resident, int change)
    {
        if (resident.relationshipXp >= DataLoader.findNPCXPlimit(resident)) return;
        var (name, bonus) = (Speaker.Of($"{resident.alias}", "").Label, TakeBonus());
        resident.relationshipXp += change + bonus;
        effectGenerator.generateEffectFromNPC(resident.alias, FormattableString.Invariant($"{name} {change:+0;-0}"));
        soundLibrary.playSound(change > 0 ? soundEnum.success : soundEnum.zonk);
        if (bonus > 0) effectGenerator.generateEffectFromNPC(resident.alias, $"{name} {TextLibrary.showText("tX_bonus")} +{bonus}", 0.5f);
    }

    /// <summary>The bonus of a prayer or of the pink shirt. A prayer wears off, so it is not used while the shirt gives as much.</summary>
    private static int TakeBonus()
    {
        var ofShirt = GameData.CURRENT_COSTUME == (int)costume.BajuPink ? GameData.BonusBajuPink : 0;
        if (GameData.prayerEffectActive[Prayer] < 1 || GameData.prayerEffectActiveRewards[Prayer] <= ofShirt) return ofShirt;
        GameData.prayerEffectActive[Prayer]--;
        return GameData.prayerEffectActiveRewards[Prayer];
    }
}
