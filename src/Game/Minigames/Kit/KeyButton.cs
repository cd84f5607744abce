namespace CoreGame;

/// <summary>A large button with a sign and a word, and the key that does the same. It sinks for a moment however it is pressed.</summary>
public class KeyButton : Button
{
    private const float FlashSeconds = 0.25f;
    private readonly string family;
    private double flashesUntil;

    public KeyButton(string name, Picture sign, string text, Key key, string family, Action pressed)
    {
        (Name, this.family, Size) = (name, family, new(290, 124));
        Add(new Image(sign) { Size = new(84), Position = new(-88, 4) });
        Add(new Label(text, Style.Button with { Size = 40, MaxLines = 1 }) { Size = new(168, 60), Position = new(44, 4) });
        Add(new KeyCap(key.ToString()) { Position = new(-Size.X / 2 + 12, Size.Y / 2 - 8), Scale = 1.3f });
        Clicked += () =>
        {
            flashesUntil = App.Time.Seconds + FlashSeconds;
            pressed();
        };
    }

    protected override void Paint(Painter painter)
    {
        var isDown = IsPressed || App.Time.Seconds < flashesUntil;
        painter.Fill(Box, Palette.Get(family, 3), 24);
        painter.Fill(isDown ? Box with { Top = Box.Top - 8 } : Box with { Bottom = Box.Bottom + 8 }, Palette.Get(family, isDown ? 2 : 1), 24);
        if (IsHovered && !isDown) painter.Fill(Box with { Bottom = Box.Bottom + 8 }, Style.White.Fade(0.25f), 24);
    }
}
