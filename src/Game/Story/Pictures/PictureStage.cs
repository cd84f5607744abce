namespace CoreGame;

/// Shows the pictures of an illustrated scene: people before a backdrop. From one picture to the next they move and
/// change their expression; who leaves or comes fades.
public sealed class PictureStage : Widget
{
    private const float MoveSeconds = 0.7f, Feet = -236, EyeHeight = 0.5f, Eyes = 130;
    private readonly Dictionary<string, PortraitView> figures = [];
    private readonly List<Image> props = [];
    private readonly HashSet<string> views = [];
    private (Picture? Picture, Color Tint) backdrop, before;
    private object? place;
    private PictureLight light;
    private float change = 1;

    public void Show(ScenePicture picture)
    {
        light = picture.Light;
        if (picture.View.Length > 0)
        {
            var view = Backdrops.ViewOf(picture);
            views.Add(view.File);
            if (MovesTo(view)) Change(Picture.Load(view.File), view.Tint);
        }
        else if (MovesTo((picture.Backdrop, picture.Time, light))) Change(Backdrops.Of(picture.Backdrop, picture.Time), Dimming);
        foreach (var gone in figures.Keys.Except(picture.Figures.Select(figure => figure.Who)).ToArray())
        {
            Fade(figures[gone], 1, 0).Then(figures[gone].Remove);
            figures.Remove(gone);
        }
        foreach (var figure in picture.Figures) Place(figure);
        Lay(picture.Props, picture.Figures);
    }

    /// A picture as a whole, such as a photo from the net.
    public void Show(Picture whole)
    {
        if (!MovesTo(whole)) return;
        Change(whole, Color.White);
        foreach (var figure in figures.Values) figure.Remove();
        figures.Clear();
        Lay([], []);
    }

    /// Views fill the window, and are seen too seldom to be kept.
    protected override void Removed()
    {
        foreach (var view in views) Picture.Forget(view);
    }

    private bool MovesTo(object next)
    {
        var moves = !next.Equals(place);
        place = next;
        return moves;
    }

    private void Change(Picture? picture, Color tint)
    {
        (before, backdrop) = (backdrop, (picture, tint));
        App.Tweens.Run(this, before.Picture == null ? 1 : 0, 1, MoveSeconds, share => change = share);
    }

    protected override void Paint(Painter painter)
    {
        if (change < 1) Paint(painter, before, 1);
        Paint(painter, backdrop, change);
    }

    protected override void PaintOver(Painter painter)
    {
        if (Wash.A > 0) painter.Fill(App.Screen.Visible, Wash);
    }

    private static void Paint(Painter painter, (Picture? Picture, Color Tint) behind, float opacity)
    {
        if (behind.Picture is not { } picture) return;
        var (screen, bounds) = (App.Screen.Visible, picture.Bounds);
        var scale = Math.Max(screen.Width / bounds.Width, screen.Height / bounds.Height);
        painter.Draw(picture, -bounds.Center * scale, scale, opacity: opacity, tint: behind.Tint);
    }

    private void Place(PictureFigure figure)
    {
        var size = new Vector2(PortraitArt.Width, PortraitArt.Height) * 1.55f * figure.Size;
        // Eyes are on one level; the paper hides where the busts end
        var at = new Vector2((figure.X - 0.5f) * App.Screen.Visible.Width, Math.Min(Eyes - size.Y * EyeHeight, Feet) + size.Y / 2);
        if (figures.TryGetValue(figure.Who, out var view))
        {
            var from = view.Position;
            if (from != at) App.Tweens.Run(view, 0, 1, MoveSeconds, share => view.Position = Vector2.Lerp(from, at, share), Ease.InOutQuad);
        }
        else
        {
            figures[figure.Who] = view = Add(new PortraitView(NPCPortraitLibrary.LookOf(figure.Who)) { Position = at, Name = figure.Who });
            Fade(view, 0, 1);
        }
        (view.Size, view.Expression, view.Light) = (size, figure.Mood, Glow);
        view.Lean = figure.Turned switch { Direction.left => -2.5f, Direction.right => 2.5f, _ => 0 };
    }

    /// Things lie on the edge of the paper, where there is most room between the people.
    private void Lay(IReadOnlyList<ItemEnum> things, IReadOnlyList<PictureFigure> people)
    {
        const float width = 170;
        foreach (var prop in props) prop.Remove();
        props.Clear();
        float[] edges = [0, .. people.Select(figure => figure.X).Order(), 1];
        var gap = Enumerable.Range(0, edges.Length - 1).MaxBy(i => edges[i + 1] - edges[i]);
        var middle = ((edges[gap] + edges[gap + 1]) / 2 - 0.5f) * App.Screen.Visible.Width;
        foreach (var (i, thing) in things.Index())
            props.Add(Add(new Image(Picture.Load($"art/items/{thing}.svg"))
            {
                Size = new(width), Position = new(middle + (i - (things.Count - 1) / 2f) * width, Feet + width / 2 - 6), Tint = Glow,
            }));
    }

    private static Tween Fade(Widget who, float from, float to) => App.Tweens.Run(who, from, to, MoveSeconds, share => who.Opacity = share);

    /// Faces stay brighter than what is behind them.
    private Color Glow => light switch
    {
        PictureLight.cool => Color.Hex("#F8F8FF"),
        PictureLight.dusk => Color.Hex("#FFE2D2"),
        PictureLight.night => Color.Hex("#DCD8F6"),
        PictureLight.memory => Color.Hex("#FFF0D8"),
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

    /// Memories are a little faded.
    private Color Wash => light == PictureLight.memory ? Palette.Get("paper1").Fade(0.14f) : Color.Clear;
}
