/*
 * Receives the thing to build as stored data and turns its state into one panel: a hint, a notice,
 * a choice of toy or an offer to build. An accepted offer goes to startConstructionFunction, which
 * marks the thing as built and starts the work break. The wife's room takes its own way to the
 * same offer. The chosen target is kept in a field, because the bridge, the child's room and the
 * hotel need extra steps at the end.
 */
namespace CoreGame;

/// <summary>Tells what a construction takes, and offers to build it when all of that is there.</summary>
[Popup(popupName.itemBuild)]
public sealed partial class itemBuildingPopup : menuBase
{
    /// <summary>
    /// In minutes of the day: 990, which is half past four in the afternoon.
    /// </summary>
    private const int BridgeDoneBy = 16 * 60 + 30;
    private static readonly Vector2 beforeTheHotel = new(-5.5f, -18.5f);
    private itemToBuild item_ToBuild;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        if (storedData is not itemToBuild target)
        {
            closeMenu();
            return;
        }
        item_ToBuild = target;
        if (target == itemToBuild.wifeBusiness) constructWifeBusiness();
        else Show(showConstructionRequirementInfo(), TextLibrary.Find("tX_construction_", $"{target}") ?? "", closeMenu);
    }

    public override void closeMenu()
    {
        // A second call does nothing, so it cannot clear the flag below once the popup is gone.
        if (!IsAlive) return;
        base.closeMenu();
        GameData.WIFE_BUSINESS_ROOM_CHANGE = false;
    }

    private void Show(ConfirmationPanel question, string title, Action declined)
    {
        (Add(question).Darkness, question.frame.Title) = (0, title);
        question.Declined += declined;
    }

    /// <summary>
    /// The first arm that fits wins, so the order matters: a toy without a plan gets its hint
    /// before anything else, and a built toy is caught before the general "done" message. The last
    /// arm takes what the story does not allow yet, and also a target without a construction.
    /// </summary>
    private ConfirmationPanel showConstructionRequirementInfo() => Construction.Of(item_ToBuild) switch
    {
        { Toy: { HasPlan: false } toy } => Telling(toy.Hint),
        { Toy: { } toy } built when built.IsBuilt() => toy.IsChosen ? Telling(toy.About) : new(toy.About, () => YesAbilityFunction(toy)),
        { } built when built.IsBuilt() => Telling(TextLibrary.showText("tX_constructionDone")),
        { } plan when plan.IsDue() => Offer(plan),
        _ => Telling(TextLibrary.showText("tX_notToday")),
    };

    private static ConfirmationPanel Telling(string text)
    {
        var message = new ConfirmationPanel();
        message.Refuse(text);
        return message;
    }

    private BuildQuestion Offer(Construction plan)
    {
        var (ready, missing) = plan.Toy == null
            ? ("tX_renovationCompleteRequirement", "tX_didntcompletedRequirement")
            : ("tX_makeToyCompleteRequirement", "tX_didntcompletedToyRequirement");
        var question = new BuildQuestion(plan.Materials, TextLibrary.showText(ready), TextLibrary.showText(missing, plan.Materials.Text),
            () => startConstructionFunction(plan));
        // BuildQuestion has already refused when materials are missing, and that message stays.
        // The skills are the reason only when all materials are there.
        if (plan.Materials.AreThere && !plan.HasSkills) question.Refuse(TextLibrary.showText("tX_buildNeedsSkill"));
        // The note appears whenever skills are asked for, green when they suffice and red when
        // not; an empty text leaves it out.
        if (plan.SkillText is { Length: > 0 } skills)
            question.frame.Note = plan.HasSkills ? ColorText.ToGreen(skills) : ColorText.ToRed(skills);
        return question;
    }

    private void YesAbilityFunction(Toy toy)
    {
        toy.Choose();
        closeMenu();
    }

    private void startConstructionFunction(Construction plan)
    {
        var isBridge = item_ToBuild == itemToBuild.jembatanRusak;
        // Asked before Finish and the work break, so an objection leaves the bridge unbuilt and
        // the game state as it was.
        if (isBridge && BridgeObjection is { } objection)
        {
            _gamebase.startConversation(TextLibrary.showText(objection));
            return;
        }
        Log.Info($"{item_ToBuild} takes {debugHelper.displayArray(plan.Materials.Things)}");
        plan.Finish();
        // Only the child's room can fulfil a wish; for all other targets this is null and the
        // usual closing text is used.
        var wish = item_ToBuild == itemToBuild.childRoom ? WishForRoom : null;
        var packet = WorkBreak.Build(this, plan.Materials, Construction.Cost, wish == null ? "tX_constructionDone" : "tX_questDone");
        if (wish != null)
        {
            wish.roomDone = true;
            QuestManager.finishChildGrowthQuest(wish);
        }
        // Puts a later clock back to 990 and leaves an earlier one alone.
        if (isBridge) GameData.currentTime = Math.Min(GameData.currentTime, BridgeDoneBy);
        // Changes the packet that the work break returned, so that the player comes back in front
        // of the hotel.
        if (item_ToBuild == itemToBuild.hotelEnaEna)
            (packet.sceneToMoveTo, packet.playerPosition) = (nameof(sceneName.area04), beforeTheHotel);
    }

    /// <summary>
    /// Looks only at the first quest taken; an empty list or another kind of quest gives null.
    /// </summary>
    private static ChildGrowthQuest? WishForRoom =>
        QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.buildRoom } wish, ..] ? wish : null;

    /// <summary>Why the player cannot repair the bridge now; null when he can. It is far from home, so he needs daylight, and energy
    /// for the way back.</summary>
    private static string? BridgeObjection =>
        GameData.daypart is dayPart.afternoon or dayPart.night or dayPart.midnight ? "tX_accessForbiddenAfterDayLight"
        : GameData.energy <= Construction.Cost.Energy ? "tX_accessForbiddenEnergy"
        : null;
}
