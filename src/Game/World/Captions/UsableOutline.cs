using System.Runtime.CompilerServices;

namespace CoreGame;

/// A soft line around what the prompt names. While the player looks about in a room, everything that he can use there lights up in turn.
public sealed class UsableOutline(Prompt prompt) : Visual
{
    private const float Softness = 0.15f, LooksAbout = 1.5f, Pause = 0.5f, Shows = 1.6f, Hint = 0.85f;
    private static readonly ConditionalWeakTable<Picture, Picture> outlines = [];
    private interactiveObject? thing;
    private Still? piece;
    private Picture? outline;
    private float strength, stood;
    private Vector2 place;
    private bool isRoom;
    private int last;

    public override Rect Bounds => strength > 0.01f && piece != null ? piece.Bounds.Grow(0.1f) : Rect.None;

    public override void Start() => isRoom = Scene.First<RoomFraming>() != null;

    public override void Frame()
    {
        var named = prompt.Thing as interactiveObject;
        var wanted = named != null ? 1 : Wave();
        if (named != null && named != thing) Show(named);
        // What is pointed out softly comes and goes by itself
        strength += (wanted - strength) * Math.Min(1, App.Time.Delta / Softness);
    }

    public override void Draw(Painter painter) =>
        painter.Draw(outline!, piece!.Position, piece.Scale / Painter.DrawingUnits, piece.Mirrored, strength);

    /// How much of the thing whose turn it is lights up now.
    private float Wave()
    {
        var at = gameBase.instance is { CanWalk: true, playerObject: { } player } ? player.WorldPosition : default;
        stood = at == place && at != default ? stood + App.Time.Delta : 0;
        place = at;
        if (!isRoom || stood < LooksAbout) return 0;
        if (stood > LooksAbout + Pause + Shows || thing == null)
        {
            stood = LooksAbout;
            Next();
        }
        var share = (stood - LooksAbout) / Shows;
        return share < 1 ? MathF.Sin(share * MathF.PI) * Hint : 0;
    }

    private void Next()
    {
        var components = Scene.Components;
        for (var i = 0; i < components.Count; i++)
        {
            last = (last + 1) % components.Count;
            if (components[last] is not interactiveObject { IsActive: true, IsLocked: false } next || !tutorialManager.Allows(next.Entity)) continue;
            Show(next);
            return;
        }
    }

    private void Show(interactiveObject next)
    {
        (thing, piece, strength) = (next, next.Look, 0);
        if (piece?.Picture == null) piece = null;
        else outline = outlines.GetValue(piece.Picture, Around);
        if (piece != null) this.StandBefore(piece);
    }

    /// White with a dark edge, as the captions are, so that it is seen on every floor.
    private static Picture Around(Picture picture) => Picture.Record(picture.Bounds.Grow(10), painter =>
    {
        painter.Draw(picture.Outline(Palette.Get("indigo2"), 7), Vector2.Zero);
        painter.Draw(picture.Outline(Palette.Get("white"), 5), Vector2.Zero);
    });
}
