/*
 * Turns a ring given to a resident into an engagement. Offer asks WhyNot for the first reason
 * against it; without one it sets the wedding flags, stores the bride's id as WIFE_ID, uses up the
 * courting things and lets her answer. The steps share the flags in GameData, so their order
 * matters: TakeCourtingThings does nothing until a wedding is scheduled.
 */
namespace CoreGame;

/// <summary>Asks somebody to marry the player on Sunday, with a ring.</summary>
public static class Proposal
{
    private const int LeastHearts = 4;

    /// <summary>Things that an engaged player no longer needs.</summary>
    private static readonly ItemEnum[] forCourting =
    [
        ItemEnum.TiketBioskop, ItemEnum.TiketFoodFest, ItemEnum.TiketRomanticDinner, ItemEnum.TiketFunPark, ItemEnum.tiketbookFest,
        ItemEnum.tiketArtGallery, ItemEnum.tiketKonser, ItemEnum.tiketPhotoPark, ItemEnum.tiketWaterPark, ItemEnum.batuJimat_questOnly,
        ItemEnum.CincinNikah, ItemEnum.cincinAneh_questOnly, ItemEnum.tiketKereta,
    ];

    /// <summary>The ring that a bride accepts. Asih is a ghost and cannot wear an ordinary one.</summary>
    public static ItemEnum RingFor(NPCAlias bride) => bride == NPCAlias.Asih ? ItemEnum.cincinAneh_questOnly : ItemEnum.CincinNikah;

    internal static void Offer(HandOver gift)
    {
        var (bride, isLater) = (gift.Resident, HandOver.IsForNextWeek);
        // WhyNot changes nothing, so a refused proposal leaves the wedding flags and WIFE_ID as
        // they were.
        if (WhyNot(bride, gift.Thing) is { } reason)
        {
            gift.Refuse(reason);
            return;
        }
        (GameData.SCHEDULED_FOR_MARRIED, GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK) = isLater ? (0, 1) : (1, 0);
        (GameData.ENGAGED, GameData.WIFE_ID) = (1, (int)bride.alias);
        bride.scheduledForHoneymoon = bride.scheduledForHoneymoonNextWeek = false;
        Log.Info($"planning to marry {bride.alias}, ID: {(int)bride.alias}");
        // The town knows of the engagement from today on
        TownNews.Listen();
        SceneDialogueManager.WaitForTomorrow();
        SceneDialogueManager.generateNPCDialogueForTheScene();
        gift.Accept();
        TakeCourtingThings();
        // First her answer, then his thought of the others
        gift.Say(isLater ? bride.ringLater : bride.ringYes, isLater ? "tX_askingMarriageNextweek" : "tX_askingMarriage",
            () => QuestManager.FinishIfTaken(GuidanceQuestType.MarriedAnyGirls));
        Dates.CallOff();
    }

    /// <summary>
    /// The sum is above zero as soon as one of the three flags is set. The list holds the rings
    /// too, but not the shopping voucher that Imas accepts as a ticket, so that one stays.
    /// </summary>
    internal static void TakeCourtingThings()
    {
        if (GameData.SCHEDULED_FOR_MARRIED + GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK + GameData.MARRIED > 0) StoryThings.TakeAll(forCourting);
    }

    /// <summary>
    /// The checks run from top to bottom and the first match gives the text key. One finished date,
    /// first or second, is enough. The ring is compared after hearts, date and house, so a wrong
    /// ring is named only when those are in order.
    /// </summary>
    private static string? WhyNot(NPCData bride, ItemEnum ring) =>
        !DataLoader.isBachelorette(bride) ? "tX_specialGift"
        : GameData.ENGAGED + GameData.MARRIED + GameData.SCHEDULED_FOR_MARRIED + GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK != 0
            ? "tX_haveSomeoneSpecial"
        : bride.relationshipLevel < LeastHearts ? "tX_hugeDecision"
        : !bride.firstDateCompleted && !bride.secondDateCompleted ? "tX_shouldTakeDate"
        : !GameData.OwnsHouse ? "tX_shouldHaveHouse"
        : ring != RingFor(bride.alias) ? "tX_wrongWeddingRing"
        : QuestManager.checkTakenSeconDateQuestByNPCName($"{bride.alias}") ? "tX_secondDateQuest_wedingFilter"
        : Invitation.HasDate(bride) ? "tX_haveASecondDate_shouldNotMaried"
        : null;
}
