namespace CoreGame;

/// A command to click, with the key that does the same.
public sealed class petTraining_commandButton : Button
{
    private const float FlashSeconds = 0.25f;
    private double flashesUntil;

    public petTraining_commandButton(PetCommand command, Action<PetCommand> chosen)
    {
        (Command, Name, Size) = (command, command.Name, new(290, 124));
        Add(new Image(command.Sign) { Size = new(84), Position = new(-88, 4) });
        Add(new Label(command.Text, Style.Button with { Size = 40, MaxLines = 1 }) { Size = new(168, 60), Position = new(44, 4) });
        Add(new KeyCap(command.Key.ToString()) { Position = new(-Size.X / 2 + 12, Size.Y / 2 - 8), Scale = 1.3f });
        Clicked += () =>
        {
            flashesUntil = App.Time.Seconds + FlashSeconds;
            chosen(command);
        };
    }

    public PetCommand Command { get; }

    protected override void Paint(Painter painter)
    {
        var isDown = IsPressed || App.Time.Seconds < flashesUntil;
        painter.Fill(Box, Palette.Get(Command.Family, 3), 24);
        painter.Fill(isDown ? Box with { Top = Box.Top - 8 } : Box with { Bottom = Box.Bottom + 8 },
            Palette.Get(Command.Family, isDown ? 2 : 1), 24);
        if (IsHovered && !isDown) painter.Fill(Box with { Bottom = Box.Bottom + 8 }, Style.White.Fade(0.25f), 24);
    }
}
