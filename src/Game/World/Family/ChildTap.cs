using Function = CoreGame.NPCOptionButtonFunctionsEnum;

namespace CoreGame;

/// <summary>Answers a tap on the player's child: it complains about the dark, talks, or offers what it can do and needs.</summary>
internal sealed class ChildTap(gameBase scene, NPCInteraction child)
{
    /// <summary>In the order of `GameData.CHILD_ABILITY`.</summary>
    private static readonly Function[] abilities = [Function.ChildTreasureHunt, Function.ChildFishing, Function.ChildPlantCare];

    private bool IsAtHome => gameBase.IsFamilyHome(scene.GetSceneName());

    /// <summary>True when the child needs the player, so that a sign shows over its head.</summary>
    public static bool HasNews => gameBase.instance is { isOutsideTirovan: false } scene && !scene.isInSpecialScene()
        && GameData.daypart != dayPart.midnight && !GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS
        && (QuestManager.AvailableChildSchoolQuest.Count > 0 || IsHungry(scene));

    public void Answer()
    {
        // The sleeping child does not turn to the player
        if (GameData.daypart == dayPart.midnight) child.startConversation();
        else if (GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS) Say(ChildTalks.OnTheWayToSchool);
        else if (IsAtHome && !GameData.utilityBillIsPaid) Say(ChildTalks.AboutBills());
        else if (Choices().Select(choice => new NPCOption("", choice)).ToList() is { Count: > 1 } options)
            scene.InstantiatePopup(
                popupName.NPCOption, new NPCOptionPacket { NPCGameObject = child.Entity, buttonIdentifierList = options });
        else Say(child.NextTalk());
    }

    private static bool IsHungry(gameBase scene) => scene.GetSceneName() == nameof(sceneName.inside_rumah)
        && QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.giveFood, givingFoodDone: false }, ..];

    private IEnumerable<OptionAspect> Choices()
    {
        yield return new conversationAspect(child);
        if (scene.isOutsideTirovan) yield break;
        if (GameData.CHILD_SCHOOL_STATUS && QuestManager.CheckReadyChildSchoolQuest() is [var help, ..])
            yield return new ChildSchoolreminderAspect(help);
        if (IsHungry(scene)) yield return new functionAspect(Function.giveFoodToChild);
        var today = abilities.Where((_, i) => GameData.CHILD_ABILITY[i] >= 1 && GameData.TODAY_CHILD_ABILITY[i] >= 1);
        foreach (var ability in today.Take(IsAtHome ? 1 : 0)) yield return new functionAspect(ability);
    }

    private void Say(Talk talk) => scene.startConversation(talk, ChildPlacer.Name, null);
}
