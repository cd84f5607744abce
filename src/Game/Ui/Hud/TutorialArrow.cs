namespace CoreGame;

/// <summary>A hand that taps on the widget to which it is added, once a tutorial shows it. In a popup, Enter presses the widget.</summary>
public sealed class TutorialArrow : HandHint
{
    private bool hasOffered;

    public TutorialArrow() => (Name, Visible) = ("arrow", false);

    protected override void Update()
    {
        // On a wide button the hand is beside the text
        Position = new(Math.Max(0, (Parent!.Size.X - Parent.Size.Y) / 2 - 8), 0);
        var all = App.Scenes.Current!.Interface;
        var below = all.At(ToCanvas(Vector2.Zero)) as Button;
        Aim = below == null ? null : ToCanvas(Vector2.Zero);
        base.Update();
        if (hasOffered || Age < 0.2f || gameBase.instance?.PopUpObject?.type != menuType.normal) return;
        (hasOffered, all.Focus) = (true, below);
    }

    protected override void Paint(Painter painter) => PaintTap(painter);
}
