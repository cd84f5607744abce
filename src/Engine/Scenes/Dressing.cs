namespace Tirovan.Engine;

/// <summary>Still pieces that belong together. They are seen, and change where one can walk, as long as their entity is active.</summary>
public sealed class Dressing : Component
{
    private bool shown;
    private Still[]? inOtherLight;

    public List<Still> Stills { get; } = [];

    /// <summary>True when the pieces' own lamps shine after dark, false when they have been put out.</summary>
    public bool LampsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            inOtherLight ??= [.. Stills.Select(still => still.Unlit)];
            for (var i = 0; i < inOtherLight.Length; i++)
            {
                if (shown) Scene.View.Scenery.Remove(Stills[i]);
                (Stills[i], inOtherLight[i]) = (inOtherLight[i], Stills[i]);
                if (shown) Scene.View.Scenery.Add(Stills[i]);
            }
        }
    } = true;

    /// <summary>The ground that the pieces block.</summary>
    public List<Rect> Blocks { get; } = [];
    /// <summary>Where the pieces are a bridge over water.</summary>
    public List<Rect> Bridges { get; } = [];

    /// <summary>All that the pieces cover.</summary>
    public Rect Bounds => Stills.Select(s => s.Bounds).DefaultIfEmpty(new Rect(0, 0, 0, 0).Move(Position)).Aggregate((a, b) => a.Union(b));

    public override void Created() => Show(IsActive);
    public override void ActiveChanged() => Show(IsActive);
    protected override void Ended() => Show(false);

    private void Show(bool show)
    {
        if (show == shown || Scene.IsClosed) return;
        shown = show;
        foreach (var still in Stills)
            if (show) Scene.View.Scenery.Add(still);
            else Scene.View.Scenery.Remove(still);
        if (Scene.Paths is not { } paths) return;
        foreach (var box in Blocks)
            if (show) paths.Block(box);
            else paths.Unblock(box);
        foreach (var box in Bridges)
            if (show) paths.Bridge(box);
            else paths.Unbridge(box);
    }
}
