namespace Tirovan.Engine;

/// <summary>A theme as the band plays it: one section after the other, round after round without a seam, at an even loudness.</summary>
internal sealed class Theme
{
    private const double Loudness = -26;  // below the effects, for long listening
    private const float Peak = 0.4f;  // music and one effect together stay below full scale
    private const int Lead = Stage.Rate / 2;  // a section's last half second leads over to the next one's loudness
    private const int Ring = 8 * Stage.Rate;  // longer than any gong sounds on

    private readonly (string Name, string[] Parts, int Bars, int Frames)[] sections;
    private readonly Score score;
    private readonly Stage stage;
    private readonly Band band;
    private readonly Limiter limiter = new(Peak);
    private readonly float[] chunk = new float[Limiter.Block * 200];
    private float factor;
    private int next, skipped;

    /// <summary>The theme starts with its opening.
    /// `turn` then skips so many sections, so that short visits do not always hear the same ones.</summary>
    public Theme(Score score, Voice voice, Stage stage, int turn = 0)
    {
        (this.score, this.stage) = (score, stage);
        if (score.Order.Length == 0) throw new FormatException("the order is empty");
        sections = [.. score.Order.Select(Plan)];
        skipped = turn % Math.Max(1, sections.Length - 1);
        voice.Begin(score.Seed);
        stage.Clear(Lead + sections.Max(section => section.Frames) + Ring);
        band = new(score, voice, stage);
    }

    /// <summary>True when the next section is the first of a round.</summary>
    public bool IsAtStart => next == 0;

    /// <summary>Plays the next section and hands its sound to the listener. The sound ends half a second before the section does.</summary>
    public void Play(Action<ReadOnlySpan<float>> listener, CancellationToken cancel = default)
    {
        var (name, parts, bars, frames) = sections[next];
        (next, skipped) = ((next + 1 + skipped) % sections.Length, 0);
        foreach (var part in parts)
        {
            cancel.ThrowIfCancellationRequested();
            Play(name, part, bars);
        }
        stage.Echo(Lead, frames);

        // Evens out most of the difference in loudness between the sections
        var loudness = stage.Loudness(Lead, frames);
        var before = factor;
        factor = (float)Math.Pow(10, (0.93 * (Loudness - loudness) + score.Level) / 20);
        if (before > 0) Hear(0, Lead, before, factor, listener);
        Hear(Lead, frames - Lead, factor, factor, listener);
        stage.MoveOn(frames);
    }

    private (string, string[], int, int) Plan(string entry)
    {
        var words = entry.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0) throw new FormatException("the order has an empty entry");
        var bars = score.Chords(words[0]).Count(c => c == '|') + 1;
        var blocks = (int)Math.Round(bars * score.BarLength * score.Quarter * Stage.Rate / Limiter.Block);
        return (words[0], words[1..], bars, Math.Max(blocks * Limiter.Block, Lead * 2));
    }

    private void Play(string section, string part, int bars)
    {
        try
        {
            band.Play(section, part, bars, (double)Lead / Stage.Rate);
        }
        catch (FormatException e)
        {
            throw new FormatException($"section {section}, {e.Message}");
        }
    }

    private void Hear(int start, int frames, float from, float to, Action<ReadOnlySpan<float>> listener)
    {
        for (int done = 0, count; done < frames; done += count)
        {
            count = Math.Min(chunk.Length / 2, frames - done);
            var samples = chunk.AsSpan(0, count * 2);
            stage.Take(start + done, samples, from + (to - from) * done / frames, from + (to - from) * (done + count) / frames);
            limiter.Process(samples);
            listener(samples);
        }
    }
}
