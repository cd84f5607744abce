/*
 * Keeps a speech bubble above its speaker: the constructor sizes it from its words, and Update
 * moves it along with the speaker and fades it by its age until it removes itself.
 */
namespace CoreGame;

/// <summary>A few words over somebody's head, which disappear after two seconds.</summary>
public sealed class Shout : Bubble
{
    private const float Longest = 430, Line = 44, Seconds = 2.2f, Fades = 0.3f;
    private static readonly Vector2 overHead = new(0, 2.3f), margin = new(56, 36);
    private readonly double start = App.Time.Seconds;
    private readonly Entity speaker;

    public Shout(Entity speaker, string words) : base(SizeOf(words), words)
    {
        this.speaker = speaker;
        Follow();
        App.Tweens.Run(this, 0.5f, 1, 0.2f, scale => Scale = scale, Ease.OutBack);
    }

    protected override void Update()
    {
        Follow();
        Opacity = Math.Min(1, (Seconds - (float)(App.Time.Seconds - start)) / Fades);
        if (Opacity <= 0) Remove();
    }

    private void Follow() => Position = speaker.Scene.Camera.ToCanvas(speaker.WorldPosition + overHead) + new Vector2(0, Size.Y / 2);

    private static Vector2 SizeOf(string words)
    {
        var length = new Label(words, Style.Text).Layout.Size.X;
        // Words 500 long give 550 / 430, so two lines and a bubble of 486 by 124. The extra tenth
        // leaves room for lines that break early.
        var lines = MathF.Ceiling(length * 1.1f / Longest);
        return new Vector2(lines > 1 ? Longest : length, lines * Line) + margin;
    }
}
