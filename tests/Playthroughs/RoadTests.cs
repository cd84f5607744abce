/*
 * Turns each script in the folder Roads into a test of its own and plays it with Script.Run, whose
 * output becomes the message on failure. A second test makes sure that an exception in a
 * background task also fails a run, since the roads rely on that.
 */
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Plays the real game along the scripts in the folder Roads.
/// Those in a folder of their own begin in the scene of that name.</summary>
public class RoadTests
{
    private static readonly string folder = Path.Combine(Path.GetDirectoryName(Assets.Folder)!, "tests", "Playthroughs", "Roads");

    public static TheoryData<string> Roads =>
        [.. Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file))];

    [Theory]
    [MemberData(nameof(Roads))]
    public void The_road_can_be_played(string road)
    {
        // A road such as area01/walk.txt begins in area01. One directly in Roads has no folder
        // name, so no scene is set.
        using var player = new Player(new() { Scene = Path.GetDirectoryName(road) is { Length: > 0 } scene ? scene : null });
        using var script = File.OpenText(Path.Combine(folder, road));
        var output = new StringWriter();
        Assert.True(Script.Run(player, script, output), output.ToString());
    }

    [Fact]
    public void An_error_behind_the_scenes_fails_the_run()
    {
        // The error is announced beforehand as expected. The script itself only waits, so the
        // false result can come only from the task that throws.
        LoggedErrors.Expect("The well has run dry");
        using var player = new Player(new() { Scene = "area01" });
        Wait.Run(() => throw new InvalidOperationException("The well has run dry"));
        var output = new StringWriter();
        Assert.False(Script.Run(player, new StringReader("wait 0.1"), output));
        Assert.Contains("The well has run dry", output.ToString(), StringComparison.Ordinal);
    }
}
