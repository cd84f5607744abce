/*
 * Names the pet that comes as stored data, and closes with a warning if there is none. Start
 * prepares the field with the current name as its hint, and Keep stores the new name and uses up
 * one tag. The close button only closes the popup, so it costs no tag.
 */
namespace CoreGame;

/// <summary>The player writes a name on a pet's tag. If he cancels, he keeps the tag.</summary>
[Popup(popupName.petName)]
public sealed class petNamePopup : NameEntryPopup
{
    private petData targetPet = null!;

    public override void Start()
    {
        if (storedData is not petData pet)
        {
            Log.Warn("THIS IS NOT THE CORRECT TIME TO NAME A PET");
            _popupmanager.CloseCurrentPopup(true);
            return;
        }
        base.Start();
        backButton = ((PanelFrame)bearer.Parent!).CloseButton;
        backButton.Visible = true;
        backButton.OnClick(() => _popupmanager.CloseCurrentPopup(true));
        (targetPet, infoText.Text, nameField.Hint) = (pet, TextLibrary.showText("tX_pet_giveNameInfo"), NPCDataLibrary.choosePetName(pet));
        bearer.Add(new Image(PortraitArt.Icon(NPCDataLibrary.LookOf(pet), expressionOption.Happy)) { Size = new(260) });
    }

    protected override void Keep(string name)
    {
        targetPet.userGivenPetName = name;
        itemLibrary.removeFirstItems(ItemEnum.petNametag, 1);
        // PetLife may find no such pet, and the name is kept all the same.
        PetLife.Of(targetPet)?.Enjoy(3);
    }
}
