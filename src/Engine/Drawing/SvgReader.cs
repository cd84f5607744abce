/*
 * Turns SVG text into a Skia recording that can be replayed at different sizes, together with its
 * bounds, inked area and marks. Read checks the root, opens a recorder and makes a reader for this
 * one call, whose constructor indexes elements by id before drawing starts. Element then walks the
 * tree depth first: it merges the style, sets transform and clip on the shared canvas, and goes
 * down into a group or `use`, or hands a shape to Paint. Siblings share the canvas state and
 * `within`, so both are put back after an element. Errors that the reader finds come from Bad as a
 * FormatException, which Picture.Load catches.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>Reads the plain SVG that our drawings are made of: shapes, groups, `use`, clip paths and straight gradients.</summary>
internal sealed class SvgReader
{
    private readonly Dictionary<string, XElement> named = [];
    private readonly Dictionary<string, Picture.Mark> marks = [];
    private readonly Recolour? colours;
    private readonly SKCanvas canvas;
    /// <summary>
    /// Null paints everything, "" the shapes outside of moving parts, and a name the shapes whose
    /// nearest "moves" id, their own included, is that name.
    /// </summary>
    private readonly string? part;
    /// <summary>
    /// Grown by Ink, in viewBox units with y downwards. Empty means that nothing has counted yet.
    /// </summary>
    private SKRect inked = SKRect.Empty;
    /// <summary>The name of the moving part that is being read; empty outside of moving parts.</summary>
    private string within = "";

    private SvgReader(XElement root, SKCanvas canvas, Recolour? colours, string? part)
    {
        (this.canvas, this.colours, this.part) = (canvas, colours, part);
        // Indexed before drawing, so that a reference can point forwards or into <defs>, which the
        // walk skips. When an id occurs twice, the earlier element wins.
        foreach (var element in root.Descendants())
            if (element.Attribute("id") is { } id) named.TryAdd(id.Value, element);
    }

    public sealed record Result(Rect Bounds, SKPicture Recording, Rect Inked, IReadOnlyDictionary<string, Picture.Mark> Marks);

    /// <summary>Reads a drawing. Groups named "moves", "moves2" and so on are its moving parts: `part` reads one of them alone, or with
    /// "" only what stands still.</summary>
    public static Result Read(string text, Recolour? colours, string? part = null)
    {
        // Without the line info, the messages made by Bad could not tell the line.
        var root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;
        if (root.Name.LocalName != "svg") throw Bad(root, "is no <svg>");
        var box = Numbers(root, root.Attribute("viewBox")?.Value ?? throw Bad(root, "has no viewBox"));
        // Pattern divides by the width and height of these bounds, so neither may be zero.
        if (box.Length != 4 || box[2] <= 0 || box[3] <= 0) throw Bad(root, "has a wrong viewBox");
        var area = SKRect.Create(box[0], box[1], box[2], box[3]);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(area);
        // Ink also cuts its boxes against this clip, so a shape outside the viewBox does not
        // enlarge the inked area.
        canvas.ClipRect(area);
        var reader = new SvgReader(root, canvas, colours, part);
        // The root's fill and stroke attributes are passed down, but it does not go through
        // Element itself, so a transform, clip-path or opacity on <svg> has no effect.
        reader.Children(root, new Style().With(root));
        return new(ToRect(area), recorder.EndRecording(), ToRect(reader.inked), reader.marks);
    }

    /// <summary>What a shape inherits from the groups around it.</summary>
    private sealed record Style(
        string Fill = "#000000", string Stroke = "none", float Width = 1, string Cap = "butt", string Join = "miter",
        string Dash = "", string FillRule = "nonzero", float FillOpacity = 1)
    {
        /// <summary>
        /// Returns a new style, so siblings cannot change each other's. Opacity, transform and
        /// clip-path are missing here on purpose of meaning: they act once on a whole element, and
        /// inheriting them would apply them again to each child.
        /// </summary>
        public Style With(XElement e)
        {
            string Read(string name, string old) => e.Attribute(name)?.Value ?? old;
            return new(
                Read("fill", Fill), Read("stroke", Stroke), e.Attribute("stroke-width") is { } w ? Number(e, w.Value) : Width,
                Read("stroke-linecap", Cap), Read("stroke-linejoin", Join), Read("stroke-dasharray", Dash), Read("fill-rule", FillRule),
                e.Attribute("fill-opacity") is { } o ? Number(e, o.Value) : FillOpacity);
        }
    }

    private void Children(XElement parent, Style style)
    {
        foreach (var child in parent.Elements())
            Element(child, style, 0);
    }

    private void Element(XElement e, Style outer, int depth)
    {
        if (e.Name.LocalName is "defs" or "clipPath" or "linearGradient" or "title") return;
        // Stops a `use` that leads back to itself before the stack runs out. Plain nesting counts
        // too: children of the root have depth 0, so an element at depth 13 is refused even
        // without a loop.
        if (depth > 12) throw Bad(e, "uses itself");
        var style = outer.With(e);
        var around = within;
        // A moving part inside another takes over the name for its own shapes; the outer name
        // returns when it ends.
        if (e.Attribute("id")?.Value is { } id && id.StartsWith("moves", StringComparison.Ordinal)) within = id;
        canvas.Save();
        Transform(e);
        Clip(e);
        var opacity = e.Attribute("opacity") is { } o ? Number(e, o.Value) : 1;
        if (e.Name.LocalName is "g" or "use")
        {
            if (opacity < 1)
            {
                // The group is painted on a layer of its own and then faded as one. Fading each
                // child instead would let overlapping children show through each other. The layer
                // needs its own Restore, besides the one for Save.
                using var layer = new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) };
                canvas.SaveLayer(layer);
            }
            if (e.Name.LocalName == "use") Use(e, style, depth);
            else
                foreach (var child in e.Elements())
                    Element(child, style, depth + 1);
            if (opacity < 1) canvas.Restore();
        }
        else
        {
            // The shape is built even when its part is not wanted, so an unknown element fails the
            // reading of every part. Colours and dashes are checked in Paint, and so for painted
            // shapes alone.
            using var path = Shape(e);
            if (part == null || part == within) Paint(e, path, style, opacity);
        }
        canvas.Restore();
        within = around;
    }

    private void Use(XElement e, Style style, int depth)
    {
        // The element's own transform is already on the canvas, so this shift happens inside it.
        // The used element then adds its own transform and overrides the style it inherits from
        // the `use`.
        canvas.Translate(Attribute(e, "x"), Attribute(e, "y"));
        Element(Used(e), style, depth + 1);
    }

    private XElement Used(XElement use) =>
        Named(use, (use.Attribute("href") ?? use.Attribute(XName.Get("href", "http://www.w3.org/1999/xlink")))?.Value.TrimStart('#') ?? "");

    /// <summary>The element that "url(#name)" refers to.</summary>
    private XElement Linked(XElement e, string url) => Named(e, url.Replace("url(#", "", StringComparison.Ordinal).TrimEnd(')'));

    private XElement Named(XElement e, string id) => named.GetValueOrDefault(id) ?? throw Bad(e, $"uses the unknown \"{id}\"");

    private void Paint(XElement e, SKPath path, Style style, float opacity)
    {
        path.FillType = style.FillRule == "evenodd" ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
        // Runs while the canvas still has the transform and clip of this element, which Ink reads.
        Ink(path.Bounds, style.Stroke == "none" ? 0 : style.Width);
        if (style.Fill != "none")
        {
            using var paint = new SKPaint { IsAntialias = true };
            Colour(e, paint, style.Fill, opacity * style.FillOpacity);
            canvas.DrawPath(path, paint);
        }
        if (style.Stroke != "none" && style.Width > 0)
        {
            using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = style.Width };
            paint.StrokeCap = style.Cap switch { "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt };
            paint.StrokeJoin = style.Join switch { "round" => SKStrokeJoin.Round, "bevel" => SKStrokeJoin.Bevel, _ => SKStrokeJoin.Miter };
            Colour(e, paint, style.Stroke, opacity);
            if (style.Dash is not ("" or "none")) paint.PathEffect = Dash(e, style.Dash);
            canvas.DrawPath(path, paint);
        }
        // A shape becomes a mark only if its fill is a hex colour; with a gradient there is no
        // single colour to report. The mark carries the colour after the exchange. If the same id
        // is painted twice through `use`, the later place replaces the earlier.
        if (e.Attribute("id")?.Value is { } id && id.StartsWith("sign", StringComparison.Ordinal) && Color.TryHex(style.Fill, out var fill))
        {
            var b = canvas.TotalMatrix.MapRect(path.TightBounds);
            marks[id] = new(new(b.Left, -b.Bottom, b.Right, -b.Top), colours?.Apply(fill) ?? fill);
        }
    }

    private void Ink(SKRect box, float stroke)
    {
        // A stroke lies half on each side of the path: a width of 4 adds 2 all round. This must
        // come before the mapping, so that the stroke is scaled along with the shape.
        box.Inflate(stroke / 2, stroke / 2);
        box = canvas.TotalMatrix.MapRect(box);
        box.Intersect(canvas.DeviceClipBounds);
        if (!box.IsEmpty) inked = inked.IsEmpty ? box : SKRect.Union(inked, box);
    }

    /// <summary>
    /// SVG counts y downwards and Rect upwards, so top and bottom change sign: a box from y = -100
    /// to y = 0 gets bottom 0 and top 100.
    /// </summary>
    private static Rect ToRect(SKRect r) => new(r.Left, -r.Bottom, r.Right, -r.Top);

    private static SKPathEffect Dash(XElement e, string text)
    {
        var lengths = Numbers(e, text);
        // Skia wants pairs of dash and gap. An odd list is repeated, so "4 2 1" becomes 4 2 1 4 2
        // 1, where the second round swaps dashes and gaps.
        if (lengths.Length % 2 == 1) lengths = [.. lengths, .. lengths];
        // A dash without length still makes a round dot
        for (var i = 0; i < lengths.Length; i += 2) lengths[i] = Math.Max(lengths[i], 0.01f);
        return SKPathEffect.CreateDash(lengths, 0);
    }

    private void Colour(XElement e, SKPaint paint, string text, float opacity)
    {
        if (text.StartsWith("url(#", StringComparison.Ordinal))
        {
            paint.Shader = Gradient(e, Linked(e, text));
            // With a shader, only the alpha of the paint's colour matters, so black does not
            // darken the gradient.
            paint.Color = SKColors.Black.WithAlpha((byte)(opacity * 255));
            return;
        }
        paint.Color = Tone(e, text).Fade(opacity).ToSkia();
    }

    private Color Tone(XElement e, string text) =>
        Color.TryHex(text, out var color) ? colours?.Apply(color) ?? color : throw Bad(e, $"has the unknown colour \"{text}\"");

    /// <summary>
    /// The ends are fractions of the shape's box, not drawing units: for a box from 10 with a width
    /// of 200, x2 = 0.5 lies at 110. Without any ends the gradient runs from left to right.
    /// Percentages are refused by Number.
    /// </summary>
    private SKShader Gradient(XElement e, XElement gradient)
    {
        var stops = gradient.Elements().ToArray();
        var tones = stops.Select(stop => Tone(stop, stop.Attribute("stop-color")?.Value ?? "").ToSkia());
        using var path = Shape(e);
        var box = path.TightBounds;
        SKPoint At(string x, string y, float fallbackX) => new(
            box.Left + box.Width * (gradient.Attribute(x) is { } ax ? Number(gradient, ax.Value) : fallbackX),
            box.Top + box.Height * Attribute(gradient, y));
        return SKShader.CreateLinearGradient(At("x1", "y1", 0), At("x2", "y2", 1), tones.ToArray(),
            stops.Select(s => Attribute(s, "offset")).ToArray(), SKShaderTileMode.Clamp);
    }

    /// <summary>
    /// Called after Transform, so that the clip lies in the element's own coordinates. A clipPath
    /// without elements leaves an empty path, which hides the whole element.
    /// </summary>
    private void Clip(XElement e)
    {
        if (e.Attribute("clip-path")?.Value is not { } clip) return;
        var target = Linked(e, clip);
        using var all = new SKPathBuilder();
        foreach (var part in target.Elements())
        {
            var shape = part.Name.LocalName == "use" ? Used(part) : part;
            using var path = Shape(shape);
            if ((part.Attribute("clip-rule") ?? shape.Attribute("clip-rule"))?.Value == "evenodd") path.FillType = SKPathFillType.EvenOdd;
            // The shape's own transform comes first and that of the `use` around it second; the
            // other order would move the shape elsewhere.
            foreach (var owner in part == shape ? [part] : new[] { shape, part })
                if (owner.Attribute("transform") is { } t) path.Transform(Matrix(owner, t.Value));
            // A single shape is clipped with directly, so its even-odd rule reaches the canvas
            // with it.
            if (target.Elements().Count() == 1)
            {
                canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
                return;
            }
            all.AddPath(path);
        }
        using var whole = all.Detach();
        canvas.ClipPath(whole, SKClipOperation.Intersect, antialias: true);
    }

    /// <summary>
    /// Builds the bare outline, without style or transform; the caller owns the path and disposes
    /// it. Missing numbers count as 0, and a rect uses rx for both radii of its corners.
    /// </summary>
    private static SKPath Shape(XElement e)
    {
        using var path = new SKPathBuilder();
        switch (e.Name.LocalName)
        {
            case "path":
                return SKPath.ParseSvgPathData(e.Attribute("d")?.Value ?? "") ?? throw Bad(e, "has a path that cannot be read");
            case "circle":
                path.AddCircle(Attribute(e, "cx"), Attribute(e, "cy"), Attribute(e, "r"));
                break;
            case "ellipse":
                float rx = Attribute(e, "rx"), ry = Attribute(e, "ry");
                path.AddOval(SKRect.Create(Attribute(e, "cx") - rx, Attribute(e, "cy") - ry, rx * 2, ry * 2));
                break;
            case "rect":
                var round = Attribute(e, "rx");
                var box = SKRect.Create(Attribute(e, "x"), Attribute(e, "y"), Attribute(e, "width"), Attribute(e, "height"));
                path.AddRoundRect(box, round, round);
                break;
            default:
                throw Bad(e, "is no shape that our drawings use");
        }
        return path.Detach();
    }

    private void Transform(XElement e)
    {
        if (e.Attribute("transform") is { } transform) canvas.Concat(Matrix(e, transform.Value));
    }

    /// <summary>
    /// The rightmost transform acts on a point first. With "translate(10 5) rotate(90)", the point
    /// (1, 0) is turned to (0, 1) and then moved to (10, 6). Splitting at ')' leaves "translate(10
    /// 5" and "rotate(90", so the name and the numbers part at '('.
    /// </summary>
    private static SKMatrix Matrix(XElement e, string text)
    {
        var all = SKMatrix.Identity;
        foreach (var part in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = part.IndexOf('(', StringComparison.Ordinal);
            if (open < 0) throw Bad(e, $"has the unknown transform \"{part}\"");
            var n = Numbers(e, part[(open + 1)..]);
            var next = (part[..open].Trim(' ', ','), n.Length) switch
            {
                ("translate", 1) => SKMatrix.CreateTranslation(n[0], 0),
                ("translate", 2) => SKMatrix.CreateTranslation(n[0], n[1]),
                ("scale", 1) => SKMatrix.CreateScale(n[0], n[0]),
                ("scale", 2) => SKMatrix.CreateScale(n[0], n[1]),
                ("rotate", 1) => SKMatrix.CreateRotationDegrees(n[0]),
                ("rotate", 3) => SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]),
                ("matrix", 6) => new SKMatrix(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                _ => throw Bad(e, $"has the unknown transform \"{part})\""),
            };
            all = SKMatrix.Concat(all, next);
        }
        return all;
    }

    private static float Attribute(XElement e, string name) => e.Attribute(name) is { } a ? Number(e, a.Value) : 0;

    /// <summary>
    /// The invariant culture keeps the point as decimal sign on every machine. Units such as "10px"
    /// are refused.
    /// </summary>
    private static float Number(XElement e, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Bad(e, $"has the wrong number \"{text}\"");

    /// <summary>"3 -4.5.2" is three numbers: signs and second points begin a new one.</summary>
    private static float[] Numbers(XElement e, string text)
    {
        var found = new List<float>();
        for (int i = 0, start; i < text.Length;)
        {
            while (i < text.Length && text[i] is ' ' or ',' or '\n' or '\t') i++;
            start = i;
            var point = false;
            // In "-4.5.2" the second point ends "-4.5", and the next round starts at ".2".
            // Exponents are not taken: "1e3" gives 1 and then throws at the "e", since a round
            // that moves no further must not repeat forever.
            while (i < text.Length && (char.IsAsciiDigit(text[i]) || (text[i] == '.' && !point) || (text[i] is '-' or '+' && i == start)))
                point |= text[i++] == '.';
            if (i > start) found.Add(Number(e, text[start..i]));
            else if (i < text.Length) throw Bad(e, $"has the wrong numbers \"{text}\"");
        }
        return [.. found];
    }

    private static FormatException Bad(XElement e, string why) =>
        new($"line {((IXmlLineInfo)e).LineNumber}: <{e.Name.LocalName}> {why}");
}
