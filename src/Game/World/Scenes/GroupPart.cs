namespace CoreGame;

/// <summary>The drawing of an object in a group of the scene. The object can be used while one of its groups is shown.</summary>
public sealed class GroupPart : Component
{
    public override void Created() => ActiveChanged();

    public override void ActiveChanged() => Scene.Find("/objects/" + Entity.Name)?.Active =
        Scene.All<GroupPart>().Any(part => part.IsActive && part.Entity.Name == Entity.Name);
}
