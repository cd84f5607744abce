/*
 * Picks up the packet that the previous scene left in GameData and turns it into a player
 * position, popups, cutscenes, sounds and news. Read chooses one handler by the packet's type; the
 * handlers put short texts into GameData.untoldNews, and Announce shows and empties that list, so
 * it belongs after Read. TellOfQuests handles quests that still have to be announced. Read and
 * TellOfQuests can both change LeavesTimeForStory, so its value is final when both have run.
 */
namespace CoreGame;

/// <summary>Reads what the last scene, a mini-game or some work has left for this one.</summary>
internal sealed class Arrival(gameBase stage)
{
    private const float BetweenTexts = 0.7f, ReviewAfter = 0.25f;

    /// <summary>True when nothing that is shown on arrival needs the player's attention, so that a cutscene may begin.</summary>
    public bool LeavesTimeForStory { get; private set; } = true;
    /// <summary>
    /// Set by FromPlay alone. Games that arrive as a MinigamePacket go through FromMinigame and
    /// leave it false.
    /// </summary>
    public bool ComesFromPlay { get; private set; }
    /// <summary>True when the game must be saved here at once, as after the player has bought or furnished an apartment.</summary>
    public bool WantsToSave { get; private set; }

    public void Read()
    {
        // Both packets are taken into locals, because the handlers clear the fields. The first
        // matching type wins, so the order below is a ranking: a PlayPacket comes before a break,
        // but after finished work or a commercial. A travelingPacket just places the player and
        // leaves time for a story.
        var (passed, game) = (GameData.passedData, GameData.minigameData);
        if (passed is ResultPacket or trainingPacket) FromWork((ReturnPacket)passed);
        else if (passed is rewardedAdPacket commercial) FromCommercial(commercial);
        else if (passed is testingPacket test) Show(() => Test(test));
        else if (game is PlayPacket or gardeningPacket) FromPlay((ReturnPacket)game);
        else if (passed is generalBreakPacket pause) FromBreak(pause);
        else if (passed is CGScenePacket picture) Show(() => stage.InstantiatePopup(popupName.CGscene, picture));
        else if (passed is ConversationPacket conversation) Show(() => conversation.instantiatePopup(stage));
        else if (passed is CutScene cutscene) Show(() => stage.instantiateCutscene(cutscene.name));
        else if (game is MinigamePacket minigame) FromMinigame(minigame);
        else if (passed is travelingPacket journey) Return(journey);
    }

    /// <summary>Announces the quests that were given where they could not be announced. No cutscene starts then.</summary>
    public void TellOfQuests()
    {
        foreach (var quest in GameData.questsToAnnounce)
        {
            if (quest is GuidanceQuest { isAlreadyAnnounce: false } step) QuestManager.showReminderGuidanceQuest(step, false);
            else if (quest is CommonQuest { isAlreadyAnnounce: false } errand) QuestManager.showReminderCommonQuest(errand, false);
            else continue;
            LeavesTimeForStory = false;
        }
        // The list is emptied as a whole, including quests that were skipped because they had been
        // announced already.
        GameData.questsToAnnounce.Clear();
    }

    /// <summary>Shows the news from the last scene above the player, one text after another.</summary>
    public void Announce()
    {
        foreach (var (i, news) in GameData.untoldNews.Index()) effectGenerator.generateEffectFromPlayer(news, i * BetweenTexts);
        // The level texts wait for the news: with three news items, shown at 0, 0.7 and 1.4
        // seconds, the review starts at 2.35. The count is needed here, so the list is cleared
        // afterwards.
        DataLoader.ReviewExperience(GameData.untoldNews.Count * BetweenTexts + ReviewAfter);
        GameData.untoldNews.Clear();
    }

    /// <summary>Takes the player's position and direction from the packet, then drops the packet.</summary>
    private static void Return(ReturnPacket packet)
    {
        (GameData.playerPosition, GameData.playerDirection) = (packet.playerPosition, packet.playerDirection);
        // A packet can come from either field, and just the field it came from is emptied.
        if (packet == GameData.minigameData) GameData.minigameData = null;
        else GameData.passedData = null;
    }

    /// <summary>
    /// The packet is dropped before the action runs. The next scene will not show it again, and
    /// anything the action itself puts into passedData is kept.
    /// </summary>
    private void Show(Action what)
    {
        (GameData.passedData, LeavesTimeForStory) = (null, false);
        what();
    }

    private void Test(testingPacket test)
    {
        // A test without a cutscene shows nothing, yet it still leaves no time for a story.
        if (test._cutscene is { } cutscene) stage.instantiateCutscene(cutscene.name);
    }

    private void FromWork(ReturnPacket work)
    {
        LeavesTimeForStory = false;
        if (work is trainingPacket) PlaySuccess();
        Return(work);
        // With rewards, the texts travel with the popup instead of going into untoldNews. The
        // work's own texts replace those of the rewards; when it has none, the rewards keep
        // theirs.
        if (work is ResultPacket { rewards: { rewards.Count: > 0 } rewards })
        {
            rewards.thingsToAnnounce = work.thingsToAnnounce ?? rewards.thingsToAnnounce;
            stage.InstantiatePopup(popupName.multipleRewards, rewards);
        }
        else GameData.untoldNews.AddRange(work.thingsToAnnounce ?? []);
    }

    private void FromCommercial(rewardedAdPacket commercial)
    {
        LeavesTimeForStory = false;
        if (commercial is { isRewarded: true, thingsToAnnounce: not null }) PlaySuccess();
        Return(commercial);
        // The window from which the commercial was started opens again even when no reward was
        // earned; what follows the next line needs the reward.
        if (commercial.backTo is { } window) stage.InstantiatePopup(window);
        if (!commercial.isRewarded) return;
        if (commercial is { type: rewardedAdPacket.Money, jobIndex: >= 0 }) FinishJob();
        GameData.untoldNews.AddRange(commercial.thingsToAnnounce ?? []);
        if (commercial.type == rewardedAdPacket.Hint)
            stage.InstantiatePopup(popupName.hapeHint, new popupOriginPacket(popupName.hapeHint, commercial.hapeIndex));
        if (commercial.RewardAdType == RewardAdType.RewardAd_Daily) stage.InstantiatePopup(popupName.dailyRewards, commercial);
    }

    private static void PlaySuccess()
    {
        if (soundLibrary.isOkToPlay()) soundLibrary.playSound(soundEnum.success);
    }

    private static void FinishJob()
    {
        // ElementAtOrDefault gives null for an index outside the list, so without a selected job
        // nothing is finished.
        if (JobLibrary.instance.ReferenceJobList.ElementAtOrDefault(GameData.selectedJob) is not { } job) return;
        GameData.JOB_EXPERIENCE_DATA[job.index] = 1;
        QuestManager.CheckQuestJob(job.index);
    }

    private void FromPlay(ReturnPacket game)
    {
        (LeavesTimeForStory, ComesFromPlay) = (false, true);
        Return(game);
        // A lost fishing or feeding game matches no case and passes without news or sound.
        switch (game)
        {
            case fishingPacket { isWinning: true }:
                GainLuck();
                break;
            // Just the first child growth quest is looked at, and it must ask for food; otherwise
            // the won game finishes nothing.
            case feedChildPacket { isWinning: true }
                when QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.giveFood } meal, ..]:
                QuestManager.finishChildGrowthQuest(meal);
                GameData.untoldNews.Add(TextLibrary.showText("tX_questDone"));
                soundLibrary.playSound(soundEnum.success);
                break;
            case petTrainingPacket { isWinning: true } training when NPCDataLibrary.getPet(training.petToTrain.ToString()) is { } pet:
                NPCDataLibrary.increasePetSkillXP(pet, training.ability, training.skillIncrease);
                // Mastery is read after the increase, so the very training that reaches the
                // ceiling is already reported as mastered.
                var isMastered = NPCDataLibrary.getPetSkillXP(pet, training.ability) >= GameData.petTrainingXPCeiling;
                GameData.untoldNews.Add(TextLibrary.showText(isMastered ? "tX_trainingMastered" : "tX_trainingDone"));
                soundLibrary.playSound(soundEnum.success);
                break;
            // Takes the trainings that the case above has not matched: lost ones, and those whose
            // pet was not found.
            case petTrainingPacket:
                GameData.untoldNews.Add(TextLibrary.showText("tX_trainingFailed"));
                soundLibrary.playSound(soundEnum.zonk);
                break;
        }
    }

    /// <summary>Each catch trains the player's luck, up to a daily limit.</summary>
    private void GainLuck()
    {
        var luck = Skill.Of(skillType.luck)!;
        // Three outcomes: a tired skill brings the text about the limit, successful practice
        // brings the plus, and practice that returns false brings no text.
        if (luck.IsTired) GameData.untoldNews.Add(TextLibrary.showText("tX_trainingMaxLuck"));
        else if (luck.Practise()) GameData.untoldNews.Add(TextLibrary.showText("tX_luckPlus") + "1");
    }

    private void FromBreak(generalBreakPacket pause)
    {
        // Scene and message must match as a pair: "justBoughtApartment" coming from another scene
        // than the lobby does not cause a save.
        WantsToSave = (pause.originScene, pause.passedData) is (nameof(sceneName.inside_lobby), "justBoughtApartment")
            or (nameof(sceneName.inside_apartment), "editingMyApartment");
        if (pause.breakMode is not (breakEnum.loadingArea or breakEnum.menuPopup or breakEnum.skipingDayInfo))
            soundLibrary.playSound(soundEnum.success);
        if (pause.passedData is "HONEYMOON")
        {
            PopUpManager.Queue(popupName.multipleRewards, NPCPlacer.Rewards(Enumerable.Repeat(ItemEnum.loveToken, Honeymoon.Tokens)));
            GameData.alreadyReceiveHoneymoonToken = 1;
        }
        // Here the packet itself decides whether a cutscene may follow, while most other handlers
        // simply forbid it.
        LeavesTimeForStory = pause.checkCutscene;
        Return(pause);
        GameData.untoldNews.AddRange(pause.thingsToAnnounce ?? []);
    }

    private void FromMinigame(MinigamePacket game)
    {
        (GameData.playerDirection, LeavesTimeForStory) = (Direction.front, false);
        // First of two arrivals with the same packet: the investigation begins. It is marked as
        // running and stays in minigameData, so that the next arrival skips this block and ends
        // the game below.
        if (game is HiddenObjectPacket { isRunning: false } investigation)
        {
            investigation.isRunning = true;
            // Zero stands for "no position given", and the player stays where he was.
            if (investigation.positionInMinigame != Vector2.Zero) GameData.playerPosition = investigation.positionInMinigame;
            return;
        }
        if (game.backToPosition != Vector2.Zero) GameData.playerPosition = game.backToPosition;
        (GameData.minigameData, GameData.passedData) = (null, null);
        if (game is goatChasePacket) OrphansFeast.ReceiveReceipt();
        // This passedData belongs to the game packet, not to GameData, so the cutscene is still
        // there after the fields have been cleared.
        if (game is HiddenObjectPacket { isSucces: true, passedData: CutScene cutscene }) stage.PlayThere(cutscene);
    }
}
