/*
 * Moves one target along its row, tests shots against it and draws it tipping over. A row without
 * a path sends it straight across and back to the other end; a row with a path leads it leg by leg
 * and then to the start. Both ways end in StandUp, which clears the hit and picks a new kind. The
 * game asks Covers before it calls GetShot, and a shot target keeps moving but cannot be hit again
 * until then.
 */
namespace CoreGame;

/// <summary>A target that glides by. When it is hit it tips over, and it comes round again as something else.</summary>
public sealed class targetShooting(TargetRow row, tembakMainScript game) : Visual
{
    private const float TipDegrees = 150, TurnSpeed = 3, NearEnough = 0.3f, Forgiving = 0.1f, Flat = 88;
    private TargetKind kind;
    private int UnitPath;
    private float tipped, turned;

    public bool IsShot { get; private set; }
    public int Score => kind.Score;
    /// <summary>The middle of the target, where the player aims.</summary>
    public Vector2 Middle => Position + new Vector2(0, kind.Picture.Bounds.Center.Y / Painter.DrawingUnits + Bob);
    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; private set; }
    /// <summary>
    /// Targets out of sight do not count as standing, so neither a shot nor the finale can hit
    /// them.
    /// </summary>
    public bool IsStanding => !IsShot && Math.Abs(Position.X) < tembakMainScript.Sight;

    public override Rect Bounds => Rect.Around(Position + new Vector2(0, 0.5f), new(2.6f));
    /// <summary>
    /// The place is part of the phase, so neighbours in a row do not bob in step.
    /// </summary>
    private float Bob => row.Bobs ? MathF.Sin((float)App.Time.Seconds * 2.6f + Position.X) * 0.09f : 0;

    public override void Created()
    {
        // A flying target must not be hidden behind those on the shelf
        if (row.Path.Count > 0) Lift = 1;
        // Middle, Covers and Draw all need a kind, so it must be chosen before the first frame.
        RandomizeTarget();
    }

    public bool Covers(Vector2 at)
    {
        // The hit area is an ellipse with half the picture's size plus 0.1 as its axes. For a
        // picture one unit wide, a shot 0.6 to the side of the middle still counts.
        var half = kind.Picture.Bounds.Size / Painter.DrawingUnits / 2 + new Vector2(Forgiving);
        return IsStanding && ((at - Middle) / half).LengthSquared() <= 1;
    }

    public void GetShot()
    {
        IsShot = true;
        soundLibrary.playSound(soundEnum.kenaKaleng);
        Scatter.From(Scene, Middle - new Vector2(0, 0.3f), "sun2", "white", "rose2");
    }

    public override void Frame()
    {
        // A shot target lies flat after 0.6 seconds and stays so until StandUp.
        if (IsShot) tipped = Math.Min(90, tipped + TipDegrees * App.Time.Delta);
        var before = Position;
        if (row.Path.Count == 0) Movement(game.Speed * App.Time.Delta);
        else MoveToDirection(game.Speed * App.Time.Delta);
        // Measured from the real movement, whichever way was used. A frame without time keeps the
        // old value instead of dividing by zero.
        if (App.Time.Delta > 0) Velocity = (Position - before) / App.Time.Delta;
    }

    private void Movement(float way)
    {
        var side = row.IsRight ? 1 : -1;
        Position += new Vector2(side * way, 0);
        if (Math.Abs(Position.X) <= TargetRow.LaneEnd) return;
        // The distance beyond the end is kept, so that the row stays even
        Position -= new Vector2(side * 2 * TargetRow.LaneEnd, 0);
        StandUp();
    }

    private void MoveToDirection(float way)
    {
        // A leg changes one coordinate only: Y when isUp is true, otherwise X.
        var (place, isUp, turn) = row.Path[UnitPath];
        var goal = isUp ? Position with { Y = place } : Position with { X = place };
        turned += (turn - turned) * Math.Min(1, TurnSpeed * App.Time.Delta);
        var left = goal - Position;
        // Landing on the goal when it is within reach prevents overshooting, and also keeps a zero
        // distance away from Normalize.
        Position = left.Length() <= way ? goal : Position + Vector2.Normalize(left) * way;
        // The path index rises only when the target is within 0.3 of the goal. With three legs,
        // finishing the last makes it 3, and the target returns to the start below.
        if (Vector2.Distance(goal, Position) >= NearEnough || ++UnitPath < row.Path.Count) return;
        (UnitPath, Position, turned) = (0, row.At, row.Path[0].Turn);
        StandUp();
    }

    private void StandUp()
    {
        (IsShot, tipped) = (false, 0);
        RandomizeTarget();
    }

    private void RandomizeTarget() => kind = row.GetRandomTarget();

    public override void Draw(Painter painter)
    {
        // Almost edge-on there is nothing left to see.
        if (tipped > Flat) return;
        var place = Position + new Vector2(0, Bob);
        if (tipped == 0 && turned == 0)
        {
            painter.DrawInWorld(kind.Picture, place);
            return;
        }
        // The order matters: the picture is first squashed, then turned, then moved to its place.
        // At 60 degrees of tipping it has half its height.
        painter.Push(Matrix3x2.CreateScale(1, MathF.Cos(tipped * MathF.PI / 180)) * Matrix3x2.CreateRotation(turned * MathF.PI / 180)
            * Matrix3x2.CreateTranslation(place));
        painter.DrawInWorld(kind.Picture, Vector2.Zero);
        painter.Pop();
    }
}
