namespace CoreGame;

/// Hops above the widget that it is added to, once a lesson makes it visible.
public sealed class TutorialArrow : Image
{
    public TutorialArrow() : base(Icons.Get("pointer")) => (Name, Size, Visible) = ("arrow", new(72), false);

    protected override void Update()
    {
        var jump = MathF.Abs(MathF.Sin((float)(App.Time.Seconds % 1) * MathF.PI)) * 22;
        Position = new(0, Parent!.Size.Y / 2 + 48 + jump);
    }
}
