namespace CoreGame;

/// Keeps the room that the player is visiting among his favourites, in a place of his choice.
public sealed class saveOthersApartment : Window
{
    private readonly Apartment visited;
    private readonly Action closed;
    private readonly RoomList places;

    public saveOthersApartment(Apartment visited, Action closed)
    {
        (this.visited, this.closed, Name, Size, Blocks) = (visited, closed, "favourites", App.Screen.Visible.Size * 2, true);
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_apartmentPopup_othersListText"), new(1000, 860)));
        frame.CloseButton.Visible = true;
        frame.CloseButton.OnClick(closePopup);
        places = frame.Add(new RoomList
        {
            Size = new(900, 740), Position = new(0, -20), ShowsFree = true, Chosen = (_, place) => saveothersApartment_confirmation(place),
        });
        Back += closePopup;
        TakeFocus();
    }

    /// To be called when the panel has been added to the screen.
    public void showDataList() => Run(_ => places.Fetch(this));

    public void closePopup()
    {
        soundLibrary.playSound(soundEnum.close);
        FadeAway();
        closed();
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(0.42f));

    private void saveothersApartment_confirmation(int place) =>
        Add(new ConfirmationPanel(TextLibrary.showText("tX_apartmentPopup_confirmSavedList"), () =>
        {
            GameData.onlineApartmentsReferences[place] = new() { guid = visited._id, roomId = visited.RoomId };
            soundLibrary.playSound(soundEnum.success);
            showDataList();
        }));
}
