namespace CoreGame;

/// <summary>A list of all things, which the player can search by name, with the ways to get them.</summary>
[Popup(popupName.searchItemHintPopup)]
public sealed class searchItemHintMenu : HintTopic
{
    public const string Topic = "SearchHint";
    private const float FieldRoom = 100;
    private readonly TextField itemNameField;
    private readonly Label nothingFound;

    public searchItemHintMenu() : base("tX_SearchItemClues")
    {
        var page = frame.Page;
        itemNameField = page.Add(new TextField(Style.Name)
        {
            Name = "search", Hint = Text("tX_hintTypeName"), MaxLength = 40,
            Size = new(page.Size.X, FieldRoom - 16), Position = new(0, (page.Size.Y - FieldRoom) / 2 + 8),
        });
        itemNameField.Changed += onItemNameChanged;
        itemNameField.Submitted += _ => GoToFirst();
        (hints.Rows.Size, hints.Rows.Position) = (page.Size - new Vector2(0, FieldRoom), new(0, -FieldRoom / 2));
        nothingFound = page.Add(new Label(Text("tX_hintNoSuchItem"), Style.Text.Centered with { Color = Style.Soft })
        {
            Size = new(page.Size.X - 160, 160), Visible = false,
        });
    }

    protected override IEnumerable<HintEntry> Entries =>
        from item in itemLibrary.instance.ReferenceItemList
        where item.type != itemTypeEnum.unused
        let thing = (ItemEnum)item.libraryIndex
        select new HintEntry(Topic, $"{thing}", TextLibrary.showText(item.itemName), () => Icons.Item(item), page => Write(page, thing))
        {
            // The player does not pay for the answer that there is none
            IsFree = !ItemSources.IsAnywhere(thing),
        };

    public override void Start()
    {
        base.Start();
        if (!hints.ShowsAnswer) TakeFocus(itemNameField);
    }

    public void onItemNameChanged(string value)
    {
        var wanted = Plain(value).Trim();
        foreach (var row in PricedRows) row.Visible = Plain(row.Name).Contains(wanted, StringComparison.OrdinalIgnoreCase);
        nothingFound.Visible = !PricedRows.Any(row => row.Visible);
        hints.Rows.ScrollTo(0, atOnce: true);
    }

    protected override void Update()
    {
        base.Update();
        itemNameField.Visible = !hints.ShowsAnswer;
    }

    /// <summary>Removes the invisible signs for line breaks, which the player does not type.</summary>
    private static string Plain(string name) => name.Replace("\u200B", "", StringComparison.Ordinal).Replace('\u00A0', ' ');

    private void GoToFirst()
    {
        if (PricedRows.FirstOrDefault(row => row.Visible) is { } first) App.Scenes.Current!.Interface.FocusByKey(first.Choice);
    }

    private static void Write(HintPage page, ItemEnum item)
    {
        page.Heading(Text("tX_getItemBy"), HintPictures.Of(item));
        var sources = ItemSources.Of(item);
        foreach (var source in sources) page.Add(new SourceLine(page.Width, source));
        // Date tickets are only sold to those who may ask somebody out
        if (sources.Length == 0)
            page.Note(itemData.dateTicketInventory.Contains(item)
                ? TextLibrary.showText("tX_cannotCheatToWife", NPCDataLibrary.getNPCName(GameData.Wife)) : Text("tX_hintNoSource"));
        // The player has paid once, so show also how to get the parts
        var parts = ItemSources.PartsOf(item).ToArray();
        if (parts.Length > 0) page.Heading(Text("tX_ingredients").TrimEnd(' ', '\u00A0', ':'));
        foreach (var (part, source) in parts)
            page.Add(new SourceLine(page.Width, source with
            {
                Picture = HintPictures.Of(part), Text = itemLibrary.GetItemName(part), Note = $"{source.Text}\n{source.Note}".TrimEnd(),
            }));
    }
}
