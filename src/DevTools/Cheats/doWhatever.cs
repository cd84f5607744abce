namespace CoreGame;

/// <summary>Draws random numbers, to see that the draw works.</summary>
internal static class doWhatever
{
    /// <summary>Eight different numbers from 1 to 15.</summary>
    public static int[] Draw()
    {
        int[] numbers = [.. Enumerable.Range(1, 15)];
        App.Random.Shuffle(numbers);
        foreach (var number in numbers[..8]) Log.Info($"user number: {number}");
        return numbers[..8];
    }
}
