namespace CoreGame;

/// <summary>The jobs of the town, in the order of `jobType`.</summary>
public sealed class JobLibrary : ContentLibrary
{
    private readonly Dictionary<popupName, List<jobBase>> boards = [];

    private JobLibrary() { }

    public static JobLibrary instance { get; } = new();

    public jobBase[] ReferenceJobList { get; private set; } = [];

    /// <summary>The jobs that hang on a notice board, which is one of the popups `jobselect1` to `jobselect5`.</summary>
    public IReadOnlyList<jobBase> OnBoard(popupName board) => boards.GetValueOrDefault(board) ?? [];

    public popupName BoardOf(jobBase job) => boards.First(board => board.Value.Contains(job)).Key;

    /// <summary>The scene in which the job's notice board hangs.</summary>
    public sceneName PlaceOf(jobBase job) => WaypointLibrary.PlaceOf(BoardOf(job));

    /// <summary>The jobs on the boards in the streets. The bank and the chain choose their people themselves.</summary>
    public IEnumerable<jobBase> InTheStreets =>
        ReferenceJobList.Where(job => BoardOf(job) is not (popupName.jobselect4 or popupName.jobselect5));

    /// <summary>The best paid job in the streets that the player has the skills for; null unless it pays more than any job he has
    /// had. He may still need the clothes.</summary>
    public jobBase? BetterJob => InTheStreets.Where(job => new JobCheck(job).IsSkilled).MaxBy(job => job.paymentPerHour) is { } best
        && ReferenceJobList.Where(job => HasWorkedAs(job.jobName)).Max(job => (int?)job.paymentPerHour) < best.paymentPerHour ? best : null;

    public static bool HasWorkedAs(jobType job) => GameData.JOB_EXPERIENCE_DATA[(int)job] >= 1;

    protected override void Load()
    {
        boards.Clear();
        ReferenceJobList = [.. ContentFile.Read("town/jobs.json", Job).OrderBy(job => job.index)];
    }

    private jobBase Job(ContentRecord record)
    {
        record.Needs("jobName", "paymentPerHour");
        var (starts, ends) = (record.Time("starts"), record.Time("ends"));
        var job = new jobBase
        {
            jobName = record.One("jobName", jobType.None),
            paymentPerHour = record.Number("paymentPerHour"),
            animation = "work_" + record.Name,
            hourStart = starts.Hour,
            minuteStart = starts.Minute,
            hourEnd = ends.Hour,
            minuteEnd = ends.Minute,
            intelligenceRequirement = record.Number("intelligenceRequirement"),
            communicationRequirement = record.Number("communicationRequirement"),
            physicalRequirement = record.Number("physicalRequirement"),
            costumeRequirement = record.One<costume>("costumeRequirement"),
            jobRequirement = record.Many<jobType>("jobRequirement"),
        };
        job.index = (int)job.jobName;
        var (courses, levels) = (record.Many<skillType>("courseRequirement"), record.Numbers("courseLevelRequirement"));
        if (courses.Length != levels.Length) record.Complain("courseLevelRequirement", "every course needs its level");
        else if (courses.Length > 0) (job.courseRequirement, job.courseLevelRequirement) = (courses, levels);

        var board = record.One("board", popupName.jobselect1);
        if (!boards.TryGetValue(board, out var jobs)) boards[board] = jobs = [];
        jobs.Add(job);
        return job;
    }
}
