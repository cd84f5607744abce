namespace CoreGame;

/// <summary>The data with which single popups are opened.</summary>
public sealed record BlackScreenPacket(string screenText, float timeInSeconds, object? passedData = null);

public sealed record noticePacket(string whatToSay, object? passedData = null);

/// <summary>Tells the player that his money has reached its limit.</summary>
public sealed record MoneyLimitPacket;

public sealed record petHousePacket(int petHouse_index)
{
    public ItemEnum[] resultItems { get; init; } = [];
}

public sealed record craftingObjectPacket(int craftingPlace_index, params ItemEnum[] resultItems);

public sealed record vehicleSelectionPacket(vehicleSelectionOrigin origin);

/// <summary>A request that is checked again when the conversation ends.</summary>
public sealed record ExtraNPCRequestPacket(string finishQuestID);

/// <summary>A question before a mini-game: save first, or go on.</summary>
public sealed record SaveConfirmPacket(
    string info1Text = "", string info2Text = "", string savecontinueText = "", string continueText = "",
    Action? btnSaveAction = null, Action? btnNoAction = null, object? passedData = null);

/// <summary>A place to live that somebody offers.</summary>
public sealed record livingspacePacket(
    string livingspaceQuestion, int entryFee, int LivingspaceLevel, string sceneToLoad, NPCAlias livingspaceOwner);
