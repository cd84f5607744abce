using System.Globalization;

namespace CoreGame;

/// <summary>The way into the dance of the Lunar New Year. The lion needs a day's rest after it, by the real clock.</summary>
public static class LionDance
{
    /// <summary>How the dancers' record names it, after the five errands of the festival.</summary>
    public const int EventNumber = 5;
    public const int FestivalBegins = 19 * 60 + 50;

    /// <summary>When it can be danced again; long past for somebody who never has.</summary>
    public static DateTime NextTime =>
        DateTime.TryParse(GameData.LAST_TIME_MINIGAME_LUNAR, CultureInfo.InvariantCulture, out var last) && !RealDate.IsAhead(last)
            ? last.AddDays(1) : default;

    /// <summary>The player comes back to where he stands. Nothing has happened yet: he may still think better of it.</summary>
    public static void Begin()
    {
        if (gameBase.instance is not { } stage) return;
        GameData.currentEnteringEvent = BigEventTypeName.None;
        GameData.minigameData = new MinigamePacket { backToScene = stage.GetSceneName(), backToPosition = stage.PlayerPlace };
        stage.instantlyGoToScene(nameof(sceneName.Minigame_Lunar));
    }

    /// <summary>The drums have begun.</summary>
    public static void NoteStart()
    {
        GameData.LAST_TIME_MINIGAME_LUNAR = RealDate.Now.ToString(CultureInfo.InvariantCulture);
        LunarNewYear.Dance();
    }
}
