using CoreGame;

namespace Mainmenu;

/// <summary>A popup of the menu. The menu itself gives way while one is open.</summary>
public abstract class PopupBase : Window
{
    private bool started;
    protected Button? backButton, closeButton;
    protected PopUpManager _popupmanager = null!;
    protected object? passedData;

    protected MainmenuScript Menu => _popupmanager.Entity.Get<MainmenuScript>()!;

    internal void Open(PopUpManager manager, object? data)
    {
        (_popupmanager, passedData) = (manager, data);
        // Hidden until it has started
        Opacity = 0;
        Back += () => (backButton ?? closeButton)?.Press();
    }

    /// <summary>Who gets the keyboard when the popup opens.</summary>
    protected virtual Widget? FirstFocus => null;

    public virtual void Start()
    {
        backButton?.Clicked += closeMenu;
        closeButton?.Clicked += closeMenu;
    }

    public virtual void closeMenu()
    {
        if (!IsAlive) return;
        soundLibrary.playSound(soundEnum.close);
        _popupmanager.CloseCurrentPopup(true);
    }

    protected override void Update()
    {
        if (started) return;
        started = true;
        (Size, Blocks) = (App.Screen.Visible.Size * 2, true);
        Start();
        TakeFocus(FirstFocus);
        App.Scenes.Current?.Interface.Veil.Show();
        Appear();
    }

    protected override void GiveUp() => _popupmanager.CloseCurrentPopup(true);

    protected override void Removed()
    {
        base.Removed();
        if (App.Scenes.Current is not { Interface: var all }) return;
        all.Veil.Hide();
        // Enter does what the yellow button says, not what the pointer did last
        if (!Interface.ShowsFocus) all.Focus = null;
    }
}
