/*
 * Handles an answer that takes the player to another scene: the question is closed, a farewell
 * talk is chosen and queued, and only then does the scene change. The farewell depends on the
 * scene being left, on the target and on the state of the story, and there may be none. Choosing
 * it also changes that state, for example by moving the clock after a wedding or by marking a
 * celebration as done, so it must be chosen once for each departure.
 */
namespace CoreGame;

/// <summary>Answers that lead to another scene. After some special days, a last talk follows there.</summary>
public sealed partial class giveOption
{
    private void Leave(ActionChoice answer)
    {
        // EndDialogue reads this flag and ends a running cutscene instead of letting it go on.
        forceQuit = true;
        closeMenu();
        // LastWord asks for the current scene, so this has to come before GoToScene.
        if (LastWord(answer.sceneName) is { } word) PopUpManager.queuePopup(word);
        _gamebase.GoToScene(answer.sceneName.ToString(), answer.startingPosition, answer.startingDirection);
    }

    /// <summary>
    /// The first case that fits wins, and later ones are not even looked at: after a wedding, for
    /// instance, the orphans' thanks are not taken.
    /// </summary>
    private ConversationPacket? LastWord(sceneName target)
    {
        var scene = _gamebase.GetSceneName();
        if (_gamebase.isInWeddingScene() && GameData.WIFE_ID >= 0) return Married();
        if (scene == nameof(sceneName.StudioCutscene) && Chain.Seen(cutsceneTitleEnum.AsihStories6) && !Chain.IsMarriedTo(NPCAlias.Asih))
            return Word(null, "tX_JokoAsihHasMarried");
        if (StoryFacts.IsFeast(scene)) return LunarNewYear.End();
        if (target == sceneName.inside_rumah && scene == nameof(sceneName.area03) && StoryFacts.IsLeaderCelebrated)
        {
            GameData.BRANDON_ARRESTED_EVENT[BrandonStep.Celebrated] = 1;
            return Word(null, "tX_alreadyBecomeLeader");
        }
        return OrphansFeast.TakeThanks() is { } thanks ? Word(thanks, "tX_finishBigEvent") : null;
    }

    /// <summary>The thoughts after the wedding, and the presents that other girls give back.</summary>
    private static ConversationPacket Married()
    {
        // Minutes since midnight: 22 * 60 + 30 = 1350, which is 22:30.
        const int night = 22 * 60 + 30;
        StoryTime.PassUntil(night);
        GameData.LAST_TALK_IN_BED = timeTool.getTotalDay();
        var wife = NPCDataLibrary.Wife!;
        Dialogue[] thoughts =
        [
            wife.weddingNight, Dialogue.Of(portraitOption.Anonim, TextLibrary.showText("tX_IamMarried", wife.GetName)),
        ];
        if (GameData.downgradeNPCHeartRewards.Count == 0) return ConversationPacket.Of(thoughts, null);
        // The rewards are copied into the packet's own list here, before the dictionary is
        // cleared; the other way round the packet would be empty. Clearing keeps the same presents
        // from being given back again.
        var gifts = new multipleRewardPacket(
            [.. GameData.downgradeNPCHeartRewards.Values.Select(gift => new QuestReward(0, (int)gift, 0))]);
        GameData.downgradeNPCHeartRewards.Clear();
        var presents = Dialogue.Of(portraitOption.Anonim, TextLibrary.showText("tX_IamMarried_bacheloreGiveReward"));
        return ConversationPacket.Of([.. thoughts, presents], gifts);
    }

    private static ConversationPacket Word(object? followUp, string textKey) =>
        ConversationPacket.Of(portraitOption.Anonim, followUp, TextLibrary.showText(textKey));
}
