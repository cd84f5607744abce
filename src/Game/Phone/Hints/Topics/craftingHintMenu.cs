namespace CoreGame;

/// <summary>The recipes of the three crafting places, and a free list that tells which scrap is of which kind.</summary>
[Popup(popupName.craftingHint)]
public sealed class craftingHintMenu() : HintTopic("tX_craftingHintMenuTitle")
{
    public const string Topic = "Crafting";

    protected override IEnumerable<HintEntry> Entries =>
    [
        .. CraftingPlace.Stations.Select(station =>
            new HintEntry(Topic, station.Name, station.ShownName, () => station.PictureAt(1),
                page => page.Recipes(station.Recipes))
            {
                Subject = station.Name,
            }),
        new(Topic, "TrashList", Text("tX_TrashList"), () => HintPictures.Rubbish, WriteScrap) { IsFree = true },
    ];

    /// <summary>Adds a link to a web page with the recipes, if the game uses a server on the web.</summary>
    public override void Start()
    {
        base.Start();
        if (!Service.WebApi.IsOutside) return;
        var link = GameData.language == (int)languageCode.Indonesia ? linkToCall.craftingTableHint_id : linkToCall.craftingTableHint_en;
        hints.Rows.Add(new PushButton(Text("tX_craftingOnTheWeb"), () => _gamebase._noticeManager.instantiateNotice("linkCaller", link),
            ButtonKind.Other) { Name = "web", Size = new(480, 84) });
    }

    private static void WriteScrap(HintPage page)
    {
        page.Group(Text("tX_WoodTrash"), itemData.sampahKayuItems);
        page.Group(Text("tX_MetalTrash"), itemData.sampahMetalItems);
        page.Group(Text("tX_GlassTrash"), itemData.sampahKacaItems);
    }
}
