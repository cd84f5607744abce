namespace CoreGame;

/// <summary>A button in the menu of a resident: its label, and the aspect of the resident that it stands for.</summary>
public sealed partial class NPCOption(string buttonText = "", OptionAspect? aspect = null)
{
    /// <summary>Empty for the usual label of its aspect.</summary>
    public string buttonText = buttonText;

    public OptionAspect Aspect { get; private set; } = aspect ?? new functionAspect(NPCOptionButtonFunctionsEnum.none);

    /// <summary>The popup that the button opens, and its data; null for a button that acts by itself or has nothing to do now.</summary>
    public (popupName Popup, object? Data)? Destination => Aspect switch
    {
        giveQuestAspect => (popupName.startQuest, Aspect),
        buyAspect shop => CounterOf(shop.placeName) is { } popup ? (popup, null) : null,
        reminderAspect or ChildGrowthreminderAspect => (popupName.remindQuest, Aspect),
        ChildSchoolreminderAspect school => (popupName.startQuest, new childSchoolQuestAspect(school._quest)),
        SecondDatereminderAspect { _quest: var date } =>
            (date.isActive ? popupName.remindQuest : popupName.startQuest, new SecondDateQuestAspect(date)),
        GuidancereminderAspect { _quest: { isDone: true, isOtherConditionDone: true } } => null,
        CommonreminderAspect { _quest: { isDone: true, isOtherConditionDone: true } } => null,
        GuidancereminderAspect or CommonreminderAspect => (popupName.remindQuest, Aspect),
        functionAspect ability => NPCOptionButton.Functions.GetValueOrDefault(ability.function)?.Popup is { } popup ? (popup, ability.petdata) : null,
        fridgeAspect { isUsed: true } => GameData.GET_FRIDGE_ACCESS ? (popupName.refrigatorWarungPopUp, null) : null,
        rentalShopAspect shop => (popupName.generalNotice, shop.packet),
        popupAspect other => (other.popup, null),
        _ => null,
    };

    private static popupName? CounterOf(string shop) =>
        Enum.TryParse<popupName>(Places.All[shop].Objects.FirstOrDefault(thing => thing.Serves.Length > 0)?.Popup, out var popup) ? popup : null;
}
