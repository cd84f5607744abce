namespace CoreGame;

/// <summary>The slot to go on with.</summary>
public sealed record gameSavePacket(string prefix, bool isOfflineSave = true, bool isFbSlot = false) : IHandOver;
