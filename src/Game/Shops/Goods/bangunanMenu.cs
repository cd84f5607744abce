/*
 * Opens as a menu of two rows, each leading to another shop popup, so nothing is bought here.
 * `Store` supplies both the title and the keeper's look.
 */
namespace CoreGame;

/// The building store has two departments.
[Popup(popupName.bangunanMenu)]
public sealed class bangunanMenu() : BuyMenu(TextDisplayHelper.DisplaySceneName(Store))
{
    private const string Store = nameof(sceneName.inside_tokoBangunan);

    protected override string Keeper => Shopkeepers.LookOf(Store);

    public override void Start()
    {
        base.Start();
        Offer(popupName.buyBangunan, Picture.Load($"art/items/{ItemEnum.TumpukanBata}.svg"), "tX_buildingMaterials");
        Offer(popupName.buyAbilityBangunan, Picture.Load("art/tools/6_0.svg"), "tX_buildingTools");
    }

    /// <summary>
    /// The note's key is the name's key plus `Note`: `tX_buildingTools` needs
    /// `tX_buildingToolsNote` beside it. The row is named after the popup it opens.
    /// </summary>
    private void Offer(popupName shop, Picture picture, string textKey)
    {
        var (name, note) = (TextLibrary.showText(textKey), TextLibrary.showText($"{textKey}Note"));
        var row = frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, picture, name, note, () => _gamebase.OpenOrSay(shop)) { Name = $"{shop}" });
        row.Show(new Image(Icons.Get("next")) { Size = new(44) });
    }
}
