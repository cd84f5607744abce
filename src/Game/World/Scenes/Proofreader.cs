/*
 * Checks a scene's layout line by line before it is used to build the scene. `Look` picks the file
 * and hands it to a `Proofreader`, whose `Read` replaces the lists in that same object with
 * filtered ones. `Sound` runs a check on each line; a check rejects a line by throwing a
 * `FormatException`, and its other results are discarded.
 */
namespace CoreGame;

public static class SceneLook
{
    /// <summary>The file with the layout that this scene shows, mostly its own. Lines that cannot be shown are removed.</summary>
    public static SceneFile Look(this SceneFile scene)
    {
        var look = scene.Like == null ? scene : SceneFile.Load(scene.Like);
        new Proofreader(look).Read();
        return look;
    }
}

/// <summary>Removes the lines that cannot be shown from a scene file, with a line in the log for each.
/// Later readers can trust the rest.</summary>
internal sealed class Proofreader(SceneFile file)
{
    private static readonly string[] numberOptions = ["k", "up", "z", "n", "wide"];

    public void Read()
    {
        // `Room` appends a shade number to the rim, so "paper" is tested here as "paper1".
        if (file.Rim is { } rim && !Palette.Has(rim + 1))
        {
            Log.Warn($"{file.Path}: rim: \"{rim}\" is no family of colours");
            file.Rim = "paper";
        }
        file.Floors = Sound("floors", file.Floors, CheckSurface);
        file.Walls = Sound("walls", file.Walls, CheckSurface);
        file.Put = Sound("put", file.Put, CheckPiece);
        file.Grow = Sound("grow", file.Grow, CheckPiece);
        file.Closed = Sound("closed", file.Closed, line => Curve.Parse(line.Text, outline: true));
        file.Light = Sound("light", file.Light, CheckLight);
        // A group keeps its key even if all its lines are dropped, so it can still be found by
        // name.
        file.Groups = file.Groups.ToDictionary(group => group.Key, group => Sound($"groups.{group.Key}", group.Value, CheckPiece));
        file.Strips = file.Strips.ToDictionary(
            strip => strip.Key, strip => strip.Value with { Put = Sound($"strips.{strip.Key}", strip.Value.Put, CheckPiece) });
    }

    /// <summary>
    /// Only a `FormatException` drops a line; any other exception from a check ends the reading.
    /// </summary>
    private string[] Sound(string field, string[] lines, Action<SceneLine> check) => [.. SceneLine.All(lines).Where(line =>
    {
        try
        {
            check(line);
            return true;
        }
        catch (FormatException e)
        {
            Log.Warn($"{file.Path}: {field}, \"{line.Text}\": {e.Message}");
            return false;
        }
    }).Select(line => line.Text)];

    private static void CheckPiece(SceneLine line)
    {
        CheckOptions(line);
        // With "wall" or "exit" as third word, `Layout` takes y from the room's bounds, so x alone
        // is enough.
        if (line.Numbers.Length < (line.Words is [_, _, "wall" or "exit", ..] ? 1 : 2)) throw new FormatException("a number is missing");
        if (line.Piece.StartsWith("animals/", StringComparison.Ordinal)) return;
        var piece = PieceLibrary.Find(line.Piece);
        // The sign at index i needs a board at index i, so a second sign fails on a piece with one
        // board.
        if (line.Signs.Where((_, i) => piece.Board(i) == null).FirstOrDefault() is { } name)
            throw new FormatException($"the piece has no board for \"{name}\"");
    }

    private static void CheckSurface(SceneLine line)
    {
        CheckOptions(line);
        if (line.Curve != "") Curve.Parse(line.Curve, outline: false);
        if (line.Piece != Ground.RoadLine && !Palette.Has(line.Piece)) PieceLibrary.Find(line.Piece);
        if (line.Option("edge") is { } edge && !Ground.Edges.Contains(edge) && !Palette.Has(edge))
            throw new FormatException($"edge={edge} is no edge");
    }

    private static void CheckLight(SceneLine line)
    {
        if (line is not ({ Piece: "glow", Numbers.Length: 3 } or { Piece: "fireflies", Numbers.Length: 4 } or { Words: ["always", _] }))
            throw new FormatException("this is no light");
    }

    private static void CheckOptions(SceneLine line)
    {
        foreach (var option in numberOptions) line.Number(option);
        // `Layout` cuts n to a whole number: 0.5 would place nothing, while 1.5 passes and places
        // one piece.
        if (line.Number("k", 1) <= 0 || line.Number("n", 1) < 1) throw new FormatException("nothing would be seen");
        line.Point("by");
        PieceLibrary.Swap(line.Option("swap"));
    }
}
