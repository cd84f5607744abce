/*
 * Offers things in a grid, explains the one that is clicked and lets the player confirm it. The
 * constructor asks objection once for each thing and the tile keeps the answer, so a page does not
 * notice if the reasons change later. A click runs Choose, which marks the tile, fills in the
 * texts, sets okButton and raises Chosen. Pressing okButton then raises Taken.
 */
namespace CoreGame;

/// <summary>The pots or the seeds that the player owns. He chooses one, reads about it and confirms it.</summary>
public sealed class ChoicePage : Widget
{
    private const float Width = 760, Cell = 112;
    private readonly PageGrid gridIcons;
    private readonly Label heading, infoText;
    private readonly PushButton okButton;
    private Button? firstThatFits;

    /// <summary>`objection` says why a thing cannot be used here; it is empty when the thing fits.</summary>
    public ChoicePage(IEnumerable<ItemEnum> things, string question, Func<ItemEnum, string> objection)
    {
        Size = new(Width, 680);
        gridIcons = new PageGrid(6, 3, new(Cell), 14) { Name = "choices", Size = new(742, 364), Position = new(0, 152), ShowsDots = false };
        Add(new FreePlaces(gridIcons, new(Cell)));
        Add(gridIcons);
        foreach (var thing in things) AddTile(thing, objection(thing));
        heading = Add(new Label("", Style.Name with { MaxLines = 1 }) { Size = new(Width - 20, 50), Position = new(0, -76) });
        // Holds the question until the first click; Choose then replaces it with a description or
        // an objection.
        infoText = Add(new Label(question, Style.Text with { LineHeight = 1.15f, SmallestSize = 26 })
        {
            Size = new(Width - 20, 124), Position = new(0, -168), AtTop = true,
        });
        okButton = Add(new PushButton($"{TextDisplayHelper.DisplayUIText(UITextDisplay.NEXT)} >")
        {
            Name = "next", Size = new(330, 92), Position = new(210, -294), Enabled = false,
        });
    }

    /// <summary>
    /// Chosen is raised for each click on a tile, even if the thing does not fit. Taken follows
    /// only from okButton, which is enabled just for things that fit.
    /// </summary>
    public event Action<ItemEnum>? Chosen, Taken;

    /// <summary>The button to press next: a thing that fits, and then the one that confirms the choice. Null when nothing fits.</summary>
    public Button? NextStep => okButton.Enabled ? okButton : firstThatFits;

    public void AddSideButton(string name, string text, Action pressed) =>
        Add(new PushButton(text, pressed, ButtonKind.Other) { Name = name, Size = new(330, 92), Position = new(-210, -294) });

    private void AddTile(ItemEnum thing, string objection)
    {
        var item = itemLibrary.Get(thing);
        var tile = gridIcons.Add(new CardButton(new(Cell)) { Name = itemLibrary.GetItemName(thing) });
        // Keeps the first fitting tile for NextStep. The others are faded but can still be
        // clicked, so that the player can read the objection.
        if (objection == "") firstThatFits ??= tile;
        else tile.Opacity = 0.4f;
        tile.Add(new Image(Icons.Item(item)) { Size = new(Cell * 0.8f), Position = new(0, 4) });
        tile.Add(new CountTag($"{itemLibrary.getTotalItemCount(thing)}x", new(Cell / 2, -Cell / 2)));
        tile.Clicked += () => Choose(tile, item, objection);
    }

    private void Choose(CardButton chosen, InventoryItemBase item, string objection)
    {
        var (thing, fits) = ((ItemEnum)item.libraryIndex, objection == "");
        soundLibrary.playSound(soundEnum.click02);
        foreach (var tile in gridIcons.Children.Cast<CardButton>()) tile.Chosen = tile == chosen;
        // The tile's Name is the item's name, set in AddTile, so renaming tiles would change this
        // heading.
        heading.Text = chosen.Name;
        (infoText.Text, infoText.Color) = fits ? (TextLibrary.showText(item.descriptionArray), Style.Soft) : (objection, Style.Loss);
        // Going from a fitting thing to one that does not fit disables the button again, and
        // NextStep returns to the first fitting tile.
        okButton.Enabled = fits;
        okButton.OnClick(() => Taken?.Invoke(thing));
        Chosen?.Invoke(thing);
    }
}
