using System.Collections.Concurrent;

namespace CoreGame;

/// <summary>Composes people and animals from their parts. Every frame becomes one picture that all who look the same share.</summary>
public static class FigureArt
{
    private const int MostClips = 500;
    private static readonly Recent<(string Look, string Pose, Direction Facing, bool Blink), Clip> clips = new(MostClips);
    private static readonly ConcurrentDictionary<string, string> files = new(StringComparer.Ordinal);
    /// <summary>Turns a figure by 90 degrees, so that it lies on its back with the middle of the body over its place.</summary>
    private static readonly Matrix3x2 layDown = Matrix3x2.CreateRotation(-MathF.PI / 2) * Matrix3x2.CreateTranslation(-85, 24);

    /// <summary>The frames of a pose, with open or closed eyes.</summary>
    public static Clip Clip(string look, string pose, Direction facing, bool blink = false)
    {
        var blinks = blink && facing != Direction.back && Looks.Find(look).Face.Length > 0;
        var key = (look, pose, facing, blinks);
        if (clips.TryGet(key, out var clip)) return clip;
        var found = Looks.Find(look);
        return clips.Keep(key, new(found, Looks.Pose(found.Poses.GetValueOrDefault(pose, pose)), facing, blinks));
    }

    /// <summary>Composes and paints the frames for standing and walking in all directions.</summary>
    public static void Prepare(string look, float density, Color light)
    {
        foreach (var facing in Enum.GetValues<Direction>())
        {
            Clip(look, "stand", facing).Prepare(density, light);
            Clip(look, "stand", facing, blink: true).Prepare(density, light);
            Clip(look, "walk", facing).Prepare(density, light);
        }
    }

    public static void ForgetUnused() => clips.ForgetUnused();

    internal static Picture Compose(Look look, Pose pose, int frame, Direction facing, bool blink)
    {
        var figure = new Composition();
        foreach (var step in pose.Frames(facing)[frame])
        {
            var place = Place(look, step, facing);
            if (pose.Lying && facing != Direction.front) place *= layDown;
            // The light comes from the left whichever way somebody looks, so shadows are never mirrored
            place *= Matrix3x2.CreateScale(facing == Direction.right && step.Draw != "shadow" ? -look.Size : look.Size, look.Size);
            var suffix = blink && step is { Draw: "face", Frame: "" } ? "sleep" : step.Frame;
            foreach (var part in Parts(look, step.Draw).Where(part => !(pose.Lying && IsSpareHat(look, part))))
                if (FileOf(part, facing, suffix) is { } file)
                    figure.Add(Picture.Load(file, look.ColoursOf(part)), place);
        }
        return figure.Finish();
    }

    private static string[] Parts(Look look, string group) => group switch
    {
        "shadow" => look.Shadow,
        "legs" => look.Legs,
        "body" => look.Body,
        "face" => look.Face,
        "front" => look.Front,
        _ => [group],
    };

    /// <summary>True for a hat that is left off in bed. Without hair below it, the hat stays on.</summary>
    private static bool IsSpareHat(Look look, string part) =>
        part.StartsWith("hat-", StringComparison.Ordinal)
        && Array.Exists(look.Face, other => other.StartsWith("hair-", StringComparison.Ordinal));

    private static Matrix3x2 Place(Look look, Pose.Step step, Direction facing)
    {
        var place = step.Draw switch
        {
            "shadow" or "front" => Matrix3x2.Identity,
            "legs" or "body" => Matrix3x2.CreateScale(look.Wide, 1),
            "face" => Matrix3x2.CreateScale(look.Head.Scale)
                * Matrix3x2.CreateTranslation(facing is Direction.left or Direction.right ? look.Head.Left : 0, -look.Head.Down),
            _ => Matrix3x2.CreateScale(look.Drop),
        };
        return place * Matrix3x2.CreateTranslation(step.Right, -step.Down * look.Drop + (step.Draw == "shadow" ? 0 : look.Lift));
    }

    /// <summary>The file for this view and frame, else for the view, else for all; null when the part is not seen from there.</summary>
    private static string? FileOf(string part, Direction facing, string frame)
    {
        var view = facing == Direction.right ? Direction.left : facing;
        var file = files.GetOrAdd($"{part}-{view}-{frame}", static (wanted, other) =>
            Array.Find([wanted, other.View, other.Part, other.Still], name => Assets.Exists($"art/people/{name}.svg")) ?? "",
            // An animal without a drawing for a pose just stands
            (View: $"{part}-{view}", Part: part, Still: part.StartsWith("animals/", StringComparison.Ordinal) ? $"{part}-{view}-0" : ""));
        return file.Length > 0 ? $"art/people/{file}.svg" : null;
    }
}
