namespace CoreGame;

/// <summary>The popups of a mini-game, one after another. What waits in the town's queue goes on waiting there.</summary>
public sealed class MinigamePopups(gameBase stage) : Component
{
    private readonly Queue<(menuBase Popup, object? Data)> popupQueue = new();

    /// <summary>Opens at once when nothing is open; with `closeCurrentPopup` the open one makes way for the first in the queue.</summary>
    public void queuePopup(menuBase popup, object? passedData = null, bool closeCurrentPopup = false)
    {
        if (closeCurrentPopup) stage._popupmanager.CloseCurrentPopup(false);
        popupQueue.Enqueue((popup, passedData));
        gotoNextInQueue();
    }

    /// <summary>One line; `followUp` is what the game does when it has been read.</summary>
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
