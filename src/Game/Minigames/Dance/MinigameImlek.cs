namespace CoreGame;

/// The same dance at Lunar New Year, with lanterns and lions, another prize and another way back.
[Minigame(sceneName.Minigame_Lunar)]
public sealed class MinigameImlek : jogetDasterController
{
    private const int EnoughForRedPacket = 25;
    private static readonly Vector2 besideDancer = new(3, -0.2f);
    private readonly List<FestiveLion> lions = [];

    protected override musicEnum Theme => musicEnum.LunarNewYearTheme;
    protected override string PlayerLook => "player/BajuLunar";
    protected override string[] BackRowLooks => ["pemainbarongsai", "nenektuaimlek"];

    protected override void SetUp()
    {
        base.SetUp();
        AddLion(-1);
        AddLion(1, "rose>sun,sun>rose");
    }

    protected override void Started()
    {
        base.Started();
        LionDance.NoteStart();
        Entity.Get<DayLight>()?.Shown = timeTool.DayPartAt(GameData.currentTime);
    }

    protected override void Hit(danceButton column)
    {
        base.Hit(column);
        foreach (var lion in lions) lion.Leap();
    }

    protected override IReadOnlyList<int> Prizes() => minigameScore > EnoughForRedPacket ? [(int)ItemEnum.Angpao] : base.Prizes();

    protected override void Remember() { }

    /// The packet that brought the player here takes him back.
    protected override void GoBack() => Leave(nameof(sceneName.breakScene));

    /// Both look at the dancer between them.
    private void AddLion(int side, string? colours = null) =>
        lions.Add(Scene.Add("lion", player.Position + besideDancer * new Vector2(side, 1))
            .Add(new FestiveLion(colours) { Mirrored = side > 0 }));
}
