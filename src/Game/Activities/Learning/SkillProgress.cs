/*
 * Draws one row with the level on the left, a bar in the middle and the experience on the right.
 * The constructor reads the skill once and Paint uses the stored share, so a later change of the
 * skill needs a new widget.
 */
namespace CoreGame;

/// <summary>The level of a skill, and how far it is to the next.</summary>
public sealed class SkillProgress : Widget
{
    private const float LevelWidth = 150, NumberWidth = 150, Height = 28;
    private readonly float share;
    private readonly bool isFinished;

    public SkillProgress(Skill skill, float width)
    {
        (Size, isFinished) = (new(width, 44), skill.IsFinished);
        // The cast keeps the fraction: 30 of 120 gives 0.25, where integer division would give 0.
        // A finished skill fills the bar without any division.
        share = isFinished ? 1 : skill.Experience / (float)skill.Need;
        var style = Style.Text with { Size = 30, MaxLines = 1, SmallestSize = 22 };
        Add(new Label(TextLibrary.showText("tX_levelOf", $"{skill.Level}", $"{skill.MaxLevel}"), style)
        {
            Size = new(LevelWidth - 8, Size.Y), Position = new((LevelWidth - 8 - width) / 2, 0),
        });
        Add(new Label(isFinished ? TextLibrary.showText("tX_levelMax") : $"{skill.Experience} / {skill.Need}", style.Right)
        {
            Size = new(NumberWidth - 8, Size.Y), Position = new((width + 8 - NumberWidth) / 2, 0), Color = isFinished ? Style.Gain : null,
        });
    }

    /// <summary>
    /// The bar takes what the two texts leave: at a width of 700 it is 700 - 150 - 150 = 400 wide.
    /// </summary>
    protected override void Paint(Painter painter) => Shapes.Track(
        painter, new(Box.Left + LevelWidth, -Height / 2, Box.Right - NumberWidth, Height / 2), share, isFinished ? "leaf" : "teal");
}
