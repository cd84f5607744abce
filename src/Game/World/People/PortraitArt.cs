using System.Collections.Concurrent;

namespace CoreGame;

/// Composes the large pictures of people who talk, from the chest up. 0, 0 is the middle of the lower edge.
public static class PortraitArt
{
    public const float Width = 400, Height = 500;

    private static readonly Rect bounds = new(-Width / 2, 0, Width / 2, Height);
    private static readonly ConcurrentDictionary<string, Picture> busts = new(StringComparer.Ordinal);
    private static readonly ConcurrentDictionary<(string Look, expressionOption Expression, bool Blink), Picture> heads = new();
    private static readonly ConcurrentDictionary<(string Look, expressionOption Expression), Picture> icons = new();
    private static readonly string[] backgrounds = ["teal1", "pink1", "leaf1", "water1", "indigo1", "paper2", "sun1"];

    public static Picture Bust(string look) => busts.GetOrAdd(look, static name =>
    {
        var look = Looks.Find(name);
        return Picture.Record(bounds, painter => PaintBust(painter, look));
    });

    /// The head with its expression. Of a group, all are in the picture, since their shoulders hide each other's faces.
    public static Picture Head(string look, expressionOption expression, bool blink = false) =>
        heads.GetOrAdd((look, expression, blink), static key => Picture.Record(bounds, painter =>
        {
            var look = Looks.Find(key.Look);
            foreach (var neighbour in look.Beside)
            {
                var other = Looks.Find(neighbour.Look);
                painter.Push(new(neighbour.Right, -neighbour.Down), neighbour.Scale);
                PaintBust(painter, other);
                PaintHead(painter, other, key.Expression, key.Blink);
                painter.Pop();
            }
            PaintHead(painter, look, key.Expression, key.Blink);
        }));

    /// A small square picture of the face on a coloured ground, 100 wide.
    public static Picture Icon(string look, expressionOption expression = expressionOption.Normal) =>
        icons.GetOrAdd((look, expression), static key =>
        {
            var box = Rect.Around(Vector2.Zero, new(100));
            return Picture.Record(box, painter =>
            {
                painter.Clip(box, 18);
                painter.Fill(box, Palette.Get(backgrounds[key.Look.Sum(static letter => letter) % backgrounds.Length]));
                var look = Looks.Find(key.Look);
                if (look.Portrait.Length + look.Beside.Length > 0)
                {
                    painter.Draw(Bust(key.Look), new(0, -71), 0.25f);
                    painter.Draw(Head(key.Look, key.Expression), new(0, -71), 0.25f);
                    return;
                }
                // Small animals have no portrait
                var figure = FigureArt.Clip(key.Look, "stand", Direction.left)[0];
                var scale = 90 / Math.Max(figure.Bounds.Width, figure.Bounds.Height);
                painter.Draw(figure, -figure.Bounds.Center * scale, scale);
            });
        });

    private static void PaintBust(Painter painter, Look look)
    {
        painter.Push(Matrix3x2.CreateScale(look.BustSize?.Wide ?? look.Wide, look.BustSize?.High ?? 1));
        foreach (var part in look.Bust) Paint(painter, look, part, part);
        painter.Pop();
    }

    private static void PaintHead(Painter painter, Look look, expressionOption expression, bool blink)
    {
        var mood = expression.ToString().ToLowerInvariant();
        mood = look.Moods.GetValueOrDefault(mood, mood);
        foreach (var part in look.Portrait)
        {
            if (!part.EndsWith('*'))
                Paint(painter, look, part, part);
            else if (blink && part.StartsWith("pet-", StringComparison.Ordinal))
                Paint(painter, look, part, part.Replace("*", mood == "normal" ? "blink" : mood, StringComparison.Ordinal));
            else
            {
                Paint(painter, look, part, part.Replace("*", mood, StringComparison.Ordinal));
                // Happy people have closed eyes already, shocked ones stare
                if (blink && mood is not ("happy" or "shocked"))
                    Paint(painter, look, part, (part is "mood-girl-*" or "mood-kid-*" ? "lids-child" : "lids") + (mood == "angry" ? "-angry" : ""));
            }
        }
    }

    private static void Paint(Painter painter, Look look, string part, string file) =>
        painter.Draw(Picture.Load($"art/portraits/{file}.svg", look.ColoursOf(part)), Vector2.Zero);
}
