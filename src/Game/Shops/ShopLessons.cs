namespace CoreGame;

/// <summary>Some lessons of the first days take place in shops. As long as they last nothing else is sold there.</summary>
public static class ShopLessons
{
    private const int AtTheTill = 1, OnTheWayToTio = 2, HasCoffee = 3, AfterTheCoffee = 4;

    public static bool IsOn => IsAboutCoffee || IsAboutBread;
    /// <summary>The first coffee in town is free.</summary>
    public static bool IsAboutCoffee =>
        gameBase.instance is { tutorialIsRunning: true } && GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.WithCoffee;
    public static bool IsAboutBread => TutorialManagerGlobal.GetStepBuyRotiToOmegamart() == AtTheTill;
    public static bool IsAboutSelling => tutorialManager.IsRunning(tutorialEnum.sellingItem);

    public static bool IsAbout(InventoryItemBase item) =>
        (IsAboutCoffee && item.libraryIndex == (int)ItemEnum.Kopi) || (IsAboutBread && item.libraryIndex == (int)ItemEnum.Roti);

    /// <summary>True when the purchase was what a lesson waited for; it leads out of the shop.</summary>
    public static bool GoesOnAfter(InventoryItemBase item, menuBase shop)
    {
        if (!IsAbout(item)) return false;
        if (IsAboutCoffee)
        {
            tutorialManager.currentStep = HasCoffee;
            tutorialManager.startTutorial(tutorialEnum.buyingItem, AfterTheCoffee);
            return true;
        }
        TutorialManagerGlobal.StartBuyRotiToOmegamart(OnTheWayToTio);
        // The way to Tio does not lead through the intermission
        shop.type = menuType.nonTimeStopping;
        shop.closeMenu();
        return true;
    }
}
