namespace CoreGame;

/// <summary>A question with answers to choose from.</summary>
public sealed class giveOptionPacket : popupPacket
{
    public Dialogue optionDialogue = new();
    public choiceItem[] choices = [];

    public giveOptionPacket() => _popupName = popupName.giveOption;
}
