using CoreGame;

namespace breakScene;

/// <summary>Applies what a lesson or an exercise brings and costs.</summary>
internal static class Training
{
    public static void Finish(trainingPacket lesson)
    {
        Skill.Of(lesson.type)?.Learn(lesson.skillGain);
        GameData.Spend(lesson.price);
        GameData.currentTime += lesson.timeNeeded;
        GameData.energy = Math.Max(0, GameData.energy - lesson.energyNeeded);
    }
}
