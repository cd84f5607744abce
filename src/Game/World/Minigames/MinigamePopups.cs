namespace CoreGame;

/// <summary>The popups of a mini-game, one after another. What waits in the town's queue goes on waiting there.</summary>
public sealed class MinigamePopups(gameBase stage) : Component
{
    private readonly Queue<(menuBase Popup, object? Data)> popupQueue = new();

    /// <summary>Adds a popup to the queue, which opens it if no other is open.
    /// With `closeCurrentPopup` the open one is closed first.</summary>
    public void queuePopup(menuBase popup, object? passedData = null, bool closeCurrentPopup = false)
    {
        if (closeCurrentPopup) stage._popupmanager.CloseCurrentPopup(false);
        popupQueue.Enqueue((popup, passedData));
        gotoNextInQueue();
    }

    /// <summary>Shows one line of talk. `followUp` runs when the player has read it.</summary>
    public void startConversation(
        string Conversation, string character = "Anonim", string expression = "Normal", Action? followUp = null) =>
        startConversation([Conversation], [character], [expression], "Anonim", followUp);

    public void startConversation(IReadOnlyList<string> ConversationList, IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList, string defaultName, Action? followUp = null) =>
        queuePopup(new MinigameDialogue(ConversationList, CharacterList, ExpressionList, defaultName, followUp), closeCurrentPopup: true);

    public void Clear() => popupQueue.Clear();

    public override void Frame() => gotoNextInQueue();

    private void gotoNextInQueue()
    {
        if (stage.PopUpObject == null && popupQueue.TryDequeue(out var next)) stage._popupmanager.Show(next.Popup, next.Data);
    }
}
