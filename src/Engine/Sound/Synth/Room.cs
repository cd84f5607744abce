using System.Runtime.CompilerServices;

namespace Tirovan.Engine;

/// <summary>A short, warm echo as of an open wooden hall: eight delays that feed each other.</summary>
internal sealed class Room
{
    private const float Seconds = 1.3f;
    private const int Delays = 8;
    // The last three only blur what comes in
    private static readonly int[] sizes = [557, 661, 769, 877, 977, 1109, 1237, 1361, 73, 167, 277];

    private readonly float[][] lines = [.. sizes.Select(size => new float[size])];
    private readonly float[] keep = [.. sizes.Take(Delays).Select(size => MathF.Pow(0.001f, size * 2 / (Seconds * Stage.Rate)))];
    private readonly int[] at = new int[sizes.Length];
    private readonly float[] soft = new float[Delays], heard = new float[Delays];
    private float floor, lastLeft, lastRight;

    /// <summary>The echo holds no highest tones, so it is worked out for every second frame.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Answer(ReadOnlySpan<float> dry, Span<float> left, Span<float> right)
    {
        for (var i = 0; i + 1 < dry.Length; i += 2)
        {
            Pass(Blur((dry[i] + dry[i + 1]) * 0.3f));
            var (nowLeft, nowRight) = (heard[0] - heard[2] + heard[4] - heard[6], heard[1] - heard[3] + heard[5] - heard[7]);
            left[i] += (lastLeft + nowLeft) / 2;
            right[i] += (lastRight + nowRight) / 2;
            left[i + 1] += lastLeft = nowLeft;
            right[i + 1] += lastRight = nowRight;
        }
    }

    private float Blur(float input)
    {
        // Without the lowest notes the echo stays clear
        (floor, input) = (floor + (input - floor) * 0.05f, input - floor);
        for (var n = Delays; n < lines.Length; n++)
        {
            ref var place = ref lines[n][at[n]];
            (place, input) = (input + place * 0.6f, place * 0.64f - input * 0.6f);
        }
        return input;
    }

    private void Pass(float input)
    {
        var sum = 0f;
        for (var n = 0; n < Delays; n++)
        {
            soft[n] += (lines[n][at[n]] - soft[n]) * 0.75f;
            sum += heard[n] = soft[n] * keep[n];
        }
        for (var n = 0; n < Delays; n++) lines[n][at[n]] = input + heard[n] - sum / 4;
        for (var n = 0; n < at.Length; n++)
            if (++at[n] == lines[n].Length) at[n] = 0;
    }
}
