namespace CoreGame;

/// A place of the garden that was tapped.
public sealed record gardenSlotPacket(int gardenSlotID, bool isLandPatch);

/// Back from the garden, with nothing to carry.
public sealed class gardeningPacket(string scene, Vector2 position, Direction direction) : ReturnPacket(scene, position, direction);
