namespace CoreGame;

/// A thing in a scene that shows how far something has grown or been built: a garden place, a workbench, a pet house.
public interface INumberedThing
{
    int Number { get; }
    void Redraw();
}

internal static class NumberedThings
{
    /// Draws one of the things below a path of the open scene anew, or all of them for -1.
    public static void Redraw(string path, int number)
    {
        foreach (var child in App.Scenes.Current?.Find(path)?.Children ?? [])
            if (child.Get<INumberedThing>() is { } thing && (number == -1 || thing.Number == number)) thing.Redraw();
    }
}
