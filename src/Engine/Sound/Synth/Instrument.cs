namespace Tirovan.Engine;

/// How an instrument sounds and how it is handled. One note sounds all its layers at once.
internal sealed class Instrument
{
    public string? About { get; init; }
    public ToneLayer[] Layers { get; init; } = [];
    /// In dB beside the other instruments.
    public float Gain { get; init; }
    /// Its seat, from -1 (left) to 1 (right).
    public float Place { get; init; }
    /// How much of it reaches the echo.
    public float Room { get; init; } = 0.25f;
    /// Two bodies sound as one: cents between them, distance of their seats.
    public float[]? Twin { get; init; }
    /// Seconds in which a note glides in from the one before, if no rest parts them.
    public float Slur { get; init; }
    /// Strokes a second while a note lasts, as on shaken bamboo.
    public float Roll { get; init; }
    /// Quarter notes between the strings of a chord.
    public float Strum { get; init; }
    /// String 1 is the first chord tone from here upwards.
    public string Low { get; init; } = "c4";
    /// For drums: each stroke's letter, with the instrument and the note that it sounds.
    public Dictionary<string, string> Strokes { get; init; } = [];
}

/// One source of sound with its filter and envelope. It has one of Wave, Modes, String and Noise.
internal sealed class ToneLayer
{
    /// A steady tone: loudness of its harmonics 1, 2, 3 and so on.
    public float[]? Wave { get; init; }
    /// A struck body: for each partial times the pitch, loudness, seconds until it has faded.
    public float[][]? Modes { get; init; }
    /// A plucked string: seconds it rings, seconds it stays bright, where it is plucked (0 to 0.5).
    public float[]? String { get; init; }
    public bool Noise { get; init; }
    /// Bends the wave: times the pitch (in halves), depth, seconds until that has faded.
    public float[]? Fm { get; init; }
    public float Gain { get; init; }
    /// Seconds to rise, seconds to fall, held level, seconds to fade after the note.
    public float[] Env { get; init; } = [0.002f, 1, 1, 0.1f];
    /// Times a second, cents, seconds until it is full.
    public float[]? Vibrato { get; init; }
    /// Times a second, depth from 0 to 1.
    public float[]? Tremolo { get; init; }
    /// Semitones away from the pitch at the start, seconds to reach it.
    public float[]? Bend { get; init; }
    /// "low 2400", "high 300" or "band 900 4" (4: how narrow). "400>900" moves during the note; under 30: times the pitch.
    public string? Filter { get; init; }
}
