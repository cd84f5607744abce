using System.Globalization;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Tirovan.Tests;

/// <summary>Tests take turns within a process, so ./test starts several: with TIROVAN_SHARE=2/4 this one runs the second of every four
/// cases. They are dealt like cards, in the same order everywhere, so a slow class or table is spread over all processes.</summary>
public sealed class Shares : ITestCollectionOrderer, ITestCaseOrderer
{
    private int dealt;

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections) =>
        testCollections.OrderBy(tests => tests.DisplayName, StringComparer.Ordinal);

    public IEnumerable<TTestCase> OrderTestCases<TTestCase>(IEnumerable<TTestCase> testCases) where TTestCase : ITestCase
    {
        var share = (Environment.GetEnvironmentVariable("TIROVAN_SHARE") ?? "1/1").Split('/');
        var (mine, of) = (int.Parse(share[0], CultureInfo.InvariantCulture), int.Parse(share[1], CultureInfo.InvariantCulture));
        var deck = testCases.OrderBy(test => test.DisplayName, StringComparer.Ordinal)
            .ThenBy(test => test.UniqueID, StringComparer.Ordinal);
        return [.. deck.Where(_ => dealt++ % of == mine - 1)];
    }
}
