namespace CoreGame;

/// <summary>The banner on the upper edge while the player is free. It shrinks to the room between the clock and the purses.</summary>
public sealed class SceneBanner : BannerPlace
{
    private const float Smallest = 0.7f;
    /// <summary>How far a counter stands from the back wall.</summary>
    private const float Counter = 3;
    private static readonly Vector2 reach = new(Banner.Width + 240, 720);
    private readonly gameBase scene;
    private readonly Hud hud;
    private readonly bool isWelcome;
    /// <summary>The height from which the camera sees the back of a room, where the banner must not hide anything.
    /// Outdoors there is no such height.</summary>
    private readonly float back = float.PositiveInfinity;

    public SceneBanner(gameBase scene, Hud hud)
    {
        (this.scene, this.hud, Name) = (scene, hud, "banner");
        var place = scene.GetSceneName();
        isWelcome = place is not (nameof(sceneName.kampungHalaman) or nameof(sceneName.inside_masjid) or nameof(sceneName.inside_gereja))
            && !GameData.listOfBigEventScene.Contains(place);
        if (scene.Entity.Get<SceneLayout>() is { File: { IsRoom: true } room }) back = room.Bounds.Top - Counter;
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
        Opacity = Math.Clamp(Opacity + (IsInTheWay ? -5 : 5) * App.Time.Delta, 0, 1);
        if (Children is [var banner]) banner.Visible = Opacity > 0;
    }

    /// <summary>True when the banner must give way to the name of the place, to the person who serves in a room, or to the doors and people
    /// near the player, which he must see and click.</summary>
    private bool IsInTheWay => hud.NamesPlace || scene.Scene.Camera.View.Top > back || (scene.playerObject is { } player
        && Rect.Around(Position, reach).Contains(scene.Scene.Camera.ToCanvas(player.WorldPosition)));
}
