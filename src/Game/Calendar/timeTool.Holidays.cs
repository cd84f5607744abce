using System.Globalization;

namespace CoreGame;

/// <summary>Holidays follow the real date, never the game's calendar.</summary>
public static partial class timeTool
{
    private const int Ramadan = 9;
    private const int Shawwal = 10;
    private const int DhuAlHijjah = 12;
    /// <summary>The difference between our years and those of the moon, whose year 1445 had its feasts in 2024.</summary>
    private const int FromMoonYear = 2024 - 1445;

    private static readonly HijriCalendar hijri = new() { HijriAdjustment = 0 };
    private static readonly ChineseLunisolarCalendar lunisolar = new();

    /// <summary>True in the weeks around the feast, and also around Christmas, when the town is decorated anyway.</summary>
    public static bool isLunarNewYear() =>
        On(today => IsWithin(today, LunarNewYear(today), -16, 18)
            || IsWithin(today, Christmas(today.Year), -13, 13));

    public static bool isOnXMas() =>
        On(today => IsWithin(today, Christmas(today.Year - 1), -13, 13) || IsWithin(today, Christmas(today.Year), -13, 13));

    /// <summary>True within three days of Christmas, when it is news. The decorations stay up for almost four weeks.</summary>
    public static bool IsChristmasNear() => On(today => IsNear(today, Christmas(today.Year), 3));

    public static bool isOnEidFitr() => On(today => IsNear(today, EidFitr(today), 3));

    /// <summary>True during the fast and some days after it, as long as Mang Oman's stall stays.</summary>
    public static bool isOnRamadhan() => IsFast() || isOnEidFitr();

    public static bool IsFast() => On(today => hijri.GetMonth(today) == Ramadan);

    /// <summary>True in Ramadan before sunset.</summary>
    public static bool IsFastingHour => GameData.daypart < dayPart.night && IsFast();

    public static bool isOnEidAdha() => On(today => IsWithin(today, EidAdha(today), -6, 11));

    public static bool isOnBeforeEidAdha() => On(today => IsWithin(today, EidAdha(today), -15, 0));

    /// <summary>True only on the day itself, or on the first days of an Eid, which can begin a day later in some countries.</summary>
    public static bool IsDayOf(BigEventTypeName holiday) => On(today => holiday switch
    {
        BigEventTypeName.EidFitr => IsWithin(today, EidFitr(today), 0, 3),
        BigEventTypeName.EidAdha => IsWithin(today, EidAdha(today), 0, 3),
        BigEventTypeName.Christmas => today.Date == Christmas(today.Year),
        BigEventTypeName.LunarNewYear => today.Date == LunarNewYear(today),
        BigEventTypeName.IndependenceDay => today.Date == IndependenceDay(today),
        BigEventTypeName.Valentine => today.Date == Valentine(today),
        _ => false,
    });

    /// <summary>The year under which an Eid is noted.
    /// The moon's year is shorter, so one of our years can have the same Eid twice.</summary>
    public static int YearOfEid => hijri.GetYear(RealDate.Now) + FromMoonYear;

    public static bool isOnValentine() =>
        On(today => IsNear(today, Valentine(today), 3) && !IsCelebrated(BigEventTypeName.Valentine, today));

    public static bool isOnEaster() =>
        On(today => IsNear(today, getEasterDate(today.Year), 5) && !IsCelebrated(BigEventTypeName.Easter, today));

    public static bool isOnAscensionDay() => On(today => IsWithin(today, getEasterDate(today.Year), 38, 49));

    public static bool isOnIndependenceDay() => On(today => IsWithin(today, IndependenceDay(today), -11, 3));

    /// <summary>Easter Sunday by the Gregorian rule.</summary>
    public static DateTime getEasterDate(int year)
    {
        var golden = year % 19;
        var century = year / 100;
        var moon = (century - century / 4 - (8 * century + 13) / 25 + 19 * golden + 15) % 30;
        moon -= moon / 28 * (1 - moon / 28 * (29 / (moon + 1)) * ((21 - golden) / 11));
        var weekday = (year + year / 4 + moon + 2 - century + century / 4) % 7;
        return new DateTime(year, 3, 28).AddDays(moon - weekday);
    }

    /// <summary>True when today is this holiday. The tables of the moon reach from 1901 to 2100;
    /// a clock beyond them has no holidays.</summary>
    private static bool On(Func<DateTime, bool> holiday) =>
        RealDate.IsKnown && RealDate.Now is { Year: > 1901 and <= 2100 } today && holiday(today);

    /// <summary>True from the first moment of one day to the first moment of the other. Both are counted from the feast.</summary>
    private static bool IsWithin(DateTime today, DateTime feast, int firstDay, int lastDay) =>
        today >= feast.AddDays(firstDay) && today <= feast.AddDays(lastDay);

    private static bool IsNear(DateTime today, DateTime feast, int days) => Math.Abs((today.Date - feast).Days) <= days;

    private static bool IsCelebrated(BigEventTypeName holiday, DateTime today) => GameData.BIGEVENT[(int)holiday] == today.Year;

    private static DateTime Christmas(int year) => new(year, 12, 25);
    private static DateTime Valentine(DateTime today) => new(today.Year, 2, 14);
    private static DateTime IndependenceDay(DateTime today) => new(today.Year, 8, 17);
    private static DateTime LunarNewYear(DateTime today) => lunisolar.ToDateTime(today.Year, 1, 1, 0, 0, 0, 0);
    private static DateTime EidFitr(DateTime today) => HijriDay(today, Shawwal, 1);
    private static DateTime EidAdha(DateTime today) => HijriDay(today, DhuAlHijjah, 10);
    private static DateTime HijriDay(DateTime today, int month, int day) =>
        hijri.ToDateTime(hijri.GetYear(today), month, day, 0, 0, 0, 0);
}
