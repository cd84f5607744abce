/*
 * Decides how a resident answers a ticket for a date. Offer runs through the reasons against it in
 * a fixed order and stops at the first that holds: it refuses, or, for a wrong ticket, passes to
 * Disappoint, which costs relationship points. When no reason is left, Agree marks the date on the
 * resident for this week or the next and chooses the words. Proposal reads HasDate too, so a
 * resident with an open date cannot be asked to marry.
 */
namespace CoreGame;

/// <summary>Invites somebody to a date on Sunday, with a ticket.</summary>
public static class Invitation
{
    internal const int LeastHearts = 3;
    private const int WrongTicketLoss = 5;

    /// <summary>The only ticket that she accepts; null for a partner who accepts any.</summary>
    public static ItemEnum? TicketFor(NPCAlias partner) => partner switch
    {
        NPCAlias.Nabila => ItemEnum.TiketBioskop,
        NPCAlias.Isma => ItemEnum.TiketFoodFest,
        NPCAlias.Sarah => ItemEnum.TiketRomanticDinner,
        NPCAlias.Windy => ItemEnum.TiketFunPark,
        NPCAlias.Citra => ItemEnum.tiketKonser,
        NPCAlias.Jessica => ItemEnum.tiketArtGallery,
        NPCAlias.Tasya => ItemEnum.tiketbookFest,
        NPCAlias.Indah => ItemEnum.tiketPhotoPark,
        NPCAlias.Nissa => ItemEnum.tiketWaterPark,
        NPCAlias.Asih => ItemEnum.batuJimat_questOnly,
        NPCAlias.Milah => ItemEnum.tiketKereta,
        NPCAlias.Imas => ItemEnum.VoucherDiscountBelanja,
        _ => null,
    };

    /// <summary>True when a first or second date is agreed, for this week or the next.</summary>
    internal static bool HasDate(NPCData partner) => partner.scheduledForDating || partner.scheduledForDatingNextWeek
        || partner.scheduledForDating_SecondDate || partner.scheduledForDatingNextWeek_SecondDate;

    /// <summary>
    /// The order decides what a mistake costs. Hearts are tested before the ticket, so a resident
    /// with two hearts refuses without loss, while one with three and the wrong ticket loses
    /// points, even when a date is already agreed. A partner for whom TicketFor gives null skips
    /// the ticket test.
    /// </summary>
    internal static void Offer(HandOver gift)
    {
        var partner = gift.Resident;
        if (!DataLoader.isBachelorette(partner)) gift.Refuse("tX_notDateableChar");
        else if (GameData.ENGAGED + GameData.MARRIED != 0 && GameData.WIFE_ID >= 0)
            gift.Refuse("tX_cannotCheatToWife", NPCDataLibrary.getNPCName(GameData.Wife));
        else if (partner.relationshipLevel < LeastHearts) gift.Refuse("tX_notCloseYet");
        else if (TicketFor(partner.alias) is { } ticket && ticket != gift.Thing) Disappoint(gift);
        else if (QuestManager.checkTakenSeconDateQuestByNPCName($"{partner.alias}")) gift.Refuse("tX_haveASecondDateQuest_shouldNotDate");
        else if (HasDate(partner)) gift.Refuse("tX_alreadyAskedDate");
        else Agree(gift);
    }

    private static void Disappoint(HandOver gift)
    {
        gift.Resident.relationshipXp -= WrongTicketLoss;
        gift.Say(gift.Resident.alias == NPCAlias.Asih ? "tX_DontKnowDateType_Asih" : "tX_DontKnowDateType", expressionOption.Sad);
        effectGenerator.generateEffectFromNPC(gift.Resident.alias, $"{gift.Resident.GetName} -{WrongTicketLoss}");
        soundLibrary.playSound(soundEnum.zonk);
    }

    private static void Agree(HandOver gift)
    {
        // IsForNextWeek is read once, so that the flags and the words speak of the same Sunday.
        // Just one of the two flags ends up true.
        var (partner, isLater) = (gift.Resident, HandOver.IsForNextWeek);
        (partner.scheduledForDating, partner.scheduledForDatingNextWeek) = (!isLater, isLater);
        gift.Accept();
        if (partner.alias == NPCAlias.Imas)
            gameBase.StartExtraDialogue("FirstDateImas", isLater ? "FirstDateImasNextWeek" : "FirstDateImasNow", null);
        else
            gift.Say(isLater ? partner.dateLater : partner.dateYes, partner.alias switch
            {
                NPCAlias.Asih => isLater ? "tX_askingDateNextWeek_Asih" : "tX_askingDate_Asih",
                NPCAlias.Milah => isLater ? "tX_askingDateNextWeek_Milah" : "tX_askingDate_Milah",
                _ => isLater ? "tX_askingDateNextWeek" : "tX_askingDate",
            });
        Dates.NoticeClash();
    }
}
