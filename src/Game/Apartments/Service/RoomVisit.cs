namespace CoreGame;

/// The way into an apartment, the player's own or somebody else's.
public static class RoomVisit
{
    /// The last of the owner's rules for this player decides.
    public static bool canEnteringRoom(Apartment room) => room.Settings.CAN_ENTERING_ROOM
        && (ApartmentManager.OwnRoom is not { } own
            || room.Settings.LIST_FILTERED.FindLast(rule => rule.ROOMID == own.RoomId)?.CAN_ENTERING_ROOM != false);

    public static void EnterOwn(object? news = null) => Enter("", news);

    /// By its number; the player's own opens as his own.
    public static void EnterOther(string roomId) => Enter(roomId == ApartmentManager.OwnRoom?.RoomId ? "" : roomId);

    /// As every visitor sees it, even when it is the player's own.
    public static void Enter(string roomId, object? news = null)
    {
        GameData.Apartment_OthersRoomID = roomId;
        Go(nameof(sceneName.inside_apartment), Vector2.Zero, news);
    }

    /// By the lift.
    public static void Go(string scene, Vector2 place, object? news = null)
    {
        var game = gameBase.instance!;
        GameData.passedData = new generalBreakPacket(news, game.GetSceneName(), scene, place, Direction.front, breakEnum.loadingArea, null);
        game.GoToScene(nameof(sceneName.breakScene), Vector2.Zero, Direction.front);
    }
}
