/*
 * Offers three ways up: the player's own room, other rooms and the penthouse. The own room leads
 * to a `RoomInfo` panel, from which the player enters the room or sells it through a confirmation.
 * Own and other rooms need a connection, which `IsOnline` tests at each step, while the penthouse
 * depends only on the game's state. Refusals appear as panels on top of this menu.
 */
namespace CoreGame;

/// <summary>The lift of the apartment tower: to the player's own room, to others and to the penthouse.</summary>
[Popup(popupName.goApartmentPopup, Caption = "tX_apartmentPopup_mainTitle")]
public sealed class apartmentPopup()
    : CounterMenu(TextLibrary.showText("tX_apartmentPopup_mainTitle"), TextLibrary.showText("tX_apartment_whereTo"))
{
    private static readonly Vector2 lobbyPlace = new(5.49f, 0.6f), penthousePlace = new(6.35f, 12.43f);
    private const int LeaderOfTown = 10;

    protected override string Keeper => "";

    public override void Start()
    {
        base.Start();
        var own = Offer(Picture.Load("art/indoor/apartment/sofa-front.svg"), TextLibrary.showText("tX_apartmentPopup_ownBtn"), showInfoPanel);
        (own.Name, own.Enabled) = ("ownRoom", ApartmentManager.OwnRoom != null);
        if (!own.Enabled) Tip = TextLibrary.showText("tX_apartment_noRoomYet");
        var others = Offer(Picture.Load("art/indoor/doors/door-wood.svg"), TextLibrary.showText("tX_apartmentPopup_othersBtn"), showOthersPanel);
        others.Name = "visit";
        Offer(Picture.Load("art/indoor/civic/tower-model.svg"), TextLibrary.showText("DSN_inside_pentHouse"), gotoPentHouse).Name =
            nameof(sceneName.inside_pentHouse);
        ApartmentManager.SendWhatIsLeft();
    }

    private void showInfoPanel()
    {
        // `IsOnline` has already told the player why when it returns false, so callers just stop.
        // The sale price is worked out when he chooses to sell, and that amount is then carried
        // through the confirmation.
        if (IsOnline() && ApartmentManager.OwnRoom is { } room)
            Add(new RoomInfo(room, () => RoomVisit.EnterOwn(), () => sellApartmentConfirm(room.SalePrice())));
    }

    private void showOthersPanel()
    {
        if (!IsOnline()) return;
        Run(async _ =>
        {
            // The ban is asked for before the panel is made, so a banned player does not get to
            // see the list.
            if (await WaitingPanel.Over(this, ApartmentManager.IsBanned())) Refuse("tX_apartmentPlayerGetBanned");
            else Add(new OtherRooms(showInfoPanel)).showOthersApartment();
        });
    }

    private void sellApartmentConfirm(int apartmentSellPrice)
    {
        if (IsOnline())
            Add(new ConfirmationPanel(TextLibrary.showText("tX_confirmationPopup_sellApartment"),
                () => sellApartmentExecute(apartmentSellPrice)).NoFirst());
    }

    private void sellApartmentExecute(int apartmentSellPrice)
    {
        // The connection is tested again, because it may have gone while the confirmation was
        // open. The money comes only after `deleteApartment` has returned true; otherwise a failed
        // sale would leave the player with both room and money.
        if (!IsOnline() || !ApartmentManager.deleteApartment()) return;
        soundLibrary.playSound(soundEnum.money);
        GameData.Earn(apartmentSellPrice);
        effectGenerator.generateEffectFromCanvas(new(0, 120), $"+{Written.Money(apartmentSellPrice)}");
        RoomVisit.Go(nameof(sceneName.inside_lobby), lobbyPlace, "justBoughtApartment");
    }

    /// <summary>Takes the player up to the penthouse. Once it is his own, as the town's leader, he does not go there at night.</summary>
    private void gotoPentHouse()
    {
        // `or` belongs to the pattern, so this reads: the entry is above 0, and the time of day is
        // night or midnight. With an entry of 0 the player may go up at night too.
        if (GameData.BRANDON_ARRESTED_EVENT[LeaderOfTown] > 0 && GameData.daypart is dayPart.night or dayPart.midnight)
            _gamebase.startConversation(TextLibrary.showText("tX_accessForbiddenNight"));
        else RoomVisit.Go(nameof(sceneName.inside_pentHouse), penthousePlace);
    }

    private bool IsOnline()
    {
        if (adTool.CheckForInternetConnection()) return true;
        Refuse("tX_mustOnlineFunction");
        return false;
    }

    private void Refuse(string textKey) => Add(new ConfirmationPanel()).Refuse(TextLibrary.showText(textKey));
}
