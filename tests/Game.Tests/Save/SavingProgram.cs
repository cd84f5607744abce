using System.Diagnostics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>A program of its own that does nothing but save, so that a test can kill it. It tells each save that is done.</summary>
public static class SavingProgram
{
    private const int Slot = 3;

    public static void Main(string[] args)
    {
        using var host = new HeadlessHost(new() { DataFolder = args[0], Quiet = true }, 16, 16);
        for (var number = 1; ; number++)
        {
            GameData.coupon = number;
            if (!saveHelper.savingData(Slot, toLocalSave: true).Result) return;
            Console.WriteLine(number);
        }
    }

    internal static int Saved()
    {
        var (state, values) = SlotFiles.Read(Slot);
        Assert.Equal(SlotState.Good, state);
        return int.Parse(values.Find(value => value.key == "COUPON").value);
    }

    /// <summary>Starts the program, kills it a moment after its first save, and gives the last number that it told.</summary>
    internal static int RunAndKill(string folder, TimeSpan after)
    {
        var start = new ProcessStartInfo("dotnet")
        {
            RedirectStandardOutput = true, ArgumentList = { typeof(SavingProgram).Assembly.Location, folder },
        };
        using var program = Process.Start(start)!;
        var last = program.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The saving program did not start");
        var told = program.StandardOutput.ReadToEndAsync();
        // The dangerous moments are short; each look at the file is one more moment at which the kill could have come
        var isAlwaysWhole = true;
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < after;)
            isAlwaysWhole &= App.Files.Read(SlotFiles.NameOf(Slot)) is { } file && SlotFormat.Decode(file) != null;
        program.Kill();
        program.WaitForExit();
        Assert.True(isAlwaysWhole, "The slot was seen half written");
        // The last line may be cut short
        var lines = told.Result.Split('\n')[..^1];
        return int.Parse(lines.LastOrDefault() ?? last);
    }
}

public sealed class KilledSaveTests : GameTest
{
    [Fact]
    public void A_killed_save_loses_nothing() => Kill(times: 10, seed: 0);

    /// <summary>Five hundred in rounds, which ./test deals to its processes.</summary>
    [LongTheory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void Many_killed_saves_lose_nothing(int round) => Kill(times: 63, seed: round);

    private static void Kill(int times, int seed)
    {
        for (var chance = new Random(seed); times > 0; times--)
        {
            var told = SavingProgram.RunAndKill(App.Files.Folder, TimeSpan.FromMilliseconds(chance.NextDouble() * 100));
            Assert.InRange(SavingProgram.Saved(), told, told + 1);
        }
    }
}
