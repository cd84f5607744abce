namespace CoreGame;

/// What single popups are opened with.
public sealed record BlackScreenPacket(string screenText, float timeInSeconds, object? passedData = null);

public sealed record noticePacket(string whatToSay, object? passedData = null);

/// The player has as much money as anybody can have.
public sealed record MoneyLimitPacket;

public sealed record petHousePacket(int petHouse_index)
{
    public ItemEnum[] resultItems { get; init; } = [];
}

public sealed record craftingObjectPacket(int craftingPlace_index, params ItemEnum[] resultItems);

public sealed record vehicleSelectionPacket(vehicleSelectionOrigin origin);

/// A request to look at again when the conversation ends.
public sealed record ExtraNPCRequestPacket(string finishQuestID);

/// A question before a mini-game: save first, or go on.
public sealed record SaveConfirmPacket(
    string info1Text = "", string info2Text = "", string savecontinueText = "", string continueText = "",
    Action? btnSaveAction = null, Action? btnNoAction = null, object? passedData = null);

/// A place to live that somebody offers.
public sealed record livingspacePacket(
    string livingspaceQuestion, int entryFee, int LivingspaceLevel, string sceneToLoad, NPCAlias livingspaceOwner);
