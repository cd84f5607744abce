namespace CoreGame;

/// <summary>A job of the job lists: hours, pay and what it asks for.</summary>
public sealed class jobBase
{
    public int index;
    public jobType jobName;
    public int paymentPerHour = 10;
    public string animation = "";
    public hourEnum hourStart = hourEnum.six;
    public minuteEnum minuteStart;
    public hourEnum hourEnd = hourEnum.twentyOne;
    public minuteEnum minuteEnd;

    public int intelligenceRequirement;
    public int communicationRequirement;
    public int physicalRequirement;
    public costume costumeRequirement;
    /// <summary>The jobs that the player must have done before.</summary>
    public jobType[] jobRequirement = [];
    /// <summary>The courses that the job asks for, and then the level of each.</summary>
    public skillType[] courseRequirement = [skillType.none];
    public int[] courseLevelRequirement = [0];
}
