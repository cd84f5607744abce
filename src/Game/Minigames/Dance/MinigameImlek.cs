namespace CoreGame;

/// The same dance at Lunar New Year, with lanterns, another prize and another way back.
[Minigame(sceneName.Minigame_Lunar)]
public sealed class MinigameImlek : jogetDasterController
{
    private const int EnoughForRedPacket = 25;

    protected override musicEnum Theme => musicEnum.LunarNewYearTheme;
    protected override string PlayerLook => "player/BajuLunar";
    protected override string[] BackRowLooks => ["pemainbarongsai", "nenektuaimlek"];

    protected override IReadOnlyList<int> Prizes() => minigameScore > EnoughForRedPacket ? [(int)ItemEnum.Angpao] : base.Prizes();

    /// The packet that brought the player here takes him back.
    public override void exitMiniGame() => Leave(nameof(sceneName.breakScene));
}
