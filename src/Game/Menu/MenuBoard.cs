using CoreGame;

namespace Mainmenu;

/// <summary>The first page of the menu: the logo, the buttons, the language and the version.</summary>
public sealed class MenuBoard : Window
{
    private readonly PanelFrame panel;
    private readonly MenuButton startButton, loadButton, newgamePlusButton;
    private readonly Column buttons = new(14) { Position = new(0, 4) };
    private readonly Row foot = new(14);
    private readonly IconButton languageButton;
    private readonly Image languageFlag;
    private readonly Tag debugText, versionText;

    public MenuBoard(MainmenuScript menu)
    {
        (Name, Size) = ("menu", App.Screen.Visible.Size * 2);
        Add(new MenuLogo());
        panel = Add(new PanelFrame("", new(440, 400)));
        panel.Add(buttons);
        startButton = buttons.Add(new MenuButton("new game", "tX_menu_newGame", menu.startGame));
        loadButton = buttons.Add(new MenuButton("load game", "tX_menu_loadOther", menu.loadGame));
        newgamePlusButton = buttons.Add(new MenuButton("new game plus", "tX_savegame_chooseNewPlusSlot", menu.newgamePlus));
        buttons.Add(new MenuButton("settings", "tX_app_options", menu.showSettings));
        buttons.Add(new MenuButton("quit", "tX_menu_quit", menu.ShowExitConfirmation) { Kind = ButtonKind.Leave });

        languageButton = Add(new IconButton("", menu.languageSelect, 116) { Name = "language" });
        languageFlag = languageButton.Add(new Image(null) { Size = new(76, 54) });
        Add(foot);
        debugText = foot.Add(new Tag());
        versionText = foot.Add(new Tag());
        foot.Add(new MenuButton("credits", "tX_menu_credits", menu.getCreditScreen) { Size = new(220, 68) });
        foot.Add(new IconButton("player-id", menu.getUserID, 76) { Name = "copyId" });
        Confirmed += () => buttons.Children[0].Press();
        Back += menu.ShowExitConfirmation;
    }

    /// <summary>Shows the buttons that the player can use. The first one is yellow: to start a game if there is no saved one, otherwise to
    /// load one.</summary>
    public void Offer(bool savedGame, bool newGamePlus)
    {
        var (first, second) = savedGame ? (loadButton, startButton) : (startButton, loadButton);
        (first.Kind, second.Kind) = (ButtonKind.Main, ButtonKind.Other);
        foreach (var button in buttons.Children.Where(button => button != first).ToArray()) button.BringToFront();
        newgamePlusButton.Visible = newGamePlus;
    }

    /// <summary>The version's line changes with the language too.</summary>
    public void ShowFlag(int language)
    {
        languageFlag.Picture = LanguageChoice.FlagOf(language);
        versionText.Text = VersionLine(GameManager.Version);
    }

    /// <summary>The line with the version. Two letters after it tell which advertisements this computer gets, and a "t" that the server has
    /// sent the date.</summary>
    internal static string VersionLine(string version) => version
        + version[^1] switch
        {
            'a' => " " + TextLibrary.showText("tX_menu_alpha"),
            'b' => " " + TextLibrary.showText("tX_menu_beta"),
            _ => "",
        }
        + GameData.currentAdProfile switch { adProfileEnum.limited => ".lm", adProfileEnum.offlineOnly => ".oo", _ => ".aa" }
        + (WorldTimeAPI.IsTimeLoaded ? ".t" : "");

    /// <summary>The state of the connection to the online slots; empty when there is no save service.</summary>
    internal static string OnlineLine()
    {
        if (!saveHelper.OnlineSaves.IsAvailable) return "";
        if (GameData.connectingToServers) return TextLibrary.showText("tX_menu_connecting");
        return GameData.connectionAttempt == 0 ? "" : TextLibrary.showText("tX_menu_connected", string.Join(',',
            GameData.connectionAttempt, GameData.serverResponseCountSuccess,
            GameData.serverResponseCountConnectionFail, GameData.serverResponseCountServerFail));
    }

    protected override bool CanGiveUp => false;

    protected override void Update()
    {
        var view = App.Screen.Visible;
        buttons.Arrange();
        panel.Size = buttons.Size + new Vector2(92, 96);
        panel.Position = new(-660, Math.Max(view.Bottom, -600) + 56 + panel.Size.Y / 2);
        debugText.Text = OnlineLine();
        languageButton.Position = new(view.Right - 86, view.Top - 86);
        foot.Arrange();
        foot.Position = new(view.Right - 28 - foot.Size.X / 2, view.Bottom + 54);
    }

    /// <summary>A line of text on a dark background, so that it is readable in front of the moving town.</summary>
    private sealed class Tag : Widget
    {
        private readonly Label line;

        public Tag() => line = Add(new Label("", Style.Note.Centered) { Color = Style.White });

        public string Text { set => (line.Text, Visible) = (value, value.Length > 0); }

        protected override void Update() => Size = new(line.Layout.Size.X + 32, 44);
        protected override void Paint(Painter painter) => painter.Fill(Box, Style.Shadow.Fade(0.72f), Size.Y / 2);
    }

    /// <summary>A button whose text changes with the language of the game.</summary>
    private sealed class MenuButton : PushButton
    {
        private readonly string key;

        public MenuButton(string name, string key, Action pressed) : base("", pressed, ButtonKind.Other) =>
            (this.key, Name, Size) = (key, name, new(340, 84));

        protected override void Update()
        {
            Text = TextLibrary.showText(key);
            base.Update();
        }
    }
}
