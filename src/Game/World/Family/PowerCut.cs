namespace CoreGame;

/// The house is dark, and the family has something to say to it.
internal static class PowerCut
{
    /// `key` itself is for the moment in which it gets dark.
    public static string Complaint(string key) =>
        GameData.DAY == (int)dayEnum.Wednesday && OnceADay.IsFirst(key) ? Turns.Next(key) : Turns.Next($"{key}_later", key);
}
