/*
 * Gives each option the words on its button and tells which options are marked as news. Of goes by
 * the type of the aspect, and the first arm that matches wins, so a special case, such as a pet
 * that is already searching, has to stand before the general arm of its type. An empty label
 * matters: unless the option has a buttonText, it gets no button, as with the fridge before
 * GET_FRIDGE_ACCESS is set. Second dates, guidance steps and most common quests first look for a
 * text of their own through OwnWords, then fall back on About or the quest's title.
 */
namespace CoreGame;

/// <summary>What stands on the buttons of a resident's menu.</summary>
public static class OptionLabels
{
    /// <summary>Empty for an aspect that means nothing now.</summary>
    public static string Of(OptionAspect aspect) => aspect switch
    {
        giveMoneyAspect money => TextLibrary.showText("tX_giveMoneyAspect", $"{money.moneyAmount}"),
        conversationAspect or popupAspect { popup: popupName.itemRetrieval } => TextLibrary.showText("tX_talkAspect"),
        runCutsceneAspect or cutsceneAspect => TextLibrary.showText("tX_romanticEvent"),
        giveQuestAspect offer => TextLibrary.showText(offer._questmanagertype switch
        {
            QuestManagerType.FurnitureQuest => "tX_questAspectBabyFurn",
            QuestManagerType.NgidamQuest => "tX_questAspectBabyRequest",
            QuestManagerType.childAbilityQuest => "tX_questAspectChildToy",
            _ => "tX_questAspectDaily",
        }),
        buyAspect { placeName: "inside_kantorLurah" } => TextDisplayHelper.DisplayUIText(UITextDisplay.CHANGENAME),
        buyAspect or popupAspect => TextDisplayHelper.DisplayUIText(UITextDisplay.BUY),
        reminderAspect => TextLibrary.showText("tX_questAspectRemind"),
        ChildGrowthreminderAspect => TextLibrary.showText("tX_ChildGrowthquestAspectRemind"),
        ChildSchoolreminderAspect => TextLibrary.showText("tX_ChildSchoolquestAspectRemind"),
        SecondDatereminderAspect date =>
            OwnWords(date._quest.linkName) ?? About(NPCDataLibrary.getCharacter(date._quest.linkName)?.GetName ?? ""),
        GuidancereminderAspect { _quest.questType: var step } =>
            OwnWords(step) ?? About($"{TextLibrary.showText("tX_guidancetext")} {(int)step + 1}"),
        CommonreminderAspect { _quest.questType: >= CommonQuestType.LunarQuest01 and <= CommonQuestType.LunarQuest05 } =>
            TextLibrary.showText("tX_LunarEvent"),
        CommonreminderAspect { _quest: var quest } => OwnWords(quest.questType) ?? quest.smsInfoTitle,
        fridgeAspect => GameData.GET_FRIDGE_ACCESS ? TextLibrary.showText("tX_kulkasTitle") : "",
        rentalShopAspect => TextLibrary.showText("tX_buttonRentalShop"),
        HiddenObjectAspect => TextLibrary.showText("tX_investigate"),
        functionAspect { function: NPCOptionButtonFunctionsEnum.petGiveItem, petdata.gettingItems: true } =>
            TextLibrary.showText("tX_petCommand_disableAutoFindItems"),
        functionAspect { function: NPCOptionButtonFunctionsEnum.joinEvent, eventType: BigEventTypeName.EidAdha }
            when App.Scenes.Current?.Name == "IdulAdhaScene" => TextLibrary.showText("tX_Help"),
        functionAspect ability => TextLibrary.showText(NPCOptionButton.Functions.GetValueOrDefault(ability.function)?.Label ?? ""),
        _ => "",
    };

    /// <summary>True for options that are marked in the menu: offers and holidays.</summary>
    public static bool IsNews(OptionAspect aspect) => aspect switch
    {
        giveQuestAspect => true,
        CommonreminderAspect common => common._quest.questType == CommonQuestType.QuestKulkasBuNoer,
        functionAspect ability => ability is
        {
            // Both the holiday and the function have to fit. A joinEvent that was set up without a
            // holiday has the type None and gets no mark, and neither does petFollow, whatever its
            // holiday.
            eventType: not BigEventTypeName.None,
            function: NPCOptionButtonFunctionsEnum.joinEvent or NPCOptionButtonFunctionsEnum.Lunar2025
                or NPCOptionButtonFunctionsEnum.IdulAdha2025,
        },
        _ => false,
    };

    /// <summary>How the player brings up a quest, by its type, or a second date, by the partner.</summary>
    private static string? OwnWords(object quest) => TextLibrary.showText($"tX_ask_{quest}") is { Length: > 0 } words ? words : null;
    /// <summary>
    /// The common sentence for a quest without words of its own. The subject is the partner's name,
    /// empty if the character is not found, or the guidance text with a number that counts from
    /// one: a step with the value 0 is shown as 1.
    /// </summary>
    private static string About(string subject) => TextLibrary.showText("tX_SecondDateQuestAspectRemind", subject);
}
