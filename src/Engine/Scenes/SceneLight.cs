namespace Tirovan.Engine;

/// <summary>The light in which a scene is seen. White is plain day.</summary>
public sealed record SceneLight(Color Sky)
{
    /// <summary>Wide patches on the floor that are a little brighter or darker; none when transparent.</summary>
    public Color Sun { get; init; } = Color.Clear;
    public Color Shade { get; init; } = Color.Clear;
    /// <summary>Brightens what is dark, so that a night is blue and not grey; nothing when transparent.</summary>
    public Color Moon { get; init; } = Color.Clear;
    public bool LampsOn { get; init; }
    public Color Lamp { get; init; } = new(0xFF, 0xDD, 0xA0);
    /// <summary>The glow in the air around a lamp; nothing when transparent.</summary>
    public Color Halo { get; init; } = new(0xFF, 0xB8, 0x4E, 56);
    public Color Bulb { get; init; } = new(0xFF, 0xF0, 0xC0, 170);
}
