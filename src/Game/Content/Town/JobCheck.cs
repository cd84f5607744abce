namespace CoreGame;

/// <summary>Compares a job with what the player can do, has done and owns.</summary>
public sealed record JobCheck(jobBase Job)
{
    public const int TiredAt = 10, EnergyAnHour = 10;

    public int Starts => timeTool.convertHourMinutetoTime((int)Job.hourStart, (int)Job.minuteStart);
    public int Ends => timeTool.convertHourMinutetoTime((int)Job.hourEnd, (int)Job.minuteEnd);

    public bool HasCommunication => GameData.COMMUNICATION_SKILL >= Job.communicationRequirement;
    public bool HasStrength => GameData.BODY_PHYSIC >= Job.physicalRequirement;
    public bool HasIntelligence => GameData.INTELLIGENCE >= Job.intelligenceRequirement;
    /// <summary>True when the player owns the clothes for the job. He need not wear them: they are put on when he goes to work.</summary>
    public bool HasCostume => GameData.OWNED_COSTUME[(int)Job.costumeRequirement] >= 1;

    /// <summary>The courses that jobs ask for, with the level wanted.</summary>
    public IEnumerable<(skillType Course, int Level)> Courses =>
        Job.courseRequirement.Zip(Job.courseLevelRequirement).Where(course => course.First is skillType.finance or skillType.management);

    public IEnumerable<(skillType Course, int Level)> MissingCourses => Courses.Where(course => LevelOf(course.Course) < course.Level);

    private bool HasSkills => HasCommunication && HasStrength && HasIntelligence && !MissingCourses.Any();

    /// <summary>True when the player could work there at some hour of the day.</summary>
    public bool TakesHim => IsSkilled && HasCostume;

    public bool IsSkilled => HasSkills && HasExperience;

    private bool HasExperience => Job.jobRequirement.All(JobLibrary.HasWorkedAs);

    /// <summary>The key of the line that tells the player whether he can start now and, if not, why.</summary>
    public string Verdict =>
        !HasSkills ? "tX_needIncreaseSkill"
        : !HasExperience ? "tX_haveProperJobExp"
        : !HasCostume ? "tX_needProperClothing"
        : GameData.currentTime < Starts ? "tX_workHourNotStarted"
        : GameData.currentTime >= Ends ? "tX_workHourEnded"
        : GameData.energy <= TiredAt ? "tX_tooTiredWork2"
        : "tX_readyToWork";

    public bool CanStart => Verdict == "tX_readyToWork";
    /// <summary>True when the player would be taken now, even if he is too tired to start.</summary>
    public bool IsOpen => Verdict is "tX_readyToWork" or "tX_tooTiredWork2";

    /// <summary>What the player can still earn in this job today, before it closes or he is too tired.</summary>
    public int PayToday => Job.paymentPerHour * Math.Min(
        (Ends - Math.Max(Starts, GameData.currentTime)) / 60, (GameData.energy - TiredAt) / EnergyAnHour);

    public static int LevelOf(skillType course) => course == skillType.finance ? GameData.FINANCE_SKILL : GameData.MANAGEMENT_SKILL;
}
