/*
 * Gives each popup a number from -1 to 154. Members without a value count on from the one before,
 * and the values written out either agree with that count or leave a gap. A rename changes the
 * text that an open popup carries, even when its number stays the same.
 */
namespace CoreGame;

/// <summary>The popups; an open popup carries the text of its name.</summary>
public enum popupName
{
    /// <summary>
    /// The count starts below zero, so conversation is 0 and is what an unset popupName holds; no
    /// member stands for the absence of a popup.
    /// </summary>
    bagPopup = -1, conversation, quickbelt, black_sceneLoader, buy, buyTatang, buyIndomarket, buyOmegamart, buyWarnet,
    buyJoysteak = 8, buyGanormal, buyKlinik, sell, costume, job, work, jobselect1, jobselect2, jobselect3, cupboard, training,
    playerName = 20, fishing, daychange, livingspace, sleeping,
    /// <summary>
    /// 25 stays free, since sleeping is 24.
    /// </summary>
    NPCOption = 26, startQuest, remindQuest, endQuest, questReward, CGscene, TatangPopup, hapeMain, hapeCostume, hapeTirovaners,
    hapePlayerStatus = 36, UpgradeBagPopup, UpgradeFurniturePopup, vehiclePopup, civilOffice, scavengingReward, generalReward,
    giveOption = 43, babyName, smsQuest, savegame, recycleMan, blackscreen, abilityReward, hapeCall, hapeGojek, hapeGallery,
    hapeMap = 53, hapeCalendar, hapeOptions, hapePregnancy, vehicleSelection, weeklySummary, pathfinder, cutsceneInstantiator,
    buyKeefsi = 61, buyMekdi, buyTokobuku, buyKakilima,
    /// <summary>
    /// 65 to 67 stay free, since buyKakilima is 64.
    /// </summary>
    generalNotice = 68, exitToMainMenu, saveBadEnding, itemRetrieval, gardeningSlot, multipleRewards, constructionScreen,
    buyBangunan = 75, buyAbilityBangunan, bangunanMenu, craftingMenu, praying, itemBuild, buyWifeClothing, buyCoupon,
    buySpecialPakRT = 83, abilitySelection, payUtilityBills, buyWarung, useWifeClothing, watchMovie, fisheryMenu, missionBoard,
    petHouse = 91, petTraining, petFollow, petInventory, buyPetshop, petName, hapeHint, craftingHint, fishingHint, giftingHint,
    scavengingHint = 101, warungHint, buyMenuTukangSate, cookingMenu, buyMenuSecretStore, buyCar, carTravelingMenu,
    collegeTraining = 108, chickenHouse, cowShed, buyGasolinePopup, secretStorePopup, pesugihanPopup, catItemHint,
    /// <summary>
    /// jobselect4 is 119 and jobselect5 is 148, but jobselect1 to jobselect3 are 15 to 17, so
    /// counting up from jobselect1 works for three only.
    /// </summary>
    searchItemHintPopup = 115, claimToken, buyApartmentPopup, wifeBusinessRoom, jobselect4, transactionBank, goApartmentPopup,
    husbandRequestPopup = 122, jobDetail, dailyRewards, newsPopup, warungNasiPopup, conversation_wifeBusiness, buyIdulAdha,
    buyKurbanDaging = 129, buyKurbanSate, buyKurbanKambing, shootingGameTrigger,
    buyTiketShooting = 134, bathingPopup, refrigatorPopUp, openingMebelPopUp, upgradeKulkasPopUp, openingWarung,
    refrigatorWarungPopUp = 140, peeingPopup, buyIdulFitri,
    reminderDailyReward = 144, referralPopup, StartMinigameImlek, SaveConfirm, jobselect5, CupboardInstant, ModularConfirmation,
    apartmentMessagePopup, apartmentOptionPopup, saveOthersApartment, keptGame,
}
