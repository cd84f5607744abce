using CoreGame;

namespace Mainmenu;

/// The first page of the menu: the logo, the buttons, the language and the version.
public sealed class MenuBoard : Window
{
    private static readonly Vector2 buttonSize = new(340, 88);
    private readonly PanelFrame panel;
    private readonly PushButton startButton, loadButton, newgamePlusButton;
    private readonly Column buttons = new(16);
    private readonly Image languageFlag;
    private readonly Label versionLine;
    private readonly Widget corner, foot;

    public MenuBoard(MainmenuScript menu)
    {
        (Name, Size) = ("menu", App.Screen.Visible.Size * 2);
        Add(new MenuLogo());
        panel = Add(new PanelFrame("", new(440, 400)));
        panel.Add(buttons);
        loadButton = Button("load game", "tX_menu_loadGame", menu.loadGame);
        startButton = Button("new game", "tX_menu_newGame", menu.startGame);
        newgamePlusButton = Button("new game plus", "tX_savegame_chooseNewPlusSlot", menu.newgamePlus);
        Button("credits", "tX_menu_credits", menu.getCreditScreen);
        Button("quit", "tX_menu_quit", menu.ShowExitConfirmation).Kind = ButtonKind.Leave;

        (corner, foot) = (Add(new Widget()), Add(new Widget()));
        var languageButton = corner.Add(new IconButton("", menu.languageSelect, 116) { Name = "language", Position = new(-86, -86) });
        languageFlag = languageButton.Add(new Image(null) { Size = new(82, 58) });
        foot.Add(new IconButton("player-id", menu.getUserID, 84) { Name = "copyId", Position = new(-70, 70) });
        versionLine = foot.Add(new Label("", Style.Note.Right) { Color = Style.White, Size = new(400, 0), Position = new(-330, 62) });
        Confirmed += () => (loadButton.Kind == ButtonKind.Main ? loadButton : startButton).Press();
        Back += menu.ShowExitConfirmation;
    }

    public string versionText { get => versionLine.Text; set => versionLine.Text = value; }

    /// Whoever has played before most likely wants to go on.
    public void Offer(bool savedGame, bool newGamePlus)
    {
        (loadButton.Kind, startButton.Kind) = savedGame ? (ButtonKind.Main, ButtonKind.Other) : (ButtonKind.Other, ButtonKind.Main);
        newgamePlusButton.Visible = newGamePlus;
    }

    public void ShowFlag(int language) => languageFlag.Picture = LanguageChoice.FlagOf(language);

    protected override void Update()
    {
        var view = App.Screen.Visible;
        buttons.Arrange();
        panel.Size = buttons.Size + new Vector2(100, 104);
        buttons.Position = new(0, 4);
        panel.Position = new(-610, Math.Min(80 - panel.Size.Y / 2, -200));
        corner.Position = new(view.Right, view.Top);
        foot.Position = new(view.Right, view.Bottom);
    }

    private PushButton Button(string name, string key, Action pressed) =>
        buttons.Add(new MenuButton(key, pressed) { Name = name, Size = buttonSize });

    /// Says its text in whatever language the game speaks now.
    private sealed class MenuButton(string key, Action pressed) : PushButton("", pressed, ButtonKind.Other)
    {
        protected override void Update()
        {
            Text = TextLibrary.showText(key);
            base.Update();
        }
    }
}
