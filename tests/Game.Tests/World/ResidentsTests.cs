/*
 * Loads real scenes at a chosen part of the day and checks which residents stand there and what
 * talking to them brings. In sets the clock, loads the scene and returns the names as one sorted
 * string; Meet marks a resident as known, so that a first meeting does not get in the way; Options
 * lists the choices offered in the scene now loaded. Day, marriage and date flags must be set
 * before In is called, because residents are placed by them on loading.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Who is where, and what can be done with them.</summary>
public sealed class ResidentsTests : ContentTest
{
    public ResidentsTests()
    {
        SceneBuilder.Install();
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        QuestManager.resetQuestData();
        // Marks every event from 0 up to and including intro05 as completed. Fill takes a count,
        // hence the plus one.
        Array.Fill(GameData.EVENT_COMPLETED, 1, 0, (int)cutsceneTitleEnum.intro05 + 1);
        QuestManager.hasBroughtBread = true;
    }

    [Fact]
    public void Everybody_keeps_to_his_week()
    {
        // Equal demands exactly these four, sorted by name; the two checks below ask only for one
        // name within the string.
        Assert.Equal("KakekSen PakSoleh PakTatang Tio", In("area01", dayPart.morning));
        Assert.DoesNotContain("PakSoleh", In("area01", dayPart.day));
        Assert.Contains("PakSoleh", In("area03", dayPart.day));
    }

    [Fact]
    public void A_girl_is_met_for_the_first_time_where_she_works()
    {
        // On this evening her week leads her through the streets
        Assert.DoesNotContain("Sarah", In("area03", dayPart.night));
        Assert.Contains("Sarah", In("inside_omegamart", dayPart.morning));
        // Three seconds give the first meeting's scene time to open.
        Host.Run(3);
        Assert.IsType<CGScenePopup>(gameBase.instance!.PopUpObject);
        // Emptied so that anything queued after the next visit must come from that visit. Now that
        // Sarah has been met, her week may lead her to area03 and nothing more is queued.
        GameData.popupQueue.Clear();
        Assert.Contains("Sarah", In("area03", dayPart.night));
        Assert.Empty(GameData.popupQueue);
    }

    [Fact]
    public void A_wife_lives_at_home_and_not_by_her_old_week()
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Sarah);
        Meet(NPCAlias.Sarah);
        Assert.DoesNotContain("Sarah", In("inside_omegamart", dayPart.morning));
        // Equal and not Contains: nobody else is in the house.
        Assert.Equal("Sarah", In("inside_rumah", dayPart.morning));
        // Upstairs is her business, when there is one
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE) = (true, 0);
        // An empty string means that no resident is in the scene, so she has gone upstairs and not
        // been doubled.
        Assert.Equal("", In("inside_rumah", dayPart.day));
        Assert.Equal("Sarah", In("inside_rumah_secondFloor", dayPart.day));
    }

    /// <summary>
    /// firstDateCompleted decides which of the two date scenes follows the greeting.
    /// </summary>
    [Theory, InlineData(false, "FirstDate_Nabila"), InlineData(true, "AnotherDate_Nabila")]
    public void Whoever_was_asked_out_waits_in_the_park_on_Sunday(bool hasBeenOut, string date)
    {
        var nabila = Meet(NPCAlias.Nabila);
        (nabila.scheduledForDating, nabila.firstDateCompleted) = (true, hasBeenOut);
        GameData.DAY = (int)dayEnum.Sunday;
        Assert.Contains("Nabila", In("area04", dayPart.morning));
        gameBase.instance!.interactWithNPC(nabila);
        var talk = Assert.IsAssignableFrom<DialogueSystem>(gameBase.instance.PopUpObject);
        Assert.Equal(TextLibrary.showText(nabila.dateMeeting.TextByLanguage), talk.currentSentence);
        talk.EndDialogue();
        // The date's scene opens only after the greeting has ended, so a moment of game time has
        // to pass.
        Host.Run(0.2f);
        talk = Assert.IsType<CGScenePopup>(gameBase.instance.PopUpObject);
        Assert.Equal(CGScenePopup.TextOf(CGSceneLibrary.GetCGScenebyFileName(date)!.cutsceneDialogues[0]), talk.currentSentence);
    }

    [Fact]
    public void Every_date_waits_where_the_player_can_walk_up_to_her()
    {
        GameData.DAY = (int)dayEnum.Sunday;
        var waiting = NPCDataLibrary.NPCDataList.Where(DataLoader.isBachelorette).Select(resident => resident.alias).ToHashSet();
        // Added by hand, so that Imas is checked whatever isBachelorette says of her.
        waiting.Add(NPCAlias.Imas);
        foreach (var partner in waiting) Meet(partner).scheduledForDating = true;
        foreach (var scene in (string[])["area04", "area05", "inside_hotelRusak"])
        {
            // The hotel is visited in the afternoon, the two areas in the morning.
            In(scene, scene == "inside_hotelRusak" ? dayPart.afternoon : dayPart.morning);
            var stage = App.Scenes.Current!;
            // A partner is crossed off once she is in the scene and the ground under her is not
            // blocked. Whoever is left at the end was found in none of the three places.
            waiting.RemoveWhere(partner => stage.Find($"/characters/{partner}") is { } her && !stage.Paths!.IsBlocked(her.WorldPosition));
        }
        Assert.Empty(waiting);
    }

    [Fact]
    public void What_was_asked_for_is_handed_in_before_anything_else_is_offered()
    {
        var tio = Meet(NPCAlias.Tio);
        In("area01", dayPart.morning);
        QuestManager.AvailableDailyQuest.Add(new() { owner = (int)NPCAlias.Tio, id = "offer" });
        var errand = new Quest { owner = (int)NPCAlias.Tio, id = "errand", requirement = [new(50), new(20)] };
        QuestManager.takenDailyQuest.Add(errand);
        GameData.money = 60;

        // Each payment is held against the purse by itself: 60 covers the 50 and also the 20,
        // though not both together.
        Assert.Equal(["conversationAspect", "giveQuestAspect", "giveMoneyAspect 50", "giveMoneyAspect 20", "reminderAspect"], Options(tio));
        errand.requirement[0].money.hasPayed = true;
        GameData.money = 10;
        // The 50 is paid and no longer offered, and the 20 is more than the 10 that are left, so
        // no payment remains.
        Assert.Equal(["conversationAspect", "giveQuestAspect", "reminderAspect"], Options(tio));

        errand.requirement[1].money.hasPayed = true;
        // With both sums paid, talking to Tio is enough to finish the errand.
        gameBase.instance!.interactWithNPC(tio);
        Assert.True(errand.isDone);
    }

    [Fact]
    public void Bu_Noer_says_hello_before_she_speaks_of_her_fridge()
    {
        In("inside_warung", dayPart.morning);
        var noer = NPCDataLibrary.getCharacter(NPCAlias.BuNoer)!;
        gameBase.instance!.interactWithNPC(noer);
        Assert.IsType<DialogueSystem>(gameBase.instance.PopUpObject);
        // The fridge comes up only after the greeting is closed and the game has run on a little.
        gameBase.instance._popupmanager.CloseCurrentPopup(true);
        Host.Run(0.1f);
        Assert.IsAssignableFrom<QuestTalk>(gameBase.instance.PopUpObject);
    }

    private static NPCData Meet(NPCAlias alias)
    {
        var resident = NPCDataLibrary.getCharacter(alias)!;
        (resident.firstMeetCutscenePlayed, resident.friendshipStatus, resident.relationshipXp) = (true, 1, 1);
        return resident;
    }

    private static IEnumerable<string> Options(NPCData resident)
    {
        // Works only while the resident stands in the loaded scene, so In has to come first.
        var interaction = App.Scenes.Current!.Find($"/characters/{resident.alias}")!.Get<NPCInteraction>()!;
        return ResidentOptions.Of(resident, interaction, gameBase.instance!)
            .Select(option => option.Aspect is giveMoneyAspect money
                ? $"giveMoneyAspect {money.moneyAmount}"
                : option.Aspect.GetType().Name);
    }

    /// <summary>The residents of a scene, by name.</summary>
    private string In(string scene, dayPart part)
    {
        // Hours times 60 give the clock's minutes, so morning is 480. Any part not named here,
        // such as night, becomes 19 o'clock, or 1140.
        GameData.currentTime = part switch { dayPart.morning => 8, dayPart.day => 12, dayPart.afternoon => 16, _ => 19 } * 60;
        App.Scenes.Load(scene);
        Host.Run(0.1f);
        return string.Join(' ', App.Scenes.Current!.WithTag("NPC").Select(resident => resident.Name).Order());
    }
}
