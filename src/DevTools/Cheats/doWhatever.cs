namespace CoreGame;

/// Shows that chance works.
internal static class doWhatever
{
    /// Eight different numbers from 1 to 15.
    public static int[] Draw()
    {
        int[] numbers = [.. Enumerable.Range(1, 15)];
        App.Random.Shuffle(numbers);
        foreach (var number in numbers[..8]) Log.Info($"user number: {number}");
        return numbers[..8];
    }
}
