/*
 * Describes a yes/no question and the actions behind its two answers. Two flags choose the layout:
 * `IsdescOnlyParent` for text alone, `IsdescWithSprite` for the large picture, and neither for
 * icon and title. Each layout has its own text fields, and the constructors set flags and texts
 * together.
 */
namespace CoreGame;

/// <summary>A question in one of three layouts: text alone, with an icon and a title, or under a large picture.</summary>
public sealed class ModularConfirmPacket
{
    /// <summary>
    /// True by default, so a packet made without arguments is a text-only question with empty
    /// texts.
    /// </summary>
    public bool IsdescOnlyParent = true;
    public string descOnlyTx = "";

    // With an icon, when neither flag is set
    public string? iconImage;
    public string sureTx = "";
    public string titleTx = "";
    public string descTx = "";

    public bool IsdescWithSprite;
    public string? iconLargeImage;
    public string sureSpriteTx = "";
    public string descSpriteTx = "";

    public string yesTx = "";
    public string noTx = "";
    public Action? onYesAction;
    public Action? onNoAction;
    public object? passedData;

    public ModularConfirmPacket() { }

    public ModularConfirmPacket(string description, string yes, string no, Action? onYes, Action? onNo, object? passedData = null) =>
        (descOnlyTx, yesTx, noTx, onYesAction, onNoAction, this.passedData) = (description, yes, no, onYes, onNo, passedData);

    public ModularConfirmPacket(string icon, string sure, string title, string description, string yes, string no,
        Action? onYes, Action? onNo, object? passedData = null)
        : this("", yes, no, onYes, onNo, passedData) =>
        (IsdescOnlyParent, iconImage, sureTx, titleTx, descTx) = (false, icon, sure, title, description);

    /// <summary>
    /// The number of strings before the actions picks the constructor: three for text alone, five
    /// for the large picture, six for icon and title.
    /// </summary>
    public ModularConfirmPacket(string largeIcon, string sure, string description, string yes, string no,
        Action? onYes, Action? onNo, object? passedData = null)
        : this("", yes, no, onYes, onNo, passedData) =>
        (IsdescOnlyParent, IsdescWithSprite, iconLargeImage, sureSpriteTx, descSpriteTx) = (false, true, largeIcon, sure, description);
}
