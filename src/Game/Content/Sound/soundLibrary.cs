namespace CoreGame;

/// <summary>The game's one player of sounds and music. Every value of soundEnum and musicEnum has a score of its name.</summary>
public sealed partial class soundLibrary : ContentLibrary
{
    private const double Repeat = 0.1;
    private static double lastplay;

    public static soundLibrary instance { get; } = new();

    /// <summary>Plays an effect once over whatever else plays.</summary>
    public static void playSound(soundEnum sound)
    {
        if (GameData.SOUND_STATE && sound != soundEnum.none && Enum.GetName(sound) is { } name) App.Sound.Play(name);
    }

    /// <summary>False when it was called less than a tenth of a second ago. For sounds that two causes can start at nearly the same
    /// time.</summary>
    public static bool isOkToPlay()
    {
        var since = App.Time.Seconds - lastplay;
        lastplay = App.Time.Seconds;
        return since is > Repeat or < 0;
    }

    /// <summary>Plays a theme again and again, or pauses or stops the music.</summary>
    public static void playMusic(musicEnum music)
    {
        if (!GameData.MUSIC_STATE) music = musicEnum.stop;
        switch (music)
        {
            case musicEnum.pause:
                App.Sound.PauseMusic();
                break;
            case musicEnum.stop:
                App.Sound.StopMusic();
                break;
            case > musicEnum.none when Enum.IsDefined(music):
                App.Sound.PlayMusic(music.ToString());
                break;
        }
    }

    public static void pauseThemeSong() => playMusic(musicEnum.pause);

    /// <summary>Plays the theme of the place and the time of day. A cutscene or a scene told in pictures has its own.</summary>
    public static void startThemeSong()
    {
        if (GameData.passedData is CutScene or CGScenePacket) return;
        playMusic(ThemeOf(App.Scenes.Current?.Name ?? "", GameData.daypart));
    }

    /// <summary>Only checks that all scores are there; the engine renders them itself.</summary>
    protected override void Load()
    {
        foreach (var file in Scores.Where(file => !Assets.Exists(file))) Log.Warn($"{file} is missing");
    }

    private static IEnumerable<string> Scores =>
    [
        .. Enum.GetValues<soundEnum>().Where(sound => sound > soundEnum.none).Select(sound => $"sounds/{sound}.json"),
        .. Enum.GetValues<musicEnum>().Where(music => music > musicEnum.none).Select(music => $"music/{music}.json"),
    ];
}
