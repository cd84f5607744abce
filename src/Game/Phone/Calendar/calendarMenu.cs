/*
 * Lays out the week as a row of seven cards with the chosen day's events below it. Start builds
 * the heading, the legend and the cards, and then selects today. A click on a card goes through
 * selectDate, which adds a sound and a fade around selectButton; that method marks the card and
 * rebuilds the list from the events stored in it. The cards are not built again while the menu is
 * open, so their events are those of the moment it started.
 */
namespace CoreGame;

/// <summary>The days of this week, which is also the month, with payments, birthdays, special events and closed places.</summary>
[Popup(popupName.hapeCalendar)]
public sealed class calendarMenu() : hapeMenuBase(new(TextLibrary.showText("tX_calendarTitle")))
{
    /// <summary>
    /// These icons have to match those that CalendarEvent.Icon gives for money, special events and
    /// birthdays, or the legend would explain the wrong signs.
    /// </summary>
    private static readonly (string Icon, string Text)[] legend =
        [("coin", "tX_moneyEvent"), ("heart", "tX_otherEvent"), ("gift", "tX_calendarBirthday")];
    private readonly Row days = new(12) { Position = new(0, 196) };
    private readonly ScrollList events = new(gap: 8) { Name = "events", Size = new(1210, 384), Position = new(15, -184) };
    private readonly Label dayText = new("", Style.Name with { MaxLines = 1 }) { Size = new(1170, 52), Position = new(0, 44) };

    public override void Start()
    {
        base.Start();
        var (page, year) = (frame.Page, timeTool.getTirovanYear(GameData.CURRENT_WEEK, true));
        var month = Written.Heading(TextDisplayHelper.showMonthName(CalendarEvent.Month, false));
        page.Add(new Label($"{month} {year}", Style.Name with { MaxLines = 1 })
        {
            Size = new(420, 56), Position = new(-375, 346), Color = Style.Loss,
        });
        var signs = page.Add(new Row(10));
        foreach (var (icon, key) in legend)
        {
            signs.Add(new Image(Icons.Get(icon)) { Size = new(52, 34) });
            signs.Add(new Label(TextLibrary.showText(key), Style.Note.Centered));
        }
        // The row must be arranged before the next line uses its width to put its right end 6 from
        // the page's edge.
        signs.Arrange();
        signs.Position = new((page.Size.X - signs.Size.X) / 2 - 6, 346);
        foreach (var part in (Widget[])[days, dayText, events]) page.Add(part);
        for (var day = dayEnum.Monday; day <= dayEnum.Sunday; day++) days.Add(new calendarButton(day, selectDate));
        // The cards were added from Monday to Sunday, so today's number serves as the index.
        // Calling selectButton directly opens the calendar without the click sound and the fade.
        selectButton((calendarButton)days.Children[GameData.DAY]);
    }

    private void selectDate(calendarButton day)
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        selectButton(day);
        App.Tweens.Run(events, 0, 1, 0.2f, share => events.Opacity = share);
    }

    private void selectButton(calendarButton chosen)
    {
        foreach (var day in days.Children.Cast<calendarButton>()) day.Chosen = day == chosen;
        var name = TextDisplayHelper.showDayName((int)chosen.Day, false);
        dayText.Text = chosen.IsToday ? TextLibrary.showText("tX_calendarToday", name) : Written.Heading(name);
        events.Clear();
        foreach (var one in chosen.eventsThisDay) AddLine(one.Icon, one.Text);
        // The test covers closed places too: a day with nothing but a closed shop has no sign on
        // its card, yet it lists that shop and not the sun.
        if (chosen.eventsThisDay.Length == 0) AddLine(Icons.Get("sun"), TextLibrary.showText("tX_calendarNothing"));
        events.ScrollTo(0, atOnce: true);
    }

    private void AddLine(Picture icon, string text)
    {
        // The label is made first because its wrapped text decides the height of the line. Text 80
        // high gives 80 + 22 = 102, while text 37 high would give 59 and is raised to 68, which
        // leaves room for the icon of 52.
        var label = new Label(text, Style.Text with { Size = 32, LineHeight = 1.15f }) { Size = new(1050, 0), Position = new(40, 2) };
        var line = events.Add(new Sheet { Size = new(events.RowWidth, Math.Max(68, MathF.Ceiling(label.Layout.Size.Y) + 22)) });
        line.Add(new Image(icon) { Size = new(52), Position = new(-540, 2) });
        line.Add(label);
    }
}
