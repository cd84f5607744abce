namespace CoreGame;

/// The hub of a gameplay scene, through which everybody reaches what is open and what is going on.
public sealed partial class gameBase : Component, IStage
{
    /// The controller of the open scene; none outside gameplay scenes.
    public static gameBase? instance { get; private set; }

    public PopUpManager _popupmanager = null!;
    public noticeManager _noticeManager = null!;

    public menuBase? PopUpObject;
    public noticeBase? noticeObject;
    /// The mark over the player on a way that was found.
    public Entity? _autoEffect;

    public bool cutSceneIsRunning, cgsceneIsRunning, tutorialIsRunning;
    /// The heads-up display is hidden and the clock stands still.
    public bool isDisableUI;

    public Entity? playerObject => Scene.Find("/characters/player");

    public override void Created()
    {
        instance = this;
        _popupmanager = Entity.Add(new PopUpManager());
        _noticeManager = Entity.Add(new noticeManager());
        Entity.Add(new CutsceneManager());
    }

    protected override void Ended()
    {
        if (instance == this) instance = null;
    }

    public string GetSceneName() => Scene.Name;

    public void InstantiatePopup(popupName popup, object? storedData = null) => _popupmanager.InstantiatePopup(popup, storedData);

    public void summonNotice(string WhatToSay) => InstantiatePopup(popupName.generalNotice, new noticePacket(WhatToSay));
}
