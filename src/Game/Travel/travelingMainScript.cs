/*
 * Plays a car trip between two destinations as one tween, then loads the break scene. Start goes
 * straight to that scene unless there is a journey packet, a current car, and a known destination
 * for both of its scenes. Drive settles the real target first, builds the map and the road, and
 * then derives position, heading, fuel and darkness from a single time value, so they cannot drift
 * apart.
 */
namespace CoreGame;

/// <summary>The journey: the car follows the road while its tank runs down. The intermission scene then lets the time pass.</summary>
public sealed class travelingMainScript(SceneFile file) : Component
{
    private const float UnitsPerSecond = 2.8f, Pause = 0.5f, Zoom = 1.05f, EndOfTheKnownMap = 8.2f;
    private const int LooksAhead = 10;

    public override void Start()
    {
        if (GameData.passedData is travelingPacket journey && Car.Current is { } car
            && Destination.Of(journey.originScene) is { } from && Destination.Of(journey.sceneToMoveTo) is { } to)
            Drive(journey, car, from, to);
        else gotoNextScene();
    }

    /// <summary>The map fills the window whatever its shape.</summary>
    public override void Frame()
    {
        // The quotient is the zoom at which the map is exactly as wide as the window. If that
        // needs 1.3, 1.3 is used; if it needs only 0.9, the zoom stays at 1.05.
        if (Scene.Camera.Bounds is { } map) Scene.Camera.Zoom = Math.Max(Zoom, Scene.Camera.Size.X / map.Width / Camera.UnitSize);
    }

    private void Drive(travelingPacket journey, Car car, Destination from, Destination to)
    {
        var sign = Scene.Interface.Hud.Add(new Tag { Text = $"{from.Name}  ›  {to.Name}", HasTip = false });
        // While the bridge is not fixed, the trip ends at Jembatan. This must come before the road
        // is looked up, and the packet is changed along with it so that both name the same place.
        // The sign above keeps the wished name.
        if (to == Destination.RumahBrandon && !GameData.BRIDGE_HAS_FIXED)
        {
            to = Destination.Jembatan;
            (journey.sceneToMoveTo, journey.playerPosition) = (to.Scene.ToString(), to.Arrival);
        }
        var map = new TravelMap(Scene, file, car, from);
        var (way, driven) = (map.Roads.Way(from, to), map.carObject);
        Follow(driven.Entity);
        var screen = App.Screen.Visible.Grow(-28);
        sign.Position = new(0, screen.Top - 38);
        Scene.Interface.Hud.Add(new FuelMeter(car) { Position = new(screen.Left + 140, screen.Bottom + 110) });
        // The cost is capped by what is in the tank: with 5 left and a cost of 8, the trip uses 5
        // and ends at 0.
        var (atStart, cost) = (car.Fuel, Math.Min(car.Fuel, GameData.lastGasolineValue));
        // The lower limit of 0.5 keeps a travel speed of zero from dividing by zero; the slowest
        // trip runs at 1.4 units a second.
        var seconds = way.Length * RoadMap.Step / (UnitsPerSecond * Math.Max(0.5f, journey.travelSpeed));
        var cover = Scene.Interface.Cover.Add(new BlackOverlay { Darkness = 1 });
        driven.IsRunning = true;
        // Time runs linearly from half a second before departure to half a second after arrival. A
        // drive of 10 seconds goes from -0.5 to 10.5 in 11 seconds.
        App.Tweens.Run(this, -Pause, seconds + Pause, seconds + 2 * Pause, time =>
        {
            var share = Ease.InOutSine(Math.Clamp(time / seconds, 0, 1));
            // Splits the progress into a road point and the fraction towards the next. With 101
            // points and a share of 0.255, that is point 25 and 0.5.
            var (point, rest) = ((int)(share * (way.Length - 1)), share * (way.Length - 1) % 1);
            driven.Entity.WorldPosition = Vector2.Lerp(way[point], way[Math.Min(point + 1, way.Length - 1)], rest);
            // Aiming ten points ahead smooths the turns. Over the last ten points the car keeps
            // its heading.
            if (point + LooksAhead < way.Length) driven.Heading = way[point + LooksAhead] - way[point];
            car.Fuel = atStart - (int)MathF.Round(cost * share);
            // The darkness is 1 at both ends and reaches 0 a quarter of a second from each, while
            // the car still stands.
            cover.Darkness = 1 - Math.Min(time + Pause, seconds + Pause - time) / (Pause / 2);
        }, Ease.Linear).Then(gotoNextScene);
    }

    /// <summary>Lets the camera follow the car. The land beyond the river is not shown before the story leads there.</summary>
    private void Follow(Entity car)
    {
        // The bounds must be set before Frame, which takes the zoom from their width.
        if (!Destination.RumahBrandon.IsKnown) Scene.Camera.Bounds = file.Bounds with { Right = EndOfTheKnownMap };
        (Scene.Camera.Target, Scene.Camera.TargetOffset) = (car, Vector2.Zero);
        Frame();
        Scene.Camera.Jump();
    }

    private static void gotoNextScene() => App.Scenes.Load(nameof(sceneName.breakScene));
}
