namespace Tirovan.Tests;

internal static class Faults
{
    /// Names all faults, each on a line of its own.
    public static void None(IEnumerable<string?> faults)
    {
        if (string.Join('\n', faults) is { Length: > 0 } all) Assert.Fail(all);
    }
}
