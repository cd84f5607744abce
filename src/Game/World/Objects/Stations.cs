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
}

public sealed class cookingObject(SceneThing thing) : Station(thing, popupName.cookingMenu, "COOK");

public sealed class itemBuildingCaller(SceneThing thing) : Station(thing, popupName.itemBuild, "BUILD", thing.Item);
