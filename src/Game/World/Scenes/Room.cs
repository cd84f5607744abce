namespace CoreGame;

/// <summary>The shell of a room or yard: its floors, its back wall and the tops of the walls around.</summary>
public sealed class Room(SceneFile file)
{
    public const float WallHeight = 3.2f;
    private const float Rim = 0.24f;
    /// <summary>The width of the dark area around the room; a narrow window shows much of it above and below.</summary>
    private const float Dark = 32;

    /// <summary>What can be seen: the room with its walls and a little of the dark around; more below,
    /// so that the belt does not lie on the exit.</summary>
    public Rect View { get; } =
        new(file.Bounds.Left - Rim, file.Bounds.Bottom - 1.6f, file.Bounds.Right + Rim, file.Bounds.Top + WallHeight + 0.7f);
    public Rect Inside => file.Bounds.Grow(Rim) with { Top = file.Bounds.Top + WallHeight + Rim };

    public Still Build()
    {
        var walls = SceneLine.All(file.Walls).ToArray();
        var floors = SceneLine.All(file.Floors).ToArray();
        var around = View.Grow(Dark);
        return new(around, 1, (p, _, _) =>
        {
            Surroundings(p, around);
            foreach (var line in walls) Wall(p, line);
            foreach (var line in floors) Floor(p, line);
            Shade(p, file.Bounds);
        });
    }

    /// <summary>The dark around the house, its shadow, and the tops of its walls: light above and left, shade right and below.</summary>
    private void Surroundings(Painter p, Rect around)
    {
        var (frame, b, top) = (file.Rim, file.Bounds, file.Bounds.Top + WallHeight);
        p.Fill(around, Palette.Get("indigo4"));
        var seen = p.ClipBox.Grow(0.1f);
        for (var row = 0; row * 0.8f < around.Height; row++)
        for (var x = around.Left + row % 2 * 0.4f; x < around.Right; x += 0.8f)
            if (seen.Contains(new(x, around.Top - row * 0.8f))) p.Circle(new(x, around.Top - row * 0.8f), 0.06f, Palette.Get("indigo3"));
        p.Fill(new(b.Left - 0.1f, b.Bottom - 0.45f, b.Right + 0.5f, top), Palette.Get("shadow").Fade(0.5f));
        p.Fill(Inside, Palette.Get(frame + "3"));
        p.Fill(Inside with { Bottom = top }, Palette.Get(frame + "1"));
        p.Fill(Inside with { Right = b.Left }, Palette.Get(frame + "1"));
        p.Fill(new(b.Left - Rim, b.Bottom - 0.07f, b.Right + Rim, b.Bottom), Palette.Get(frame + "1"));
    }

    private void Wall(Painter p, SceneLine line)
    {
        var (b, top) = (file.Bounds, file.Bounds.Top + WallHeight);
        var (from, to) = line.Numbers is [var left, var right, ..] ? (left, right) : (b.Left, b.Right);
        p.Fill(new Rect(from, b.Top, to, top), Tile(line, new(from, top), 1));
        if (from <= b.Left) return;
        p.Fill(new(from - 0.09f, b.Top, from + 0.09f, top), Palette.Get(file.Rim + "1"));
        p.Fill(new(from + 0.03f, b.Top, from + 0.09f, top), Palette.Get(file.Rim + "3"));
    }

    private void Floor(Painter p, SceneLine line)
    {
        var box = line.Numbers is [var left, var bottom, var right, var top, ..] ? new Rect(left, bottom, right, top) : file.Bounds;
        p.Fill(box, Tile(line, new(box.Left, box.Top), 0.74f));
        if (line.Option("edge") is { } colour && Palette.Has(colour)) p.Outline(box, Palette.Get(colour), 0.08f);
    }

    /// <summary>Where floor and wall meet it is a little darker.</summary>
    public static void Shade(Painter p, Rect b)
    {
        p.Fill(b with { Bottom = b.Top - 0.24f }, Palette.Get("shadow").Fade(0.2f));
        p.Fill(b with { Right = b.Left + 0.14f }, Palette.Get("shadow").Fade(0.14f));
    }

    private static Ink Tile(SceneLine line, Vector2 start, float scale) => line.Piece.Contains('/')
        ? new Ink(Color.White, PieceLibrary.Picture(line.Piece, line.Option("swap")), start, line.Number("k", scale))
        : Palette.Get(line.Piece);
}
