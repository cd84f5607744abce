namespace CoreGame;

/// <summary>A conversation: line after line is typed out under the speaker's name and portrait. A tap shows the whole line, the next
/// one goes on. Base of all popups in which somebody talks.</summary>
[Popup(popupName.conversation)]
public partial class DialogueSystem : menuBase
{
    private const float SecondsPerLetter = 0.02f, WindowEdge = 900;
    private const string Nobody = nameof(portraitOption.Anonim);

    /// <summary>The part of the screen that a talk in a cutscene leaves free for the actors.</summary>
    public static readonly Rect[] StageBetweenPortraits = [new(-500, -170, 500, 400)];
    private static readonly Rect[] stagesAroundAnswers =
    [
        StageBetweenPortraits[0] with { Right = AnswerList.Left },
        StageBetweenPortraits[0] with { Right = AnswerList.Right, Bottom = AnswerList.Top },
    ];

    private static readonly WideStrip dusk = new(Icons.Get("talk-dusk").Bounds.Height, PaintDusk);

    /// <summary>In a cutscene the actors matter more than their portraits: the world stays sharp,
    /// and the portraits keep to the corners.</summary>
    private readonly bool isStaged = gameBase.instance is { cutSceneIsRunning: true };
    private readonly Queue<(string Sentence, string Character, string Expression)> lines = new();
    private double startedTyping;
    protected readonly TalkPanel panel;
    protected readonly NPCPortraitAnimation portraitAnimation, playerPortrait;

    public DialogueSystem()
    {
        portraitAnimation = Add(new NPCPortraitAnimation { Position = new(-460, 122), Name = "portrait" });
        playerPortrait = Add(new NPCPortraitAnimation { Position = new(470, 122), Name = "player" });
        // As far into the corners as possible: the panel still has to hide the ends of the shoulders
        if (isStaged)
            foreach (var (portrait, side) in ((PortraitView, int)[])[(portraitAnimation, -1), (playerPortrait, 1)])
                (portrait.Size, portrait.Position) = (portrait.Size * 0.68f, new(side * 640, 10));
        StarParticle = portraitAnimation.Add(new Sparkles { Name = "stars", Visible = false });
        panel = Add(new TalkPanel());
        recipeButton = panel.Add(new LovedItemsButton { Visible = false, FocusLast = true });
        Clicked += DisplayNextSentence;
        Confirmed += ReadOn;
    }

    /// <summary>Shown around somebody who gets a present on his birthday.</summary>
    public Sparkles StarParticle { get; }
    /// <summary>The speaker whom lines without a name of their own belong to.</summary>
    public string defaultCharName { get; private set; } = "";
    public string currentSentence { get; private set; } = "";
    public bool ConversationFinished { get; private set; } = true;
    public bool StillTalking { get; private set; }
    /// <summary>The parts of the screen in which the actors can be seen. A side without a portrait is free up to the edge of the
    /// window.</summary>
    public Rect[] ClearStages => EndsInChoice ? stagesAroundAnswers :
    [
        .. StageBetweenPortraits,
        StageBetweenPortraits[0] with
        {
            Left = portraitAnimation.Look.Length > 0 ? StageBetweenPortraits[0].Left : -WindowEdge,
            Right = playerPortrait.Look.Length > 0 ? StageBetweenPortraits[0].Right : WindowEdge,
        },
    ];
    protected bool HasMoreToSay => StillTalking || lines.Count > 0;
    /// <summary>Answers that appear only when the question has been shown to its end.</summary>
    protected Widget? LateAnswers { get; set; }

    protected override float Darkness => isStaged ? 0 : 0.26f;
    protected override bool ClosesSilently => true;
    protected override bool IsReadOn => true;
    /// <summary>False where he can only agree, since then he goes on reading.</summary>
    protected override bool AwaitsAnswer => LateAnswers is { Visible: true } answers
        && answers.Tree().Count(widget => widget is { CanClick: true, VisibleInTree: true }) > 1;
    /// <summary>Keys go to the answers, if there are any.</summary>
    protected override bool TakesFocus => false;
    /// <summary>True when the player has to choose an answer after the last line.</summary>
    protected virtual bool EndsInChoice => false;

    /// <summary>Starts a talk. Without `CharacterList` the speaker has no name, without `ExpressionList` all expressions are
    /// normal.</summary>
    public void StartConversation(
        IReadOnlyList<string> ConversationList,
        IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList,
        string defaultName)
    {
        lines.Clear();
        foreach (var (i, sentence) in ConversationList.Index())
            lines.Enqueue((
                sentence,
                CharacterList?.ElementAtOrDefault(i) ?? Nobody,
                ExpressionList?.ElementAtOrDefault(i) ?? nameof(expressionOption.Normal)));
        (defaultCharName, ConversationFinished, StillTalking) = (defaultName, false, false);
        DisplayNextSentence();
    }

    public virtual void DisplayNextSentence()
    {
        if (StillTalking) StillTalking = false;
        else if (lines.TryDequeue(out var line))
        {
            FillCharacterAndExpressionScript(line.Character, line.Expression);
            Say(TextDisplayHelper.replacePlaceholderText(line.Sentence));
        }
        else if (!ConversationFinished)
        {
            ConversationFinished = true;
            EndDialogue();
        }
    }

    /// <summary>One cheerful line before a list of things to do.</summary>
    protected void Greet(string textKey, string speaker) =>
        StartConversation([TextLibrary.showText(textKey)], [speaker], [nameof(expressionOption.Happy)], Nobody);

    protected void Greet(Dialogue line, string speaker) =>
        StartConversation([JsonConvertionHelper.GetTextArrayOffsetHandler(line.TextByLanguage)], [speaker], [$"{line.expression}"], Nobody);

    /// <summary>Escape goes on like Enter, as long as there is nothing to refuse or to close.</summary>
    protected override bool Key(Key key) => base.Key(
        key == Tirovan.Engine.Key.Escape && (EndsInChoice ? LateAnswers is { Visible: false } : (backButton ?? closeButton) == null)
            ? Tirovan.Engine.Key.Enter : key);

    /// <summary>After the last words Enter moves the focus to the answers.</summary>
    private void ReadOn()
    {
        if (HasMoreToSay || !EndsInChoice || !ShowFirst()) DisplayNextSentence();
    }

    protected void Say(string sentence) =>
        (panel.Words, currentSentence, startedTyping, StillTalking) = (ColorText.WithNames(sentence), sentence, App.Time.Seconds, sentence.Length > 0);

    protected override void Update()
    {
        base.Update();
        var said = (int)((App.Time.Seconds - startedTyping) / SecondsPerLetter) + 1;
        if (said > currentSentence.Length) StillTalking = false;
        panel.Said = StillTalking ? said : int.MaxValue;
        if (LateAnswers is { } answers && answers.Visible == HasMoreToSay)
        {
            answers.Visible = !answers.Visible;
            Change();
        }
        panel.HasMore = !StillTalking && !(EndsInChoice && lines.Count == 0);
    }

    /// <summary>The text panel rises a little; everything behind it stays in place.</summary>
    protected override void Appear()
    {
        App.Tweens.Run(this, 0, 1, 0.16f, share => Opacity = share);
        App.Tweens.Run(panel, -405, -365, 0.2f, height => panel.Position = new(0, height));
    }

    protected override void Paint(Painter painter) => dusk.Draw(painter, App.Screen.Visible.Bottom);

    private static void PaintDusk(Painter painter, float width)
    {
        var shade = Icons.Get("talk-dusk");
        painter.Push(Matrix3x2.CreateScale(width / shade.Bounds.Width, 1));
        painter.Draw(shade, new(-shade.Bounds.Center.X, -shade.Bounds.Bottom));
        painter.Pop();
    }
}
