/*
 * Each Update picks one thing, shows its caption in a tag above it and lets a click on the tag use
 * it. A thing in reach wins over one under the pointer, and only the former gets the key cap E.
 */
namespace CoreGame;

/// Names what the player can use: what stands in reach, or what the pointer lies on.
public sealed class Prompt : Widget
{
    private const float PointerRests = 2;
    private readonly gameBase scene;
    private readonly Tag tag;
    private ITappable? thing;
    private Vector2 pointer;
    private double moved = double.MinValue;

    public Prompt(gameBase scene)
    {
        this.scene = scene;
        tag = Add(new Tag { Name = "prompt", Visible = false });
        tag.Clicked += () => scene.GoAndUse(thing!);
    }

    protected override void Update()
    {
        var near = scene.CanWalk ? scene.ThingInReach() : null;
        // UnderPointer runs only when nothing is in reach, so pointer moves made meanwhile are
        // noticed late and count as fresh.
        thing = near ?? (scene.CanWalk ? UnderPointer() : null);
        tag.Visible = thing is { Caption.Length: > 0 };
        if (!tag.Visible) return;
        (tag.Text, tag.KeyCap, tag.HasTip) = (thing!.Caption, near != null ? "E" : "", thing.HasTip);
        var place = scene.Scene.Camera.ToCanvas(thing.Top) + new Vector2(0, thing.HasTip ? 52 : 0);
        var (room, half) = (App.Screen.Visible.Grow(-16), tag.Size / 2);
        // Half the tag is added to the margin of 16: a tag 100 wide stays 66 from either side.
        tag.Position = Vector2.Clamp(place, new Vector2(room.Left, room.Bottom) + half, new Vector2(room.Right, room.Top) - half);
    }

    /// A pointer that lies still means nothing.
    private ITappable? UnderPointer()
    {
        if (App.Input.Pointer != pointer) (pointer, moved) = (App.Input.Pointer, App.Time.Seconds);
        return App.Time.Seconds - moved > PointerRests || scene.Scene.Interface.At(pointer) != null ? null
            : scene.ThingAt(scene.Scene.Camera.ToWorld(pointer));
    }
}
