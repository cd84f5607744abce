/*
 * Offers one make of a tool as a row that hands the make to `pick` when pressed, and marks itself
 * while that make is in hand.
 */
namespace CoreGame;

/// <summary>One make of a tool, with what it can do and how often.</summary>
public sealed class abilityPickerButton : ShopRow
{
    private readonly ToolKind kind;
    private readonly ability make;

    public abilityPickerButton(float width, ToolKind kind, ability make, Action<ability> pick) : base(width, Picture.Load(make.iconSprite),
        TextLibrary.showText(make.names), TextLibrary.showText(make.deskripsi), () => pick(make))
    {
        (this.kind, this.make) = (kind, make);
        // The plain make has no count, so it gets no label.
        if (kind.UsesLeft(make.alternativeIndex) is { Length: > 0 } uses) Show(new Label(uses, Style.Name));
    }

    protected override void Update()
    {
        base.Update();
        // Compared at each update, so the old row loses its mark without being told.
        Chosen = kind.Current == make.alternativeIndex;
    }
}
