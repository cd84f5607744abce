/*
 * Walks a pet through its lesson with a single pending step: a command clears what was going on,
 * sends the walker off or leaves it standing, and stores in onArrival what to do next. LateFrame
 * runs that step once the walker has neither goal nor walk left. The step may store another, which
 * is how a fetch becomes a run out and a run back. Hear watches the same field to know when the
 * last command is done.
 */
namespace CoreGame;

/// <summary>The pet in its lesson. It does at once what it is told, and comes back to its place.</summary>
public sealed class Pupil(petData pet, PetFigure figure, Walker walker, Vector2 teacher) : Component
{
    private const float Dash = 8, ThrowSeconds = 0.35f;
    private static readonly Vector2 fetchPlace = new(2.8f, -0.2f), farPlace = new(3.6f, 1.4f), hand = new(0.3f, 1);
    private Vector2 place;
    private Sprite ball = null!;
    private Action? onArrival;
    private bool hasBall;

    public override void Created()
    {
        (place, walker.Speed) = (Position, Dash);
        ball = Scene.Add("ball").Add(new Sprite(Picture.Load("art/outdoor/street/ball.svg")) { Visible = false, Lift = 0.1f, Scale = 1 });
    }

    public override void LateFrame()
    {
        if (hasBall) (ball.Position, ball.Offset) = (figure.Snout, new(0, figure.Height * 0.3f));
        if (walker.HasGoal || walker.IsWalking || onArrival is not { } next) return;
        // Cleared before the call, because next may set a new step through ComeBack; clearing
        // afterwards would wipe it and the pet would forget what to do on arrival.
        onArrival = null;
        next();
    }

    public void Obey(PetCommand command)
    {
        Interrupt();
        if (command == PetCommand.Stay) Show(Trick.Sit);
        else if (command == PetCommand.Jump) Show(Trick.Jump);
        else if (command == PetCommand.Go) RunTo(place + farPlace, ComeBack);
        else
        {
            ThrowBall();
            RunTo(place + fetchPlace, () =>
            {
                hasBall = true;
                ComeBack();
            });
        }
    }

    /// <summary>Called when the round is over. The pet shows how it feels once it has done the last command.</summary>
    public void Hear(bool wasRight) => Run(async cancel =>
    {
        await Wait.Until(() => onArrival == null && figure.Doing != Trick.Jump, 1, cancel);
        await Wait.Seconds(0.25f, cancel);
        figure.Do(wasRight ? PetNature.Of(pet).Joy : Trick.Watch);
        if (!wasRight) return;
        Sprinkle.Hearts(figure, 4);
        soundLibrary.playSound(PetNature.Of(pet).Voice);
    });

    /// <summary>Called when a new round begins.</summary>
    public void Attend()
    {
        Interrupt();
        ComeBack();
    }

    private void Interrupt()
    {
        // A throw still in the air would go on writing the ball's position, so it ends before the
        // ball is hidden.
        App.Tweens.Cancel(ball);
        walker.Stop();
        (onArrival, hasBall, ball.Visible) = (null, false, false);
    }

    /// <summary>Does a trick as soon as the pet stands still.</summary>
    private void Show(Trick trick) => onArrival = () =>
    {
        figure.TurnTo(teacher);
        figure.Do(trick);
    };

    private void ComeBack() => RunTo(place, () => figure.TurnTo(teacher));

    private void RunTo(Vector2 goal, Action then)
    {
        walker.GoTo(goal);
        onArrival = then;
    }

    private void ThrowBall()
    {
        ball.Visible = true;
        // The ground point runs from the teacher to half a unit beyond where the pet stops, while
        // Offset adds the arc: (0.3, 1) at share 0, (0.15, 1.9) at 0.5 and about zero at 1.
        App.Tweens.Run(ball, 0, 1, ThrowSeconds, share => (ball.Position, ball.Offset) =
            (Vector2.Lerp(teacher, place + fetchPlace + new Vector2(0.5f, 0), share),
                hand * (1 - share) + new Vector2(0, MathF.Sin(share * MathF.PI) * 1.4f)), Ease.Linear);
    }
}
