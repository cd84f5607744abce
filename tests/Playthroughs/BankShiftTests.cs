/*
 * Plays a shift at the bank's counter three times from one seed, by mouse, by keys and at random,
 * and compares the pay counted in hours. Earned opens a fresh player for a run, sets the shared
 * GameData before the minigame loads, lets Teller work and waits for the bank scene to return
 * before it reads the money. Careful play must earn the whole shift, by either input.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>A day at the bank's counter with the hands and eyes of a person.</summary>
public sealed class BankShiftTests(Xunit.Abstractions.ITestOutputHelper output)
{
    private const int HoursOfTheShift = 7;

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void Whoever_looks_earns_every_hour_and_whoever_guesses_few(int seed)
    {
        var (pay, seconds) = (0, 0.0);
        int Earned(bool atRandom, bool byKeys = false)
        {
            using var player = new Player(new() { Seed = seed, Scene = nameof(sceneName.inside_bank) });
            player.Until(() => player.IsFreeIn(nameof(sceneName.inside_bank)), "the bank", 5);
            (GameData.selectedJob, GameData.currentTime, GameData.energy, GameData.money) = ((int)jobType.KasirBank, 8 * 60, 100, 0);
            pay = JobLibrary.instance.ReferenceJobList[GameData.selectedJob].paymentPerHour;
            App.Scenes.Load(nameof(sceneName.minigame_kerjaBank));
            player.Wait(0.1f);
            var start = App.Time.Seconds;
            new Teller(player, byKeys).Work(atRandom: atRandom);
            // Overwritten by the next run, so the seconds printed below belong to the random one,
            // which comes last.
            seconds = App.Time.Seconds - start;
            player.Until(() => player.IsFreeIn(nameof(sceneName.inside_bank)), "the way back", 10);
            return GameData.money;
        }
        var (good, keys, wild) = (Earned(false), Earned(false, byKeys: true), Earned(true));
        output.WriteLine($"by mouse {good / pay} hours, by keys {keys / pay}, at random {wild / pay}; {seconds:0} s");
        Assert.Equal((HoursOfTheShift, HoursOfTheShift), (good / pay, keys / pay));
        // Integer division: 7 / 2 lets a guesser reach at most 3 full hours.
        Assert.InRange(wild / pay, 0, HoursOfTheShift / 2);
    }
}
