namespace CoreGame;

/// <summary>Shows one popup at a time, over the scene that it belongs to.</summary>
public sealed partial class PopUpManager : Component
{
    private static readonly HashSet<popupName> opensSilently =
    [
        popupName.conversation, popupName.playerName, popupName.fishing, popupName.daychange, popupName.questReward, popupName.CGscene,
        popupName.hapeMain, popupName.civilOffice, popupName.scavengingReward, popupName.generalReward, popupName.blackscreen,
        popupName.abilityReward, popupName.quickbelt,
    ];

    private gameBase Base => Entity.Get<gameBase>()!;

    /// <summary>Opens a popup in place of the open one. A name without a popup changes nothing.</summary>
    public void InstantiatePopup(popupName _popupName, object? storedData = null)
    {
        if (PopupTemplates.Find(_popupName) is { NeedsWife: true } && gameBase.IsWifeKidnapped())
        {
            Base.startConversation(TextLibrary.showText("tX_lockAccess"));
            return;
        }
        if (GivesWay(_popupName, storedData)) return;
        if (PopupTemplates.Create(_popupName) is not { } popup)
        {
            Log.Error($"There is no popup \"{_popupName}\"");
            return;
        }
        // The quick belt never replaces another popup
        if (_popupName == popupName.quickbelt && Base.PopUpObject is { IsQuickBelt: false }) return;
        if (!opensSilently.Contains(_popupName)) popup.PlayOpenSound();
        Show(popup, storedData);
    }

    /// <summary>Opens a popup without a sound, for one that only one scene knows.</summary>
    public void Show(menuBase popup, object? storedData = null)
    {
        Close();
        if (popup is not hapeMenuBase) GameData.workLeft = null;
        Base.PopUpObject = Scene.Interface.Popups.Add(popup);
        popup.Open(Base);
        popup.Try(() => popup.processStoredData(storedData));
    }

    /// <summary>Closes the open popup. Returns false when none was open.</summary>
    public bool CloseCurrentPopup(bool gotoNextQueue)
    {
        if (Base.PopUpObject is not { } popup) return false;
        if (popup.FadesAway) popup.FadeAway();
        Close();
        if (popup.IsQuickBelt) return true;
        // What was just read or received may take a quest further
        UnreadQuests.AddNews();
        FinishShown();
        if (gotoNextQueue) gotoNextInQueue();
        return true;
    }

    /// <summary>Also closes popups that open because this one closes, since nothing would close them later.</summary>
    private void Close()
    {
        while (Base.PopUpObject is { } popup)
        {
            Base.PopUpObject = null;
            popup.Remove();
        }
    }
}
