namespace CoreGame;

/// <summary>Lets a room fill the window's width. A low room is shown whole, between the belt below and the clock above. In a higher one the
/// camera follows the player up and down, far enough to show the back wall below the clock.</summary>
public sealed class RoomFraming(SceneFile file) : Component
{
    /// <summary>The limits of the zoom. Nearer, the player would see too little of the room; from further away faces look alike.</summary>
    private const float Nearest = 1.45f, Farthest = 0.73f;
    /// <summary>The least share of the window's width that a low room fills.</summary>
    private const float LeastWidth = 0.78f;
    /// <summary>Heights of the clock and the purses, of the belt, and of the doorstep where no belt lies, in canvas units.</summary>
    private const float Display = 112, Belt = 140, Doorstep = 30;
    /// <summary>The height from the upper edge of the floor to the head of a person who stands there.</summary>
    private const float Head = 0.75f;
    /// <summary>How far below the middle of the picture the player stands at the door, as a share of its height, so that the back of the
    /// room is seen. Towards the back he comes nearer to the middle.</summary>
    private const float AheadInShops = 0.38f, AheadElsewhere = 0.2f;
    private const float MoveSeconds = 0.35f, MakesRoom = 300;
    private readonly Vector2? keeper = file.Points.TryGetValue("clerk", out var place) ? place : null;
    private Rect room, before;
    /// <summary>The dark strip below the floor, in canvas units.</summary>
    private float below = BelowFloor;
    /// <summary>The area that is shown whole while the camera follows nobody; null while the camera follows the player.</summary>
    private Rect? whole;

    private static float BelowFloor => itemLibrary.IsBackpackEmpty() ? Doorstep : Belt;
    private float LookAhead => keeper == null ? AheadElsewhere : AheadInShops;

    public override void Created()
    {
        room = Scene.Camera.Bounds!.Value;
        Frame();
        Scene.Camera.TargetOffset = new(0, Scene.Camera.View.Height * LookAhead);
    }

    public override void Frame()
    {
        var camera = Scene.Camera;
        if (whole is { } all)
        {
            (camera.Bounds, camera.Zoom) = (all, Math.Min(camera.Size.X / all.Width, camera.Size.Y / all.Height) / Camera.UnitSize);
            return;
        }
        var full = Math.Clamp(camera.Size.X / room.Width / Camera.UnitSize, Farthest, Nearest);
        var (floor, free) = (file.Bounds, camera.Size.Y - Display - Belt);
        var fromDoorToWall = free / (floor.Height + Head) / Camera.UnitSize;
        var isLow = fromDoorToWall >= Math.Max(Farthest, full * LeastWidth);
        camera.Zoom = isLow ? Math.Min(full, fromDoorToWall) : full;
        var (player, step) = (camera.Target is { Tag: "Player" } target ? target : null, MakesRoom * App.Time.Delta);
        // Cutscenes need the strip for their text, and mini-games for a belt of their own
        below = player == null || gameBase.instance?.minigame != null ? Belt : below + Math.Clamp(BelowFloor - below, -step, step);
        var (height, bottom, top) = (camera.View.Height, floor.Bottom - below / camera.Scale, room.Top + Display / camera.Scale);
        camera.Bounds = room with { Bottom = bottom, Top = isLow ? Math.Min(top, bottom + height) : top };
        if (player == null) return;
        var toBack = (floor.Top - player.WorldPosition.Y) / floor.Height;
        camera.TargetOffset = new(0, height * Math.Min(LookAhead, toBack / 2));
    }

    /// <summary>Moves the camera until all of an area is seen, and keeps it there.</summary>
    public void Show(Rect area)
    {
        before = Scene.Camera.View;
        MoveTo(area);
    }

    /// <summary>Moves the camera back to where it was, and lets it follow the player again.</summary>
    public void ShowRoom() => MoveTo(before).Then(() => whole = null);

    private Tween MoveTo(Rect to)
    {
        var from = Scene.Camera.View;
        App.Tweens.Cancel(this);
        return App.Tweens.Run(this, 0, 1, MoveSeconds, way => whole = new(
            float.Lerp(from.Left, to.Left, way), float.Lerp(from.Bottom, to.Bottom, way),
            float.Lerp(from.Right, to.Right, way), float.Lerp(from.Top, to.Top, way)), Ease.InOutQuad);
    }
}
