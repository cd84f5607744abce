namespace CoreGame;

/// <summary>The drawings of a garden place, the same in the world and in its popup.
/// Soil is where plant and weeds stand, in world units.</summary>
public sealed record PlotLook(Picture? Pot, Picture? Weeds, Picture? Plant, Vector2 Soil, float PlantSize, float Liveliness)
{
    public static PlotLook Of(plantSlot slot)
    {
        var pot = plantLibrary.getPotImage(slot);
        var plant = plantLibrary.instance.ReferencePlantList.ElementAtOrDefault(slot.plantID);
        // Between two drawings a plant still gets a little taller every day
        var grown = plant == null ? 1 : Math.Min(1, (float)slot.plantAge / plant.maxGrowth);
        return new(
            plantLibrary.GetSprite(pot), plantLibrary.GetSprite(plantLibrary.getWeedImage(slot)),
            plantLibrary.GetSprite(plantLibrary.getPlantImage(slot)), PieceLibrary.Find(pot.Split(' ')[0]).Soil ?? Vector2.Zero,
            (plant?.potRequirement > Seeds.Small ? 0.85f : 1.05f) + 0.2f * grown,
            slot.plantCondition < 1 || slot.plantAge == 0 ? 0 : slot.plantCondition < Plot.Healthy ? 0.35f : 1);
    }

    /// <summary>How far the plant reaches above the ground, in world units.</summary>
    public float Height => Soil.Y + (Plant?.Inked.Top ?? 0) * PlantSize / Painter.DrawingUnits;

    /// <summary>In degrees. A healthy plant nods in the wind, a wilting one hangs to one side and hardly moves.</summary>
    public float Lean(float phase) =>
        Liveliness == 0 ? 0 : MathF.Sin((float)App.Time.Seconds * 1.7f + phase) * 2.4f * Liveliness + (1 - Liveliness) * 9;
}
