namespace CoreGame;

/// Shows a newcomer where to go: the name stands at the goal, or with an arrow at the edge of the screen while that is out of sight.
public sealed class WayMark : Widget
{
    private const float Disc = 84, ArrowSize = 0.56f, Gap = 58, Bob = 6;
    private static readonly Picture pointer = Icons.Get("pointer");
    private readonly gameBase scene;
    private readonly Prompt prompt;
    private readonly CaptionTag tag;
    private readonly Widget arrow;
    private Vector2 way;

    public WayMark(gameBase scene, Prompt prompt)
    {
        (this.scene, this.prompt) = (scene, prompt);
        tag = Add(new CaptionTag(scene) { Name = "way" });
        arrow = Add(new Widget { Name = "arrow", Size = new(Disc), Visible = false });
        arrow.Clicked += tag.Click;
    }

    public ITappable? Goal { get; set; }

    protected override void Update()
    {
        tag.Thing = scene.CanWalk && prompt.Thing != Goal ? Goal : null;
        // Clear of the clock and the name of the place
        var room = App.Screen.Visible.Grow(-76) with { Top = App.Screen.Visible.Top - 170 };
        arrow.Visible = tag.Visible && !tag.Follow(room);
        if (!arrow.Visible) return;
        var (goal, half) = (Goal!.GetEntryPoint(), tag.Size / 2);
        way = Vector2.Normalize(goal - scene.playerObject!.WorldPosition);
        arrow.Position = room.Clamp(scene.Scene.Camera.ToCanvas(goal));
        var behind = Math.Abs(way.X) > Math.Abs(way.Y) ? new Vector2(Math.Sign(way.X), 0) : new(0, way.Y < 0 ? -1 : 1);
        (tag.Position, tag.HasTip) = (arrow.Position - behind * (half + new Vector2(Gap)), false);
    }

    protected override void PaintOver(Painter painter)
    {
        if (!arrow.Visible) return;
        painter.Push(arrow.Position + way * Bob * (float)Math.Sin(App.Time.Seconds * Math.Tau));
        painter.Draw(Shapes.Disc(Disc), Vector2.Zero);
        painter.Turn(float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)));
        painter.Draw(pointer, -pointer.Bounds.Center * ArrowSize, ArrowSize);
        painter.Pop();
    }
}
