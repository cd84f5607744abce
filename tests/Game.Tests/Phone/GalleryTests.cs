/*
 * Checks the gallery of illustrated scenes, from deciding which are unlocked to leafing through
 * them. CGsceneCorrection.Initialize derives the seen entries in GameData.CGDATA from the marriage
 * and the completed events, so these must be set before it is called. The other tests open
 * GalleryMenu or go through Album.All, and check which memories exist, can be opened and react to
 * keys.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Phone;

public sealed class GalleryTests : PhoneTest
{
    /// <summary>
    /// Names come in the order of the enum's values, so the expected strings have to keep that
    /// order as well.
    /// </summary>
    private static string Unlocked => string.Join(' ', Enum.GetValues<CGenum>().Where(entry => GameData.CGDATA[(int)entry] == 1));

    /// <summary>
    /// One late event with a marriage also unlocks the earlier scenes with the wife. The same
    /// AsihStories2 gives the married picture or the other one, depending on whether he has a wife.
    /// </summary>
    [Theory]
    [InlineData(NPCAlias.Isma, cutsceneTitleEnum.Romance02_Isma,
        "firstDateIsma marriedIsma haveBabyIsma marriedRomanceIsma marriedRomance2Isma")]
    [InlineData(NPCAlias.Asih, cutsceneTitleEnum.AsihStories2, "firstDateAsih marriedAsih AsihStories2Married")]
    [InlineData(NPCAlias.none, cutsceneTitleEnum.AsihStories2, "AsihStories2NotMarried")]
    [InlineData(NPCAlias.none, cutsceneTitleEnum.HoneyMoon_Milah, "Honeymoon_Milah")]
    [InlineData(NPCAlias.none, cutsceneTitleEnum.BrandonArrested6, "BrandonArrested_BertemuOrtuAsli01 BrandonArrested_BertemuOrtuAsli02")]
    public void The_story_tells_what_was_seen(NPCAlias wife, cutsceneTitleEnum seen, string expected)
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.EVENT_COMPLETED[(int)seen]) = (wife == NPCAlias.none ? 0 : 1, (int)wife, 1);
        CGsceneCorrection.Initialize();
        Assert.Equal(expected, Unlocked);
    }

    [Fact]
    public void Heart_events_ahead_of_the_friendship_are_still_to_come()
    {
        var sarah = NPCDataLibrary.getCharacter(NPCAlias.Sarah)!;
        sarah.relationshipLevel = 1;
        // Marks all her cutscenes as seen although the friendship is only at level 1. Initialize
        // must take back those ahead of it, so just the first heart event and SecondDateSarah
        // remain.
        foreach (var title in sarah.cutscenes) GameData.EVENT_COMPLETED[(int)title] = 1;

        CGsceneCorrection.Initialize();

        Assert.Equal("HeartEvent1_Sarah", Unlocked);
        Assert.Equal([cutsceneTitleEnum.SarahHeartEvent1, cutsceneTitleEnum.SecondDateSarah],
            sarah.cutscenes.Where(title => GameData.EVENT_COMPLETED[(int)title] == 1));
    }

    /// <summary>Of several dates at the same place, the first one is kept.</summary>
    [Fact]
    public void Every_illustrated_scene_has_its_place()
    {
        Array.Fill(GameData.CGDATA, 1);
        var kept = Album.All.SelectMany(album => album.Memories).Select(memory => memory.Scene).ToArray();
        Assert.Equal(kept.Length, kept.Distinct().Count());
        // Every scene without a place in an album is a fault, except further dates, whose names
        // begin with AnotherDate_.
        Faults.None(CGSceneLibrary.instance.ReferenceCGSceneList.Except(kept).Select(scene => scene.name)
            .Where(name => !name.StartsWith("AnotherDate_", StringComparison.Ordinal)));
    }

    /// <summary>Memories are kept for the next game, in which she is a neighbour again.</summary>
    [Fact]
    public void Whoever_was_his_wife_stays_in_the_pictures()
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (0, -1);
        // There is no wife now, so the entry marriedIsma is all that tells who she was.
        GameData.CGDATA[(int)CGenum.marriedIsma] = GameData.CGDATA[(int)CGenum.metParents] = 1;
        var gallery = Open<GalleryMenu>(popupName.hapeGallery);
        var memory = Album.All.SelectMany(album => album.Memories).First(memory => memory.Entry == CGenum.metParents);
        var view = gallery.Add(new MemoryView(memory));
        // Leads on to the picture with the wife, whose portrait must take the look of Isma.
        Press(Key.Right);
        Assert.Contains(view.Tree().OfType<PortraitView>(), person => person is { Name: "Wife", Look: "Isma" });
    }

    [Fact]
    public void A_developer_can_see_everything()
    {
        GalleryMenu.UnlockAllGallerys = true;
        Open<GalleryMenu>(popupName.hapeGallery);
        // The switch is static, so it is turned off before the assertions. The memories must stay
        // seen afterwards, which shows that it is needed only while the gallery opens.
        GalleryMenu.UnlockAllGallerys = false;
        Assert.All(Album.All.SelectMany(album => album.Memories), memory => Assert.True(memory.IsSeen));
    }

    [Fact]
    public void Only_what_was_seen_opens_and_keys_leaf_through_it()
    {
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        (isma.friendshipStatus, isma.firstMeetCutscenePlayed) = (1, true);
        var gallery = Open<GalleryMenu>(popupName.hapeGallery);
        // People the player hasn't met may not even be listed. Isma has been, and her first
        // meeting gives the only photo with a picture.
        Assert.DoesNotContain(gallery.Tree(), widget => widget.Name is "Joko" or "Asih" or "Imas");
        Assert.Single(gallery.Tree().OfType<Image>(), image => image is { Name: "photo", Picture: not null });
        // A memory that hasn't been seen is in the list, but a tap on it opens nothing.
        Tap("HeartEvent1_Isma");
        Assert.Empty(gallery.Tree().OfType<MemoryView>());

        Tap("firstMeetIsma");
        Assert.Contains("First meeting  1/5", Seen);
        // After a tap, the first key only chooses: the way on
        Press(Key.Enter);
        // The first Enter only moved the choice to the way on, and this one presses it, from 1/5
        // to 2/5.
        Press(Key.Enter);
        Assert.Contains("First meeting  2/5", Seen);
        Press(Key.Left);
        // From 2/5 the first Left goes to 1/5 and the second wraps round to 5/5.
        Press(Key.Left);
        Assert.Contains("First meeting  5/5", Seen);
        Press(Key.Escape);

        Assert.Empty(gallery.Tree().OfType<MemoryView>());
        // Escape closes just the opened memory and leaves the gallery below it alive.
        Assert.True(gallery.IsAlive);
    }
}
