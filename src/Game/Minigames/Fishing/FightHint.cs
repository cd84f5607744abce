namespace CoreGame;

/// <summary>Explains the fight, until the player has landed his first fish.</summary>
public sealed class FightHint : Label
{
    private readonly Fishing_CrossHair crosshair;
    private readonly string how = TextLibrary.showText("tX_fishingMinigameTutorial_windows1");
    private readonly string praise = TextLibrary.showText("tX_fishingMinigameTutorial_hasFish");
    private readonly double start = App.Time.Seconds;

    public FightHint(Fishing_CrossHair crosshair) : base("", CoreGame.Style.Text.Centered) =>
        (this.crosshair, Size, Position) = (crosshair, new(900, 96), new(130, 440));

    protected override void Update()
    {
        // The fight begins with the ring on the fish, so the praise would come before the explanation
        var isPraised = crosshair.hasFish && App.Time.Seconds > start + 4;
        (Text, Color) = isPraised ? (praise, CoreGame.Style.Gain) : (how, CoreGame.Style.Ink);
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Pill(Layout.Size + new Vector2(80, 30)), Vector2.Zero);
        base.Paint(painter);
    }
}
