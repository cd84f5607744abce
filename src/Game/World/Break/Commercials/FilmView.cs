/*
 * Shows the shots of a film one after the other. Update ages the current shot and calls Cut once
 * its time is over; the last shot has no end. Cut throws out the old picture and children, moves
 * number on and builds the new cast, subtitle, sign and slogans as child widgets. Paint draws the
 * background beneath them, either the shot's view or turning rays in the film's colour.
 */
using CoreGame;

namespace breakScene;

/// <summary>Plays a film, shot after shot. A funny tune runs under it until the shop's jingle takes over.</summary>
public sealed class FilmView : Widget
{
    public static readonly Vector2 Screen = new(1600, 900);
    private const float ShotSeconds = 3.3f, QuakeSeconds = 1.2f;
    private readonly Film film;
    private readonly Picture rays;
    private readonly Color ground;
    private Picture? view;
    /// <summary>
    /// The first Cut raises it to 0, and until then Shot must not be read.
    /// </summary>
    private int number = -1;
    private float age;

    public FilmView(Film film)
    {
        (this.film, Name, Size, ground) = (film, "film", Screen, Palette.Get(film.Colour, 2));
        // Twelve wedges, 30 degrees apart, make the full circle. They are recorded once, and Paint
        // merely turns the result.
        rays = Picture.Record(Rect.Around(Vector2.Zero, new(1000)), painter =>
        {
            for (var i = 0; i < 12; i++)
            {
                painter.Turn(30);
                painter.Path("M0 0L495 -65V65Z", Palette.Get(film.Colour, 1).Fade(0.55f));
            }
        });
        // Must come before Cut, which pauses the music at once when the film has a single shot.
        soundLibrary.playMusic(musicEnum.FunnyTheme);
        Cut();
    }

    private Shot Shot => film.Shots[number];
    private bool IsLast => number == film.Shots.Length - 1;
    protected override bool ClipsChildren => true;

    /// <summary>
    /// Swings by up to 22 in each direction and dies away evenly: up to 11 after 0.6 seconds, 0
    /// from 1.2 on.
    /// </summary>
    private Vector2 Quake =>
        Shot.Quakes ? new Vector2(MathF.Sin(age * 47), MathF.Cos(age * 61)) * 22 * Math.Max(0, 1 - age / QuakeSeconds) : Vector2.Zero;

    protected override void Update()
    {
        age += App.Time.Delta;
        if (age >= ShotSeconds && !IsLast) Cut();
    }

    private void Cut()
    {
        // Has to run before number changes, since ViewFile names the picture of the current shot.
        // At the first cut view is null, so the file name is not asked for.
        Removed();
        Clear();
        (number, age) = (number + 1, 0);
        view = Shot.View.Length > 0 ? Picture.Load(ViewFile) : null;
        if (IsLast) soundLibrary.pauseThemeSong();
        soundLibrary.playSound(Shot.Sound);
        foreach (var actor in Shot.Cast) Add(new FilmActor(actor, TextLibrary.showText(Shot.Name)));
        if (Shot.Says.Length > 0) Add(new Subtitle(TextLibrary.showText(Shot.Says)));
        if (Shot.Name.Length == 0) return;
        var sign = new Image(Shapes.Ribbon(new(720, 140))) { Position = new(380, Shot.Slogans.Length > 1 ? 200 : 140) };
        sign.Size = sign.Picture!.Bounds.Size;
        sign.Add(new Label(TextLibrary.showText(Shot.Name), Style.Title with { Size = 72 }) { Size = new(580, 116), Position = new(0, 4) });
        Enter(sign, 0.2f);
        Enter(Plate(Shot.Slogans[0], Style.Name with { Size = 48 }, new(700, 220), sign.Position - new Vector2(0, 210)), 0.6f);
        if (Shot.Slogans is [_, var more]) Enter(Plate(more, Style.Text, new(620, 110), new(380, -200)), 1.1f);
    }

    private string ViewFile => $"art/views/{Shot.View}.svg";

    private static Image Plate(string key, TextStyle style, Vector2 size, Vector2 at)
    {
        var plate = new Image(Shapes.Pill(size)) { Position = at };
        plate.Size = plate.Picture!.Bounds.Size;
        plate.Add(new Label(TextLibrary.showText(key), style.Centered with { LineHeight = 1.1f }) { Size = size - new Vector2(110, 24) });
        return plate;
    }

    private void Enter(Widget words, float after)
    {
        const float seconds = 0.35f;
        Add(words).Scale = 0;
        // Linear easing makes time run in plain seconds from -after to 0.35: with 0.2 the words
        // stay at scale 0 for 0.2 seconds and then grow for 0.35.
        App.Tweens.Run(words, -after, seconds, after + seconds, Grow, Ease.Linear);

        void Grow(float time) => words.Scale = time > 0 ? Ease.OutBack(time / seconds) : 0;
    }

    protected override void Paint(Painter painter)
    {
        painter.Push();
        painter.Clip(Box);
        if (view != null)
        {
            // The view is 1696 wide on a film of 1600, which leaves 48 on either side for a quake
            // of at most 22.
            var scale = Size.X * 1.06f / view.Bounds.Width;
            painter.Draw(view, Quake - view.Bounds.Center * scale, scale);
            // The actors stand out against a paler town
            painter.Fill(Box, Style.Paper.Fade(0.28f));
        }
        else
        {
            painter.Fill(Box, ground);
            // Scale and rotation come before the shift, so the rays turn around their own centre
            // at (-380, -40).
            painter.Push(Matrix3x2.CreateScale(2.7f) * Matrix3x2.CreateRotation(age * 0.12f) * Matrix3x2.CreateTranslation(-380, -40));
            painter.Draw(rays, Vector2.Zero);
            painter.Pop();
        }
        painter.Pop();
    }

    /// <summary>Drops the background picture, which is large and seldom shown.</summary>
    protected override void Removed()
    {
        if (view != null) Picture.Forget(ViewFile);
    }

    /// <summary>A band with the words along the lower edge, which also hides where the portraits end.</summary>
    private sealed class Subtitle : Widget
    {
        public Subtitle(string text)
        {
            (Size, Position) = (new(Screen.X, 132), new(0, 66 - Screen.Y / 2));
            var style = Style.Name.Centered with { Size = 52, Color = Style.White, MaxLines = 1 };
            Add(new Label(text, style) { Size = Size - new Vector2(80, 32), Position = new(0, -8) });
        }

        protected override void Paint(Painter painter)
        {
            painter.Fill(Box, Palette.Get("indigo4"));
            painter.Dots(new(Box.Left, Box.Top - 14), new(Box.Right, Box.Top - 14), Palette.Get("sun2"), 7, 20);
        }
    }
}
