namespace CoreGame;

/// Names the collection with the running cycle of daily rewards, and says when that began.
public sealed record EntryData(string currentCycle, string nextCycle, DateTime startWeekDate);
