namespace CoreGame;

/// <summary>A part of the game's content. It is read once, in the background, and lives as long as the program.</summary>
public abstract class ContentLibrary
{
    private readonly Lock gate = new();
    private volatile bool ready;

    public string Name => GetType().Name;
    public bool isReady => ready;
    /// <summary>Why the last attempt failed; null when there was no failure.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Reads the content unless that is done already. After a failure it can be tried again.</summary>
    public Task getLibrary() => ready ? Task.CompletedTask : Background.Run(Read);

    /// <summary>Runs in the background: it may touch nothing but files and the library's own fields.</summary>
    protected abstract void Load();

    private void Read()
    {
        lock (gate)
        {
            if (ready) return;
            try
            {
                Load();
                Failure = null;
                ready = true;
            }
            catch (Exception e)
            {
                Failure = e;
                Log.Error($"{Name} cannot be read", e);
            }
        }
    }
}
