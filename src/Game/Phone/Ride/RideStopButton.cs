/*
 * Shows a stop's picture and name on a card and hands the stop to the given action when pressed.
 */
namespace CoreGame;

/// <summary>A place to ride to, with its house.</summary>
public sealed class RideStopButton : CardButton
{
    /// <summary>
    /// RideMenu passes this to AddCells, which divides by one less than the number of columns, so
    /// it must stay above 1.
    /// </summary>
    public const int PerRow = 3;
    private const float Text = 132;

    public RideStopButton(RideStop stop, Action<RideStop> choose) : base(new(375, 108), () => choose(stop))
    {
        Name = stop.Name;
        Add(new Image(stop.Picture) { Size = new(108, 88), Position = new(68 - Size.X / 2, 2) });
        Add(new Label(Name, Style.Name with { Size = 30, SmallestSize = 22, LineHeight = 1.05f })
        {
            Size = new(Size.X - Text - 12, 92), Position = new(Text / 2 - 6, 2),
        });
    }
}
