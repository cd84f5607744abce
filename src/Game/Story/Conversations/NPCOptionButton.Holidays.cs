/*
 * Carries out the joinEvent and Lunar2025 entries of Functions, with the holiday and number that
 * the option holds.
 */
namespace CoreGame;

/// <summary>Options that lead to the feasts, games and errands of the holidays.</summary>
public sealed partial class NPCOptionButton
{
    /// <summary>
    /// The event number is the index, so the order matters: 1 starts minigame_PanjatPinang, while 3
    /// or -1 starts nothing.
    /// </summary>
    private static readonly string[] independenceGames = ["minigame_BalapKarung", "minigame_PanjatPinang", "minigame_JogetDaster"];

    private static void Join(BigEventTypeName holiday, int number)
    {
        if (holiday != BigEventTypeName.IndependenceDay) Feast.Of(holiday)?.Join();
        else if (independenceGames.ElementAtOrDefault(number) is { } game)
        {
            GameData.currentEnteringEvent = BigEventTypeName.None;
            Stage.instantlyGoToScene(game);
        }
    }

    private static void KeepLunarNewYear(int step)
    {
        if (step == LionDance.EventNumber) LionDance.Begin();
        else LunarNewYear.Ask(step);
    }
}
