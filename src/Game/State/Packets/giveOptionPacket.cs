namespace CoreGame;

/// A question with answers to choose from.
public sealed class giveOptionPacket : popupPacket
{
    public Dialogue optionDialogue = new();
    public choiceItem[] choices = [];

    public giveOptionPacket() => _popupName = popupName.giveOption;
}
