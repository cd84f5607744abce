namespace CoreGame;

/// <summary>Begins and ends the links between mentors and students. Both players store the link, and it is valid only while it is active on
/// both sides. The student stores it first, then the mentor. A player who finds that the other side has ended it ends his own side
/// too.</summary>
public static class Mentorship
{
    public const int MaxMentor = 10, MaxStudent = 20, MaxActiveStudents = 3;
    private const int CodeLength = 8;
    private const string NoAnswer = "tX_noInternetReferral";
    /// <summary>Written together, so that nobody becomes his own student's student.</summary>
    private static readonly string[] bothSides = [nameof(UserReferalColletion.ListMentor), nameof(UserReferalColletion.ListStudent)];

    private static UserReferalColletion Own => ReferalManager.UserReferal!;

    /// <summary>Gives the player the name that others see and, the first time,
    /// the code by which they find him. False without an answer.</summary>
    public static async Task<bool> Introduce(string name, CancellationToken cancel)
    {
        if (await GenerateCodeReferal().WaitAsync(cancel) is not { } code) return false;
        return (await ReferalManager.Change(own =>
        {
            own.PlayerName = name;
            if (own.CodeReferal.Length == 0) own.CodeReferal = code;
            return [nameof(own.PlayerName), nameof(own.CodeReferal)];
        }, cancel)).Success;
    }

    /// <summary>Why the player cannot join the mentor with this code, as a text key; null when his own document allows it.</summary>
    public static string? RefusalOf(string code) =>
        code.Length == 0 ? "tX_codeMustNotNull"
        : Own.MentorOf(code) != null ? "tX_mentorHasToBeNew"
        : Own.Student(code) != null ? "tX_mentorHasBecomeStudent"
        : code == Own.CodeReferal ? "tX_mentorMustbeOther"
        : Own.ListMentor.Count >= MaxMentor ? "tX_MaxMentor"
        : null;

    /// <summary>Makes the player a student of the mentor with this code. Returns null, or the reason why not, as a text key.</summary>
    public static async Task<string?> Join(string code, CancellationToken cancel)
    {
        if (RefusalOf(code) is { } refusal) return refusal;
        var found = await UserReferalInitialize.Get(code).WaitAsync(cancel);
        if (found.Exception != null) return NoAnswer;
        if ((found.Data == null ? "tX_noMentorFound" : RefusalOf(found.Data)) is { } reason) return reason;
        var noted = await ReferalManager.Change(own =>
        {
            if (own.MentorOf(code) is { Status: true }) return [];
            if (own.Mentor != null || own.MentorOf(code) != null || own.Student(code) != null) return null;
            own.ListMentor.Add(new() { CodeReferal = code, Status = true });
            return bothSides;
        }, cancel);
        if (!noted.Success) return noted.Exception != null ? NoAnswer : "tX_mentorHasToBeNew";
        return await Enter(code, cancel);
    }

    /// <summary>Leaves the mentor. The experience with him is given up. False without an answer.</summary>
    public static async Task<bool> Leave(CancellationToken cancel)
    {
        if (Own.Mentor is not { CodeReferal: var code }) return true;
        if (!(await EndWithMentor(code, isOwnWish: true, cancel)).Success) return false;
        // Ends the mentor's side too, so that he can take another student at once. If this fails, his own game does it later
        await UserReferalInitialize.Change(code, "", mentor =>
        {
            if (mentor.Student(Own.CodeReferal) is not { Status: true } link) return [];
            link.End(Own.PlayerProgress);
            return [nameof(mentor.ListStudent)];
        }, cancel);
        return true;
    }

    internal static async Task<bool> EndWithStudents(string[] codes, CancellationToken cancel) => (await ReferalManager.Change(own =>
    {
        foreach (var student in own.Students.Where(student => codes.Contains(student.CodeReferal)))
            student.End(ReferalManager.Met(student.CodeReferal)?.PlayerProgress);
        return [nameof(own.ListStudent)];
    }, cancel)).Success;

    internal static async Task<NetworkResult> EndWithMentor(string code, bool isOwnWish, CancellationToken cancel)
    {
        var ended = await ReferalManager.Change(own =>
        {
            if (own.Mentor?.CodeReferal != code) return [];
            own.EndWithMentor(isOwnWish);
            return [nameof(own.ListMentor), nameof(own.MentorXP), nameof(own.ListMentorRewardStatus)];
        }, cancel);
        if (ended.Success) ClaimBook.Drop(claim => claim.Kind == ClaimKind.Quest && claim.Code == code);
        return ended;
    }

    /// <summary>Removes a request that the mentor has not accepted, so that the player can ask him again.</summary>
    internal static async Task<NetworkResult> Withdraw(string code, CancellationToken cancel) => await ReferalManager.Change(own =>
        own.ListMentor.RemoveAll(mentor => mentor.CodeReferal == code) == 0 ? [] : [nameof(own.ListMentor)], cancel);

    /// <summary>Stores the link on the mentor's side. Without an answer, the player's side stays, and `ReferalManager.Refresh` later finds
    /// out whether the mentor's was stored.</summary>
    private static async Task<string?> Enter(string code, CancellationToken cancel)
    {
        string? refusal = "tX_noMentorFound";
        var entered = await UserReferalInitialize.Change(code, "", mentor =>
        {
            if (mentor.Student(Own.CodeReferal) is { Status: true }) return [];
            // If two players ask each other at the same moment, one of them is accepted; without this rule both would be refused
            var givesWay = string.CompareOrdinal(Own.CodeReferal, code) > 0;
            if ((refusal = RefusalOf(mentor, givesWay)) != null) return null;
            mentor.ListStudent.Add(new() { CodeReferal = Own.CodeReferal, Status = true, Rewards = [] });
            return bothSides;
        }, cancel);
        if (entered.Success) return null;
        if (entered.Exception != null) return NoAnswer;
        await Withdraw(code, cancel);
        return refusal;
    }

    private static string? RefusalOf(UserReferalColletion mentor, bool givesWay = true) =>
        mentor.Student(Own.CodeReferal) != null || (givesWay && mentor.MentorOf(Own.CodeReferal) is { Status: true })
            ? "tX_playerHasBecomeStudentInMentorList"
            : mentor.ListStudent.Count >= MaxStudent || mentor.Students.Count() >= MaxActiveStudents ? "tX_mentorHasFullStudent"
            : null;

    /// <summary>A new code that no other player has; null without an answer.</summary>
    private static async Task<string?> GenerateCodeReferal()
    {
        while (true)
        {
            var code = $"{Guid.NewGuid()}"[..CodeLength];
            var found = await UserReferalInitialize.Get(code);
            if (found.Exception != null) return null;
            if (found.Data == null) return code;
        }
    }
}
