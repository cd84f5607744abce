namespace CoreGame;

/// <summary>What a button in the menu of a resident stands for.</summary>
public abstract record OptionAspect;

public sealed record conversationAspect(IConversationPartner _npcinteraction) : OptionAspect;

/// <summary>One of the two quests is set.</summary>
public sealed record giveQuestAspect(Quest? _quest, CommonQuest? _commonquest, QuestManagerType _questmanagertype) : OptionAspect
{
    public giveQuestAspect(Quest quest, QuestManagerType type) : this(quest, null, type) { }
    public giveQuestAspect(CommonQuest quest, QuestManagerType type) : this(null, quest, type) { }
}

// The quests of the family and the story while they are offered
public sealed record childGrowthQuestAspect(ChildGrowthQuest _quest) : OptionAspect;
public sealed record childSchoolQuestAspect(ChildSchoolQuest _quest) : OptionAspect;
public sealed record SecondDateQuestAspect(SecondDateQuest _quest) : OptionAspect;
public sealed record CommonQuestAspect(CommonQuest _quest) : OptionAspect;

/// <summary>Pays what a quest asks for.</summary>
public sealed record giveMoneyAspect(Quest _quest, int moneyAmount) : OptionAspect;

public sealed record reminderAspect(Quest _quest) : OptionAspect;
public sealed record ChildGrowthreminderAspect(ChildGrowthQuest _quest) : OptionAspect;
public sealed record ChildSchoolreminderAspect(ChildSchoolQuest _quest) : OptionAspect;
public sealed record SecondDatereminderAspect(SecondDateQuest _quest) : OptionAspect;
public sealed record GuidancereminderAspect(GuidanceQuest _quest) : OptionAspect;
public sealed record CommonreminderAspect(CommonQuest _quest) : OptionAspect;

/// <summary>A shop, by the name of its scene.</summary>
public sealed record buyAspect(string placeName) : OptionAspect;
public sealed record fridgeAspect(popupName _popupName = popupName.refrigatorWarungPopUp, bool isUsed = true) : OptionAspect;
public sealed record rentalShopAspect(RentalShopPacket packet) : OptionAspect;
public sealed record popupAspect(popupName popup) : OptionAspect;

/// <summary>A romance with the wife, remembered once it has been played.</summary>
public sealed record runCutsceneAspect(cutsceneTitleEnum _cutscene) : OptionAspect;
public sealed record cutsceneAspect(CutScene _cutscene) : OptionAspect;
public sealed record HiddenObjectAspect(HiddenObjectPacket hiddenObjectPacket) : OptionAspect;

/// <summary>Something the menu does by itself, for a pet or for a step of a holiday's story.</summary>
public sealed record functionAspect(
    NPCOptionButtonFunctionsEnum function, petData? petdata = null,
    BigEventTypeName eventType = BigEventTypeName.None, int eventNumber = -1) : OptionAspect;
