namespace CoreGame;

/// <summary>The same dance at Lunar New Year, with lanterns and lions, another prize and another way back.</summary>
[Minigame(sceneName.Minigame_Lunar)]
public sealed class MinigameImlek : jogetDasterController
{
    private const int EnoughForRedPacket = 25;
    private FestiveLion lion = null!;

    protected override musicEnum Theme => musicEnum.LunarNewYearTheme;
    protected override string[] BackRowLooks => ["BuTuti/lunar", "PakTatang/lunar"];

    /// <summary>The player is the back half of the lion.</summary>
    protected override void AddPlayer(Entity entity) => lion = entity.Add(new FestiveLion { Scale = 1.7f });
    protected override void Strike(int direction) => lion.Strike(direction);

    protected override void Started()
    {
        base.Started();
        LionDance.NoteStart();
    }

    /// <summary>The first dance of a season lasts until the evening, when the feast begins.</summary>
    protected override string SummaryText(string prizes) => StoryFacts.IsFestivalNight
        ? $"{base.SummaryText(prizes)}\n\n{TextLibrary.showText("tX_lionUntilEvening")}"
        : base.SummaryText(prizes);

    protected override IReadOnlyList<int> Prizes() => minigameScore > EnoughForRedPacket ? [(int)ItemEnum.Angpao] : base.Prizes();

    protected override void Remember() { }

    /// <summary>The intermission scene brings the player back. The packet of this game says where he was.</summary>
    protected override void GoBack() => Leave(nameof(sceneName.breakScene));
}
