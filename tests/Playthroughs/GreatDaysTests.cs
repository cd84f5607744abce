using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Days that a story takes up, and how life goes on after them.</summary>
public sealed class GreatDaysTests
{
    /// <summary>The player has overslept, so the funeral begins when others have lunch.
    /// On Sunday the week's income comes as always.</summary>
    [Fact]
    public void After_a_late_funeral_comes_a_whole_new_day()
    {
        using var player = new Player(new() { Scene = nameof(sceneName.breakScene) });
        Lives.Become(player, "father");
        var he = new Habits(player);
        he.ReadOn();
        QuestManager.AvailableDailyQuest.Clear();
        (GameData.PLAYER_HAS_VISIT_PENTHOUSE, GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent)) = (true, 0);
        (GameData.COUNTDOWN_WEEK_KAKEKSEN, GameData.DAY, GameData.currentTime) = ([1, 1], (int)dayEnum.Friday, timeTool.DayEnds);

        he.ReadOn(() => GameData.KAKEKSEN_EVENT_SKIPDAY && player.IsFreeIn(nameof(sceneName.inside_pentHouse)));
        he.ReadOn();
        var guest = NPCDataLibrary.NPCDataList[0];
        guest.hasTalkedToday = true;
        he.Use("lift");
        he.ReadOn(() => player.IsFreeIn(gameBase.HomeScene));
        Assert.Equal(((int)dayEnum.Saturday, 23 * 60), (GameData.DAY, GameData.currentTime));

        he.ReadOn();
        he.Sleep();
        he.ReadOn();
        Assert.Equal(((int)dayEnum.Sunday, timeTool.DayBegins, false), (GameData.DAY, GameData.currentTime, guest.hasTalkedToday));
        Assert.Contains(nameof(popupName.weeklySummary), he.Read);
    }
}
