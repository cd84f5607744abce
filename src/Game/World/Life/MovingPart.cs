/*
 * Draws one moving group of a piece, with its pose worked out from the clock at each Draw. Release
 * splits a piece into such parts, and Created then sets the hub, the area for Bounds and the
 * phase. Draw turns the time into a share of the motion's cycle and hands over to Copy when there
 * are ready poses or to Circle for an orbit; otherwise it moves or turns the picture itself.
 */
namespace CoreGame;

/// <summary>A part of a piece that moves by itself, such as the blades of a fan.</summary>
public sealed class MovingPart(Still piece, Motion motion, Picture picture) : Visual
{
    private const float Turn = 360, MinutesOfDial = 12 * 60;
    private readonly Poses? poses = Poses.Of(picture, motion);
    private Vector2 hub;
    private Rect area;
    private float phase;

    /// <summary>Takes the moving parts out of the pieces and gives each of them an entity of its own.</summary>
    public static void Release(Dressing dressing, Entity owner)
    {
        for (var i = 0; i < dressing.Stills.Count; i++)
        {
            var piece = dressing.Stills[i];
            if (!PieceLibrary.Has(piece.Name) || PieceLibrary.Find(piece.Name) is not { Moves.Length: > 0 } known) continue;
            foreach (var (motion, group) in known.Moves.Zip(known.MovingGroups))
                owner.Scene.Add("moves", parent: owner).Add(new MovingPart(piece, motion, piece.Picture!.Part(group)));
            // The moving groups now have entities of their own, so the list keeps the piece only
            // in its resting form.
            dressing.Stills[i] = piece.AtRest;
        }
    }

    public override Rect Bounds => area.Move(Position);

    public override void Created()
    {
        this.StandBefore(piece);
        // Flames and screens shine in the dark
        Shines = motion.How == MotionKind.flicker;
        var (swept, k) = (motion.Sweep(picture.Inked), piece.Scale / Painter.DrawingUnits);
        // Mirroring negates and swaps the edges, so -2 to 1 becomes -1 to 2 and left stays the
        // smaller.
        var (left, right) = piece.Mirrored ? (-swept.Right, -swept.Left) : (swept.Left, swept.Right);
        area = new Rect(left * k, swept.Bottom * k, right * k, swept.Top * k).Grow(0.05f);
        hub = (piece.Mirrored ? motion.At with { X = -motion.At.X } : motion.At) * piece.Scale;
        // Two pieces of one kind do not move in step
        phase = MathF.Abs(Position.X * 0.37f + Position.Y * 0.61f);
    }

    public override void Draw(Painter painter)
    {
        var share = (float)((App.Time.Seconds / motion.Seconds + phase) % 1);
        var wave = MathF.Sin(share * MathF.Tau);
        if (poses != null)
        {
            Copy(painter, share, wave);
            return;
        }
        var (angle, way, opacity, turnsRound) = (0f, Vector2.Zero, 1f, false);
        switch (motion.How)
        {
            case MotionKind.spin: angle = share * Turn; break;
            // The cast makes the hand jump once a second: 15.7 gives 15 and so 90 degrees.
            case MotionKind.second: angle = (int)(App.Time.Seconds % 60) * Turn / 60; break;
            case MotionKind.minute: angle = GameData.currentTime % 60 * Turn / 60; break;
            // The time counts in minutes: 450, half past seven, puts this hand at 225 degrees and
            // the minute hand at 180.
            case MotionKind.hour: angle = GameData.currentTime % MinutesOfDial / MinutesOfDial * Turn; break;
            case MotionKind.orbit: Circle(painter, share); return;
            // In the middle half of the cycle the sine falls, so the part is on its way back and
            // is drawn turned round.
            case MotionKind.drift: (way.X, turnsRound) = (wave * motion.Reach, share is > 0.25f and < 0.75f); break;
            case MotionKind.bob: way.Y = wave * motion.Reach; break;
            case MotionKind.rise: (way.Y, opacity) = (share * motion.Reach, MathF.Sin(share * MathF.PI)); break;
        }
        var mirrored = piece.Mirrored != turnsRound;
        painter.Push(Position + hub + way * piece.Scale, opacity: opacity);
        if (angle != 0) painter.Turn(piece.Mirrored ? angle : -angle);
        // Shifts the picture by its own pivot, so that the pivot lies on the pushed origin and the
        // turn goes around it.
        painter.DrawInWorld(picture, new Vector2(mirrored ? motion.At.X : -motion.At.X, -motion.At.Y) * piece.Scale, piece.Scale, mirrored);
        painter.Pop();
    }

    private void Copy(Painter painter, float share, float wave)
    {
        // A wheel with 4 alike spokes repeats each quarter turn, so a share of 0.3 gives 1.2 % 1 =
        // 0.2.
        var (at, opacity) = (motion.How == MotionKind.spin ? share * motion.Alike % 1 : (wave + 1) / 2, 1f);
        if (motion.How == MotionKind.flicker)
        {
            var restless = wave * MathF.Sin(share * MathF.Tau * 3 + phase);
            (at, opacity) = ((restless + 1) / 2, 0.9f + restless * 0.1f);
        }
        painter.DrawInWorld(poses!.At(at), Position, piece.Scale, piece.Mirrored, opacity);
    }

    private void Circle(Painter painter, float share)
    {
        var spoke = picture.Inked.Center / Painter.DrawingUnits - motion.At;
        for (var i = 0; i < motion.Alike; i++)
        {
            var turn = Matrix3x2.CreateRotation(-(share + i / (float)motion.Alike) * MathF.Tau);
            // Only the way from hub to cabin is rotated, not the picture, so cabins stay upright;
            // 8 of them hang 45 degrees apart.
            painter.DrawInWorld(picture, Position + (Vector2.Transform(spoke, turn) - spoke) * piece.Scale, piece.Scale, piece.Mirrored);
        }
    }
}
