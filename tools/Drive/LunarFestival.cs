/*
 * Plays a chain of festival quests in the running game, from a promise to an old lady to the way
 * home with envelopes. `Steps` lists the actions in the order in which the quests follow each
 * other, and `Whole` runs them all in one go. The actions pass nothing on directly: a later one
 * relies on the quests, the clothes and often the scene that an earlier one left. Checks go
 * through `he.Expect`, which throws when the story has not moved as it should.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Plays one Lunar New Year, from the old lady on the square to the red envelopes.
/// The player gives himself what he is asked for.</summary>
public sealed class LunarFestival(Player player, Habits he)
{
    private const string Square = nameof(sceneName.area05), Stage = nameof(sceneName.Minigame_Lunar);
    private const string OldLady = "nenektuaimlek", Lion = "lunar_barongsaiimlek";
    private readonly Visits visits = new(player, he);
    private readonly Wardrobe wardrobe = new(player, he);

    public Action[] Steps =>
    [
        PromiseTheFestival,
        () => Help(NPCAlias.PakTatang, CommonQuestType.LunarQuest01), () => Help(NPCAlias.Tio, CommonQuestType.LunarQuest02),
        () => Help(NPCAlias.BuTuti, CommonQuestType.LunarQuest03), () => Help(NPCAlias.PakSoleh, CommonQuestType.LunarQuest04),
        ShowTheOldLady, MeetTheLion, () => Help(NPCAlias.MpokLela, CommonQuestType.LunarQuest05), BeSentAway, Dance, JoinTheTables, GoHome,
    ];

    /// <summary>Plays all steps. The player ends at home, late in the evening.</summary>
    public void Whole()
    {
        foreach (var step in Steps) step();
    }

    /// <summary>
    /// The first quest must already be taken when this begins. The talk itself has to bring the
    /// player home, as nothing here walks him there.
    /// </summary>
    private void PromiseTheFestival()
    {
        Expect(GuidanceQuestType.Lunar2025NewYear01);
        TalkTo(OldLady, Square);
        he.Expect(player.Scene.Name == gameBase.HomeScene, "a long think at home");
        Expect(GuidanceQuestType.Lunar2025NewYear02);
    }

    private void Help(NPCAlias resident, CommonQuestType errand)
    {
        visits.GetToKnow(resident);
        visits.Find(resident);
        he.Use($"{resident}");
        visits.Choose(button => button.Name == TextLibrary.showText("tX_LunarEvent"));
        he.ReadOn();
        // The quest is kept in a variable, as it should no longer be among the taken ones after
        // the last gift.
        var quest = QuestManager.GetCommonQuest(errand) ?? throw new CannotException($"{resident} asks for nothing");
        // Things are given one at a time: two of one kind and one of another make three rounds,
        // each beginning with a search for the resident.
        foreach (var (thing, count) in quest.reqItemsAmountTarget)
            for (var i = 0; i < count; i++)
            {
                visits.Find(resident);
                visits.Give(thing, $"{resident}");
            }
        he.Expect(!Chain.Taken(errand), $"the end of {errand}");
    }

    private void ShowTheOldLady()
    {
        TalkTo(OldLady, nameof(sceneName.area01));
        Expect(GuidanceQuestType.Lunar2025NewYear03);
    }

    private void MeetTheLion()
    {
        TalkTo(Lion, Square);
        Expect(GuidanceQuestType.Lunar2025NewYear04);
    }

    /// <summary>
    /// The same quest is expected before and after the talk, which shows that the lion does not let
    /// the story go on while the player wears normal clothes.
    /// </summary>
    private void BeSentAway()
    {
        Expect(GuidanceQuestType.Lunar2025NewYear05);
        wardrobe.Wear(costume.normal);
        TalkTo(Lion, Square);
        Expect(GuidanceQuestType.Lunar2025NewYear05);
    }

    private void Dance()
    {
        he.Expect(GameData.OWNED_COSTUME[(int)costume.BajuLunar] == 1, "festive clothes");
        wardrobe.Wear(costume.BajuLunar);
        // `Use` looks only in the current scene, so this counts on the player still being on the
        // square after `BeSentAway`.
        he.Use(Lion);
        he.ReadOn(() => player.IsFreeIn(Stage));
        // Checked before the dance, so that the same cutscene being seen afterwards can only come
        // from this visit to the stage.
        he.Expect(!Chain.Seen(cutsceneTitleEnum.Lunar2025), "Oma Lien, who waits until the lion has danced");
        // A few steps of the dance are enough
        player.Wait(1);
        player.Press(nameof(Key.Enter), 0.1f);
        player.Wait(3);
        // Leaves the dance early: Escape, then yes to the question, then Enter until the stage is
        // gone.
        player.Press(nameof(Key.Escape), 0.1f);
        player.Wait(1);
        player.Tap(TextDisplayHelper.DisplayUIText(UITextDisplay.YES));
        while (player.Scene.Name == Stage) player.Press(nameof(Key.Enter), 0.3f);
        he.ReadOn(() => player.IsFreeIn(Square));
        // The call above ends at the first free moment on the square. This one also reads whatever
        // opens right after it.
        he.ReadOn();
        he.Expect(StoryFacts.IsFestivalNight && Chain.Seen(cutsceneTitleEnum.Lunar2025), "a festival");
    }

    /// <summary>
    /// Starts on the square where `Dance` ended and leaves the player in the scene from which
    /// `GoHome` sets out.
    /// </summary>
    private void JoinTheTables()
    {
        he.Use("lunar_omalien");
        visits.Choose(button => button.Name == TextLibrary.showText("tX_joinEvent"));
        he.ReadOn(() => player.IsFreeIn(nameof(sceneName.ImlekScene)));
        he.Use("lunar_bunoer");
        he.ReadOn();
    }

    private void GoHome()
    {
        // Counted before leaving, so envelopes he already had do not satisfy the check: with 2
        // now, he needs at least 3 at home.
        var envelopes = itemLibrary.getTotalItemCount(ItemEnum.Angpao);
        he.Use($"/portals/{player.Scene.All<ScenePortal>().First().Entity.Name}");
        he.ReadOn(() => player.Scene.Name == gameBase.HomeScene);
        he.ReadOn();
        he.Expect(itemLibrary.getTotalItemCount(ItemEnum.Angpao) > envelopes, "red envelopes");
    }

    /// <summary>
    /// Enters the scene only if the player is elsewhere or the person is not found there, and
    /// otherwise talks at once. Afterwards everything is read until the player is free, so callers
    /// can check the quest straight away.
    /// </summary>
    private void TalkTo(string who, string scene)
    {
        if (player.Scene.Name != scene || player.Scene.Find($"/characters/{who}") == null) visits.Enter(scene, _ => true);
        he.Use(who);
        he.ReadOn();
    }

    private void Expect(GuidanceQuestType step) => he.Expect(Chain.Taken(step), $"{step}");
}
