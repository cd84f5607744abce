namespace CoreGame;

/// <summary>Takes the player into an apartment, his own or another.</summary>
public static class RoomVisit
{
    public static bool canEnteringRoom(Apartment room) => room.LetsIn(ApartmentManager.OwnRoom?.RoomId);

    /// <summary>The message for a request that failed. The log has the details.</summary>
    public static string NoAnswer => TextLibrary.showText("tX_FailConnection")
        + (ApartmentManager.resultString.Length > 0 ? $"\n\n{TextLibrary.showText("tX_mustOnlineFunction")}" : "");

    /// <summary>Why a room cannot be entered; null when it can.</summary>
    public static string? WhyNot(NetworkResult<Apartment> found) =>
        !found.Success ? NoAnswer
        : found.Data is not { } room ? TextLibrary.showText("tX_confirmationPopup_alertNoRoom")
        : canEnteringRoom(room) ? null : TextLibrary.showText("tX_apartment_disableEntering");

    public static void EnterOwn(object? news = null) => Enter("", news);

    /// <summary>Enters a room by its number. The player's own room opens as his own, so he can furnish it.</summary>
    public static void EnterOther(string roomId) => Enter(roomId == ApartmentManager.OwnRoom?.RoomId ? "" : roomId);

    /// <summary>Enters a room as a visitor, even if it is the player's own. An empty number stands for his own room as the owner.</summary>
    public static void Enter(string roomId, object? news = null)
    {
        GameData.Apartment_OthersRoomID = roomId;
        Go(nameof(sceneName.inside_apartment), Vector2.Zero, news);
    }

    /// <summary>Takes the lift to another scene.</summary>
    public static void Go(string scene, Vector2 place, object? news = null)
    {
        var game = gameBase.instance!;
        GameData.passedData = new generalBreakPacket(news, game.GetSceneName(), scene, place, Direction.front, breakEnum.loadingArea, null);
        game.GoToScene(nameof(sceneName.breakScene));
    }
}
