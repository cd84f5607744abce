namespace CoreGame;

/// One thing that can be paid for. Topic and key find it again after a commercial; `Write` fills its page when that opens.
public sealed record HintEntry(string Topic, string Key, string Name, Func<Picture> Picture, Action<HintPage> Write)
{
    public string Note { get; init; } = "";
    public bool IsFree { get; init; }
    /// What a button elsewhere names to have this entry pointed at.
    public object? Subject { get; init; }
}
