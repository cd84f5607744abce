using CoreGame.Locations;

namespace CoreGame;

/// <summary>Messages between neighbours: at home the list of all received and sent ones, on a visit the form for a message to the
/// owner.</summary>
[Popup(popupName.apartmentMessagePopup)]
public sealed class apartmentMessagePopup : menuBase
{
    private readonly Mailbox? mailbox;
    private readonly LetterSheet? sheet;

    public apartmentMessagePopup() : this(inside_apartment.IsOwn ? null : inside_apartment.instance?.currentApartment)
    {
    }

    public apartmentMessagePopup(Apartment? visited)
    {
        if (visited == null) mailbox = AddClosable(new Mailbox(this));
        else sheet = AddClosable(new LetterSheet(this, visited));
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
        inside_apartment.instance?.setMessageNotif();
    }
}
