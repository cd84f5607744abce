namespace CoreGame;

/// <summary>A counter with a few large cards to choose from, and beside them the person who serves.</summary>
public abstract class CounterMenu : menuBase
{
    private readonly PanelFrame frame;
    private readonly Label tip;
    private readonly Row cards;

    protected CounterMenu(string title, string question)
    {
        frame = AddClosable(new PanelFrame(title, new(1190, 680)));
        frame.Add(new Label(question, Style.Speech.Centered with { LineHeight = 1.2f }) { Size = new(1040, 110), Position = new(0, 244) });
        cards = frame.Add(new Row(24) { Name = "choices", Position = new(0, -30) });
        tip = frame.Add(new Label("", Style.Note.Centered with { Size = 30 }) { Size = new(1040, 48), Position = new(0, -272) });
    }

    /// <summary>The look of the person who serves; empty when nobody is there.</summary>
    protected abstract string Keeper { get; }
    protected string Title { set => frame.Title = value; }
    protected string Tip { set => tip.Text = value; }

    public override void Start()
    {
        base.Start();
        if (Keeper.Length == 0) return;
        frame.Position = new(275, 0);
        frame.Add(new KeeperPlace(new(-925, -154))).Add(new PortraitView(Keeper, expressionOption.Happy));
    }

    protected ChoiceCard Offer(Picture picture, string name, Action chosen) => cards.Add(new ChoiceCard(picture, name, () =>
    {
        soundLibrary.playSound(soundEnum.click01);
        chosen();
    }));

    /// <summary>Adds something to look at between the cards.</summary>
    protected void Show(Widget widget) => cards.Add(widget);

    /// <summary>Adds a card that leads on to another popup.</summary>
    protected ChoiceCard Offer(Picture picture, string name, popupName popup, object? data = null) =>
        cards.Add(new ChoiceCard(picture, name, () => _popupmanager.InstantiatePopup(popup, data)) { Name = popup.ToString() });
}
