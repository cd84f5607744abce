namespace CoreGame;

/// <summary>A place in a scene that opens a popup when the player uses it.</summary>
public class Station(SceneThing thing, popupName popup, string caption, object? packet = null) : interactiveObject(thing)
{
    public override string Caption => TextDisplayHelper.DisplayUIText(caption);
    public override void interactWithBuilding() => _gamebase.InstantiatePopup(popup, packet);
}

public sealed class Bed(SceneThing thing) : Station(thing, popupName.sleeping, "SLEEP")
{
    public override bool IsBed => true;
    protected override bool WorksWithoutPower => true;

    public override void interactWithBuilding()
    {
        if (tutorialManager.IsRunning(tutorialEnum.Sleeping)) tutorialManager.checkForNextStep(Entity.Name);
        else if (!IsShownRound("tX_bedTutorial")) base.interactWithBuilding();
    }
}

public sealed class cookingObject(SceneThing thing) : Station(thing, popupName.cookingMenu, "COOK")
{
    public override void Created()
    {
        PutStove(Entity);
        base.Created();
    }

    public static void PutStove(Entity place) => place.Dress(FormattableString.Invariant(
        $"{CraftingPlace.Stove.PieceAt(GameData.COOKING_LEVEL)} {place.WorldPosition.X} {place.WorldPosition.Y}"));
}

/// <summary>A place where the player can build something. The code of a scene may change what it is.</summary>
public sealed class itemBuildingCaller(SceneThing thing) : Station(thing, popupName.itemBuild, "BUILD")
{
    public itemToBuild toBuild { get; set; } = Enum.Parse<itemToBuild>(thing.Item ?? nameof(itemToBuild.none));

    /// <summary>The name of a toy that is built already; otherwise the usual caption.</summary>
    public override string Caption => Construction.Of(toBuild) is { Toy: not null } toy && toy.IsBuilt()
        ? TextLibrary.showText($"tX_construction_{toBuild}") : base.Caption;

    /// <summary>While his wife is missing, the player builds nothing for the family.</summary>
    public override void interactWithBuilding()
    {
        var isForFamily = toBuild is itemToBuild.childRoom or itemToBuild.wifeBusiness || Construction.Of(toBuild) is { Toy: not null };
        if (isForFamily && gameBase.IsWifeKidnapped()) _gamebase.startConversation(TextLibrary.showText("tX_lockAccess"));
        else _gamebase.InstantiatePopup(popupName.itemBuild, toBuild);
    }
}

public enum itemToBuild
{
    none, childRoom, treasureToy, fishingToy, gardeningToy, carGarage, parentHouse1, parentHouse2, chickenHouse, cowHouse,
    wifeBusiness, hotelEnaEna, jembatanRusak,
}
