namespace CoreGame;

/// <summary>A question in front of an open popup. It takes the keyboard, and the player can close it without a change.</summary>
public sealed class InnerQuestion : Window
{
    public InnerQuestion(string text)
    {
        (Name, Size, Blocks) = ("question", App.Screen.Visible.Size * 2, true);
        Frame = Add(new QuestionFrame(text));
    }

    public QuestionFrame Frame { get; }

    /// <summary>Adds an answer that closes the question. Escape does the same.</summary>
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
