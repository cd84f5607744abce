namespace CoreGame;

/// <summary>The picture of a thing with its name below, or of a kind of scrap when any thing of that kind will do.</summary>
public sealed class HintCell : Widget
{
    private const float SlotWidth = 96, NameHeight = 62, NoteHeight = 52;
    private static readonly TextStyle small = Style.Text.Centered with { Size = 26, SmallestSize = 18, LineHeight = 1.05f };

    /// <summary>`makes` is how many of the thing a recipe makes; 0 for an ingredient.</summary>
    public HintCell(int thing, float width, string note = "", int makes = 0)
    {
        var item = itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(thing);
        (Name, Size) = (NameOf(thing), new(width, SlotWidth + 4 + NameHeight + (note.Length > 0 ? NoteHeight : 0)));
        var top = Size.Y / 2;
        var slot = Add(new SlotImage(item == null ? Icons.Get("question") : Icons.Item(item), SlotWidth)
        {
            Position = new(0, top - SlotWidth / 2), Chosen = makes > 0,
        });
        if (makes > 1) slot.Add(new CountTag($"{makes}x", new(SlotWidth / 2, -SlotWidth / 2)));
        Add(new Label(Name, small) { Size = new(width - 6, NameHeight), Position = new(0, top - SlotWidth - 4 - NameHeight / 2) });
        if (note.Length == 0) return;
        Add(new Label(note, small with { Size = 24, Color = Style.Soft })
        {
            Size = new(width - 6, NoteHeight), Position = new(0, NoteHeight / 2 - top), AtTop = true,
        });
    }

    public static string NameOf(int thing) => (ItemGroupEnum)thing switch
    {
        ItemGroupEnum.sampahKayu => TextLibrary.showText("tX_WoodTrash"),
        ItemGroupEnum.sampahMetal => TextLibrary.showText("tX_MetalTrash"),
        ItemGroupEnum.sampahKaca => TextLibrary.showText("tX_GlassTrash"),
        _ => itemLibrary.GetItemName((ItemEnum)thing),
    };
}
