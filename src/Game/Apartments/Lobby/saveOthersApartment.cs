/*
 * Lists the favourite places, free ones included, and stores the visited room in the one that the
 * player clicks and confirms. `Start` and each save load the list through `RoomList.Fetch`.
 */
namespace CoreGame;

/// <summary>Keeps the room that the player is visiting among his favourites, in a place of his choice.</summary>
[Popup(popupName.saveOthersApartment)]
public sealed class saveOthersApartment : menuBase
{
    private readonly RoomList places;

    public saveOthersApartment()
    {
        var frame = AddClosable(new PanelFrame(TextLibrary.showText("tX_apartmentPopup_othersListText"), new(1000, 860)));
        places = frame.Add(new RoomList
        {
            Size = new(900, 740), Position = new(0, -20), ShowsFree = true, Chosen = (_, place) => saveothersApartment_confirmation(place),
        });
    }

    public override void Start()
    {
        base.Start();
        showDataList();
    }

    private void showDataList() => Run(_ => places.Fetch(this));

    private void saveothersApartment_confirmation(int place)
    {
        // The room is taken at the click, so the confirmation stores that one. Without a visited
        // room the click does nothing.
        if (Locations.inside_apartment.instance?.currentApartment is not { } visited) return;
        Add(new ConfirmationPanel(TextLibrary.showText("tX_apartmentPopup_confirmSavedList"), () =>
        {
            // Replaces whatever the place held. Only the ids are kept, so the list is fetched
            // again to show the room's name.
            GameData.onlineApartmentsReferences[place] = new() { guid = visited._id, roomId = visited.RoomId };
            soundLibrary.playSound(soundEnum.success);
            showDataList();
        }));
    }
}
