namespace CoreGame;

/// <summary>The player closes the program's window. In the middle of a game he is asked, over whatever is open, and everything waits; who
/// has read that and closes it once more means it.</summary>
public static class ClosingWindow
{
    private const double ReadingSeconds = 1;
    private static double askedAt;

    public static bool IsMeant()
    {
        // Between two scenes of a game there is no stage
        var isPlaying = DataLoader.dataAdjusted || gameBase.instance != null;
        if (!isPlaying || App.Scenes.Current is not { } scene) return true;
        if (scene.Interruption is { IsAlive: true }) return App.Time.Waking - askedAt > ReadingSeconds;
        var question = scene.Interface.Cover.Add(new InnerQuestion(Question("tX_quitUnsaved")));
        var yes = question.Frame.Answer(Written.Call(TextDisplayHelper.DisplayUIText(UITextDisplay.YES)), App.Quit, ButtonKind.Leave);
        var no = question.Leave(TextDisplayHelper.DisplayUIText(UITextDisplay.NO));
        (yes.Name, no.Name) = ("yes", "no");
        (scene.Interruption, askedAt) = (question.Ask(), App.Time.Waking);
        return false;
    }

    /// <summary>Before the first night there is no saved game to come back to.</summary>
    internal static string Question(string key) => TextLibrary.showText(timeTool.getTotalDay() == 1 ? "tX_quitFirstDay" : key);
}
