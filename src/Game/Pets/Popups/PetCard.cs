/*
 * Shows a pet's figure on a painted meadow with a title under it. The constructor fixes the layout
 * and records the meadow once, and Paint draws that recording at the stage. Show replaces the
 * figure and title and empties Below, so callers fill Below only after Show.
 */
namespace CoreGame;

/// <summary>A pet on a patch of grass with its name below, and room for more under that.</summary>
public sealed class PetCard : Widget
{
    private const float Meadow = 340;
    private readonly Widget stage;
    private readonly Label name;
    private readonly Picture meadow;

    public PetCard(Vector2 size)
    {
        (Size, Name) = (size, "pet card");
        var view = Rect.Around(Vector2.Zero, new(size.X - 60, Meadow));
        meadow = Picture.Record(view, painter => PaintMeadow(painter, view));
        stage = Add(new Widget { Position = new(0, size.Y / 2 - 30 - Meadow / 2) });
        name = Add(new Label("", Style.Name.Centered with { Size = 44, LineHeight = 1.1f }) { Size = new(size.X - 48, 100) });
        name.Position = stage.Position - new Vector2(0, Meadow / 2 + 54);
        // Centres the column between the lower edge of the title and that of the card. At a height
        // of 700 the title lies at -74, the free space runs from -110 to -350, and the column sits
        // at -230.
        Below = Add(new Column(6) { Position = new(0, (name.Position.Y - 36 - size.Y / 2) / 2) });
    }

    public Column Below { get; }

    /// <summary>Shows a figure with its name. An empty look leaves the grass empty.</summary>
    public void Show(string look, string title)
    {
        name.Text = title;
        stage.Clear();
        Below.Clear();
        // The title is already set and the old figure gone, so an empty look can still carry a
        // message such as the one for no pet.
        if (look.Length == 0) return;
        var height = FigureArt.Clip(look, "stand", Direction.front)[0].Inked.Top;
        // Scales the figure to about 72% of the meadow: 244.8 divided by a height of 100 gives 2.4
        // after rounding to one decimal.
        var figure = stage.Add(new FigureView(look, MathF.Round(Meadow * 0.72f / height, 1), "greet"));
        App.Tweens.Run(figure, 60, 0, 0.5f, drop => figure.Position = new(0, drop - Meadow * 0.36f), Ease.OutBounce);
    }

    public void Show(petData pet) => Show(NPCDataLibrary.LookOf(pet), NPCDataLibrary.choosePetName(pet));

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Card(Size), Vector2.Zero);
        painter.Draw(meadow, stage.Position);
    }

    private static void PaintMeadow(Painter painter, Rect view)
    {
        painter.Push();
        painter.Clip(view, 24);
        painter.Fill(view, Palette.Get("water1"));
        painter.Circle(new(view.Right - 70, view.Top - 64), 34, Palette.Get("sun1"));
        painter.Circle(new(view.Left + 40, view.Bottom - 130), 290, Palette.Get("grass3"));
        painter.Circle(new(70, view.Bottom - 520), 640, Palette.Get("grass2"));
        // The clip must end here, or it would still bound what is painted next.
        painter.Pop();
        painter.DottedOutline(view.Grow(-12), Style.Paper, 5, 16, 16);
    }
}
