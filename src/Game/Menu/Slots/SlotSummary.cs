using System.Globalization;

namespace CoreGame;

/// <summary>The values of a saved game that lists show. Title and name may be missing. `Day` is the date in the game, `Time` the real time
/// of saving.</summary>
public sealed record SlotSummary(string Title, string Name, int Money, string Day, DateTime Time, int[] Skills)
{
    public static readonly string[] SkillIcons = ["communication", "strength", "intelligence", "luck"];
    private static readonly string[] skills = ["COMMUNICATION_SKILL", "BODY_PHYSIC", "INTELLIGENCE", "LUCK"];

    /// <summary>Null for an empty slot, and for an online slot whose content is unknown.</summary>
    public static SlotSummary? Of(int slot, bool isLocal)
    {
        if (!isLocal && SlotRules.WhyUnknown(slot, isLocal) != null) return null;
        string? Find(string key) => saveHelper.getBasicDataStringKey(key + saveHelper.getPrefixName(slot), isLocal);
        var levels = skills.Select(Find).ToArray();
        if (Find("SaveTime") is not { } time || levels.Contains(null)) return null;
        // The player may have typed colour tags, which must not have an effect here
        string Typed(string key) => ColorTags.Disarm(Find(key) ?? "");
        return new(Typed("SAVE_TITLE"), Typed("PLAYER_NAME"), Number(Find("MONEY")), saveHelper.LifeIn(slot, isLocal).Date,
            timeTool.convertSaveGameDateString(time),
            [.. levels.Select(Number).Select(level => isLocal ? Math.Min(level, GameData.MAX_STAT_LEVEL) : level)]);
    }

    private static int Number(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
