/*
 * Turns the floor lines of a scene file into paintable Stills. The public Lay groups neighbouring
 * lines of one kind, wraps each in a Floor and hands the group to the private Lay, which works out
 * bounds and frames. When a Still is painted, Paint chooses between a fill of the whole area, road
 * markings, water, or rims followed by surfaces. Edge and Tone derive the style and colour of a
 * border from the piece's name unless options say otherwise. Cover and Tufts do the drawing for
 * rims and banks; a positive shift is upwards.
 */
using System.Collections.Concurrent;

namespace CoreGame;

/// <summary>The ground of an outdoor scene: lawns, roads, water and fields with their edges.</summary>
public sealed class Ground(Rect area)
{
    public const string RoadLine = "ground/road-line";
    private const int WaterFrames = 4;

    /// <summary>
    /// Edge can derive these from the name of a piece, except "quay", which has to be given by the
    /// option "edge".
    /// </summary>
    public static IReadOnlyList<string> Edges { get; } = ["lawn", "soft", "kerb", "dike", "shore", "quay", "none"];

    /// <summary>Consecutive floors of one kind are painted together:
    /// first edges, then surfaces, so that roads run into each other.</summary>
    public IEnumerable<Still> Lay(IReadOnlyList<SceneLine> floors)
    {
        for (int i = 0, next; i < floors.Count; i = next)
        {
            var first = floors[i];
            // A floor without a curve fills the whole area and starts no group. Two asphalt lines
            // followed by grass give two Stills; asphalt lines with different edges are split as
            // well. Lines are not reordered, so later ones still lie on top.
            for (next = i + 1; next < floors.Count && first.Curve != "" && floors[next].Piece == first.Piece
                && Edge(floors[next]) == Edge(first);) next++;
            yield return Lay([.. floors.Skip(i).Take(next - i).Select(l => new Floor(l))]);
        }
    }

    public static bool IsWater(SceneLine line) =>
        line.Piece.StartsWith("ground/water", StringComparison.Ordinal) && line.Option("edge") != "none";

    /// <summary>A piece of ground: a wide line for a road or path, otherwise a filled outline.</summary>
    private sealed class Floor(SceneLine line)
    {
        /// <summary>
        /// GetOrAdd may call its factory more than once when painters compete, but a single Lazy is
        /// kept for each gap, and that one computes the points once.
        /// </summary>
        private readonly ConcurrentDictionary<float, Lazy<Vector2[]>> beads = new();

        public SceneLine Line => line;
        public float Wide { get; } = line.Number("wide");
        /// <summary>
        /// An empty curve becomes a single point, so the property can be built for a floor that
        /// fills the area too.
        /// </summary>
        public Curve Curve { get; } = line.Curve == "" ? Curve.Parse("M0 0", false)
            : Curve.Parse(line.Curve, line.Option("wide") == null && line.Piece != RoadLine);

        /// <summary>Points along the border. They are computed once, also when several painters ask at the same time.</summary>
        public Vector2[] Beads(float gap) => beads.GetOrAdd(gap, static (gap, floor) =>
            new(() => (floor.Wide > 0 ? floor.Curve.Widen(floor.Wide) : floor.Curve).Beads(gap)), this).Value;

        public Ink Ink(int frame = 0, bool dark = false)
        {
            // A name without a slash is a palette colour, not a picture.
            if (!line.Piece.Contains('/')) return Palette.Get(line.Piece);
            // Frame 0 keeps the name; frame 2 turns "ground/water-1" into "ground/water-3".
            var name = frame > 0 ? line.Piece.Replace("water-1", $"water-{frame + 1}", StringComparison.Ordinal) : line.Piece;
            var start = line.Numbers is [var x, var y, ..] ? new Vector2(x, y) : Vector2.Zero;
            var swap = line.Option("swap");
            // The night picture needs both darkness and a piece that has one; otherwise the day
            // picture is used.
            var tile = dark && PieceLibrary.Find(name).Night != null ? PieceLibrary.AfterDark(name, swap)
                : PieceLibrary.Picture(name, swap);
            return new(Color.White, tile, start, line.Number("k", 1));
        }
    }

    private Still Lay(Floor[] floors)
    {
        // Edges reach beyond the floor, so the bounds grow by half the width plus 0.7: a road 2
        // wide gets 1.7 on each side of its line. Drawing further out means raising this margin.
        var bounds = floors[0].Line.Curve == "" ? area
            : floors.Select(f => f.Curve.Bounds.Grow(f.Wide / 2 + 0.7f)).Aggregate((a, b) => a.Union(b));
        var frames = floors[0].Line.Piece.StartsWith("ground/water-1", StringComparison.Ordinal) ? WaterFrames : 1;
        return new(bounds, frames, (p, frame, dark) => Paint(p, floors, frame, dark));
    }

    private void Paint(Painter p, Floor[] floors, int frame, bool dark)
    {
        var first = floors[0].Line;
        // Darkness matters for this fill alone; the branches below paint the same by day and
        // night.
        if (first.Curve == "") p.Fill(area, floors[0].Ink(dark: dark));
        else if (first.Piece == RoadLine)
            foreach (var floor in floors) Marking(p, floor);
        else if (Edge(first) is "shore" or "quay")
            foreach (var floor in floors) Water(p, floor, frame);
        else
        {
            // Two passes: if each floor were finished in turn, the rim of the second road would
            // run across the surface of the first where they meet.
            foreach (var floor in floors) Rim(p, floor);
            foreach (var floor in floors)
            {
                // Soft floors with tone dirt1 or dirt2 spread by 0.03, as far as the last layer of
                // their rim. Other soft paths shrink by 0.05 a side and let the rim show: a paving
                // path 2 wide is drawn 1.9 wide.
                var grow = Edge(floor.Line) != "soft" ? 0 : Tone(floor.Line) is "dirt1" or "dirt2" ? 0.03f : floor.Wide > 0 ? -0.05f : 0;
                Cover(p, floor, floor.Ink(), grow);
            }
        }
    }

    /// <summary>
    /// The option wins. Otherwise the second part of the name decides: "ground/grass-deep" splits
    /// into ground, grass and deep, which gives "lawn".
    /// </summary>
    private static string Edge(SceneLine line) => line.Option("edge") ?? line.Piece.Split('/', '-').ElementAtOrDefault(1) switch
    {
        "grass" => "lawn",
        "dirt" or "paving" or "bricks" or "sand" or "mud" or "planks" => "soft",
        "asphalt" or "plaza" => "kerb",
        "water" => "shore",
        "rice" or "soil" => "dike",
        _ => "none",
    };

    /// <summary>The colour of a floor's border.</summary>
    private static string Tone(SceneLine line)
    {
        // Cuts off the prefix, so the piece must start with "ground/". The callers ask for a tone
        // just where the edge is "soft".
        var tone = line.Piece["ground/".Length..] switch
        {
            "grass-light" => "grass1", "grass-deep" => "grass3", "grass" => "grass2", "paving" or "mud" => "dirt3",
            "sand" => "dirt1", "bricks" => "clay3", "planks" => "wood3", _ => "dirt2",
        };
        // A swap changes the colour but keeps the shade number at the end: with "dirt>clay", dirt3
        // becomes clay3. The first fitting pair counts.
        foreach (var pair in line.Option("swap")?.Split(',') ?? [])
            if (pair.Split('>') is [var from, var to] && tone[..^1] == from) return to + tone[^1];
        return tone;
    }

    /// <summary>
    /// Within a case, later layers cover earlier ones, so their order matters. At the kerb the pale
    /// stone1 stays visible between two layers of stone3. An edge of "none" draws nothing.
    /// </summary>
    private static void Rim(Painter p, Floor floor)
    {
        switch (Edge(floor.Line))
        {
            case "lawn":
                Tufts(p, floor, floor.Ink(), 0.36f, 0.3f);
                break;
            case "soft":
                Cover(p, floor, Palette.Get("grass3"), 0.1f);
                Tufts(p, floor, Palette.Get(Tone(floor.Line)), 0.2f, 0.23f);
                Cover(p, floor, Palette.Get(Tone(floor.Line)), 0.03f);
                break;
            case "kerb":
                Cover(p, floor, Palette.Get("shadow").Fade(0.16f), 0.24f);
                Cover(p, floor, Palette.Get("stone3"), 0.18f);
                Cover(p, floor, Palette.Get("stone1"), 0.15f, 0.05f);
                Cover(p, floor, Palette.Get("stone3"), 0.02f);
                break;
            case "dike":
                Cover(p, floor, Palette.Get("grass3"), 0.3f);
                Tufts(p, floor, Palette.Get("grass2"), 0.3f, 0.26f);
                Cover(p, floor, Palette.Get("dirt4"), 0.16f);
                Cover(p, floor, Palette.Get("dirt3"), 0.16f, 0.08f);
                break;
        }
    }

    /// <summary>Water lies lower than its bank: the same outline again, further down.</summary>
    private static void Water(Painter p, Floor floor, int frame)
    {
        var stone = Edge(floor.Line) == "quay";
        var deep = stone ? 0.62f : 0.3f;
        // The bank is painted over the whole outline first, and the water then leaves a strip of
        // it free at the upper edge. On a shore the strip is 0.3 high: dirt3 for the first 0.13,
        // dirt4 below.
        var low = floor.Curve.Move(new(0, -deep));
        if (stone)
        {
            Cover(p, floor, Palette.Get("stone3"), 0.2f);
            Cover(p, floor, Palette.Get("stone1"), 0.17f, 0.05f);
            Cover(p, floor, Palette.Get("stone3"), 0);
            Cover(p, floor, Palette.Get("stone4"), 0, -0.34f);
        }
        else
        {
            Cover(p, floor, Palette.Get("dirt3"), 0);
            Cover(p, floor, Palette.Get("dirt4"), 0, -0.13f);
        }
        p.Push();
        // Water and foam stay where the outline and its lowered copy overlap. Pop lifts the clips
        // again, because the grass that follows reaches over the bank.
        p.Clip(floor.Curve);
        p.Clip(low);
        p.Fill(floor.Curve, floor.Ink(frame));
        // The foam comes and goes
        var swell = frame is 1 or 2 ? 0.03f : 0;
        p.Stroke(floor.Curve.Move(new(0, -deep - 0.04f - swell)), Palette.Get("water3"), 0.22f);
        p.Stroke(floor.Curve.Move(new(0, -deep - swell)), Palette.Get("white"), 0.1f);
        p.Pop();
        if (stone) return;
        Tufts(p, floor, Palette.Get("grass3"), 0.2f, 0.2f, 0.02f);
        Tufts(p, floor, Palette.Get("grass2"), 0.2f, 0.2f, 0.07f);
        p.Stroke(floor.Curve.Move(new(0, 0.14f)), Palette.Get("grass2"), 0.12f);
    }

    private static void Marking(Painter p, Floor floor)
    {
        // A marking without a width gets 0.1, and its solid line has round ends.
        var (ink, width) = (Palette.Get("paper1").Fade(0.85f), floor.Wide > 0 ? floor.Wide : 0.1f);
        if (floor.Line.Has("solid")) p.Stroke(floor.Curve, ink, width, round: floor.Wide == 0);
        else p.Stroke(floor.Curve, ink, width, 1.1f, 1.1f, round: false);
    }

    /// <summary>The floor itself, wider by `grow` on every side and a little higher.</summary>
    private static void Cover(Painter p, Floor floor, Ink ink, float grow, float up = 0)
    {
        var curve = up == 0 ? floor.Curve : floor.Curve.Move(new(0, up));
        if (floor.Wide == 0) p.Fill(curve, ink);
        if (floor.Wide > 0 || grow > 0) p.Stroke(curve, ink, floor.Wide + grow * 2);
    }

    /// <summary>The round tufts along an edge.</summary>
    private static void Tufts(Painter p, Floor floor, Ink ink, float size, float gap, float up = 0) =>
        p.Beads(floor.Beads(gap), ink, size, up);
}
