/*
 * Start lays the travel scene into a frame and puts a sign on each known place. A sign leads
 * through confirmPopup to a Trip, then to FamilyQuestion if there is a choice of passengers, and
 * on to goTraveling. That one Trip is handed all the way, so the passengers chosen late still
 * count for fuel and booking. The drive begins only after the engine has warmed up; a player
 * without enough fuel is towed or refused.
 */
namespace CoreGame;

/// <summary>The road map in the car: the player chooses where to drive.</summary>
[Popup(popupName.carTravelingMenu, Caption = "tX_carTraveling_title")]
public sealed class carTravelPopup : menuBase
{
    private const float EngineSeconds = 5;
    private static readonly Vector2 mapSize = new(1560, 820), mapMiddle = new(0, 0.9f), overPlace = new(0, 72);
    private readonly PanelFrame frame;
    /// <summary>
    /// Holds the signs apart from the frame's other children, so that they can be gone through on
    /// departure.
    /// </summary>
    private readonly Widget signs = new();
    private Car car = null!;
    private Destination here = null!;
    private TravelMap map = null!;

    public carTravelPopup() =>
        frame = AddClosable(new PanelFrame(TextLibrary.showText("tX_carTraveling_title"), mapSize + new Vector2(76)));

    /// <summary>
    /// Also used by FamilyQuestion, which asks again after each switch. Fuel that the tank lacks is
    /// red. The note about a one-way drive appears only when the way there is covered but not the
    /// way home: with 30 in the tank, 20 there and 15 back bring it up.
    /// </summary>
    public static string CostOf(Trip trip) =>
        $"{TimeOf(trip.Minutes)}  ·  "
        + Written.Entry(TextLibrary.showText("tX_Gasoline"), trip.HasEnoughFuel ? $"{trip.Fuel}" : $"<color=red>{trip.Fuel}</color>")
        + (trip.HasEnoughFuel && !trip.HasFuelToReturn ? $"\n{TextLibrary.showText("tX_fuelOneWay")}" : "");

    /// <summary>
    /// 135 minutes become 2 hours and 15 minutes; 59 stay minutes.
    /// </summary>
    private static string TimeOf(int minutes) => minutes < 60 ? TextLibrary.showText("tX_TimeNeeded", $"{minutes}")
        : TextLibrary.showText("tX_TimeNeededHours", $"{minutes / 60}", $"{minutes % 60}");

    public override void Start()
    {
        if (Car.Current is not { } current)
        {
            Say("tX_noCar");
            return;
        }
        base.Start();
        (car, here) = (current, Destination.Of(_gamebase.GetSceneName()) ?? Destination.Town);
        // Comes before the signs because it creates the map and the camera that place them.
        var camera = Unfold();
        frame.Add(signs);
        foreach (var place in Destination.All.Where(place => place.IsKnown))
        {
            var at = camera.ToCanvas(map.Roads.PlaceOf(place)) - overPlace;
            // X stops at 780 - 135 = 645, so a sign 250 wide ends at 770, within the map's edge at
            // 780.
            var sign = signs.Add(new PushButton(place.Name, () => confirmPopup(place), place == here ? ButtonKind.Other : ButtonKind.Main)
            {
                Size = new(250, 76), Position = at with { X = Math.Min(at.X, mapSize.X / 2 - 135) },
            });
            // Named after the scene, by which playSoundCarAndGo finds the sign of the goal.
            sign.Name = place.Scene.ToString();
        }
        frame.Add(new FuelMeter(car) { Position = new Vector2(160, 130) - mapSize / 2 });
        frame.CloseButton.BringToFront();
    }

    /// <summary>Lays the whole map into the frame.</summary>
    private Camera Unfold()
    {
        var file = SceneFile.Load(nameof(sceneName.travelingScene));
        var scene = new Scene(file.Name);
        new SceneDresser(scene, file.Look()).Dress();
        // The map is lit as by day, whatever the time in the game.
        scene.Reach("/Script").Add(new DayLight(file) { Shown = dayPart.day });
        map = new(scene, file, car, here) { carObject = { Scale = 1.6f } };
        (scene.Camera.Zoom, scene.Camera.Position) = (mapSize.X / file.Bounds.Width / Camera.UnitSize, mapMiddle);
        var window = frame.Add(new SceneWindow(scene, 20, Style.Paper) { Size = mapSize });
        // The map window was added last and would cover what the frame already held. The list is
        // copied first, so the loop does not depend on the order it is changing.
        foreach (var above in frame.Children.Where(child => child != window).ToArray()) above.BringToFront();
        return scene.Camera;
    }

    /// <summary>
    /// Refuses a closed place, the present place and any drive during a school delivery, in this
    /// order. Each choice plans a new Trip, so passengers picked for an abandoned plan do not carry
    /// over.
    /// </summary>
    private void confirmPopup(Destination place)
    {
        soundLibrary.playSound(soundEnum.click01);
        if (place.IsClosedNow) Say("tX_accessForbiddenNight");
        else if (place == here) Say("tX_alreadyInSameTown");
        else if (GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS) Say("tX_childSchoolOnDelivery");
        else
        {
            var trip = new Trip(car, here, place);
            var question = Add(new ConfirmationPanel(CostOf(trip), () =>
            {
                if (trip.AsksWhoComes) Add(new FamilyQuestion(trip, () => goTraveling(trip)));
                else goTraveling(trip);
            }));
            (question.frame.Heading, question.frame.Picture, question.frame.PictureSize) = (place.Question, car.Picture, new(340, 170));
        }
    }

    private void goTraveling(Trip trip)
    {
        // Checked only here because passengers raise the need: a tank of 20 covers a drive that
        // takes 15 alone, but not the 25 with the wife.
        if (trip.HasEnoughFuel)
        {
            // Booking comes before the wait and the change of scene, as it stores the journey in
            // GameData.passedData.
            trip.Book();
            Run(cancel => playSoundCarAndGo(trip, cancel));
        }
        else if (_gamebase.isOutsideTirovan) Add(new ConfirmationPanel(TextLibrary.showText("tX_carGasBreakDown"), BeTowed).NoFirst());
        else Say("tX_nohaveGasoline");
    }

    /// <summary>
    /// Ends the day: the clock goes to DayEnds and the break scene is told to bring the player to
    /// Town. The packet must be stored before the scene changes.
    /// </summary>
    private void BeTowed()
    {
        GameData.currentTime = timeTool.DayEnds;
        GameData.passedData = new generalBreakPacket(_gamebase.GetSceneName(), Destination.Town.Scene.ToString(), Destination.Town.Arrival,
            Direction.front, breakEnum.loadingArea, null);
        _gamebase.GoToScene(nameof(sceneName.breakScene));
    }

    /// <summary>Sets out when the engine has warmed up. Meanwhile the player cannot go back.</summary>
    private async Task playSoundCarAndGo(Trip trip, CancellationToken cancel)
    {
        foreach (var sign in signs.Children)
        {
            // Without its handler the goal's sign stays as a label but can no longer start a
            // second trip; the other signs are hidden.
            sign.OnClick(null);
            sign.Visible = sign.Name == trip.To.Scene.ToString();
        }
        frame.CloseButton.Visible = false;
        frame.Add(new Tag { Text = TextLibrary.showText("tX_engineWarmsUp"), HasTip = false, Position = new(0, mapSize.Y / 2 - 60) });
        map.carObject.IsRunning = true;
        // Only the difference in X counts, so the car faces its goal but stays level while it
        // waits.
        map.carObject.Heading = new(map.Roads.PlaceOf(trip.To).X - map.Roads.PlaceOf(trip.From).X, 0);
        // The music is silent while the engine runs and returns just before the scene changes.
        soundLibrary.playMusic(musicEnum.stop);
        soundLibrary.playSound(car.Engine);
        await Wait.Seconds(EngineSeconds, cancel);
        soundLibrary.startThemeSong();
        _gamebase.GoToScene(nameof(sceneName.travelingScene));
    }

    private void Say(string key) => _gamebase.startConversation(TextLibrary.showText(key));
}
