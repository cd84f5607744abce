namespace Tirovan.Tests;

/// A test that takes minutes. Only "./test long" runs it.
public sealed class LongFactAttribute : FactAttribute
{
    public LongFactAttribute() => Skip = WhyNotNow;

    internal static string? WhyNotNow =>
        Environment.GetEnvironmentVariable("TIROVAN_LONG") == null ? "takes minutes; \"./test long\" runs it" : null;
}

/// A table of cases that takes minutes.
public sealed class LongTheoryAttribute : TheoryAttribute
{
    public LongTheoryAttribute() => Skip = LongFactAttribute.WhyNotNow;
}
