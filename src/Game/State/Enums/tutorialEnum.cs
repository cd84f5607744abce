/*
 * Numbers the tutorials 0 to 24 by position alone, so a name inserted anywhere but at the end
 * shifts all that follow it.
 */
namespace CoreGame;

public enum tutorialEnum
{
    basicInteraction, sellingItem, kosan, draggingObject, goingToBuilding, roomInteraction, jobTutorial, scavengingTutorial,
    fishingTutorial, vehicleTutorial, clothingTutorial, specialToolScavenging, specialToolFishing, specialToolGardening,
    specialToolCrafting, kampusTutorial, jualInstant, buyingItem, CitizensLetter, Sleeping, Intro03ToIndomarket,
    BuyRotiToOmegamart, gardeningTutorial, sepedaTutorial, CupboardInstant,
}
