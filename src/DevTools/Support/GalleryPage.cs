/*
 * Joins a galleryEditor, which holds the text, the slot and the flags of the pictures, to the
 * controls of the page. The switches write into the editor's flags, and Update copies the flags
 * back, so that a load shows up by itself. Update also enables the controls by the editor's IsBusy
 * and IsLoaded: the slot can be chosen only before a load, and Save needs a loaded one.
 */
namespace CoreGame;

/// <summary>The controls of the gallery editor, the decoder and the network tester.</summary>
internal sealed class GalleryPage : DevPage
{
    private readonly galleryEditor editor = new();
    private readonly Widget slot, load, save;
    private readonly PageGrid grid;
    private readonly Switch[] toggles;

    public GalleryPage()
    {
        Status = () => editor.Outcome;
        Row().Field("Support text", "", text => editor.usernameInput = text, 3);
        // Assigned below, before the button that captures it can be pressed.
        Label decoded = null!;
        Button("Decode", () => decoded.Text = userNameDecryptor.decryptText(editor.usernameInput).Replace('\n', ' '));
        decoded = Row().Note("", 3);
        Button("Try the database", () => Wait.Run(async () => decoded.Text = await NetworkTester.TestBoth()), ButtonKind.Other);
        // Slots count from 0, so a limit of 3 offers 0, 1 and 2.
        slot = Row().Choice("Online slot", () => $"{editor.slotTouse}",
            () => Enumerable.Range(0, GameData.onlineSlotToCheck).Select(number => $"{number}"),
            name => editor.slotTouse = int.Parse(name));
        load = Button("Load", () => Wait.Run(editor.loadCGData));
        save = Button("Save", () => Wait.Run(editor.saveCGData));
        grid = Row().Put(new PageGrid(3, 6, new(490, 58), 8) { ShowsDots = false }, 4, 5);
        Add(new PageArrows(grid, 800) { Position = grid.Position });
        toggles = [.. Enumerable.Range(0, editor.eventToggles.Length).Select(Toggle)];
    }

    protected override void Update()
    {
        base.Update();
        (slot.Enabled, load.Enabled, save.Enabled) = (!editor.IsBusy && !editor.IsLoaded, !editor.IsBusy, editor.IsLoaded);
        grid.Opacity = editor.IsLoaded ? 1 : 0.4f;
        for (var i = 0; i < toggles.Length; i++)
        {
            toggles[i].Enabled = editor.IsLoaded;
            toggles[i].Set(editor.eventToggles[i]);
        }
    }

    /// <summary>
    /// The number is both the index into eventToggles and the value of the picture's CGenum name,
    /// so the two must keep the same order.
    /// </summary>
    private Switch Toggle(int picture)
    {
        var cell = grid.Add(new Widget());
        cell.Add(new Label($"{(CGenum)picture}", Style.Note with { MaxLines = 1 }) { Size = new(370, 50), Position = new(58, 0) });
        var toggle = cell.Add(new Switch { Name = $"{(CGenum)picture}", Position = new(-190, 0) });
        toggle.Changed += isOn => editor.eventToggles[picture] = isOn;
        return toggle;
    }
}
