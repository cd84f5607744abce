namespace CoreGame;

/// <summary>The level that a student has reached with his mentor.</summary>
public static class MentorLevel
{
    private static readonly int[] thresholds = GameData.MentorXPRequired;

    /// <summary>The level that the bar shows. A threshold counts when the experience reaches it.</summary>
    public static int Reached(int experience) => thresholds.Count(threshold => experience >= threshold);

    /// <summary>The level for quests and rewards. A threshold counts only when the experience is above it.</summary>
    public static int Passed(int experience) => thresholds.Count(threshold => experience > threshold);

    /// <summary>The experience that a quest brings to a student who has this much.</summary>
    public static int EarnedAt(int experience) => GameData.MentorXPEarn[Math.Min(Passed(experience), GameData.MentorMaxLevel - 1)];
}
