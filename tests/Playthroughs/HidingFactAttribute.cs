using System.Diagnostics;

namespace Tirovan.Tests;

/// <summary>A long test that hides folders of the computer from the game, which many containers forbid.</summary>
public sealed class HidingFactAttribute : FactAttribute
{
    public HidingFactAttribute() =>
        Skip = LongFactAttribute.WhyNotNow ?? (CanHide() ? null : "needs \"unshare\", which this computer forbids");

    private static bool CanHide()
    {
        const string trial = "unshare --mount --map-root-user mount -t tmpfs none /usr/share/fonts 2>/dev/null";
        using var shell = Process.Start("sh", ["-c", trial]);
        shell.WaitForExit();
        return shell.ExitCode == 0;
    }
}
