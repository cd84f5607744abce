/*
 * Opens each popup that has a template in each of eight languages and collects the texts that do
 * not fit. The samples supply the packet for popups that need data, and the others open with null.
 * All faults are gathered before the one assertion, so a single run reports every popup and
 * language that fails.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// Every popup with its longest texts in every language. Whoever adds a popup that needs data gives it a sample here.
public sealed class PopupTextsTests : PopupTest
{
    /// <summary>
    /// The samples are functions because their texts must be looked up after the language is set;
    /// stored packets would keep the language of the moment they were built.
    /// </summary>
    private static readonly Dictionary<popupName, Func<object>> samples = new()
    {
        [popupName.generalNotice] = () => new noticePacket(TextLibrary.showText("tX_getMoneyRentalShop", "99999")),
        [popupName.ModularConfirmation] = () => new ModularConfirmPacket
        {
            IsdescOnlyParent = false, iconImage = "art/ui/coin.svg", titleTx = TextLibrary.showText("tx_rewardFridge"),
            sureTx = TextLibrary.showText("tX_buyHintWithCoupon", "5"), descTx = TextLibrary.showText("tX_noCouponItem"),
        },
        [popupName.abilitySelection] = () => new popupOriginPacket(popupName.bagPopup, (int)AbilityId.fishingRod),
        [popupName.abilityReward] = () => new AbilityItem(abilityEnum.wateringCan),
        [popupName.generalReward] = () => new RewardItem(LongestName),
        [popupName.multipleRewards] = () => new multipleRewardPacket([new(LongestName, 12)]),
        [popupName.craftingMenu] = () =>
        {
            (GameData.ABILITIES_DATA[(int)AbilityId.toolbox], GameData.CRAFTING_PLACE, GameData.TUTORIAL_COMPLETED[9]) = (1, [1, 1, 1], 1);
            // The game data written just before must be in place when the menu opens, so this
            // sample changes state as well as returning a packet.
            return new craftingObjectPacket(1);
        },
        [popupName.blackscreen] = () => new BlackScreenPacket(TextLibrary.showText("tX_someTimeLater"), 3),
    };

    public PopupTextsTests() => Finish(ContentLibraries.LoadAll());

    /// <summary>
    /// Measured again at each call, as the longest name differs between languages. It counts
    /// characters, not drawn width.
    /// </summary>
    private static InventoryItemBase LongestName => itemLibrary.instance.ReferenceItemList.MaxBy(item => TextLibrary.showText(item.itemName).Length)!;

    [Fact]
    public void Texts_fit_in_every_language()
    {
        var faults = new List<string>();
        foreach (var name in PopupTemplates.Names)
            for (var language = 0; language < 8; language++)
            {
                // Set before the scene loads, so that scene, sample and popup all use this
                // language.
                GameData.language = language;
                GoTo("area03");
                Popups.InstantiatePopup(name, samples.GetValueOrDefault(name)?.Invoke());
                Host.Run(0.6f);
                // Some lead straight into another scene
                if (Stage.PopUpObject is { } popup)
                    faults.AddRange(TextFits.Faults(popup).Select(fault => $"{name} in {(languageCode)language}, {fault}"));
            }
        Assert.Equal([], faults);
    }
}
