namespace CoreGame;

/// <summary>A play field without rules: clicks only leave marks. Nothing in the town leads here, only the developer tools do.</summary>
[Minigame(sceneName.minigame_gatcha)]
public sealed class gatcha_gameBase : ArcadeGame
{
    protected override int Seconds => 60;
    protected override string Tutorial => TextLibrary.showText("tX_IdulAdhaMiniGameTutorial");
    protected override string[] Keys => [KeyPicture.Mouse];
    protected override bool RestsWhileAsked => false;

    protected override void SetUp()
    {
        var clickIndicator = Scene.Find("/mouseClickIndicator")?.Get<ClickMark>();
        Scene.Pressed += at =>
        {
            if (IsRunning) clickIndicator?.Show(at);
        };
    }

    protected override IReadOnlyList<int> Prizes() => itemLibrary.getBigEventReward(BigEventTypeName.EidAdha, minigameScore) ?? [-1];
    protected override string SummaryText(string prizes) => TextLibrary.showText("tX_IdulAdhaGetReward", $"{minigameScore}", prizes);
    protected override void GoBack() => Leave(nameof(sceneName.area03));
}
