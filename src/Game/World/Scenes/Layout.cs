namespace CoreGame;

/// <summary>Turns the lines of a scene file into still pieces and blocked ground.</summary>
public sealed class Layout(SceneFile file)
{
    /// <summary>The upper part of a house, which hides people behind it, and the least depth of the ground that a house blocks.</summary>
    private const float RoofHides = 2.3f, Shallowest = 2.5f;
    private static readonly Picture nothing = Picture.Record(new(0, 0, 1, 1), static _ => { });

    /// <summary>Loads all drawings in parallel, so that they are ready when the pieces are placed.</summary>
    public void Fetch() => Parallel.ForEach(SceneLine.All(file.Put.Concat(file.Grow)).DistinctBy(l => (l.Piece, l.Option("swap"))), line =>
    {
        if (!PieceLibrary.Has(line.Piece)) return;
        var piece = PieceLibrary.Find(line.Piece);
        var picture = PieceLibrary.Picture(line.Piece, line.Option("swap"));
        var afterDark = !file.IsRoom && piece.Lights.Length > 0 ? PieceLibrary.AfterDark(line.Piece, line.Option("swap")) : null;
        if (piece.Moves.Length == 0) return;
        afterDark?.Part("");
        picture.Part("");
        foreach (var group in piece.MovingGroups) picture.Part(group);
    });

    /// <summary>Places the pieces of a line; one line can stand for several pieces side by side.</summary>
    public void Put(SceneLine line, Dressing into)
    {
        var y = line.Words[2] switch { "wall" => file.Bounds.Top, "exit" => file.Bounds.Bottom, _ => line.Numbers[1] };
        var count = (int)line.Number("n", 1);
        var step = count == 1 ? Vector2.Zero : Step(line);
        for (var i = 0; i < count; i++) Put(line, new Vector2(line.Numbers[0], y) + step * i, into);
    }

    /// <summary>Places one piece, such as a plant, at many places.</summary>
    public void Grow(SceneLine line, Dressing into)
    {
        for (var i = 0; i + 1 < line.Numbers.Length; i += 2) Put(line, new(line.Numbers[i], line.Numbers[i + 1]), into);
    }

    private static Vector2 Step(SceneLine line) =>
        line.Point("by") ?? new(PieceLibrary.Picture(line.Piece).Bounds.Width / Painter.DrawingUnits * line.Number("k", 1), 0);

    private void Put(SceneLine line, Vector2 at, Dressing into)
    {
        var piece = PieceLibrary.Find(line.Piece);
        var (k, up, flip) = (line.Number("k", 1), line.Number("up"), line.Has("flip"));
        var swap = line.Option("swap");
        into.Stills.Add(new(at + new Vector2(0, up), Signs.Write(line, piece, PieceLibrary.Picture(line.Piece, swap)))
        {
            Name = line.Piece,
            AfterDark = AfterDark(line, piece, swap),
            Scale = k,
            Mirrored = flip,
            Layer = line.Has("flat") || piece.Flat ? Layer.Flat : piece.Wall && !line.Has("inside") ? Layer.Wall : Layer.Standing,
            Lift = up + at.Y - line.Number("z", at.Y),
            Lamps = [.. piece.Lights.Concat(file.IsRoom ? [] : Signs.Lights(line, piece)).Select(l =>
                new Lamp(new Vector2(flip ? -l[0] : l[0], l[1]) * k, l[2] * k, up, l.Length > 3 ? l[3] * k : 0))],
        });
        if (line.Piece is "street/bridge" or "street/bridge-small" or "street/dock") into.Bridges.Add(Planks(line, into.Stills[^1].Bounds));
        if (piece.Ground is not { } foot || piece.Wall || piece.Flat || piece.Side || line.Words[2] is "wall" or "exit") return;
        if (line.IsBuilding && piece.Size is { } size)
            foot = foot with { Top = Math.Min(foot.Top, Math.Max(size.Y - RoofHides, Shallowest)) };
        var box = new Rect(flip ? -foot.Right : foot.Left, foot.Bottom, flip ? -foot.Left : foot.Right, foot.Top);
        box = new Rect(box.Left * k, box.Bottom * k, box.Right * k, box.Top * k).Move(at);
        if (line.Has("open")) into.Blocks.AddRange([box with { Right = box.Left + 0.5f * k }, box with { Left = box.Right - 0.5f * k }]);
        else into.Blocks.Add(box);
    }

    /// <summary>The part of a bridge on which people walk. At the edge of a dock they would stand on the water.</summary>
    private static Rect Planks(SceneLine line, Rect all) => line.Piece != "street/dock" ? all
        : new(all.Left + 0.45f, all.Bottom + 0.4f, all.Right - 0.25f, all.Top);

    private Picture? AfterDark(SceneLine line, Piece piece, string? swap)
    {
        // Sunbeams disappear after dark; the lamps of a room are on by day, too
        if (file.IsRoom) return piece.Kind == "light" ? nothing : piece.Night == null ? null : PieceLibrary.AfterDark(line.Piece, swap);
        return piece.Lights.Length == 0 && piece.Night == null ? null : Signs.Write(line, piece, PieceLibrary.AfterDark(line.Piece, swap));
    }
}
