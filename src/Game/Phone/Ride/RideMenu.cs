/*
 * Lists the places to ride to and carries out the ride. A tapped RideStopButton calls Offer, which
 * shows a RideOffer; its yes button calls Ride, and its no button closes it. Ride moves the clock
 * on, stores the destination in GameData and changes the scene.
 */
namespace CoreGame;

/// <summary>A motorbike taxi to any place in town. It costs only a little time.</summary>
[Popup(popupName.hapeGojek)]
public sealed class RideMenu() : hapeMenuBase(new(TextLibrary.showText("TJN_OjekOnline")))
{
    public const int Minutes = 15;

    public override void Start()
    {
        base.Start();
        var list = frame.Page.Add(new ScrollList { Name = "stops", Size = frame.Page.Size });
        var here = TextDisplayHelper.DisplaySceneName(_gamebase.GetSceneName());
        AddStops(list, TextLibrary.showText("tX_youAreAt", here), [.. TownPlan.Areas.Select(RideStop.Of), RideStop.Home]);
        // The list pattern matches only an array with at least one stop, so an area without any
        // gets no heading.
        foreach (var area in TownPlan.Areas.Order())
            if (RideStop.In(area).ToArray() is [_, ..] stops) AddStops(list, TextDisplayHelper.DisplaySceneName(area.ToString()), stops);
    }

    private void AddStops(ScrollList list, string heading, IEnumerable<RideStop> stops)
    {
        list.Add(new Label(heading, Style.Text with { MaxLines = 1, Color = Style.Soft }) { Size = new(list.RowWidth - 12, 48) });
        list.AddCells(stops.Select(stop => new RideStopButton(stop, Offer)), RideStopButton.PerRow);
    }

    private void Offer(RideStop stop)
    {
        var offer = new RideOffer(stop, _gamebase, () => Ride(stop), CloseInner);
        OpenInner(offer, offer.Yes);
    }

    private void Ride(RideStop stop)
    {
        soundLibrary.playSound(soundEnum.success);
        // RideOffer prints the same constant on its button, so the promised and the spent time
        // agree.
        GameData.currentTime += Minutes;
        (GameData.adBreak, GameData.workLeft) = (null, null);
        // The scene change below is given only a scene name, so the destination travels in
        // passedData and has to be set first.
        GameData.passedData =
            new generalBreakPacket(generalBreakPacket.Ride, stop.Area.ToString(), stop.Position, Direction.front, breakEnum.loadingArea, null);
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
    }
}
