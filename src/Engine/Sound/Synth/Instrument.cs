namespace Tirovan.Engine;

/// <summary>How an instrument sounds and how it is handled. One note sounds all its layers at once.</summary>
internal sealed class Instrument
{
    public string? About { get; init; }
    public ToneLayer[] Layers { get; init; } = [];
    /// <summary>The loudness in dB, compared with the other instruments.</summary>
    public float Gain { get; init; }
    /// <summary>Its seat, from -1 (left) to 1 (right).</summary>
    public float Place { get; init; }
    /// <summary>How much of it reaches the echo.</summary>
    public float Room { get; init; } = 0.25f;
    /// <summary>Two bodies sound as one: cents between them, distance of their seats.</summary>
    public float[]? Twin { get; init; }
    /// <summary>Seconds in which a note glides in from the one before, if no rest parts them.</summary>
    public float Slur { get; init; }
    /// <summary>Strokes a second while a note lasts, as on shaken bamboo.</summary>
    public float Roll { get; init; }
    /// <summary>Quarter notes between the strings of a chord.</summary>
    public float Strum { get; init; }
    /// <summary>String 1 is the first chord tone from here upwards.</summary>
    public string Low { get; init; } = "c4";
    /// <summary>For drums: each stroke's letter, with the instrument and the note that it sounds.</summary>
    public Dictionary<string, string> Strokes { get; init; } = [];
}

/// <summary>One source of sound with its filter and envelope. It has one of Wave, Modes, String and Noise.</summary>
internal sealed class ToneLayer
{
    /// <summary>A steady tone: loudness of its harmonics 1, 2, 3 and so on.</summary>
    public float[]? Wave { get; init; }
    /// <summary>A struck body: for each partial times the pitch, loudness, seconds until it has faded.</summary>
    public float[][]? Modes { get; init; }
    /// <summary>A plucked string: seconds it rings, seconds it stays bright, where it is plucked (0 to 0.5).</summary>
    public float[]? String { get; init; }
    public bool Noise { get; init; }
    /// <summary>Bends the wave: times the pitch (in halves), depth, seconds until that has faded.</summary>
    public float[]? Fm { get; init; }
    public float Gain { get; init; }
    /// <summary>Seconds to rise, seconds to fall, held level, seconds to fade after the note.</summary>
    public float[] Env { get; init; } = [0.002f, 1, 1, 0.1f];
    /// <summary>Times a second, cents, seconds until it is full.</summary>
    public float[]? Vibrato { get; init; }
    /// <summary>Times a second, depth from 0 to 1.</summary>
    public float[]? Tremolo { get; init; }
    /// <summary>Semitones away from the pitch at the start, seconds to reach it.</summary>
    public float[]? Bend { get; init; }
    /// <summary>"low 2400", "high 300" or "band 900 4" (4: how narrow).
    /// "400>900" moves during the note; under 30: times the pitch.</summary>
    public string? Filter { get; init; }
}
