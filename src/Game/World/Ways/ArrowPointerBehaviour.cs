namespace CoreGame;

/// <summary>The guidance arrow on the screen: at the edge while its stop is out of sight,
/// then on the stop. A click on it walks there.</summary>
public sealed class ArrowPointerBehaviour : Widget
{
    private const float distanceToTarget = 2, OverHead = 2.7f, AtTheDoor = 1.2f, TagGap = 72, Hop = 22;
    private readonly gameBase scene;
    private readonly Route.Stop stop;
    private readonly bool isGoal;
    private readonly Tag tag;
    private Vector2 beyond;

    public ArrowPointerBehaviour(gameBase scene, Route.Stop stop, bool isGoal)
    {
        (this.scene, this.stop, this.isGoal) = (scene, stop, isGoal);
        (Name, Opacity, LeavesKeys) = ("way", 0, true);
        if (isGoal) Resident = scene.Scene.Find($"/characters/{ArrowPointer.TargetNPC}")?.Get<ITappable>();
        var name = ArrowPointer.TargetNPC != NPCAlias.none ? Speaker.Of(ArrowPointer.TargetNPC.ToString(), "").Label
            : isGoal ? ""
            // On the first way from the village the player knows the town's name, but none of its streets
            : TutorialManagerGlobal.IsRunning(tutorialEnum.basicInteraction) ? TextLibrary.showText("tX_mapTirovan")
            : gameBase.SceneToTx(ArrowPointer.MainTargetScene);
        tag = Add(new Tag { Text = name, HasTip = false });
        Clicked += Follow;
        tag.Clicked += Follow;
    }

    /// <summary>The resident whom the arrow marks; null when he is not in this scene.</summary>
    public ITappable? Resident { get; }

    /// <summary>The room that the arrow takes with the name of its goal.</summary>
    public Rect Whole => Rect.Around(Position, new(120)) is var sign && tag.Visible
        ? sign.Union(Rect.Around(Position + tag.Position, tag.Size)) : sign;

    private bool IsOutOfSight => beyond.Length() > 60;
    /// <summary>True when the player stands near the resident. Then the name is shown over his head, and only the ring marks him.</summary>
    private bool IsAtHand => Resident?.testInteraction() == true;
    private bool IsDoor => !isGoal && stop.Direction == directionType.up;

    /// <summary>The arrow's direction: down over doors and people, otherwise along the way out.</summary>
    private Vector2 Way => stop.Direction switch
    {
        directionType.left => new(-1, 0),
        directionType.right => new(1, 0),
        directionType.up when !isGoal && WaypointLibrary.IsArea(stop.Scene) => new(0, 1),
        _ => new(0, -1),
    };

    protected override void Update()
    {
        var isShown = scene is { CanWalk: true, tutorialIsRunning: false, playerObject: not null };
        (Opacity, Size) = isShown ? (Math.Min(1, Opacity + App.Time.Delta * 5), new Vector2(120)) : (0, Vector2.Zero);
        // A dragged item must reach the person below the arrow
        if (scene.Scene.Interface.Dragged != null || IsAtHand) Size = Vector2.Zero;
        var lift = isGoal || (IsDoor && Way.Y < 0) ? new Vector2(0, OverHead) : -Way * 0.5f;
        var (camera, room, hud) = (scene.Scene.Camera, EdgeArrow.Room, scene.hud!);
        // The belt and the buttons lie along the lower edge
        room = room with { Bottom = room.Bottom + 110 };
        var ground = camera.ToCanvas(stop.Position);
        // What lies behind the display is out of sight, too
        beyond = hud.KeepClear(App.Screen.Visible.Grow(-40).Clamp(ground), default) == ground ? default : ground - room.Clamp(ground);
        // The arrow may rise beside the clock and touch it with its halo, so that it does not hide a face
        if (!IsOutOfSight) room = room with { Top = App.Screen.Visible.Top - 60 };
        Position = hud.KeepClear(room.Clamp(IsOutOfSight ? ground : camera.ToCanvas(stop.Position + lift)), new(60));
        PlaceTag(isShown);
        if (!isShown || !isGoal || ArrowPointer.Choose != null) return;
        var left = Vector2.Abs(scene.playerObject!.WorldPosition - stop.Position);
        // A person is reached as soon as he can be spoken to
        if (Resident != null ? IsAtHand : left is { X: <= distanceToTarget, Y: <= distanceToTarget }) ArrowPointer.Arrive();
    }

    protected override void Paint(Painter painter)
    {
        if (IsOutOfSight)
        {
            EdgeArrow.Paint(painter, Position + beyond - scene.Scene.Camera.ToCanvas(scene.playerObject!.WorldPosition));
            return;
        }
        var turn = (float)(App.Time.Seconds % 1);
        var ground = scene.Scene.Camera.ToCanvas(stop.Position) - Position;
        painter.Push(Matrix3x2.CreateScale(1, 0.5f) * Matrix3x2.CreateTranslation(ground));
        HandHint.PaintRing(painter, Vector2.Zero, 72, turn);
        painter.Pop();
        if (IsAtHand) return;
        var at = -Way * Hop * MathF.Sin(turn * MathF.PI);
        painter.Circle(at, 60, Style.White.Fade(0.3f));
        EdgeArrow.PaintArrow(painter, at, Way, 1);
    }

    /// <summary>The name of the goal stands beside the sign, towards the middle of the screen.</summary>
    private void PlaceTag(bool isShown)
    {
        tag.Visible = isShown && IsOutOfSight && tag.Text.Length > 0;
        tag.Position = new((Position.X > 0 ? -1 : 1) * (TagGap + tag.Size.X / 2), 0);
    }

    private void Follow()
    {
        var way = isGoal ? null : scene.Scene.All<ITappable>()
            .Where(thing => thing is ScenePortal or interactiveObject { LeadsTo.Length: > 0 } && thing.Entity.ActiveInScene)
            .FirstOrDefault(thing => Vector2.Distance(thing.GetEntryPoint(), stop.Position) < AtTheDoor);
        if (way != null) scene.Aim.GoAndUse(way);
        else scene.Aim.WalkTo(Resident?.GetEntryPoint() ?? stop.Position, isAutoPath: true);
    }
}
