/*
 * Checks the search for litter: what can be searched, how much is found, and what a search does to
 * the glove, the day's places and luck. The constructor gives the player the glove ability and
 * fills the places, all in the static GameData that scenes read when they open. Some tests
 * therefore change GameData first and open the scene afterwards. The tests of amounts skip the
 * scene and ask Finds directly.
 */
using System.Numerics;
using CoreGame;

namespace Tirovan.Tests.Activities;

public sealed class ScavengingTests : SceneTest
{
    private const string Bags = "/objects/sampah_area01_01", Boxes = "/objects/sampah_area01_02";

    public ScavengingTests()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.scavengingGlove] = 1;
        GameData.activeGarbagePlaces = [.. GameData.garbagePlaces.Select(_ => true)];
        // Place 1 starts out empty, so its mound must stay hidden even from a pet.
        GameData.activePetTreasurePlaces = [.. GameData.petTreasurePlaces.Select((_, i) => i != 1)];
    }

    [Fact]
    public void Without_the_glove_nothing_glitters_and_loose_litter_is_not_there()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.scavengingGlove] = 0;
        Open("area01");
        Assert.DoesNotContain(scavengingManager.instance!.Spots, spot => spot.Glitters);
        Assert.False(Find<garbage>(Boxes).Entity.Active);
        Find<garbage>(Bags).Use();
        Assert.Equal("conversation", Popup);
        // A refused search must not use up the place for the day.
        Assert.True(GameData.activeGarbagePlaces[0]);
    }

    /// <summary>
    /// The reach includes its limit: 1.5 is near enough and 1.51 is not.
    /// </summary>
    [Theory, InlineData(1.5f, true), InlineData(1.51f, false)]
    public void A_heap_is_searched_from_nearby(float distance, bool reached)
    {
        Open("area01");
        Put(Find<garbage>(Bags).Position + new Vector2(distance, 0));
        Assert.Equal(reached, Find<garbage>(Bags).testInteraction());
    }

    [Theory, InlineData(Bags, true), InlineData(Boxes, false)]
    public void A_heap_gives_once_a_day_and_the_find_is_safe_at_once(string heap, bool stays)
    {
        Open("area01");
        var before = itemLibrary.countBackpackItem();
        Find<garbage>(heap).Use();
        // The thing is already in the backpack while the reward window is still open, so nothing
        // is lost if that window is cut off.
        Assert.Equal(("scavengingReward", before + 1), (Popup, itemLibrary.countBackpackItem()));
        // Opening the scene again shows what was remembered: neither heap glitters, the first
        // still stands and the second is gone.
        Open("area01");
        Assert.Equal((false, stays), (Find<garbage>(heap).Glitters, Find<garbage>(heap).Entity.Active));
    }

    [Fact]
    public void Mounds_show_only_to_a_pet_and_are_dug_once()
    {
        Open("area01");
        var manager = scavengingManager.instance!;
        Assert.DoesNotContain(manager.Mounds, mound => mound.isEnabled);
        GameData.currentWalkPetAlias = petAlias.horse01;
        manager.Mounds[2].enableSpot(2);
        manager.Mounds[2].DigUp();
        manager.activateSceneGarbages();
        // Mounds 0 and 3 appear for the horse. Mound 1 was empty from the start and mound 2 has
        // just been dug up, so neither comes back.
        Assert.Equal([true, false, false, true], manager.Mounds.Select(mound => mound.isEnabled));
    }

    [Theory, InlineData(0, 0, 1, 1), InlineData(1, 1, 3, 3), InlineData(2, 1, 1, 2), InlineData(1, 0, 1, 1), InlineData(7, 1, 1, 1)]
    public void The_glove_decides_how_much_is_found_and_is_put_away_when_worn_out(int glove, int uses, int least, int most)
    {
        // The amount is drawn by chance, so thirty searches are made to meet both the least and
        // the most. The glove is put on afresh for each, because a search with one use left takes
        // it off.
        var counts = Enumerable.Range(0, 30).Select(_ =>
        {
            (GameData.currentGlove, GameData.gloveData) = (glove, [0, uses, uses]);
            var count = new Finds("area01").generateItem().Count;
            // Glove 7 has no entry in gloveData, so its uses are read as 0; it finds one thing, as
            // bare hands do.
            Assert.Equal((0, 0), (GameData.currentGlove, GameData.gloveData.ElementAtOrDefault(glove)));
            return count;
        }).ToArray();
        Assert.Equal((least, most), (counts.Min(), counts.Max()));
    }

    [Theory, InlineData("area05", 1), InlineData("area02", 0)]
    public void A_lost_thing_turns_up_where_it_was_lost_and_never_twice_in_a_heap(string scene, int most)
    {
        QuestManager.takenSecondDateQuest.Add(
            new() { owner = (int)NPCAlias.BuNoer, linkName = "Tasya", ItemToGet = [ItemEnum.CincinNikah] });
        (GameData.currentGlove, GameData.gloveData) = (1, [0, 100, 0]);
        // The greatest count in a hundred heaps shows both rules at once: 1 means it was found but
        // never doubled, 0 that it never came.
        Assert.Equal(most, Enumerable.Range(0, 100)
            .Max(_ => new Finds(scene).generateItem().Count(item => item.libraryIndex == (int)ItemEnum.CincinNikah)));
    }

    /// <summary>
    /// Luck stops at 30 a day and at 500 in all: from 27 today only 3 more count, and from 499 only
    /// 1, though twenty rewards are closed.
    /// </summary>
    [Theory, InlineData(0, 27, 3), InlineData(499, 0, 1), InlineData(0, 30, 0)]
    public void Searching_makes_lucky_up_to_a_point(int experience, int today, int gained)
    {
        Open("area01");
        (GameData.LUCK_XP, GameData.lukGainToday) = (experience, today);
        for (var i = 0; i < 20; i++)
        {
            Controller.InstantiatePopup(popupName.scavengingReward);
            Controller.PopUpObject!.closeMenu();
        }
        Assert.Equal((experience + gained, today + gained), (GameData.LUCK_XP, GameData.lukGainToday));
    }

    [Fact]
    public void A_double_click_passes_one_find()
    {
        (GameData.currentGlove, GameData.gloveData) = (1, [0, 1, 0]);
        Open("area01");
        Find<garbage>(Bags).Use();
        var ok = Controller.PopUpObject!.Tree().OfType<PushButton>().First(button => button.Text == "OK");
        // One search with glove 1 gives three finds, shown one after another in the same window.
        // If the second press counted too, the window would be gone before the third find and the
        // check of Popup would fail.
        for (var find = 0; find < 3; find++)
        {
            Host.Run(0.4f);
            Assert.Equal("scavengingReward", Popup);
            ok.Press();
            ok.Press();
        }
        Assert.Null(Popup);
    }
}
