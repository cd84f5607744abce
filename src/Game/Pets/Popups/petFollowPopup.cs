/*
 * Asks about one pet, handed over as stored data, and closes at once when that data is anything
 * else. Yes goes through yesFollowPlayer, which may change the walking pet, and no just closes the
 * menu.
 */
namespace CoreGame;

/// <summary>Asks whether a pet comes along for a walk.</summary>
[Popup(popupName.petFollow)]
public sealed class petFollowPopup : menuBase
{
    public override void processStoredData(object? storedData)
    {
        if (storedData is not petData pet)
        {
            closeMenu();
            return;
        }
        var frame = AddClosable(new QuestionFrame(TextLibrary.showText("tX_petFollowPopup_infoText"))
        {
            Heading = NPCDataLibrary.choosePetName(pet), Picture = PortraitArt.Icon(NPCDataLibrary.LookOf(pet)), PictureSize = new(200),
        });
        var yes = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), () => yesFollowPlayer(pet));
        frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), closeMenu, ButtonKind.Leave).Name = "no";
        yes.Name = "yes";
        Confirmed += yes.Press;
        // The recipe hint is offered for small pets only, and not during a cutscene or the
        // tutorial.
        if (pet.petType == petType.small && !_gamebase.cutSceneIsRunning && !_gamebase.tutorialIsRunning)
            frame.Answer(TextLibrary.showText("tX_SeeCatItemRecipe"), showCatRecipe, ButtonKind.Other);
    }

    private void yesFollowPlayer(petData pet)
    {
        // The walking pet changes only if this is another pet and PetLife finds it; otherwise a
        // yes merely closes the menu.
        if (pet.alias != GameData.currentWalkPetAlias && PetLife.Of(pet) is { } here)
        {
            GameData.currentWalkPetAlias = pet.alias;
            here.Enjoy(2);
        }
        closeMenu();
    }

    private void showCatRecipe() => _gamebase.InstantiatePopup(popupName.hapeHint, new popupAutoScrollPacket("CatPet"));
}
