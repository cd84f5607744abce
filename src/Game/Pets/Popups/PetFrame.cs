namespace CoreGame;

/// <summary>A pet on the left, a list on the right.</summary>
public sealed class PetFrame : PanelFrame
{
    private const float Inside = 700;

    public PetFrame(string title) : base(title, new(1500, 820))
    {
        Position = new(0, -16);
        Card = Add(new PetCard(new(440, Inside)) { Position = new(-478, -4) });
        Rows = Add(new ScrollList { Name = "rows", Size = new(950, Inside), Position = new(240, -4) });
    }

    public PetCard Card { get; }
    public ScrollList Rows { get; }
}
