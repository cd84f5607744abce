namespace CoreGame;

/// <summary>The house is dark, and the family has something to say to it.</summary>
internal static class PowerCut
{
    /// <summary>`key` itself is for the moment in which it gets dark.</summary>
    public static string Complaint(string key) =>
        GameData.DAY == (int)dayEnum.Wednesday && OnceADay.IsFirst(key) ? Turns.Next(key) : Turns.Next($"{key}_later", key);
}
