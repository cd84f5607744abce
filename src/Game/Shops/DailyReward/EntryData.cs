namespace CoreGame;

/// <summary>Names the collection with the present cycle of daily rewards, and tells when the cycle began.</summary>
public sealed record EntryData(string currentCycle, string nextCycle, DateTime startWeekDate);
