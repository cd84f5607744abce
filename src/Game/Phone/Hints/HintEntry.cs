namespace CoreGame;

/// <summary>A hint that the player can pay for. Its topic and key find it again after a commercial; `Write` builds its page.</summary>
public sealed record HintEntry(string Topic, string Key, string Name, Func<Picture> Picture, Action<HintPage> Write)
{
    public string Note { get; init; } = "";
    public bool IsFree { get; init; }
    /// <summary>The subject that a button elsewhere passes to have this entry shown; see `HintTopic.scrollTo`.</summary>
    public object? Subject { get; init; }
}
