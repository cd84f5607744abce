namespace CoreGame;

/// <summary>Draws from one shared generator, which can be seeded.</summary>
public static class Randomizer
{
    /// <summary>An entry of a weighted table.</summary>
    public sealed record ProbItem<T>(T objValue, float probScore);

    public static float GetRandomBetween(float min, float max) => Math.Min((max - min) * App.Random.NextSingle() + min, max);

    /// <summary>Never max itself, unless it is the only choice.</summary>
    public static int GetRandomBetween(int min, int max) => max > min ? App.Random.Next(min, max) : min;

    public static double GetRandomBetween(double min, double max) => (max - min) * App.Random.NextDouble() + min;

    /// <summary>A generator that draws the same numbers for the same seed. The seed is mixed first, since seeds that follow each other
    /// would give nearly the same numbers.</summary>
    public static Random FromSeed(int seed)
    {
        var mixed = (uint)seed * 0x9E3779B9;
        mixed = (mixed ^ mixed >> 16) * 0x85EBCA6B;
        return new((int)(mixed ^ mixed >> 13));
    }

    public static float GetTotalProbabilityValue<T>(ProbItem<T>[] probMap) => probMap.Sum(entry => entry.probScore);

    /// <summary>Picks an entry by its weight: the weights form a line, and a random point between the two ends given falls on one of
    /// them.</summary>
    public static T GetRandomBetween<T>(float minRange, float maxRange, ProbItem<T>[]? probabilityMap)
    {
        if (probabilityMap is not { Length: > 0 }) throw new ArgumentException("probabilityMap is Empty");
        if (minRange < 0 || minRange > maxRange || maxRange > GetTotalProbabilityValue(probabilityMap))
            throw new ArgumentException("min Number or max Number isn't valid");

        var point = GetRandomBetween(minRange, maxRange);
        var sum = 0f;
        foreach (var entry in probabilityMap)
            if ((sum += entry.probScore) >= point) return entry.objValue;

        Log.Warn("item wanted not in range. returning emergency item.");
        return probabilityMap[0].objValue;
    }
}
