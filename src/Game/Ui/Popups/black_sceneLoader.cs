namespace CoreGame;

/// <summary>A short black screen after the proposal. It leads to the wedding, whose place depends on the bride.</summary>
[Popup(popupName.black_sceneLoader)]
public sealed class black_sceneLoader : menuBase
{
    private const float delay = 0.5f;

    protected override float Darkness => 0;

    public override void Start()
    {
        base.Start();
        Run(async cancel =>
        {
            await Wait.Seconds(delay, cancel);
            _gamebase.instantlyGoToScene(sceneToLoad.ToString());
        });
    }

    private static sceneName sceneToLoad => GameData.Wife switch
    {
        NPCAlias.Asih => sceneName.WeddingSceneKunti,
        NPCAlias.Milah => sceneName.WeddingSceneKampung,
        NPCAlias.Imas => sceneName.WeddingSceneGarden,
        _ => sceneName.WeddingScene,
    };

    protected override void Appear() => Opacity = 1;
    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Color.Black);
}
