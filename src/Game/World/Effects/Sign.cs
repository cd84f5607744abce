namespace CoreGame;

/// <summary>A small drawing that hangs over somebody's head or over a door; it may bob up and down.</summary>
public sealed class Sign(Picture picture, bool bobs = false, Direction points = Direction.front) : Visual
{
    private const float Size = 0.62f, Bob = 0.3f, BobSeconds = 2;

    private float alpha = 1;

    /// <summary>The distance beyond which the sign fades out; 0 shows it always.</summary>
    public float ShownWithin { get; init; }
    /// <summary>The distance within which the sign is hidden, so that the name there can be read.</summary>
    public float HiddenWithin { get; init; }

    public override Rect Bounds => Rect.Around(Position, new(Size * 2.4f));

    /// <summary>True when the visible sign is at this place.</summary>
    public bool IsAt(Vector2 place) => alpha > 0 && Vector2.Distance(place, Position) < Size * 0.75f;

    public override void Created() => (Shines, Lift) = (true, 1000);

    public override void Frame()
    {
        if (ShownWithin <= 0 || gameBase.instance?.playerObject is not { } player) return;
        var distance = Vector2.Distance(player.WorldPosition, Position);
        // In a cutscene the player is hidden and cannot follow the sign
        alpha = !player.Active ? 0 : Math.Clamp(Math.Min(ShownWithin - distance, (distance - HiddenWithin) * 3), 0, 1);
    }

    public override void Draw(Painter painter)
    {
        if (alpha <= 0) return;
        var turn = (float)(App.Time.Seconds / BobSeconds % 2);
        var way = bobs ? Ease.InOutSine(turn < 1 ? turn : 2 - turn) * Bob : 0;
        painter.Push(Position, opacity: alpha);
        if (points != Direction.front) painter.Turn(points switch { Direction.left => -90, Direction.right => 90, _ => 180 });
        painter.DrawInWorld(picture, new(-Size / 2, Size / 2 - way), Size);
        painter.Pop();
    }
}
