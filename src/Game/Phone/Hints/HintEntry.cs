namespace CoreGame;

/// <summary>One thing that can be paid for.
/// Topic and key find it again after a commercial; `Write` fills its page when that opens.</summary>
public sealed record HintEntry(string Topic, string Key, string Name, Func<Picture> Picture, Action<HintPage> Write)
{
    public string Note { get; init; } = "";
    public bool IsFree { get; init; }
    /// <summary>What a button elsewhere names to have this entry pointed at.</summary>
    public object? Subject { get; init; }
}
