namespace CoreGame;

public enum menuType { normal, nonTimeStopping }

/// <summary>A popup. It gets its data first; then `Start` runs, before the popup is seen.</summary>
public abstract class menuBase : Window
{
    private bool started, veils;

    public menuType type = menuType.normal;
    protected Button? backButton, closeButton;
    protected gameBase _gamebase = null!;
    protected PopUpManager _popupmanager = null!;
    protected object? storedData;

    public bool IsQuickBelt => Name == nameof(popupName.quickbelt);
    protected override bool HoldsKeys => type == menuType.normal;
    /// <summary>How dark the world becomes behind the popup; 0 leaves it as it is.</summary>
    protected virtual float Darkness => type == menuType.normal ? 0.42f : 0;
    /// <summary>The place on the canvas for short news while the popup covers the player; null shows them over his head.</summary>
    internal virtual Vector2? NewsPlace => null;
    /// <summary>False for black screens, which disappear at once.</summary>
    internal virtual bool FadesAway => true;
    /// <summary>True for an app of the phone, from which the way back leads to the phone's first page.</summary>
    protected virtual bool IsPhoneApp => false;
    /// <summary>True for what the player can open on his way: map, phone, bag, storage, tools, vehicles and the way to the menu.</summary>
    internal virtual bool IsGlance => false;
    protected virtual bool SoundsElectronic => false;
    /// <summary>The button that Escape presses in most popups; null when there is none.</summary>
    protected virtual Button? WayBack => backButton ?? closeButton;
    protected virtual bool ClosesSilently =>
        Name is nameof(popupName.daychange) or nameof(popupName.blackscreen) or nameof(popupName.black_sceneLoader);

    internal void Open(gameBase scene)
    {
        (_gamebase, _popupmanager) = (scene, scene._popupmanager);
        // Hidden until it has started
        Opacity = 0;
        Back += GoBack;
    }

    /// <summary>Adds a frame whose cross closes the popup.</summary>
    protected T AddClosable<T>(T frame) where T : PanelFrame
    {
        (closeButton, frame.CloseButton.Visible) = (frame.CloseButton, true);
        return Add(frame);
    }

    /// <summary>Adds a frame that only tells something; its one button, Enter and Escape close the popup.</summary>
    protected QuestionFrame AddMessage()
    {
        var frame = Add(new QuestionFrame(""));
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), null);
        Confirmed += closeButton.Press;
        return frame;
    }

    /// <summary>Adds a frame that asks yes or no. Enter agrees; no and Escape close the popup.</summary>
    protected QuestionFrame AddQuestion(string title, Action agreed)
    {
        var frame = Add(new QuestionFrame("", title));
        var yes = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), agreed);
        closeButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), null, ButtonKind.Leave);
        (yes.Name, closeButton.Name) = ("yes", "no");
        Confirmed += yes.Press;
        return frame;
    }

    public virtual void Start()
    {
        backButton?.Clicked += IsPhoneApp ? backToCellphone : closeMenu;
        closeButton?.Clicked += closeMenu;
        if (type == menuType.normal && !IsGlance) _gamebase.Aim.HideAutoSign();
    }

    public virtual void processStoredData(object? storedData) => this.storedData = storedData;

    /// <summary>Called when the player has chosen an item in a list. Prices that are not 0 replace the item's own.</summary>
    public virtual void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride) { }

    /// <summary>The letter that opens a popup from the screen's edge puts it away like Escape.</summary>
    protected override bool Key(Key key) => base.Key(IsGlance && _gamebase.hud?.Opens(Name, key) == true ? Tirovan.Engine.Key.Escape : key);

    /// <summary>What Escape does.</summary>
    protected virtual void GoBack() => WayBack?.Press();

    /// <summary>Closes the popup; the next one in the queue follows.</summary>
    public virtual void closeMenu()
    {
        if (!IsAlive) return;
        PlayCloseSound();
        // A mini-game keeps its music, and no intermission breaks into it
        if (_gamebase.minigame != null)
        {
            if (_gamebase.PopUpObject == this) _popupmanager.CloseCurrentPopup(true);
            return;
        }
        if ((GameData.adBreak ?? GameData.passedData as generalBreakPacket) is { } pause)
        {
            (GameData.adBreak, GameData.passedData) = (null, null);
            if (type == menuType.normal)
            {
                GameData.passedData = pause;
                _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
                return;
            }
        }
        else if (!_gamebase.cutSceneIsRunning && Name != nameof(popupName.CGscene)) soundLibrary.startThemeSong();
        if (_gamebase.PopUpObject == this) _popupmanager.CloseCurrentPopup(true);
    }

    /// <summary>Goes from an app to the phone's first page, which marks the app.</summary>
    public virtual void backToCellphone()
    {
        if (SoundsElectronic) GameData.TUTORIAL_DAILY_REWARD = false;
        soundLibrary.playSound(SoundsElectronic ? soundEnum.electronicClose : soundEnum.close);
        _popupmanager.InstantiatePopup(popupName.hapeMain, Name);
    }

    /// <summary>Opens a list of hints at the entry for `subject`. This popup opens again when the player has read it.</summary>
    protected void LookUp(popupName hints, object subject)
    {
        _popupmanager.InstantiatePopup(hints, new popupAutoScrollPacket(subject));
        GameData.workLeft = new() { _popupName = Enum.Parse<popupName>(Name), passedData = storedData };
    }

    /// <summary>Leads the player through the intermission scene when this popup closes, if the last ad was long enough ago.</summary>
    public void addBreakMarker()
    {
        if (!adTool.enoughTimespanSinceLastAd() || _gamebase.tutorialIsRunning) return;
        var scene = _gamebase.GetSceneName();
        // No break while the wife helps to choose clothes
        if (scene == nameof(sceneName.inside_buTik) && _gamebase.Scene.Find($"/characters/{GameData.Wife}") != null) return;
        GameData.adBreak = new(scene, scene, _gamebase.PlayerPlace, Direction.front, breakEnum.menuPopup, null) { checkCutscene = false };
    }

    protected override void Update()
    {
        if (started) return;
        started = true;
        (Size, Blocks) = (App.Screen.Visible.Size * 2, type == menuType.normal);
        Start();
        // Some popups have nothing to show now and open another one at once
        if (!IsAlive) return;
        veils = Darkness > 0;
        if (veils) App.Scenes.Current?.Interface.Veil.Show(Darkness);
        Appear();
    }

    protected override void GiveUp()
    {
        if (_gamebase.PopUpObject == this) _popupmanager.CloseCurrentPopup(true);
        else Remove();
    }

    protected override void Removed()
    {
        base.Removed();
        // The popup may have changed its type since it opened
        if (veils || Darkness > 0) App.Scenes.Current?.Interface.Veil.Hide();
    }

    internal virtual void PlayOpenSound() => soundLibrary.playSound(soundEnum.click01);

    private void PlayCloseSound()
    {
        if (IsPhoneApp)
        {
            GameData.TUTORIAL_DAILY_REWARD = false;
            soundLibrary.playSound(soundEnum.phoneOff);
        }
        else if (!ClosesSilently) soundLibrary.playSound(soundEnum.close);
    }
}
