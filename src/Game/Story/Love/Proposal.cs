namespace CoreGame;

/// A ring asks for a wedding on Sunday.
public static class Proposal
{
    private const int LeastHearts = 4;

    /// An ordinary ring would fall through a ghost's finger.
    public static ItemEnum RingFor(NPCAlias bride) => bride == NPCAlias.Asih ? ItemEnum.cincinAneh_questOnly : ItemEnum.CincinNikah;

    internal static void Offer(HandOver gift)
    {
        var (bride, isLater) = (gift.Resident, HandOver.IsForNextWeek);
        if (WhyNot(bride, gift.Thing) is { } reason)
        {
            gift.Refuse(reason);
            return;
        }
        (GameData.SCHEDULED_FOR_MARRIED, GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK) = isLater ? (0, 1) : (1, 0);
        (GameData.ENGAGED, GameData.WIFE_ID) = (1, (int)bride.alias);
        bride.scheduledForHoneymoon = bride.scheduledForHoneymoonNextWeek = false;
        Log.Info($"planning to marry {bride.alias}, ID: {(int)bride.alias}");
        gift.Accept();
        DataLoader.afterMarriageSweep();
        gift.Say(isLater ? "tX_askingMarriageNextweek" : "tX_askingMarriage", expressionOption.Shy,
            () => QuestManager.FinishIfTaken(GuidanceQuestType.MarriedAnyGirls));
        Dates.CallOff();
    }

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
