namespace Tirovan.Tests;

/// <summary>A table of cases that needs a virtual screen.</summary>
public sealed class ScreenTheoryAttribute : TheoryAttribute
{
    public ScreenTheoryAttribute()
    {
        var folders = $"{Environment.GetEnvironmentVariable("PATH")}".Split(Path.PathSeparator);
        if (!folders.Any(static folder => File.Exists(Path.Combine(folder, "Xvfb")))) Skip = "needs Xvfb, which is not installed";
    }
}
