using System.Diagnostics;
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

// Contact sheets of everybody, to look at after a change: Sheets FOLDER [NAME-PART...]
if (args.Length == 0)
{
    Console.Error.WriteLine("Usage: Sheets FOLDER [part of a look's name...]");
    return 1;
}
var folder = args[0];
var wanted = args[1..];
var names = Looks.Names.Where(name => wanted.Length == 0 || Array.Exists(wanted, part => name.Contains(part, StringComparison.OrdinalIgnoreCase))).ToArray();

var rows = names.Chunk(8).ToArray();
for (var page = 0; page * 5 < rows.Length; page++)
    Sheet.People(Path.Combine(folder, $"people-{page + 1:00}.png"), [.. rows.Skip(page * 5).Take(5)]);
return 0;

internal static class Sheet
{
    /// Each person from four sides, standing, and two steps of the walk.
    public static void People(string file, string[][] rows)
    {
        using var host = new HeadlessHost(new() { Seed = 1, DataFolder = Path.GetTempPath() }, 2560, 1440);
        var scene = Open();
        for (var row = 0; row < rows.Length; row++)
        for (var column = 0; column < rows[row].Length; column++)
            for (var side = 0; side < 4; side++)
            {
                var at = new Vector2(-8.6f + column * 2.2f + side * 0.52f, 2.6f - row * 1.95f);
                scene.Add(rows[row][column], at).Add(new PersonFigure(rows[row][column], (Direction)side) { Scale = 0.62f });
            }
        var watch = Stopwatch.StartNew();
        host.Frame();
        host.Shot(file);
        Console.WriteLine($"{file} {watch.ElapsedMilliseconds} ms");
    }

    private static Scene Open()
    {
        App.Scenes.Load("sheet");
        App.Advance(0.02f);
        App.Scenes.Current!.View.Sky = Color.Hex("#A9CD6A");
        return App.Scenes.Current;
    }
}
