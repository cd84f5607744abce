/*
 * Carries what a mini-game needs at its start and what it leaves behind, together with the scene,
 * position and direction to return to. Some packets get the way back in their constructor; fishing
 * and shooting get it later, through their activate methods, which call `ReturnTo`.
 */
namespace CoreGame;

/// <summary>A mini-game to play and the way back; the game writes down whether it was won.</summary>
public abstract class PlayPacket(string scene = "", Vector2 position = default, Direction direction = default)
    : ReturnPacket(scene, position, direction)
{
    public bool isWinning;

    /// <summary>
    /// Overwrites the way back as a whole, for packets that were created without one.
    /// </summary>
    protected void ReturnTo(string scene, Vector2 position, Direction direction) =>
        (sceneToMoveTo, playerPosition, playerDirection) = (scene, position, direction);
}

/// <summary>
/// Only the location is known at creation. Until `activateFishing` is called, the scene to return
/// to is empty and there are no fish.
/// </summary>
public sealed class fishingPacket(fishingLocation location) : PlayPacket
{
    public fishingLocation _fishingLocation = location;
    public List<InventoryItemBase> fishRewards = [];

    public void activateFishing(string scene, Vector2 position, Direction direction, InventoryItemBase fish) =>
        activateFishing(scene, position, direction, [fish]);

    /// <summary>
    /// Keeps the caller's list itself, not a copy, so later changes to that list show up in
    /// `fishRewards`.
    /// </summary>
    public void activateFishing(string scene, Vector2 position, Direction direction, List<InventoryItemBase> fishList)
    {
        ReturnTo(scene, position, direction);
        fishRewards = fishList;
    }
}

public sealed class shootingPacket : PlayPacket
{
    public int pointRewards;

    /// <summary>
    /// Sets only the way back; `pointRewards` keeps its value, which is 0 in a new packet.
    /// </summary>
    public void activateShooting(string scene, Vector2 position, Direction direction) => ReturnTo(scene, position, direction);
}

/// <summary>A shift at the bank.</summary>
public sealed class kerjaBankPacket(string scene, Vector2 position, Direction direction) : PlayPacket(scene, position, direction)
{
    public Vector2 childPosition;
    public Direction childDirection;
}

/// <summary>The child will not eat and runs away.</summary>
public sealed class feedChildPacket(string scene, Vector2 position, Direction direction, Vector2 childPosition, Direction childDirection)
    : PlayPacket(scene, position, direction)
{
    public Vector2 childPosition = childPosition;
    public Direction childDirection = childDirection;
}

public sealed class petTrainingPacket(petAlias pet, int rounds, int difficulty, petAbilityType ability, int skillIncrease, float gameTimer,
    string scene, Vector2 position, Direction direction) : PlayPacket(scene, position, direction)
{
    public petAlias petToTrain = pet;
    public int round = rounds;
    public int difficulty = difficulty;
    public petAbilityType ability = ability;
    public int skillIncrease = skillIncrease;
    /// <summary>Seconds.</summary>
    public float gameTimer = gameTimer;
}
