/*
 * Handles one RewardItem in several ways: Pay hands it over, PictureOf draws it, and Thanks puts
 * it into words. These three test item, money, coupon, costume and pet in that order and stop at
 * the first match, so what the player sees agrees with what he gets. A new kind of reward needs a
 * branch in each.
 */
namespace CoreGame;

/// <summary>Gives the player a reward, and says what it was.</summary>
public static class RewardPayment
{
    /// <summary>
    /// Only the first kind that matches is paid: a reward with both an item and money gives just
    /// the item. The number of pieces counts for items alone; with 0 no item is added, while money
    /// is paid once whatever the number.
    /// </summary>
    public static void Pay(RewardItem reward, int pieces)
    {
        if (reward.item != null)
            for (var i = 0; i < pieces; i++) DataLoader.addItem(reward.item);
        else if (reward.money > 0) GameData.Earn(reward.money);
        else if (reward.coupon > 0) GameData.coupon += reward.coupon;
        else if (reward.costume != null) GameData.OWNED_COSTUME[reward.costume.libraryIndex] = 1;
        else if (reward.pet != null) PetSystem.Adopt(reward.pet);
    }

    public static Picture? PictureOf(RewardItem reward) => reward switch
    {
        { item: { } item } => Icons.Item(item),
        { money: > 0 } => Icons.Get("coin"),
        { coupon: > 0 } => Icons.Get("coupon"),
        { costume: { } costume } => FigureArt.Clip(costume.costumeIcon, "stand", Direction.front)[0],
        { pet: { } pet } => FigureArt.Clip(pet.alias.ToString(), "stand", Direction.front)[0],
        _ => null,
    };

    /// <summary>What the player says when he has it.</summary>
    public static string Thanks(RewardItem reward) => reward switch
    {
        { item: { } item } => Got(item.itemName),
        { money: > 0 } => TextLibrary.showText("tX_iGotMoney", $"{reward.money}"),
        { coupon: 1 } => TextLibrary.showText("tX_iGotOneCoupon"),
        { coupon: > 0 } => TextLibrary.showText("tX_iGotCoupon", $"{reward.coupon}"),
        { costume: { } costume } => Got(costume.CostumeName),
        { pet: { } pet } => Got(pet.originalPetName),
        _ => "",
    };

    /// <summary>The name of an item, or the amount of money.</summary>
    public static string NameOf(RewardItem reward) => reward.item is { } item ? TextLibrary.showText(item.itemName) : Written.Money(reward.money);

    /// <summary>Where a pet is from now on.</summary>
    public static string Whereabouts(RewardItem reward) => reward.pet is { } pet ? PetSystem.PlaceToMeet(pet) : "";

    private static string Got(string[] name) => TextLibrary.showText("tX_iGotItem", TextLibrary.showText(name));
}
