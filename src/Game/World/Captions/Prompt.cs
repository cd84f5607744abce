namespace CoreGame;

/// <summary>Shows the name of a thing that the player can use: the one under the pointer, or else the nearest in reach.</summary>
public sealed class Prompt : Widget
{
    private const float PointerRests = 2, Faint = 0.2f;
    private readonly gameBase scene;
    private readonly CaptionTag tag;
    private Vector2 pointer;
    private double moved = double.MinValue;

    public Prompt(gameBase scene)
    {
        (this.scene, pointer) = (scene, App.Input.Pointer);
        tag = Add(new CaptionTag(scene) { Name = "prompt" });
    }

    public ITappable? Thing => tag.Thing;

    protected override void Update()
    {
        // During a tutorial the key E uses what the hand points at, so nothing in reach is named
        var near = scene.CanWalk && tutorialManager.instance?.NearestTarget() == null ? scene.Aim.ThingInReach() : null;
        // No name is shown where a tutorial allows only one thing, or while the player drags something
        var isWanted = scene.CanWalk && !tutorialManager.IsStrict && scene.Scene.Interface.Dragged == null
            && scene.PopUpObject is not beltItemUI { IsCarrying: true }
            && scene.minigame is not { IsCarrying: true };
        tag.Thing = isWanted ? UnderPointer() ?? near : null;
        if (!tag.Visible) return;
        tag.KeyCap = tag.Thing == near ? "E" : "";
        // The name stays above the belt, which lies along the lower edge
        tag.Follow(App.Screen.Visible.Grow(-16) with { Bottom = App.Screen.Visible.Bottom + 136 });
        if (scene.playerObject is { } player) tag.KeepClearOf(player);
        tag.Opacity = IsBehindNews() ? Faint : 1;
    }

    /// <summary>True when a rising text overlaps the name. The name turns faint then, because the text is soon gone.</summary>
    private bool IsBehindNews()
    {
        var (notices, box) = (scene.Scene.Interface.Notices.Children, Rect.Around(tag.Position, tag.Size));
        for (var i = 0; i < notices.Count; i++)
            if (notices[i] is CanvasTextEffect news && Rect.Around(news.Position, news.Layout.Size).Overlaps(box)) return true;
        return false;
    }

    /// <summary>The thing under the pointer; null when the pointer has not moved for a while.
    /// A pointer on the name keeps the name there.</summary>
    private ITappable? UnderPointer()
    {
        if (App.Input.Pointer != pointer) (pointer, moved) = (App.Input.Pointer, App.Time.Seconds);
        if (App.Time.Seconds - moved > PointerRests || App.Input.Direction != Vector2.Zero) return null;
        return scene.Scene.Interface.At(pointer) is not { } widget ? scene.Aim.ThingAt(scene.Scene.Camera.ToWorld(pointer))
            : widget == tag ? tag.Thing : null;
    }
}
