namespace CoreGame;

/// <summary>Lets a room fill the window's width. In a shop the camera steps back until whoever comes in sees himself and, below the clock,
/// whoever serves there.
/// It follows him up and down, and goes far enough for the back wall to come out from behind the clock and the purses.</summary>
public sealed class RoomFraming(SceneFile file) : Component
{
    /// <summary>Nearer, too little of the room would be seen; from further away faces could not be told apart.</summary>
    private const float Nearest = 1.45f, Farthest = 0.73f;
    /// <summary>A room that nearly fills the window's width fills it: thin dark edges look like a mistake.</summary>
    private const float NearlyFull = 0.88f;
    /// <summary>Height of the clock and the purses, in canvas units.</summary>
    private const float Display = 112;
    private const float KeeperHeight = 1.75f;
    /// <summary>How far below the middle of the picture the player stands at the door, as a share of its height:
    /// what is worth seeing stands at the back. The nearer he comes to it, the nearer he is to the middle.</summary>
    private const float AheadInShops = 0.38f, AheadElsewhere = 0.32f;
    private const float MoveSeconds = 0.35f;
    private readonly Vector2? keeper = file.Points.TryGetValue("clerk", out var place) ? place : null;
    private Rect room, before;
    /// <summary>While this is set, all of it is seen and the camera follows nobody.</summary>
    private Rect? whole;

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
        var zoom = Math.Clamp(FromDoor(camera), Farthest, full);
        camera.Zoom = zoom < full * NearlyFull ? zoom : full;
        camera.Bounds = room with { Top = room.Top + Display / camera.Scale };
        if (camera.Target is not { Tag: "Player" } player) return;
        var toBack = (file.Bounds.Top - player.WorldPosition.Y) / file.Bounds.Height;
        camera.TargetOffset = new(0, camera.View.Height * Math.Min(LookAhead, toBack / 2));
    }

    /// <summary>Where nobody serves, one may be as near as the walls allow.</summary>
    private float FromDoor(Camera camera) => keeper is not { Y: var feet } ? Nearest
        : (camera.Size.Y * (0.5f + AheadInShops) - Display) / (feet + KeeperHeight - file.Start.Y) / Camera.UnitSize;

    /// <summary>Moves until all of an area is seen, and stays there.</summary>
    public void Show(Rect area)
    {
        before = Scene.Camera.View;
        MoveTo(area);
    }

    /// <summary>Moves back to where it was, and follows the player again.</summary>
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
