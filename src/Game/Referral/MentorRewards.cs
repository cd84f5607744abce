namespace CoreGame;

/// <summary>Takes the rewards of mentors and students. The service notes a reward first, and then the player gets it.</summary>
public static class MentorRewards
{
    private static UserReferalColletion Own => ReferalManager.UserReferal!;
    private static RewardReferalColletion Table => ReferalManager.RewardReferal!;

    /// <summary>The number of milestones that have a reward.</summary>
    public static int MilestoneCount => Math.Min(Table.NormalReward.Count, UserReferalColletion.Milestones);
    public static int LevelCount => Math.Min(Table.MentorXPReward.Count, GameData.MentorMaxLevel);

    public static List<RewardItem> Of(Claim claim) => claim.Kind switch
    {
        ClaimKind.Milestone => RewardReferalColletion.Of(Table.NormalReward, claim.Place),
        ClaimKind.Special => RewardReferalColletion.Of(Table.SpecialReward, 0),
        ClaimKind.Level => RewardReferalColletion.Of(Table.MentorXPReward, claim.Place),
        _ => [],
    };

    public static bool IsTaken(Claim claim) => claim.IsTakenIn(Own);

    /// <summary>True when the player has earned the reward.</summary>
    public static bool IsEarned(Claim claim) => claim.Kind switch
    {
        _ when claim.EndedLink(Own) is { } link => link.Earned![claim.Place],
        ClaimKind.Milestone => ReferalManager.Met(claim.Code)?.PlayerProgress[claim.Place] == true,
        ClaimKind.Special => Own.ListStudent.Count(HasReachedAll) >= Mentorship.MaxActiveStudents,
        ClaimKind.Level => Own.Mentor?.CodeReferal == claim.Code && MentorLevel.Passed(Own.MentorXP) > claim.Place,
        _ => true,
    };

    /// <summary>True when a student has reached all milestones. He still counts after he has left.</summary>
    private static bool HasReachedAll(UserReferalColletion.UserStatus student) =>
        (student.Status ? ReferalManager.Met(student.CodeReferal)?.PlayerProgress : student.Earned)?[^1] == true;

    /// <summary>Takes the rewards that the player had earned with mentors and students who are gone, because no page shows them any
    /// more.</summary>
    public static async Task<List<RewardItem>> TakeRest(CancellationToken cancel)
    {
        var claims =
            from kind in (ClaimKind[])[ClaimKind.Milestone, ClaimKind.Level]
            from link in kind == ClaimKind.Level ? Own.ListMentor : Own.ListStudent
            from place in Enumerable.Range(0, kind == ClaimKind.Level ? LevelCount : MilestoneCount)
            let claim = new Claim(kind, link.CodeReferal, place)
            where claim.EndedLink(Own) != null && IsEarned(claim) && !IsTaken(claim)
            select claim;
        var rewards = new List<RewardItem>();
        foreach (var claim in claims.ToArray())
            if (Of(claim) is var reward && await Take(claim, reward, cancel) == Taking.Done) rewards.AddRange(reward);
        return rewards;
    }

    /// <summary>Takes a reward. A player who closes the popup before the answer comes gets nothing, and can take it later.</summary>
    public static async Task<Taking> Take(Claim claim, List<RewardItem> reward, CancellationToken cancel)
    {
        if (reward.Count == 0 || !IsEarned(claim)) return Taking.Refused;
        var noted = await ReferalManager.Change(own =>
        {
            if (claim.IsTakenIn(own) || claim.Mark(own, isTaken: true) is not { } member) return null;
            ClaimBook.Add(claim);
            return [member];
        }, cancel);
        if (!noted.Success) return noted.Exception != null ? Taking.NoAnswer : Taking.Refused;
        ClaimBook.Pay(claim);
        foreach (var line in reward) RewardPayment.Pay(line, line.itemAmmount);
        return Taking.Done;
    }
}

/// <summary>`Refused` means that the reward was taken or lost in the meantime.</summary>
public enum Taking { Done, Refused, NoAnswer }
