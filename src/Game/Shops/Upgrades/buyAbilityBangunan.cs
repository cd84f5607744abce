/*
 * Sells two tools whose ownership is an entry in ABILITIES_DATA, where 1 or more means owned. Tool
 * reads that entry when the base shop asks for Goods, and the delivery writes 1 to it. The refill
 * after a purchase therefore shows the tool as owned.
 */
namespace CoreGame;

/// <summary>The hardware store's tools, which open the garden and the workbench.</summary>
[Popup(popupName.buyAbilityBangunan)]
public sealed class buyAbilityBangunan() : UpgradeShop(TextLibrary.showText("tX_toolShop"), sceneName.inside_tokoBangunan)
{
    protected override string NoMoneyKey => "tX_NomoneyAbility";

    /// <summary>A player without a watering can is told where seeds come from.</summary>
    protected override string Greeting => GameData.ABILITIES_DATA[(int)AbilityId.wateringCan] > 0
        ? base.Greeting : TextLibrary.showText(Turns.Next("tX_toolShop_seeds"));

    protected override IEnumerable<Upgrade> Goods =>
    [
        .. Tool(AbilityId.wateringCan, 180),
        .. Tool(AbilityId.toolbox, 1500, GameData.HasSpaciousHome ? null : TextLibrary.showText("tX_toolboxNoBench")),
    ];

    /// <summary>
    /// Yields one good, or none when the resource has no entry for the id with _0, so that the
    /// spread in Goods adds no row.
    /// </summary>
    private static IEnumerable<Upgrade> Tool(AbilityId id, int price, string? hindrance = null)
    {
        if (JsonConvertionHelper.GetAbilityFromResource($"{(int)id}_0") is not { } tool) yield break;
        yield return new(TextLibrary.showText(tool.names), TextLibrary.showText(tool.deskripsi), Picture.Load(tool.iconSprite),
            Price.Money(price), () => GameData.ABILITIES_DATA[(int)id] = 1)
        {
            IsOwned = GameData.ABILITIES_DATA[(int)id] >= 1, Hindrance = hindrance,
        };
    }
}
