namespace CoreGame;

/// <summary>Holds what lessons show, in front of the world and its popups.</summary>
public sealed class HintLayer(gameBase scene) : Widget
{
    private const float BurstSeconds = 0.5f, CallSeconds = 0.7f;
    private readonly List<Widget> targetIndicators = [];
    private tutorialInstruction? tutorialInstructionScript;
    private Vector2 burstAt;
    private float burst = 1, call = 1;

    public gameBase Stage => scene;
    /// <summary>The box that says what the player has to do now; null when there is none.</summary>
    public tutorialInstruction? Instruction => Children.OfType<tutorialInstruction>().LastOrDefault();
    private Rect PlayerBox
    {
        get
        {
            var (feet, camera) = (scene.playerObject!.WorldPosition, scene.Scene.Camera);
            var (from, to) = (camera.ToCanvas(feet - new Vector2(0.4f, 0)), camera.ToCanvas(feet + new Vector2(0.4f, 1.7f)));
            return new(from.X, from.Y, to.X, to.Y);
        }
    }

    public T AddForStep<T>(T hint) where T : Widget
    {
        targetIndicators.Add(Add(hint));
        return hint;
    }

    public void ClearStep()
    {
        foreach (var hint in targetIndicators) hint.Remove();
        targetIndicators.Clear();
    }

    /// <summary>Shows a text in the box that stays from step to step.</summary>
    public void Instruct(string text, bool top) => (tutorialInstructionScript ??= Add(new tutorialInstruction(top))).changeText(text);

    public void RemoveInstruction()
    {
        tutorialInstructionScript?.Remove();
        tutorialInstructionScript = null;
    }

    /// <summary>How much a box at this place would hide. Things that the player has to use count more than the player himself.</summary>
    public int Hidden(Rect box)
    {
        var hidden = box.Overlaps(PlayerBox) ? 1 : 0;
        foreach (var hint in targetIndicators)
            if (hint is HandHint { Aim: { } aim } && box.Grow(70).Contains(aim)) hidden += 2;
        return ArrowPointer.Arrow is { Opacity: > 0 } arrow && box.Grow(10).Overlaps(arrow.Whole) ? hidden + 2 : hidden;
    }

    /// <summary>True when the key E leads to the thing that this hand points at.</summary>
    public bool IsNearest(tapIndicator hand)
    {
        foreach (var hint in targetIndicators)
            if (hint is tapIndicator other && other.Distance < hand.Distance) return false;
        return true;
    }

    /// <summary>Sparks fly where the hand has pointed.</summary>
    public void Burst()
    {
        if (targetIndicators.OfType<HandHint>().ToArray() is not [{ Aim: { } aim }]) return;
        burstAt = aim;
        App.Tweens.Run(this, 0, 1, BurstSeconds, share => burst = share, Ease.OutCubic);
    }

    /// <summary>The player has clicked something that he cannot use now: rings close in on what he is to use.</summary>
    public void CallAttention()
    {
        soundLibrary.playSound(soundEnum.bubblePops);
        foreach (var box in Children.OfType<tutorialInstruction>()) box.Shine();
        App.Tweens.Run(this, 0, 1, CallSeconds, share => call = share, Ease.OutCubic);
    }

    protected override void PaintOver(Painter painter)
    {
        if (call < 1)
            foreach (var hint in targetIndicators)
                if (hint is HandHint { Aim: { } aim }) painter.Ring(aim, 50 + 260 * (1 - call), Palette.Get("sun", 1).Fade(call), 14);
        if (burst >= 1) return;
        painter.Ring(burstAt, 40 + burst * 80, Style.White.Fade(1 - burst), 10 * (1 - burst) + 1);
        for (var i = 0; i < 10; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / 10);
            var way = 50 + burst * (i % 2 == 0 ? 120 : 80);
            painter.Circle(burstAt + new Vector2(x, y) * way, 13 * (1 - burst), Palette.Get("sun", 1 + i % 2));
        }
    }
}
