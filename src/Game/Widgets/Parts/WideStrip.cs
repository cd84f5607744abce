namespace CoreGame;

/// <summary>Something that reaches from one side of the window to the other. It is painted once for each width, from 0 upwards.</summary>
public sealed class WideStrip(float height, Action<Painter, float> paint)
{
    private Picture? picture;

    public void Draw(Painter painter, float bottom)
    {
        if (picture?.Bounds.Width != App.Screen.Visible.Width) picture = Record(App.Screen.Visible.Width);
        painter.Draw(picture, new(0, bottom));
    }

    private Picture Record(float width) => Picture.Record(new(-width / 2, 0, width / 2, height), painter => paint(painter, width));
}
