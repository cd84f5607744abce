/*
 * Holds the vocabulary of cutscenes: the steps, the special actions, the answers and conditions
 * with their branches, and what a scene can teach or show.
 */
namespace CoreGame;

/// <summary>The kinds of step in a cutscene.</summary>
public enum CutsceneEnum
{
    /// <summary>
    /// No number is written out, so a step put in the middle shifts the later ones, while one added
    /// at the end leaves them as they are.
    /// </summary>
    SummonCharacter, MoveCharacterAndWait, MoveCharacter, Wait, StartAConversation, giveAChoice, special, removeCharacter,
    playCGScene, addTime, addBlackscreen, changeCharacterFacing, playCharacterAnimation, giveItem, changeScene, addAbility,
    addRelationshipExperience, AddEnergy, playCharacterAnimationNoWaiting, specialConditionChecker, changeCutscene,
    playMusicBackground, giveCostume, changeSceneAndCutscene, changeCameraToNPC, changeDayPart, showGroup,
}

/// <summary>
/// The numbers written at line starts repeat the running count. A member added inside a line pushes
/// its last one onto the next start: one more after startBabyNaming makes DragTutorialOnCutsceneEnd
/// 4, the same as GoToBuildingTutorialOnCutsceneEnd.
/// </summary>
public enum SpecialCutsceneActionEnum
{
    startBabyFurnitureQuest = 0, startNgidamQuest, startBabyNaming, DragTutorialOnCutsceneEnd,
    GoToBuildingTutorialOnCutsceneEnd = 4, SellingTutorialOnCutsceneEnd, JobTutorialOnCutsceneEnd,
    ScavengingTutorialOnCutsceneEnd = 7, fishingTutorialOnCutsceneEnd, moveTutorialOnCutsceneEnd, testingWifeClothes,
    gotoBuyWifeClothingMenu = 11, gotoByWifeClothingConfirmationMenu, useTestWifeClothing, gotoUseWifeClothingMenuFail,
    getGasoline = 15, kampusTutorial, startSecondDateQuest, secondDateCheating, setIntroCutsceneBridge, endIntroCutsceneBridge,
    BuyingTutorialOnCutsceneEnd = 21, JuliaQuest, JokoAsihQuest, GiveCitizenLetter, LunarNewYear, BaskoroArrested,
    GardeningTutorial = 27, BrandonArrested, StartIdulAdha2025,
}

/// <summary>What an answer or a condition leads to.</summary>
public enum choiceEnum
{
    noAction, increaseRelationship, decreaseRelationship, goToCutscene, quitCutscene, gotoScene, summonCharacter,
}

public enum ConditionCheckEnum
{
    wifeExist, wifeIDValue, ChildExist, ChildGrowthValue,
}

/// <summary>The answers to those conditions. A tuyul is a spirit child.</summary>
public enum checkerBranch
{
    hasChildTrue, hasChildFalse,
    /// <summary>
    /// Each block of four runs Baby, Toddler, Small, Big, the order of growthStageEnum, so
    /// childMaleSmall is 6 + 2 = 8.
    /// </summary>
    childFemaleBaby, childFemaleToddler, childFemaleSmall, childFemaleBig,
    childMaleBaby, childMaleToddler, childMaleSmall, childMaleBig,
    childFemaleTuyulBaby, childFemaleTuyulToddler, childFemaleTuyulSmall, childFemaleTuyulBig,
    childMaleTuyulBaby, childMaleTuyulToddler, childMaleTuyulSmall, childMaleTuyulBig,
    hasWifeTrue, hasWifeFalse,
    wifeNabila, wifeIsma, wifeSarah, wifeWindy, wifeCitra, wifeJessica, wifeTasya, wifeIndah, wifeNissa, wifeAsih, wifeMilah,
    wifeImas, wifeJulia,
}

/// <summary>What a cutscene can teach or hand over.</summary>
public enum abilityEnum
{
    none, scavenging, fishing, babyCrib, babyShelf, babyToybox, wateringCan,
}

/// <summary>The hearts at which a conversation is held.</summary>
public enum heartOption
{
    /// <summary>
    /// The names up to five equal their numbers, but any is 6, so a comparison by number has to
    /// treat it apart.
    /// </summary>
    zero, one, two, three, four, five, any,
}

public enum CGSceneType
{
    None, FirstMeet, FirstDate, Married, hospital, holdingBaby, IntroPhoto, BadEnding, MarriedRomance01, MarriedRomance02,
}
