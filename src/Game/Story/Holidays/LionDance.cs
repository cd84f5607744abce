using System.Globalization;

namespace CoreGame;

/// <summary>Lets the player join the dance of the Lunar New Year. After a dance, the lion rests for a day of real time.</summary>
public static class LionDance
{
    /// <summary>The number of the dance among the festival's options; the five errands come before it.</summary>
    public const int EventNumber = 5;
    public const int FestivalBegins = 19 * 60 + 50;

    /// <summary>When the player can dance again; far in the past if he has never danced.</summary>
    public static DateTime NextTime =>
        DateTime.TryParse(GameData.LAST_TIME_MINIGAME_LUNAR, CultureInfo.InvariantCulture, out var last) && !RealDate.IsAhead(last)
            ? last.AddDays(1) : default;

    /// <summary>Takes the player to the dance, and notes the way back. He may still change his mind, so the dance does not count
    /// yet.</summary>
    public static void Begin()
    {
        if (gameBase.instance is not { } stage) return;
        GameData.currentEnteringEvent = BigEventTypeName.None;
        GameData.minigameData = new MinigamePacket { backToScene = stage.GetSceneName(), backToPosition = stage.PlayerPlace };
        stage.instantlyGoToScene(nameof(sceneName.Minigame_Lunar));
    }

    /// <summary>Called when the dance really begins. It counts from now on.</summary>
    public static void NoteStart()
    {
        GameData.LAST_TIME_MINIGAME_LUNAR = RealDate.Now.ToString(CultureInfo.InvariantCulture);
        LunarNewYear.Dance();
    }
}
