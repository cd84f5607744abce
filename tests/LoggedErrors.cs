using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Tirovan.Engine;
using Xunit.Sdk;

[assembly: Tirovan.Tests.LoggedErrors]

namespace Tirovan.Tests;

/// <summary>The game outlives its own faults and only logs them,
/// so every test fails on an error in the log that it did not expect.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class LoggedErrors : BeforeAfterTestAttribute
{
    private static readonly ConcurrentQueue<string> logged = [];
    private static readonly List<string> expected = [];
    private static readonly List<string> allowed = [];

    /// <summary>The running test provokes an error with these words, and fails without one.</summary>
    public static void Expect(string words) => expected.Add(words);

    /// <summary>Errors with these words may come or not, as when a test damages files at random.</summary>
    public static void Allow(string words) => allowed.Add(words);

    [ModuleInitializer]
    internal static void Listen() => Log.ErrorWritten += logged.Enqueue;

    public override void After(MethodInfo methodUnderTest)
    {
        string[] faults =
        [
            .. logged.Where(error => !expected.Concat(allowed).Any(error.Contains)).Distinct().Select(error => $"Logged: {error}"),
            .. expected.Where(words => !logged.Any(error => error.Contains(words))).Select(words => $"Not logged: {words}"),
        ];
        logged.Clear();
        expected.Clear();
        allowed.Clear();
        if (faults.Length > 0) Assert.Fail(string.Join('\n', faults));
    }
}
