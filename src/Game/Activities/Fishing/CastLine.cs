/*
 * Animates one cast of the fishing rod, from the swing to the float's behaviour in the water.
 * Frame advances the clocks, then calls Fly until the float lands and Drift afterwards; both set
 * the rod's pose through the tackle and leave floatAt and sunk for Draw. Code outside sets State
 * and calls Jerk, while this class only shows the result and plays the sounds. The timing rests on
 * two clocks: age since the cast, and inState since the last change of State.
 */
namespace CoreGame;

public enum LineState { Waiting, Bite, Pulling }

/// <summary>The player at the bank: he swings the rod, the float flies out, bobs, and goes under.</summary>
public sealed class CastLine(PersonFigure player, Vector2 landing) : Visual
{
    private const float Swing = 0.16f, Flight = 0.42f, FloatSize = 1.05f, NibbleSeconds = 0.25f;
    private static readonly Picture bobber = Picture.Load("art/life/float.svg"), alarm = Icons.Get("notice");
    /// <summary>
    /// Read at construction, before Created changes the pose, so that Ended can put it back.
    /// </summary>
    private readonly string poseBefore = player.Pose;
    private Tackle tackle = null!;
    private Spray spray = null!;
    private float age, inState, sunk, nibbleAt = 1, jerk, nextSplash;
    private Vector2 floatAt;

    public LineState State
    {
        get;
        set
        {
            // Setting the same state again must not restart its clock, splashes and sound.
            if (field == value) return;
            (field, inState, nextSplash, nibbleAt) = (value, 0, 0, age + 0.6f);
            if (value != LineState.Waiting) soundLibrary.playSound(value == LineState.Bite ? soundEnum.fishBite : soundEnum.fishPull);
        }
    }

    public override Rect Bounds => Rect.Around(Position, new(7)).Union(Rect.Around(landing, new(3)));
    private bool HasLanded => age >= Swing + Flight;

    public override void Created()
    {
        (Shines, NeverHidden, Lift) = (true, true, 50);
        player.Entity.Get<MoveAndAnimateCharacter>()?.setDirection(landing.X < Position.X ? Direction.left : Direction.right);
        player.Pose = Tackle.Pose;
        tackle = Entity.Add(new Tackle(player));
        spray = Entity.Add(new Spray());
        // Places rod, line and float once before the first drawing; it needs the tackle and spray
        // made above.
        Frame();
    }

    protected override void Ended() => player.Pose = poseBefore;

    /// <summary>Called when the player pulls at the wrong moment. The float only hops.</summary>
    public void Jerk() => jerk = 1;

    public override void Frame()
    {
        // Taken before age moves on, so the landing splash comes in just the one frame that passes
        // 0.58 seconds.
        var hadLanded = HasLanded;
        (age, inState, jerk) = (age + App.Time.Delta, inState + App.Time.Delta, Math.Max(0, jerk - App.Time.Delta * 5));
        if (HasLanded && !hadLanded) spray.Splash(landing, 6, 2.4f);
        if (HasLanded) Drift();
        else Fly();
        // The line ends at the top of the float but never below the water: sunk 0.36 leaves 0.09,
        // and sunk 0.6 gives 0.
        tackle.LineEnd = floatAt + new Vector2(0, Math.Max(0, 0.45f - sunk));
    }

    private void Fly()
    {
        // Stays 0 during the swing, so the float hangs under the rod tip. At age 0.37 it is 0.5,
        // where the arc is highest.
        var flown = Math.Max(0, age - Swing) / Flight;
        tackle.Raised = age < Swing ? float.Lerp(60, 125, age / Swing) : float.Lerp(125, 40, Ease.OutBack(Math.Min(1, flown * 2)));
        (tackle.Bent, tackle.Slack) = (-30 * (1 - flown), -0.4f * MathF.Sin(flown * MathF.PI));
        floatAt = Vector2.Lerp(tackle.Tip - new Vector2(0, 0.6f), landing, flown) + new Vector2(0, 1.3f * MathF.Sin(flown * MathF.PI));
    }

    private void Drift()
    {
        var shiver = MathF.Sin(age * 30);
        // Targets for the rod, line and float. Only the waiting arm calls Nibble, so nibbles
        // neither sound nor get rescheduled during a bite or a pull.
        var (raised, bent, slack, depth) = State switch
        {
            LineState.Bite => (36, 50 + shiver * 10, 0, 0.36f + shiver * 0.04f),
            LineState.Pulling => (78, 120 + shiver * 12, 0, 0.6f),
            _ => (40 + jerk * 30, 10f, 0.3f * (1 - jerk), 0.025f * MathF.Sin(age * 3) + Nibble() - jerk * 0.2f),
        };
        // The part of the way to the targets covered this frame: 0.4 at 60 frames a second. The
        // cap at 1 keeps a slow frame from overshooting.
        var share = Math.Min(1, App.Time.Delta * 24);
        tackle.Raised = float.Lerp(tackle.Raised, raised, share);
        tackle.Bent = float.Lerp(tackle.Bent, bent, share);
        tackle.Slack = float.Lerp(tackle.Slack, slack, share);
        sunk = float.Lerp(sunk, depth, share);
        floatAt = landing + new Vector2(State == LineState.Pulling ? MathF.Sin(inState * 11) * 0.3f : 0, 0);
        if (State == LineState.Waiting || inState < nextSplash) return;
        // Counted in inState, which starts at 0 with nextSplash: a bite splashes at about 0, 0.45
        // and 0.9 seconds.
        nextSplash += State == LineState.Bite ? 0.45f : 0.14f;
        spray.Splash(floatAt, 6, State == LineState.Bite ? 2.8f : 3.8f);
    }

    /// <summary>A small dip that is no bite yet.</summary>
    private float Nibble()
    {
        if (age < nibbleAt) return 0;
        // True only in the first frame past nibbleAt, so the sound plays once per dip.
        if (age - App.Time.Delta < nibbleAt) soundLibrary.playSound(soundEnum.fishNibble);
        // After a dip the next is set 0.5 to 1.2 seconds ahead: one begun at 1 ends near 1.25, and
        // the next starts between about 1.75 and 2.45.
        if (age > nibbleAt + NibbleSeconds) nibbleAt = age + Randomizer.GetRandomBetween(0.5f, 1.2f);
        return 0.08f;
    }

    public override void Draw(Painter painter)
    {
        if (HasLanded) DrawRipples(painter);
        painter.Push();
        // Cuts off what is under the water line, so a float drawn lower by sunk seems to dive. In
        // flight it is drawn whole.
        if (HasLanded) painter.Clip(Bounds with { Bottom = floatAt.Y - 0.02f });
        painter.DrawInWorld(bobber, floatAt + new Vector2(0, 0.07f - sunk), FloatSize);
        painter.Pop();
        if (State != LineState.Bite) return;
        painter.Push(Position + new Vector2(0, 2.4f), Ease.OutBack(Math.Min(1, 0.4f + inState * 6)), animated: true);
        painter.DrawInWorld(alarm, new(-0.5f, 0.5f));
        painter.Pop();
    }

    /// <summary>Rings of dots, and under them the shadow of what is circling the bait.</summary>
    private void DrawRipples(Painter painter)
    {
        var isCalm = State == LineState.Waiting;
        var circling = isCalm ? new Vector2(MathF.Cos(age * 1.7f) * 0.5f, MathF.Sin(age * 1.7f) * 0.16f) : Vector2.Zero;
        var shadow = Rect.Around(floatAt + circling - new Vector2(0, 0.16f), new(0.6f, 0.2f));
        // The shadow appears gradually after landing and reaches its full 0.24 after 0.6 seconds.
        painter.Fill(shadow, Style.Shadow.Fade(Math.Min(0.24f, (age - Swing - Flight) * 0.4f)), 0.1f);
        for (var ring = 0; ring < 2; ring++)
        {
            // Runs from 0 to 1 and starts over, with the second ring half a round behind. The dots
            // move outwards and fade to nothing by the time it restarts.
            var spread = (age * (isCalm ? 0.55f : 1.8f) + ring * 0.5f) % 1;
            for (var dot = 0; dot < 14; dot++)
            {
                var (sin, cos) = MathF.SinCos(dot * MathF.Tau / 14);
                painter.Circle(floatAt + new Vector2(cos, sin * 0.42f) * (0.2f + spread * 0.55f), 0.035f, Style.White.Fade(1 - spread));
            }
        }
    }
}
