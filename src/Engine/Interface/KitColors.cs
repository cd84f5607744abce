/*
 * Keeps one shared set of colours, which PageGrid and ScrollList read from Current whenever they
 * paint, so a replaced set shows at their next paint.
 */
namespace Tirovan.Engine;

/// <summary>The colours of the plain widgets. The game sets its own.</summary>
public sealed record KitColors
{
    /// <summary>
    /// The colours are init-only, so changing one means assigning a whole new record here.
    /// </summary>
    public static KitColors Current { get; set; } = new();

    public Color Focus { get; init; } = new(0xF9, 0xBF, 0x45);
    public Color FocusEdge { get; init; } = new(0x2C, 0x32, 0x6B);
    public Color Track { get; init; } = new(0xE6, 0xC9, 0x9F);
    public Color Fill { get; init; } = new(0xDE, 0x92, 0x33);
    public Color Knob { get; init; } = new(0xFF, 0xFD, 0xF7);
    public Color On { get; init; } = new(0x54, 0x9A, 0x54);
    public Color Field { get; init; } = new(0xFF, 0xFD, 0xF7);
    public Color Hint { get; init; } = new(0xAB, 0x9C, 0xA2);
}
