/*
 * Opens a fixed popup when the player uses an object, with the popup, caption and optional packet
 * supplied by each subclass through the Station constructor. Only the bed adds steps of its own
 * before the popup.
 */
namespace CoreGame;

/// A place to do something at: it opens its popup.
public class Station(SceneThing thing, popupName popup, string caption, object? packet = null) : interactiveObject(thing)
{
    public override string Caption => TextDisplayHelper.DisplayUIText(caption);
    public override void interactWithBuilding() => _gamebase.OpenOrSay(popup, packet);
}

public sealed class Bed(SceneThing thing) : Station(thing, popupName.sleeping, "SLEEP")
{
    protected override bool WorksWithoutPower => true;

    public override void interactWithBuilding()
    {
        // During the sleeping lesson, use only advances the lesson and opens no popup;
        // IsShownRound likewise returns true once it has spoken.
        if (tutorialManager.IsRunning(tutorialEnum.Sleeping)) tutorialManager.checkForNextStep(Entity.Name);
        else if (!IsShownRound("tX_bedTutorial")) base.interactWithBuilding();
    }
}

public sealed class cookingObject(SceneThing thing) : Station(thing, popupName.cookingMenu, "COOK");

public sealed class gardenSlotObject(SceneThing thing) : Station(thing, popupName.gardeningSlot, "LOOK");

/// <summary>
/// A missing Item becomes none, but a name outside itemToBuild makes Enum.Parse throw during
/// construction.
/// </summary>
public sealed class itemBuildingCaller(SceneThing thing)
    : Station(thing, popupName.itemBuild, "BUILD", Enum.Parse<itemToBuild>(thing.Item ?? nameof(itemToBuild.none)));

public enum itemToBuild
{
    none, childRoom, treasureToy, fishingToy, gardeningToy, carGarage, parentHouse1, parentHouse2, chickenHouse, cowHouse,
    wifeBusiness, hotelEnaEna, jembatanRusak,
}
