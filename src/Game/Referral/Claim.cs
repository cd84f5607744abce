using System.Text.Json.Serialization;

namespace CoreGame;

public enum ClaimKind { Milestone, Special, Level, Quest, GiftCode }

/// <summary>A reward that can be taken once. `Code` is the code of the student, the mentor or the gift. `Place` is the milestone, the
/// level, the experience before a mentor's quest, or how often the gift code was used before.</summary>
public sealed record Claim(ClaimKind Kind, string Code = "", int Place = 0)
{
    /// <summary>The service's answer about a gift code.</summary>
    public TokenResult? Gift { get; init; }
    /// <summary>The life whose saved game has the reward; null while no saved game has it.</summary>
    public string? Life { get; init; }

    /// <summary>The experience with a mentor after his quest.</summary>
    private int After => Place + MentorLevel.EarnedAt(Place);

    /// <summary>The text by which a saved game remembers the claim.</summary>
    [JsonIgnore] public string Id => $"{Kind} {Code} {Place}";

    /// <summary>The link to which the reward belongs, if that has ended; otherwise null. Links that ended in early versions have no rewards
    /// left.</summary>
    public UserReferalColletion.UserStatus? EndedLink(UserReferalColletion own) =>
        (Kind switch { ClaimKind.Milestone => own.Student(Code), ClaimKind.Level => own.MentorOf(Code), _ => null })
            is { Status: false, Earned: not null } link ? link : null;

    /// <summary>True when the running game or the player's document has the reward. A mentor's quest is taken when the experience has
    /// changed.</summary>
    public bool IsTakenIn(UserReferalColletion own) => Kind != ClaimKind.Quest && ClaimBook.IsPaid(this) || Kind switch
    {
        _ when EndedLink(own) is { } link => link.Rewards?[Place] == true,
        ClaimKind.Milestone => own.Student(Code)?.Rewards?[Place] == true,
        ClaimKind.Special => own.SpesialReward > 0,
        ClaimKind.Level => own.ListMentorRewardStatus[Place],
        _ => own.MentorXP != Place,
    };

    /// <summary>Notes in the player's document whether the reward is taken. Returns the name of the changed member; null when the student
    /// or mentor is gone.</summary>
    public string? Mark(UserReferalColletion own, bool isTaken)
    {
        if (EndedLink(own) is { } link)
        {
            link.Note(Place, isTaken);
            return Kind == ClaimKind.Level ? nameof(own.ListMentor) : nameof(own.ListStudent);
        }
        switch (Kind)
        {
            case ClaimKind.Milestone when own.Student(Code) is { Status: true } student:
                student.Note(Place, isTaken);
                return nameof(own.ListStudent);
            case ClaimKind.Special:
                own.SpesialReward = isTaken ? 1 : 0;
                return nameof(own.SpesialReward);
            case ClaimKind.Level when own.Mentor?.CodeReferal == Code:
                own.ListMentorRewardStatus[Place] = isTaken;
                return nameof(own.ListMentorRewardStatus);
            // Only if nothing has been added since, perhaps on another computer
            case ClaimKind.Quest when own.Mentor?.CodeReferal == Code && own.MentorXP == (isTaken ? Place : After):
                own.MentorXP = isTaken ? After : Place;
                return nameof(own.MentorXP);
            default:
                return null;
        }
    }
}
