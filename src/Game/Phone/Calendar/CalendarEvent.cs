/*
 * Works out from the game's state what one day of the shown week brings. On yields the events in
 * the order in which the calendar lists them: payments and the wedding, then birthdays, then a
 * plan with a partner, and closed places at the end. As On is an iterator, the state is read while
 * a caller enumerates it, and a second pass would read it again.
 */
namespace CoreGame;

/// <summary>Something that the player should know about a day of this week.</summary>
public sealed record CalendarEvent(CalendarEvent.Kinds Kind, string Text, NPCData? Who = null)
{
    public enum Kinds { Money, Special, Birthday, Closed }

    /// <summary>The month of the week that the calendar shows; in the hours after Sunday's midnight, this is still the old week.</summary>
    public static int Month => timeTool.MonthOf(GameData.CURRENT_WEEK);

    /// <summary>
    /// A known person's face wins over the sign of the kind. To get the plain sign, copy the event
    /// with Who set to null.
    /// </summary>
    public Picture Icon => Who != null ? ResidentFace.PictureOf(Who)
        : Icons.Get(Kind switch { Kinds.Money => "coin", Kinds.Special => "heart", Kinds.Birthday => "gift", _ => "lock" });

    public static IEnumerable<CalendarEvent> On(dayEnum day)
    {
        var isSunday = day == dayEnum.Sunday;
        if (isSunday && GameData.DebtOfThisWeek is > 0 and var due)
            yield return new(Kinds.Money, TextLibrary.showText("tX_sendMoneyToParent", $"{due}"));
        if (isSunday && GameData.SCHEDULED_FOR_MARRIED == 1) yield return new(Kinds.Special, TextLibrary.showText("tX_weddingDay"));
        if (day == dayEnum.Monday && GameData.KOSAN is 1 or 2) yield return new(Kinds.Money, TextLibrary.showText("tX_kosanPayment"));
        // A birth date holds the day first and then the month, and days count from 1 while the
        // enum's values start one lower: a birthday on day 3 matches the enum value 2. A resident
        // whom the player has not met is still named, but without Who, so that the gift appears
        // instead of the face.
        foreach (var resident in TownRoster.Residents.Where(one => one.birthDate[0] == (int)day + 1 && one.birthDate[1] == Month))
            yield return new(Kinds.Birthday, TextLibrary.showText("tX_calendarCharacterBirthday", resident.GetName),
                TownRoster.IsMet(resident) ? resident : null);
        if (isSunday && (Dates.ThisSunday ?? Dates.AgreedToday) is { } partner)
            yield return new(Kinds.Special, PlanWith(partner), partner);
        // All closed places share one event, and a day on which the joined text is empty gets
        // none.
        if (string.Join(", ", ClosedOn(day)) is { Length: > 0 } closed)
            yield return new(Kinds.Closed, TextLibrary.showText("tX_storeClosed", TextDisplayHelper.showDayName((int)day, false)) + closed);
    }

    /// <summary>
    /// The first matching case decides, so a honeymoon hides a date that is also planned, and a
    /// partner with neither mark is taken to have a second date.
    /// </summary>
    private static string PlanWith(NPCData partner) => partner switch
    {
        { scheduledForHoneymoon: true } => TextLibrary.showText("tX_haveHoneymoon"),
        { scheduledForDating: true } => TextLibrary.showText(partner.alias switch
        {
            NPCAlias.Asih => "tX_haveDateAsih",
            NPCAlias.Imas => "tX_haveDateImas",
            _ => "tX_haveDate",
        }),
        _ => TextLibrary.showText("tX_haveSecondDate", Dates.SecondDatePlace(partner)),
    };

    /// <summary>
    /// The campus is left out until its intro was seen, and so are places without a display name,
    /// which would leave bare commas in the joined text.
    /// </summary>
    private static IEnumerable<string> ClosedOn(dayEnum day) =>
        from place in NPCScheduleLibrary.BuildingSchedules
        where NPCScheduleLibrary.checkIsPlaceClosedThisDay(place.scene.ToString(), (int)day)
        where place.scene != sceneName.inside_kampus || GameData.HasSeen(cutsceneTitleEnum.kampusIntro)
        let name = TextDisplayHelper.DisplaySceneName(place.scene.ToString())
        where name.Length > 0
        select name;
}
