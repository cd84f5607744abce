namespace CoreGame;

/// <summary>The painted parts that panels, buttons and slots are made of. Each is painted once for every size in use.</summary>
public static class Shapes
{
    private static readonly Dictionary<(string Shape, Vector2 Size, string Family), Picture> painted = [];

    /// <summary>Darkens the whole window behind a question or a notice.</summary>
    public static void Darken(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(0.42f));

    /// <summary>A frame of batik dots with paper inside.</summary>
    public static Picture Panel(Vector2 size) => Get("panel", size, "indigo",
        static (p, size, family) => PaintFrame(p, size, Tone(family, 3), Tone(family, 2), Tone("paper", 3), Tone("paper", 1)));

    /// <summary>The player's phone: a dark body, a coloured head for the title, paper below.</summary>
    public static Picture Phone(Vector2 size) => Get("phone", size, "indigo", static (p, size, family) =>
    {
        p.Fill(Inset(size, 0, 12, 0, -12), Style.Shadow.Fade(0.3f), 72);
        p.Fill(Inset(size), Tone(family, 4), 72);
        p.Fill(Inset(size, 0, 0, 0, 9), Tone(family, 3), 72);
        p.DottedOutline(Inset(size, 13, 13, 13, 22), Tone("sun", 1), 6, 17, 60);
        p.Push();
        p.Clip(Inset(size, 28, 28, 28, 37), 46);
        p.Fill(Inset(size), Tone("paper", 1));
        p.Fill(Inset(size, 0, 0, 0, size.Y - 144), Tone("indigo", 2));
        p.Fill(Inset(size, 0, 136, 0, size.Y - 144), Tone("indigo", 3));
        p.Pop();
    });

    /// <summary>A ribbon for a title; it lies over a panel's edge.</summary>
    public static Picture Ribbon(Vector2 size) => Get("ribbon", size, "rose", static (p, size, family) =>
    {
        float left = -size.X / 2, right = size.X / 2, top = -size.Y / 2, bottom = size.Y / 2, notch = size.Y / 2 + 13 + top;
        p.Path($"M{left} {top + 22}H{right}L{right - 22} {notch}L{right} {bottom + 4}H{left}L{left + 22} {notch}Z", Tone(family, 4));
        p.Fill(Inset(size, 34, 6, 34, 0), Tone(family, 3), 14);
        p.Fill(Inset(size, 34, 0, 34, 8), Tone(family, 2), 14);
        foreach (var y in new[] { size.Y / 2 - 11, 19 - size.Y / 2 })
            p.Dots(new(left + 54, y), new(right - 54, y), Tone("sun", 1), 5, 15);
    });

    /// <summary>A button. Its face, its edge and its shine are three neighbouring tones of one family.</summary>
    public static Picture Button(Vector2 size, string family) => Get("button", size, family, static (p, size, family) =>
    {
        var face = FaceTone(family);
        p.Fill(Inset(size), Tone(family, face + 1), 20);
        p.Fill(Inset(size, 0, 0, 0, 8), Tone(family, face), 20);
        if (size.X > 50) p.Line(new(18 - size.X / 2, size.Y / 2 - 9), new(size.X / 2 - 18, size.Y / 2 - 9), Tone(family, face - 1), 5);
    });

    public static Picture ButtonDown(Vector2 size, string family) => Get("button-down", size, family, static (p, size, family) =>
    {
        var lip = Tone(family, FaceTone(family) + 1);
        p.Fill(Inset(size, 0, 8, 0, 0), lip.Mix(Style.Shadow, 0.3f), 20);
        p.Fill(Inset(size, 0, 14, 0, 0), lip, 19);
    });

    public static Picture ButtonOff(Vector2 size) => Get("button-off", size, "stone", static (p, size, family) =>
    {
        p.Fill(Inset(size), Tone(family, 3).Fade(0.55f), 20);
        p.Fill(Inset(size, 0, 0, 0, 8), Tone(family, 2), 20);
    });

    /// <summary>A row in a list.</summary>
    public static Picture Card(Vector2 size, bool chosen = false) => Get("card", size, chosen ? "sun" : "paper", static (p, size, family) =>
    {
        p.Fill(Inset(size), Tone(family, 3), 18);
        p.Fill(Inset(size, 0, 0, 0, 5), family == "sun" ? Tone(family, 1) : Tone(family, 2), 18);
    });

    /// <summary>A square for an item. It is `lit` when the pointer rests on it, and all yellow when it was chosen.</summary>
    public static Picture Slot(Vector2 size, bool lit = false, bool empty = false, bool chosen = false) =>
        chosen ? Get("slot-chosen", size, "sun", PaintLitSlot)
        : lit ? Get("slot-on", size, "white", PaintLitSlot)
        : empty ? Get("slot-empty", size, "paper", PaintEmptySlot)
        : Get("slot", size, "paper", PaintSlot);

    /// <summary>The tab that sticks out above a panel; the open one is paper and joins the panel.</summary>
    public static Picture Tab(Vector2 size, bool open) => Get("tab", size, open ? "paper" : "indigo", static (p, size, family) =>
    {
        p.Push();
        p.Clip(Inset(size));
        p.Fill(Inset(size, 0, family == "paper" ? 0 : 8, 0, -40), Tone(family, 1), 20);
        p.Pop();
        if (family == "paper") p.Dots(new(20 - size.X / 2, size.Y / 2 - 12), new(size.X / 2 - 20, size.Y / 2 - 12), Tone("rose", 2), 5, 15);
    });

    /// <summary>A long round display, as on the screen's edge.</summary>
    public static Picture Pill(Vector2 size) => Get("pill", size, "indigo", static (p, size, family) =>
    {
        p.Fill(Inset(size, 0, 5, 0, -5), Style.Shadow.Fade(0.3f), size.Y / 2);
        p.Fill(Inset(size), Tone(family, 3), size.Y / 2);
        p.Fill(Inset(size, 5, 5, 5, 5), Tone("paper", 1), size.Y / 2 - 5);
    });

    /// <summary>A round button for an icon.</summary>
    public static Picture Disc(float width, bool chosen = false) =>
        Get("disc", new(width), chosen ? "sun" : "paper", static (p, size, family) =>
        {
            var radius = size.X / 2;
            p.Circle(new(0, -6), radius, Style.Shadow.Fade(0.3f));
            p.Circle(Vector2.Zero, radius, Tone("indigo", 3));
            p.Circle(Vector2.Zero, radius - 5, Tone(family, 1));
            p.DottedOutline(Rect.Around(Vector2.Zero, new(size.X - 24)), Tone(family, 3), 4.5f, 13, radius - 12);
        });

    /// <summary>A speech bubble, with a tip that points down.</summary>
    public static Picture Bubble(Vector2 size) => Get("bubble", size, "white", static (p, size, _) =>
    {
        var bottom = size.Y / 2;
        p.Fill(Inset(size, 0, 6, 0, -6), Style.Shadow.Fade(0.25f), 26);
        p.Path($"M-16 {bottom - 4}L0 {bottom + 20}L16 {bottom - 4}Z", Style.White);
        p.Fill(Inset(size), Style.White, 26);
    });

    /// <summary>The square behind the icon of an app on the phone.</summary>
    public static Picture AppTile(Vector2 size, string family, bool lit = false) =>
        Get(lit ? "app-lit" : "app", size, family, lit ? PaintLitApp : PaintApp);

    /// <summary>A mark with a number or an exclamation, on the corner of a button.</summary>
    public static Picture Badge(float width) => Get("badge", new(width), "rose", static (p, size, family) =>
    {
        p.Circle(Vector2.Zero, size.X / 2, Tone(family, 3));
        p.Circle(new(0, 2), size.X / 2 - 2, Tone(family, 2));
    });

    /// <summary>A small white tag for the number of pieces.</summary>
    public static Picture Count(Vector2 size) => Get("count", size, "paper", static (p, size, family) =>
    {
        p.Fill(Inset(size), Tone(family, 3), 14);
        p.Fill(Inset(size, 0, 0, 0, 3), Style.White, 14);
    });

    /// <summary>A notice board: cork in a wooden frame.</summary>
    public static Picture Board(Vector2 size) => Get("board", size, "wood",
        static (p, size, family) => PaintFrame(p, size, Tone(family, 4), Tone(family, 2), Tone("dirt", 4), Tone("dirt", 3)));

    /// <summary>A paper that hangs on a pin of the family's colour.</summary>
    public static Picture Note(Vector2 size, string family) => Get("note", size, family, static (p, size, family) =>
    {
        p.Fill(Inset(size, 5, 6, -5, -6), Style.Shadow.Fade(0.2f), 8);
        p.Fill(Inset(size), Tone("paper", 1), 8);
        p.Fill(Inset(size, 0, 0, size.X - 16), Tone(family, 2), 8);
        p.Fill(Inset(size, 10, 0, size.X - 18), Tone("paper", 1));
        var pin = new Vector2(size.X / 2 - 26, size.Y / 2 - 22);
        p.Circle(pin - new Vector2(-3, 5), 12, Style.Shadow.Fade(0.25f));
        p.Circle(pin, 12, Tone(family, 3));
        p.Circle(pin + new Vector2(-2, 3), 8, Tone(family, 2));
        p.Circle(pin + new Vector2(-4, 5), 3, Tone(family, 1));
    });

    /// <summary>How much is left of something, from 0 to 1. Changes all the time, so it is drawn directly.</summary>
    public static void Bar(Painter p, Rect box, float share, string family)
    {
        p.Fill(box, Tone("indigo", 4), box.Height / 2);
        var inner = box.Grow(-4);
        p.Fill(inner, Style.Shadow, inner.Height / 2);
        if (share <= 0) return;
        var full = inner with { Right = inner.Left + Math.Max(inner.Height, inner.Width * Math.Min(1, share)) };
        p.Fill(full, Tone(family, 3), inner.Height / 2);
        p.Fill(full with { Bottom = full.Top - inner.Height * 0.68f }, Tone(family, 2), inner.Height * 0.34f);
        var shine = new Vector2(0, full.Top - inner.Height * 0.3f);
        if (full.Width > box.Height * 1.5f)
            p.Line(shine with { X = full.Left + inner.Height / 2 }, shine with { X = full.Right - inner.Height / 2 },
                Tone(family, 1), inner.Height * 0.13f);
    }

    /// <summary>A flat bar on paper, for how far something has come.</summary>
    public static void Track(Painter p, Rect box, float share, string family)
    {
        p.Fill(box, Tone("paper", 3), box.Height / 2);
        if (share <= 0) return;
        p.Fill(box with { Right = box.Left + Math.Clamp(box.Width * share, box.Height, box.Width) }, Tone(family, 3), box.Height / 2);
    }

    private static void PaintFrame(Painter p, Vector2 size, Color lip, Color frame, Color depth, Color ground)
    {
        p.Fill(Inset(size, 0, 10, 0, -10), Style.Shadow.Fade(0.3f), 36);
        p.Fill(Inset(size), lip, 36);
        p.Fill(Inset(size, 0, 0, 0, 7), frame, 36);
        p.DottedOutline(Inset(size, 11, 11, 11, 18), Tone("sun", 1), 6, 17, 26);
        p.Fill(Inset(size, 22, 22, 22, 29), depth, 18);
        p.Fill(Inset(size, 22, 28, 22, 29), ground, 18);
    }

    private static void PaintLitApp(Painter p, Vector2 size, string family)
    {
        p.Fill(Inset(size, -5, -5, -5, -5), Tone("sun", 2), 39);
        PaintApp(p, size, family);
    }

    private static void PaintApp(Painter p, Vector2 size, string family)
    {
        p.Fill(Inset(size), Tone(family, 4), 34);
        p.Fill(Inset(size, 0, 0, 0, 7), Tone(family, 3), 34);
        p.Push();
        p.Clip(Inset(size, 0, 0, 0, 7), 34);
        p.Fill(Inset(size, -size.X / 2, -size.Y / 2, size.X * 0.3f, size.Y * 0.3f), Tone(family, 2).Fade(0.55f), size.X);
        p.Pop();
    }

    private static void PaintSlot(Painter p, Vector2 size, string family) => PaintSlot(p, size, Tone(family, 1));
    private static void PaintEmptySlot(Painter p, Vector2 size, string family) =>
        PaintSlot(p, size, Tone(family, 2).Mix(Tone(family, 3), 0.4f));

    private static void PaintLitSlot(Painter p, Vector2 size, string family)
    {
        p.Fill(Inset(size, -5, -5, -5, -5), Tone("sun", 2), 23);
        PaintSlot(p, size, family == "sun" ? Tone(family, 1) : Style.White);
    }

    private static void PaintSlot(Painter p, Vector2 size, Color face)
    {
        p.Fill(Inset(size), Tone("paper", 3), 18);
        p.Fill(Inset(size, 2, 6, 2, 2), face, 16);
    }

    /// <summary>White letters need a darker face, so teal starts one tone lower.</summary>
    private static int FaceTone(string family) => family == "teal" ? 3 : 2;

    private static Color Tone(string family, int tone) => Palette.Get(family, tone);

    private static Rect Inset(Vector2 size, float left = 0, float top = 0, float right = 0, float bottom = 0) =>
        new(left - size.X / 2, bottom - size.Y / 2, size.X / 2 - right, size.Y / 2 - top);

    private static Picture Get(string shape, Vector2 size, string family, Action<Painter, Vector2, string> paint) =>
        painted.TryGetValue((shape, size, family), out var picture)
            ? picture
            : painted[(shape, size, family)] = Record(size, family, paint);

    private static Picture Record(Vector2 size, string family, Action<Painter, Vector2, string> paint)
    {
        // Room for shadows and tips around the shape itself
        var bounds = Rect.Around(Vector2.Zero, size).Grow(24);
        return Picture.Record(bounds, p => paint(p, size, family));
    }
}
