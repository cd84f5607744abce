namespace Tirovan.Tests;

internal static class Faults
{
    /// Names all faults, each on a line of its own.
    public static void None(IEnumerable<string?> faults) => Assert.Equal("", string.Join("\n", faults));
}
