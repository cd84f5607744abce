using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tirovan.Engine;

/// <summary>The sources of sound: waves, struck bodies, plucked strings and noise.</summary>
internal sealed partial class Voice
{
    private const double Highest = 18000;

    private void Hiss(Span<float> note)
    {
        foreach (ref var sample in note) sample = Noise();
    }

    /// <summary>A steady tone of harmonics, several samples at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Hum(Span<float> note, ToneLayer layer, Tone tone)
    {
        Turn(note.Length, layer, tone);
        var audible = Math.Max(1, (int)(Highest / Hertz(Math.Max(tone.Pitch, tone.From))));
        var wave = layer.Wave!.Take(audible).Select((level, i) => level * MathF.Pow(tone.Touch, i * 0.3f)).ToArray();
        var (ratio, depth, fade) = layer.Fm is [var r, var d, var f]
            ? (r, d * tone.Touch, MathF.Pow(Keep(f), Vector<float>.Count))
            : (0, 0, 0);
        var turns = MemoryMarshal.Cast<float, Vector<float>>(places);
        var samples = MemoryMarshal.Cast<float, Vector<float>>(note);
        for (var i = 0; i < samples.Length; i++, depth *= fade)
        {
            var angle = turns[i] * MathF.Tau;
            if (depth > 0.0001f) angle += Vector.Sin(angle * ratio) * depth;
            // Each harmonic follows from the two before it: sin((n+1)x) = 2 cos x sin(nx) - sin((n-1)x)
            var (now, turn) = Vector.SinCos(angle);
            var (before, sum) = (Vector<float>.Zero, Vector<float>.Zero);
            foreach (var level in wave)
            {
                sum += now * level;
                (before, now) = (now, now * turn * 2 - before);
            }
            samples[i] = sum;
        }
    }

    /// <summary>Where the wave is at each sample, in turns; after two turns it starts again, so that half ratios join smoothly.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Turn(int length, ToneLayer layer, Tone tone)
    {
        var drift = Noise() * 0.03;
        var shake = Noise() * Math.PI;
        var place = 0.0;
        for (var i = 0; i < length; i += Step)
        {
            var time = (double)i / Rate;
            var pitch = tone.Pitch + drift;
            if (time < tone.Glide) pitch += (tone.From - tone.Pitch) * (1 - time / tone.Glide);
            if (layer.Bend is [var away, var reach] && time < reach) pitch += away * Math.Pow(1 - time / reach, 2);
            if (layer.Vibrato is [var rate, var cents, var wait])
                pitch += cents / 100 * Math.Min(1, Math.Pow(time / wait, 2)) * Math.Sin(Math.Tau * time * rate + shake);
            var pace = Hertz(pitch) / Rate;
            for (var j = i; j < i + Step; j++)
            {
                places[j] = (float)place;
                place += pace;
                if (place >= 2) place -= 2;
            }
        }
    }

    private static void Strike(Span<float> note, float[][] modes, double hertz, double fade, float touch)
    {
        for (var i = 0; i < modes.Length; i++)
            if (modes[i] is [var times, var level, var seconds] && hertz * times < Highest)
                Ring(note, hertz * times, level * MathF.Pow(touch, i), seconds * fade);
    }

    /// <summary>Adds a fading sine: a point that spirals inwards, several samples at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Ring(Span<float> note, double hertz, float level, double seconds)
    {
        var turn = Complex.FromPolarCoordinates(Keep(seconds), Math.Tau * hertz / Rate);
        Span<float> xs = stackalloc float[Vector<float>.Count], ys = stackalloc float[Vector<float>.Count];
        var leap = Complex.One;
        for (var i = 0; i < xs.Length; i++, leap *= turn) (xs[i], ys[i]) = ((float)leap.Real * level, (float)leap.Imaginary * level);
        var (x, y) = (new Vector<float>(xs), new Vector<float>(ys));
        var (cos, sin) = ((float)leap.Real, (float)leap.Imaginary);
        foreach (ref var samples in MemoryMarshal.Cast<float, Vector<float>>(note))
        {
            samples += y;
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
        }
    }

    /// <summary>A loop as long as one wave, which loses a little of its brightness each time round.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Pluck(Span<float> note, double hertz, double ring, double bright, float at, float touch)
    {
        // The loss per round that lets 3 kHz fade in its time gives the filter; the filter's delay shortens the loop
        var k = 2 * (1 - Math.Pow(0.001, 1 / (hertz * bright))) / Math.Pow(Math.Tau * 3000 / Rate, 2);
        var soft = (2 * k + 1 - Math.Sqrt(4 * k + 1)) / (2 * k);
        var omega = Math.Tau * hertz / Rate;
        var delay = Rate / hertz - Math.Atan2(soft * Math.Sin(omega), 1 - soft * Math.Cos(omega)) / omega;
        var size = (int)(delay - 0.3);
        var rest = delay - size;
        var (keep, tune, pass) = ((float)Math.Pow(0.001, 1 / (hertz * ring)), (float)((1 - rest) / (1 + rest)), (float)(1 - soft));

        // The string at the moment of the pluck: two straight pieces, rounded by a soft finger
        var loop = places.AsSpan(0, size);
        var value = 0f;
        for (var i = -size; i < size; i++)
        {
            var shape = ((i + size) % size < size * at ? 1 - at : -at) + Noise() * 0.06f;
            value += (shape - value) * (0.25f + 0.5f * touch);
            if (i >= 0) loop[i] = value;
        }

        float smooth = 0, last = 0, tuned = 0;
        for (int i = 0, turn = 0; i < note.Length; i++)
        {
            note[i] = loop[turn];
            smooth += (loop[turn] * keep - smooth) * pass;
            tuned = tune * (smooth - tuned) + last;
            last = smooth;
            loop[turn] = tuned;
            if (++turn == size) turn = 0;
        }
    }
}
