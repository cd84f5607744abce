/*
 * Offers three ways into another player's room, and brings them together in Visit, which either
 * shows why a room can't be entered or carries out the given way of entering. Requests for a
 * random or numbered room run behind a WaitingPanel, while a chosen favourite first shows its
 * RoomInfo. The constructor builds the window without loading the list; showOthersApartment has to
 * be called for that.
 */
namespace CoreGame;

/// <summary>Lists the ways to visit others: a random room, a room by its number, or one of the favourites.</summary>
public sealed class OtherRooms : Window
{
    /// <summary>
    /// MostDraws limits the requests for one random visit.
    /// </summary>
    private const int LongestNumber = 12, MostDraws = 6;
    private readonly Action showOwnRoom;
    private readonly RoomList favourites;

    public OtherRooms(Action showOwnRoom)
    {
        (this.showOwnRoom, Name, Size, Blocks) = (showOwnRoom, "others", App.Screen.Visible.Size * 2, true);
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_apartmentPopup_othersTitle"), new(1000, 860)));
        frame.CloseButton.Visible = true;
        frame.CloseButton.OnClick(Leave);
        var ways = frame.Add(new Row(28) { Position = new(0, 290) });
        Way("tX_apartmentPopup_gotoRandomText", "anyRoom", gotoRandomRoomApartment);
        Way("tX_apartmentPopup_gotoByIDText", "byNumber", gotoRoomByID_ShowEntry);
        ways.Arrange();
        frame.Add(new Label(TextLibrary.showText("tX_apartmentPopup_othersListText"), Style.Name.Centered)
        {
            Size = new(880, 50), Position = new(0, 196),
        });
        favourites = frame.Add(new RoomList { Size = new(900, 540), Position = new(0, -116), Chosen = (room, _) => ShowInfo(room) });
        frame.Add(new EmptyNote(favourites)
        {
            // Only a player with a room of his own can have favourites
            TextKey = ApartmentManager.OwnRoom == null ? "tX_apartment_noRoomYet" : "tX_apartment_noFavourites",
        });
        Back += Leave;
        TakeFocus();

        // Uses the row declared above, so it may be called only after ways has its value.
        void Way(string key, string name, Action go) =>
            ways.Add(new PushButton(TextLibrary.showText(key), go, ButtonKind.Other) { Name = name, Size = new(400, 88) });
    }

    public void showOthersApartment() => Run(_ => favourites.Fetch(this));

    protected override void Paint(Painter painter) => Shapes.Darken(painter);

    private void gotoRandomRoomApartment() => Run(async _ =>
        Visit(await WaitingPanel.Over(this, DrawRoom()), room => RoomVisit.Enter(room.RoomId)));

    /// <summary>Draws a random room. Draws again when it is the player's own, but not without end, as there may be no other.</summary>
    private static async Task<NetworkResult<Apartment>> DrawRoom()
    {
        for (var draws = 1;; draws++)
        {
            var found = await ApartmentManager.getRandomApartment();
            // Ends on the sixth draw whatever it brings, on a result without data, or on a room
            // that is not the player's own. If he owns 7 and the draws bring 7, 7 and 9, the third
            // is returned. Without a room of his own, the first draw is enough.
            if (draws == MostDraws || found.Data is not { } room || room.RoomId != ApartmentManager.OwnRoom?.RoomId) return found;
        }
    }

    private void gotoRoomByID_ShowEntry() =>
        Add(new TextEntry(TextLibrary.showText("tX_apartmentPopup_entryRoomByID"), LongestNumber, (entry, number) =>
        {
            // An empty entry is answered at once, without a request.
            if (number.Length == 0) Refuse(TextLibrary.showText("tX_apartmentPopup_entryRoomByID"));
            else entry.Run(async _ => Visit(await WaitingPanel.Over(entry, ApartmentManager.getOtherApartment(number)), Enter));
        }) { DigitsOnly = true });

    private void ShowInfo(Apartment room)
    {
        // An empty number means that there is no room to show. The player's own room goes to
        // showOwnRoom instead of RoomInfo. Any other is wrapped as a successful result, so that it
        // passes the same check in Visit as a fetched one.
        if (room.RoomId.Length == 0) Refuse(TextLibrary.showText("tX_confirmationPopup_alertNoRoom"));
        else if (room.RoomId == ApartmentManager.OwnRoom?.RoomId) showOwnRoom();
        else Add(new RoomInfo(room, () => Visit(new(room) { Success = true }, Enter)));
    }

    private static void Enter(Apartment room) => RoomVisit.EnterOther(room.RoomId);

    /// <summary>
    /// Data is used only when WhyNot gives no reason, so WhyNot has to report a result without
    /// data.
    /// </summary>
    private void Visit(NetworkResult<Apartment> found, Action<Apartment> enter)
    {
        if (RoomVisit.WhyNot(found) is { } reason) Refuse(reason);
        else enter(found.Data!);
    }

    private void Refuse(string reason) => Add(new ConfirmationPanel()).Refuse(reason);

    /// <summary>
    /// Shared by the close button and the Back event, so both sound and fade alike.
    /// </summary>
    private void Leave()
    {
        soundLibrary.playSound(soundEnum.close);
        FadeAway();
    }
}
