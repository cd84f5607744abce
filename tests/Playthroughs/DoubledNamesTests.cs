/*
 * Runs the driver program in a process of its own on assets in which each JSON list is doubled,
 * and expects it to play on and to report the doubled names. The test builds a temporary folder
 * from the program's files, doubled lists and links to the other assets. It then feeds commands
 * through standard input and judges exit code and output.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class DoubledNamesTests
{
    /// <summary>The program finds its files beside itself, so it gets a folder of its own in which every list says everything twice.</summary>
    [Fact]
    public async Task No_name_that_stands_twice_keeps_anybody_from_playing()
    {
        var program = Directory.CreateTempSubdirectory("tirovan").FullName;
        foreach (var file in Directory.EnumerateFiles(AppContext.BaseDirectory, "*", SearchOption.AllDirectories))
            File.Copy(file, Place(Path.GetRelativePath(AppContext.BaseDirectory, file)));
        foreach (var file in Assets.List(""))
            if (file.EndsWith(".json", StringComparison.Ordinal) && JsonNode.Parse(Assets.ReadText(file)) is JsonArray records)
                File.WriteAllText(Place($"assets/{file}"), new JsonArray([.. records.Concat(records).Select(record => record?.DeepClone())]).ToJsonString());
            else File.CreateSymbolicLink(Place($"assets/{file}"), Assets.PathOf(file));

        using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(program, "drive.dll"), "-"])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
        game.StandardInput.Write("life newcomer\nread\ngo area01\n");
        // Ends the input, so the program does not wait for more commands.
        game.StandardInput.Close();
        // Both streams are read at the same time, as a full pipe that nobody empties would block
        // the program.
        var seen = string.Concat(await Task.WhenAll(game.StandardError.ReadToEndAsync(), game.StandardOutput.ReadToEndAsync()));
        await game.WaitForExitAsync();
        Directory.Delete(program, recursive: true);
        // If it fails, the last line that is not empty serves as the message.
        Assert.True(game.ExitCode == 0, seen.Split('\n').LastOrDefault(line => line.Length > 0));
        Assert.Contains("quests/stories.json, line 1, JuliaQuest06, type: another record has this name", seen, StringComparison.Ordinal);

        // Makes the parent folder first, since neither copying nor linking creates it.
        string Place(string file)
        {
            var place = Path.Combine(program, file);
            Directory.CreateDirectory(Path.GetDirectoryName(place)!);
            return place;
        }
    }
}
