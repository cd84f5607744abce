/*
 * Builds a popup with two tabs in one frame. The constructor fills both pages once, and
 * selectTabButton then only switches which one is visible and slides it in. The info page depends
 * on the sign-in state and the settings at the moment of building. Start and Removed pair the
 * subscription to the window's focus, which lets links be opened again.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>The first page names the people and tools that made the game. The second tells where the saved games are and where to get
/// help.</summary>
public sealed class CreditScreen : PopupBase
{
    public enum tabName { credit, info }

    private const float SlideSeconds = 0.5f;
    private static readonly Vector2 page = new(1080, 600);
    private static readonly string[] tools = [".NET", "SDL", "Skia", "HarfBuzz", "Dosis", "Noto Sans"];
    private readonly PanelFrame frame;
    private readonly TabButton creditBtn, infoBtn;
    private readonly Widget creditPanel, infoPanel;
    /// <summary>
    /// Shared by the copy buttons: it stays empty until an ID has been copied.
    /// </summary>
    private readonly Label infoConfirmText;
    /// <summary>
    /// True after a link was opened, until the focus changes.
    /// </summary>
    private bool openLinkState;

    public CreditScreen()
    {
        frame = Add(new PanelFrame(TextLibrary.showText("tX_menu_credits"), page + new Vector2(160, 160)) { Position = new(0, -30) });
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        creditBtn = frame.Tab("Tirovan", () => selectTabButton(tabName.credit));
        infoBtn = frame.Tab(TextLibrary.showText("tX_credits_info"), () => selectTabButton(tabName.info));
        creditPanel = frame.Add(Credits());
        infoPanel = frame.Add(new Column(22));
        // Must exist before FillInfo, which adds it to the page.
        infoConfirmText = new("", Style.Note.Centered) { Size = new(page.X, 40) };
        FillInfo();
    }

    public override void Start()
    {
        base.Start();
        App.FocusChanged += Forget;
        selectTabButton(tabName.credit);
    }

    /// <summary>
    /// App outlives the popup, so a handler left on its event would keep the removed popup in
    /// memory.
    /// </summary>
    protected override void Removed()
    {
        base.Removed();
        App.FocusChanged -= Forget;
    }

    /// <summary>
    /// The frame switches first, because the visibility of both pages is read back from the tab
    /// buttons' Open state.
    /// </summary>
    public void selectTabButton(tabName tab)
    {
        frame.Open(tab == tabName.credit ? creditBtn : infoBtn);
        (creditPanel.Visible, infoPanel.Visible) = (creditBtn.Open, infoBtn.Open);
        var shown = creditBtn.Open ? creditPanel : infoPanel;
        // Ends a slide of this page that may still run after quick clicks; otherwise two of them
        // would set its position at once. The new one goes from 60 to 0 in half a second.
        App.Tweens.Cancel(shown);
        App.Tweens.Run(shown, 60, 0, SlideSeconds, up => shown.Position = new(0, up));
    }

    private static Column Credits()
    {
        var column = new Column(12);
        var logo = Picture.Load("art/menu/title.svg");
        column.Add(new Image(logo) { Size = logo.Bounds.Size * 0.66f });
        Line(column, "tX_credits_game", Style.Note);
        Line(column, "tX_credits_team", Style.Name);
        column.Add(new Widget { Size = new(0, 14) });
        Line(column, "tX_credits_tools", Style.Note);
        column.Add(new Label(string.Join("  ·  ", tools), Style.Text.Centered) { Size = new(page.X, 50) });
        column.Add(new Widget { Size = new(0, 14) });
        Line(column, "tX_credits_thanks", Style.Name with { Color = Palette.Get("rose3") });
        return column;
    }

    /// <summary>
    /// The order of the calls is the order on the page. An ID appears only while its service is
    /// signed in.
    /// </summary>
    private void FillInfo()
    {
        Line(infoPanel, "tX_credits_saves", Style.Text);
        infoPanel.Add(new Label(App.Files.Folder, Style.Note.Centered) { Size = new(page.X, 76) });
        if (SYSTEM.User.IsSignedIn) AddId("ID : ", SYSTEM.User.ID);
        if (FBHelper.isLoginFB) AddId("FB : ", FBHelper.myFbId);
        infoPanel.Add(infoConfirmText);
        var links = infoPanel.Add(new Row(20));
        AddLink("tX_credits_help", "help_page");
        AddLink("tX_credits_mail", "contact_page");
        AddLink("tX_credits_privacy", "privacy_page");

        void AddLink(string key, string setting)
        {
            // A link without an address in the settings gets no button, so the row may stay empty.
            if (Settings.Get(setting) is { } address)
                links.Add(new PushButton(TextLibrary.showText(key), () => OpenLink(address), ButtonKind.Other) { Size = new(300, 80) });
        }
    }

    private void AddId(string label, string id)
    {
        var button = infoPanel.Add(new PushButton(TextLibrary.showText("tX_menu_copyId"), null, ButtonKind.Other) { Size = new(420, 80) });
        infoPanel.Add(new Label(label + id, Style.Note.Centered) { Size = new(page.X, 40) });
        // The handler is attached after the button is made and keeps this call's id, so two ID
        // buttons copy different values.
        button.Clicked += () =>
        {
            ClipboardExtension.CopyToClipboard(id);
            infoConfirmText.Text = TextLibrary.showText("tX_menu_copied");
        };
    }

    /// <summary>Opens a web page. Does nothing more until the window gains or loses the focus, so a double click opens the page only
    /// once.</summary>
    private void OpenLink(string address)
    {
        // Keeps the result of the attempt: if the page could not be opened, the flag stays false
        // and the next click tries again.
        if (!openLinkState) openLinkState = Clipboard.OpenAddress(address);
    }

    private void Forget(bool hasFocus) => openLinkState = false;

    private static void Line(Widget into, string key, TextStyle style) =>
        into.Add(new Label(TextLibrary.showText(key), style.Centered) { Size = new(page.X, style.Size * 1.5f) });
}
