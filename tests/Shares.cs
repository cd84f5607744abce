using System.Globalization;
using Xunit.Abstractions;

namespace Tirovan.Tests;

/// Tests take turns within a process, so ./test starts several: with TIROVAN_SHARE=2/4 this one runs the second of every four classes.
public sealed class Shares : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections)
    {
        var share = (Environment.GetEnvironmentVariable("TIROVAN_SHARE") ?? "1/1").Split('/');
        var (mine, of) = (int.Parse(share[0], CultureInfo.InvariantCulture), int.Parse(share[1], CultureInfo.InvariantCulture));
        return testCollections.OrderBy(tests => tests.DisplayName, StringComparer.Ordinal).Where((_, i) => i % of == mine - 1);
    }
}
