/*
 * Checks where the child of a married player is found, what it says, offers, takes and refuses,
 * and how the family follows him on journeys. The constructor and Grow write the family's state
 * into the static GameData, Open then shows a scene at a given hour, and the test reads Child,
 * Sentence or GameData. State that decides who stands in a scene is set before Open, while later
 * changes test how the running scene reacts. Host.Run and Until let game time pass wherever
 * walking, popups or the clock need it.
 */
using System.Numerics;
using CoreGame;

namespace Tirovan.Tests;

/// <summary>Where the child is, what it says and offers, and who walks with the player.</summary>
public sealed class ChildTests : ExtraTest
{
    private const string House = "inside_rumah", Upstairs = "inside_rumah_secondFloor", School = "inside_kelasSD";

    /// <summary>
    /// xUnit creates a new instance for every case, so each one starts again from this household:
    /// married to Nabila, a child called Sari, a Tuesday and full energy.
    /// </summary>
    public ChildTests()
    {
        (GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID, GameData.energy) = (3, 1, (int)NPCAlias.Nabila, 100);
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER, GameData.DAY) = (true, "Sari", 0, (int)dayEnum.Tuesday);
        // With all events and tutorials marked as done, a case depends only on the family state
        // that it sets itself.
        Array.Fill(GameData.EVENT_COMPLETED, 1);
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
    }

    /// <summary>
    /// Looked up again on every access, so after another Open it gives the child of the new scene,
    /// or null when there is none.
    /// </summary>
    private static NPCInteraction? Child => Somebody(ChildPlacer.Name);

    /// <summary>
    /// Derives room and school from the age: 52 gives neither, 60 gives a room but no school, 100
    /// gives both. A test that needs another mixture overwrites the field after this call.
    /// </summary>
    private static void Grow(int growth) =>
        (GameData.CHILD_GROWTHLEVEL, GameData.CHILDROOM_COMPLETE, GameData.CHILD_SCHOOL_STATUS) = (growth, growth > 52, growth >= 100);

    /// <summary>
    /// A null line means that the child is not in that scene at all. At growth 100 the same hour,
    /// nine, finds it in school on Tuesday and at home on Saturday, while at 60 noon finds it in
    /// the garden and not in school.
    /// </summary>
    [Theory]
    [InlineData(4, dayEnum.Tuesday, 9, House, null)]
    [InlineData(20, dayEnum.Tuesday, 9, House, "tX_child_dialogueToddler")]
    [InlineData(52, dayEnum.Tuesday, 16, House, "tX_child_dialogueToddler")]
    [InlineData(60, dayEnum.Tuesday, 12, "garden_rumah", "tX_childChat_why")]
    [InlineData(60, dayEnum.Tuesday, 12, School, null)]
    [InlineData(60, dayEnum.Tuesday, 23, Upstairs, "tX_childSleeping")]
    [InlineData(100, dayEnum.Tuesday, 7, House, "tX_child_dialogueBig")]
    [InlineData(100, dayEnum.Tuesday, 9, House, null)]
    [InlineData(100, dayEnum.Tuesday, 12, "garden_rumah", null)]
    [InlineData(100, dayEnum.Tuesday, 9, School, "tX_child_dialogueBigSchool")]
    [InlineData(100, dayEnum.Saturday, 9, House, "tX_child_dialogueBig")]
    [InlineData(100, dayEnum.Saturday, 9, School, null)]
    public void It_lives_by_its_age_and_the_school_bell(int growth, dayEnum day, int hour, string scene, string? line)
    {
        Grow(growth);
        GameData.DAY = (int)day;
        Open(scene, hour);
        // Only the first text of each talk is compared, and it may stand anywhere in the list, so
        // other talks beside it do no harm.
        if (line == null) Assert.Null(Child);
        else Assert.Contains(TextLibrary.showText(line, "Sari"), Child!.ConversationList.Select(talk => talk.Texts[0]));
    }

    [Fact]
    public void It_says_everything_before_it_repeats_itself_and_begins_with_the_birthday()
    {
        // Wednesday of week 2 is set before the scene opens, so that the birthday is among the
        // talks and has to come first.
        Grow(100);
        (GameData.DAY, GameData.CURRENT_WEEK) = ((int)dayEnum.Wednesday, 2);
        Open(House, 7);
        // The talks only supply the number of rounds; what is said comes from Next, called once
        // for each of them.
        string[] said = [.. ChildTalks.In(House).Select(_ => Next())];
        Assert.Equal((TextLibrary.showText("tX_childChat_birthday"), 16), (said[0], said.Distinct().Count()));
        // After one full round the next call must return to the first sentence, the birthday.
        Assert.Equal(said[0], Next());

        static string Next()
        {
            // Always takes the first talk and notes its key as heard. Nothing else changes between
            // two calls, so the note alone has to bring another talk to the front.
            var talk = ChildTalks.In(House).First();
            HeardTalks.Note(talk.Key);
            return talk.Texts[0];
        }
    }

    [Fact]
    public void Of_school_it_speaks_from_the_second_day_on()
    {
        Grow(100);
        // Grow(100) has already set the school status, so it is taken back here to begin before
        // the first school day.
        GameData.CHILD_SCHOOL_STATUS = false;
        Open(House, 7);
        Assert.False(SpeaksOfSchool());
        // On the day the status changes there is still nothing to tell; only the next day,
        // Wednesday, brings the essay.
        GameData.CHILD_SCHOOL_STATUS = true;
        Assert.False(SpeaksOfSchool());
        GameData.DAY++;
        Assert.True(SpeaksOfSchool());

        // Asks for the talks anew at each call, and the essay stands for all talk of school.
        static bool SpeaksOfSchool() =>
            ChildTalks.In(House).Any(talk => talk.Texts[0] == TextLibrary.showText("tX_childChat_essay"));
    }

    [Fact]
    public void Walked_to_school_it_is_not_at_home_until_school_is_out()
    {
        Grow(100);
        // Without this flag a child of 100 is at home at seven on a Tuesday, as the table above
        // shows, so its absence here comes from the flag.
        GameData.childDeliveredToSchool = true;
        Open(House, 7);
        Assert.Null(Child);
        // The test leaves the flag alone, so only the hour differs from the first opening.
        Open(House, 19);
        Assert.NotNull(Child);
    }

    /// <summary>
    /// Growth goes before the mother: with Asih a child of 20 gets the ending for small ones, and
    /// only at 60 does her own ending appear. With Nabila the key has no ending.
    /// </summary>
    [Theory]
    [InlineData(20, NPCAlias.Asih, dayEnum.Wednesday, "_Small")]
    [InlineData(60, NPCAlias.Asih, dayEnum.Thursday, "_tuyul_later")]
    [InlineData(60, NPCAlias.Nabila, dayEnum.Wednesday, "")]
    public void In_the_dark_it_only_complains(int growth, NPCAlias mother, dayEnum day, string ending)
    {
        Grow(growth);
        GameData.DAY = (int)day;
        (GameData.WIFE_ID, GameData.utilityBillIsPaid) = ((int)mother, false);
        (GameData.CHILD_ABILITY, GameData.TODAY_CHILD_ABILITY) = ([2, 0, 0], [1, 0, 0]);
        Open(House, 7);
        // The child still has an ability to use today, yet the unpaid bill must be the sentence
        // that is shown.
        Child!.Use();
        Assert.Equal(TextLibrary.showText($"tX_childCOmplainBills{ending}"), Sentence);
    }

    [Fact]
    public void A_sign_tells_of_its_wish_and_it_brings_one_find_a_day()
    {
        Grow(100);
        (GameData.CHILD_ABILITY, GameData.TODAY_CHILD_ABILITY) = ([0, 2, 2], [1, 1, 1]);
        // The wish is only available and not yet accepted, which is why a sign hangs over the
        // child and one button leads to startQuest.
        QuestManager.AvailableChildSchoolQuest.Add(new() { questType = ChildSchoolQuestType.giveTools, inactivityDurationCount = 2 });
        Open(House, 7);
        Assert.Contains(Child!.Entity.Children, sign => sign.Name == "petNotif");
        Child.Use();
        Host.Run(2);
        var buttons = Controller.PopUpObject!.Tree().OfType<NPCOptionButton>().ToArray();
        // Two of the three buttons lead to no popup, so the find is chosen by its place, the
        // third, and not by its target.
        Assert.Equal([null, popupName.startQuest, null], buttons.Select(button => button.LeadsTo));
        buttons[2].Press();
        Host.Run(0.3f);
        ClickThrough();
        Assert.NotNull(itemLibrary.getBackpackItem(0));
        // Only the second counter falls from 1 to 0. The other two stay, so one find does not use
        // up the day's other abilities.
        Assert.Equal([1, 0, 1], GameData.TODAY_CHILD_ABILITY);
    }

    [Fact]
    public void It_takes_what_school_asks_for_and_one_kolak_a_day()
    {
        Grow(100);
        // Created here but only taken further down, so that the kolak is tested while school asks
        // for nothing.
        var wish = new ChildSchoolQuest { questType = ChildSchoolQuestType.giveTools };
        Open(House, 7);
        // The number is what remains in the backpack: the first kolak is accepted and leaves 0,
        // the second is declined and leaves 1.
        foreach (var left in (int[])[0, 1])
        {
            Give(Child!, ItemEnum.Kolak);
            Assert.Equal(left, Count(ItemEnum.Kolak));
            ClickThrough();
        }
        // From here on the child waits for one certain thing: nasi is refused and kept, while the
        // wished item is used up and the score stands at 80.
        QuestManager.takenChildSchoolQuest.Add(wish);
        Give(Child!, ItemEnum.Nasi);
        Assert.Equal((TextLibrary.showText("tX_childQuestReject"), 1), (Sentence, Count(ItemEnum.Nasi)));
        ClickThrough();
        Give(Child!, SchoolWishes.WishOf(wish));
        Assert.Equal((80, 0), (GameData.CHILD_SCHOOL_SCORE, Count(SchoolWishes.WishOf(wish))));
    }

    [Fact]
    public void The_family_lets_him_keep_what_it_does_not_need()
    {
        Grow(100);
        Open(House, 7);
        Refuses(Child!, "tX_childPresent_big");
        // The scene is opened again after the change of age, so the same gift now meets a child of
        // 60 and another answer.
        Grow(60);
        Open(House, 7);
        Refuses(Child!, "tX_childPresent_small");
        Refuses(Summon("inside_parentHouse1", "Ibu"), "tX_motherDeclines");
        Refuses(Summon("bojongLima_rumahOrangtua", "Ayah"), "tX_fatherDeclines");

        // The count must be 1 after each of the four refusals, so the gift neither vanishes nor
        // piles up from one person to the next. Clicking through clears the answer before the next
        // one is asked.
        void Refuses(NPCInteraction somebody, string answer)
        {
            Give(somebody, ItemEnum.Paku);
            Assert.Equal((TextLibrary.showText(answer), 1), (Sentence, Count(ItemEnum.Paku)));
            ClickThrough();
        }
    }

    [Fact]
    public void On_the_way_to_school_it_follows_until_the_hour_is_over()
    {
        Grow(100);
        GameData.currentTime = 7 * 60;
        QuestManager.AvailableChildSchoolQuest.Add(new() { questType = ChildSchoolQuestType.deliveryHelp });
        // The quest is accepted before the scene opens, so the child has to appear beside the
        // player in a street where it does not live.
        QuestManager.Accept(QuestManager.AvailableChildSchoolQuest[0]);
        Open("area03", 7);
        Controller.Aim.WalkTo(new(6.5f, -8.5f));
        Host.Run(15);
        // The lower bound keeps the child from standing inside the player, the upper one from
        // falling behind.
        Assert.InRange(Vector2.Distance(Child!.Position, Player.WorldPosition), 0.2f, 2);
        // Jumps to eight, 480 minutes, since the clock gains only a minute per second and the walk
        // has used about fifteen.
        GameData.currentTime = 8 * 60;
        Until(() => Popup != null);
        Assert.Equal(TextLibrary.showText("tX_ChildSchoolFail_delivery"), Sentence);
        ClickThrough();
        UntilIn("area03");
        // Failure takes the child from his side and leaves the score at 40.
        Assert.Equal((null, 40), (Child, GameData.CHILD_SCHOOL_SCORE));
    }

    [Fact]
    public void Asleep_it_is_only_looked_at()
    {
        Grow(100);
        (GameData.CHILD_ABILITY, GameData.TODAY_CHILD_ABILITY) = ([2, 0, 0], [1, 0, 0]);
        Open(Upstairs, 22);
        // An ability is left for today, but a sleeping child offers nothing and the first popup is
        // only the remark about its sleep. The player walks there first, hence the wait.
        Controller.Aim.GoAndUse(Child!);
        Until(() => Popup != null);
        Assert.Equal(TextLibrary.showText("tX_childSleeping", "Sari"), Sentence);
    }

    [Fact]
    public void The_worst_report_costs_the_day_and_is_saved()
    {
        Grow(100);
        Open(House, 7);
        // Lowered only after the scene is open, so the running game has to notice it by itself.
        GameData.CHILD_SCHOOL_SCORE = 0;
        Until(() => Popup != null);
        Assert.Equal(TextLibrary.showText("tX_childSchoolOnVeryBadScore"), Sentence);
        ClickThrough();
        Until(() => Popup == nameof(popupName.savegame));
        // The score is lifted from 0 to 20 and the clock moves from the morning to 18:00, which is
        // 1080 minutes, before the save menu is seen.
        Assert.Equal((20, 18 * 60), (GameData.CHILD_SCHOOL_SCORE, GameData.currentTime));
    }

    /// <summary>Also when the player goes in and out of houses.</summary>
    [Fact]
    public void On_a_day_out_neither_wife_nor_child_repeats_itself()
    {
        Grow(100);
        GameData.BRING_FAMILY = [1, 1];
        var said = new List<string>();
        // Seven openings with two speakers make 14 sentences, which must differ between wife and
        // child too. Each Open brings the family in again, so the memory of what was said has to
        // outlast the scene.
        for (var place = 0; place < 7; place++)
        {
            Open("outdoor_kampus", 12);
            said.AddRange([Somebody("Nabila")!.NextTalk().Texts[0], Child!.NextTalk().Texts[0]]);
        }
        Assert.Equal(14, said.Distinct().Count());
    }

    [Fact]
    public void Late_on_a_journey_the_wife_is_awake_and_wants_to_go_home()
    {
        Grow(60);
        GameData.BRING_FAMILY = [1, 1];
        Open("outdoor_kampus", 23);
        var nabila = Somebody("Nabila")!;
        // Single also proves that she has no other talk at this hour.
        Assert.Equal("......", Assert.Single(nabila.ConversationList).Texts[0]);
        nabila.Use();
        Assert.NotEqual(TextLibrary.showText("tX_wifeSleeping"), Sentence);
    }

    /// <summary>
    /// At 4 and 20 the child is in a stroller and nobody follows; at 60 both walk along. In area03,
    /// which is in town, there is neither follower nor stroller.
    /// </summary>
    [Theory]
    [InlineData(4, "outdoor_kampus", false, true)]
    [InlineData(20, "outdoor_kampus", false, true)]
    [InlineData(60, "outdoor_kampus", true, false)]
    [InlineData(60, "inside_kampus", true, false)]
    [InlineData(20, "GraduationScene", false, true)]
    [InlineData(60, "area03", false, false)]
    public void Beyond_the_town_the_family_follows_unless_there_is_a_stroller(int growth, string scene, bool follows, bool hasStroller)
    {
        Grow(growth);
        (GameData.BRING_FAMILY, GameData.GRADUATION_COMPLETE) = ([1, 1], [1, 1]);
        Open(scene, 12);
        Assert.Equal((follows, follows, follows), (GameData.WIFE_FOLLOW_STATUS, GameData.CHILD_FOLLOW_STATUS, Child != null));
        Assert.Equal(hasStroller, Somebody("baby") != null);
        // What comes next is about walking along, so the stroller and town rows end here.
        if (!follows) return;
        var ofTheJourney = TextLibrary.showText("tX_wifeFollowPlayer", NPCDataLibrary.lovecall());
        Assert.Equal(ofTheJourney, Somebody("Nabila")!.ConversationList[0].Texts[0]);
        // Until he sets out they stand beside him, where nobody hides anybody, also when he has come through a door
        Controller.restartScene();
        Host.Run(1);
        var start = Player.WorldPosition;
        // The wife stands one unit to his left and the child one to his right.
        Assert.Equal((start - Vector2.UnitX, start + Vector2.UnitX), (Somebody("Nabila")!.Position, Child!.Position));
        // Indoors she does not speak of the view
        Assert.False(Controller.isIndoor && NPCDataLibrary.Wife!.WifeJourneyDialogue.Versions
            .Any(line => TextLibrary.showText(line.TextByLanguage) == Somebody("Nabila")!.ConversationList[0].Texts[0]));
        Controller.Aim.WalkTo(start + new Vector2(-5, 3));
        Host.Run(8);
        // He must really have gone some way; otherwise the distances below would hold simply
        // because nobody moved.
        Assert.True(Vector2.Distance(start, Player.WorldPosition) > 3);
        Assert.InRange(Vector2.Distance(Somebody("Nabila")!.Position, Player.WorldPosition), 0, 2);
        // The child is measured from the wife and not from the player, so the three may walk in a
        // row.
        Assert.InRange(Vector2.Distance(Child!.Position, Somebody("Nabila")!.Position), 0, 2);
    }

    /// <summary>With a stroller she waits where the road ends.</summary>
    [Theory]
    [InlineData(60, "inside_bank", sceneName.inside_bank)]
    [InlineData(60, "bojongLima_outdoorAtas", sceneName.bojongLima_outdoorAtas)]
    [InlineData(4, "inside_bank", sceneName.outdoor_downtown)]
    [InlineData(4, "bojongLima_outdoorAtas", sceneName.bojongLima_rumahOrangtua)]
    [InlineData(4, "inside_parentHouse1", sceneName.bojongLima_rumahOrangtua)]
    [InlineData(4, "outdoor_kampus", sceneName.outdoor_kampus)]
    public void On_a_journey_the_wife_is_in_one_place_and_the_phone_knows_it(int growth, string scene, sceneName place)
    {
        Grow(growth);
        var wife = NPCDataLibrary.getCharacter(NPCAlias.Nabila)!;
        (GameData.BRING_FAMILY, wife.friendshipStatus, wife.firstMeetCutscenePlayed) = ([1, 1], 1, true);
        Open(scene, 12);
        // The enum name is compared with the scene name. At growth 4 in inside_bank the place is
        // outdoor_downtown, the names differ, and so she must be missing from the scene; where
        // they match she must be there.
        Assert.Equal((place, scene == $"{place}"), (TownRoster.PlaceOf(NPCAlias.Nabila), Somebody("Nabila") != null));
        if (Somebody("baby") is { } baby) Assert.InRange(Vector2.Distance(baby.Position, Somebody("Nabila")!.Position), 0, 2);
    }

    [Fact]
    public void Butterflies_give_way_to_dragonflies_and_those_leave_in_the_afternoon()
    {
        Open("area02", 7);
        Assert.InRange(Flying<Butterfly>(), 3, 5);
        GameData.currentTime = 12 * 60;
        // A moment of game time lets the scene react to the clock that was set by hand.
        Host.Run(0.2f);
        Assert.Equal(0, Flying<Butterfly>());
        Assert.InRange(Flying<Dragonfly>(), 3, 5);
        GameData.currentTime = 16 * 60;
        Host.Run(0.2f);
        Assert.Empty(Player.Scene.WithTag(Bugs.Tag));

        // Both kinds carry the same tag and are told apart by their component, so an empty tag
        // list above means that neither is left.
        static int Flying<T>() where T : Critter => Player.Scene.WithTag(Bugs.Tag).Count(bug => bug.Get<T>() != null);
    }
}
