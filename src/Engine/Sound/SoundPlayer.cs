using System.Diagnostics;

namespace Tirovan.Engine;

/// <summary>Plays music and effects by the names of their scores in assets/music and assets/sounds.
/// Silent until it has an output.</summary>
public sealed class SoundPlayer : IDisposable
{
    private const double TooLate = 0.3;  // an effect that comes so many seconds after its cause only confuses

    private readonly Mixer mixer = new();
    // Its own random numbers, so that the sound never changes the course of a game
    private readonly Random chance = new(1);
    private readonly CancellationTokenSource closed = new();
    private ISoundOutput? output;
    private Performer? performer;
    private EffectLibrary? effects;

    /// <summary>The theme that was asked for last; null after a stop.</summary>
    public string? Music { get; private set; }
    public bool IsMusicPaused { get; private set; }
    /// <summary>How many effects were asked for so far.</summary>
    public int EffectCount { get; private set; }
    /// <summary>From 0 to 1.</summary>
    public float EffectVolume { get; set; } = 1;

    /// <summary>From 0 to 1.</summary>
    public float MusicVolume
    {
        get;
        set
        {
            field = value;
            TellVolume();
        }
    } = 1;

    /// <summary>To be called before anything plays.</summary>
    public void Open(ISoundOutput wanted)
    {
        if (!wanted.Start(mixer.Fill)) return;
        var library = new EffectLibrary();
        (output, performer, effects) = (wanted, new(), library);
        TellVolume();
        Task.Run(() => library.Prepare(closed.Token));
    }

    /// <summary>Plays an effect once over everything else.</summary>
    public void Play(string effect)
    {
        EffectCount++;
        if (effects?[effect] is not { } takes) return;
        var (draw, volume) = (chance.NextDouble(), EffectVolume);
        if (takes.IsValueCreated) Start(takes.Value, draw, volume);
        else StartWhenReady(takes, draw, volume);
    }

    /// <summary>Fades over to a theme. A theme that is already playing goes on, also after a pause.</summary>
    public void PlayMusic(string theme)
    {
        ResumeMusic();
        if (theme == Music) return;
        Music = theme;
        mixer.Music.Asked = performer?.Play(theme);
    }

    public void PauseMusic()
    {
        IsMusicPaused = true;
        TellVolume();
    }

    public void ResumeMusic()
    {
        IsMusicPaused = false;
        TellVolume();
    }

    public void StopMusic()
    {
        Music = null;
        performer?.Stop();
        mixer.Music.Asked = null;
    }

    public void Dispose()
    {
        closed.Cancel();
        output?.Dispose();
        performer?.Dispose();
        (output, performer, effects) = (null, null, null);
    }

    private void TellVolume() => mixer.Music.Volume = IsMusicPaused ? 0 : MusicVolume;

    private void Start(float[][] takes, double draw, float volume)
    {
        if (takes.Length > 0) mixer.Start(takes[(int)(draw * takes.Length)], volume);
    }

    private void StartWhenReady(Lazy<float[][]> takes, double draw, float volume)
    {
        var asked = Stopwatch.GetTimestamp();
        Task.Run(() =>
        {
            var ready = takes.Value;
            if (Stopwatch.GetElapsedTime(asked).TotalSeconds < TooLate) Start(ready, draw, volume);
        });
    }
}
