namespace CoreGame;

/// <summary>What an extra resident is there for.</summary>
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

/// <summary>Quests of the extra residents.</summary>
public enum extraNPCQuests
{
    none = -1, kuntiSate, kuntiPaku, dukunAkik, dukunCincin, getBlackGhost, pesulapPink, tarikSemangka, questTikus,
    questKerikil, questTerpal, questGhostfish, nasiPakeMieToVoucherBelanja, pudingLeleTobenihPisang, beaconCreamSateToBambu,
    batereToWalkiTalkie, walkieTalkieToCandyCane, candyCaneToBibitTebu, sweaterToKulitBinatang,
}

/// <summary>Quests of the extra residents that can be done again every day.</summary>
public enum extraNPCDailyQuests
{
    none = -1, infoSecretStore, tupperwareToFountainPen, fountainPenToTupperware,
}
