namespace CoreGame;

/// <summary>What lists tell about a saved game. Title, name and money may be missing.</summary>
public sealed record SlotSummary(string Title, string Name, string Money, DateTime Time, int[] Skills)
{
    /// <summary>Communication, strength, intelligence, luck.</summary>
    public static readonly string[] SkillIcons = ["communication", "strength", "intelligence", "luck"];
    private static readonly string[] skills = ["COMMUNICATION_SKILL", "BODY_PHYSIC", "INTELLIGENCE", "LUCK"];

    /// <summary>Nothing for an empty slot.</summary>
    public static SlotSummary? Of(int slot, bool isLocal)
    {
        string? Find(string key) => saveHelper.getBasicDataStringKey(key + saveHelper.getPrefixName(slot), isLocal);
        var levels = skills.Select(Find).ToArray();
        if (Find("SaveTime") is not { } time || levels.Contains(null)) return null;
        // What a player has typed is only ever shown as it stands
        string Typed(string key) => ColorTags.Disarm(Find(key) ?? "");
        return new(Typed("SAVE_TITLE"), Typed("PLAYER_NAME"), Find("MONEY") ?? "", timeTool.convertSaveGameDateString(time),
            [.. levels.Select(text => int.TryParse(text, out var level) ? isLocal ? Math.Min(level, GameData.MAX_STAT_LEVEL) : level : 0)]);
    }
}
