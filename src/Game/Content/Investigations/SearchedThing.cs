namespace CoreGame;

/// <summary>A thing in an investigation: what it says, what it hides, and which clue it waits for.</summary>
public sealed record SearchedThing(string Name, Vector2 At, Vector2 Size)
{
    /// <summary>The thing's drawings, written as in a scene file. Empty when the scene shows the thing already.</summary>
    public string[] put { get; init; } = [];
    public string[] normalDialogue { get; init; } = [];
    /// <summary>The word that replaces VAR1 in the lines.</summary>
    public string subject { get; init; } = "";

    public HO_ItemID[] hiddenItems { get; init; } = [];
    public string[] afterTakeHiddenDialogue { get; init; } = [];
    public string[] showObjectAfterTakeHidden { get; init; } = [];
    public string[] hideObjectAfterTakeHidden { get; init; } = [];

    public HO_ItemID dragItems { get; init; } = HO_ItemID.None;
    public bool dontRemoveItemAfterDrag { get; init; }
    public HO_ItemID[] resultDrag { get; init; } = [];
    public string[] afterDragDialogue { get; init; } = [];
    public string[] showObjectAfterDrag { get; init; } = [];
    public string[] hideObjectAfterDrag { get; init; } = [];
    public string[] afterDragNormalDialogue { get; init; } = [];
    public string[] hintForDragDialogue { get; init; } = [];

    /// <summary>Wrong clues that have an answer of their own: `wrongDragDialogue` holds one line for each, in the same order.</summary>
    public HO_ItemID[] wrongDragItems { get; init; } = [];
    public string[] wrongDragDialogue { get; init; } = [];

    public static SearchedThing Read(ContentRecord record) => new(record.Text("name"), record.Point("at"), record.Point("size"))
    {
        put = record.Words(nameof(put)),
        normalDialogue = record.Words(nameof(normalDialogue)),
        hiddenItems = record.Many<HO_ItemID>(nameof(hiddenItems)),
        afterTakeHiddenDialogue = record.Words(nameof(afterTakeHiddenDialogue)),
        showObjectAfterTakeHidden = record.Words(nameof(showObjectAfterTakeHidden)),
        hideObjectAfterTakeHidden = record.Words(nameof(hideObjectAfterTakeHidden)),
        dragItems = record.One(nameof(dragItems), HO_ItemID.None),
        dontRemoveItemAfterDrag = record.Flag(nameof(dontRemoveItemAfterDrag)),
        resultDrag = record.Many<HO_ItemID>(nameof(resultDrag)),
        afterDragDialogue = record.Words(nameof(afterDragDialogue)),
        showObjectAfterDrag = record.Words(nameof(showObjectAfterDrag)),
        hideObjectAfterDrag = record.Words(nameof(hideObjectAfterDrag)),
        afterDragNormalDialogue = record.Words(nameof(afterDragNormalDialogue)),
        hintForDragDialogue = record.Words(nameof(hintForDragDialogue)),
        wrongDragItems = record.Many<HO_ItemID>(nameof(wrongDragItems)),
        wrongDragDialogue = record.Words(nameof(wrongDragDialogue)),
    };
}
