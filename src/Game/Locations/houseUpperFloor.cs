/*
 * Chooses what stands upstairs from GameData, again on each run of daytimeScript. The pets, the
 * child and the business are decided separately, and each has a counterpart group for the time
 * before its room is in use. Pieces are first shown or hidden, then exchanged for the look that
 * fits their state.
 */
namespace CoreGame.Locations;

/// <summary>Upstairs the pets, the child and the wife's business each get a room, once it has been built.</summary>
public sealed class houseUpperFloor : localScriptBase
{
    private const int ToyIsBuilt = 2;
    /// <summary>In the order of `GameData.CHILD_ABILITY`.</summary>
    private static readonly (string Name, string Piece)[] toys =
        [("treasureToy", "child/treasure"), ("fishingToy", "child/fishing"), ("gardeningToy", "child/garden")];

    /// <summary>
    /// Only the first quest in the list counts, and an empty list gives false.
    /// </summary>
    private static bool ChildAsksForRoom => GameData.WIFE_HASBABY && GameData.CHILD_GROWTHLEVEL >= GameData.ChildsmallLevel
        && QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.buildRoom }, ..];

    /// <summary>
    /// The room closes again if the player has no current car, even though it stays built.
    /// </summary>
    private static bool BusinessIsOpen => GameData.WIFEROOM_COMPLETE && GameData.WIFEROOM_TYPE >= 0 && GameData.MARRIED >= 1
        && GameData.currentCarProfile != carProfileEnum.none;

    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    private void daytimeScript()
    {
        var hasPetHouse = GameData.petHouses[(int)petType.small] > 0;
        Show("petThings", hasPetHouse);
        Show("noPetThings", !hasPetHouse);
        ShowChildRoom(GameData.CHILDROOM_COMPLETE);
        ShowWifeRoom(BusinessIsOpen);
    }

    private void ShowChildRoom(bool isBuilt)
    {
        Show("storageFurnitures", !isBuilt);
        Show("roomBuildingPoint", !isBuilt && ChildAsksForRoom);
        Show("childFurnitures", isBuilt);
        ShowThing("childBed", isBuilt);
        // The blanket depends on a child being found in this scene at midnight, not on the room's
        // state.
        ShowThing("childBlanket", GameData.daypart == dayPart.midnight && ChildPlacer.In(Scene) != null);
        var bedding = GameData.BABY_GENDER == (int)genderEnum.female ? "indigo>pink" : null;
        Exchange("childBed", "child/bed", bedding);
        Exchange("childBlanket", "child/bed-cover", bedding);
        foreach (var (i, toy) in toys.Index())
        {
            // The toys wait for the last growth level. An ability of 1 then gives
            // "child/treasure-place", and 2 gives "child/treasure".
            ShowThing(toy.Name, isBuilt && GameData.CHILD_GROWTHLEVEL >= GameData.MAXCHILD_GROWTHLEVEL);
            Exchange(toy.Name, GameData.CHILD_ABILITY[i] >= ToyIsBuilt ? toy.Piece : $"{toy.Piece}-place");
        }
    }

    private void ShowWifeRoom(bool isOpen)
    {
        Show("unBuildWifeRoom", !isOpen);
        Show("wifeBusinessObject", isOpen);
        ShowThing("WifeRoomPoint", isOpen);
        // Without a built room there is no piece to take, so the point keeps its present look.
        if (isOpen && WifeRoom.Built is { } room) Exchange("WifeRoomPoint", room.Piece);
    }
}
