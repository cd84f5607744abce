/*
 * Numbers the sounds in separate blocks, from 0, 60, 120, 150 and 200, so the highest value, 204,
 * is far above the count of members.
 */
namespace CoreGame;

public enum soundEnum
{
    none = 0, door, click01, click02, garbageThrow, zonk, success, levelUp, fishing, eatDrink, money, itemPickup, itemDrop,
    phoneOn = 13, phoneOff, popUp, saveLoad, close, electronicClick, electronicOpen, electronicClose, treasureShows, watering,
    pullHarvest = 23, construction, junkCar, normalCar, eliteCar, chicken, cow, goat, bubblePops, kenaKaleng, softgunSound,
    suaraDrusel = 34,
    yap = 60, bark, mrrow, miaow, fawn, sleighBell, neigh, bleat, scrape, digging, whistleStay, whistleJump, whistleCarry, whistleGo,
    sizzle, deskBell,
    jingleChicken = 200, jingleCafe, jingleStall, jingleBooks, jingleGym,
    /// <summary>
    /// The blocks from here on go back to lower numbers, so each needs its first value written out.
    /// </summary>
    crowdCheer = 150, sackHop,
    fishBite = 120, fishNibble, fishPull, fishReel, fishDash, fishLanded, fishLost,
}
