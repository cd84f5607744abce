/*
 * Loads the rows of targets for the shooting gallery from one table. Row builds each of them and
 * calls Kind for what can appear in it and Turn for the stretches of its path.
 */
namespace CoreGame;

/// <summary>What there is to shoot at in the gallery.</summary>
public sealed class GalleryLibrary : ContentLibrary
{
    private GalleryLibrary() { }

    public static GalleryLibrary instance { get; } = new();
    public static TargetRow[] Rows { get; private set; } = [];

    protected override void Load() => Rows = [.. ContentFile.Read("shooting/targets.json", Row)];

    private static TargetRow Row(ContentRecord record)
    {
        record.Needs("row", "at", "kinds");
        return new(record.Text("row"), record.Point("at"), record.Number("count", 1), record.Flag("isRight"), record.Flag("bobs"),
            [.. record.Records("kinds").Select(Kind)], [.. record.Records("path").Select(Turn)]);
    }

    /// <summary>
    /// The percentage is a weight, not a share of 100: weights 1 and 3 come up in one and three of
    /// four draws.
    /// </summary>
    private static TargetKind Kind(ContentRecord record) => new(
        Picture.Load($"art/gallery/{record.Text("picture")}.svg"), record.Number("percentage", 1), record.Number("score", 1));

    private static Waypoint Turn(ContentRecord record)
    {
        // A stretch has one goal; y wins if x is given too.
        var isUp = record.Has("y");
        return new(record.Fraction(isUp ? "y" : "x"), isUp, record.Fraction("turn"));
    }
}
