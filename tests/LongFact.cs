namespace Tirovan.Tests;

/// <summary>A test that takes minutes. Only "./test long" runs it.</summary>
public sealed class LongFactAttribute : FactAttribute
{
    public LongFactAttribute() => Skip = WhyNotNow;

    internal static string? WhyNotNow =>
        Environment.GetEnvironmentVariable("TIROVAN_LONG") == null ? "takes minutes; \"./test long\" runs it" : null;
}

/// <summary>A table of cases that takes minutes.</summary>
public sealed class LongTheoryAttribute : TheoryAttribute
{
    public LongTheoryAttribute() => Skip = LongFactAttribute.WhyNotNow;
}
