namespace CoreGame;

/// <summary>The player closes the program's window. In the middle of a game he is asked, over whatever is open, and everything waits; who
/// closes it once more means it.</summary>
public static class ClosingWindow
{
    public static bool IsMeant()
    {
        // Between two scenes of a game there is no stage
        var isPlaying = DataLoader.dataAdjusted || gameBase.instance != null;
        if (!isPlaying || App.Scenes.Current is not { Interruption: not { IsAlive: true } } scene) return true;
        var question = scene.Interface.Cover.Add(new InnerQuestion(TextLibrary.showText("tX_quitUnsaved")));
        var yes = question.Frame.Answer(Written.Call(TextDisplayHelper.DisplayUIText(UITextDisplay.YES)), App.Quit);
        var no = question.Leave(TextDisplayHelper.DisplayUIText(UITextDisplay.NO));
        (yes.Name, no.Name) = ("yes", "no");
        scene.Interruption = question.Ask();
        return false;
    }
}
