namespace CoreGame;

/// <summary>The saved game with which the player goes on.</summary>
public sealed record gameSavePacket(string prefix, bool isOfflineSave = true, bool isFbSlot = false) : IHandOver;
