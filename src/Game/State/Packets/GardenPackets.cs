namespace CoreGame;

/// <summary>A place of the garden that was tapped.</summary>
public sealed record gardenSlotPacket(int gardenSlotID, bool isLandPatch);

/// <summary>Back from the garden, with nothing to carry.</summary>
public sealed class gardeningPacket(string scene, Vector2 position, Direction direction) : ReturnPacket(scene, position, direction);
