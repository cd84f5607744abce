using System.Globalization;

namespace CoreGame;

/// <summary>What lists tell about a saved game. Title and name may be missing. `Day` is the one on which the game goes on, `Time` the real
/// one.</summary>
public sealed record SlotSummary(string Title, string Name, int Money, string Day, DateTime Time, int[] Skills)
{
    /// <summary>Communication, strength, intelligence, luck.</summary>
    public static readonly string[] SkillIcons = ["communication", "strength", "intelligence", "luck"];
    private static readonly string[] skills = ["COMMUNICATION_SKILL", "BODY_PHYSIC", "INTELLIGENCE", "LUCK"];

    /// <summary>Nothing for an empty slot, nor for one of which nobody knows now what it holds.</summary>
    public static SlotSummary? Of(int slot, bool isLocal)
    {
        if (!isLocal && SlotRules.WhyUnknown(slot, isLocal) != null) return null;
        string? Find(string key) => saveHelper.getBasicDataStringKey(key + saveHelper.getPrefixName(slot), isLocal);
        var levels = skills.Select(Find).ToArray();
        if (Find("SaveTime") is not { } time || levels.Contains(null)) return null;
        // What a player has typed is only ever shown as it stands
        string Typed(string key) => ColorTags.Disarm(Find(key) ?? "");
        return new(Typed("SAVE_TITLE"), Typed("PLAYER_NAME"), Number(Find("MONEY")), saveHelper.LifeIn(slot, isLocal).Date,
            timeTool.convertSaveGameDateString(time),
            [.. levels.Select(Number).Select(level => isLocal ? Math.Min(level, GameData.MAX_STAT_LEVEL) : level)]);
    }

    private static int Number(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
