namespace CoreGame;

/// A part of a piece that moves by itself, such as the blades of a fan.
public sealed class MovingPart(Still piece, Motion motion, Picture picture) : Visual
{
    private const float Turn = 360, MinutesOfDial = 12 * 60;
    private Vector2 hub;
    private float size, phase;

    /// Takes what moves out of the pieces and lets it go.
    public static void Release(Dressing dressing, Entity owner)
    {
        for (var i = 0; i < dressing.Stills.Count; i++)
        {
            var piece = dressing.Stills[i];
            if (!PieceLibrary.Has(piece.Name) || PieceLibrary.Find(piece.Name).Moves is not { Length: > 0 } motions) continue;
            for (var k = 0; k < motions.Length; k++)
            {
                var picture = piece.Picture!.Part(k == 0 ? "moves" : $"moves{k + 1}");
                owner.Scene.Add("moves", parent: owner).Add(new MovingPart(piece, motions[k], picture));
            }
            dressing.Stills[i] = piece.AtRest;
        }
    }

    public override Rect Bounds => Rect.Around(Position + hub, new(size));

    public override void Created()
    {
        this.StandBefore(piece);
        var (at, ink) = (motion.At * Painter.DrawingUnits, picture.Inked);
        var far = Vector2.Max(Vector2.Abs(new Vector2(ink.Left, ink.Bottom) - at), Vector2.Abs(new Vector2(ink.Right, ink.Top) - at));
        var way = motion.How is MotionKind.drift or MotionKind.bob or MotionKind.rise ? motion.Reach : 0;
        size = (far.Length() / Painter.DrawingUnits + way) * 2.1f * piece.Scale;
        hub = (piece.Mirrored ? motion.At with { X = -motion.At.X } : motion.At) * piece.Scale;
        // Two of a kind never move as one
        phase = MathF.Abs(Position.X * 0.37f + Position.Y * 0.61f);
    }

    public override void Draw(Painter painter)
    {
        var share = (float)((App.Time.Seconds / motion.Seconds + phase) % 1);
        var wave = MathF.Sin(share * MathF.Tau);
        var (angle, way, growth, opacity, turnsRound) = (0f, Vector2.Zero, 1f, 1f, false);
        switch (motion.How)
        {
            case MotionKind.spin: angle = share * Turn; break;
            case MotionKind.second: angle = (int)(App.Time.Seconds % 60) * Turn / 60; break;
            case MotionKind.minute: angle = GameData.currentTime % 60 * Turn / 60; break;
            case MotionKind.hour: angle = GameData.currentTime % MinutesOfDial / MinutesOfDial * Turn; break;
            case MotionKind.swing: angle = wave * motion.Reach; break;
            case MotionKind.drift: (way.X, turnsRound) = (wave * motion.Reach, share is > 0.25f and < 0.75f); break;
            case MotionKind.bob: way.Y = wave * motion.Reach; break;
            case MotionKind.rise: (way.Y, opacity) = (share * motion.Reach, MathF.Sin(share * MathF.PI)); break;
            case MotionKind.flicker:
                var restless = wave * MathF.Sin(share * MathF.Tau * 3 + phase);
                (growth, opacity) = (1 + restless * motion.Reach, 0.9f + restless * 0.1f);
                break;
        }
        var mirrored = piece.Mirrored != turnsRound;
        painter.Push(Position + hub + way * piece.Scale, growth, opacity, animated: true);
        if (angle != 0) painter.Turn(piece.Mirrored ? angle : -angle);
        painter.DrawInWorld(picture, new Vector2(mirrored ? motion.At.X : -motion.At.X, -motion.At.Y) * piece.Scale, piece.Scale, mirrored);
        painter.Pop();
    }
}
