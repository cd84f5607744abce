namespace CoreGame;

/// A place to stand, with the way to face where that matters.
public sealed record locationDirection(Vector2 location, bool fixedDirection = false, Direction direction = Direction.front);

/// Where residents can appear in a scene.
public sealed record SpawnLocationNPC(sceneName scene, locationDirection[] spawnPoints);

/// Where a delivery can be wanted.
public sealed record deliveryQuestLocation(sceneName scene, locationDirection[] deliveryPoints);

/// Where pets can be; none stands for any pet.
public sealed record petLocation(sceneName scene, petAlias specificPet, locationDirection[] deliveryPoints);
