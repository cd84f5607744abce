namespace CoreGame;

/// What pieces.json knows about a drawing of the world. All measures are world units from the piece's own origin, y upwards.
public sealed record Piece
{
    /// Where it is drawn when that is not the piece's own name.
    public string? File { get; set; }
    /// The drawing to use after dark.
    public string? Night { get; set; }
    public string Kind { get; set; } = "";
    public Vector2? Size { get; set; }
    /// Ground that nobody can walk through.
    public Rect? Ground { get; set; }
    public Vector2? Door { get; set; }
    /// Warm circles after dark: x, y, radius, and how far an open flame or bulb dazzles.
    public float[][] Lights { get; set; } = [];
    /// Where smoke or steam rises.
    public Vector2? Smoke { get; set; }
    /// What moves by itself.
    public Motion[] Moves { get; set; } = [];
    /// The groups of the drawing that do.
    public IEnumerable<string> MovingGroups => Moves.Select((_, i) => i == 0 ? "moves" : $"moves{i + 1}");
    /// Hangs on the back wall, lies on the floor, or is a door in a side wall.
    public bool Wall { get; set; }
    public bool Flat { get; set; }
    public bool Side { get; set; }
    /// Blank boards for names, and the degrees by which the name leans.
    public Rect? Sign { get; set; }
    public Rect? Sign2 { get; set; }
    public Rect? Sign3 { get; set; }
    public float SignTurn { get; set; }

    /// Where somebody stands to use it, and where the staff stands.
    public Vector2[] Stand { get; set; } = [];
    public Vector2[] Serve { get; set; } = [];
    public Seat[] Sit { get; set; } = [];
    public Seat[] Lie { get; set; } = [];
    /// Where a garden plant stands in a pot or patch.
    public Vector2? Soil { get; set; }

    public int Level { get; set; }
    /// Centre, right, back, left.
    public string[] Faces { get; set; } = [];
    public string? PartOf { get; set; }
    /// The names and prices of what can stand in an apartment.
    public string? Entry { get; set; }
    public string? Type { get; set; }
    public int Value { get; set; }
    public bool Default { get; set; }
    public string? Use { get; set; }

    public Rect? Board(int index) => index switch { 0 => Sign, 1 => Sign2, 2 => Sign3, _ => null };
}

/// Where the feet of somebody are who sits or lies, and how he is turned.
public sealed record Seat(Vector2 At, string Face = "front", float Up = 0, float Turn = 0, float K = 1)
{
    public string? Cover { get; set; }
}
