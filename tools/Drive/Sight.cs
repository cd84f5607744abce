/*
 * Searches and describes a scene as it stands at the moment of the call, and keeps nothing between
 * calls. Place turns a name into a point or throws a CannotException, while Sees, Texts and Report
 * only read. Shown texts pass through Plain, and letter case is ignored in each comparison. A
 * widget counts as seen when it is visible in its tree and its middle is on the screen.
 */
using System.Numerics;
using System.Text;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>What a player sees and can point at.</summary>
internal static class Sight
{
    /// <summary>Where to point for a name or a text, in canvas units: first the interface, then things in the world.</summary>
    public static Vector2 Place(Scene scene, string what, bool forTap)
    {
        what = Plain(what);
        // Reversed, so that among equal matches the widget that comes last in All wins.
        var all = scene.Interface.All.Where(w => w.VisibleInTree && OnScreen(Middle(w)) && (!forTap || w.CanClick)).Reverse().ToArray();
        // An exact name beats an exact text, which beats a part of a text: "yes" finds a button of
        // that name before one that reads "Yes, please".
        var widget = all.FirstOrDefault(w => Same(Plain(w.Name), what))
            ?? all.FirstOrDefault(w => Same(TextOf(w), what))
            ?? all.FirstOrDefault(w => TextOf(w).Contains(what, StringComparison.OrdinalIgnoreCase));
        if (widget != null)
        {
            // The front widget may be a label inside the button or a panel around it, so only one
            // from another branch counts as covering it.
            var front = scene.Interface.At(Middle(widget));
            if (forTap && front != null && !widget.Tree().Contains(front) && !front.Tree().Contains(widget))
                throw new CannotException($"\"{what}\" lies behind {Describe(front)}");
            return Middle(widget);
        }
        var thing = scene.All<Zone>().FirstOrDefault(z => z.IsActive && (Same(z.Entity.Name, what) || Same(Caption(z), what)))?.Bounds
            ?? scene.All<Visual>().FirstOrDefault(v => v.IsActive && Same(v.Entity.Name, what))?.Bounds
            ?? throw new CannotException($"there is no \"{what}\" to see");
        // Only a part of a large house may be visible, so point at that part
        var (box, view) = (thing, scene.Camera.View.Grow(-0.2f));
        if (!box.Overlaps(view)) throw new CannotException($"\"{what}\" is outside the picture, at {Point(box.Center)}");
        // Clamping both corners leaves the visible part: with a view from 0 to 8 and a house from
        // -10 to 2, they become 0 and 2, and the point is 1.
        return scene.Camera.ToCanvas((view.Clamp(new(box.Left, box.Bottom)) + view.Clamp(new(box.Right, box.Top))) / 2);
    }

    /// <summary>
    /// Compares with the text of single widgets, so a phrase split between two of them is not
    /// found.
    /// </summary>
    public static bool Sees(Scene scene, string text) =>
        Texts(scene).Any(t => t.Contains(Plain(text), StringComparison.OrdinalIgnoreCase));

    public static IEnumerable<string> Texts(Scene scene) =>
        scene.Interface.All.Where(w => w.VisibleInTree && OnScreen(Middle(w))).Select(w => Plain(w.VisibleText)).Where(t => t.Length > 0);

    public static string Report(Scene scene)
    {
        var report = new StringBuilder($"scene {scene.Name}, camera at {Point(scene.Camera.Position)}\n");
        foreach (var layer in new[] { scene.Interface.Hud, scene.Interface.Popups, scene.Interface.Notices, scene.Interface.Cover })
        {
            if (!layer.VisibleInTree) continue;
            var texts = layer.Tree().Where(w => w.VisibleInTree && OnScreen(Middle(w)))
                .Select(w => Plain(w.VisibleText)).Where(t => t.Length > 0).ToArray();
            if (texts.Length > 0) report.AppendLine($"{layer.Name}: {string.Join(" | ", texts)}");
        }
        var taps = scene.Interface.All.Where(w => w.VisibleInTree && w.CanClick && OnScreen(Middle(w))).Select(Describe).Distinct();
        report.AppendLine($"can be tapped: {string.Join(", ", taps)}");
        // This takes the whole view, while Place shrinks it first, so a thing at the very edge can
        // be listed here and still be refused there.
        var things = scene.All<Zone>().Where(z => z.IsActive && z.Bounds.Overlaps(scene.Camera.View))
            .Select(z => $"{z.Entity.Name} \"{Caption(z)}\" {Point(z.Bounds.Center)}").Distinct();
        report.Append($"in the world: {string.Join(", ", things)}");
        return report.ToString();
    }

    /// <summary>The name that shows when the pointer lies on a thing.</summary>
    private static string Caption(Zone thing) => Plain(thing.Entity.Get<ITappable>()?.Caption);

    /// <summary>
    /// The text is left out when it is empty, longer than 40 characters or the same as the name.
    /// </summary>
    private static string Describe(Widget widget)
    {
        var text = TextOf(widget);
        return widget.Name.Length == 0 ? $"\"{text}\""
            : text.Length is 0 or > 40 || Same(text, widget.Name) ? widget.Name
            : $"{widget.Name} \"{text}\"";
    }

    /// <summary>
    /// Joins the texts of the whole branch, so a button is found by the label inside it.
    /// </summary>
    private static string TextOf(Widget widget) =>
        string.Join(' ', widget.Tree().Where(w => w.VisibleInTree).Select(w => Plain(w.VisibleText)).Where(t => t.Length > 0));

    /// <summary>The text without its invisible places where a line may break.</summary>
    private static string Plain(string? text) => text?.Replace("\u200B", "", StringComparison.Ordinal).Replace('\n', ' ').Trim() ?? "";

    private static Vector2 Middle(Widget widget) => widget.ToCanvas(Vector2.Zero);
    private static bool OnScreen(Vector2 canvas) => App.Screen.Visible.Contains(canvas);
    private static bool Same(string a, string b) => a.Equals(b, StringComparison.OrdinalIgnoreCase);
    public static string Point(Vector2 at) => $"{at.X:0.#},{at.Y:0.#}";
}
