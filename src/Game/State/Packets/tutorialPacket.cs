namespace CoreGame;

/// <summary>What a tutorial waits for, so that popups opened meanwhile can report it.</summary>
public sealed class tutorialPacket
{
    public Entity[] tutorialTargets = [];
    public Entity? triggeringObject;
    public tutorialEnum tutorialEnum;

    public tutorialPacket(Entity target) => (tutorialTargets, triggeringObject) = ([target], target);
    public tutorialPacket(tutorialEnum tutorial) => tutorialEnum = tutorial;
    public tutorialPacket(IEnumerable<Entity> targets) => tutorialTargets = [.. targets];
}
