using System.Text.Json.Serialization;

namespace CoreGame;

public enum ClaimKind { Milestone, Special, Level, Quest, GiftCode }

/// <summary>Something that can be taken once: the reward for a student's milestone, the special one, that of a level with a mentor, what a
/// mentor's quest brings, or a gift code's. `Code` is the student's, the mentor's or the gift's; `Place` the milestone, the level,
/// the experience before the quest, or how often the gift was taken before.</summary>
public sealed record Claim(ClaimKind Kind, string Code = "", int Place = 0)
{
    /// <summary>What the code is good for, as the service has written it.</summary>
    public TokenResult? Gift { get; init; }
    /// <summary>The life whose saved games have it; nothing while none has.</summary>
    public string? Life { get; init; }

    /// <summary>The experience with a mentor after his quest.</summary>
    private int After => Place + MentorLevel.EarnedAt(Place);

    /// <summary>As games remember it.</summary>
    [JsonIgnore] public string Id => $"{Kind} {Code} {Place}";

    /// <summary>The link that brings it, once that has ended. Older ones have left nothing.</summary>
    public UserReferalColletion.UserStatus? EndedLink(UserReferalColletion own) =>
        (Kind switch { ClaimKind.Milestone => own.Student(Code), ClaimKind.Level => own.MentorOf(Code), _ => null })
            is { Status: false, Earned: not null } link ? link : null;

    /// <summary>By the player's document, unless the running game has got it already. Of quests there is always a next one.</summary>
    public bool IsTakenIn(UserReferalColletion own) => Kind != ClaimKind.Quest && ClaimBook.IsPaid(this) || Kind switch
    {
        _ when EndedLink(own) is { } link => link.Rewards?[Place] == true,
        ClaimKind.Milestone => own.Student(Code)?.Rewards?[Place] == true,
        ClaimKind.Special => own.SpesialReward > 0,
        ClaimKind.Level => own.ListMentorRewardStatus[Place],
        _ => own.MentorXP != Place,
    };

    /// <summary>Notes in the player's document whether it is taken.
    /// The answer is the member that says so; none when student or mentor are gone.</summary>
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
