using System.Numerics;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// Finds texts that are cut off, or that reach out of the picture.
public static class TextFits
{
    private static readonly Rect canvas = Rect.Around(Vector2.Zero, new(Screen.CanvasWidth, Screen.CanvasHeight));

    public static IEnumerable<string> Faults(Widget root) =>
        from label in root.Tree().OfType<Label>()
        where label.Text.Length > 0 && label.IsOnScreen
        let corner = label.Layout.Size / 2
        let inside = canvas.Contains(label.ToCanvas(-corner)) && canvas.Contains(label.ToCanvas(corner))
        where !label.Layout.Fits || !inside
        select $"{(label.Layout.Fits ? "outside" : "cut")}: {label.VisibleText}";
}
