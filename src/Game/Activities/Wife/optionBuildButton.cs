namespace CoreGame;

/// <summary>A business that the wife could open: how it looks, what she must know for it and what a day brings.</summary>
public sealed class optionBuildButton : CardButton
{
    public static readonly Vector2 Cell = new(380, 372);

    public optionBuildButton(WifeRoom room, Action chosen) : base(Cell, chosen)
    {
        Name = $"{room.Kind}";
        Add(new Image(room.Picture) { Size = new(300, 160), Position = new(0, 88) });
        Add(new Label(room.Name, Style.Name.Centered with { MaxLines = 1 }) { Size = new(344, 48), Position = new(0, -20) });
        Add(new Label(room.HasSkills ? ColorText.ToGreen(room.SkillText) : room.SkillText, Style.Note.Centered with { LineHeight = 1.05f })
        {
            Size = new(344, 68), Position = new(0, -78),
        });
        Add(new Amount("coin", room.Income, signed: true) { Position = new(0, -140) });
    }
}
