namespace CoreGame;

/// <summary>Holds the actors of a cutscene where neither the words, nor a portrait, nor the answers cover them.</summary>
public sealed class CutsceneCamera : Component
{
    /// <summary>The camera glides to somebody this near and turns to him when he speaks.
    /// To anybody farther it cuts, and only when told.</summary>
    public const float Near = 9;
    private const float Softness = 0.28f, ReturnSeconds = 1.5f;
    /// <summary>Closer than in normal play, so that faces and gestures can be read.</summary>
    private const float Zoom = 1;
    private static readonly Rect body = new(-0.6f, -0.1f, 0.6f, 2);
    /// <summary>How far the picture may pass the edge of the world: only as far as the talk panel and the portraits cover it.</summary>
    private static readonly Vector2 leeway = new(660, 320);
    private Entity aim = null!;
    private (Vector2 Offset, float Softness) usual;
    private bool cuts;

    /// <summary>The actor whom the camera follows while nobody speaks. Others are in the picture as long as there is room for
    /// them.</summary>
    public Entity? Focus { get; private set; }
    public Entity? Speaker { get; set; }

    public void Follow(Entity who)
    {
        if (Focus == null) usual = (Scene.Camera.TargetOffset, Scene.Camera.Softness);
        cuts = Focus == null || Vector2.Distance(Scene.Camera.Position, who.WorldPosition) > Near;
        (Focus, Scene.Camera.Target, Scene.Camera.TargetOffset, Scene.Camera.Softness) = (who, aim, Vector2.Zero, Softness);
    }

    /// <summary>Gives the camera back to the player.</summary>
    public void Release(Entity? player)
    {
        if (Focus == null) return;
        (Focus, Speaker, Scene.Camera.Target, (Scene.Camera.TargetOffset, Scene.Camera.Softness)) = (null, null, player, usual);
        (Scene.Camera.Leeway, cuts) = (Vector2.Zero, true);
    }

    public override void Created() => aim = Scene.Add("cutsceneAim");

    public override void Frame()
    {
        var talk = gameBase.instance?.PopUpObject as DialogueSystem;
        Scene.Camera.Leeway = Focus != null && talk != null ? leeway
            : Vector2.Max(Vector2.Zero, Scene.Camera.Leeway - leeway * App.Time.Delta / ReturnSeconds);
        if (Focus != null) Scene.Camera.Zoom = Math.Max(Scene.Camera.Zoom, Zoom);
        if (Focus is { IsAlive: true })
            aim.WorldPosition = (talk?.ClearStages ?? DialogueSystem.StageBetweenPortraits).Select(Aim).MinBy(BeyondTheEdge);
        if (cuts) Scene.Camera.Jump();
        cuts = false;
    }

    /// <summary>The actors stand in the middle of what is clear, or as near to it as the edge of the world allows.</summary>
    private Vector2 Aim(Rect clear)
    {
        var (room, middle) = (clear.Size / Scene.Camera.Scale, clear.Center / Scene.Camera.Scale);
        var group = Group(room);
        var allInSight = Rect.Around(group.Center - middle, room - group.Size);
        return allInSight.Clamp(Scene.Camera.InBounds(allInSight.Center));
    }

    /// <summary>How far the picture would pass the edge of the world sideways; less than half a unit does not matter.</summary>
    private float BeyondTheEdge(Vector2 at) => MathF.Round(Math.Abs(at.X - Scene.Camera.InBounds(at).X));

    private Rect Group(Vector2 room)
    {
        var isHeard = Speaker is { IsAlive: true } && Vector2.Distance(Speaker.WorldPosition, Focus!.WorldPosition) < Near;
        var group = With(Focus!, body.Move((isHeard ? Speaker : Focus)!.WorldPosition), room);
        var entities = Scene.Entities;
        for (var i = 0; i < entities.Count; i++)
            if (entities[i].Tag == CutsceneCast.ActorTag) group = With(entities[i], group, room);
        return group;
    }

    private static Rect With(Entity actor, Rect group, Vector2 room) =>
        group.Union(body.Move(actor.WorldPosition)) is var more && more.Width <= room.X && more.Height <= room.Y ? more : group;
}
