/*
 * Sets a skill's picture at the left and its name above its progress at the right, all read once
 * when the card is made.
 */
namespace CoreGame;

/// <summary>A skill with its picture, its level and the way to the next one.</summary>
public sealed class SkillCard : Sheet
{
    private const float Text = 112;

    public SkillCard(Skill skill, Vector2 size)
    {
        Size = size;
        var width = size.X - Text - 24;
        // Positions count from the centre. At a width of 788 the column is 652 wide around 44,
        // from -282 to 370, which leaves 24 free at the right.
        var middle = Text + (width - size.X) / 2;
        Add(new Image(skill.Icon) { Size = new(72), Position = new((Text - size.X) / 2, 2) });
        Add(new Label(skill.IsStat ? $"{skill.Name} ({skill.Level})" : skill.Name, Style.Name with { Size = 34, MaxLines = 1 })
        {
            Size = new(width, 46), Position = new(middle, 25),
        });
        Add(Progress(skill, width)).Position = new(middle, -20);
    }

    private static Widget Progress(Skill skill, float width) =>
        !skill.IsStat ? new SkillProgress(skill, width)
        : skill.Level < skill.MaxLevel ? Meter.Of(skill.Experience, skill.Need, width)
        : Meter.Full(width);
}
