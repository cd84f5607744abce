using System.Buffers.Binary;
using System.Diagnostics;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// The real program in a real window on a virtual screen.
public class WindowTests
{
    [Theory]
    [InlineData("on")]
    [InlineData("off")]
    public void The_game_shows_a_picture_in_its_window(string openGl)
    {
        var folder = Directory.CreateTempSubdirectory("tirovan-window").FullName;
        using var screen = Start("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x720x24", "-nolisten", "tcp", "-fbdir", folder], []);
        try
        {
            var display = ":" + screen.StandardOutput.ReadLine();
            using var game = Start(Path.Combine(AppContext.BaseDirectory, "tirovan"), [],
                new() { ["DISPLAY"] = display, ["TIROVAN_DATA"] = folder, ["TIROVAN_GL"] = openGl, ["SDL_VIDEODRIVER"] = "x11" });
            try
            {
                var colours = 0;
                for (var i = 0; i < 100 && colours < 100 && !game.HasExited; i++)
                {
                    Thread.Sleep(200);
                    colours = Colours(Path.Combine(folder, "Xvfb_screen0"));
                }
                Assert.True(colours >= 100,
                    $"The screen shows {colours} colours. Log: {File.ReadAllText(Path.Combine(folder, "log.txt"))}");
            }
            finally
            {
                if (!game.HasExited) game.Kill();
                game.WaitForExit();
            }
        }
        finally
        {
            screen.Kill();
            screen.WaitForExit();
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_second_game_on_the_same_folder_says_so_and_leaves_the_files_alone()
    {
        var folder = Directory.CreateTempSubdirectory("tirovan-twice").FullName;
        File.WriteAllText(Path.Combine(folder, "preferences.json"), """{"language": "1"}""");
        using (new FolderLock(folder))
        {
            using var second = Start(Path.Combine(AppContext.BaseDirectory, "tirovan"), [],
                new() { ["TIROVAN_DATA"] = folder, ["SDL_VIDEODRIVER"] = "dummy", ["DISPLAY"] = "" });
            Assert.Contains("Tirovan sudah berjalan", second.StandardError.ReadToEnd(), StringComparison.Ordinal);
            Assert.False(File.Exists(Path.Combine(folder, "log.txt")));
        }
        using (var later = new FolderLock(folder)) Assert.False(later.IsTaken);
        Directory.Delete(folder, recursive: true);
    }

    private static Process Start(string program, string[] arguments, Dictionary<string, string> environment)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        foreach (var (name, value) in environment) start.Environment[name] = value;
        return Process.Start(start)!;
    }

    /// How many colours the screen's memory holds; it lies in a file in the XWD format.
    private static int Colours(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        int Header(int field) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(field * 4));
        var pixels = bytes.AsSpan(Header(0) + Header(19) * 12);
        var found = new HashSet<int>();
        for (var i = 0; i + 4 <= pixels.Length; i += 4 * 7)
            found.Add(BinaryPrimitives.ReadInt32LittleEndian(pixels[i..]) & 0xFFFFFF);
        return found.Count;
    }
}
