namespace CoreGame;

/// <summary>What each kind of step does. A step is over when its task is.</summary>
public sealed partial class CutsceneManager
{
    /// <summary>Seconds after which an actor who has not arrived is put in his place.</summary>
    private const float LongestWalk = 30;

    private Task Do(CutsceneItem step, CancellationToken cancel)
    {
        switch (step.ItemFunction)
        {
            case CutsceneEnum.MoveCharacterAndWait: return Walk(cast.Act(step.characterToMoveAndWait), step.MoveAndWaitLocation, cancel);
            case CutsceneEnum.Wait: return Pause(step.WaitInSecond, cancel);
            case CutsceneEnum.playCharacterAnimation:
                Pose(step.characterToAnimate, step.animationToPlay, step.AnimationTimeInSeconds);
                return Pause(step.AnimationTimeInSeconds, cancel);
            case CutsceneEnum.StartAConversation: return Talk(step.dialogues, cancel);
            case CutsceneEnum.giveAChoice or CutsceneEnum.specialConditionChecker: return Open(popupName.giveOption, step, cancel);
            case CutsceneEnum.playCGScene: return Open(popupName.CGscene, new CGScenePacket(step.CGSceneToPlay), cancel);
            case CutsceneEnum.addBlackscreen: return Open(popupName.blackscreen, step, cancel);
            case CutsceneEnum.giveItem:
                return Open(popupName.generalReward, new RewardItem(itemLibrary.Get(step.itemToGive)), cancel);
            case CutsceneEnum.addAbility: return Open(popupName.abilityReward, new AbilityItem(step.ability), cancel);
            case CutsceneEnum.giveCostume when GameData.OWNED_COSTUME[(int)step.costumeToGive] < 1:
                return Open(popupName.generalReward,
                    new RewardItem(CostumeLibrary.instance.ReferenceCostumeList[(int)step.costumeToGive]), cancel);
            case CutsceneEnum.special when step.specialAction == SpecialCutsceneActionEnum.startBabyNaming:
                // Afterwards the baby lies in its crib
                needSceneRestart = true;
                return Open(popupName.babyName, null, cancel);
            default:
                DoAtOnce(step);
                return Task.CompletedTask;
        }
    }

    private void DoAtOnce(CutsceneItem step)
    {
        switch (step.ItemFunction)
        {
            case CutsceneEnum.SummonCharacter:
                cast.Summon(step.characterToSummon, step.SummonLocation);
                break;
            case CutsceneEnum.MoveCharacter:
                var walks = Walk(cast.Act(step.characterToMove), step.MoveLocation, run!.Token);
                Wait.Run(() => walks);
                break;
            case CutsceneEnum.special:
                specialAction(step);
                break;
            case CutsceneEnum.removeCharacter:
                cast.Remove(step.characterToRemove);
                break;
            case CutsceneEnum.addTime when step.until > 0:
                StoryTime.PassUntil(step.until);
                currentDayPartHasChange = true;
                ChangeDayPart(timeTool.DayPartAt(GameData.currentTime) ?? GameData.daypart);
                break;
            case CutsceneEnum.addTime:
                needSceneRestart = step.needSceneRestart;
                timeTool.timeAdd(0, step.day, step.hour, step.minutes, false);
                break;
            case CutsceneEnum.changeCharacterFacing:
                cast.Act(step.characterToFace)?.setDirection(step.directionToFace);
                break;
            case CutsceneEnum.playCharacterAnimationNoWaiting:
                Pose(step.characterToAnimateNoWait, step.animationToPlayNoWait, step.AnimationTimeInSecondsNoWait);
                break;
            case CutsceneEnum.addRelationshipExperience:
                Befriend(step.characterToAddXP, step.addedRelationshipXP);
                break;
            case CutsceneEnum.AddEnergy:
                GameData.energy = Math.Min(GameData.maxEnergy, GameData.energy + step.addedEnergy);
                break;
            case CutsceneEnum.changeScene:
                forceQuit();
                if (step.isInstantChange)
                    Stage.instantlyGoToScene(step.SceneName.ToString(), step.CharacterStartingPosition, step.CharacterStartingFacing);
                else Stage.GoToScene(step.SceneName.ToString(), step.CharacterStartingPosition, step.CharacterStartingFacing);
                break;
            case CutsceneEnum.changeSceneAndCutscene:
                GoOnElsewhere(step.moveToNewScene, step.newStartCutscene);
                break;
            case CutsceneEnum.changeCutscene:
                startBranchCutscene(step.cutsceneToChange);
                break;
            case CutsceneEnum.playMusicBackground:
                soundLibrary.playMusic(
                    step.musicChoice is { isPlayNewMusic: true } music ? music.newCutsceneMusic : Cutscene!.cutsceneMusic);
                break;
            case CutsceneEnum.changeCameraToNPC:
                if (cast.Find(step.cameraToNPC) is { } seen) camera.Follow(seen.Entity);
                break;
            case CutsceneEnum.showGroup when Stage.Scene.Find("/groups") is { } groups:
                foreach (var group in groups.Children) group.Active = group.Name == step.groupToShow;
                break;
            case CutsceneEnum.changeDayPart:
                currentDayPartHasChange = true;
                ChangeDayPart(step.changedaypart);
                break;
        }
    }

    private async Task Walk(MoveAndAnimateCharacter? who, Vector2 place, CancellationToken cancel)
    {
        if (who == null) return;
        who.Walker.GoTo(place = cast.Spot(place));
        var arrives = await Wait.Until(() => isSkipping || !who.IsAlive || !who.Walker.HasGoal, LongestWalk, cancel);
        if (!who.IsAlive || (arrives && !isSkipping)) return;
        who.Walker.Stop();
        who.Position = place;
    }

    private async Task Pause(float seconds, CancellationToken cancel) => await Wait.Until(() => isSkipping, seconds, cancel);

    private void Pose(string who, characterAnimation pose, float seconds)
    {
        if (cast.Act(who) is { } character) Wait.Run(() => character.overrideAnimation(pose, isSkipping ? 0 : seconds, run!.Token));
    }

    private Task Talk(Dialogue[] lines, CancellationToken cancel)
    {
        Stage.startConversation(
            ConversationPacket.TextsOf(lines), ConversationPacket.SpeakersOf(lines), ConversationPacket.ExpressionsOf(lines), "", null);
        return PopupClosed(cancel);
    }

    private Task Open(popupName popup, object? data, CancellationToken cancel)
    {
        Stage.InstantiatePopup(popup, data);
        return PopupClosed(cancel);
    }

    /// <summary>Waits until the popup that the step has opened, and all popups that follow from it, are closed.</summary>
    private async Task PopupClosed(CancellationToken cancel)
    {
        await Wait.Until(() => Stage.PopUpObject is null or { IsQuickBelt: true }, float.PositiveInfinity, cancel);
        cast.ShowSpeaker("");
    }

    private void ChangeDayPart(dayPart part)
    {
        GameData.daypart = part;
        Stage.TellDayPart();
    }

    private static void Befriend(NPCAlias alias, int by)
    {
        if (NPCDataLibrary.getCharacter(alias) is not { } resident) return;
        resident.relationshipXp += by;
        effectGenerator.generateEffectFromNPC("playerCutscene", $"{resident.GetName} {(by < 1 ? "-" : "+")}{Math.Abs(by)}");
        soundLibrary.playSound(by < 1 ? soundEnum.zonk : soundEnum.success);
    }

    /// <summary>Goes on with another cutscene in another scene. The theme of this scene would only interrupt the music, so it does not
    /// play.</summary>
    private void GoOnElsewhere(sceneName scene, string cutsceneName)
    {
        playThemeSongAgain = false;
        forceQuit();
        if (CutsceneLibrary.GetCustsceneFromList(cutsceneName) is not { } next)
        {
            Log.Warn($"There is no cutscene \"{cutsceneName}\" to go on with in {scene}");
            return;
        }
        GameData.passedData = next;
        Stage.instantlyGoToScene(scene.ToString());
    }
}
