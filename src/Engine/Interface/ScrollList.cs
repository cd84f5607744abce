using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A list of rows that can be scrolled by pulling, by wheel and by keys when it is longer than its box.</summary>
public class ScrollList(bool vertical = true, float gap = 12) : Widget
{
    public const float BarWidth = 14, BarRoom = 30;
    private const float Notch = 110;
    private bool pulling, onBar;
    private float length, shown, wanted, start, speed;

    /// <summary>Rows of this width leave room for the scrollbar.</summary>
    public float RowWidth => Size.X - (vertical ? BarRoom : 0);

    /// <summary>The length of all rows together, as they were arranged last.</summary>
    public float Length => length;

    private float Room => vertical ? Size.Y : Size.X;
    private float Most => Math.Max(0, length - Room);

    protected override bool ClipsChildren => true;
    protected internal override bool TakesPointer => true;
    protected internal override Vector2 ContentOffset => vertical ? new(0, shown) : new(-shown, 0);

    public void ScrollTo(float place, bool atOnce = false)
    {
        wanted = Math.Clamp(place, 0, Most);
        if (atOnce) shown = wanted;
    }

    /// <summary>Gives the rows their places. This also happens in every frame; call it when the places are needed at once.</summary>
    public void Arrange()
    {
        length = -gap;
        for (var i = 0; i < Children.Count; i++)
        {
            var row = Children[i];
            if (!row.Visible) continue;
            var size = vertical ? row.Size.Y : row.Size.X;
            var middle = length + gap + size / 2;
            row.Position = vertical ? new(-BarRoom / 2, Size.Y / 2 - middle) : new(middle - Size.X / 2, row.Position.Y);
            length += gap + size;
        }
    }

    protected override void Update()
    {
        Arrange();
        if (pulling && App.Input.PointerDown)
        {
            speed = (wanted - shown) / Math.Max(App.Time.Delta, 0.001f);
            shown = wanted;
            return;
        }
        // When the player lets go in the middle of a movement, the list glides on for a moment
        if (pulling && !onBar) wanted += speed * 0.2f;
        pulling = false;
        wanted = Math.Clamp(wanted, 0, Most);
        shown = Math.Abs(wanted - shown) < 0.5f ? wanted : shown + (wanted - shown) * Math.Min(1, App.Time.Delta * 14);
    }

    protected internal override bool Pulled(Vector2 from, Vector2 to)
    {
        var way = to - from;
        if (Most <= 0 || (!pulling && Math.Abs(vertical ? way.Y : way.X) < Math.Abs(vertical ? way.X : way.Y))) return false;
        if (!pulling) (pulling, start, onBar) = (true, shown, vertical && from.X > Size.X / 2 - BarRoom);
        wanted = Math.Clamp(start + (onBar ? -way.Y * length / Room : vertical ? way.Y : -way.X), 0, Most);
        return true;
    }

    protected internal override bool Wheel(float by)
    {
        if (Most <= 0) return false;
        ScrollTo(wanted - by * Notch);
        return true;
    }

    protected internal override bool Key(Key key)
    {
        if (Most <= 0) return false;
        float? place = key switch
        {
            Engine.Key.PageUp => wanted - Room * 0.8f,
            Engine.Key.PageDown => wanted + Room * 0.8f,
            Engine.Key.Home => 0,
            Engine.Key.End => Most,
            // When there is nothing to choose, the arrow keys scroll
            Engine.Key.Up when vertical && !HasChoice => wanted - Notch,
            Engine.Key.Down when vertical && !HasChoice => wanted + Notch,
            _ => null,
        };
        if (place is { } to) ScrollTo(to);
        return place != null;
    }

    protected override void Reveal(Widget inside)
    {
        Arrange();
        var middle = FromCanvas(inside.ToCanvas(Vector2.Zero)) - ContentOffset;
        var half = (vertical ? inside.Size.Y : inside.Size.X) / 2 + gap;
        var at = vertical ? Size.Y / 2 - middle.Y : middle.X + Size.X / 2;
        if (at - half < wanted) ScrollTo(at - half);
        else if (at + half > wanted + Room) ScrollTo(at + half - Room);
    }

    protected override void PaintOver(Painter painter)
    {
        if (Most <= 0 || !vertical) return;
        var track = new Rect(Size.X / 2 - BarWidth, -Size.Y / 2, Size.X / 2, Size.Y / 2);
        painter.Fill(track, KitColors.Current.Track, BarWidth / 2);
        var size = Math.Max(60, Room * Room / length);
        var top = track.Top - (Room - size) * shown / Most;
        painter.Fill(track with { Top = top, Bottom = top - size }, KitColors.Current.Fill, BarWidth / 2);
    }

    private bool HasChoice => Tree().Any(widget => widget != this && widget.TakesFocus);
}
