namespace CoreGame;

/// <summary>A thing in a scene that shows how far something has grown or been built: a garden place, a workbench, a pet house.</summary>
public interface INumberedThing
{
    int Number { get; }
    void Redraw();
}

internal static class NumberedThings
{
    /// <summary>Redraws one of the things below a path of the open scene by its number, or all of them for -1.</summary>
    public static void Redraw(string path, int number)
    {
        foreach (var child in App.Scenes.Current?.Find(path)?.Children ?? [])
            if (child.Get<INumberedThing>() is { } thing && (number == -1 || thing.Number == number)) thing.Redraw();
    }
}
