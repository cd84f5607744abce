namespace Tirovan.Tests;

/// <summary>A table of cases that needs a virtual screen.</summary>
public sealed class ScreenTheoryAttribute : TheoryAttribute
{
    public ScreenTheoryAttribute()
    {
        if (!$"{Environment.GetEnvironmentVariable("PATH")}".Split(Path.PathSeparator).Any(static folder => File.Exists(Path.Combine(folder, "Xvfb"))))
            Skip = "needs Xvfb, which is not installed";
    }
}
