using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Equal cells in columns and rows.
/// Children that do not fit are on further pages, which the player pulls in from the side.</summary>
public class PageGrid(int columns, int rows, Vector2 cell, float gap = 12) : Widget
{
    /// <summary>The share of a page that the player must pull away to turn to the next page.</summary>
    private const float TurnsAt = 0.3f;
    private const float SnapSeconds = 0.2f, LeafSeconds = 0.5f;
    private float slide;
    private bool pulled;

    public int Page { get; private set; }
    public int PageCount => Math.Max(1, (Children.Count + PerPage - 1) / PerPage);
    public int PerPage => columns * rows;
    public (int Columns, int Rows) Shape { set => (columns, rows) = value; }
    /// <summary>False when the player must stay on the page, as in some tutorials.</summary>
    public bool CanSwipe { get; set; } = true;
    public bool ShowsDots { get; init; } = true;

    protected override bool ClipsChildren => slide != 0;
    protected internal override bool TakesPointer => true;
    protected internal override Vector2 ContentOffset => new(slide, 0);
    private float PageWidth => Size.X + gap;

    public bool Turn(int by) => GoTo(Page + by);

    public bool GoTo(int page)
    {
        if (page < 0 || page >= PageCount || page == Page) return false;
        slide += (page - Page) * PageWidth;
        Page = page;
        Snap();
        return true;
    }

    /// <summary>Slides from the last page back to the open one, so that the player sees that there are more pages.</summary>
    public void showStartTween()
    {
        if (PageCount < 2) return;
        Arrange();
        slide = (Page - PageCount + 1) * PageWidth;
        Snap(LeafSeconds);
    }

    /// <summary>Gives the cells their places. This also happens in every frame; call it when the places are needed at once.</summary>
    public void Arrange()
    {
        Size = new(columns * (cell.X + gap) - gap, rows * (cell.Y + gap) - gap);
        Page = Math.Min(Page, PageCount - 1);
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            var (page, place) = Math.DivRem(i, PerPage);
            var aside = (page - Page) * PageWidth;
            child.Visible = Math.Abs(aside + slide) < PageWidth;
            child.Position = CellAt(place) + new Vector2(aside, 0);
        }
    }

    /// <summary>The middle of a cell of the open page.</summary>
    public Vector2 CellAt(int place) =>
        new((place % columns + 0.5f) * (cell.X + gap) - PageWidth / 2, (Size.Y + gap) / 2 - (place / columns + 0.5f) * (cell.Y + gap));

    protected override void Update()
    {
        Arrange();
        if (!pulled || App.Input.PointerDown) return;
        pulled = false;
        if (Math.Abs(slide) < PageWidth * TurnsAt || !Turn(slide < 0 ? 1 : -1)) Snap();
    }

    protected internal override bool Pulled(Vector2 from, Vector2 to)
    {
        // A pull up or down does not turn the page, since it may drag a cell out of the grid
        var way = Vector2.Abs(to - from);
        if (!CanSwipe || PageCount < 2 || (!pulled && way.X < way.Y * 2)) return false;
        App.Tweens.Cancel(this);
        (pulled, slide) = (true, to.X - from.X);
        return true;
    }

    protected internal override bool Wheel(float by) => CanSwipe && Turn(by < 0 ? 1 : -1);

    protected internal override bool Key(Key key) => CanSwipe && key switch
    {
        Engine.Key.PageUp => Turn(-1) && TakeFocusAlong(),
        Engine.Key.PageDown => Turn(1) && TakeFocusAlong(),
        _ => false,
    };

    private bool TakeFocusAlong()
    {
        if (App.Scenes.Current is { Interface: var all } && Children.Contains(all.Focus)) all.FocusByKey(Children[Page * PerPage]);
        return true;
    }

    /// <summary>One dot for each page, below the cells.</summary>
    protected override void PaintOver(Painter painter)
    {
        if (PageCount < 2 || !ShowsDots) return;
        for (var i = 0; i < PageCount; i++)
        {
            var at = new Vector2((i - (PageCount - 1) / 2f) * 30, -Size.Y / 2 - 26);
            painter.Circle(at, i == Page ? 9 : 6, i == Page ? KitColors.Current.Fill : KitColors.Current.Track);
        }
    }

    private void Snap(float seconds = SnapSeconds)
    {
        App.Tweens.Cancel(this);
        App.Tweens.Run(this, slide, 0, seconds, way => slide = way);
    }
}
