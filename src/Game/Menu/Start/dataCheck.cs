using CoreGame;

namespace Mainmenu;

/// <summary>Makes a running game out of what the menu has left, and tells how far that has come.</summary>
public sealed class dataCheck : Component
{
    private const float Growth = 0.04f;
    private loadingScreenMenu screen = null!;

    public override void Created() =>
        // Whoever comes from a list of slots has seen the whole way already
        screen = Scene.Interface.Cover.Add(new loadingScreenMenu { pBar = GameData.passedData == null ? 0 : 1 });

    public override void Start() => Run(DataLoader.CheckStartingData);

    public override void FixedStep()
    {
        screen.pBar += Growth;
        screen.loadText = DataLoader.LoadingText;
    }
}
