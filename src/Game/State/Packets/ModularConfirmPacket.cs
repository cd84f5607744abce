namespace CoreGame;

/// A question in one of three layouts: text alone, with an icon and a title, or under a large picture.
public sealed class ModularConfirmPacket
{
    public string? icon;
    public string? largePicture;
    /// The question itself, above the buttons.
    public string sure = "";
    public string title = "";
    public string description = "";
    public string yesTx = "";
    public string noTx = "";
    public Action? onYesAction;
    public Action? onNoAction;
    public object? passedData;
}
