namespace CoreGame;

/// <summary>What a journey means for the wife's business and the child's school, and what both say about it.</summary>
internal sealed class FamilyOutings(gameBase stage)
{
    private const int SchoolBegins = 8 * 60, SchoolEnds = 15 * 60, LateEvening = 22 * 60;
    private const float SchoolQuestsEvery = 5;
    private double schoolQuestsAt;

    private bool IsWhereFamilyComplains => stage.GetSceneName() is "bojongLima_rumahOrangtua" or "outdoor_kampus"
        && stage is { gameIsReady: true, IsAtRest: true, PopUpObject: null or { type: menuType.nonTimeStopping } };

    /// <summary>Reduces today's income of the wife's business by what her absences have cost. Without power there is no income.</summary>
    public static void CutWifeBusinessIncome()
    {
        var away = GameData.WIFE_BUSINESS_LEAVE_WORK;
        var full = WifeShop.IncomeNow;
        ref var today = ref GameData.WIFE_BUSINESS_INCOME[GameData.DAY];
        today = Math.Clamp(full - (full + 1) / 2 * (away[0] + away[1]), 0, today);
    }

    /// <summary>Each working part of a day that the wife is away costs half of that day's income.</summary>
    public void checkWifeBusinessIncome()
    {
        if (!stage.isOutsideTirovan || !GameData.WifeIsAlong || !WifeShop.IsOpen) return;
        var away = GameData.WIFE_BUSINESS_LEAVE_WORK;
        var wasAwayAtNoon = GameData.WIFE_BUSINESS_START_LEAVE_DAYPART is (int)dayPart.morning or (int)dayPart.day;
        if (GameData.daypart == dayPart.day && away[0] == 0) away[0] = 1;
        else if (GameData.daypart == dayPart.afternoon && wasAwayAtNoon && away[0] == 0) (away[0], away[1]) = (1, 1);
        else if (GameData.daypart == dayPart.afternoon && away[1] == 0) away[1] = 1;
        else return;
        CutWifeBusinessIncome();
    }

    public void checkTravellingLate_WifeChild()
    {
        if (!stage.isOutsideTirovan || GameData.MARRIED != 1) return;
        GameData.WIFE_LATE_COMPLAIN_STATUS |= GameData.WifeIsAlong;
        GameData.CHILD_LATE_COMPLAIN_STATUS |= GameData.ChildIsAlong;
    }

    /// <summary>Checks now and then whether a school quest of the child has run out.</summary>
    public void CheckSchoolQuests()
    {
        if (App.Time.Seconds < schoolQuestsAt) return;
        schoolQuestsAt = App.Time.Seconds + SchoolQuestsEvery;
        QuestManager.checkChildSchoolQuestTimeOutAndScore();
    }

    public void Complain()
    {
        MissSchool();
        ComeBackLate();
    }

    /// <summary>True when the child still has lessons today after this time.</summary>
    public static bool HasSchoolAfter(int time) => GameData.CHILD_GROWTHLEVEL >= GameData.ChildbigLevel && GameData.CHILD_SCHOOL_STATUS
        && GameData.DAY <= (int)dayEnum.Friday && time <= SchoolEnds;

    private void MissSchool()
    {
        if (stage.isOutsideTirovan && GameData.MARRIED == 1 && GameData.ChildIsAlong
            && GameData.currentTime >= SchoolBegins && HasSchoolAfter(GameData.currentTime))
            GameData.CHILD_SKIPPING_SCHOOL_STATUS = true;
        if (!GameData.CHILD_SKIPPING_SCHOOL_STATUS || GameData.CHILD_SKIPPING_SCHOOL_NOTICE || !IsWhereFamilyComplains) return;
        GameData.CHILD_SKIPPING_SCHOOL_NOTICE = true;
        Say(Dialogue.Of(portraitOption.PlayerChild, TextLibrary.showText("tX_child_notGoingToSchool"), expressionOption.Sad));
    }

    private void ComeBackLate()
    {
        var wifeComplains = GameData.WIFE_LATE_COMPLAIN_STATUS && !GameData.WIFE_LATE_COMPLAIN_NOTICE;
        var childComplains = GameData.CHILD_LATE_COMPLAIN_STATUS && !GameData.CHILD_LATE_COMPLAIN_NOTICE;
        if ((!wifeComplains && !childComplains) || GameData.currentTime < LateEvening || !IsWhereFamilyComplains) return;
        GameData.WIFE_LATE_COMPLAIN_NOTICE |= wifeComplains;
        GameData.CHILD_LATE_COMPLAIN_NOTICE |= childComplains;
        var wife = Dialogue.Of(portraitOption.Anonim,
            TextLibrary.showText("tX_wife_complain_backLate", $"{GameData.Wife}"), expressionOption.Sad);
        var child = Dialogue.Of(portraitOption.Anonim,
            TextLibrary.showText("tX_wife_child_backLate", GameData.BABY_NAME), expressionOption.Sad);
        Say(wifeComplains && childComplains ? [wife, child] : wifeComplains ? [wife] : [child]);
    }

    /// <summary>Opens the talk at once and not through the queue, because the words are only true in this scene.</summary>
    private void Say(params Dialogue[] lines) => ConversationPacket.Of(lines, null).instantiatePopup(stage);
}
