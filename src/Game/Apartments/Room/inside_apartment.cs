namespace CoreGame.Locations;

/// <summary>An apartment: the player's own, which he may furnish, or that of somebody whom he visits.</summary>
public sealed class inside_apartment : localScriptBase
{
    private const float ReadingSeconds = 3.5f;
    private RoomPlan? plan;
    private RoomView? view;
    private Vector2 playerStartPosition;

    public static inside_apartment? instance { get; private set; }

    /// <summary>Null until the room has been loaded.</summary>
    public Apartment? currentApartment => plan?.Room;
    /// <summary>Null for a player who has no room of his own.</summary>
    private PopupCallerBtn? MessagesButton { get; set; }
    public static bool IsOwn => GameData.Apartment_OthersRoomID.Length == 0;

    public override void executeLocalScript()
    {
        instance = this;
        playerStartPosition = _gamebase.playerObject!.WorldPosition;
        Run(_ => assemblingFurniture());
    }

    /// <summary>Adds the buttons for this room: to furnish his own, or to save a visited one among his favourites.</summary>
    private void AddButtons()
    {
        if (_gamebase.hud is not { } hud) return;
        var hasRoom = GameData.localApartments.Count > 0;
        if (IsOwn) hud.AddTool(new IconButton("furnish", onBuildMode), Key.R);
        else if (hasRoom) Offer(popupName.saveOthersApartment, "heart", Key.K);
        if (!hasRoom) return;
        MessagesButton = Offer(popupName.apartmentMessagePopup, "notes", Key.N);
        if (!IsOwn) return;
        Offer(popupName.apartmentOptionPopup, "key", Key.O);
        setMessageNotif();

        PopupCallerBtn Offer(popupName popup, string icon, Key letter) => hud.AddTool(new PopupCallerBtn(icon, popup), letter);
    }

    /// <summary>Marks the button when there is an unread message.</summary>
    public void setMessageNotif() => Run(async _ =>
    {
        if (!IsOwn || MessagesButton is not { } button || !adTool.CheckForInternetConnection()) return;
        var number = currentApartment?.RoomId;
        if (await ApartmentMessageManager.checkHaveNewMessage()) button.enableNoticeSign();
        else button.disableNoticeSign();
        // The number may have changed while the database was asked
        if (currentApartment?.RoomId != number) ShowNumber();
    });

    private async Task assemblingFurniture()
    {
        if (IsOwn && GameData.localApartments.Count == 0)
        {
            GoToLobby();
            return;
        }
        var room = await WaitFor(IsOwn ? OwnRoom() : VisitedRoom());
        if (!IsAlive) return;
        if (room is not { RoomId.Length: > 0 }) await badConnectionHandling();
        else Furnish(room);
    }

    /// <summary>Waits for the room and hides all people until it is there.</summary>
    private async Task<Apartment?> WaitFor(Task<Apartment?> asked)
    {
        if (asked.IsCompleted) return await asked;
        var window = Scene.Interface.Notices.Add(new Window());
        ShowPeople(false);
        var room = await WaitingPanel.Over(window, asked);
        window.Remove();
        ShowPeople(true);
        return room;
    }

    private static async Task<Apartment?> VisitedRoom() =>
        (await ApartmentManager.getOtherApartment(GameData.Apartment_OthersRoomID)).Data;

    /// <summary>Loads the player's room. If it has no name, only its number is known, so takes the rest from the database, unless changes
    /// have not yet reached it.</summary>
    private static async Task<Apartment?> OwnRoom()
    {
        var room = GameData.localApartments[0];
        if (room.Name.Length == 0 && !GameData.APARTMENT_UNSENT)
        {
            if ((await ApartmentManager.getApartment(room.RoomId)).Data is not { } found) return null;
            // The number may belong to somebody else's document, which must not be overwritten
            if (room._id.Length > 0) found._id = room._id;
            GameData.localApartments[0] = room = found;
        }
        ApartmentManager.checkApartmentFurnitureOverLimit();
        return room;
    }

    private void Furnish(Apartment room)
    {
        plan = new(room, File);
        if (IsOwn) plan.PutAwayWhatIsMisplaced();
        view = Entity.Add(new RoomView(plan));
        ShowNumber();
        AddButtons();
    }

    private void ShowNumber() => _gamebase.hud?.ShowPlace($"{currentApartment?.Name} (ID:{currentApartment?.RoomId})".TrimStart());

    private async Task badConnectionHandling()
    {
        _gamebase.startConversation($"{TextLibrary.showText("tX_badConnection")} , {TextLibrary.showText("tX_mustOnlineFunction")}");
        await Wait.Seconds(ReadingSeconds, Alive);
        GoToLobby();
    }

    private void GoToLobby() => _gamebase.instantlyGoToScene(nameof(sceneName.inside_lobby));

    private static bool IsOnline()
    {
        if (adTool.CheckForInternetConnection()) return true;
        instance!._gamebase.startConversation(TextLibrary.showText("tX_mustOnlineFunction"));
        return false;
    }

    private void onBuildMode()
    {
        if (plan == null || view == null || !IsOwn || !IsOnline()) return;
        ShowPeople(false);
        _gamebase.SetActiveHUD(false);
        _gamebase._popupmanager.Show(new apartmentEditor(plan, view, onBackNormalMode));
    }

    private void onBackNormalMode()
    {
        _gamebase.SetActiveHUD(true);
        ShowPeople(true);
        saveCurrentApartment();
        setMessageNotif();
        if (plan?.Room.IdlePieces() is not (> 0 and var idle)) return;
        PopUpManager.Queue(popupName.generalNotice,
            new noticePacket(TextLibrary.showText("tX_ApartmentItemReachLimit", $"{idle}", $"{GameData.MAX_APARTMENT_REVENUE_ITEM}")));
    }

    /// <summary>Sends the player's room to the database, also after a change of its settings.</summary>
    public void saveCurrentApartment()
    {
        if (IsOwn && plan != null) ApartmentManager.saveLocalApartmentToOnline(plan.Room);
    }

    private void ShowPeople(bool shown)
    {
        if (Scene.Find("/characters") is not { } people) return;
        people.Active = shown;
        if (!shown) return;
        // Move everybody to the entrance, as furniture may now stand where they stood
        foreach (var person in people.Children.ToArray()) person.WorldPosition = playerStartPosition;
    }

    /// <summary>If the player has changed his room, asks for a save on the way out, so that the saved game has the same
    /// furniture.</summary>
    protected override void Ended()
    {
        if (instance == this) instance = null;
        if (GameData.HasFurnished && GameData.passedData is generalBreakPacket pause && pause.sceneToMoveTo != Scene.Name)
            pause.passedData = "editingMyApartment";
    }
}
