/*
 * Draws the fight from the state of the fish, the bar and the ring, and changes none of them.
 * Created sets up the rod, the spray and one figure for each caught item; there must be at least
 * one, since the first is the hooked fish. LateFrame copies the fight to that figure and the
 * tackle until Land or Lose sets isOver and plays the ending with tweens. Their tasks finish after
 * the ending, so a caller can wait for it.
 */
namespace CoreGame;

/// <summary>What is seen and heard of the fight: the player on the jetty, the bent rod, the fish at the end of the line.</summary>
public sealed class FightShow(Fish fish, IReadOnlyList<InventoryItemBase> caught, FishBar bar, Fishing_CrossHair crosshair) : Component
{
    private const float LeapSeconds = 0.65f, FleeSeconds = 0.9f, PlayerSize = 1.1f, BetweenTurns = 0.17f;
    private PersonFigure angler = null!;
    private Tackle tackle = null!;
    private Spray spray = null!;
    private FishFigure[] figures = [];
    private float nextTurn, nextBubble, tug;
    private bool isOver;

    private FishFigure Hooked => figures[0];

    public override void Created()
    {
        angler = Entity.Get<PersonFigure>()!;
        (angler.Pose, angler.Scale) = (Tackle.Pose, PlayerSize);
        tackle = Entity.Add(new Tackle(angler));
        spray = Entity.Add(new Spray { Surface = Fishing_Arena.Surface });
        spray.Lift = 20;
        Scene.Add("shoal").Add(new Shoal());
        var size = 1.2f + fish.difficulty * 0.06f;
        // Only the first figure follows the fish in LateFrame; the others wait in a slanting row
        // until Land makes them leap as well.
        figures =
        [
            .. caught.Select((item, i) => Scene.Add("fish", fish.Position + new Vector2(i, -i * 0.4f))
                .Add(new FishFigure(FishFigure.Swimming(item), size))),
        ];
        // Subscribed last, because Dash needs the spray and the figures.
        fish.Dashed += Dash;
    }

    public override void LateFrame()
    {
        if (isOver) return;
        var (passed, time, isHeld) = (App.Time.Delta, (float)App.Time.Seconds, crosshair.hasFish);
        // A dash sets the tug to 1, and it dies away within a third of a second.
        tug = Math.Max(0, tug - passed * 3);
        (Hooked.Position, Hooked.Heading) = (fish.Position, fish.Heading);
        Hooked.Effort = Math.Min(1, fish.Speed / 5 + tug + (isHeld ? 0.35f : 0));
        Hooked.Seen = Math.Min(1, 0.2f + bar.Share * 1.2f);

        // At 60 frames a second the tackle covers a fifth of the remaining way in each frame. The
        // limit of 1 keeps a long frame from overshooting.
        var share = Math.Min(1, passed * 12);
        tackle.Raised = float.Lerp(tackle.Raised, isHeld ? 52 + MathF.Sin(time * 7) * 6 : 28, share);
        tackle.Bent = float.Lerp(tackle.Bent, (isHeld ? 105 : 55) + tug * 40 + MathF.Sin(time * 31) * 12 * Hooked.Effort, share);
        tackle.Slack = float.Lerp(tackle.Slack, isHeld ? 0 : 0.7f, share);
        (tackle.LineEnd, tackle.LineColor) = (Hooked.Mouth, isHeld ? Style.White : Palette.Get("water1"));

        // The sound repeats every 0.24 seconds near an empty bar and every 0.12 at a full one.
        if (isHeld && (nextTurn -= passed) <= 0)
        {
            // The reel runs faster towards the end
            nextTurn = BetweenTurns * (1.4f - bar.Share * 0.7f);
            soundLibrary.playSound(soundEnum.fishReel);
            spray.Splash(WhereTheLineDips(), 2, 2);
        }
        // Effort drives the countdown: bubbles come about every 0.33 seconds from a calm fish, and
        // every 0.08 at full effort.
        if ((nextBubble -= passed * (0.3f + Hooked.Effort)) > 0) return;
        nextBubble = 0.1f;
        spray.Bubbles(Hooked.Position, 1);
    }

    /// <summary>The fish leaps out of the water and up over the player's head.</summary>
    public async Task Land(CancellationToken cancel)
    {
        // From here on LateFrame must not run, or it would pull the figure back to the fish and
        // overwrite the tackle.
        isOver = true;
        soundLibrary.playSound(soundEnum.fishLanded);
        spray.Bubbles(Hooked.Position, 10);
        foreach (var (i, figure) in figures.Index()) Leap(figure, Position + new Vector2(1.1f + i * 0.8f, 1.2f));
        await Wait.Seconds(LeapSeconds, cancel);
        tackle.Enabled = false;
        (angler.Pose, angler.Facing) = ("cheer", Direction.front);
    }

    /// <summary>The line goes slack, and the fish is off into the deep.</summary>
    public Task Lose(CancellationToken cancel)
    {
        isOver = true;
        soundLibrary.playSound(soundEnum.fishLost);
        spray.Bubbles(Hooked.Position, 12);
        var (start, hook, bent) = (Hooked.Position, Hooked.Mouth, tackle.Bent);
        (Hooked.Heading, Hooked.Effort) = (-0.2f, 1);
        // The elastic ease goes past 1, so the rod whips beyond straight before it settles, while
        // the loose line swings in to hang below the tip.
        App.Tweens.Run(this, 0, 1, FleeSeconds, share =>
        {
            Hooked.Position = start + new Vector2(18, -3) * Ease.InQuad(share);
            (tackle.Bent, tackle.Slack) = (bent * (1 - Ease.OutElastic(share)), share);
            tackle.LineEnd = Vector2.Lerp(hook, tackle.Tip - new Vector2(-0.5f, 2), Ease.OutQuad(share));
        }, Ease.Linear);
        return Wait.Seconds(FleeSeconds, cancel);
    }

    /// <summary>
    /// Moves a figure along a quadratic curve by blending two blends. The peak only bends the path
    /// and is not reached itself; the direction from the rising to the falling point is the
    /// tangent, which gives the heading.
    /// </summary>
    private void Leap(FishFigure figure, Vector2 goal)
    {
        var start = figure.Position;
        var peak = new Vector2((start.X + goal.X) / 2 + 1, goal.Y + 0.9f);
        (figure.Seen, figure.Effort) = (1, 1);
        App.Tweens.Run(figure, 0, 1, LeapSeconds, share =>
        {
            var (rising, falling) = (Vector2.Lerp(start, peak, share), Vector2.Lerp(peak, goal, share));
            var (from, to) = (figure.Position, Vector2.Lerp(rising, falling, share));
            (figure.Position, figure.Heading) = (to, MathF.Atan2(falling.Y - rising.Y, falling.X - rising.X));
            // True only in the frame that crosses the surface upwards, so a leap splashes once.
            if (from.Y < Fishing_Arena.Surface && to.Y >= Fishing_Arena.Surface) spray.Splash(to with { Y = Fishing_Arena.Surface }, 20, 5);
            (tackle.LineEnd, tackle.Slack, tackle.Raised, tackle.Bent) = (figure.Mouth, 0, 55 + share * 30, 100 - share * 60);
        }, Ease.Linear);
    }

    private void Dash()
    {
        tug = 1;
        spray.Bubbles(Hooked.Position, 5);
        soundLibrary.playSound(soundEnum.fishDash);
    }

    /// <summary>
    /// Finds the point at which the straight line from the tip meets the surface. With the tip at
    /// 4.1, the end at 0.1 and the surface at 2.1 it is halfway. The minimum of 1 prevents a
    /// division by zero when both ends are level.
    /// </summary>
    private Vector2 WhereTheLineDips() =>
        Vector2.Lerp(tackle.Tip, tackle.LineEnd, (tackle.Tip.Y - Fishing_Arena.Surface) / Math.Max(1, tackle.Tip.Y - tackle.LineEnd.Y));
}
