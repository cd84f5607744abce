using System.Collections.Concurrent;

namespace CoreGame;

/// <summary>Composes the large pictures of people who talk, from the chest up. 0, 0 is the middle of the lower edge.</summary>
public static class PortraitArt
{
    public const float Width = 400, Height = 500;

    private static readonly ConcurrentDictionary<(string Look, float Lean), Picture> busts = new();
    private static readonly ConcurrentDictionary<(string Look, expressionOption Expression, bool Blink, float Lean), Picture> heads = new();
    private static readonly ConcurrentDictionary<(string Look, expressionOption Expression), Picture> icons = new();
    private static readonly string[] backgrounds = ["teal1", "pink1", "leaf1", "water1", "indigo1", "paper2", "sun1"];

    /// <summary>The chest and shoulders, leaning some degrees to the right.
    /// The lean is part of the picture, because turning it in every frame costs too much.</summary>
    public static Picture Bust(string look, float lean = 0) => busts.GetOrAdd((look, lean), static key =>
    {
        var bust = new Composition();
        AddBust(bust, Looks.Find(key.Look), Leaning(key.Lean));
        return bust.Finish();
    });

    /// <summary>The head with its expression.
    /// For a group it shows all members, because their shoulders would hide each other's faces.</summary>
    public static Picture Head(string look, expressionOption expression, bool blink = false, float lean = 0) =>
        heads.GetOrAdd((look, expression, blink, lean), static key =>
        {
            var (look, head, lean) = (Looks.Find(key.Look), new Composition(), Leaning(key.Lean));
            foreach (var neighbour in look.Beside)
            {
                var other = Looks.Find(neighbour.Look);
                var place = Matrix3x2.CreateScale(neighbour.Scale) * Matrix3x2.CreateTranslation(neighbour.Right, -neighbour.Down) * lean;
                AddBust(head, other, place);
                AddHead(head, other, place, key.Expression, key.Blink);
            }
            AddHead(head, look, lean, key.Expression, key.Blink);
            return head.Finish();
        });

    /// <summary>A small person from art/views, held on the arm of the person with this look.</summary>
    public static Picture OnArm(string look, string small, bool onTheLeft, float lean = 0)
    {
        var (arm, side) = (new Composition(), Matrix3x2.CreateScale(onTheLeft ? -1 : 1, 1) * Leaning(lean));
        var leaning = Matrix3x2.CreateScale(0.5f) * Matrix3x2.CreateRotation(float.DegreesToRadians(12));
        arm.Add(Picture.Load($"art/views/{small}.svg"), leaning * Matrix3x2.CreateTranslation(138, 14) * side);
        Add(arm, Looks.Find(look), side, "arm", "arm");
        return arm.Finish();
    }

    /// <summary>Composes all pictures that a talk with this person needs.</summary>
    public static void Prepare(string look)
    {
        Bust(look);
        foreach (var expression in Enum.GetValues<expressionOption>())
        {
            Head(look, expression);
            Head(look, expression, blink: true);
        }
    }

    /// <summary>Drops the large pictures of all looks except those to keep. They are composed again when needed.</summary>
    public static void Forget(Predicate<string> keep)
    {
        foreach (var bust in busts.Keys.Where(bust => !keep(bust.Look))) busts.TryRemove(bust, out _);
        foreach (var head in heads.Keys.Where(head => !keep(head.Look))) heads.TryRemove(head, out _);
    }

    /// <summary>A small square picture of the face on a coloured ground, 100 wide.</summary>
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
                    const float scale = 0.25f;
                    var head = Head(key.Look, key.Expression);
                    var at = new Vector2(0, -head.Bounds.Center.Y * scale);
                    painter.Draw(Bust(key.Look), at, scale);
                    painter.Draw(head, at, scale);
                    return;
                }
                // Small animals have no portrait
                var figure = FigureArt.Clip(key.Look, "stand", Direction.left)[0];
                var fit = 90 / Math.Max(figure.Bounds.Width, figure.Bounds.Height);
                painter.Draw(figure, -figure.Bounds.Center * fit, fit);
            });
        });

    private static Matrix3x2 Leaning(float degrees) => Matrix3x2.CreateRotation(-float.DegreesToRadians(degrees));

    private static void AddBust(Composition picture, Look look, Matrix3x2 place)
    {
        var size = Matrix3x2.CreateScale(look.BustSize?.Wide ?? look.Wide, look.BustSize?.High ?? 1);
        foreach (var part in look.Bust) Add(picture, look, size * place, part, part);
    }

    private static void AddHead(Composition picture, Look look, Matrix3x2 place, expressionOption expression, bool blink)
    {
        var mood = expression.ToString().ToLowerInvariant();
        mood = look.Moods.GetValueOrDefault(mood, mood);
        foreach (var part in look.Portrait)
        {
            if (!part.EndsWith('*'))
                Add(picture, look, place, part, part);
            else if (part.StartsWith("pet-", StringComparison.Ordinal))
                Add(picture, look, place, part, part.Replace("*", blink && mood == "normal" ? "blink" : mood, StringComparison.Ordinal));
            else
            {
                Add(picture, look, place, part, part.Replace("*", mood, StringComparison.Ordinal));
                // Happy people have closed eyes already, shocked ones stare
                if (blink && mood is not ("happy" or "shocked"))
                    Add(picture, look, place, part,
                        (part is "mood-girl-*" or "mood-kid-*" ? "lids-child" : "lids") + (mood == "angry" ? "-angry" : ""));
            }
        }
    }

    private static void Add(Composition picture, Look look, Matrix3x2 place, string part, string file) =>
        picture.Add(Picture.Load($"art/portraits/{file}.svg", look.ColoursOf(part)), place);
}
