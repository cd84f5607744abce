/*
 * Shows the start page of the hints: rows that open the topic popups, and the cooking and
 * recycling hints, which it writes itself. Start either passes straight on to a topic, when
 * Watched names one, or builds the rows and points at the wanted one. Topics are matched by the
 * keys in the table, so these must equal the Topic constants of the menus.
 */
namespace CoreGame;

/// <summary>The hint app: its topics, and two hints that need no list of their own.</summary>
[Popup(popupName.hapeHint)]
public sealed class hintMenu() : HintTopic("tX_HintMenuTitle")
{
    /// <summary>The note of a topic has its title's key with "Description" behind it.</summary>
    private static readonly (popupName Popup, string[] Keys, string Title, string Picture)[] topics =
    [
        (popupName.searchItemHintPopup, [searchItemHintMenu.Topic], "tX_SearchItemClues", "ui/question"),
        (popupName.craftingHint, [craftingHintMenu.Topic], "tX_CraftingClues", "tools/6_0"),
        (popupName.fishingHint, [fishingHintMenu.Fish, fishingHintMenu.Treasure], "tX_FishingClues", "items/IkanMas"),
        (popupName.giftingHint, [giftingHintMenu.Topic], "tX_GiftingClues", "ui/gift"),
        (popupName.scavengingHint, [scavengingHintMenu.Topic], "tX_ScavengingClues", "tools/0_0"),
        (popupName.warungHint, [warungHintMenu.Topic], "tX_ShoppingClues", "items/Keranjang"),
        (popupName.catItemHint, [catHintMenu.Topic], "tX_CatPetHint", "items/TulangIkan"),
    ];

    /// <summary>
    /// Neither topic name is in the table of topics, so a Watched that starts with "Cooking" does
    /// not leave this menu.
    /// </summary>
    protected override IEnumerable<HintEntry> Entries =>
    [
        new("Cooking", "", Text("tX_CookingHint"), () => HintPictures.Cooking, page => page.Recipes(itemData.cookingRecipes))
        {
            Subject = "Cooking",
        },
        new("RecycleMan", "", Text("tX_RecycleManHint"), () => HintPictures.RecycleMan, WritePrizes) { Subject = "RecycleMan" },
    ];

    public override void Start()
    {
        // The first text in Watched is the topic key, and exactly one topic must have it.
        // "Treasure", for example, leads to the fishing popup. The whole array goes along, and the
        // return skips building the rows here.
        if (Watched is [var watched, ..] && topics.Where(topic => topic.Keys.Contains(watched)).ToArray() is [var paid])
        {
            generateHintMenu(paid.Popup, Watched);
            return;
        }
        foreach (var (popup, _, title, picture) in topics)
            hints.Rows.Add(new HintRow(hints.Rows.RowWidth, Text(title), Text($"{title}Description"),
                () => Picture.Load($"art/{picture}.svg"), () => generateHintMenu(popup, null)));
        // The topic rows are added before this call so that a row's position equals its index in
        // topics, which the lookup below depends on.
        base.Start();
        var wanted = Array.FindIndex(topics, topic => topic.Keys.Contains(scrollTo));
        // FindIndex gives -1 when no topic has the key, and then the first row shines instead. For
        // "Gifting" it gives 3, the fourth row.
        if (wanted >= 0) Point((HintRow)hints.Rows.Children[wanted]);
        else ((HintRow)hints.Rows.Children[0]).Shine();
    }

    protected override void Leave() => backToCellphone();

    /// <summary>
    /// The packet names this menu as the origin. A tap on a row passes null, as there is nothing
    /// watched to hand over.
    /// </summary>
    private void generateHintMenu(popupName topic, string[]? watched) =>
        _popupmanager.InstantiatePopup(topic, new popupOriginPacket(popupName.hapeHint, watched));

    private static void WritePrizes(HintPage page)
    {
        page.Group(Text("tX_LowValueRecycleHint"), itemData.lowValueRecycleResult);
        page.Group(Text("tX_MiddleValueRecycleHint"), itemData.mediumValueRecycleResult);
        page.Group(Text("tX_HighValueRecycleHint"), itemData.highValueRecycleResult);
    }
}
