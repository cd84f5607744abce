/*
 * Builds a card whose drawing, name and foot row are made once in the constructor; Show fills the
 * foot, and Update places the drawing and the name by whether the foot holds anything.
 */
namespace CoreGame;

/// <summary>One of a few things to choose from: a large drawing, its name and what it costs or brings.</summary>
public sealed class ChoiceCard : CardButton
{
    private readonly Image drawing;
    private readonly Label name;
    private readonly Row foot;

    public ChoiceCard(Picture picture, string name, Action pressed) : base(new(330, 400), pressed)
    {
        Name = name;
        drawing = Add(new Image(picture) { Size = new(250, 200) });
        this.name = Add(new Label(name, Style.Name.Centered with { LineHeight = 1.05f }) { Size = new(296, 84) });
        foot = Add(new Row(12) { Position = new(0, -142) });
    }

    public T Show<T>(T cost) where T : Widget => foot.Add(cost);

    public void Show(string note) => Show(new Label(note, Style.Note.Centered with { Size = 32, MaxLines = 1 }) { Size = new(296, 48) });

    protected override void Update()
    {
        // With something in the foot the drawing sits at 84 and the name at -62; with an empty
        // foot they drop to 42 and -104.
        var lift = foot.Children.Count > 0 ? 42 : 0;
        (drawing.Position, name.Position) = (new(0, 42 + lift), new(0, lift - 104));
        drawing.Opacity = Enabled ? 1 : 0.35f;
    }
}
