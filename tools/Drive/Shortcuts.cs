using CoreGame;

namespace Tirovan.Tools;

/// <summary>What a long playthrough gives the player in place of months of plain work, shopping, lessons and small talk.
/// Waiting for an hour is shortened by `Visits`. No story is touched here.</summary>
public static class Shortcuts
{
    private const int Savings = 50_000, Coupons = 500, FullTank = 100;

    /// <summary>He has worked and saved, has paid his bills and eaten, and comes from the petrol cart.</summary>
    public static void Provide()
    {
        // Half his strength is enough, and the doctor only stops somebody who looks tired
        GameData.energy = GameData.maxEnergy / 2;
        (GameData.money, GameData.coupon) = (Math.Max(GameData.money, Savings), Math.Max(GameData.coupon, Coupons));
        (GameData.utilityBillIsPaid, GameData.UtilitybillToBePaid) = (true, 0);
        foreach (var car in (carProfileEnum[])[carProfileEnum.normalcar, GameData.currentCarProfile])
            GameData.currentGasolineValue[(int)car] = FullTank;
    }

    /// <summary>He has come early in the hour, so that nobody leaves before he has walked up to him.</summary>
    public static void BeEarly() => GameData.currentTime += 1 - GameData.currentTime % 60;

    /// <summary>He has slept well.</summary>
    public static void Rest() => GameData.energy = GameData.maxEnergy;

    /// <summary>He has bought or found what something is built of.</summary>
    public static void Collect(Materials materials)
    {
        foreach (var (item, count) in materials.Things) GameData.INVENTORY_ITEM[(int)item] += count;
        Rest();
    }

    /// <summary>He has bought it, and it lies in his cupboard.</summary>
    public static void Buy(ItemEnum thing) => GameData.INVENTORY_ITEM[(int)thing]++;

    /// <summary>He has the coupons for it.</summary>
    public static void Afford(int coupons) => GameData.coupon = Math.Max(GameData.coupon, coupons);

    /// <summary>He has bought or found it, and it lies in the first place of his belt.
    /// A full bag makes room by way of the cupboard.</summary>
    public static void PutOnBelt(ItemEnum thing)
    {
        if (!itemLibrary.checkBackpackItem(thing))
        {
            if (itemLibrary.getAvailableBackpackSlotIndex() < 0)
            {
                GameData.INVENTORY_ITEM[GameData.Backpack[0].Item]++;
                DataLoader.removeBackpackItemFromIndex(0);
            }
            if (GameData.INVENTORY_ITEM[(int)thing] > 0) GameData.INVENTORY_ITEM[(int)thing]--;
            DataLoader.addItem(itemLibrary.Get(thing));
        }
        var (bag, place) = (GameData.Backpack, itemLibrary.GetIndexBackpack(thing));
        (bag[0], bag[place]) = (bag[place], bag[0]);
    }

    /// <summary>Months of exercises or lessons are behind him, or behind his wife.</summary>
    public static void Master(skillType art)
    {
        for (var skill = Skill.Of(art)!; !skill.IsFinished; DataLoader.ReviewExperience()) skill.Learn(skill.Need - skill.Experience);
    }

    /// <summary>He has had many a talk with somebody. The last word before the next heart is still to be said.</summary>
    public static void TalkOften(NPCData friend, int heart) =>
        friend.relationshipXp = Math.Max(friend.relationshipXp, GameData.m_requiredXP[heart - 1] - 1);

    /// <summary>For a playthrough that begins in the middle of a life.</summary>
    public static void OwnCar()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.normalCar] = 1;
        (GameData.GARAGE_COMPLETE, GameData.currentCarProfile) = (true, carProfileEnum.normalcar);
    }
}
