namespace CoreGame;

/// What an extra resident is there for.
public enum extraNPCFunction
{
    normal, storeKeeper, unlistedQuestGiver, conditionQuestGiver, EventGateway, GiveItem, WifeChat,
}

public enum extraNPCRequirementType
{
    item, money,
}

public enum afterQuestBehaviour
{
    giveAfterRequestDialogue, goAway,
}

public enum conditionQuest
{
    haveChicken, haveCow,
}

/// Quests of the extra residents.
public enum extraNPCQuests
{
    none = -1, kuntiSate, kuntiPaku, dukunAkik, dukunCincin, getBlackGhost, pesulapPink, tarikSemangka, questTikus,
    questKerikil, questTerpal, questGhostfish, nasiPakeMieToVoucherBelanja, pudingLeleTobenihPisang, beaconCreamSateToBambu,
    batereToWalkiTalkie, walkieTalkieToCandyCane, candyCaneToBibitTebu, sweaterToKulitBinatang,
}

/// The same that can be done anew each day.
public enum extraNPCDailyQuests
{
    none = -1, infoSecretStore, tupperwareToFountainPen, fountainPenToTupperware,
}
