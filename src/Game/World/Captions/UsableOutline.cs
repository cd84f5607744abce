using System.Runtime.CompilerServices;

namespace CoreGame;

/// <summary>Draws a soft line around the object that the prompt names.
/// While the player stands still in a room, the things that he can use light up in turn.</summary>
public sealed class UsableOutline(Prompt prompt) : Visual
{
    private const float Softness = 0.15f, LooksAbout = 1.5f, Pause = 0.5f, Glows = 1.6f, Hint = 0.85f, Unseen = 0.01f;
    private static readonly ConditionalWeakTable<Picture, Task<Picture>> outlines = [];
    private interactiveObject? thing;
    private Still? piece;
    private float strength, stood;
    private Vector2 place;
    private bool givesHints;
    private int last;

    public override Rect Bounds => strength > Unseen && piece != null ? piece.Bounds.Grow(0.1f) : Rect.None;

    /// <summary>Mini-games give no hints, because there the player has to search.</summary>
    public override void Start() => givesHints = Scene.First<RoomFraming>() != null && gameBase.instance!.minigame == null;

    public override void Frame()
    {
        var named = prompt.Thing as interactiveObject;
        var wanted = named != null ? 1 : Wave();
        if (named != null && (named != thing || strength < Unseen)) Show(named);
        strength += (wanted - strength) * Math.Min(1, App.Time.Delta / Softness);
    }

    /// <summary>The line is made in the background when it is wanted for the first time.</summary>
    public override void Draw(Painter painter)
    {
        var (picture, scale) = (piece!.Picture!, piece.Scale / Painter.DrawingUnits);
        if (!outlines.TryGetValue(picture, out var outline)) outlines.Add(picture, Make(picture, painter.Density * scale));
        else if (outline.IsCompletedSuccessfully) painter.Draw(outline.Result, piece.Position, scale, piece.Mirrored, strength);
    }

    /// <summary>How strongly the present hint glows now, from 0 to 1.</summary>
    private float Wave()
    {
        var at = gameBase.instance is { CanWalk: true, playerObject: { } player } ? player.WorldPosition : default;
        stood = at == place && at != default ? stood + App.Time.Delta : 0;
        place = at;
        if (!givesHints || stood < LooksAbout) return 0;
        if (stood > LooksAbout + Pause + Glows || thing == null)
        {
            stood = LooksAbout;
            Next();
        }
        var share = (stood - LooksAbout) / Glows;
        return share < 1 ? MathF.Sin(share * MathF.PI) * Hint : 0;
    }

    private void Next()
    {
        var components = Scene.Components;
        for (var i = 0; i < components.Count; i++)
        {
            last = (last + 1) % components.Count;
            if (components[last] is not interactiveObject { IsActive: true, IsLocked: false } next) continue;
            if (!tutorialManager.Allows(next.Entity)) continue;
            Show(next);
            return;
        }
    }

    private void Show(interactiveObject next)
    {
        (thing, piece, strength) = (next, next.Look, 0);
        if (piece?.Picture == null) piece = null;
        else this.StandBefore(piece);
    }

    /// <summary>White with a dark edge, as the captions are, so that it is seen on every floor.</summary>
    private static Task<Picture> Make(Picture picture, float density) => Background.Run(() =>
    {
        var outline = picture.Outline(Palette.Get("white"), 5, Palette.Get("indigo2"), 2);
        outline.Prepare(density, Color.White);
        return outline;
    });
}
