using CoreGame.Locations;

namespace CoreGame;

/// What neighbours write to each other: at home all that was received and sent, on a visit a sheet for a few words to the owner.
[Popup(popupName.apartmentMessagePopup)]
public sealed class apartmentMessagePopup : menuBase
{
    private readonly Mailbox? mailbox;
    private readonly LetterSheet? sheet;

    public apartmentMessagePopup()
    {
        if (inside_apartment.IsOwn) mailbox = AddClosable(new Mailbox(this));
        else if (inside_apartment.instance?.currentApartment is { } room) sheet = AddClosable(new LetterSheet(this, room));
    }

    public override void Start()
    {
        base.Start();
        mailbox?.showMessageList(isSent: false);
        sheet?.Begin();
    }

    public override void closeMenu()
    {
        base.closeMenu();
        inside_apartment.instance?.saveCurrentApartment();
        inside_apartment.instance?.setMessageNotif();
    }
}
