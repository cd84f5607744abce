namespace CoreGame;

/// <summary>Asks whether to build something that takes materials. While some of them are missing it only says which.</summary>
public sealed class BuildQuestion : ConfirmationPanel
{
    public BuildQuestion(Materials materials, string question, string missing, Action build) : base(question, build)
    {
        materials.ShowIn(frame.Things);
        if (materials.Things.Length > 4) frame.Things.Scale = 0.94f;
        if (!materials.AreThere) Refuse(ColorText.WithNames(missing));
    }
}
