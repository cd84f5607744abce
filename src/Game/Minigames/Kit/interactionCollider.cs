namespace CoreGame;

/// <summary>What the player of a mini-game can reach: it tells whether he touches the one he chases, and shows which residents he can
/// greet.</summary>
public sealed class interactionCollider(float reach = 1.2f) : Component
{
    /// <summary>The character whom the player chases; null when there is none.</summary>
    public Entity? Chased { get; set; }
    public bool TouchesChased => Chased is { ActiveInScene: true } target && Reaches(target);

    public override void FixedStep()
    {
        var components = Scene.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not MinigameResident { IsActive: true } resident) continue;
            if (Reaches(resident.Entity)) resident.enableInteraction();
            else resident.disableInteraction();
        }
    }

    private bool Reaches(Entity other) => Vector2.Distance(other.WorldPosition, Position) <= reach;
}
