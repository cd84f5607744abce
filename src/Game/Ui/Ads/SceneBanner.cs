namespace CoreGame;

/// The banner on the upper edge while the player is free. It shrinks to the room between the clock and the purses.
public sealed class SceneBanner : BannerPlace
{
    private const float Smallest = 0.7f;
    private readonly gameBase scene;
    private readonly Hud hud;
    private readonly bool isWelcome;

    public SceneBanner(gameBase scene, Hud hud)
    {
        (this.scene, this.hud, Name) = (scene, hud, "banner");
        var place = scene.GetSceneName();
        isWelcome = place != nameof(sceneName.kampungHalaman) && !GameData.listOfBigEventScene.Contains(place);
        adTool.Banners.EnterScene();
    }

    protected override bool HasRoom =>
        isWelcome && scene is { gameIsReady: true, ShowsHud: true, PopUpObject: null or { IsQuickBelt: true } }
        && hud.IsActive && !IsLesson && Scale >= Smallest;

    protected override bool MayAsk => GameData.popupQueue.Count == 0;

    protected override void Update()
    {
        var (left, right) = hud.FreeAbove;
        Scale = Math.Clamp(MathF.Floor((right - left) / Banner.Width * 20) / 20, 0, 1);
        var half = Banner.Width * Scale / 2;
        Position = new(Math.Min(Math.Max(0, left + half), right - half), App.Screen.Visible.Top - 68);
        base.Update();
    }
}
