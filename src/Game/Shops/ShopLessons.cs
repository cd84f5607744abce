namespace CoreGame;

/// <summary>The lessons of the first days that take place in shops. During a lesson, the shop sells only the thing that it is
/// about.</summary>
public static class ShopLessons
{
    private const int AtTheTill = 1, OnTheWayToTio = 2, HasCoffee = 3, AfterTheCoffee = 4;

    public static bool IsOn => IsAboutCoffee || IsAboutBread;
    /// <summary>True in the lesson about coffee, which is free then.</summary>
    public static bool IsAboutCoffee =>
        gameBase.instance is { tutorialIsRunning: true } && GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.WithCoffee;
    public static bool IsAboutBread => TutorialManagerGlobal.GetStepBuyRotiToOmegamart() == AtTheTill;
    public static bool IsAboutSelling => tutorialManager.IsRunning(tutorialEnum.sellingItem);

    public static bool IsAbout(InventoryItemBase item) =>
        (IsAboutCoffee && item.libraryIndex == (int)ItemEnum.Kopi) || (IsAboutBread && item.libraryIndex == (int)ItemEnum.Roti);

    /// <summary>Continues the lesson if it was waiting for this purchase, and returns true; the lesson then closes the shop.</summary>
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
        // With this type, closing the shop does not lead to the intermission scene
        shop.type = menuType.nonTimeStopping;
        shop.closeMenu();
        return true;
    }
}
