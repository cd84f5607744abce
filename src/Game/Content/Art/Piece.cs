namespace CoreGame;

/// <summary>What pieces.json knows about a drawing of the world.
/// All measures are world units from the piece's own origin, y upwards.</summary>
public sealed record Piece
{
    /// <summary>The file of the drawing, when it does not have the piece's own name.</summary>
    public string? File { get; set; }
    /// <summary>The drawing to use after dark.</summary>
    public string? Night { get; set; }
    public string Kind { get; set; } = "";
    public Vector2? Size { get; set; }
    /// <summary>The ground on which the piece stands, where people cannot walk.</summary>
    public Rect? Ground { get; set; }
    public Vector2? Door { get; set; }
    /// <summary>Warm circles after dark: x, y, radius, and how far an open flame or bulb dazzles.</summary>
    public float[][] Lights { get; set; } = [];
    /// <summary>Where smoke or steam rises.</summary>
    public Vector2? Smoke { get; set; }
    /// <summary>The parts that move by themselves.</summary>
    public Motion[] Moves { get; set; } = [];
    /// <summary>The names of the groups in the drawing that move: "moves", "moves2" and so on.</summary>
    public IEnumerable<string> MovingGroups => Moves.Select((_, i) => i == 0 ? "moves" : $"moves{i + 1}");
    /// <summary>`Wall`: the piece hangs on the back wall. `Flat`: it lies on the floor. `Side`: it is a door in a side wall.</summary>
    public bool Wall { get; set; }
    public bool Flat { get; set; }
    public bool Side { get; set; }
    /// <summary>Blank boards for names, and the degrees by which the name leans.</summary>
    public Rect? Sign { get; set; }
    public Rect? Sign2 { get; set; }
    public Rect? Sign3 { get; set; }
    public float SignTurn { get; set; }

    /// <summary>`Stand`: where people stand to use the piece. `Serve`: where the staff stands.</summary>
    public Vector2[] Stand { get; set; } = [];
    public Vector2[] Serve { get; set; } = [];
    public Seat[] Sit { get; set; } = [];
    public Seat[] Lie { get; set; } = [];
    /// <summary>Where a garden plant stands in a pot or patch.</summary>
    public Vector2? Soil { get; set; }

    public int Level { get; set; }
    /// <summary>The drawings of the piece seen from each side: centre, right, back, left.</summary>
    public string[] Faces { get; set; } = [];
    public string? PartOf { get; set; }
    /// <summary>The names and prices of what can stand in an apartment.</summary>
    public string? Entry { get; set; }
    public string? Type { get; set; }
    public int Value { get; set; }
    public bool Default { get; set; }
    public string? Use { get; set; }

    public Rect? Board(int index) => index switch { 0 => Sign, 1 => Sign2, 2 => Sign3, _ => null };
}

/// <summary>A place to sit or lie: where the feet of the person are, and which way he faces.</summary>
public sealed record Seat(Vector2 At, string Face = "front", float Up = 0, float Turn = 0, float K = 1)
{
    public string? Cover { get; set; }
}
