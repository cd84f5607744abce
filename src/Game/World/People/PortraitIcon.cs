namespace CoreGame;

/// <summary>A small face for lists and the phone.</summary>
public sealed class PortraitIcon : Image
{
    private string look = "";

    public PortraitIcon(string look, float size = 92) : base(null) => (Look, Size) = (look, new(size));

    /// <summary>A name from looks.json; empty shows nobody.</summary>
    public string Look
    {
        get => look;
        set => Picture = (look = value).Length == 0 ? null : PortraitArt.Icon(value);
    }
}
