namespace CoreGame;

/// <summary>A box that says what the player has to do now. Popups hide it, and it goes to the other edge of the screen when it would cover
/// something.</summary>
public sealed class tutorialInstruction : Widget
{
    private const float WidestText = 1100, IconRoom = 84, Edge = 36, Display = 124, ShineSeconds = 0.7f;
    private static readonly TextStyle style = Style.Text with { Size = 36, LineHeight = 1.18f };
    private static readonly Picture icon = Icons.Get("app-hints");
    private readonly Label tutorialText;
    private bool isAtTop;
    private float shine = 1;

    public tutorialInstruction(bool top)
    {
        (isAtTop, Name, Opacity) = (top, "instruction", 0);
        tutorialText = Add(new Label("", style) { Position = new(IconRoom / 2, 3) });
    }

    public string Text => tutorialText.Text;

    public void changeText(string text)
    {
        var needed = TextLayout.Of(text, style, new(WidestText, 0)).Size;
        (tutorialText.Text, tutorialText.Size) = (text, new(needed.X + 8, 0));
        Size = new(MathF.Ceiling((needed.X + IconRoom + 96) / 8) * 8, MathF.Ceiling(Math.Max(104, needed.Y + 48) / 8) * 8);
        Shine();
    }

    /// <summary>Shines for a moment, so that the player notices the text.</summary>
    public void Shine()
    {
        App.Tweens.Run(this, 0.85f, 1, 0.3f, share => Scale = share, Ease.OutBack);
        App.Tweens.Run(this, -0.4f, 1, ShineSeconds * 1.4f, share => shine = share, Ease.Linear);
    }

    protected override void Update()
    {
        var layer = (HintLayer)Parent!;
        if (layer.Hidden(Rect.Around(Place(isAtTop), Size)) > layer.Hidden(Rect.Around(Place(!isAtTop), Size)))
            (isAtTop, Opacity) = (!isAtTop, 0);
        Position = Place(isAtTop);
        Opacity = layer.Stage.CanUseThings ? Math.Min(1, Opacity + App.Time.Delta * 5) : 0;
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Pill(Size), Vector2.Zero);
        PaintShine(painter);
        var badge = new Vector2(62 - Size.X / 2, 0);
        painter.Circle(badge, 40, Palette.Get("indigo", 2));
        painter.Draw(icon, badge - icon.Bounds.Center * 0.6f, 0.6f);
    }

    private void PaintShine(Painter painter)
    {
        if (shine is <= 0 or >= 1) return;
        var x = (shine - 0.5f) * (Size.X + 200);
        painter.Push();
        painter.Clip(Box.Grow(-5), Size.Y / 2 - 5);
        painter.Line(new(x - 40, -Size.Y), new(x + 40, Size.Y), Palette.Get("sun", 1), 90);
        painter.Pop();
    }

    /// <summary>The place at the upper or lower edge, clear of the clock above and of the belt below.</summary>
    private Vector2 Place(bool top)
    {
        var isBare = ((HintLayer)Parent!).Stage.isDisableUI || !(tutorialManager.Shows(HudPart.Left) || tutorialManager.WantsADrag);
        return new(0, (top ? 1 : -1) * (App.Screen.Visible.Top - Size.Y / 2 - Edge - (isBare ? 0 : Display)));
    }
}
