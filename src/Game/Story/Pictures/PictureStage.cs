/*
 * Turns each picture of a scene into a backcloth with busts and props before it, or with whole
 * people on it. Show compares the picture's setting with the one remembered in place and changes
 * the cloth only when they differ, then lets Grouping find room for the people and lays the props
 * in the widest gap. The light must be stored first, since the tints are read from it, and the
 * cloth must exist before a wide shot is hung on it. Busts are kept by name between calls, so
 * whoever stays glides to the new spot.
 */
namespace CoreGame;

/// <summary>Shows the pictures of an illustrated scene: people before a backdrop. From one picture to the next they move and
/// change their expression; who leaves or comes fades.</summary>
public sealed class PictureStage : Widget
{
    private const float MoveSeconds = 0.7f, FigureScale = 1.55f, Feet = -236, EyeHeight = 0.5f, Eyes = 130, Headroom = 10;
    private const float Hem = 32;
    /// <summary>The cloth's upper edge.</summary>
    internal const float Ledge = -226;
    private static readonly WideStrip hem = new(Hem, PaintHem);
    /// <summary>
    /// Holds only people of the present picture. Whoever is fading out has already left it, so a
    /// quick return makes a new view.
    /// </summary>
    private readonly Dictionary<string, PortraitView> figures = [];
    private readonly List<Image> props = [];
    private readonly HashSet<string> views = [];
    private readonly Widget behind;
    private Backcloth? backcloth;
    private WideShot? people;
    /// <summary>
    /// The key of the setting now shown: a view, a tuple of backdrop values or a whole Picture. Its
    /// type also tells PaintOver whether to draw the cloth.
    /// </summary>
    private object? place;
    private PictureLight light;

    /// <summary>
    /// Added first, so that later backcloths join this layer and do not cover the people.
    /// </summary>
    public PictureStage() => behind = Add(new Widget());

    public void Show(ScenePicture picture)
    {
        light = picture.Light;
        // Settled before the comparison below, so that a new part of the day counts as a new
        // setting.
        if (picture.Time == dayPart.any) picture = picture with { Time = DayLight.Part };
        if (picture.View.Length > 0)
        {
            var view = Backdrops.ViewOf(picture);
            views.Add(view.File);
            if (MovesTo(view)) Change(Picture.Load(view.File), view.Tint);
        }
        else if (MovesTo((picture.Backdrop, picture.Aside, picture.Time, light, picture.Shot)))
            Change(Backdrops.Of(picture), light == PictureLight.night ? Color.White : Dimming);
        backcloth!.IsMemory = light == PictureLight.memory;
        // Comes after Change, because the wide shot becomes a child of the newest backcloth and
        // fades with it.
        Gather(picture.Shot == PictureShot.wide ? new(picture, Glow.Mix(Dimming, 0.5f)) : null);
        // A wide shot paints its own people and things. Emptying the lists makes the busts fade
        // out and clears the props.
        if (people != null) picture = picture with { Figures = [], Props = [] };
        // The names are copied because the loop removes entries from the same dictionary.
        foreach (var gone in figures.Keys.Except(picture.Figures.Select(figure => figure.Who)).ToArray())
        {
            Fade(figures[gone], 1, 0).Then(figures[gone].Remove);
            figures.Remove(gone);
        }
        var group = new Grouping(picture, App.Screen.Visible.Width, FigureScale);
        foreach (var figure in group.FromBehind) Place(figure, group.PlaceOf(figure));
        Lay(picture.Props, group.Gap);
    }

    /// <summary>A picture as a whole, such as a photo from the net.</summary>
    public void Show(Picture whole)
    {
        if (!MovesTo(whole)) return;
        Change(whole, Color.White, 0);
        Gather(null);
        foreach (var figure in figures.Values) figure.Remove();
        figures.Clear();
        Lay([], default);
    }

    /// <summary>Frees the views: they are as large as the window, and too rare to be kept in memory.</summary>
    protected override void Removed()
    {
        foreach (var view in views) Picture.Forget(view);
    }

    /// <summary>
    /// Also remembers the new setting, so asking twice about the same one gives true, then false.
    /// </summary>
    private bool MovesTo(object next)
    {
        var moves = !next.Equals(place);
        place = next;
        return moves;
    }

    private void Change(Picture picture, Color tint, float still = Ledge)
    {
        var before = backcloth;
        backcloth = behind.Add(new Backcloth(picture, tint, still));
        // The old cloth stays until the new one is opaque, so no hole shows between them. The
        // first cloth appears at once.
        if (before != null) Fade(backcloth, 0, 1).Then(before.Remove);
    }

    /// <summary>A cloth along the lower edge hides where the busts end, also beside the paper.</summary>
    protected override void PaintOver(Painter painter)
    {
        if (place is Picture) return;
        painter.Fill(App.Screen.Visible with { Top = Ledge - Hem }, Palette.Get("indigo", 3));
        hem.Draw(painter, Ledge - Hem);
    }

    private static void PaintHem(Painter painter, float width)
    {
        painter.Fill(new(-width / 2, 0, width / 2, Hem), Palette.Get("indigo3"));
        painter.Fill(new(-width / 2, Hem - 8, width / 2, Hem), Palette.Get("indigo2"));
        for (var x = 12 - width / 2; x < width / 2; x += 24) painter.Circle(new(x, Hem - 22), 4.5f, Palette.Get("sun1"));
    }

    /// <summary>Replaces the people of a wide shot; they fade in and out together.</summary>
    private void Gather(WideShot? next)
    {
        if (people is { } gone) Fade(gone, 1, 0).Then(gone.Remove);
        people = next;
        if (next != null) Fade(backcloth!.Add(next), 0, 1);
    }

    private void Place(PictureFigure figure, float x)
    {
        var (look, scale) = (PictureCast.LookOf(figure.Who), FigureScale * figure.Size);
        var size = new Vector2(PortraitArt.Width, PortraitArt.Height) * scale;
        // Eyes are on one level, unless a hat needs more room
        var foot = Math.Min(Eyes - size.Y * EyeHeight, Feet);
        // Tall hats push the bust down until their top is 10 below the screen's upper edge. Feet
        // is the highest foot allowed, 10 below Ledge, so the bust's end stays behind the cloth.
        if (look != "")
            foot = Math.Min(foot, App.Screen.Visible.Top - Headroom - PortraitArt.Head(look, expressionOption.Normal).Bounds.Top * scale);
        var at = new Vector2(x, foot + size.Y / 2);
        if (figures.TryGetValue(figure.Who, out var view))
        {
            // Starts from where the view is now, even in the middle of an earlier move.
            var from = view.Position;
            if (from != at) App.Tweens.Run(view, 0, 1, MoveSeconds, share => view.Position = Vector2.Lerp(from, at, share), Ease.InOutQuad);
        }
        else
        {
            figures[figure.Who] = view = Add(new PortraitView(look) { Position = at, Name = figure.Who });
            Fade(view, 0, 1);
        }
        (view.Size, view.Expression, view.Light, view.Asleep) = (size, figure.Mood, Glow, figure.Asleep);
        view.Lean = (figure.Asleep ? 7 : 2.5f) * figure.Turned switch { Direction.left => -1, Direction.right => 1, _ => 0 };
        // Needs the Lean set just above. Null takes away a child held in the picture before.
        view.Held = figure.Holds == "" || look == "" ? null
            : PortraitArt.OnArm(look, figure.Holds, figure.Turned == Direction.left, view.Lean);
        view.BringToFront();
    }

    /// <summary>Things lie on the cloth, where there is most room between the people.</summary>
    private void Lay(IReadOnlyList<string> things, (float Middle, float Width) gap)
    {
        // A gap of 600 with two things gives 300, cut to 260, so they lie 130 left and right of
        // its middle. In a narrow gap the minimum of 170 can make them reach beyond it.
        var width = Math.Clamp(gap.Width / Math.Max(1, things.Count), 170, 260);
        foreach (var prop in props) prop.Remove();
        props.Clear();
        foreach (var (i, thing) in things.Index())
            props.Add(Add(new Image(Picture.Load(thing))
            {
                Size = new(width), Position = new(gap.Middle + (i - (things.Count - 1) / 2f) * width, Ledge + width * 0.42f), Tint = Glow,
            }));
    }

    private static Tween Fade(Widget who, float from, float to) => App.Tweens.Run(who, from, to, MoveSeconds, share => who.Opacity = share);

    /// <summary>Faces stay brighter than what is behind them.</summary>
    private Color Glow => light switch
    {
        PictureLight.cool => Color.Hex("#F8F8FF"),
        PictureLight.dusk => Color.Hex("#FFEDE2"),
        PictureLight.night => Color.Hex("#F2EFFF"),
        PictureLight.memory => Color.Hex("#FFF8EA"),
        _ => Dimming,
    };

    private Color Dimming => light switch
    {
        PictureLight.warm => Color.Hex("#FFF3E0"),
        PictureLight.cool => Color.Hex("#E6F0FF"),
        PictureLight.dusk => Color.Hex("#FFD2BC"),
        PictureLight.night => Color.Hex("#A6A8DC"),
        _ => Color.Hex("#F4E2C4"),
    };
}
