namespace CoreGame;

/// <summary>One session at the game: who played what version, and when.</summary>
public sealed class PlayerLogs
{
    public int SequenceId { get; set; }
    public string GoogleId { get; set; } = "";
    public string AppleId { get; set; } = "";
    public string FacebookId { get; set; } = "";
    public string AppVersion { get; set; } = "";
    public long PlayerGameSession { get; set; }
    public long CurrentDateTick { get; set; } = App.Clock.Now.ToUniversalTime().Ticks;
}
