namespace Tirovan.Tests;

/// A test that takes minutes. Only "./test long" runs it.
public sealed class LongFactAttribute : FactAttribute
{
    public LongFactAttribute()
    {
        if (Environment.GetEnvironmentVariable("TIROVAN_LONG") == null) Skip = "takes minutes; \"./test long\" runs it";
    }
}
