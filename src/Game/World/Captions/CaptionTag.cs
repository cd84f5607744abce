namespace CoreGame;

/// <summary>The name of a thing in the world, written where it stands. A tap on it sends the player there.</summary>
public sealed class CaptionTag : Tag
{
    private const float TipHeight = 52, Shoulders = 40;
    private static readonly Vector2 overHead = new(0, 1.75f);
    private readonly gameBase scene;

    public CaptionTag(gameBase scene)
    {
        (this.scene, Visible) = (scene, false);
        Clicked += () => scene.Aim.GoAndUse(Thing!);
    }

    public ITappable? Thing
    {
        get;
        set
        {
            if (field == value) return;
            (field, Text) = (value, value?.Caption ?? "");
            Visible = Text.Length > 0;
        }
    }

    /// <summary>Moves the name above the player's head when it would hide him, or beside him where the display is above.</summary>
    public void KeepClearOf(Entity player)
    {
        var camera = scene.Scene.Camera;
        var (feet, head) = (camera.ToCanvas(player.WorldPosition), camera.ToCanvas(player.WorldPosition + overHead));
        if (!Rect.Around(Position, Size).Overlaps(new Rect(feet.X - Shoulders, feet.Y, feet.X + Shoulders, head.Y))) return;
        var above = Position with { Y = head.Y + Size.Y / 2 };
        var beside = Position with { X = feet.X + (feet.X < 0 ? 1 : -1) * (Shoulders + Size.X / 2) };
        (Position, HasTip) = (Clear(above) == above ? above : Clear(beside), false);
    }

    /// <summary>Places the name at its thing, but inside `room`. Returns false when the name could not reach the thing.</summary>
    public bool Follow(Rect room)
    {
        var half = Size / 2;
        var place = scene.Scene.Camera.ToCanvas(Thing!.Top) + (Thing.HasTip ? new Vector2(0, TipHeight) : new(half.X, 0));
        Position = Clear(Vector2.Clamp(place, new Vector2(room.Left, room.Bottom) + half, new Vector2(room.Right, room.Top) - half));
        HasTip = Thing.HasTip && Vector2.Distance(Position, place) < half.Y;
        return Position == place;
    }

    private Vector2 Clear(Vector2 place) => scene.hud?.KeepClear(place, Size, tutorialManager.instance?.Hints.Instruction) ?? place;
}
