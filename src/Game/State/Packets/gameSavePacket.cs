namespace CoreGame;

/// The slot to go on with.
public sealed record gameSavePacket(string prefix, bool isOfflineSave = true, bool isFbSlot = false) : IHandOver;
