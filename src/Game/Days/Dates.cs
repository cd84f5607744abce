/*
 * Keeps the player's appointments with the residents: moves them on from week to week, punishes
 * those that were missed and reminds of those still open. The state lies in pairs of flags on the
 * resident, one for this week and one for the next. CheckDates sends each pair through the same
 * local Check, which takes friendship through Disappoint. What the player should hear goes out
 * through Remark.Think.
 */
namespace CoreGame;

/// Dates that come near, and those that the player has forgotten.
internal static class Dates
{
    /// <summary>
    /// Friendship points lost: 15 for a first date, 30 for a second date or a honeymoon.
    /// </summary>
    private const int MissedDate = 15, MissedLongDate = 30;

    /// A husband has no other plans than his honeymoon, and that waits for her.
    private static bool IsWifeMissing => GameData.MARRIED > 0 && gameBase.IsWifeKidnapped();

    /// <summary>
    /// The second date's answer must be cleared before the checks, because Check may lower the very
    /// flag that this depends on.
    /// </summary>
    public static void CheckDates(NPCData resident)
    {
        // No ticket buys a second date, so she asks again when they next talk
        if (resident.scheduledForDating_SecondDate && GameData.DAY == (int)dayEnum.Monday) resident.secondDateAnswer = 0;
        Check(ref resident.scheduledForDating, ref resident.scheduledForDatingNextWeek, MissedDate, "tX_datingBrokePromise");
        Check(ref resident.scheduledForDating_SecondDate, ref resident.scheduledForDatingNextWeek_SecondDate,
            MissedLongDate, "tX_datingBrokePromise");
        Check(ref resident.scheduledForHoneymoon, ref resident.scheduledForHoneymoonNextWeek, MissedLongDate, "tX_honeymoonBrokePromise");

        // The flags come by ref so that one body serves the three pairs; they must stay fields,
        // since an ordinary property cannot be passed so.
        void Check(ref bool thisWeek, ref bool nextWeek, int penalty, string regret)
        {
            // A flag still set on Monday belongs to the week just over. While the wife is missing
            // it stays set and costs nothing.
            if (thisWeek && GameData.DAY == (int)dayEnum.Monday && !IsWifeMissing)
            {
                // Clearing nextWeek too keeps the last step from raising thisWeek again at once.
                thisWeek = nextWeek = false;
                Disappoint(resident, penalty);
                Remark.Think(regret, resident.GetName, followUp: new noticePacket($"{resident.GetName} - {penalty}"));
            }
            // No weekday is tested here, so the time of the call decides when next week becomes
            // this week.
            if (nextWeek) (thisWeek, nextWeek) = (true, false);
        }
    }

    /// Takes friendship away, but no heart.
    public static void Disappoint(NPCData resident, int penalty)
    {
        // The floor is one point above the threshold of the level before. At level 2 with
        // m_requiredXP[1] at 100, 110 points less 30 would be 80, but 101 remain. At level 0 the
        // floor is 0.
        var least = resident.relationshipLevel > 0 ? GameData.m_requiredXP[resident.relationshipLevel - 1] + 1 : 0;
        resident.relationshipXp = Math.Max(resident.relationshipXp - penalty, least);
    }

    /// On Sunday mornings.
    public static void RemindOfDates()
    {
        if (GameData.DAY != (int)dayEnum.Sunday || IsWifeMissing) return;
        // Null residents drop out through OfType. Each partner gets one reminder at most: first
        // date, then second date, then honeymoon; the two dates count only while unmarried.
        foreach (var partner in GameData.m_bachelorettes.Select(NPCDataLibrary.getCharacterFromIndex).OfType<NPCData>())
            if (GameData.MARRIED < 1 && partner.scheduledForDating)
                Remark.Think(partner.alias switch
                {
                    NPCAlias.Asih => "tX_haveADate_Asih",
                    NPCAlias.Imas => "tX_haveADate_Imas",
                    _ => "tX_haveADate",
                }, partner.GetName);
            else if (GameData.MARRIED < 1 && partner.scheduledForDating_SecondDate)
                Remark.Think(partner.alias == NPCAlias.Asih ? "tX_haveASecondDate_Asih" : "tX_haveASecondDate",
                    partner.GetName, SecondDatePlace(partner));
            else if (partner.scheduledForHoneymoon)
                Remark.Think("tX_haveAHoneymoon", partner.GetName, partner.GetName);
    }

    private static string SecondDatePlace(NPCData partner)
    {
        // The owner's title is looked up by the partner's wife index and leads to the cutscene,
        // whose scene names the place.
        var title = GameData.secondDateEventOwner[(int)partner.alias.ToWife()].ToString();
        return TextDisplayHelper.DisplaySceneName($"{CutsceneLibrary.GetCustsceneFromList(title)?.scene}");
    }

    /// Two of those whom the player has dated twice have met each other.
    public static void FindOutSecondDates()
    {
        if (GameData.MARRIED == 0 && CutsceneManager.isAnySecondDateCheating())
            Remark.Think("tX_gotSomethingWeird", followUp: "DATE_CHEATING_BUSTED");
    }
}
