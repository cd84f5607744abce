namespace CoreGame;

/// The small drawings of the interface, by file name.
public static class Icons
{
    public static Picture Get(string name) => Picture.Load($"art/ui/{name}.svg");
}
