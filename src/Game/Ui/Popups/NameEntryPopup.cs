namespace CoreGame;

/// <summary>Asks for a name. It cannot be left without one, so nothing that was paid for stays nameless.</summary>
public abstract class NameEntryPopup : menuBase
{
    private const float TextX = 130;
    protected readonly Label infoText;
    protected readonly NameField nameField;
    /// <summary>Holds the picture of the one who gets the name, with its middle at 0, 0 and about 280 x 380 of room.</summary>
    protected readonly Widget bearer;

    protected NameEntryPopup()
    {
        var frame = Add(new PanelFrame("", new(1060, 520)));
        bearer = frame.Add(new Widget { Position = new(-345, 0) });
        infoText = frame.Add(new Label("", Style.Speech.Centered) { Size = new(640, 120), Position = new(TextX, 155) });
        nameField = frame.Add(new NameField { Position = new(TextX, 40) });
        frame.Add(new Label(TextLibrary.showText("tX_menu_nameRule"), Style.Note.Centered)
        {
            Size = new(640, 44), Position = new(TextX, -38),
        });
        closeButton = frame.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.OK))
        {
            Size = new(320, 92), Position = new(TextX, -146),
        });
        nameField.Submitted += _ => closeButton.Press();
        Confirmed += closeButton.Press;
    }

    /// <summary>Called with the name that the player has chosen.</summary>
    protected abstract void Keep(string name);

    public override void Start()
    {
        base.Start();
        TakeFocus(nameField);
    }

    public override void closeMenu()
    {
        if (!IsAlive || !nameField.IsValid) return;
        Keep(nameField.Written);
        base.closeMenu();
    }

    protected override void Update()
    {
        base.Update();
        closeButton!.Enabled = nameField.IsValid;
    }
}
