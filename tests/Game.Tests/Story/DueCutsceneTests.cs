/*
 * Checks when CutsceneManager finds a cutscene due and what its start leaves behind. Progress is
 * kept in GameData.EVENT_COMPLETED, indexed by the cutscene's enum value, and the tests set or
 * read it there.
 */
using CoreGame;

namespace Tirovan.Tests;

public sealed class DueCutsceneTests : StoryStage
{
    [Fact]
    public void The_town_introduces_itself_once_and_the_bag_holds_what_the_story_needs()
    {
        Assert.True(CutsceneManager.checkIntroCutscene());
        Assert.Equal("intro02", CutsceneManager.instance!.Playing);
        Assert.True(itemLibrary.checkBackpackItem(ItemEnum.Kalung));
        CutsceneManager.instance.forceQuit();

        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.intro02] = 1;
        Assert.False(CutsceneManager.checkIntroCutscene());
        GameData.CURRENT_WEEK = 2;
        Assert.True(CutsceneManager.checkIntroCutscene());
        Assert.Equal(("petIntro", true), (CutsceneManager.instance.Playing, GameData.petUnlocked));
    }

    [Theory]
    [InlineData(1, 1, dayPart.day, true)]
    [InlineData(0, 1, dayPart.day, false)]
    [InlineData(1, 0, dayPart.day, false)]
    [InlineData(1, 1, dayPart.night, false)]
    public void A_friends_story_waits_for_hearts_and_the_hour_and_counts_as_seen_once_it_has_begun(
        int met, int hearts, dayPart hour, bool isDue)
    {
        var tatang = NPCDataLibrary.getCharacter(NPCAlias.PakTatang)!;
        (tatang.friendshipStatus, tatang.relationshipLevel, GameData.daypart) = (met, hearts, hour);
        // A reference into the array, so the checks below read the present value and not a copy
        // taken now.
        ref var seen = ref GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.PakTatangHeartEvent1];
        Stage.InstantiatePopup(popupName.generalNotice, "busy");
        Stage.tutorialIsRunning = true;
        // The story is found due even while a notice and a tutorial hold the stage. It is marked
        // as seen only after both are gone and a frame has passed, so an interrupted start doesn't
        // use it up.
        Assert.Equal(isDue, CutsceneManager.checkHeartCutscene());
        Assert.Equal(0, seen);
        Stage.tutorialIsRunning = false;
        Stage._popupmanager.CloseCurrentPopup(true);
        Host.Frame();
        Assert.Equal(isDue ? 1 : 0, seen);
    }
}
