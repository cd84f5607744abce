namespace Tirovan.Tools;

/// <summary>How a driven game starts. Without a seed and a date of their own two runs are still the same.</summary>
public sealed record DriveOptions
{
    public int Seed { get; set; } = 1;
    public DateTime Date { get; set; } = new(2026, 3, 10, 8, 0, 0);
    /// <summary>When not set, the one that was chosen in the data folder, or English.</summary>
    public string? Language { get; set; }
    /// <summary>Where saves and preferences lie; a new empty folder when not set.</summary>
    public string? DataFolder { get; set; }
    public string? Scene { get; set; }
    public int Width { get; set; } = 1920;
    public int Height { get; set; } = 1080;
}
