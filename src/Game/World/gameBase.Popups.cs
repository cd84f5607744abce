namespace CoreGame;

/// Popups that open by themselves, wait, or may not be there at all.
public sealed partial class gameBase
{
    /// Who talks now; nobody's name while no conversation is open.
    public string? SpeaksNow => (PopUpObject as DialogueSystem)?.defaultCharName;

    public void InstantiatePopup(popupName popup, object? storedData = null) => _popupmanager.InstantiatePopup(popup, storedData);

    public void summonNotice(string WhatToSay) => InstantiatePopup(popupName.generalNotice, new noticePacket(WhatToSay));

    /// For popups that the scene can do without.
    private bool OpenIfThere(popupName popup, object? storedData = null)
    {
        if (!PopupTemplates.Has(popup)) return false;
        InstantiatePopup(popup, storedData);
        return true;
    }

    /// Opens what somebody asked for; as long as there is no such popup, the player says so.
    public void OpenOrSay(popupName popup, object? storedData = null)
    {
        if (!OpenIfThere(popup, storedData)) startConversation(TextLibrary.showText("tX_notToday"));
    }

    private static Dialogue Line(portraitOption portrait, expressionOption expression, string text, string name = "") =>
        new() { portrait = portrait, expression = expression, TextByLanguage = [text], NameByLanguage = [name] };

    private static void QueueLines(params Dialogue[] lines)
    {
        var conversation = new ConversationPacket { newSceneDialogues = lines };
        conversation.initializePopup(popupName.conversation);
        PopUpManager.queuePopup(conversation, runImmediately: true);
    }

    /// What waits in the queue comes when the player stands still, and the belt fills the pauses.
    private void AutomaticPopUp()
    {
        if (cutSceneIsRunning) return;
        var isWalking = PlayerBody?.PlayerIsWalking() == true;
        if (isWalking && PopUpObject is { IsQuickBelt: true }) _popupmanager.CloseCurrentPopup(true);
        if (isWalking || tutorialIsRunning || isDisableUI || GameData.isMakingPromotional
            || PopUpObject is { IsQuickBelt: false } || isInWeddingScene()
            || (isInEventScene() && GetSceneName() != nameof(sceneName.IdulAdhaScene))) return;
        // What hangs at the pointer is put down first
        if (GameData.popupQueue.Count > 0 && Scene.Interface.Dragged == null) _popupmanager.gotoNextInQueue();
        else if (PopUpObject == null) OpenIfThere(popupName.quickbelt);
    }
}
