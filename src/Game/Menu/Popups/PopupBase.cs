using CoreGame;

namespace Mainmenu;

/// <summary>A popup of the menu. The menu behind it is darkened while it is open.</summary>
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

    /// <summary>The widget that gets the keyboard focus when the popup opens.</summary>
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
        // Without a focus, Enter presses the yellow button, and not the one that was clicked last
        if (!Interface.ShowsFocus) all.Focus = null;
    }
}
