namespace CoreGame;

/// <summary>A minimarket also has one surprise egg a day.</summary>
public abstract class Minimarket(string place, ItemEnum[] goods) : BuyMenuItem(place, goods)
{
    /// <summary>What the player hears when he cannot buy here now; null when he can.</summary>
    protected abstract string? Refusal { get; }

    public override void Start()
    {
        base.Start();
        if (Refusal is { } reason) _gamebase.startConversation(reason);
    }

    protected override IEnumerable<ItemEnum> listInventory()
    {
        var goods = base.listInventory();
        // The thing that a lesson is about is at the top of the list
        if (ShopLessons.IsAboutCoffee) goods = goods.Where(item => item != ItemEnum.Kopi).Prepend(ItemEnum.Kopi);
        if (ShopLessons.IsAboutBread) goods = goods.Where(item => item != ItemEnum.Roti).Prepend(ItemEnum.Roti);
        // The widow asks for this spice, and there is too little time to find it by luck
        if (gameBase.isKakekSenGrieving()) goods = goods.Prepend(ItemEnum.PenyedapMasakan);
        return GameData.surpriseEggBought ? goods : goods.Append(ItemEnum.SurpriseEgg);
    }

    protected override void Buy(InventoryItemBase item, Price price)
    {
        if (item.libraryIndex == (int)ItemEnum.SurpriseEgg) GameData.surpriseEggBought = true;
        base.Buy(item, price);
    }
}

[Popup(popupName.buyIndomarket)]
public sealed class BuyMenuIndomarket() : Minimarket("inside_indomarket", itemData.indomarketMainInventory)
{
    private static bool LooksForGirls => QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.MeetWithGirls);

    /// <summary>The player must not buy here while he has to get the bread for Tio from the girls in the other market.</summary>
    protected override string? Refusal =>
        TutorialManagerGlobal.GetStepIntro03ToIndomarket() == 2 ? TextLibrary.showText("tX_lockAccess")
        : !_gamebase.tutorialIsRunning && LooksForGirls
            && NPCScheduleLibrary.checkCurrentLocation(nameof(NPCAlias.Isma), false) == sceneName.inside_indomarket
            ? TextLibrary.showText("tX_guidanceQuest1StoreCondition2", TextDisplayHelper.DisplaySceneName("inside_omegamart"))
        : null;

    protected override IEnumerable<ItemEnum> listInventory() =>
        base.listInventory().Where(item => item != ItemEnum.Roti || !LooksForGirls || ShopLessons.IsAboutCoffee);
}

[Popup(popupName.buyOmegamart)]
public sealed class BuyMenuOmegaMart() : Minimarket("inside_omegamart", itemData.omegamartMainInventory)
{
    protected override string? Refusal =>
        TutorialManagerGlobal.GetStepBuyRotiToOmegamart() == 2 ? TextLibrary.showText("tX_lockAccess") : null;
}
