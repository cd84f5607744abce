namespace CoreGame;

/// How far a student has come with his mentor.
public static class MentorLevel
{
    private static readonly int[] thresholds = GameData.MentorXPRequired;

    /// What the bar shows: a threshold counts when it is reached.
    public static int Reached(int experience) => thresholds.Count(threshold => experience >= threshold);

    /// What quests and rewards go by: a threshold counts when it is passed.
    public static int Passed(int experience) => thresholds.Count(threshold => experience > threshold);

    /// What a quest brings to a student with this experience.
    public static int EarnedAt(int experience) => GameData.MentorXPEarn[Math.Min(Passed(experience), GameData.MentorMaxLevel - 1)];
}
