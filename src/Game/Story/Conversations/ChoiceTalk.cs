namespace CoreGame;

/// <summary>A greeting with answers beside it. It stays until one is chosen or the cross is pressed.</summary>
public abstract class ChoiceTalk : DialogueSystem
{
    protected readonly AnswerList answers;

    protected ChoiceTalk()
    {
        answers = Add(new AnswerList());
        closeButton = panel.Add(new PushButton("", null, ButtonKind.Leave)
        {
            Name = "close", Icon = Icons.Get("close"), Size = new(76, 76), Position = new(796, 130), IsPassedBy = true,
        });
        recipeButton.Position -= new Vector2(90, 0);
    }

    public override bool HasFollowUp => false;
    protected override bool EndsInChoice => true;

    public override void EndDialogue() { }
}
