/*
 * Sets up the ground floor from the saved state in GameData. executeLocalScript hands
 * daytimeScript to RunEveryDayPart, then clears finished furniture out of the bag. The static
 * properties work out their answers afresh at each read, so a new level or a new baby shows the
 * next time daytimeScript runs. house_kejarAnak calls daytimeScript directly and garasi_rumah
 * calls LookForWife, so a change to either method reaches those places too.
 */
namespace CoreGame.Locations;

/// <summary>The ground floor of the player's house fills as his family grows.</summary>
public class house : localScriptBase
{
    /// <summary>How many things each piece of the nursery takes until it is finished.</summary>
    private const int CribDone = 3, ShelfDone = 5, ToyboxDone = 8;
    private static readonly Vector2 herSide = new(0.62f, 0.35f), face = new(0.8f), toFace = new(0, 1.3f);

    private static bool BabyIsBorn => GameData.WIFE_HASBABY && Stroller.HasChild;
    private static bool BabyIsHere => BabyIsBorn && gameBase.IsFamilyHere();
    private static bool ChildWalks => GameData.CHILD_GROWTHLEVEL >= GameData.ChildtoddlerLevel;
    /// <summary>
    /// The pattern needs at least seven entries: the sixth must be 1 or more while the last is
    /// still 0. A kidnapped wife is enough by itself.
    /// </summary>
    private static bool IsRansacked => gameBase.IsWifeKidnapped() || GameData.BASKORO_ARRESTED_EVENT is [_, _, _, _, _, >= 1, .., 0];
    /// <summary>
    /// A child who has outgrown the nursery still keeps it until the child's room is complete.
    /// </summary>
    internal static bool NurseryIsUsed =>
        GameData.WIFE_WANTTOHAVEBABY && (GameData.CHILD_GROWTHLEVEL < GameData.ChildsmallLevel || !GameData.CHILDROOM_COMPLETE);

    /// <summary>Which groups of the scene are shown. The mini-game that searches the house shows the same.</summary>
    internal static (string Group, bool Shown)[] Groups =>
    [
        ("normalHouses", !IsRansacked), ("messyHouseParent", IsRansacked),
        ("bachelorThings", GameData.MARRIED < 1), ("wifeThings", GameData.MARRIED >= 1), ("childThings", BabyIsBorn && ChildWalks),
        ("RoomCupBoard", !NurseryIsUsed), ("babyCarpet", NurseryIsUsed),
    ];

    /// <summary>
    /// State and colour are read from the levels here, so Furnish gets a finished picture of the
    /// piece and needs no rules of its own.
    /// </summary>
    internal static (string Name, (string Piece, string TextKey) State, string? Swap)[] Nursery =>
    [
        ("crib", Crib(GameData.BABY_ROOMREQLEVEL[FurnitureStep.Crib]), GameData.BABY_GENDER == (int)genderEnum.male ? "rose>indigo" : null),
        ("babyShelf", Shelf(GameData.BABY_ROOMREQLEVEL[FurnitureStep.Shelf]), null),
        ("toybox", Toybox(GameData.BABY_ROOMREQLEVEL[FurnitureStep.ToyBox]), null),
    ];

    public override string Fitting => "tryClothingHouse";

    public override void executeLocalScript()
    {
        RunEveryDayPart(daytimeScript);
        Unpack(FurnitureStep.Crib, CribDone, ItemEnum.TempatTidurBayi);
        Unpack(FurnitureStep.Shelf, ShelfDone, ItemEnum.RakBajuBayi);
        Unpack(FurnitureStep.ToyBox, ToyboxDone, ItemEnum.PetiMainanBayi);
        if (IsRansacked && GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] == 1) LookAtTheMess();
        if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.BuyingHouse)) QuestManager.checkCurrentGuidanceQuest();
    }

    /// <summary>Takes a piece of furniture out of the bag once it stands in the nursery.</summary>
    private static void Unpack(int piece, int done, ItemEnum thing)
    {
        // Removes the whole count, not just one: with the crib at level 3 and two cribs in the
        // bag, both go. A count of 0 skips the removal.
        if (GameData.BABY_ROOMREQLEVEL[piece] >= done && itemLibrary.getTotalItemCount(thing) is > 0 and var count)
            itemLibrary.removeFirstItems(thing, count);
    }

    private static void LookAtTheMess()
    {
        var thought = gameBase.IsWifeKidnapped() ? "tX_ransackedAlone" : "tX_ransackedTogether";
        if (OnceADay.IsFirst(thought)) Remark.Think(thought);
    }

    /// <summary>Starts the story in which the player finds that his wife is gone, once he has been told to look after her.</summary>
    public static void LookForWife()
    {
        // Entries 2 to 4 must be 1 and entry 5 still 0. IsRansacked wants 1 or more in that same
        // entry 5, so this step of the story comes before that kind of mess.
        if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CheckWifeAtHome)
            && Seen(cutsceneTitleEnum.BaskoroArrested4) && !Seen(cutsceneTitleEnum.BaskoroArrested5)
            && GameData.BASKORO_ARRESTED_EVENT is [_, _, 1, 1, 1, 0, ..])
            BaskorosArrest.CheckBaskoroArrested();
    }

    protected void daytimeScript()
    {
        foreach (var (group, shown) in Groups) Show(group, shown);
        Show("powerCut", !GameData.utilityBillIsPaid);
        // Outside midnight the wife is passed as null, which makes TuckIn hide the blanket and
        // leave her alone.
        TuckIn(GameData.daypart == dayPart.midnight ? Scene.Find($"/characters/{GameData.Wife}") : null);
        Exchange("kulkas", RentedRoom.Fridge);
        foreach (var (name, state, swap) in Nursery) Furnish(name, state, swap);
        // The test goes by the start of the piece's name, so it also catches the "-ghost" variant.
        // Renaming that piece in Crib without changing it here would leave the crib without its
        // baby.
        WakeBaby(NurseryIsUsed
            && Crib(GameData.BABY_ROOMREQLEVEL[FurnitureStep.Crib]).Piece.StartsWith("baby/crib-awake", StringComparison.Ordinal));
        LookForWife();
    }

    /// <summary>The wife lies between the bed and its blanket. A tap on her face is meant for her, any other for the bed.</summary>
    private void TuckIn(Entity? wife)
    {
        Show("blanket", wife != null);
        if (wife?.Get<PersonFigure>() is not { } figure) return;
        // She is placed relative to the bed, so she follows it if it moves. The lift is her
        // vertical offset plus a little, 0.35 + 0.03 = 0.38.
        wife.WorldPosition = Thing<Bed>("kasur").Position + herSide;
        (figure.Facing, figure.Pose, figure.Lift) = (Direction.front, "sleep", herSide.Y + 0.03f);
        var zone = wife.Get<Zone>()!;
        (zone.Size, zone.Offset) = (face, toFace);
    }

    private void WakeBaby(bool isAwake)
    {
        // The baby from the last run is removed first, or a second one would be added on top of it
        // at the next day part.
        Scene.Find("/babyInCrib")?.Destroy();
        if (isAwake) Scene.Add("babyInCrib", Scene.Find("/objects/crib")!.WorldPosition).Add(new BabyInCrib(NPCDataLibrary.ChildIsPale));
    }

    private void Furnish(string name, (string Piece, string TextKey) state, string? swap)
    {
        ShowThing(name, NurseryIsUsed);
        Exchange(name, state.Piece, swap);
        Scene.Find($"/objects/{name}")?.Get<ObjectWithDescriptions>()?.Describe(state.TextKey, GameData.BABY_NAME);
    }

    private static (string Piece, string TextKey) Crib(int level)
    {
        var kin = NPCDataLibrary.ChildIsPale ? "-ghost" : "";
        // Unfinished levels 0 to 2 give the texts 01 to 03. The finished crib uses 04, 05 and 00,
        // so a higher CribDone would run into those keys.
        if (level < CribDone) return ("baby/crib-place", $"tX_houseBabycribDesc0{level + 1}");
        // Midnight is tested before ChildWalks, so a child who already walks still sleeps in the
        // crib at night.
        if (BabyIsHere && GameData.daypart == dayPart.midnight) return ($"baby/crib-asleep{kin}", "tX_houseBabycribDesc05");
        // BabyIsHere implies BabyIsBorn, so the two differ only when the baby is born but away,
        // and then the text for the empty crib is used.
        return BabyIsHere && !ChildWalks ? ($"baby/crib-awake{kin}", "tX_houseBabycribDesc04")
            : ("baby/crib", BabyIsBorn == BabyIsHere ? "tX_houseBabycribDesc00" : "tX_houseBabycribEmpty");
    }

    private static (string, string) Shelf(int level) =>
        level < ShelfDone ? ("baby/shelf-place", $"tX_houseBabyShelfDesc0{level + 1}") : ("baby/shelf-ducks", "tX_houseBabyShelfDesc00");

    private static (string, string) Toybox(int level) =>
        level < ToyboxDone ? ("baby/toybox-place", $"tX_houseToyboxDesc0{level + 1}") : ("baby/toybox", "tX_houseToyboxDesc09");
}
