namespace CoreGame;

/// How a part of a piece moves by itself. The part is a group of its drawing: "moves", for the second in the list "moves2", and so on.
public sealed record Motion
{
    public MotionKind How { get; set; }
    /// Around what it turns or grows, from the piece's own origin.
    public Vector2 At { get; set; }
    /// How long it takes until it begins anew.
    public float Seconds { get; set; } = 1;
    /// How far it goes to either side: degrees for what turns, otherwise units.
    public float Reach { get; set; }
    /// A wheel looks the same so many times in a turn; so many cabins go round a hub.
    public int Alike { get; set; } = 1;
}

public enum MotionKind
{
    /// Fans and drums.
    spin,
    /// The cabins of a Ferris wheel, which stay upright; the drawing shows one of them.
    orbit,
    /// The hands of a clock; the drawing shows noon.
    second, minute, hour,
    /// Pendulums, flags and tails.
    swing,
    /// Swims to and fro, and turns round.
    drift,
    /// Goes up and down.
    bob,
    /// Bubbles, steam and notes.
    rise,
    /// Flames and screens.
    flicker,
}
