using CoreGame;

namespace Mainmenu;

/// <summary>Starts a game from the data that the menu has passed on, and shows the progress.</summary>
public sealed class dataCheck : Component
{
    private const float Growth = 0.04f;
    private loadingScreenMenu screen = null!;

    public override void Created() =>
        // The list of slots has already shown a full loading screen
        screen = Scene.Interface.Cover.Add(new loadingScreenMenu { pBar = GameData.passedData == null ? 0 : 1 });

    public override void Start() => Run(DataLoader.CheckStartingData);

    public override void FixedStep()
    {
        screen.pBar += Growth;
        screen.loadText = DataLoader.LoadingText;
    }
}
