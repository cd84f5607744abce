/*
 * Checks that DataLoader.ReviewExperience turns the experience in GameData into levels, several at
 * once if need be, and holds both at their upper bounds.
 */
using CoreGame;

namespace Tirovan.Tests.Save;

public sealed class ExperienceTests : GameTest
{
    /// <summary>
    /// From level 0, 120 points lead straight to level 2. At level 5 the points are set to 500,
    /// whether they were above or below.
    /// </summary>
    [Theory]
    [InlineData(0, 120, 2, 120), InlineData(0, 23, 0, 23), InlineData(4, 501, 5, 500), InlineData(5, 30, 5, 500)]
    public void Enough_experience_makes_a_level(int level, int xp, int levelAfter, int xpAfter)
    {
        (GameData.BODY_PHYSIC, GameData.BODY_PHYSIC_XP) = (level, xp);
        DataLoader.ReviewExperience();
        Assert.Equal((levelAfter, xpAfter), (GameData.BODY_PHYSIC, GameData.BODY_PHYSIC_XP));
    }

    [Fact]
    public void Courses_end_at_their_own_level()
    {
        (GameData.FARMING_SKILL, GameData.FARMING_SKILL_XP) = (1, 300);
        DataLoader.ReviewExperience();
        // This skill ends at level 2 with 100 points, so 300 are cut down.
        Assert.Equal((2, 100), (GameData.FARMING_SKILL, GameData.FARMING_SKILL_XP));
    }
}
