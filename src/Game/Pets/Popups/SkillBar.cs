/*
 * Draws a skill's name and progress above a bar filled to its experience divided by
 * petTrainingXPCeiling. Both are worked out in the constructor, so new experience needs a new
 * SkillBar.
 */
namespace CoreGame;

/// <summary>How far a pet has come with one skill.</summary>
public sealed class SkillBar : Widget
{
    private readonly float share;

    public SkillBar(petData pet, PetSkill skill, float width, TextStyle style)
    {
        (Size, share) = (new(width, style.Size + 36), (float)skill.Experience(pet) / GameData.petTrainingXPCeiling);
        var progress = skill.IsInTraining(pet) ? $"{skill.Experience(pet)}/{GameData.petTrainingXPCeiling}"
            : TextLibrary.showText("tX_petSkill_complete");
        Add(new Label($"{skill.Name} ({progress})", style with { MaxLines = 1 })
        {
            Size = new(width, style.Size + 14), Position = new(0, 13),
        });
    }

    /// <summary>
    /// The colour changes from "sun" to "leaf" once the share reaches 1.
    /// </summary>
    protected override void Paint(Painter painter) =>
        Shapes.Bar(painter, Box with { Top = Box.Bottom + 22 }, share, share < 1 ? "sun" : "leaf");
}
