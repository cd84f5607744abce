namespace CoreGame;

/// The recipes of the three stations and, for nothing, which scrap is of which kind.
[Popup(popupName.craftingHint)]
public sealed class craftingHintMenu() : HintTopic("tX_craftingHintMenuTitle")
{
    public const string Topic = "Crafting";

    protected override IEnumerable<HintEntry> Entries =>
    [
        .. CraftingPlace.Stations.Select(station =>
            new HintEntry(Topic, station.Name, Text($"tX_{station.Name}"), () => station.PictureAt(1),
                page => page.Recipes(station.Recipes))
            {
                Subject = station.Name,
            }),
        new(Topic, "TrashList", Text("tX_TrashList"), () => HintPictures.Rubbish, WriteScrap) { IsFree = true },
    ];

    private static void WriteScrap(HintPage page)
    {
        page.Group(Text("tX_WoodTrash"), itemData.sampahKayuItems);
        page.Group(Text("tX_MetalTrash"), itemData.sampahMetalItems);
        page.Group(Text("tX_GlassTrash"), itemData.sampahKacaItems);
    }
}
