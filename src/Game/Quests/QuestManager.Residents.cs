namespace CoreGame;

/// <summary>Who offers which quest, and who waits for one to be done.</summary>
public static partial class QuestManager
{
    public static List<Quest> CheckIfAcceptedQuestForNPCExist(string npcName) => Of(npcName, takenDailyQuest);
    public static List<Quest> CheckIfAcceptedFurnitureQuestForNPCExist(string npcName) => Of(npcName, takenFurnitureQuest);
    public static List<Quest> CheckIfAcceptedAbilityToyQuestForNPCExist(string npcName) => Of(npcName, takenAbilityToyQuest);
    public static List<Quest> CheckIfAcceptedNgidamQuestForNPCExist(string npcName) => Of(npcName, takenNgidamQuest);
    public static List<Quest> CheckIfAvailableDailyQuestForNPCExist(string npcName) => Of(npcName, AvailableDailyQuest);
    public static List<Quest> CheckIfAvailableFurnitureQuestForNPCExist(string npcName) => Of(npcName, AvailableFurnitureQuest);
    public static List<Quest> CheckIfAvailableAbilityToyQuestForNPCExist(string npcName) => Of(npcName, AvailableAbilityToyQuest);

    /// <summary>True when a resident shows that she has an errand. The wife tells it at home.</summary>
    public static bool checkDailyQuestByNPCName(string npcName) =>
        gameBase.instance is { } scene && !scene.isInSpecialScene() && !GameData.SCENE_OUTSIDE_TIROVAN.Contains(scene.GetSceneName())
        && npcName != GameData.Wife.ToString()
        && AvailableDailyQuest.Exists(quest => ((NPCAlias)quest.owner).ToString() == npcName);

    /// <summary>True when the motorbike driver has a parcel for the child.</summary>
    public static bool checkOjolByNPCName(string npcName) =>
        npcName.Equals("ojol", StringComparison.OrdinalIgnoreCase) && gameBase.instance?.isInSpecialScene() == false
        && takenChildGrowthQuest.Exists(quest => quest.questType == ChildGrowthQuestType.deliveryMan);

    public static bool isKakekSenDie() => StoryFacts.HasKakekSenDied;

    /// <summary>True when a quest of Kakek Sen or Teh Imas is open. Daily errands do not count.</summary>
    public static bool isAnyQuestKakekSenAndImas() =>
        ((List<Quest>[])[AvailableFurnitureQuest, takenFurnitureQuest, AvailableAbilityToyQuest, takenAbilityToyQuest])
            .SelectMany(quests => quests).Select(quest => quest.owner)
            .Concat(AvailableSecondDateQuest.Concat(takenSecondDateQuest).Select(quest => quest.owner))
            .Concat(takenGuidanceQuest.Select(quest => quest.owner))
            .Any(owner => (NPCAlias)owner is NPCAlias.KakekSen or NPCAlias.TehImas);

    /// <summary>Removes the errands of people who are no longer there to ask for them.</summary>
    public static void DropErrandsOf(params NPCAlias[] owners)
    {
        AvailableDailyQuest.RemoveAll(IsTheirs);
        takenDailyQuest.FindAll(IsTheirs).ForEach(UnreadQuests.Remove);
        takenDailyQuest.RemoveAll(IsTheirs);

        bool IsTheirs(Quest quest) => owners.Contains((NPCAlias)quest.owner);
    }

    private static List<Quest> Of(string npcName, List<Quest> quests) =>
        NPCDataLibrary.getCharacter(npcName) is { } owner ? quests.FindAll(quest => quest.owner == (int)owner.alias) : [];
}
