namespace CoreGame;

/// <summary>A prayer that has been chosen already, by the place of its blessing.</summary>
public sealed record prayingPacket(int prayingType = -1);
