namespace Tirovan.Tools;

/// <summary>How a driven game starts. With the default seed and date every run is the same.</summary>
public sealed record DriveOptions
{
    public int Seed { get; set; } = 1;
    public DateTime Date { get; set; } = new(2026, 3, 10, 8, 0, 0);
    /// <summary>The language; null for the one that was chosen in the data folder, or English.</summary>
    public string? Language { get; set; }
    /// <summary>The folder for saves and preferences; null for a new empty one.</summary>
    public string? DataFolder { get; set; }
    public string? Scene { get; set; }
    public int Width { get; set; } = 1920;
    public int Height { get; set; } = 1080;
}
