/*
 * Carries out what an illustrated scene leads to once it ends or the player declines it.
 * EndDialogue unlocks the scene in the gallery and then takes one of two ways: GoesElsewhere sends
 * the player to another place or time, or the talk ends here and GoOn applies the scene's effects,
 * such as those of a first or second date. The kind of scene and its name in the packet choose the
 * way. NoConfirm puts a declined scene off instead. EndDialogue, NoConfirm and Removed all clear
 * cgsceneIsRunning.
 */
namespace CoreGame;

/// <summary>What the story needs after an illustrated scene.</summary>
public sealed partial class CGScenePopup
{
    public override void EndDialogue()
    {
        _gamebase.cgsceneIsRunning = false;
        // A found scene implies a packet, since processStoredData looks the scene up only with
        // one; that is why loadIndicator cannot be null here.
        if (_cgscene != null) Gallery.unlockCGGalleryItem(loadIndicator!);
        try
        {
            // The packet decides, not the picture: when no scene was found, Start calls this
            // method at once, and a wedding or a journey still takes place.
            if (loadIndicator == null || !GoesElsewhere(loadIndicator))
            {
                base.EndDialogue();
                if (loadIndicator != null) GoOn(loadIndicator);
            }
            if (QuestManager.takenGuidanceQuest.Count > 0) QuestManager.checkCurrentGuidanceQuest();
        }
        catch (Exception e)
        {
            // The player must not be stuck in a picture that does not close
            Log.Error($"The end of {_cgscene?.name} is not complete", e);
            if (IsAlive) _popupmanager.CloseCurrentPopup(true);
        }
    }

    private void NoConfirm()
    {
        _gamebase.cgsceneIsRunning = false;
        // Taken before the talk ends, so that Declining gets the cutscene that was running when
        // the player said no.
        var cutscene = CutsceneManager.instance?.Cutscene;
        base.EndDialogue();
        if (cutscene != null) Declining.PutOff(_cgscene!.name, cutscene, _gamebase);
    }

    protected override void Removed()
    {
        base.Removed();
        _gamebase.cgsceneIsRunning = false;
    }

    /// <summary>True when the scene leads to another place or time, and the player is on his way there.</summary>
    private bool GoesElsewhere(CGScenePacket scene)
    {
        var name = scene.CGname ?? "";
        // The first match wins, so the type of scene goes before its name. The names are searched
        // for a part, with upper and lower case told apart: "Honeymoon" is found anywhere in a
        // name, "honeymoon" is not.
        switch (scene._CGSceneType)
        {
            case CGSceneType.Married:
                timeTool.timeAdd(0, 1, 0, 0, true);
                _gamebase.InstantiatePopup(popupName.black_sceneLoader);
                return true;
            case CGSceneType.BadEnding:
                _gamebase.InstantiatePopup(popupName.saveBadEnding);
                return true;
            case var _ when Feast.InvitedBy(name) is { } feast:
                feast.Enter();
                return true;
            case var _ when name.Contains("Honeymoon", StringComparison.Ordinal):
                // The calendar moves before the rest: the clock is then set to 22 * 60 = 1320, ten
                // in the evening, and LAST_TALK_OF_LIFE takes the day number after the journey.
                timeTool.timeAdd(1, 0, 0, 0, true);
                // Back home, the wife wears her own clothes again
                (GameData.currentTime, GameData.CURRENTWIVECOSTUME) = (22 * 60, 0);
                StoryTime.LeaveInPeace();
                // What she tells of the journey takes some days to happen
                GameData.LAST_TALK_OF_LIFE = timeTool.getTotalDay();
                Travel(sceneName.inside_rumah, gameBase.findWakingPosition(), "HONEYMOON");
                return true;
            case var _ when name.Contains("kakekSenMeninggal", StringComparison.Ordinal):
                GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent) = 1;
                GameData.KAKEKSEN_DEAD_TIME = [GameData.DAY, GameData.CURRENT_WEEK];
                GameData.KAKEKSEN_EVENT_SKIPDAY = true;
                Travel(sceneName.inside_pentHouse, new(6.37f, 12.43f));
                return true;
            case var _ when name.Contains("LandLordIntro", StringComparison.Ordinal):
                StoryTime.PassUntil(9 * 60);
                Travel(sceneName.area01, new(6.37f, 12.43f));
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// The way leads through the break scene. The target is handed over in passedData, which must
    /// be filled before that scene is opened.
    /// </summary>
    private void Travel(sceneName to, Vector2 place, object? news = null)
    {
        GameData.passedData = new generalBreakPacket(
            news, nameof(sceneName.inside_rumah), to.ToString(), place, Direction.front, breakEnum.loadingArea, null);
        _gamebase.GoToScene(nameof(sceneName.breakScene));
    }

    private void GoOn(CGScenePacket scene)
    {
        if (!_gamebase.cutSceneIsRunning) soundLibrary.startThemeSong();
        switch (scene)
        {
            case { _CGSceneType: CGSceneType.FirstDate, _NPCAlias: { } date }:
                AfterFirstDate(date);
                break;
            // Needs exactly two parts: "SecondDate_Citra" gives "Citra", while a name with another
            // underscore does not match.
            case { CGname: { } name } when name.Split('_') is ["SecondDate", var partner]:
                AfterSecondDate(partner);
                break;
            case { _CGSceneType: CGSceneType.FirstMeet, _NPCAlias: nameof(NPCAlias.Imas) }:
                GameData.IS_TEH_IMAS_BECOME_BACHELOR = true;
                // Nobody else could accept what Teh Imas had asked for
                QuestManager.DropErrandsOf(NPCAlias.TehImas);
                _gamebase.instantlyGoToScene(_gamebase.GetSceneName());
                break;
            case { CGname: { } name } when Feast.EndingWith(name) is { } feast:
                feast.EndParty();
                break;
            case { CGname: "LandLordEvent_PlayerAccused" }:
                QuestManager.PlayerAccusedCommonQuest(true);
                break;
            case { CGname: "KakSeno_MasaLalu_1" }:
                PopUpManager.queuePopup(gameBase.StartExtraDialogue("JuliaQuest", "StartJuliaQuest6", CommonQuestType.JuliaQuest06, true)!);
                break;
            case { CGname: "Lunar2025Soleh" } when QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.Lunar2025NewYear02):
                gameBase.StartExtraDialogue("Lunar2025", "EndQuestSoleh2", null);
                break;
        }
    }

    private void AfterFirstDate(string partner)
    {
        const int gain = 10;
        if (NPCDataLibrary.getCharacter(partner) is not { } resident) return;
        LetItSettle();
        _gamebase.CheckDayPartChange(false, true);
        QuestManager.GetGuidanceQuest(GuidanceQuestType.DatingAnyGirls)?.isOtherConditionDone = true;
        QuestManager.normalizeGuidanceQuestOwner();
        // His own thought about her is true only of the first trip
        var ownThought = resident.firstDateCompleted ? new() : resident.dateEvening;
        (resident.firstDateCompleted, resident.scheduledForDating) = (true, false);
        // A woman who had found the player out has forgiven him
        resident.secondDateAnswer = Math.Max(resident.secondDateAnswer, 0);
        var thought = TextLibrary.showText("tX_afterDate", resident.GetName);
        _gamebase.startConversation(Talk.Of(ownThought, thought, "Anonim", expressionOption.Normal), "Anonim", null);
        // Compared before the gain is added: with 95 points and a limit of 100, "+10" is shown and
        // the points become 105. At 100 the effect is left out, but the points still grow before
        // the review.
        if (resident.relationshipXp < DataLoader.findNPCXPlimit(resident)) Rejoice(resident, gain);
        resident.relationshipXp += gain;
        DataLoader.ReviewNPCRelationship(resident);
    }

    private void AfterSecondDate(string partner)
    {
        const int gain = 30, evening = 18 * 60;
        if (NPCDataLibrary.getCharacter(partner) is not { } resident) return;
        LetItSettle();
        (resident.secondDateCompleted, resident.scheduledForDating_SecondDate) = (true, false);
        // The event list is indexed by WifeAlias, so a partner who maps to none is skipped.
        if (resident.alias.ToWife() is var wife and not WifeAlias.none)
            GameData.Seen(GameData.secondDateEventOwner[(int)wife]) = 1;
        // Asih's date moves the clock on by half an hour, so 1200 becomes 1230; for the others it
        // is set to 18 * 60 = 1080, whatever it said before.
        GameData.currentTime = resident.alias == NPCAlias.Asih ? GameData.currentTime + 30 : evening;
        resident.relationshipXp += gain;
        Rejoice(resident, gain);
        // The quest is finished as the follow-up of her words, not before them.
        _gamebase.startConversation(Talk.Of([resident.afterSecondDate]), resident.alias.ToString(),
            () => QuestManager.FinishIfTaken(GuidanceQuestType.DatingAnyGirls));
    }

    /// <summary>Nothing disturbs the evening of the two, and she speaks of the day from the next morning on.</summary>
    private static void LetItSettle()
    {
        StoryTime.LeaveInPeace();
        SceneDialogueManager.WaitForTomorrow();
    }

    private static void Rejoice(NPCData resident, int gain)
    {
        effectGenerator.generateEffectFromPlayer($"{resident.GetName} +{gain}");
        soundLibrary.playSound(soundEnum.success);
    }
}
