namespace CoreGame;

/// <summary>Something that is on or off. A tap anywhere on the row changes it.</summary>
public sealed class SettingRow : CardButton
{
    private readonly Func<bool> isOn;
    private readonly Switch toggle;

    public SettingRow(float width, string text, Func<bool> isOn, Action change) : base(new(width, 92), change)
    {
        (Name, this.isOn) = (text, isOn);
        Add(new Label(text, Style.Name with { MaxLines = 1 }) { Size = new(width - 220, 60), Position = new(-78, 2) });
        toggle = Add(new Switch { Position = new(width / 2 - 82, 2) });
        toggle.OnClick(null);
        toggle.Set(isOn());
    }

    protected override void Update() => toggle.Set(isOn(), tell: true);
}
