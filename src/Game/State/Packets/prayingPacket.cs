namespace CoreGame;

/// <summary>A prayer that has been chosen already, by the number of its blessing.</summary>
public sealed record prayingPacket(int prayingType = -1);
