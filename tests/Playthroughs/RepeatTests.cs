/*
 * Checks that the pictures of a scripted walk depend only on the seed. Pictures runs the program
 * drive in a temporary folder and returns the name and checksum of each picture, and the tests
 * compare these lists. The runs of a test go side by side, each with its own folder.
 */
using System.Diagnostics;

namespace Tirovan.Tests;

/// <summary>Each run is a program of its own, so that the second one cannot use anything that the first has read or painted.</summary>
public class RepeatTests
{
    private const string Walk = """
        scene area01
        walk 6,-5
        shot street.png
        set currentTime 1200
        walk 14,-12
        shot river.png
        """;

    [Fact]
    public async Task A_script_gives_the_same_pictures_on_every_run()
    {
        var runs = await Task.WhenAll(Pictures(seed: 1), Pictures(seed: 1), Pictures(seed: 2));
        Assert.Equal(runs[0], runs[1]);
        // A different seed must change something, or the equality above would prove little.
        Assert.NotEqual(runs[0], runs[2]);
    }

    [HidingFact]
    public async Task Fonts_that_a_player_has_installed_for_himself_give_the_same_pictures()
    {
        // Runs in a mount namespace of its own. The system's fonts are first bound into the
        // working folder, which is also XDG_DATA_HOME, and only then hidden under an empty file
        // system; the other way round there would be nothing left to bind. As sh -c hands the
        // words after the script to $0 and $@, exec then starts drive with its arguments.
        const string move =
            "mkdir fonts && mount --bind /usr/share/fonts fonts && mount -t tmpfs none /usr/share/fonts && exec \"$0\" \"$@\"";
        var runs = await Task.WhenAll(Pictures(seed: 1), Pictures(seed: 1, "unshare", "--mount", "--map-root-user", "sh", "-c", move));
        Assert.Equal(runs[0], runs[1]);
    }

    /// <summary>The words before the program may start it in another way.</summary>
    private static async Task<string[]> Pictures(int seed, params string[] before)
    {
        var folder = Directory.CreateTempSubdirectory("tirovan-repeat");
        try
        {
            File.WriteAllText(Path.Combine(folder.FullName, "walk.txt"), Walk);
            string[] words = [.. before, Path.Combine(AppContext.BaseDirectory, "drive"),
                "walk.txt", "--scene", "area01", "--size", "960x540", "--seed", $"{seed}"];
            // The first word is the program to start: drive itself, or the command given in
            // before, which then gets drive among its arguments.
            var start = new ProcessStartInfo(words[0], words[1..]) { WorkingDirectory = folder.FullName };
            start.Environment["XDG_DATA_HOME"] = folder.FullName;
            using var drive = Process.Start(start)!;
            await drive.WaitForExitAsync();
            Assert.Equal(0, drive.ExitCode);
            // GetFiles promises no order, so the files are sorted before the lists are compared.
            return [.. folder.GetFiles("*.png").OrderBy(file => file.Name).Select(file => $"{file.Name} {Checksum(file)}")];
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private static string Checksum(FileInfo file) =>
        Convert.ToHexString(System.Security.Cryptography.SHA1.HashData(File.ReadAllBytes(file.FullName)));
}
