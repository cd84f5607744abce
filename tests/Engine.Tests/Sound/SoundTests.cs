/*
 * Tests the way from a written score to audible samples. ScoreFile parses the text, Theme plays it
 * section by section into a callback, and Effect renders the takes of short sounds. The samples
 * are interleaved stereo, so a frame is two floats. Mixer and MusicChannel are filled block by
 * block with known input, and SoundPlayer is heard through Ear, an output that the test itself
 * drains.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Tirovan.Tests;

namespace Tirovan.Engine.Tests;

public class SoundTests
{
    // Two short sections: a loud one with a gong that rings into the next round, and a soft one
    private const string Tune = """
        {"tempo": 120, "sections": {
          "A": {"chords": "C | G7", "tune": "c5/4 e5 g5/2 | f5/4 d5 b4/2", "gong": "c2/1 | -/1",
                "kecapi": "1/8 2 3 4 3 2 1 2 | 1/8 2 3/2."},
          "B": {"chords": "C | C", "tune": "c5/1 | g4?/2 a4"}},
         "order": ["A tune=saron gong kecapi", "B tune=suling"]}
        """;

    /// <summary>
    /// Render builds a new Theme each time, so equal samples show that nothing carries over from
    /// one rendering to the next.
    /// </summary>
    [Fact]
    public void A_theme_rendered_twice_is_equal() => Assert.Equal(Render(Tune, 5), Render(Tune, 5));

    [Fact]
    public void Rounds_join_without_a_jump_and_never_clip()
    {
        var samples = Render(Tune, 6);
        Assert.All(samples, sample => Assert.InRange(MathF.Abs(sample), 0, 0.5001f));
        // A jump bends the line more sharply than the music beside it does
        float Sharpest(int frame) =>
            Enumerable.Range(frame, 24).Max(at => MathF.Abs(samples[at * 2 - 2] - 2 * samples[at * 2] + samples[at * 2 + 2]));
        // Two bars at tempo 120 last 2 * 4 * 0.5 = 4 seconds, but the first section ends half a
        // second early. The joins thus lie at 3.5, 7.5, 11.5, 15.5 and 19.5, five between six
        // sections.
        for (var second = 3.5; second < 20; second += 4)
        {
            // The limiter hands samples on later by its delay, which moves the join. Going back 12
            // frames puts the join in the middle of the 24 that Sharpest looks at.
            var join = (int)(second * Stage.Rate) + Limiter.Delay - 12;
            // The bend at the join is measured against the music 200 frames before and after it,
            // so loud and soft passages get a fitting limit.
            Assert.InRange(Sharpest(join), 0, 4 * MathF.Max(Sharpest(join - 200), Sharpest(join + 200)));
        }
    }

    /// <summary>
    /// A note without a length takes the one before it: c5/4 e5 g5 makes three quarters, one too
    /// few for the bar. In the second line bar 1 is full, so the fault must be placed in bar 2.
    /// </summary>
    [Theory]
    [InlineData("c5/4 e5 g5", "section A, tune, bar 1: 3 of 4 quarters: c5/4 e5 g5")]
    [InlineData("c5/1 | c5/4 h5 g5/2", "section A, tune, bar 2: \"h5\" is no note")]
    [InlineData("c5/x", "section A, tune, bar 1: \"/x\" is no length")]
    public void A_damaged_score_says_what_is_wrong_and_where(string line, string message)
    {
        var score = ScoreFile.Parse<Score>(
            $$"""{"sections": {"A": {"chords": "C | C", "tune": "{{line}}" } }, "order": ["A tune=saron"]}""");
        // Parsing happens before this and must accept the damaged line; the fault may come from
        // building the theme or from playing it.
        Assert.Equal(message, Assert.Throws<FormatException>(() => new Theme(score, new(12), new()).Play(_ => { })).Message);
    }

    /// <summary>At a hundred times the tempo: this is about what is written, not about how it sounds.</summary>
    [Fact]
    public void All_scores_can_be_played()
    {
        // Files are played in parallel, so the faults go into a collection that takes additions
        // from several threads.
        var faults = new ConcurrentBag<string>();
        var files = Assets.List("music", "*.json").Concat(Assets.List("sounds", "*.json"))
            .Where(file => !file.EndsWith("instruments.json", StringComparison.Ordinal));
        Parallel.ForEach(files, file =>
        {
            try
            {
                // Two zeros behind the number make 120 into 12000. The braces in ${1}00 keep the
                // group number apart from the zeros that follow it.
                var score = ScoreFile.Parse<Score>(Regex.Replace(Assets.ReadText(file), "(\"tempo\": \\d+)", "${1}00"));
                // A score with takes is rendered as an effect; any other is played as a theme for
                // a full round.
                if (score.Takes.Length > 0) Effect.Render(score, new(Effect.Longest), new());
                else Round(new(score, new(12), new()));
            }
            catch (FormatException e)
            {
                faults.Add($"{file}: {e.Message}");
            }
        });
        Faults.None(faults);

        static void Round(Theme theme)
        {
            // Play comes before the check, so at least one section is played even if the theme
            // already stands at its start.
            do theme.Play(_ => { });
            while (!theme.IsAtStart);
        }
    }

    /// <summary>
    /// The sections last 1, 2, 3 and 4 bars, so the lengths tell which one is playing. The first
    /// always opens; the turn then shifts the entry among the other three, which makes turn 3 equal
    /// to turn 0.
    /// </summary>
    [Theory]
    [InlineData(0, "1 2 3 4 1 2")]
    [InlineData(1, "1 3 4 1 2 3")]
    [InlineData(2, "1 4 1 2 3 4")]
    [InlineData(3, "1 2 3 4 1 2")]
    public void A_theme_played_again_opens_as_always_and_goes_on_elsewhere(int turn, string bars)
    {
        var score = ScoreFile.Parse<Score>("""
            {"tempo": 120, "sections": {
              "A": {"chords": "C", "tune": "c5/1"}, "B": {"like": "A", "chords": "C | C"},
              "C": {"like": "A", "chords": "C | C | C"}, "D": {"like": "A", "chords": "C | C | C | C"}},
             "order": ["A tune=saron", "B tune=saron", "C tune=saron", "D tune=saron"]}
            """);
        var theme = new Theme(score, new(12), new(), turn);
        Assert.Equal(bars, string.Join(' ', Enumerable.Range(0, 6).Select(_ => Bars())));

        double Bars()
        {
            var samples = 0;
            theme.Play(part => samples += part.Length);
            // A bar at tempo 120 has 2 seconds of 2 channels. The shortened first section comes to
            // 1.5 / 2 = 0.75 and is rounded to 1.
            return Math.Round(samples / (2.0 * 2 * Stage.Rate));  // the first section ends half a second early
        }
    }

    [Fact]
    public void An_effect_is_heard_to_its_last_note()
    {
        var late = ScoreFile.Parse<Score>("""{"takes": [{"saron": "g4/1 c5/4"}]}""");
        // Half the sample count is the number of frames. The lower bound fails if the last note is
        // cut off, the upper one if too long a silence follows.
        Assert.InRange(Effect.Render(late, new(Effect.Longest), new())[0].Length / 2, 2.2 * Stage.Rate, 3.1 * Stage.Rate);
    }

    [Fact]
    public void Many_effects_at_once_stay_in_range()
    {
        var mixer = new Mixer();
        var bang = ScoreFile.Parse<Score>("""{"takes": [{"gong": "c3!/2", "saron": "c5!/4"}]}""");
        var samples = Effect.Render(bang, new(Effect.Longest), new())[0];
        // All hundred start before the first Fill, so their loudest moments fall together.
        for (var i = 0; i < 100; i++) mixer.Start(samples, 1);
        var heard = new float[Limiter.Block * 2 * 500];
        mixer.Fill(heard);
        // The lower bound matters too: a mixer that stays in range by falling almost silent must
        // fail.
        Assert.InRange(heard.Max(MathF.Abs), 0.9f, 0.9801f);
    }

    [Fact]
    public void Only_the_newest_theme_plays_after_the_one_before_has_left()
    {
        var (channel, block) = (new MusicChannel { Volume = 1 }, new float[Limiter.Block * 2]);
        // Nothing is written to the overtaken stream, so it stands for a theme that never gets
        // ready.
        var (first, overtaken, newest) = (Level(0.1f), new MusicStream(), Level(0.3f));

        channel.Asked = first;
        Assert.Equal(0.1f, Hear(10), 0.001f);
        channel.Asked = overtaken;
        Assert.Equal(0.1f, Hear(1000), 0.001f);  // its first notes are not there yet
        channel.Asked = newest;
        // Blocks are heard singly here to catch the start of the change: the first must still be
        // close to 0.1, not cut off.
        var change = Enumerable.Range(0, 1000).Select(_ => Hear(1)).ToArray();
        Assert.InRange(change[0], 0.09f, 0.1f);
        Assert.Equal(0.3f, change[^1], 0.001f);

        channel.Volume = 0;
        Assert.Equal(0, Hear(300));
        channel.Asked = overtaken;
        channel.Volume = 0.5f;
        Assert.Equal(0, Hear(300));  // a paused theme does not come back while the next one gets ready
        channel.Asked = newest;
        // The level of 0.3 at half volume gives 0.15.
        Assert.Equal(0.15f, Hear(300), 0.001f);
        channel.Asked = null;
        Assert.Equal(0, Hear(1000));

        float Hear(int blocks)
        {
            for (; blocks > 0; blocks--)
            {
                // Emptied before each Mix, so the value read at the end comes from the last call
                // alone.
                Array.Clear(block);
                channel.Mix(block);
            }
            return block[^1];
        }
    }

    [Fact]
    public void The_player_is_heard_through_its_output()
    {
        using var player = new SoundPlayer();
        var output = new Ear();
        player.Open(output);
        player.PlayMusic("SadTheme");
        player.PlayMusic("FunnyTheme");
        Assert.True(SpinWait.SpinUntil(() => output.Listen() > 0.01f, TimeSpan.FromSeconds(30)));
        player.StopMusic();
        // Full silence is awaited first; otherwise the rest of the music could pass for the
        // effect.
        Assert.True(SpinWait.SpinUntil(() => output.Listen() == 0, TimeSpan.FromSeconds(30)));
        player.Play("success");
        // Again runs only when a look finds it quiet. It asks for the sound once more and returns
        // false, so the waiting goes on.
        Assert.True(SpinWait.SpinUntil(() => output.Listen() > 0.01f || Again(), TimeSpan.FromSeconds(30)));

        // The first time it may be ready too late to be heard
        bool Again()
        {
            player.Play("success");
            return false;
        }
    }

    private static float[] Render(string text, int sections)
    {
        var theme = new Theme(ScoreFile.Parse<Score>(text), new(12), new());
        var samples = new List<float>();
        for (; sections > 0; sections--) theme.Play(part => samples.AddRange(part));
        return [.. samples];
    }

    /// <summary>
    /// A constant signal makes each sample equal to level times volume, so a single value shows
    /// which stream is heard.
    /// </summary>
    private static MusicStream Level(float level)
    {
        var stream = new MusicStream();
        stream.Write(Enumerable.Repeat(level, Stage.Rate * 8).ToArray(), default);
        return stream;
    }

    /// <summary>
    /// Start keeps the callback and Listen calls it for ten blocks at a time, returning their peak.
    /// Listen needs the player to be opened first, as there is no callback before that.
    /// </summary>
    private sealed class Ear : ISoundOutput
    {
        private readonly float[] samples = new float[Limiter.Block * 2 * 10];
        private Action<Span<float>>? fill;

        public bool Start(Action<Span<float>> fill)
        {
            this.fill = fill;
            return true;
        }

        public float Listen()
        {
            fill!(samples);
            return samples.Max(MathF.Abs);
        }

        public void Dispose() { }
    }
}
