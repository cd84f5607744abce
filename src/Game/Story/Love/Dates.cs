namespace CoreGame;

/// <summary>Reminds the player of his dates, and handles dates that are missed, put off or called off.</summary>
internal static class Dates
{
    private const int MissedDate = 15, MissedLongDate = 30;

    private static IEnumerable<NPCData> Partners => GameData.m_bachelorettes.Select(NPCDataLibrary.getCharacterFromIndex).OfType<NPCData>();

    /// <summary>The partner whom the player meets this Sunday; null when there is none. A honeymoon waits while the wife is
    /// kidnapped.</summary>
    public static NPCData? ThisSunday => Partners.FirstOrDefault(partner => partner.scheduledForHoneymoon
        ? !gameBase.IsWifeKidnapped() : partner.scheduledForDating || partner.scheduledForDating_SecondDate);

    /// <summary>The partner with whom a second date was agreed today. Until tomorrow it counts as one for next week.</summary>
    public static NPCData? AgreedToday => GameData.DAY == (int)dayEnum.Sunday ? null
        : Partners.FirstOrDefault(partner => partner.scheduledForDatingNextWeek_SecondDate);

    /// <summary>Runs every morning. A date for next week becomes one for this week; a date that was not kept by Monday counts as
    /// missed.</summary>
    public static void CheckDates(NPCData resident)
    {
        if (GameData.DAY == (int)dayEnum.Monday)
        {
            MissDate(resident, "tX_datingBrokePromise");
            MissHoneymoon(resident, "tX_honeymoonBrokePromise");
        }
        ComeNear(ref resident.scheduledForDating, ref resident.scheduledForDatingNextWeek);
        ComeNear(ref resident.scheduledForDating_SecondDate, ref resident.scheduledForDatingNextWeek_SecondDate);
        ComeNear(ref resident.scheduledForHoneymoon, ref resident.scheduledForHoneymoonNextWeek);

        static void ComeNear(ref bool thisWeek, ref bool nextWeek) => (thisWeek, nextWeek) = (thisWeek || nextWeek, false);
    }

    /// <summary>Whoever meets her on the Sunday itself hears it from her. From then on the date counts as missed, so that another can be
    /// agreed.</summary>
    public static void SettleToday(NPCData partner)
    {
        if (!HasWaitedToday(partner)) return;
        MissDate(partner, null);
        MissHoneymoon(partner, null);
    }

    private static void MissHoneymoon(NPCData wife, string? regret)
    {
        if (!wife.scheduledForHoneymoon || !Honeymoon.CouldBegin) return;
        Regret(wife, MissedLongDate, regret);
        wife.scheduledForHoneymoon = false;
    }

    private static void MissDate(NPCData partner, string? regret)
    {
        var isSecond = partner.scheduledForDating_SecondDate;
        if (!isSecond && !partner.scheduledForDating) return;
        partner.scheduledForDating = partner.scheduledForDating_SecondDate = false;
        // The player cannot buy a ticket for a second date, so she asks again when they next talk
        if (isSecond) partner.secondDateAnswer = 0;
        Regret(partner, isSecond ? MissedLongDate : MissedDate, regret);
    }

    private static void Regret(NPCData partner, int penalty, string? regret)
    {
        Disappoint(partner, penalty);
        if (regret == null)
        {
            effectGenerator.generateEffectFromNPC(partner.alias, $"{partner.GetName} -{penalty}");
            return;
        }
        HeardTalks.NoteDay($"stoodUp/{partner.alias}");
        Remark.Think(regret, partner.GetName, followUp: new noticePacket($"{partner.GetName} - {penalty}"));
    }

    /// <summary>True for a partner whom the player has let wait, until she has greeted him again. A wife who has just been rescued has other
    /// things to say.</summary>
    public static bool WasStoodUp(NPCData partner) =>
        (HasWaitedToday(partner) ? timeTool.getTotalDay() : HeardTalks.DayOf($"stoodUp/{partner.alias}"))
            > GameData.GREETED.GetValueOrDefault(partner.alias).Day
        && !TownNews.IsFresh("rescued");

    /// <summary>True as soon as it is too late for a date or the honeymoon. Asih comes out later, and waits for her second date all
    /// night.</summary>
    private static bool HasWaitedToday(NPCData partner) => GameData.DAY == (int)dayEnum.Sunday
        && (partner.scheduledForHoneymoon ? IsOver(dayPart.morning) && Honeymoon.CouldBegin && !GameData.WifeIsAlong
            : partner.alias == NPCAlias.Asih ? IsOver(dayPart.afternoon) && partner.scheduledForDating
            : IsOver(dayPart.morning) && (partner.scheduledForDating || partner.scheduledForDating_SecondDate));

    private static bool IsOver(dayPart part) => GameData.daypart > part && GameData.daypart != dayPart.none;

    /// <summary>After an engagement all dates with others are called off.</summary>
    public static void CallOff()
    {
        if (GameData.SCHEDULED_FOR_MARRIED + GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK + GameData.MARRIED == 0) return;
        var partners = Array.FindAll(NPCDataLibrary.NPCDataList, Invitation.HasDate);
        foreach (var partner in partners)
        {
            // If the player is free again later, she asks once more
            if (partner.scheduledForDating_SecondDate || partner.scheduledForDatingNextWeek_SecondDate) partner.secondDateAnswer = 0;
            partner.scheduledForDating = partner.scheduledForDatingNextWeek = false;
            partner.scheduledForDating_SecondDate = partner.scheduledForDatingNextWeek_SecondDate = false;
        }
        if (partners.Length > 0) Remark.Think("tX_datesCalledOff");
    }

    /// <summary>Takes friendship away, but no heart.</summary>
    public static void Disappoint(NPCData resident, int penalty)
    {
        var least = resident.relationshipLevel > 0 ? GameData.m_requiredXP[resident.relationshipLevel - 1] + 1 : 0;
        resident.relationshipXp = Math.Max(resident.relationshipXp - penalty, least);
    }

    /// <summary>On Sunday mornings, reminds the player of his date, or tells him that he has overslept it. Asih, the ghost, comes out
    /// later, so he cannot oversleep hers. A further date on the same day is put off.</summary>
    public static void RemindOfDates()
    {
        if (GameData.DAY != (int)dayEnum.Sunday) return;
        var (hasOverslept, isTaken) = (timeTool.DayPartAt(GameData.currentTime) != dayPart.morning, false);
        foreach (var partner in Partners)
            if (GameData.MARRIED > 0 || partner.scheduledForHoneymoon) RemindOfHoneymoon(partner, hasOverslept);
            else if (!partner.scheduledForDating && !partner.scheduledForDating_SecondDate) continue;
            else if (hasOverslept && partner.alias != NPCAlias.Asih) MissDate(partner, "tX_datingOverslept");
            else if (isTaken) PutOff(partner);
            else
            {
                RemindOf(partner);
                isTaken = true;
            }
    }

    private static void RemindOf(NPCData partner)
    {
        if (partner.scheduledForDating)
            Remark.Think(partner.alias switch
            {
                NPCAlias.Asih => "tX_haveADate_Asih",
                NPCAlias.Imas => "tX_haveADate_Imas",
                _ => "tX_haveADate",
            }, partner.GetName);
        else
            Remark.Think(partner.alias == NPCAlias.Asih ? "tX_haveASecondDate_Asih" : "tX_haveASecondDate",
                partner.GetName, SecondDatePlace(partner));
    }

    /// <summary>Tells the player when he has more than one date on the same Sunday. Which of them is put off is decided on that
    /// morning.</summary>
    public static void NoticeClash()
    {
        var isSunday = GameData.DAY == (int)dayEnum.Sunday;
        var agreed = Partners.Count(partner => partner.scheduledForDatingNextWeek || partner.scheduledForDatingNextWeek_SecondDate
            || (!isSunday && (partner.scheduledForDating || partner.scheduledForDating_SecondDate)));
        if (agreed > 1)
            PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, null, TextLibrary.showText("tX_twoDates")));
    }

    private static void PutOff(NPCData partner)
    {
        (partner.scheduledForDating, partner.scheduledForDatingNextWeek) = (false, partner.scheduledForDating);
        (partner.scheduledForDating_SecondDate, partner.scheduledForDatingNextWeek_SecondDate) =
            (false, partner.scheduledForDating_SecondDate);
        Remark.Think("tX_datePutOff", partner.GetName);
    }

    /// <summary>Puts the journey off for a week when the player has overslept, the baby is too young or the wife is missing.</summary>
    private static void RemindOfHoneymoon(NPCData wife, bool hasOverslept)
    {
        if (!wife.scheduledForHoneymoon) return;
        var (isMissing, isTooSoon) = (gameBase.IsWifeKidnapped(), Honeymoon.IsTooSoon);
        if (hasOverslept || isMissing || isTooSoon) (wife.scheduledForHoneymoon, wife.scheduledForHoneymoonNextWeek) = (false, true);
        if (isMissing) return;
        if (!Honeymoon.HasDress(wife)) HeardTalks.NoteDay(Honeymoon.NeedsDress);
        Remark.Think(hasOverslept ? "tX_honeymoonPutOff" : "tX_haveAHoneymoon", wife.GetName);
        if (isTooSoon && !hasOverslept) Remark.Say(wife.alias, Honeymoon.NotYet, expression: expressionOption.Happy);
    }

    public static string SecondDatePlace(NPCData partner)
    {
        var title = GameData.secondDateEventOwner[(int)partner.alias.ToWife()].ToString();
        return TextDisplayHelper.DisplaySceneName($"{CutsceneLibrary.GetCustsceneFromList(title)?.scene}");
    }

    /// <summary>After the first heart of the first girl, and of the second, a friend says what comes next.</summary>
    public static void TellOfFirstHeart()
    {
        NPCAlias? friend = Partners.Select(girl => girl.relationshipLevel).Where(hearts => hearts > 0).ToArray() switch
        {
            [1] => NPCAlias.Tio,
            [1, 1] => NPCAlias.PakTatang,
            _ => null,
        };
        if (friend is { } speaker && Remark.CanBeHeard && HeardTalks.HasTalked(NPCDataLibrary.getCharacter(speaker)!)
            && HeardTalks.IsNew($"firstHeart/{speaker}"))
            Remark.Say(speaker, $"tX_firstHeart_{speaker}", expression: expressionOption.Happy);
    }

    /// <summary>The player's thought when a girl can be asked out, if Pak Tatang has not told him yet.</summary>
    public static void TellOfTickets()
    {
        if (GameData.ENGAGED + GameData.MARRIED > 0 || QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.DatingAnyGirls)
            || Partners.Any(girl => girl.firstDateCompleted || Invitation.HasDate(girl))) return;
        var close = Partners.FirstOrDefault(girl => girl.relationshipLevel >= Invitation.LeastHearts
            && Invitation.TicketFor(girl.alias) is { } ticket && itemData.dateTicketInventory.Contains(ticket));
        if (close != null && Remark.CanBeHeard && HeardTalks.IsNew("tickets")) Remark.Think("tX_thirdHeart", close.GetName);
    }

    /// <summary>Some days after the wedding, Pak Tatang says what his travel package is for.</summary>
    public static void TellOfHoneymoon()
    {
        if (gameBase.IsFamilyHere() && !StoryFacts.IsMourning && GameData.honeyMoonItemQuestState == 0
            && Honeymoon.CanBook(NPCDataLibrary.Wife!) && !TownNews.IsFresh("wedding", 4)
            && Remark.CanBeHeard && HeardTalks.IsNew("honeymoon"))
            Remark.Say(NPCAlias.PakTatang, "tX_honeymoonTip", expression: expressionOption.Happy);
    }

    /// <summary>Leads the player to the place where two partners of second dates have met each other, if that is due.</summary>
    public static void FindOutSecondDates()
    {
        if (GameData.MARRIED == 0 && CutsceneManager.isAnySecondDateCheating())
            Remark.Think("tX_gotSomethingWeird", followUp: "DATE_CHEATING_BUSTED");
    }
}
