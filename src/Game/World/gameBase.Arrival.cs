/*
 * Turns the packets left in GameData.passedData and GameData.minigameData into the player's
 * position, rewards, popups, cutscenes and texts. ReadArrival picks one handler by the packet's
 * type, and most handlers end in Return, which places the player and empties the packet's slot.
 * Handlers also set checkCutscene, to say whether a cutscene may still be looked for. Texts
 * gathered on the way wait in announcements until Announce shows them, so it has to run after
 * ReadArrival.
 */
namespace CoreGame;

/// Reads what the last scene, a mini-game or some work has left for this one.
public sealed partial class gameBase
{
    private const float BetweenTexts = 0.7f, ReviewAfter = 0.25f;
    private bool hasLearnt;
    private readonly List<string> announcements = [];

    /// True when the player goes straight on to another scene.
    private bool ReadArrival()
    {
        var (passed, game) = (GameData.passedData, GameData.minigameData);
        // The first match wins, so the order is a ranking: finished work comes before play, and a
        // waiting picture, talk or cutscene before a MinigamePacket.
        if (passed is ResultPacket or trainingPacket or rewardedAdPacket or testingPacket) FromWork(passed);
        else if (game is PlayPacket or gardeningPacket) FromPlay((ReturnPacket)game);
        else if (passed is generalBreakPacket pause) FromBreak(pause);
        else if (passed is CGScenePacket picture) Show(() => InstantiatePopup(popupName.CGscene, picture));
        else if (passed is ConversationPacket conversation) Show(() => conversation.instantiatePopup(this));
        else if (passed is CutScene cutscene) Show(() => instantiateCutscene(cutscene.name));
        else if (game is MinigamePacket minigame) return FromMinigame(minigame);
        else if (passed is travelingPacket journey) Return(journey);
        // Only FromMinigame can answer true, when it hands over to a cutscene elsewhere.
        return false;
    }

    /// The packet has done its part; the player stands where it says.
    private void Return(ReturnPacket packet)
    {
        (GameData.playerPosition, GameData.playerDirection) = (packet.playerPosition, packet.playerDirection);
        // Only the packet's own slot is emptied; what lies in the other one stays for later.
        if (packet == GameData.minigameData) GameData.minigameData = null;
        else GameData.passedData = null;
    }

    /// <summary>
    /// The slot is emptied before the action runs, so that anything the action puts there is kept.
    /// The callers hold the packet in a local, so it is not lost.
    /// </summary>
    private void Show(Action what)
    {
        (GameData.passedData, checkCutscene) = (null, false);
        what();
    }

    /// Quests that were given where nobody could tell of them. No cutscene gets in their way.
    private void TellOfQuests()
    {
        foreach (var quest in GameData.questsToAnnounce)
        {
            if (quest is GuidanceQuest { isAlreadyAnnounce: false } step) QuestManager.showReminderGuidanceQuest(step, false);
            else if (quest is CommonQuest { isAlreadyAnnounce: false } errand) QuestManager.showReminderCommonQuest(errand, false);
            else continue;
            // Reached only when a reminder was shown; with nothing new to tell, cutscenes stay
            // possible.
            checkCutscene = false;
        }
        GameData.questsToAnnounce.Clear();
    }

    private void FromWork(object packet)
    {
        checkCutscene = false;
        // A packet of another kind has no position to restore, so its slot is emptied here instead
        // of in Return.
        if (packet is not ReturnPacket work)
        {
            GameData.passedData = null;
            if (packet is testingPacket { _cutscene: { } cutscene }) instantiateCutscene(cutscene.name);
            return;
        }
        if (work is trainingPacket or rewardedAdPacket { isRewarded: true, thingsToAnnounce: not null } && soundLibrary.isOkToPlay())
            soundLibrary.playSound(soundEnum.success);
        Return(work);
        // This comes after Return, so that a player without a reward is still put back in his
        // place, but gets nothing more.
        if (work is rewardedAdPacket { isRewarded: false }) return;
        hasLearnt = work is trainingPacket;
        if (work is rewardedAdPacket { type: 2, jobIndex: >= 0 }) FinishJob();
        if (work is ResultPacket { rewards: { rewards.Count: > 0 } rewards })
        {
            // With rewards, the texts go into their popup instead of above the player. Those of
            // the work replace the popup's own, unless they are null.
            rewards.thingsToAnnounce = work.thingsToAnnounce ?? rewards.thingsToAnnounce;
            OpenIfThere(popupName.multipleRewards, rewards);
        }
        else announcements.AddRange(work.thingsToAnnounce ?? []);
        if (work is rewardedAdPacket { type: 3, isRewarded: true } hint)
            OpenIfThere(popupName.hapeHint, new popupOriginPacket(popupName.hapeHint, hint.hapeIndex));
        if (work is rewardedAdPacket { RewardAdType: RewardAdType.RewardAd_Daily } daily) dailyRewardMenu.ResumeAfter(daily);
    }

    private static void FinishJob()
    {
        // The selected job is a position in the list, and one out of range ends the method;
        // experience and quests go by the job's own index.
        if (JobLibrary.instance.ReferenceJobList.ElementAtOrDefault(GameData.selectedJob) is not { } job) return;
        GameData.JOB_EXPERIENCE_DATA[job.index] = 1;
        QuestManager.CheckQuestJob(job.index);
    }

    private void FromPlay(ReturnPacket game)
    {
        (checkCutscene, comesFromPlay) = (false, true);
        Return(game);
        // A lost fishing game or meal matches no case and passes in silence, while pet training
        // tells of both outcomes. A meal counts only when giveFood is the first of the taken
        // quests.
        switch (game)
        {
            case fishingPacket { isWinning: true }:
                GainLuck();
                break;
            case feedChildPacket { isWinning: true }
                when QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.giveFood } meal, ..]:
                QuestManager.finishChildGrowthQuest(meal);
                announcements.Add(TextLibrary.showText("tX_questDone"));
                soundLibrary.playSound(soundEnum.success);
                break;
            case petTrainingPacket training:
                if (training.isWinning && NPCDataLibrary.getPet(training.petToTrain.ToString()) is { } pet)
                    NPCDataLibrary.increasePetSkillXP(pet, training.ability, training.skillIncrease);
                announcements.Add(TextLibrary.showText(training.isWinning ? "tX_trainingDone" : "tX_trainingFailed"));
                soundLibrary.playSound(training.isWinning ? soundEnum.success : soundEnum.zonk);
                break;
        }
    }

    /// Every catch makes luckier, up to a point each day.
    private void GainLuck()
    {
        if (GameData.lukGainToday >= GameData.skillGainLimit)
        {
            announcements.Add(TextLibrary.showText("tX_trainingMaxLuck"));
            return;
        }
        hasLearnt = true;
        // Near the top of the table luck no longer grows: if the last entry but one is 500, a
        // player with 500 still gets to 501, and then no more. Neither the day's count nor the
        // texts change after that, but hasLearnt is already set, so the review still comes.
        if (GameData.LUCK_XP > GameData.xpRequired[^2]) return;
        GameData.LUCK_XP++;
        GameData.lukGainToday++;
        announcements.Add(TextLibrary.showText("tX_luckPlus") + "1");
    }

    private void FromBreak(generalBreakPacket pause)
    {
        // True only for these two pairs of scene and data; any other break sets it to false.
        savesHere = (pause.originScene, pause.passedData) is (nameof(sceneName.inside_lobby), "justBoughtApartment")
            or (nameof(sceneName.inside_apartment), "editingMyApartment");
        if (pause.breakMode is not (breakEnum.loadingArea or breakEnum.menuPopup or breakEnum.skipingDayInfo))
            soundLibrary.playSound(soundEnum.success);
        if (pause.passedData is "HONEYMOON")
        {
            var token = new popupPacket();
            token.initializePopup(popupName.multipleRewards, new multipleRewardPacket([new(0, (int)ItemEnum.loveToken, 0)]));
            PopUpManager.queuePopup(token);
            GameData.alreadyReceiveHoneymoonToken = 1;
        }
        // Here the packet itself decides whether a cutscene may follow, unlike after work or play.
        checkCutscene = pause.checkCutscene;
        Return(pause);
        announcements.AddRange(pause.thingsToAnnounce ?? []);
    }

    private bool FromMinigame(MinigamePacket game)
    {
        (GameData.playerDirection, checkCutscene) = (Direction.front, false);
        // A hidden object game comes through here twice. The first time it is marked as running
        // and its packet stays in minigameData; the next time it is found running, so it counts as
        // over and is cleared below.
        if (game is HiddenObjectPacket { isRunning: false } investigation)
        {
            investigation.isRunning = true;
            if (investigation.positionInMinigame != Vector2.Zero) GameData.playerPosition = investigation.positionInMinigame;
            return false;
        }
        // A zero position means that none was given, and the player's present one is kept.
        if (game.backToPosition != Vector2.Zero) GameData.playerPosition = game.backToPosition;
        (GameData.minigameData, GameData.passedData) = (null, null);
        if (game is goatChasePacket) OrphansFeast.ReceiveReceipt();
        // The local still holds the game after both slots were emptied. Only a successful search
        // that carries a cutscene leads on to another scene.
        if (game is not HiddenObjectPacket { isSucces: true, passedData: CutScene cutscene }) return false;
        PlayThere(cutscene);
        return true;
    }

    /// One text after another above the player, as soon as he can be seen.
    private void Announce()
    {
        for (var i = 0; i < announcements.Count; i++) effectGenerator.generateEffectFromPlayer(announcements[i], i * BetweenTexts);
        // The review waits for the texts: three start at 0, 0.7 and 1.4, and it follows at 3 * 0.7
        // + 0.25 = 2.35. The list may be cleared only after this, as its count sets the delay.
        if (hasLearnt) DataLoader.ReviewExperience(announcements.Count * BetweenTexts + ReviewAfter);
        announcements.Clear();
    }
}
