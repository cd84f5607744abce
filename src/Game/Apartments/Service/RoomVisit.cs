namespace CoreGame;

/// <summary>The way into an apartment, the player's own or somebody else's.</summary>
public static class RoomVisit
{
    public static bool canEnteringRoom(Apartment room) => room.LetsIn(ApartmentManager.OwnRoom?.RoomId);

    /// <summary>In detail the last failure stands in the log.</summary>
    public static string NoAnswer => TextLibrary.showText("tX_FailConnection")
        + (ApartmentManager.resultString.Length > 0 ? $"\n\n{TextLibrary.showText("tX_mustOnlineFunction")}" : "");

    /// <summary>Why a room that was asked for cannot be entered; nothing when it can.</summary>
    public static string? WhyNot(NetworkResult<Apartment> found) =>
        !found.Success ? NoAnswer
        : found.Data is not { } room ? TextLibrary.showText("tX_confirmationPopup_alertNoRoom")
        : canEnteringRoom(room) ? null : TextLibrary.showText("tX_apartment_disableEntering");

    public static void EnterOwn(object? news = null) => Enter("", news);

    /// <summary>By its number; the player's own opens as his own.</summary>
    public static void EnterOther(string roomId) => Enter(roomId == ApartmentManager.OwnRoom?.RoomId ? "" : roomId);

    /// <summary>As every visitor sees it, even when it is the player's own.</summary>
    public static void Enter(string roomId, object? news = null)
    {
        GameData.Apartment_OthersRoomID = roomId;
        Go(nameof(sceneName.inside_apartment), Vector2.Zero, news);
    }

    /// <summary>By the lift.</summary>
    public static void Go(string scene, Vector2 place, object? news = null)
    {
        var game = gameBase.instance!;
        GameData.passedData = new generalBreakPacket(news, game.GetSceneName(), scene, place, Direction.front, breakEnum.loadingArea, null);
        game.GoToScene(nameof(sceneName.breakScene));
    }
}
