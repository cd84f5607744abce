namespace CoreGame;

/// <summary>The look of an object that comes and goes with groups of the scene.
/// The object can be used while one of them shows it.</summary>
public sealed class GroupPart : Component
{
    public override void Created() => ActiveChanged();

    public override void ActiveChanged() => Scene.Find("/objects/" + Entity.Name)?.Active =
        Scene.All<GroupPart>().Any(part => part.IsActive && part.Entity.Name == Entity.Name);
}
