namespace CoreGame.Locations;

/// The ground floor of the player's house fills as his family grows.
public class house : localScriptBase
{
    /// How many things each piece of the nursery takes until it is finished.
    private const int CribDone = 3, ShelfDone = 5, ToyboxDone = 8;
    private static readonly Vector2 herSide = new(0.62f, 0.4f);

    private static bool BabyIsBorn => GameData.WIFE_HASBABY && Stroller.HasChild;
    private static bool ChildWalks => GameData.CHILD_GROWTHLEVEL >= GameData.ChildtoddlerLevel;
    private static bool NurseryIsUsed =>
        GameData.WIFE_WANTTOHAVEBABY && (GameData.CHILD_GROWTHLEVEL < GameData.ChildsmallLevel || !GameData.CHILDROOM_COMPLETE);

    public override void executeLocalScript()
    {
        RunEveryDayPart(daytimeScript);
        if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.BuyingHouse)) QuestManager.checkCurrentGuidanceQuest();
    }

    /// Whoever was told to look after his wife finds that she is gone.
    public static void LookForWife()
    {
        if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CheckWifeAtHome)
            && Seen(cutsceneTitleEnum.BaskoroArrested4) && !Seen(cutsceneTitleEnum.BaskoroArrested5)
            && GameData.BASKORO_ARRESTED_EVENT is [_, _, 1, 1, 1, 0, ..])
            QuestManager.CheckBaskoroArrested("");
    }

    protected void daytimeScript()
    {
        var isRansacked = GameData.BASKORO_ARRESTED_EVENT[5] >= 1 && GameData.BASKORO_ARRESTED_EVENT[11] == 0;
        Show("normalHouses", !isRansacked);
        Show("messyHouseParent", isRansacked);
        Show("bachelorThings", GameData.MARRIED < 1);
        Show("wifeThings", GameData.MARRIED >= 1);
        Show("childThings", BabyIsBorn && ChildWalks);
        TuckIn(GameData.daypart == dayPart.midnight ? Scene.Find($"/characters/{(NPCAlias)GameData.WIFE_ID}") : null);
        Show("RoomCupBoard", !NurseryIsUsed);
        Show("babyCarpet", NurseryIsUsed);
        Exchange("kulkas", RentedRoom.Fridge);
        Furnish("crib", Crib(GameData.BABY_ROOMREQLEVEL[0]), GameData.BABY_GENDER == (int)genderEnum.male ? "rose>indigo" : null);
        WakeBaby(NurseryIsUsed && Crib(GameData.BABY_ROOMREQLEVEL[0]).Piece.StartsWith("baby/crib-awake", StringComparison.Ordinal));
        Furnish("babyShelf", Shelf(GameData.BABY_ROOMREQLEVEL[1]));
        Furnish("toybox", Toybox(GameData.BABY_ROOMREQLEVEL[2]));
        LookForWife();
    }

    /// The wife lies between the bed and its blanket.
    private void TuckIn(Entity? wife)
    {
        Show("blanket", wife != null);
        if (wife?.Get<PersonFigure>() is not { } figure) return;
        wife.WorldPosition = Thing<Bed>("kasur").Position + herSide;
        (figure.Facing, figure.Pose, figure.Lift) = (Direction.front, "sleep", herSide.Y - 0.02f);
    }

    private void WakeBaby(bool isAwake)
    {
        Scene.Find("/babyInCrib")?.Destroy();
        if (isAwake) Scene.Add("babyInCrib", Scene.Find("/objects/crib")!.WorldPosition).Add(new BabyInCrib(NPCDataLibrary.ChildIsPale));
    }

    private void Furnish(string name, (string Piece, string TextKey) state, string? swap = null)
    {
        ShowThing(name, NurseryIsUsed);
        Exchange(name, state.Piece, swap);
        Scene.Find($"/objects/{name}")?.Get<ObjectWithDescriptions>()?.Describe(state.TextKey, GameData.BABY_NAME);
    }

    private static (string Piece, string TextKey) Crib(int level)
    {
        var kin = NPCDataLibrary.ChildIsPale ? "-ghost" : "";
        if (level < CribDone) return ("baby/crib-place", $"tX_houseBabycribDesc0{level + 1}");
        if (BabyIsBorn && GameData.daypart == dayPart.midnight) return ($"baby/crib-asleep{kin}", "tX_houseBabycribDesc05");
        return BabyIsBorn && !ChildWalks ? ($"baby/crib-awake{kin}", "tX_houseBabycribDesc04") : ("baby/crib", "tX_houseBabycribDesc00");
    }

    private static (string, string) Shelf(int level) =>
        level < ShelfDone ? ("baby/shelf-place", $"tX_houseBabyShelfDesc0{level + 1}") : ("baby/shelf-ducks", "tX_houseBabyShelfDesc00");

    private static (string, string) Toybox(int level) =>
        level < ToyboxDone ? ("baby/toybox-place", $"tX_houseToyboxDesc0{level + 1}") : ("baby/toybox", "tX_houseToyboxDesc09");
}
