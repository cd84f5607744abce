namespace Tirovan.Tests;

internal static class Faults
{
    /// <summary>Names all faults, each on a line of its own.</summary>
    public static void None(IEnumerable<string?> faults)
    {
        if (string.Join('\n', faults) is { Length: > 0 } all) Assert.Fail(all);
    }
}
