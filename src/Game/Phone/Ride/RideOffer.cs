/*
 * Shows the way to a stop on the map and asks whether to go. The constructor lays everything out
 * once; after that only the search text and the scooter change. Both are worked out from the steps
 * since start, so they need no counters of their own. What yes and no do is handed in by the
 * caller.
 */
namespace CoreGame;

/// <summary>The way on the map, and the question whether to go. The search for a driver is only for show.</summary>
public sealed class RideOffer : Widget
{
    private const int StepsPerDot = 25, StepsPerRide = 150;
    private readonly long start = App.Time.StepCount;
    /// <summary>
    /// Five texts with 0 to 4 dots, made once so that Update only has to pick one.
    /// </summary>
    private readonly string[] searching =
        [.. Enumerable.Range(0, 5).Select(dots => TextLibrary.showText("tX_lookDriver") + new string('.', dots))];
    private readonly Label searchDriverText;

    public RideOffer(RideStop stop, gameBase stage, Action ride, Action cancel)
    {
        // Cut off the mountains at the top, to make room for the question
        var window = Add(new Cut { Size = new(TownPlan.Size.X, 624), Position = new(0, 64) });
        var map = window.Add(new MapView { Position = new(0, 30) });
        // The stop must be one that TownPlan can locate, since reading Value of a null throws.
        var goal = TownPlan.Locate(stop.Area, stop.Position)!.Value;
        // If the player cannot be located, the way begins and ends at the goal, and the scooter
        // stays there.
        var from = TownPlan.LocatePlayer(stage) ?? goal;
        var way = map.Add(new Way(from, goal, start));
        map.Add(MapPin.OfPlayer(from));
        map.Add(new MapPin([Icons.Get("star")], goal, "indigo"));
        // The pins were added later and would otherwise cover the dots and the scooter.
        way.BringToFront();
        var here = TextDisplayHelper.DisplaySceneName(stage.GetSceneName());
        Add(new Label($"{here} {TextLibrary.showText("tX_travelTo")} <color=red>{stop.Name.ToUpperInvariant()}</color>",
            Style.Name with { Size = 34, SmallestSize = 20, LineHeight = 1.05f }) { Size = new(620, 60), Position = new(-276, -290) });
        searchDriverText = Add(new Label(searching[0], Style.Note with { MaxLines = 1 })
        {
            Size = new(620, 40), Position = new(-276, -346),
        });
        Yes = Add(new PushButton(TextLibrary.showText("tX_rideOrder", $"{RideMenu.Minutes}"), ride)
        {
            Name = "yes", Size = new(300, 96), Position = new(208, -318),
        });
        Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.CANCEL), cancel, ButtonKind.Leave)
        {
            Name = "no", Size = new(206, 96), Position = new(486, -318),
        });
    }

    public PushButton Yes { get; }

    /// <summary>
    /// Each text stays for 25 steps: after 60 steps 60 / 25 gives 2, the text with two dots, and
    /// after 125 the round begins again.
    /// </summary>
    protected override void Update() => searchDriverText.Text = searching[(App.Time.StepCount - start) / StepsPerDot % searching.Length];

    private sealed class Cut : Widget
    {
        protected override bool ClipsChildren => true;
    }

    /// <summary>A row of dots, along which a scooter rides again and again.</summary>
    private sealed class Way(Vector2 from, Vector2 to, long start) : Widget
    {
        private readonly Picture scooter = PieceLibrary.Picture("street/scooter-side");

        protected override void Paint(Painter painter)
        {
            // Both rows have the same ends and spacing, so the smaller dots sit on the white ones
            // and leave a rim.
            painter.Dots(from, to, Style.White, 14, 22);
            painter.Dots(from, to, Style.Loss, 9, 22);
            // Runs from 0 to just under 1 and starts over every 150 steps: step 225 leaves 75,
            // which is 0.5, half of the way.
            var share = (App.Time.StepCount - start) % StepsPerRide / (float)StepsPerRide;
            painter.Draw(scooter, Vector2.Lerp(from, to, Ease.InOutQuad(share)), 0.42f, mirrored: to.X < from.X);
        }
    }
}
