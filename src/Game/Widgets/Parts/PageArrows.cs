/*
 * Puts an arrow on either side of a grid and passes presses to grid.Turn; Update reads the page
 * from the grid, so no page number is kept here.
 */
namespace CoreGame;

/// <summary>The arrows beside a grid with several pages.</summary>
public sealed class PageArrows : Widget
{
    private readonly PageGrid grid;
    private readonly PushButton previous, next;

    public PageArrows(PageGrid grid, float reach)
    {
        this.grid = grid;
        previous = Arrow("previous page", "back", -1, reach);
        next = Arrow("next page", "arrow", 1, reach);
    }

    protected override void Update()
    {
        previous.Visible = next.Visible = grid.Visible && grid.PageCount > 1;
        (previous.Enabled, next.Enabled) = (grid.CanSwipe && grid.Page > 0, grid.CanSwipe && grid.Page < grid.PageCount - 1);
    }

    /// <summary>
    /// `by` is both the page step and the side: -1 puts the arrow at -reach, 1 at reach.
    /// </summary>
    private PushButton Arrow(string name, string icon, int by, float reach) => Add(new PushButton("", () => grid.Turn(by), ButtonKind.Other)
    {
        Name = name, Icon = Icons.Get(icon), Size = new(72, 110), Position = new(by * reach, 0),
    });
}
