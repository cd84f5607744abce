/*
 * Holds opening times as plain data; by default from six to twenty-one, with no closed days
 * listed.
 */
namespace CoreGame;

/// <summary>When a place is open.</summary>
public sealed class buildingSchedule
{
    public sceneName scene;
    public hourEnum openingHour = hourEnum.six;
    public minuteEnum openingMinute;
    public hourEnum closingHour = hourEnum.twentyOne;
    public minuteEnum closingMinute;
    public dayEnum[] notOpenOnDay = [];
    public specialConditionEnum specialCondition;
}
