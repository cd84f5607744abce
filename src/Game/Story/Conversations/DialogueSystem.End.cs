namespace CoreGame;

/// <summary>What a conversation leads to: first what it was opened for, then what any conversation can complete.</summary>
public partial class DialogueSystem
{
    public virtual void EndDialogue()
    {
        closeMenu();
        if (FollowUp(storedData)) return;
        AnswerSecondDate();
        HandOverBusinessRewards();
        CallBack();
        QuestManager.QuestRefresh();
    }

    /// <summary>Sets what the end of the talk leads to. A callback that was set before stays.</summary>
    public void SetManualStoredData(object setStoredData)
    {
        if (storedData is not Action) storedData = setStoredData;
    }

    public object? FollowUpPacket => storedData;
    /// <summary>False for popups in which the player has to choose something; they end in another way.</summary>
    public virtual bool HasFollowUp => true;

    /// <summary>Closes the talk. The intermission would suppress what follows the talk, so it waits for the next popup.</summary>
    public override void closeMenu()
    {
        var pause = GameData.adBreak;
        if (storedData != null) GameData.adBreak = null;
        base.closeMenu();
        if (storedData != null) GameData.adBreak = pause;
    }

    /// <summary>True when the player is on the way to somewhere else, so that nothing more may follow.</summary>
    private bool FollowUp(object? packet)
    {
        switch (packet)
        {
            case RelationshipIncreasePacket friendship:
                friendship.startConversation(_gamebase);
                break;
            case RewardItem:
                _gamebase.InstantiatePopup(popupName.generalReward, packet);
                break;
            case multipleRewardPacket:
                _gamebase.InstantiatePopup(popupName.multipleRewards, packet);
                break;
            case giveItemToNPCPacket present:
                present.startConversation(_gamebase, ConversationLibrary.instance.tutorialConversationList);
                break;
            case ExtraNPCRequestPacket request:
                NPCPlacer.extraNPCOnQuestCompleteCheck(request.finishQuestID);
                break;
            case CGScenePacket when Name != nameof(popupName.CGscene):
                _gamebase.InstantiatePopup(popupName.CGscene, packet);
                break;
            case noticePacket notice:
                Announce(notice.whatToSay);
                break;
            case string[] announcements:
                Announce(announcements);
                break;
            case "DATE_CHEATING_BUSTED":
                _gamebase.instantlyGoToScene(nameof(sceneName.area03), new(16.56f, -8.46f));
                return true;
            case NPCOptionButtonFunctionsEnum.takeSomething:
                TakeFromWife();
                break;
            case CutScene cutscene:
                return GoToCutscene(cutscene);
            case ChildSchoolQuest school:
                if (school.questType == ChildSchoolQuestType.deliveryHelp) GiveUpWayToSchool();
                else if (school.questType == ChildSchoolQuestType.None) QuestManager.startChildSchoolQuestHomeWork();
                return true;
            case CommonQuestType.JuliaQuest06:
                JuliasStory.StartJuliaQuests(true);
                break;
            case GuidanceQuest { questType: GuidanceQuestType.CitizenLetters02 } quest when NPCDataLibrary.hasMetAllCitizen():
                GameData.CITIZEN_LETTERS_QUEST[1] = 1;
                QuestManager.finishGuidanceQuest(quest);
                break;
            case GuidanceQuest { questType: GuidanceQuestType.MeetWithGirls }
                when CutsceneLibrary.GetCustsceneFromList("MeetPakSoleh") is { } cutscene:
                return PlayIn(nameof(sceneName.area01), cutscene);
            case Action callback:
                callback();
                break;
        }
        return false;
    }

    private static void Announce(params ReadOnlySpan<string> texts)
    {
        soundLibrary.playSound(soundEnum.zonk);
        for (var i = 0; i < texts.Length; i++) effectGenerator.generateEffectFromPlayer(texts[i], i * 0.7f);
    }

    /// <summary>The scene begins anew without the child at the player's side.</summary>
    private void GiveUpWayToSchool()
    {
        GameData.passedData = new generalBreakPacket(
            _gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front, breakEnum.loadingArea, null);
        _gamebase.GoToScene(nameof(sceneName.breakScene));
    }

    /// <summary>Starts a cutscene of a story that goes on at another hour or place. False for all other cutscenes.</summary>
    private bool GoToCutscene(CutScene cutscene)
    {
        switch (cutscene.cutsceneFor)
        {
            case cutsceneTitleEnum.AsihStories5 or cutsceneTitleEnum.AsihStories6:
                return JokoAndAsih.CrossOver(cutscene);
            case cutsceneTitleEnum.Lunar2025:
                return PlayIn(cutscene.scene.ToString(), cutscene);
            default:
                return false;
        }
    }

    private bool PlayIn(string scene, CutScene cutscene)
    {
        GameData.passedData = cutscene;
        _gamebase.instantlyGoToScene(scene);
        return true;
    }

    /// <summary>Gives the player what his wife has made at his request.</summary>
    private void TakeFromWife()
    {
        var item = GameData.HUSBAND_REQUEST_RESULT;
        _gamebase.InstantiatePopup(popupName.multipleRewards, new multipleRewardPacket(
            [new(0, item, 0)], [$"{itemLibrary.GetItemName((ItemEnum)item)} + 1"], NPCOptionButtonFunctionsEnum.takeSomething));
    }

    private void AnswerSecondDate()
    {
        if (GameData.currentSecondDateOwnerTalk == -1 || !GameData.secondDatePlayerHasAsnwer) return;
        (GameData.secondDatePlayerHasAsnwer, GameData.currentSecondDateOwnerTalk) = (false, -1);
        _popupmanager.CloseCurrentPopup(true);
        effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_questDone"));
        soundLibrary.playSound(soundEnum.success);
        if (storedData is SecondDateQuest) _gamebase.InstantiatePopup(popupName.questReward, storedData);
    }

    /// <summary>Gives the player the rewards of his wife's business, once and when nothing else waits to be shown.</summary>
    private void HandOverBusinessRewards()
    {
        if (GameData.WIFE_BUSINESS_PASS_STRING.Length == 0 || GameData.popupQueue.Count > 0) return;
        var rewards = WifeBusiness.TakeRewards();
        if (rewards.rewards.Count > 0) _gamebase.InstantiatePopup(popupName.multipleRewards, rewards);
    }

    private static void CallBack()
    {
        var callback = GameData.afterConversation;
        GameData.afterConversation = null;
        callback?.Invoke();
    }
}
