/*
 * Shows a picture of a room with its price and leads the player through buying one. The steps
 * follow each other through callbacks: the connection and the price are checked, the player
 * confirms, he types a name, and only then is the room requested. If a check fails, `Refuse` shows
 * the reason and the chain ends there. A successful purchase takes him straight into the new room.
 */
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The reception of the apartment tower, which sells a room to a player who has none.</summary>
[Popup(popupName.buyApartmentPopup)]
public sealed class buyApartmentPopup()
    : CounterMenu(TextLibrary.showText("tX_apartmentPopup_mainTitle"), TextLibrary.showText("tX_apartmentDescription"))
{
    private const float PhotoWidth = 640;

    /// <summary>An example of a furnished room, for the picture.</summary>
    private static Apartment Brochure =>
        ApartmentManager.deserializeApartment(new JsonObject { ["document"] = TownRooms.Write(GameData.language, 2) })!;

    protected override string Keeper => "penjagaApartment";

    public override void Start()
    {
        base.Start();
        Show(new RoomMiniature(ApartmentManager.OwnRoom ?? Brochure, PhotoWidth));
        // The button works only while the player has no room, so he cannot buy a second one here.
        var buy = Offer(Icons.Get("key"), TextLibrary.showText("tX_apartmentPopup_createnewBtn"), createApartment_confirmation);
        (buy.Name, buy.Enabled) = ("buy", ApartmentManager.OwnRoom == null);
        var price = buy.Show(new Column(0) { Scale = 0.8f });
        price.Add(new PriceTag(Price.Money(RoomPrice.Money)));
        var tokens = price.Add(new Row(24));
        // A token that the player has too few of is shown in the loss colour: with 2 owned and 3
        // needed it is marked, with 3 owned it is not. This is display only;
        // `createApartment_confirmation` does the check.
        foreach (var (token, count) in RoomPrice.Tokens)
            tokens.Add(new Amount(Picture.Load($"art/items/{token}.svg"), count)
            {
                Name = $"{token}", Color = itemLibrary.getTotalItemCount(token) < count ? Style.Loss : null,
            });
    }

    private void createApartment_confirmation()
    {
        // The connection comes first, so that an offline player is not sent to collect what is
        // missing. An empty result from `Missing` means that he can pay.
        if (!adTool.CheckForInternetConnection()) Refuse(TextLibrary.showText("tX_mustOnlineFunction"));
        else if (RoomPrice.Missing() is { Length: > 0 } missing)
            Refuse(TextLibrary.showText("tX_invalidRequirementToBuy", string.Join(" , ", missing)));
        else Add(new ConfirmationPanel(TextLibrary.showText("tX_confirmationPopup_default"), createApartment_showEntry));
    }

    private void createApartment_showEntry() => Add(new TextEntry(TextLibrary.showText("tX_apartmentPopup_entryRoomName"),
        ForeignText.LongestName, (entry, name) =>
        {
            // The cleaned name is tested, so a text of which nothing remains after cleaning starts
            // no request.
            if (ApartmentManager.CleanName(name).Length == 0) Refuse(TextLibrary.showText("tX_apartmentPopup_entryRoomName"));
            else entry.Run(_ => creatingApartment_Execute(entry, name));
        }));

    /// <summary>Buys the room. A player who closes the popup before the answer comes gets no room and pays nothing.</summary>
    private async Task creatingApartment_Execute(TextEntry entry, string name)
    {
        var made = await WaitingPanel.Over(entry, ApartmentManager.createNewOnlineApartment(name, entry.Alive));
        if (made.Success)
        {
            // This is not awaited: the first notes are arranged in the background while the player
            // already enters his room.
            ApartmentMessageManager.createMessagingProfile();
            RoomVisit.EnterOwn("justBoughtApartment");
        }
        else Refuse(RoomVisit.NoAnswer);
    }

    private void Refuse(string reason) => Add(new ConfirmationPanel()).Refuse(reason);
}
