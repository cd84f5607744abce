/*
 * Composes the picture of the town that the phone's map shows, using the layout of TownPlan and
 * the floors, buildings and plants of its scene files. Today returns the kept picture or has Paint
 * record a new one. Paint works from the bottom up: the country, the ground of each area, the
 * streets, and then houses and trees together. Scene points pass through an area's projection,
 * while most sizes here are in units of the map.
 */
namespace CoreGame;

/// <summary>Draws the town in small: its own streets, waters, houses and trees, before the mountains.</summary>
public static class TownDrawing
{
    /// <summary>Houses and trees are larger than their true size, so that the player recognises them.</summary>
    private const float HouseScale = 0.092f, TreeScale = 0.105f, BetweenTrees = 25, StreetWidth = 15, NarrowestStreet = 1.9f;
    /// <summary>
    /// The picture together with the building names it was drawn for; null until the map is first
    /// asked for.
    /// </summary>
    private static (string Buildings, Picture Picture)? kept;

    /// <summary>The map as the town is now. It is only drawn again after something has been built.</summary>
    public static Picture Today
    {
        get
        {
            // The joined names serve as the key of the kept picture. Whatever else the drawing
            // should react to must become part of this key.
            var buildings = string.Concat(TownPlan.Areas.SelectMany(TownPlan.Buildings).Select(line => line.Piece));
            if (kept?.Buildings != buildings) kept = (buildings, Picture.Record(Rect.Around(Vector2.Zero, TownPlan.Size), Paint));
            return kept.Value.Picture;
        }
    }

    private static void Paint(Painter painter)
    {
        var sheet = Rect.Around(Vector2.Zero, TownPlan.Size);
        painter.Push();
        painter.Clip(sheet, 26);
        painter.Draw(Icons.Get("map-country"), Vector2.Zero);
        foreach (var area in TownPlan.Areas) PaintGround(painter, area);
        // All the wide dark edges are laid before any light surface, so no edge cuts across a
        // street where two of them meet.
        foreach (var (colour, wider) in ((string, float)[])[("dirt3", 4), ("paper1", 0)])
            foreach (var area in TownPlan.Areas) PaintStreets(painter, area, Palette.Get(colour), wider);
        // Y grows upwards, so pieces further up are drawn first and those lower down stand in
        // front of them.
        foreach (var (line, at, scale) in TownPlan.Areas.SelectMany(Standing).OrderByDescending(piece => piece.At.Y))
            painter.Draw(PieceLibrary.Picture(line.Piece, line.Option("swap")), at, scale, line.Has("flip"));
        painter.Pop();
        // The clip has ended here. Moving in by 3, half the line's width, keeps the frame inside
        // the sheet.
        painter.Outline(sheet.Grow(-3), Palette.Get("paper3"), 6, 24);
    }

    private static void PaintGround(Painter painter, sceneName area)
    {
        var plot = TownPlan.PlotOf(area);
        painter.Fill(plot, Palette.Get("grass2"), 44);
        painter.Push();
        painter.Clip(plot.Grow(8), 50);
        painter.Push(TownPlan.Projection(area));
        // Only floors narrower than a street belong here; PaintStreets takes those from 1.9
        // upwards.
        foreach (var floor in Floors(area).Where(floor => floor.Number("wide") < NarrowestStreet))
        {
            if (ToneOf(floor) is not { } tone) continue;
            var wide = floor.Number("wide");
            // A width of 0 means a closed shape to fill; any other is a line to stroke.
            var curve = Curve.Parse(floor.Curve, wide == 0);
            // The shore goes first, so that the water then covers its middle and leaves a lighter
            // rim. On a filled shape, 0.45 of it stays visible outside.
            if (Ground.IsWater(floor)) painter.Stroke(curve, Palette.Get("water1"), 0.9f);
            if (wide == 0) painter.Fill(curve, Palette.Get(tone));
            else painter.Stroke(curve, Palette.Get(tone), wide * 0.7f);
        }
        painter.Pop();
        painter.Pop();
    }

    /// <summary>The streets of an area, and the roads from its gates to those of its neighbours.</summary>
    private static void PaintStreets(Painter painter, sceneName area, Color colour, float wider)
    {
        var plot = TownPlan.PlotOf(area);
        var gates = WaypointLibrary.List[area].Where(way => way.type == WaypointLibrary.Type.Gate && TownPlan.Areas.Contains(way.To));
        // A road that both areas list is drawn once, from the one with the lower enum value.
        foreach (var gate in gates.Where(gate => gate.From < gate.To))
        {
            // Locate cannot give null here, since both scenes are among the areas of the plan.
            var (from, to) = (TownPlan.Locate(area, gate.Position)!.Value, TownPlan.Locate(gate.To, gate.PositionIndoor)!.Value);
            // The road leaves and arrives straight through its gates. From (0, 0) to (100, 40)
            // through an "up" gate, half is (0, 28), so the bends lie at (0, 28) and (100, 12).
            var half = (to - from) * (gate.Direction is "up" or "down" ? new Vector2(0, 0.7f) : new(0.7f, 0));
            painter.Path($"M{Svg(from)}C{Svg(from + half)} {Svg(to - half)} {Svg(to)}", colour, StreetWidth + wider);
        }
        painter.Push();
        // The gate roads above run between the plots and so must be drawn before this clip.
        painter.Clip(plot.Grow(-12));
        var projection = TownPlan.Projection(area);
        painter.Push(projection);
        // Dividing by the mean of both scales undoes the projection, so streets have about the
        // same width in every area. With scales of 10 and 14, 15 becomes 1.25, which is drawn as
        // 15 again.
        foreach (var street in Floors(area).Where(floor => floor.Number("wide") >= NarrowestStreet && ToneOf(floor) != null))
            painter.Stroke(Curve.Parse(street.Curve, false), colour, (StreetWidth + wider) * 2 / (projection.M11 + projection.M22));
        painter.Pop();
        painter.Pop();
    }

    private static IEnumerable<(SceneLine Line, Vector2 At, float Scale)> Standing(sceneName area)
    {
        var (file, projection) = (TownPlan.FileOf(area), TownPlan.Projection(area));
        foreach (var house in TownPlan.Buildings(area))
            yield return (house, Vector2.Transform(TownPlan.FootOf(house), projection), HouseScale);
        // Holds only the trees that were kept, so a dropped one blocks nobody. Of trees at 0, 20
        // and 30 in a row, the second is dropped and the third stays.
        List<Vector2> planted = [];
        // The numbers of a line are read as pairs of x and y, one pair for each plant.
        foreach (var tree in SceneLine.All(file.Put.Concat(file.Grow)).Where(IsTree))
            foreach (var foot in tree.Numbers.Chunk(2))
            {
                var at = Vector2.Transform(new(foot[0], foot[1]), projection);
                if (!TownPlan.PlotOf(area).Grow(10).Contains(at) || planted.Exists(other => Vector2.Distance(at, other) < BetweenTrees))
                    continue;
                planted.Add(at);
                yield return (tree, at, TreeScale);
            }
    }

    /// <summary>
    /// Plants of 2.4 or less in height are left out.
    /// </summary>
    private static bool IsTree(SceneLine line) =>
        line.Piece.StartsWith("plants/", StringComparison.Ordinal) && PieceLibrary.Find(line.Piece).Size is { Y: > 2.4f };

    private static IEnumerable<SceneLine> Floors(sceneName area) =>
        SceneLine.All(TownPlan.FileOf(area).Floors).Where(floor => floor.Curve.Length > 0);

    /// <summary>The colour of a floor; null when it is too small for the map.</summary>
    private static string? ToneOf(SceneLine floor) => floor.Piece["ground/".Length..] switch
    {
        _ when Ground.IsWater(floor) => "water2",
        "grass-light" or "rice-field" => "grass1",
        "mud" or "soil" => "dirt3",
        "dirt" or "sand" or "paving" or "bricks" or "plaza" or "asphalt" => "dirt1",
        _ => null,
    };

    /// <summary>
    /// Path text counts y downwards and needs a decimal point in every language. (12.34, 5) becomes
    /// "12.3 -5.0".
    /// </summary>
    private static string Svg(Vector2 point) => FormattableString.Invariant($"{point.X:F1} {-point.Y:F1}");
}
