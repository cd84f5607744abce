/*
 * Shows the map with a pin for each gathering of people and one for the player, and a caption line
 * below it. Start builds all of this once, so the pins stay as they were when the map was opened.
 * AddPin stores the text of each pin, and Update or a click puts it into the caption.
 */
namespace CoreGame;

/// <summary>The town from above, with the faces of the player's friends where they are at this hour.</summary>
[Popup(popupName.hapeMap)]
public sealed class mapMenu() : hapeMenuBase(new(TextLibrary.showText("tX_app_map")))
{
    private readonly Dictionary<MapPin, string> captions = [];
    private readonly Label caption = new("", Style.Text.Centered with { Size = 32, SmallestSize = 20, LineHeight = 1.05f })
    {
        Name = "caption", Size = new(1170, 64), Position = new(0, -346),
    };

    public override void Start()
    {
        base.Start();
        // Half of the spare height moves the map to the top of the page, which leaves the rest for
        // the caption.
        var map = frame.Page.Add(new MapView { Position = new(0, (frame.Page.Size.Y - TownPlan.Size.Y) / 2) });
        if (GameData.isTesting)
            map.Add(new PushButton("", testCheatButtonFunction, ButtonKind.Other)
            {
                Name = "developer", Icon = Icons.Get("app-options"), Size = new(76), Position = new(-536, 292),
            });
        var gatherings = Gathering.Now();
        frame.Page.Add(caption).Text = TextLibrary.showText(gatherings.Count > 0 ? "tX_mapHint" : "tX_mapEmpty");
        foreach (var some in gatherings)
            AddPin(map, new(some.People.Select(one => ResidentFace.PictureOf(one.Who)), some.Spot, "indigo")
            {
                // A gathering gets its first person as soon as it is made, so the list is not
                // empty.
                Name = some.People[0].Who.GetName,
            }, some.Caption);
        // Outside the town there is no pin for the player. On the very spot of a gathering, the
        // loop below takes ten steps of 4 and stops at a distance of 40.
        if (TownPlan.LocatePlayer(_gamebase) is not { } spot) return;
        // Move the player's pin up until it hides no other
        while (gatherings.Exists(some => Vector2.Distance(some.Spot, spot) < MapPin.Width * 0.8f)) spot.Y += 4;
        AddPin(map, MapPin.OfPlayer(spot),
            TextLibrary.showText("tX_youAreAt", TextDisplayHelper.DisplaySceneName(_gamebase.GetSceneName())));
    }

    public static void testCheatButtonFunction()
    {
        // Tested again because the method is public and can be called without the button.
        if (GameData.isTesting) DataLoader.customSaveModification();
    }

    protected override void Update()
    {
        base.Update();
        // When no pin is pointed at, the last text stays.
        foreach (var (pin, text) in captions)
            if (pin.IsPointedAt) caption.Text = text;
    }

    private void AddPin(MapView map, MapPin pin, string text)
    {
        captions[map.Add(pin)] = text;
        pin.Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.electronicClick);
            caption.Text = text;
            Pop(pin, 0.7f, 0.25f);
        };
        // The new pin is already counted, so the first takes 0.315 seconds and each later one
        // 0.015 more.
        Pop(pin, 0, 0.3f + captions.Count * 0.015f);
    }

    /// <summary>
    /// The easing goes a little beyond full size before it settles at 1.
    /// </summary>
    private static void Pop(MapPin pin, float from, float seconds) =>
        App.Tweens.Run(pin, from, 1, seconds, size => pin.Scale = size, Ease.OutBack);
}
