namespace CoreGame;

/// <summary>What the family says while the house has no power.</summary>
internal static class PowerCut
{
    /// <summary>The key of the next complaint: `key` itself when the power has just gone, later another one.</summary>
    public static string Complaint(string key) =>
        GameData.DAY == (int)dayEnum.Wednesday && OnceADay.IsFirst(key) ? Turns.Next(key) : Turns.Next($"{key}_later", key);
}
