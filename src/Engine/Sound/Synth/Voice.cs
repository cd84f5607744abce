using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tirovan.Engine;

/// <summary>One note for one layer. Touch is how firmly it is played, 0 to 1; Glide the seconds on the way from the pitch From.</summary>
internal readonly record struct Tone(double Seconds, float Pitch, float From, double Glide, float Touch);

/// <summary>Sounds single notes: first the bare source, then its filter, then how it swells and fades.
/// Its loops are optimised at once, so that the first notes after a start come soon.</summary>
internal sealed partial class Voice(int seconds)
{
    private const int Rate = Stage.Rate;
    /// <summary>Pitch and filters change once in so many samples.</summary>
    private const int Step = 32;

    private readonly float[] sound = new float[seconds * Rate], places = new float[seconds * Rate];
    private uint noise;

    /// <summary>The same seed gives the same sound.</summary>
    public void Begin(int seed) => noise = (uint)seed;

    /// <summary>The finished note; it stays valid until the next one.</summary>
    public Span<float> Sound(ToneLayer layer, in Tone tone)
    {
        if (layer.Env.Length != 4) throw new FormatException("an \"env\" needs four numbers");
        var hertz = Hertz(tone.Pitch);
        var fade = Math.Pow(440 / hertz, 0.4);  // small, high bodies fade sooner
        var rings = fade * (layer.Modes?.Max(mode => mode[2]) ?? layer.String?[0] ?? 100);
        var frames = (int)(Math.Min(tone.Seconds + layer.Env[3], rings) * Rate);
        var note = sound.AsSpan(0, Math.Clamp(frames / Step * Step + Step, Step, sound.Length));
        note.Clear();

        if (layer.Wave != null) Hum(note, layer, tone);
        else if (layer.String is [var ring, var bright, var at]) Pluck(note, hertz, ring * fade, bright * fade, at, tone.Touch);
        else if (layer.Noise) Hiss(note);
        else if (layer.Modes != null) Strike(note, layer.Modes, hertz, fade, tone.Touch);

        if (layer.Filter != null) Filter(note, layer.Filter.Split(' '), hertz);
        Shape(note, layer.Env, (int)(tone.Seconds * Rate));
        if (layer.Tremolo is [var rate, var depth]) Tremble(note, rate, depth);
        return note;
    }

    private float Noise() => (int)(noise = noise * 1664525 + 1013904223) / 2147483648f;
    private static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);
    /// <summary>What is left of a sound after one sample, when it fades by 60 dB in this time.</summary>
    private static float Keep(double seconds) => (float)Math.Pow(0.001, 1 / Math.Max(1, seconds * Rate));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Filter(Span<float> note, string[] words, double hertz)
    {
        var way = words.Length < 2 ? [] : words[1].Split('>').Select(Number).Select(value => value < 30 ? value * hertz : value).ToArray();
        if (way.Length == 0) throw new FormatException($"the filter \"{words[0]}\" has no pitch");
        var damp = words.Length > 2 ? 1 / (float)Number(words[2]) : 1.4f;
        var (lows, bands, highs) = words[0] switch { "low" => (1f, 0f, 0f), "high" => (0, 0, 1), _ => (0, damp, 0) };
        float one = 0, two = 0;
        for (var i = 0; i < note.Length; i += Step)
        {
            var pitch = way[0] * Math.Pow(way[^1] / way[0], (double)i / note.Length);
            var g = (float)Math.Tan(Math.PI * Math.Min(pitch, 20000) / Rate);
            var a = 1 / (1 + g * (g + damp));
            foreach (ref var sample in note.Slice(i, Step))
            {
                var high = (sample - (g + damp) * one - two) * a;
                var band = one + g * high;
                var low = two + g * band;
                (one, two) = (band + g * high, low + g * band);
                sample = low * lows + band * bands + high * highs;
            }
        }
    }

    private static double Number(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number > 0
            ? number
            : throw new FormatException($"\"{text}\" is no number for a filter");

    /// <summary>Rises, falls to the held level, and fades after the note.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Shape(Span<float> note, float[] env, int held)
    {
        var (rise, fall, end) = (1 / MathF.Max(1, env[0] * Rate), Keep(env[1]), Keep(env[3]));
        var (level, rising, hold) = (0f, true, env[2]);
        for (var i = 0; i < note.Length; i++)
        {
            level = i >= held ? level * end : rising ? level + rise : hold + (level - hold) * fall;
            rising &= level < 1;
            note[i] *= level;
        }
    }

    private static void Tremble(Span<float> note, float rate, float depth)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * rate / Rate);
        var (x, y) = (1f, 0f);  // a point on its way round a circle
        foreach (ref var sample in note)
        {
            sample *= 1 - depth * (0.5f - 0.5f * x);
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
        }
    }
}
