/*
 * Offers one entry for each of three shops. Bu Noer's page is a single list of possible goods,
 * while the other two show a table with one row per day through WriteWeek. The goods are read when
 * a page is written, not when the list is built.
 */
namespace CoreGame;

/// <summary>The three shops whose goods change from day to day.</summary>
[Popup(popupName.warungHint)]
public sealed class warungHintMenu() : HintTopic("tX_ShopHintMenuTitle")
{
    public const string Topic = "Warung";

    protected override IEnumerable<HintEntry> Entries =>
    [
        Shop("Noer", "tX_BuNoerStore", HintPictures.Of(NPCAlias.BuNoer),
            page => page.Group(Text("tX_BuNoerHintInstruction"), GameData.PossibleBuNoerItems)),
        Shop("Tatang", "tX_PakTatangStore", HintPictures.Of(NPCAlias.PakTatang), page => WriteWeek(page, itemData.pakTatangExtraInventory)),
        Shop("Bookstore", "tX_BookStore", HintPictures.Of(ItemEnum.Novel), page => WriteWeek(page, itemData.bookstoreExtraInventory)),
    ];

    private static HintEntry Shop(string key, string nameKey, Picture picture, Action<HintPage> write) =>
        new(Topic, key, Text(nameKey), () => picture, write) { Subject = key };

    /// <summary>Adds the goods of each day of the week. A sun marks today.</summary>
    private static void WriteWeek(HintPage page, ItemEnum[][] week)
    {
        // The row number is compared with GameData.DAY, so both must count from 0: with DAY at 2,
        // the third group gets the sun.
        foreach (var (day, goods) in week.Index())
            page.Group(Written.Heading(TextDisplayHelper.showDayName(day, false)), goods, day == GameData.DAY ? Icons.Get("sun") : null);
    }
}
