namespace CoreGame;

/// <summary>Parts of the day; schedules also use the last two.</summary>
public enum dayPart
{
    morning, day, afternoon, night, midnight, none, any,
}

public enum dayEnum
{
    Monday, Tuesday, Wednesday, Thursday, Friday, Saturday, Sunday,
}

public enum DayOption
{
    Any = -1, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday, Sunday,
}

/// <summary>Hours count on past midnight, as the game clock does.</summary>
public enum hourEnum
{
    six = 6, seven, eight, nine, ten, eleven, twelve, thirteen, fourteen, fifteen, sixteen, seventeen, eightteen, nineteen,
    twenty, twentyOne, twentyTwo, twentyThree, zero, one, two,
}

public enum minuteEnum
{
    oClock = 0, fifteen = 15, thirty = 30, fourtyFive = 45,
}

/// <summary>The holidays that have an event of their own.</summary>
public enum BigEventTypeName
{
    None = -1, Christmas, EidFitr, EidAdha, Valentine, LunarNewYear, Ramadhan, Easter, AscensionDay, IndependenceDay,
}
