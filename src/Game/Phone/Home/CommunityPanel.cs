namespace CoreGame;

/// <summary>Buttons that open the web pages where the players of the game meet. Hidden when no address is set.</summary>
public sealed class CommunityPanel : Widget
{
    private readonly Row buttons;
    /// <summary>True after a click on a link, until the window gains or loses the focus. So a double click opens only one page.</summary>
    private bool openLinkState;

    public CommunityPanel()
    {
        Size = new(1130, 92);
        var invitation = TextLibrary.showText($"tX_joinCommunity{App.Random.Next(1, 4)}");
        Add(new Label(invitation, Style.Text with { Color = Style.White, MaxLines = 1 })
        {
            Size = new(590, 50), Position = new(-245, 0),
        });
        buttons = Add(new Row(16));
        AddLink("tX_communityGroup", "community_group");
        AddLink("tX_communityChat", "community_chat");
        Visible = buttons.Children.Count > 0;
        App.FocusChanged += Forget;
    }

    private void AddLink(string text, string setting)
    {
        // Players who use Indonesian have pages of their own
        if (Settings.Get(GameData.language == (int)languageCode.Indonesia ? $"{setting}_id" : setting) is not { } address) return;
        buttons.Add(new PushButton(TextLibrary.showText(text), () => Open(address), ButtonKind.Other)
        {
            Name = setting, Size = new(240, 76),
        });
        buttons.Arrange();
        buttons.Position = new(Size.X / 2 - buttons.Size.X / 2 - 12, 2);
    }

    private void Open(string address)
    {
        if (openLinkState) return;
        openLinkState = true;
        if (!Clipboard.OpenAddress(address)) Log.Warn($"The address \"{address}\" was not opened");
    }

    private void Forget(bool focused) => openLinkState = false;

    protected override void Removed() => App.FocusChanged -= Forget;

    protected override void Paint(Painter painter) => painter.Fill(Box, Style.Shadow.Fade(0.4f), 30);
}
