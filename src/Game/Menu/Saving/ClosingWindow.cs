namespace CoreGame;

/// <summary>Called when the player closes the program's window. During a game a question opens and the game halts; the program ends if he
/// closes the window again after he has had time to read it.</summary>
public static class ClosingWindow
{
    private const double ReadingSeconds = 1;
    private static double askedAt;

    public static bool IsMeant()
    {
        // Between two scenes of a game, `gameBase.instance` is null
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

    /// <summary>The question to show. On the first day it is another one, because there is no saved game yet.</summary>
    internal static string Question(string key) => TextLibrary.showText(timeTool.getTotalDay() == 1 ? "tX_quitFirstDay" : key);
}
