namespace CoreGame;

/// <summary>Names the collection with the running cycle of daily rewards, and says when that began.</summary>
public sealed record EntryData(string currentCycle, string nextCycle, DateTime startWeekDate);
