namespace Tirovan.Engine;

/// <summary>Renders short sounds, each as loud as its kind asks for, and ends them when they have faded.</summary>
internal static class Effect
{
    /// <summary>In seconds, with all that rings after it.</summary>
    public const int Longest = 3;
    private const int Frames = Longest * Stage.Rate;
    private const double Loudness = -18;  // of the loudest fifth of a second
    private const float Peak = 0.5f;

    /// <summary>All takes of a score, left and right samples by turns.</summary>
    public static float[][] Render(Score score, Voice voice, Stage stage) =>
        score.Takes.Length > 0
            ? [.. score.Takes.Select(take => Render(score, take, voice, stage))]
            : throw new FormatException("there are no takes");

    private static float[] Render(Score score, Dictionary<string, string> take, Voice voice, Stage stage)
    {
        voice.Begin(score.Seed);
        stage.Clear(Frames);
        var band = new Band(score, voice, stage);
        foreach (var (player, line) in take) band.Play(player, line);
        stage.Echo(0, Frames);

        const int window = Stage.Rate / 5;
        var loudest = double.MinValue;
        for (var i = 0; i < Frames - window; i += window / 20) loudest = Math.Max(loudest, stage.Loudness(i, window));
        var samples = new float[Frames * 2];
        var factor = (float)Math.Pow(10, (Loudness + score.Level - loudest) / 20);
        stage.Take(0, samples, factor, factor);
        return Trim(samples);
    }

    private static float[] Trim(float[] samples)
    {
        var quiet = samples.Max(MathF.Abs) * 0.04f;
        var end = Math.Min(Array.FindLastIndex(samples, sample => MathF.Abs(sample) > quiet) / 2 + Stage.Rate / 50, Frames);
        var fade = Math.Min(end / 2, Stage.Rate / 20);
        for (var i = 0; i < fade * 2; i++) samples[(end - fade) * 2 + i] *= 1 - i / 2 / (float)fade;
        // The limiter hands everything on a little later
        var trimmed = new float[(end / Limiter.Block + 1) * Limiter.Block * 2 + Limiter.Delay * 2];
        samples.AsSpan(0, end * 2).CopyTo(trimmed);
        new Limiter(Peak).Process(trimmed);
        return trimmed[(Limiter.Delay * 2)..];
    }
}
