/*
 * Holds one shared object for each mission and sorts them into open and finished ones for the
 * board. The missions keep no progress themselves: both lists are worked out on each read from the
 * building levels in GameData, so a mission moves from one to the other as soon as Build raises
 * the level.
 */
using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>The missions of the town, in the order of the board.</summary>
public static class Missions
{
    /// <summary>
    /// The order also decides which mission stands for a building in Done, where the first finished
    /// one is kept. For the fishery that is the mission of level 1.
    /// </summary>
    private static readonly missionBoardQuest[] all =
    [
        new childcareUnlockMission(), new petshopUnlockMission(), new fisheryUnlockMission(), new fisheryUpgrade01Mission(),
        new fisheryUpgrade02Mission(), new carshopUnlockMission(),
    ];

    /// <summary>
    /// Unlocked and not done together mean that the building is exactly one level below the
    /// mission. With the fishery at level 1, only the mission for level 2 is open.
    /// </summary>
    public static missionBoardQuest[] Open => Array.FindAll(all, mission => mission.isUnlocked() && !mission.isDone());
    /// <summary>The finished missions, only one for each building.</summary>
    public static IEnumerable<missionBoardQuest> Done => all.Where(mission => mission.isDone()).DistinctBy(mission => mission.Building);

    private sealed class childcareUnlockMission() : missionBoardQuest("childcare", villageBuildings.daycare, 1, "buildings/day-care",
        3000, new((MainanTradisi, 3), (BalokMainan, 3), (BonekaPerca, 3), (Boneka, 3)))
    {
        /// <summary>
        /// The family is asked for before materials and money. Build reads this property too, so it
        /// refuses as well while MARRIED is 0.
        /// </summary>
        public override string? WhatIsMissing => GameData.MARRIED > 0 ? base.WhatIsMissing : TextLibrary.showText("tX_missionNeedsFamily");
    }

    private sealed class petshopUnlockMission() : missionBoardQuest("petshop", villageBuildings.petshop, 1, "buildings/pet-shop",
        10_000, new((friendshipToken, 1), (tripleks, 6), (SakSemen, 2), (genteng, 3), (ubin, 3)));

    private sealed class fisheryUnlockMission() : missionBoardQuest("fishery", villageBuildings.fishery, 1, "living/net-cage",
        5000, new((friendshipToken, 1), (terpal, 3), (bambu, 2), (kerikilWarnaWarni, 5), (pasir, 5)));

    private sealed class fisheryUpgrade01Mission() : missionBoardQuest("fishery2", villageBuildings.fishery, 2, "living/net-cage",
        10_000, new((friendshipToken, 2), (PlatBaja, 1), (kawat, 4), (murBaut, 4)));

    private sealed class fisheryUpgrade02Mission() : missionBoardQuest("fishery3", villageBuildings.fishery, 3, "living/water-wheel",
        15_000, new((GoldenFriendshipToken, 1), (dinamo, 2), (kaca, 3), (girMesin, 4), (murBaut, 4)));

    private sealed class carshopUnlockMission() : missionBoardQuest("carshop", villageBuildings.cardealer, 1, "buildings/car-dealer",
        10_000, new((dinamo, 1), (girMesin, 3), (kabel, 3), (Pelumas, 3)));
}
