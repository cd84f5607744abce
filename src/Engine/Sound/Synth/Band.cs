namespace Tirovan.Engine;

/// <summary>The people who play a score: they read their lines and take small liberties.</summary>
internal sealed class Band(Score score, Voice voice, Stage stage)
{
    private readonly Random chance = new(score.Seed);
    private readonly double barLength = score.BarLength;
    private readonly double beat = score.Metre.EndsWith("/8", StringComparison.Ordinal) ? 1.5 : 1;

    /// <summary>Plays a line of a section. "tune=suling'" gives the line "tune" to the suling, an octave up.</summary>
    public void Play(string section, string part, int bars, double start)
    {
        var player = part.Split('=')[^1];
        var name = player.TrimEnd('\'', ',', '!', '?');
        var line = part == player ? name : part.Split('=')[0];
        var octaves = player.Count(c => c == '\'') - player.Count(c => c == ',');
        // The tune is the loudest line, then comes the second voice, then the accompaniment
        var level = line switch { "tune" => 0, "second" => -6, _ => -8 } + (player.EndsWith('!') ? 3 : player.EndsWith('?') ? -3 : 0);
        Perform(line, () =>
        {
            var text = score.Line(section, line) ?? throw new FormatException("nothing is written");
            Play(name, Notation.Read(text, barLength, bars, score.Chords(section), Find(name)), start, octaves * 12, level);
        });
    }

    /// <summary>Plays a line without bars, as effects have them. "hand 2" is a second line for the instrument "hand".</summary>
    public void Play(string player, string line)
    {
        var name = player.Split(' ')[0];
        Perform(player, () => Play(name, Notation.Read(line, double.PositiveInfinity, 1, "", Find(name)), 0, 0, 0));
    }

    private static void Perform(string line, Action play)
    {
        try
        {
            play();
        }
        catch (FormatException e)
        {
            throw new FormatException($"{line}, {e.Message}");
        }
    }

    private Instrument Find(string name) =>
        score.Instruments.GetValueOrDefault(name)
        ?? ScoreFile.Instruments.GetValueOrDefault(name)
        ?? throw new FormatException($"there is no instrument \"{name}\"");

    private void Play(string name, List<Note> notes, double start, int shift, float level)
    {
        var player = Find(name);
        level += player.Gain;
        var quarter = score.Quarter;
        var before = new Note(-1, 0, 0, 0, 0);
        foreach (var note in notes)
        {
            var time = start + Swing(note.Start) * quarter + Chance(0.007);
            var length = (Swing(note.Start + note.Length) - Swing(note.Start)) * quarter;
            var touch = Math.Clamp(0.7f + note.Stress + Accent(note.Start) + Chance(0.06), 0.15f, 1);
            var slurred = player.Slur > 0 && note.From == note.Pitch && Math.Abs(before.Start + before.Length - note.Start) < 0.02;
            var tone = slurred
                ? new Tone(length, note.Pitch + shift, before.Pitch + shift, player.Slur, touch)
                : new Tone(length, note.Pitch + shift, note.From + shift, note.From == note.Pitch ? 0 : length, touch);
            before = note;

            var body = player;
            if (player.Strokes.Count > 0)
            {
                var stroke = player.Strokes.GetValueOrDefault(note.Stroke.ToString())
                    ?? throw new FormatException($"there is no stroke \"{note.Stroke}\"");
                body = Find(stroke.Split(' ')[0]);
                tone = tone with { Pitch = Notation.Pitch(stroke.Split(' ')[^1]), Glide = 0 };
            }
            var strikes = Math.Max(1, (int)Math.Round(length * player.Roll));
            for (var i = 0; i < strikes; i++, tone = tone with { Touch = Math.Clamp(touch + Chance(0.12), 0.1f, 1) })
                Sound(body, time + i * length / strikes, tone with { Seconds = length / strikes },
                    body == player ? level : level + body.Gain, player);
        }
    }

    /// <summary>Sounds a body (the instrument itself, or one of its drums) from the player's seat.</summary>
    private void Sound(Instrument body, double time, Tone tone, float level, Instrument player)
    {
        foreach (var layer in body.Layers)
        {
            // A firm touch is louder, and the layers make it brighter too
            var gain = MathF.Pow(10, (level + layer.Gain) / 20) * MathF.Pow(tone.Touch / 0.7f, 1.5f);
            var (apart, width) = body.Twin is [var cents, var distance] ? (cents / 100, distance / 2) : (0, 0);
            stage.Add(voice.Sound(layer, tone), time, gain, player.Place - width, player.Room);
            if (apart <= 0) continue;
            // The twin is softer, so that the two beat without ever cancelling each other
            var twin = tone with { Pitch = tone.Pitch + apart, From = tone.From + apart };
            stage.Add(voice.Sound(layer, twin), time, gain * 0.5f, player.Place + width, player.Room);
        }
    }

    /// <summary>The second half of each quarter comes late.</summary>
    private double Swing(double at)
    {
        var rest = at - Math.Floor(at);
        return at + score.Swing * Math.Min(rest, 1 - rest);
    }

    /// <summary>The stress of a note.
    /// The first beat is the strongest, notes between the beats are light, and every four bars rise and fall softly.</summary>
    private float Accent(double at)
    {
        var inBar = at % barLength;
        var pulse = inBar < 0.01 ? 0.08 : inBar % beat < 0.01 ? 0.02 : -0.05;
        return (float)(pulse + 0.05 * Math.Sin(Math.PI * (at / barLength % 4) / 4));
    }

    private float Chance(double width) => (float)((chance.NextDouble() + chance.NextDouble() - 1) * width * score.Human);
}
