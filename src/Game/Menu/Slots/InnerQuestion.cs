namespace CoreGame;

/// <summary>A question that lies over an open popup and has the keyboard for itself. Nothing is lost by leaving it.</summary>
public sealed class InnerQuestion : Window
{
    public InnerQuestion(string text)
    {
        (Name, Size, Blocks) = ("question", App.Screen.Visible.Size * 2, true);
        Frame = Add(new QuestionFrame(text));
    }

    public QuestionFrame Frame { get; }

    /// <summary>The answer that Escape gives too.</summary>
    public PushButton Leave(string text, Action? then = null)
    {
        var answer = Frame.Answer(text, null);
        answer.Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.close);
            Remove();
            then?.Invoke();
        };
        Back += answer.Press;
        return answer;
    }

    public InnerQuestion Ask()
    {
        TakeFocus();
        return this;
    }

    protected override void Paint(Painter painter) => Shapes.Darken(painter);
}
