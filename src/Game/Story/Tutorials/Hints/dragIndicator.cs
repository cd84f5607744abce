namespace CoreGame;

/// <summary>A hand that carries something from one spot to another, again and again, along a row of dots.</summary>
public sealed class dragIndicator : HandHint
{
    private const float SweepSeconds = 2, Rest = 0.15f, Bow = 70;
    private readonly Spot from, to;
    private Vector2 end;

    public dragIndicator(Spot from, Spot to) => (this.from, this.to, Name, Opacity) = (from, to, "drag", 0);

    /// <summary>Where the thing is picked up.</summary>
    public Vector2 Start { get; private set; }

    protected override void Update()
    {
        Aim = from.Place == null ? null : to.Place;
        (Start, end) = (from.Place ?? default, Aim ?? default);
        base.Update();
        // In a window, Enter on the item moves it too
        if (Age > 0 && from.IsInPopup) App.Scenes.Current!.Interface.Focus ??= from.Widget;
    }

    protected override void Paint(Painter painter)
    {
        if (gameBase.instance!.PopUpObject is beltItemUI { IsCarrying: true }) return;
        var turn = Age / SweepSeconds % 1;
        PaintRing(painter, end, to.Thing == null ? 50 : 74, turn * 2 % 1);
        // Once the player drags the item himself, only the goal is shown
        if (App.Scenes.Current!.Interface.Dragged != null) return;
        var dots = Math.Max(2, (int)(Vector2.Distance(Start, end) / 30));
        for (var i = 2; i < dots - 1; i++)
        {
            painter.Circle(Along((float)i / dots) - new Vector2(0, 2), 8, Style.Shadow.Fade(0.35f));
            painter.Circle(Along((float)i / dots), 7, Palette.Get("sun", 1));
        }
        var at = Along(Ease.InOutQuad(Math.Clamp((turn - Rest) / (1 - 2 * Rest), 0, 1)));
        var grip = Math.Min(1, Math.Min(turn, 1 - turn) / Rest * 1.5f);
        if (from.Widget is ItemTile { Picture: { } item }) painter.Draw(item, at - item.Bounds.Center * 0.72f, 0.72f, opacity: grip * 0.9f);
        PaintHand(painter, at + new Vector2(10, -14), grip, Math.Min(1, grip * 2));
    }

    private Vector2 Along(float share) => Vector2.Lerp(Start, end, share) + new Vector2(0, Bow * 4 * share * (1 - share));
}
