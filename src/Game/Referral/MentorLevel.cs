namespace CoreGame;

/// <summary>How far a student has come with his mentor.</summary>
public static class MentorLevel
{
    private static readonly int[] thresholds = GameData.MentorXPRequired;

    /// <summary>What the bar shows: a threshold counts when it is reached.</summary>
    public static int Reached(int experience) => thresholds.Count(threshold => experience >= threshold);

    /// <summary>What quests and rewards go by: a threshold counts when it is passed.</summary>
    public static int Passed(int experience) => thresholds.Count(threshold => experience > threshold);

    /// <summary>What a quest brings to a student with this experience.</summary>
    public static int EarnedAt(int experience) => GameData.MentorXPEarn[Math.Min(Passed(experience), GameData.MentorMaxLevel - 1)];
}
