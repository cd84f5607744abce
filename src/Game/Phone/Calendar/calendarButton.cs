/*
 * Draws one day as a card and keeps that day's events for the menu that lists them. The
 * constructor reads the events once and builds the labels and signs from them, while Paint adds
 * the coloured band and today's circle. A click does not mark the card by itself: it passes the
 * card to selectDate, and the menu decides which one is chosen.
 */
namespace CoreGame;

/// <summary>A leaf of the calendar: the day, and small signs for what it brings.</summary>
public sealed class calendarButton : CardButton
{
    private const float Band = 56;
    private readonly Color colour;

    public calendarButton(dayEnum day, Action<calendarButton> selectDate) : base(new(158, 214))
    {
        (Name, Day, eventsThisDay) = (day.ToString(), day, [.. CalendarEvent.On(day)]);
        // Saturday and Sunday count as the weekend. A day that is over is grey even then, because
        // isPast is tested first.
        var isWeekend = day > dayEnum.Friday;
        var isPast = (int)day < GameData.DAY;
        colour = Palette.Get(isPast ? "stone3" : isWeekend ? "rose2" : "indigo2");
        Add(new Label(TextDisplayHelper.showDayName((int)day, true), Style.Title with { Size = 32, SmallestSize = 22 })
        {
            Size = new(Size.X - 16, 46), Position = new(0, (Size.Y - Band) / 2),
        });
        Add(new Label($"{(int)day + 1}", Style.Name.Centered with { Size = 68, LineHeight = 1 })
        {
            Position = new(0, 4), Color = IsToday ? Style.White : isPast ? Style.Faint : isWeekend ? Style.Loss : null,
        });
        var signs = Add(new Row(4) { Position = new(0, -72) });
        // One sign stands for each kind, so two birthdays show a single gift. Closed places get no
        // sign and appear just in the list below. Who is removed so that the small sign is the
        // kind's icon and not a face.
        foreach (var sign in eventsThisDay.Where(one => one.Kind != CalendarEvent.Kinds.Closed).DistinctBy(one => one.Kind))
            signs.Add(new Image((sign with { Who = null }).Icon) { Name = sign.Kind.ToString(), Size = new(42) });
        Clicked += () => selectDate(this);
    }

    public dayEnum Day { get; }
    public CalendarEvent[] eventsThisDay { get; }
    public bool IsToday => (int)Day == GameData.DAY;

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        var band = (Box with { Bottom = Box.Top - Band }).Move(ContentOffset);
        painter.Fill(band, colour, 18);
        // The first fill rounds all corners by 18. This one covers the lowest 20 of the band with
        // square corners, so that just the top stays round.
        painter.Fill(band with { Top = band.Bottom + 20 }, colour);
        if (IsToday) painter.Circle(ContentOffset + new Vector2(0, 2), 42, Palette.Get("teal", 3));
    }
}
