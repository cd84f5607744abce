using CoreGame;

namespace Tirovan.Tools;

/// <summary>Gives the player of a long playthrough what would take months of plain work, shopping, lessons and small talk. `Visits`
/// shortens the waiting for an hour. No story is changed here.</summary>
public static class Shortcuts
{
    private const int Savings = 50_000, Coupons = 500, FullTank = 100;

    /// <summary>Gives the player money, coupons, fuel and some strength, and pays his bills.</summary>
    public static void Provide()
    {
        // Half of his strength is enough: the doctor only stops a player who looks tired
        GameData.energy = GameData.maxEnergy / 2;
        (GameData.money, GameData.coupon) = (Math.Max(GameData.money, Savings), Math.Max(GameData.coupon, Coupons));
        (GameData.utilityBillIsPaid, GameData.UtilitybillToBePaid) = (true, 0);
        foreach (var car in (carProfileEnum[])[carProfileEnum.normalcar, GameData.currentCarProfile])
            GameData.currentGasolineValue[(int)car] = FullTank;
    }

    /// <summary>Sets the clock back to the beginning of the hour, so that nobody leaves before the player has walked up to him.</summary>
    public static void BeEarly() => GameData.currentTime += 1 - GameData.currentTime % 60;

    /// <summary>Gives the player his full strength.</summary>
    public static void Rest() => GameData.energy = GameData.maxEnergy;

    /// <summary>Gives the player everything that something is built of, and his full strength.</summary>
    public static void Collect(Materials materials)
    {
        foreach (var (item, count) in materials.Things) GameData.INVENTORY_ITEM[(int)item] += count;
        Rest();
    }

    /// <summary>Puts a thing into the player's cupboard.</summary>
    public static void Buy(ItemEnum thing) => GameData.INVENTORY_ITEM[(int)thing]++;

    /// <summary>Gives the player at least so many coupons.</summary>
    public static void Afford(int coupons) => GameData.coupon = Math.Max(GameData.coupon, coupons);

    /// <summary>Puts a thing into the first place of the player's belt. If the bag is full, another thing goes into the cupboard.</summary>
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

    /// <summary>Completes a skill, as after months of exercises or lessons. It may be one of the wife's.</summary>
    public static void Master(skillType art)
    {
        for (var skill = Skill.Of(art)!; !skill.IsFinished; DataLoader.ReviewExperience()) skill.Learn(skill.Need - skill.Experience);
    }

    /// <summary>Raises a friendship to just below the next heart, so that one more talk is needed.</summary>
    public static void TalkOften(NPCData friend, int heart) =>
        friend.relationshipXp = Math.Max(friend.relationshipXp, GameData.m_requiredXP[heart - 1] - 1);

    /// <summary>Gives the player a car and a garage, for a playthrough that begins in the middle of a life.</summary>
    public static void OwnCar()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.normalCar] = 1;
        (GameData.GARAGE_COMPLETE, GameData.currentCarProfile) = (true, carProfileEnum.normalcar);
    }
}
