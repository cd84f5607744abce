/*
 * Renders contact sheets as PNG files, choosing by the first argument what to draw. The four place
 * commands go straight to Places or Maps with the remaining arguments. Any other kind is looked up
 * in Sheet.Kinds, whose delegate gets a path prefix and the chosen names, splits them into pages,
 * and lays each page out in a headless scene of its own before taking a shot.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

// Contact sheets of people, animals and places, to look at after a change
if (args is ["places" or "whole" or "pictures" or "thumbnails", var folder, ..])
{
    Action<string, string[]> photograph = args[0] switch
    {
        "places" => Places.Enter,
        "whole" => Maps.Survey,
        "pictures" => Places.Illustrate,
        _ => Places.Shrink,
    };
    photograph(folder, args[2..]);
    return 0;
}
// A place command without a folder also ends up here, since the pattern above needs two arguments,
// and gets the usage text.
if (args.Length < 2 || !Sheet.Kinds.TryGetValue(args[0], out var fill))
{
    var kinds = string.Join('|', [.. Sheet.Kinds.Keys, "places", "whole", "pictures", "thumbnails"]);
    Console.Error.WriteLine($"Usage: sheets {kinds} FOLDER [name or part of it...]");
    return 1;
}
var wanted = args[2..];
// An exact name selects just itself; other text selects each name containing it, ignoring case.
// Overlapping parts repeat a name, and no match leaves the list empty, so no sheet is written.
var names = wanted.Length == 0 ? [.. Looks.Names]
    : wanted.SelectMany(part =>
        Looks.Names.Contains(part) ? [part] : Looks.Names.Where(name => name.Contains(part, StringComparison.OrdinalIgnoreCase))).ToArray();
fill(Path.Combine(args[1], args[0]), names);
return 0;

internal static class Sheet
{
    /// <summary>
    /// Ordered by enum value, which matters because the value doubles as a column or row offset and
    /// the slices below take the first two or three.
    /// </summary>
    private static readonly Direction[] sides = Enum.GetValues<Direction>();

    public static Dictionary<string, Action<string, string[]>> Kinds { get; } = new()
    {
        // Everybody from four sides
        ["sides"] = (file, names) => Pages(file, names, 32, (page, i, name) =>
        {
            foreach (var side in sides)
                page.Show(FigureArt.Clip(name, "stand", side)[0], i % 8 * 4 + (int)side, i / 8, 32, 4);
        }),
        // The walk frame by frame
        ["walk"] = (file, names) => Pages(file, names, 2, (page, i, name) =>
        {
            foreach (var side in sides[..3])
                for (var frame = 0; frame < 8; frame++)
                    page.Show(FigureArt.Clip(name, "walk", side)[frame], i * 8 + frame, (int)side, 16, 3);
        }),
        // All poses, the first frame from the front and from the left
        ["poses"] = (file, names) => Pages(file, names, 4, (page, i, name) =>
        {
            // Each figure has two rows of 11 poses, two columns per pose: k = 13 starts at column
            // 4 of the second row. A 23rd pose before "beast-stand" would run into the next
            // figure's rows.
            foreach (var (k, pose) in Looks.Poses.TakeWhile(pose => pose != "beast-stand").Index())
                foreach (var side in sides[..2])
                    page.Show(FigureArt.Clip(name, pose, side)[0], k % 11 * 2 + (int)side, i * 2 + k / 11, 22, 8);
        }),
        // What animals do
        ["animals"] = (file, names) => Pages(file, names, 4, (page, i, name) =>
        {
            (string, int)[] poses =
                [("stand", 0), ("stand", 1), ("happy", 0), ("wary", 0), ("sit", 0), ("sleep", 0), ("eat", 0), ("walk", 0)];
            foreach (var (k, (pose, frame)) in poses.Index())
                page.Show(FigureArt.Clip(name, pose, Direction.left)[frame], k, i, 8, 4);
        }),
        // Six expressions and the small face
        ["portraits"] = Portraits,
    };

    private static void Portraits(string file, string[] names)
    {
        foreach (var (number, page) in names.Chunk(16).Index())
        {
            using var host = Open();
            for (var i = 0; i < page.Length; i++)
                for (var mood = 0; mood < 7; mood++)
                {
                    // Two people share a row, eight columns apart, so the seven pictures leave one
                    // column free. For i = 3 and mood = 2 this gives column 10, row 1, or (297,
                    // 328).
                    var at = new Vector2(-893 + (i % 2 * 8 + mood) * 119, 460 - i / 2 * 132);
                    var hud = App.Scenes.Current!.Interface.Hud;
                    if (mood == 6) hud.Add(new PortraitIcon(page[i], 104) { Position = at });
                    else hud.Add(new PortraitView(page[i], (expressionOption)mood) { Position = at, Size = new(104, 130) });
                }
            host.Frame();
            host.Shot($"{file}-{number + 1:00}.png");
        }
    }

    /// <summary>
    /// The caller must dispose the host.
    /// </summary>
    private static HeadlessHost Open()
    {
        var host = new HeadlessHost(new() { DataFolder = Path.GetTempPath() }, 2560, 1440);
        App.Scenes.Load("sheet");
        host.Frame();
        App.Scenes.Current!.View.Sky = Color.Hex("#A9CD6A");
        return host;
    }

    /// <summary>
    /// The last page may hold fewer names; i restarts at 0 on each page, so fill can use it
    /// directly as a grid position.
    /// </summary>
    private static void Pages(string file, string[] names, int perPage, Action<Scene, int, string> fill)
    {
        foreach (var (number, page) in names.Chunk(perPage).Index())
        {
            using var host = Open();
            foreach (var (i, name) in page.Index()) fill(App.Scenes.Current!, i, name);
            host.Shot($"{file}-{number + 1:00}.png");
        }
    }

    private static void Show(this Scene scene, Picture picture, int column, int row, int columns, int rows)
    {
        // The view is treated as 18 by 10.125 units, the same 16:9 shape as the shot.
        float width = 18f / columns, height = 10.125f / rows;
        var at = new Vector2(-9 + (column + 0.5f) * width, 5.06f - (row + 0.93f) * height);
        // The tighter side of the cell decides the scale: with 32 columns and 4 rows, width gives
        // about 0.66 and height about 1.21, so 0.66 is used.
        scene.Add("sample", at).Add(new Sprite(picture) { Scale = Math.Min(height / 2.1f, width / 0.85f) });
    }
}
