using System.Numerics;

namespace Tirovan.Engine;

/// Equal cells in columns and rows; what does not fit is on further pages.
public class PageGrid(int columns, int rows, Vector2 cell, float gap = 12) : Widget
{
    private float slide;
    private bool swiped;

    public int Page { get; private set; }
    public int PageCount => Math.Max(1, (Children.Count + PerPage - 1) / PerPage);
    public int PerPage => columns * rows;
    /// A tutorial may want the player to stay on the page.
    public bool CanSwipe { get; set; } = true;

    public event Action? PageChanged;

    protected override bool ClipsChildren => slide != 0;
    protected internal override bool TakesPointer => true;
    protected internal override Vector2 ContentOffset => new(slide, 0);

    public bool Turn(int by) => GoTo(Page + by);

    public bool GoTo(int page)
    {
        if (page < 0 || page >= PageCount || page == Page) return false;
        slide = page > Page ? 160 : -160;
        Page = page;
        PageChanged?.Invoke();
        return true;
    }

    /// Also done in every frame; call it when places are needed at once.
    public void Arrange()
    {
        Size = new(columns * (cell.X + gap) - gap, rows * (cell.Y + gap) - gap);
        Page = Math.Min(Page, PageCount - 1);
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            var place = i - Page * PerPage;
            child.Visible = place >= 0 && place < PerPage;
            if (!child.Visible) continue;
            var (column, row) = (place % columns + 0.5f, place / columns + 0.5f);
            child.Position = new(column * (cell.X + gap) - (Size.X + gap) / 2, (Size.Y + gap) / 2 - row * (cell.Y + gap));
        }
    }

    protected override void Update()
    {
        Arrange();
        slide = Math.Abs(slide) < 1 ? 0 : slide * (1 - Math.Min(1, App.Time.Delta * 16));
        if (!App.Input.PointerDown) swiped = false;
    }

    protected internal override bool Pulled(Vector2 from, Vector2 to)
    {
        var way = to.X - from.X;
        if (!CanSwipe || PageCount < 2 || Math.Abs(way) < 40) return false;
        if (!swiped && Math.Abs(way) > 90) {
            swiped = true;
            Turn(way < 0 ? 1 : -1);
        }
        return true;
    }

    protected internal override bool Wheel(float by) => CanSwipe && Turn(by < 0 ? 1 : -1);

    protected internal override bool Key(Key key) => CanSwipe && key switch
    {
        Engine.Key.PageUp => Turn(-1),
        Engine.Key.PageDown => Turn(1),
        _ => false,
    };

    /// One dot for each page, below the cells.
    protected override void PaintOver(Painter painter)
    {
        if (PageCount < 2) return;
        for (var i = 0; i < PageCount; i++)
        {
            var at = new Vector2((i - (PageCount - 1) / 2f) * 30, -Size.Y / 2 - 44);
            painter.Circle(at, i == Page ? 9 : 6, i == Page ? KitColors.Current.Fill : KitColors.Current.Track);
        }
    }
}
