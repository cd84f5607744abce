/*
 * Opens one scene at a time with chosen save data, uses a thing in it and checks which popup,
 * sentence or picture answers. Where a test needs special save data, it writes GameData before
 * Open, so that the scene loads with it. Use walks to a thing and waits for a popup, and UntilSaid
 * then waits for the words, so they are called in that order. Some tests call the component
 * directly instead, which leaves out the walk.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>What the things in the world answer when they are used.</summary>
public sealed class ThingsTests : SceneTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so this runs before each one, after the SceneTest
    /// constructor has set the flags of the finished opening.
    /// </summary>
    public ThingsTests() => Finish(ContentLibraries.LoadAll());

    /// <summary>
    /// The wait ends on any popup but the belt, which Popup leaves out, so a caller that uses
    /// several things must close the last popup first. The limit of 40 leaves time for the walk.
    /// </summary>
    private void Use(string name)
    {
        Controller.Aim.GoAndUse(Find<ITappable>(name));
        Until(() => Popup != null, 40);
    }

    private void UntilSaid(string textKey)
    {
        // Only the part before the first "$" is looked for: a text "One$Two" counts as said when
        // "One" is visible.
        var beginning = TextLibrary.showText(textKey).Split('$')[0];
        // Every string contains the empty string, so a text with an empty beginning would
        // otherwise match the first widget that has a text.
        Assert.NotEmpty(beginning);
        Until(() => App.Scenes.Current!.Interface.All.Any(widget => widget.VisibleText?.Contains(beginning,
            StringComparison.Ordinal) == true));
    }

    /// <summary>
    /// The child is fully grown and its room complete in both cases, so only the kidnapping
    /// decides: 0 lets the toy chest offer its building popup, 1 gives a conversation instead.
    /// </summary>
    [Theory, InlineData(0, popupName.itemBuild), InlineData(1, popupName.conversation)]
    public void Nobody_thinks_of_toys_while_the_child_is_missing(int kidnapped, popupName answer)
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped]) = (1, (int)NPCAlias.Sarah, kidnapped);
        (GameData.CHILDROOM_COMPLETE, GameData.CHILD_GROWTHLEVEL) = (true, GameData.MAXCHILD_GROWTHLEVEL);
        Open("inside_rumah_secondFloor");
        // This is a direct call with no waiting, so the popup must be open when it returns.
        Find<itemBuildingCaller>("/objects/treasureToy").interactWithBuilding();
        Assert.Equal($"{answer}", Popup);
    }

    [Fact]
    public void What_can_be_used_lights_up_while_one_looks_about()
    {
        Open("inside_tokoBangunan");
        var (outline, counter) = (App.Scenes.Current!.First<UsableOutline>()!, Find<interactiveObject>("/objects/kasir").Look!);
        // Nothing is pressed before this, so the outline has to reach the counter by itself while
        // the player stands still.
        Until(() => outline.Bounds.Overlaps(counter.Bounds), 10);
        Assert.Equal("counters/hardware", counter.Name);
        // One step is enough to end the looking about. The outline must then have left the counter
        // by the end of the run.
        Player.WorldPosition += Vector2.One;
        Host.Run(1);
        Assert.False(outline.Bounds.Overlaps(counter.Bounds));
    }

    /// <summary>
    /// The rows lie on both sides of each limit. For the room, 99 is too little and 100 is enough.
    /// For the house in week 10, 11999 is too little money, 12999 still fails on the debt and 13000
    /// gets as far as the friendship. In week 9 a sum of 12000 fails on the debt, while in week 11
    /// it passes.
    /// </summary>
    [Theory]
    [InlineData("inside_kosan01", 0, 99, 1, "moneyNotEnoughStatement")]
    [InlineData("inside_kosan01", 0, 100, 1, "entryFeeStatement")]
    [InlineData("inside_kosan01", 3, 100, 1, "alreadyHaveHomeStatement")]
    [InlineData("inside_rumah", 0, 12000, 9, "LivingSpace_debtNotSettledStatement")]
    [InlineData("inside_rumah", 0, 11999, 10, "LivingSpace_notEnoughMoneyForHouseStatement")]
    [InlineData("inside_rumah", 0, 12999, 10, "LivingSpace_debtNotSettledStatement")]
    [InlineData("inside_rumah", 0, 13000, 10, "LivingSpace_friendshipNeededStatement")]
    [InlineData("inside_rumah", 0, 12000, 11, "LivingSpace_friendshipNeededStatement")]
    public void The_owner_of_a_home_names_his_terms(string home, int livesIn, int money, int week, string answer)
    {
        (GameData.KOSAN, GameData.money, GameData.CURRENT_WEEK) = (livesIn, money, week);
        // The waypoint into the home tells from which scene it is entered and where the door is,
        // so the player starts right there.
        var door = WaypointLibrary.GetDataWithoutPlace(home)!;
        GameData.playerPosition = door.Position;
        Open(door.From.ToString());
        // Single fails the test unless exactly one lodging in the scene leads to this home.
        var name = App.Scenes.Current!.All<LivingSpace>().Single(lodging => lodging.sceneToLoad == home).Entity.Name;
        Use(name);
        // An answer with an underscore is already a whole text key. Others get the scene and the
        // thing in front, so "entryFeeStatement" becomes scene_thing_entryFeeStatement.
        UntilSaid(answer.Contains('_') ? answer : $"{door.From}_{name}_{answer}");
    }

    [Theory]
    [InlineData(dayEnum.Thursday, NPCAlias.Nabila, "I press the bell")]
    [InlineData(dayEnum.Thursday, NPCAlias.Asih, "Ting. Ting.")]
    [InlineData(dayEnum.Friday, NPCAlias.Nabila, "Ting. The manager")]
    public void The_hotels_bell_keeps_a_promise_once_on_Thursdays(dayEnum day, NPCAlias wife, string answer)
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.DAY, GameData.FIRST_TURN) = (1, (int)wife, (int)day, 0);
        (GameData.STORY_JOKOASIH[JokoAsihStep.HotelBuilt], GameData.Seen(cutsceneTitleEnum.AsihStories6)) = (1, 1);
        Open("inside_hotelRusak");
        var bell = Find<HotelBell>("belMeja");
        bell.interactWithBuilding();
        Assert.StartsWith(answer, Sentence());
        // The first conversation has to go, so that the second ring can open its own.
        Controller._popupmanager.CloseCurrentPopup(true);
        bell.interactWithBuilding();
        Assert.DoesNotContain(Sentence(), day == dayEnum.Thursday ? answer : "");

        // Reads the popup anew on each call, and fails the test if none is open or if it is no
        // dialogue.
        string Sentence() => Assert.IsAssignableFrom<DialogueSystem>(Controller.PopUpObject).currentSentence;
    }

    /// <summary>
    /// The time is counted in minutes, so 23 * 60 = 1380 is eleven at night.
    /// </summary>
    [Fact]
    public void The_wifes_wardrobe_stays_shut_while_she_sleeps()
    {
        (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID, GameData.currentTime) = (3, 1, (int)NPCAlias.Citra, 23 * 60);
        Open("inside_rumah");
        Use("lemariIstri");
        UntilSaid("tX_useWifeClothingMidnight");
    }

    [Fact]
    public void What_stands_in_the_nursery_is_no_longer_in_the_bag()
    {
        (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID, GameData.BABY_ROOMREQLEVEL) = (3, 1, (int)NPCAlias.Citra, [3, 4, 8]);
        ItemEnum[] pieces = [ItemEnum.TempatTidurBayi, ItemEnum.RakBajuBayi, ItemEnum.PetiMainanBayi];
        // The pieces must be in the bag before the scene opens, because opening it is what takes
        // them out. Of the three, only the second is expected to stay.
        foreach (var piece in pieces) DataLoader.addItem(itemLibrary.Get(piece));
        Open("inside_rumah");
        Assert.Equal([ItemEnum.RakBajuBayi], pieces.Where(itemLibrary.checkBackpackItem));
    }

    [Fact]
    public void Without_power_the_stove_stays_cold_but_the_bed_works()
    {
        (GameData.KOSAN, GameData.utilityBillIsPaid) = (3, false);
        Open("inside_rumah");
        Use(App.Scenes.Current!.First<cookingObject>()!.Entity.Name);
        UntilSaid("tX_IshouldPayBills");
        // Use is content with any popup, so the stove's conversation would otherwise be taken for
        // the bed's answer.
        Controller._popupmanager.CloseCurrentPopup(true);
        Use(App.Scenes.Current!.First<Bed>()!.Entity.Name);
        Assert.Equal("sleeping", Popup);
    }

    [Fact]
    public void In_the_lesson_about_the_room_things_are_only_explained_and_nobody_leaves()
    {
        // Controller belongs to the scene that is open, so the lesson is switched on only after
        // Open. The last thing in the list is a way out, and it too has to answer with a line
        // instead of leading away.
        Open("inside_gudangPakRT");
        (Controller.tutorialIsRunning, tutorialManager.tutorialName, tutorialManager.currentStep) = (true, tutorialEnum.roomInteraction, 0);
        foreach (var (thing, line) in (ReadOnlySpan<(string, string)>)
                 [
                     ("kasurKardus", "tX_bedTutorial"), ("mejaBlajar", "tX_trainingBooksTutorial"),
                     ("pintuKebun", "tX_gardenDoorTutorial"), ("to area01", "tX_SeeAllFurniture"),
                 ])
        {
            Use(thing);
            UntilSaid(line);
            Controller._popupmanager.CloseCurrentPopup(true);
        }
    }

    [Fact]
    public void A_tap_on_the_sign_over_a_door_is_a_tap_on_the_door()
    {
        (GameData.currentTime, GameData.playerPosition) = (600, new(6.5f, -5));
        Open("area01");
        var door = App.Scenes.Current!.Find("/objects/pintuLaundry")!;
        var sign = door.Child("arrow")!;
        // The sign is moved away from its door, so that a tap on it cannot hit the door's own box.
        sign.WorldPosition = new(3, -4);
        // One unit below the sign there is nothing to tap, which shows that the later hit comes
        // from the sign.
        Assert.Null(Controller.Aim.ThingAt(new(3, -5)));
        Put(new(7.5f, -5));
        Host.Frame();
        Assert.Same(door.Get<ITappable>(), Controller.Aim.ThingAt(new(3, -4)));
    }

    /// <summary>The box of a house reaches over its roof and shadow.</summary>
    [Fact]
    public void Whoever_stands_beside_a_house_takes_the_tap()
    {
        Open("area02");
        var store = App.Scenes.Current!.Find("/objects/pintuTokoBangunan")!;
        var corner = store.Get<Zone>()!.Bounds;
        // Tio stands on the right edge of the store's box and the tap lands 0.2 inside that edge,
        // where the person has to win over the house. In the middle of the box the store still
        // answers.
        var tio = NPCPlacer.instantiateNPC(new(NPCAlias.Tio, new(corner.Right, store.WorldPosition.Y + 1), Direction.front));
        Assert.Same(tio.Get<ITappable>(), Controller.Aim.ThingAt(new(corner.Right - 0.2f, store.WorldPosition.Y + 1.8f)));
        Assert.Same(store.Get<ITappable>(), Controller.Aim.ThingAt(corner.Center));
    }

    [Fact]
    public void The_sign_of_an_automatic_way_goes_when_the_player_is_there()
    {
        Open("area01");
        Controller.Aim.WalkTo(new(2, -5), isAutoPath: true);
        Host.Run(0.5f);
        Assert.NotNull(Player.Child("autoEffect"));
        // The vanishing of the sign is taken as the arrival, so the place is measured right after
        // it.
        Until(() => Player.Child("autoEffect") == null);
        Assert.True(Vector2.Distance(new(2, -5), Player.WorldPosition) < 0.3f);
    }

    [Theory, InlineData(false, "conversation"), InlineData(true, "refrigatorWarungPopUp")]
    public void The_fridge_of_the_warung_opens_only_with_permission(bool mayUse, string popup)
    {
        GameData.GET_FRIDGE_ACCESS = mayUse;
        Open("inside_warung");
        Find<ShopFridge>("/objects/kulkasWarung").Use();
        Assert.Equal(popup, Popup);
    }

    [Fact]
    public void Pak_Soleh_shows_the_garden_once()
    {
        Open("garden_gudang");
        Until(() => CutsceneManager.instance!.Playing == "GardeningIntro");
        // The scene is broken off, not watched to its end, and must count as shown all the same.
        CutsceneManager.instance!.forceQuit();
        Open("garden_gudang");
        // Gives the cutscene time to start again, since its absence right after opening would
        // prove little.
        Host.Run(2);
        Assert.Equal("", CutsceneManager.instance!.Playing);
    }
}
