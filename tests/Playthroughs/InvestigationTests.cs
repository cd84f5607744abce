/*
 * Plays the hidden-object searches with a simulated player and checks how they end, how they are
 * left and resumed, what a hint costs and how clues are refused. Most tests go through Enter,
 * which loads the scene of a search directly and returns a Detective to act in it; the others come
 * to it by a spot in the village or by the story. Game asks for the current HO_Manager at each
 * use, so it needs a loaded search. Dispose makes a test fail when its player has collected
 * errors.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;
using static CoreGame.HiddenObjectName;

namespace Tirovan.Tests;

/// <summary>The six searches, by mouse and by keys.</summary>
public sealed class InvestigationTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each case, so each begins with its own player.
    /// </summary>
    private readonly Player player = Habits.AfterTheOpening();

    private static HO_Manager Game => HO_Manager.Instance!;
    /// <summary>
    /// Null unless the open popup is a dialogue, so a comparison with a text also proves that a
    /// dialogue is showing.
    /// </summary>
    private static string? Said => (Habits.Popup as DialogueSystem)?.currentSentence;

    public void Dispose()
    {
        // The player is disposed before the assertion, which may throw and would otherwise leave
        // him running.
        player.Dispose();
        Assert.Empty(player.Errors);
    }

    [Theory]
    [InlineData(Area01, ItemEnum.SidikJari_questOnly)]
    [InlineData(RumahPlayer, ItemEnum.nameTagGedung_questOnly)]
    [InlineData(GedungTerbengkalai, ItemEnum.memoryCard_questOnly, ItemEnum.invoiceKabin_questOnly)]
    [InlineData(KabinTengahHutan)]
    [InlineData(HolidayHouse)]
    [InlineData(Area01Brankas, ItemEnum.MapWarisanMbahSen_questonly)]
    public void Random_tries_and_then_the_hints_lead_to_the_end(HiddenObjectName search, params ItemEnum[] evidence)
    {
        // Seed 0 makes no random try and leaves everything to the hints, with the mouse. Seeds 1,
        // 2 and 3 allow up to 12, 24 and 36 tries, the odd ones by keys. Fixed seeds repeat the
        // same choices in each run.
        for (var seed = 0; seed < 4; seed++)
        {
            var (chance, detective) = (new Random(seed), Enter(search, byKeys: seed % 2 == 1));
            // Kept in a local, so that the loop and the assertion ask the same search although
            // success leads on to another scene.
            var game = Game;
            for (var tries = 0; tries < seed * 12 && !game.Packet.isSucces; tries++) TryAnything(detective, chance);
            if (!game.Packet.isSucces) detective.Solve();
            Assert.True(game.Packet.isSucces);
            // This is checked in each of the four rounds, so a repeated search must not pile up a
            // second piece. A search without listed evidence passes here, as the list is empty.
            Assert.All(evidence, item => Assert.Equal(1, itemLibrary.getTotalItemCount(item)));
            player.Until(() => player.Scene.Name == nameof(sceneName.breakScene), "the intermission", 5);
        }
    }

    [Fact]
    public void A_spot_leads_into_the_search_and_back_to_where_he_stood_and_a_full_bag_loses_nothing()
    {
        var (he, detective) = (new Habits(player), new Detective(player));
        // Occupies the first BACKPACK_SLOT slots, so the print has to turn up in INVENTORY_ITEM,
        // where it is counted after the search.
        Array.Fill(GameData.Backpack, new((int)ItemEnum.Paku, 0), 0, GameData.BACKPACK_SLOT);
        QuestManager.takenCommonQuest.Add(new() { questType = CommonQuestType.BaskoroQuest2 });
        he.GoTo(nameof(sceneName.area01));
        detective.Begin("gudangKosong");
        // Read before the search is solved. The same position, give or take 0.5, is expected of
        // the player object in the village afterwards.
        var place = Game.Player!.Entity.WorldPosition;
        Assert.InRange(place.X, 22, 25);
        detective.Solve();
        player.Until(() => player.IsFreeIn(nameof(sceneName.area01)), "the village", 20);
        Assert.InRange(Vector2.Distance(place, gameBase.instance!.playerObject!.WorldPosition), 0, 0.5f);
        Assert.Equal(1, GameData.INVENTORY_ITEM[(int)ItemEnum.SidikJari_questOnly]);

        // Once the inspector has the print, nothing calls him back here
        GameData.INVENTORY_ITEM[(int)ItemEnum.SidikJari_questOnly]--;
        // Together with the lowered count this stands for handing the print over, without playing
        // that scene.
        QuestManager.GetCommonQuest(CommonQuestType.BaskoroQuest2)!.reqItemsAmount[ItemEnum.SidikJari_questOnly] = 1;
        // He goes home first so that he enters the village anew, with the print already handed
        // over.
        he.GoTo(gameBase.HomeScene);
        he.GoTo(nameof(sceneName.area01));
        Assert.False(player.Scene.Find("/objects/gudangKosong/hiddenObject")!.Active);
    }

    [Theory]
    [InlineData(GedungTerbengkalai), InlineData(KabinTengahHutan), InlineData(HolidayHouse)]
    public void A_search_of_the_story_can_be_left_and_taken_up_again(HiddenObjectName search)
    {
        var story = StorySearch.Of(search)!;
        // The step starts at 1, so the 0 expected after giving up shows that leaving reopened it.
        // Solving must then bring it back to 1.
        GameData.EVENT_COMPLETED[(int)story.Before] = GameData.EVENT_COMPLETED[(int)story.After] = story.Steps[story.Step] = 1;
        var detective = Enter(search);
        detective.GiveUp();
        player.Until(() => player.IsFreeIn($"{story.BackToScene}"), "the way back", 20);
        Assert.Equal((true, 0), (story.IsOpen, story.Steps[story.Step]));
        detective.Begin("lanjutSelidik");
        detective.Solve();
        // The pattern is also false while there is no instance, which lets the wait run across the
        // change of scene.
        player.Until(() => gameBase.instance is { cutSceneIsRunning: true }, story.Cutscene, 20);
        Assert.Equal((false, 1), (story.IsOpen, story.Steps[story.Step]));
    }

    [Fact]
    public void A_game_saved_before_a_search_begins_with_its_scene_and_a_search_that_was_left_does_not_begin_by_itself()
    {
        var (he, detective, story) = (new Habits(player), new Detective(player), StorySearch.Of(GedungTerbengkalai)!);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, GameData.money) = (1, (int)NPCAlias.Nabila, 3, 9000);
        Array.Fill(GameData.JULIA_HEARTQUESTSTATUS, 1);
        // Completes the steps before the search and leaves its own open: with story.Step at 3, the
        // entries 0, 1 and 2 become 1.
        Array.Fill(story.Steps, 1, 0, story.Step);
        // The count is the distance between the two events, so First is marked and Before is not.
        // Before is the scene that has to begin by itself.
        Array.Fill(GameData.EVENT_COMPLETED, 1, (int)story.First, story.Before - story.First);
        (Chain.Mark(cutsceneTitleEnum.KakekSenDieEvent) + Chain.Mark(cutsceneTitleEnum.JuliaHeartEvent5))();
        BaskorosArrest.CheckBaskoroArrestedQuest(CommonQuestType.BaskoroQuest6);
        player.Wait(0.5f);
        he.Press("save");
        player.SaveInFirstSlot();
        player.Until(() => CutsceneManager.instance?.Playing == "PovDidi2", "the scene after saving", 30);
        // The scene is expected twice, right after saving and again from the loaded game, so the
        // save must not count it as seen.
        player.Restart();
        player.Until(() => CutsceneManager.instance?.Playing == "PovDidi2", "the scene after loading", 30);

        detective.Arrive();
        detective.GiveUp();
        he.ReadOn();
        he.Sleep();
        var thought = TextLibrary.showText("tX_searchUnfinished", TextDisplayHelper.DisplaySceneName($"{story.BackToScene}"));
        // Reads only until the reminder is on the screen, so its exact text is checked before it
        // is read away.
        he.ReadOn(() => Said == thought);
        he.ReadOn();
        Assert.DoesNotContain(nameof(popupName.SaveConfirm), he.Read);
        Assert.Equal(gameBase.HomeScene, player.Scene.Name);
    }

    /// <summary>
    /// With 9 coupons the hint is refused and all 9 stay, with 10 it is given and none is left, and
    /// in Area01 it is given without coupons.
    /// </summary>
    [Theory]
    [InlineData(RumahPlayer, 9, 9, false), InlineData(RumahPlayer, 10, 0, true), InlineData(Area01, 0, 0, true)]
    public void A_hint_is_paid_for_once(HiddenObjectName search, int coupons, int left, bool isGiven)
    {
        var detective = Enter(search);
        GameData.coupon = coupons;
        // The second press comes without a check in between, so the expected values describe the
        // state after both.
        for (var presses = 0; presses < 2; presses++)
        {
            player.Tap("hint");
            detective.Arrive();
        }
        Assert.Equal((left, isGiven), (GameData.coupon, Game.Hint.HintIsRunning));
    }

    [Fact]
    public void A_wrong_clue_is_refused_in_words_of_its_own_and_stays_on_the_belt()
    {
        Enter(KabinTengahHutan).Search(Game.Thing("woodpile"));
        // The clue is dropped on the thing directly, without the detective. The short wait
        // afterwards gives the dialogue time to open.
        Game.Thing("door").DropItem(HO_ItemID.Linggis);
        player.Wait(0.1f);
        Assert.Equal(TextLibrary.showText("tX_searchCabinDoorCrowbar"), Said);
        Game.Thing("pot").DropItem(HO_ItemID.Linggis);
        player.Wait(0.1f);
        Assert.Contains("Crowbar", Said);
        // Exactly one crowbar must be left after two refusals, neither used up nor doubled.
        Assert.Equal([HO_ItemID.Linggis], Game.Backpack);
    }

    [Fact]
    public void The_right_key_lies_in_the_last_hole_whichever_that_is()
    {
        var detective = Enter(HolidayHouse);
        detective.Search(Game.Thing("boat"));
        detective.Search(Game.Thing("deckChair"));
        foreach (var mound in (string[])["eastMound", "westMound", "middleMound"]) detective.Use(HO_ItemID.SekopTaman, Game.Thing(mound));
        // Skips the two entries that come before the keys. The keys must follow in the order of
        // digging, so the third hole gives KunciMailbox, here the middle one.
        Assert.Equal([HO_ItemID.KunciNonMailbox1, HO_ItemID.KunciNonMailbox2, HO_ItemID.KunciMailbox], Game.Backpack.Skip(2));
    }

    private Detective Enter(HiddenObjectName search, bool byKeys = false)
    {
        // The old scene is remembered before loading, because the change is awaited by comparing
        // scene objects.
        var (before, detective) = (player.Scene, new Detective(player, byKeys));
        GameData.minigameData = null;
        App.Scenes.Load(HO_Manager.SceneOf(search));
        player.Until(() => player.Scene != before, $"{search}", 5);
        detective.Arrive();
        return detective;
    }

    /// <summary>
    /// Makes one random move. A pending hint is asked for first, and only then are the active
    /// things and the belt listed.
    /// </summary>
    private void TryAnything(Detective detective, Random chance)
    {
        if (Game.WaitsForHint) detective.AskForHint();
        // The belt is copied, so shuffling it does not reorder the game's own backpack.
        var (things, belt) = (player.Scene.All<HO_Interactive>().Where(thing => thing.IsActive).ToArray(), Game.Backpack.ToArray());
        var thing = things[chance.Next(things.Length)];
        chance.Shuffle(belt);
        // The belt limits the choice: empty gives only 0, one clue gives 0 or 1, and two or more
        // give 0 to 2. So belt[0] and belt[1] are read only when they exist.
        switch (chance.Next(Math.Min(belt.Length + 1, 3)))
        {
            case 0: detective.Search(thing); break;
            case 1: detective.Use(belt[0], thing); break;
            default: detective.Combine(belt[0], belt[1]); break;
        }
    }
}
