namespace CoreGame;

/// A prayer that has been chosen already, by the place of its blessing.
public sealed record prayingPacket(int prayingType = -1);
