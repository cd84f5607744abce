/*
 * Starts the real program as a process of its own and judges it from outside, by its log, its
 * preferences, its error output and the pixels of a virtual screen. Start launches every process
 * with redirected output; StartUntil adds an Xvfb screen and looks again and again until the
 * picture and the word in the log are both there. Each run gets a fresh data folder through
 * TIROVAN_DATA, so runs share no files. The tests that need no picture use SDL's dummy video
 * driver.
 */
using System.Buffers.Binary;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>The real program in a real window on a virtual screen.</summary>
public class WindowTests
{
    [ScreenTheory]
    [InlineData("on")]
    [InlineData("off")]
    public void The_game_shows_a_picture_in_its_window(string openGl) =>
        StartUntil("", openGl, Path.Combine(AppContext.BaseDirectory, "tirovan"));

    [HidingFact]
    public void The_folder_to_give_away_opens_the_menu_on_a_computer_with_neither_fonts_nor_runtime()
    {
        var folder = Directory.CreateTempSubdirectory("tirovan-given").FullName;
        var here = RuntimeInformation.RuntimeIdentifier;
        // Both folders are published and checked, but only the one for this computer's own system
        // is started.
        foreach (var system in new[] { "win-x64", here })
        {
            using var publishing = Start("dotnet", ["publish", Path.Combine(Assets.Folder, "../src/Desktop"), "-c", "Release", "-r", system,
                "-p:ForPlayers=true", "-o", $"{folder}/{system}", "--artifacts-path", $"{folder}/made", "-v", "q", "-nologo"], []);
            // Reading to the end also waits until dotnet closes its output, so the files are
            // looked for only after that.
            Assert.DoesNotContain("error", publishing.StandardOutput.ReadToEnd(), StringComparison.Ordinal);
            Assert.True(File.Exists($"{folder}/{system}/THIRD-PARTY-NOTICES.txt"));
            Assert.Empty(Directory.GetFiles($"{folder}/{system}", "*.pdb"));
        }
        // The runtime lies in shared/Microsoft.NETCore.App/version, so three folders up is the
        // root of the .NET installation.
        var runtimes = Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "../../..");
        // unshare gives the process its own view of the mounts, where empty file systems cover the
        // fonts and the runtime; the rest of the computer keeps them. With exec the game takes the
        // place of the shell and keeps its process number, so Kill in StartUntil reaches the game
        // itself.
        StartUntil("Main_Menu", "on", "unshare", "--mount", "--map-root-user", "sh", "-c",
            $"mount -t tmpfs none /usr/share/fonts && mount -t tmpfs none {runtimes} && exec {folder}/{here}/tirovan");
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_second_game_on_the_same_folder_says_so_and_leaves_the_files_alone()
    {
        var folder = Directory.CreateTempSubdirectory("tirovan-twice").FullName;
        File.WriteAllText(Path.Combine(folder, "preferences.json"), """{"language": "1"}""");
        // The lock held by the test plays the part of the first game.
        using (new FolderLock(folder))
        {
            using var second = Start(Path.Combine(AppContext.BaseDirectory, "tirovan"), [],
                new() { ["TIROVAN_DATA"] = folder, ["SDL_VIDEODRIVER"] = "dummy", ["DISPLAY"] = "" });
            Assert.Contains("Tirovan sudah berjalan", second.StandardError.ReadToEnd(), StringComparison.Ordinal);
            Assert.False(File.Exists(Path.Combine(folder, "log.txt")));
        }
        // The lock must be free again once its holder has let go, and the refused start must not
        // have kept it.
        using (var later = new FolderLock(folder)) Assert.False(later.IsTaken);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_computer_that_shuts_down_lets_the_game_remember_its_window()
    {
        var folder = Directory.CreateTempSubdirectory("tirovan-ended").FullName;
        using var game = Start(Path.Combine(AppContext.BaseDirectory, "tirovan"), [],
            new() { ["TIROVAN_DATA"] = folder, ["SDL_VIDEODRIVER"] = "dummy", ["DISPLAY"] = "" });
        // Waits up to 300 * 0.1 = 30 seconds for the start to finish, so that the signal meets a
        // running game.
        for (var i = 0; i < 300 && !ReadLog(folder).Contains("Finish Run", StringComparison.Ordinal); i++) Thread.Sleep(100);
        // Without an option, kill sends SIGTERM, which a program can answer by saving.
        // Process.Kill would end it at once and leave it no chance to write.
        using (var end = Start("kill", [$"{game.Id}"], [])) end.WaitForExit();
        game.WaitForExit();
        Assert.Contains("WINDOW_WIDTH", File.ReadAllText(Path.Combine(folder, "preferences.json")), StringComparison.Ordinal);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Starts the program, and waits until its log has this word and the screen shows a picture.</summary>
    private static void StartUntil(string word, string openGl, string program, params string[] arguments)
    {
        var folder = Directory.CreateTempSubdirectory("tirovan-window").FullName;
        // With -displayfd 1, Xvfb picks a free display number itself and writes it to its output
        // when it is ready, so the ReadLine below both waits and learns the number. -fbdir keeps
        // the screen's memory in a file in this folder, which Colours reads.
        using var screen = Start("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x720x24", "-nolisten", "tcp", "-fbdir", folder], []);
        try
        {
            var display = ":" + screen.StandardOutput.ReadLine();
            using var game = Start(program, arguments,
                new() { ["DISPLAY"] = display, ["TIROVAN_DATA"] = folder, ["TIROVAN_GL"] = openGl, ["SDL_VIDEODRIVER"] = "x11" });
            try
            {
                var (colours, log) = (0, "");
                // Looks up to 300 times with 0.2 seconds between, about a minute, and stops early
                // if the game has ended, so that a crash is reported soon.
                for (var i = 0; i < 300 && !(colours >= 100 && log.Contains(word, StringComparison.Ordinal)) && !game.HasExited; i++)
                {
                    Thread.Sleep(200);
                    (colours, log) = (Colours(Path.Combine(folder, "Xvfb_screen0")), ReadLog(folder));
                }
                Assert.True(colours >= 100, $"The screen shows {colours} colours. Log: {log}");
                Assert.Contains(word, log, StringComparison.Ordinal);
            }
            finally
            {
                if (!game.HasExited) game.Kill();
                game.WaitForExit();
            }
        }
        finally
        {
            // The game has been ended by now, and the screen must end before the folder goes,
            // since its memory lies in there.
            screen.Kill();
            screen.WaitForExit();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string ReadLog(string folder)
    {
        var file = Path.Combine(folder, "log.txt");
        // The game may not have made its log yet; an empty text lets the waiting loops go on.
        if (!File.Exists(file)) return "";
        // Sharing for reading and writing is needed because the running game may still have the
        // log open.
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }

    private static Process Start(string program, string[] arguments, Dictionary<string, string> environment)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        // These entries are added to the inherited environment and replace those of the same name.
        foreach (var (name, value) in environment) start.Environment[name] = value;
        return Process.Start(start)!;
    }

    /// <summary>How many colours the screen's memory holds; it lies in a file in the XWD format.</summary>
    private static int Colours(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        // The header consists of big-endian numbers of four bytes each, whatever the order in the
        // pixels.
        int Header(int field) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(field * 4));
        // Field 0 is the size of the header and field 19 the number of colour entries, 12 bytes
        // each, which lie before the pixels. A header of 160 bytes and 256 entries would put the
        // first pixel at 160 + 3072 = 3232.
        var pixels = bytes.AsSpan(Header(0) + Header(19) * 12);
        var found = new HashSet<int>();
        // Takes every seventh pixel of four bytes. As 1280 is no multiple of 7, the columns looked
        // at shift from row to row. The mask drops the fourth byte, which holds no colour at a
        // depth of 24.
        for (var i = 0; i + 4 <= pixels.Length; i += 4 * 7)
            found.Add(BinaryPrimitives.ReadInt32LittleEndian(pixels[i..]) & 0xFFFFFF);
        return found.Count;
    }
}
