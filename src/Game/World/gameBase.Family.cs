/*
 * Tracks what the wife and child miss while they travel with the player, through flags and
 * counters in GameData. Absences in the day and afternoon parts lower the wife's income, late
 * travel marks either of them for a complaint, and a child who is old enough is marked as skipping
 * school. Marking and complaining are separate steps: a status flag waits until
 * IsWhereFamilyComplains holds, and a notice flag then stops the same line from being queued
 * again.
 */
namespace CoreGame;

/// What a journey means for the wife's business and the child's school.
public sealed partial class gameBase
{
    private const int SchoolBegins = 8 * 60, SchoolEnds = 15 * 60, LateEvening = 22 * 60;

    private const float SchoolQuestsEvery = 5;
    private double schoolQuestsAt;

    private static bool WifeIsAlong => GameData.BRING_FAMILY[0] >= 1;
    private static bool ChildIsAlong => GameData.BRING_FAMILY[1] >= 1;
    private bool IsWhereFamilyComplains => GetSceneName() is "bojongLima_rumahOrangtua" or "outdoor_kampus"
        && PopUpObject is null or { type: menuType.nonTimeStopping } && _blackscreenPhase == blackScreenPhase.none;

    /// Each working part of a day that the wife is away costs half of that day's income.
    private void checkWifeBusinessIncome()
    {
        if (!isOutsideTirovan || !GameData.WIFEROOM_COMPLETE || GameData.DAY > (int)dayEnum.Friday || !WifeIsAlong) return;
        // Slot 0 stands for the day part and slot 1 for the afternoon. A call that sets neither
        // returns before the income is touched.
        var away = GameData.WIFE_BUSINESS_LEAVE_WORK;
        // Lets the afternoon check make up for a missed one: if she left in the morning or day
        // part and slot 0 is still empty, both slots are set together.
        var wasAwayAtNoon = GameData.WIFE_BUSINESS_START_LEAVE_DAYPART is (int)dayPart.morning or (int)dayPart.day;
        if (GameData.daypart == dayPart.day && away[0] == 0) away[0] = 1;
        else if (GameData.daypart == dayPart.afternoon && wasAwayAtNoon && away[0] == 0) (away[0], away[1]) = (1, 1);
        else if (GameData.daypart == dayPart.afternoon && away[1] == 0) away[1] = 1;
        else return;
        CutWifeBusinessIncome();
    }

    /// Today's income, less what her absences so far have cost.
    public static void CutWifeBusinessIncome()
    {
        var away = GameData.WIFE_BUSINESS_LEAVE_WORK;
        var full = GameData.WifeRoomIncomeBase[(wifeBusinessRoom)GameData.WIFEROOM_TYPE][GameData.WIFEROOM_LEVEL];
        // Starts from the full income, so a repeated call does not cut twice. Half is rounded up:
        // 101 becomes 50 after one absence, and after two 101 - 102 is raised to 0.
        GameData.WIFE_BUSINESS_INCOME[GameData.DAY] = Math.Max(0, full - (full + 1) / 2 * (away[0] + away[1]));
    }

    private void checkTravellingLate_WifeChild()
    {
        if (!isOutsideTirovan || GameData.MARRIED != 1) return;
        // Only adds marks, so one set on an earlier night stays even if she is not along now.
        GameData.WIFE_LATE_COMPLAIN_STATUS |= WifeIsAlong;
        GameData.CHILD_LATE_COMPLAIN_STATUS |= ChildIsAlong;
    }

    private void CheckSchoolQuests()
    {
        if (App.Time.Seconds < schoolQuestsAt) return;
        schoolQuestsAt = App.Time.Seconds + SchoolQuestsEvery;
        QuestManager.checkChildSchoolQuestTimeOutAndScore();
    }

    private void CheckSchool()
    {
        if (isOutsideTirovan && GameData.MARRIED == 1 && ChildIsAlong && GameData.CHILD_GROWTHLEVEL >= GameData.ChildbigLevel
            && GameData.CHILD_SCHOOL_STATUS && GameData.currentTime is >= SchoolBegins and <= SchoolEnds
            && GameData.DAY <= (int)dayEnum.Friday)
            GameData.CHILD_SKIPPING_SCHOOL_STATUS = true;
        if (!GameData.CHILD_SKIPPING_SCHOOL_STATUS || GameData.CHILD_SKIPPING_SCHOOL_NOTICE || !IsWhereFamilyComplains) return;
        GameData.CHILD_SKIPPING_SCHOOL_NOTICE = true;
        QueueLines(Line(portraitOption.PlayerChild, expressionOption.Sad, TextLibrary.showText("tX_child_notGoingToSchool"),
            GameData.BABY_NAME + " "));
    }

    private void CheckLateReturn()
    {
        var wifeComplains = GameData.WIFE_LATE_COMPLAIN_STATUS && !GameData.WIFE_LATE_COMPLAIN_NOTICE;
        var childComplains = GameData.CHILD_LATE_COMPLAIN_STATUS && !GameData.CHILD_LATE_COMPLAIN_NOTICE;
        // The clock runs on past 1440 after midnight, so 00:30 is 1470 and still counts as late
        // evening.
        if ((!wifeComplains && !childComplains) || GameData.currentTime < LateEvening || !IsWhereFamilyComplains) return;
        GameData.WIFE_LATE_COMPLAIN_NOTICE |= wifeComplains;
        GameData.CHILD_LATE_COMPLAIN_NOTICE |= childComplains;
        var wife = Line(portraitOption.Anonim, expressionOption.Sad,
            TextLibrary.showText("tX_wife_complain_backLate", $"{(NPCAlias)GameData.WIFE_ID}"));
        var child = Line(portraitOption.Anonim, expressionOption.Sad, TextLibrary.showText("tX_wife_child_backLate", GameData.BABY_NAME));
        QueueLines(wifeComplains && childComplains ? [wife, child] : wifeComplains ? [wife] : [child]);
    }
}
