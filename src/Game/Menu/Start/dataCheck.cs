using CoreGame;

namespace Mainmenu;

/// Makes a running game out of what the menu has left, and tells how far that has come.
public sealed class dataCheck : Component
{
    private const float Growth = 0.04f, TimeToRead = 5;
    private loadingScreenMenu screen = null!;

    public override void Created() =>
        // Whoever comes from a list of slots has seen the whole way already
        screen = Scene.Interface.Cover.Add(new loadingScreenMenu { pBar = GameData.passedData == null ? 0 : 1 });

    public override void Start() => Run(async cancel =>
    {
        await DataLoader.CheckStartingData(cancel);
        await Wait.NextFrame(cancel);
        // Still here: the first scene could not be built
        (Enabled, screen.loadText) = (false, TextLibrary.showText("tX_gameCannotStart"));
        await Wait.Seconds(TimeToRead, cancel);
        App.Scenes.Load("mainMenu");
    });

    public override void FixedStep()
    {
        screen.pBar += Growth;
        screen.loadText = DataLoader.LoadingText;
    }
}
