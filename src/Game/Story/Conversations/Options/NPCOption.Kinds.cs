/*
 * Sets up an option by storing one aspect, whose type says what kind of option it is. The type of
 * the argument selects the overload of enableButton, and each overload wraps its argument and
 * passes it to For. The properties cast the aspect back and give null, none, None, -1 or false
 * when the option is of another kind. OptionLabels and NPCOptionButton go by the same aspect, so a
 * new kind needs an arm in Of, and one in Choose if it has no destination.
 */
using Function = CoreGame.NPCOptionButtonFunctionsEnum;

namespace CoreGame;

/// <summary>For every kind of option, a method that sets it up and a property that reads it. Only the property of the chosen kind has a
/// value.</summary>
public sealed partial class NPCOption
{
    public NPCOption enableButton(IConversationPartner partner) => For(new conversationAspect(partner));
    /// <summary>
    /// The name also decides the label: "inside_kantorLurah" offers a change of name, any other
    /// place a purchase.
    /// </summary>
    public NPCOption enableButton(string locationName) => For(new buyAspect(locationName));
    /// <summary>
    /// The type of the manager selects the label of the offer, for example the one for baby
    /// furniture with FurnitureQuest.
    /// </summary>
    public NPCOption enableButton(Quest quest, QuestManagerType type) => For(new giveQuestAspect(quest, type));
    /// <summary>
    /// The amount has to equal that of an unpaid wish of the quest, since Pay finds the wish by it.
    /// </summary>
    public NPCOption enableButton(Quest quest, int moneyAmount) => For(new giveMoneyAspect(quest, moneyAmount));
    public NPCOption enableButton(Quest quest) => For(new reminderAspect(quest));
    public NPCOption enableButton(ChildGrowthQuest quest) => For(new ChildGrowthreminderAspect(quest));
    public NPCOption enableButton(ChildSchoolQuest quest) => For(new ChildSchoolreminderAspect(quest));
    public NPCOption enableButton(SecondDateQuest quest) => For(new SecondDatereminderAspect(quest));
    public NPCOption enableButton(GuidanceQuest quest) => For(new GuidancereminderAspect(quest));
    public NPCOption enableButton(CommonQuest quest) => For(new CommonreminderAspect(quest));
    /// <summary>
    /// Played by title: Choose marks it as seen, unlocks it in the gallery and changes the scene if
    /// it belongs elsewhere. The overload for a CutScene only plays it, in the present scene.
    /// </summary>
    public NPCOption enableButton(cutsceneTitleEnum romance) => For(new runCutsceneAspect(romance));
    public NPCOption enableButton(CutScene cutscene) => For(new cutsceneAspect(cutscene));
    public NPCOption enableButton(HiddenObjectPacket search) => For(new HiddenObjectAspect(search));
    public NPCOption enableButton(popupName fridge) => For(new fridgeAspect(fridge));
    public NPCOption enableButton(RentalShopPacket shop) => For(new rentalShopAspect(shop));
    /// <summary>
    /// Has a name of its own because the overload of enableButton that takes a popupName is the one
    /// for the fridge.
    /// </summary>
    public NPCOption enableToPopupButton(popupName popup) => For(new popupAspect(popup));

    /// <summary>
    /// Function is the enum here, not the record in NPCOptionButton. The defaults mean that there
    /// is no holiday, and they equal what _currentEventType and _currentEventNumber give for an
    /// option of another kind.
    /// </summary>
    public NPCOption enableButton(Function function, BigEventTypeName holiday = BigEventTypeName.None, int eventnumber = -1) =>
        For(new functionAspect(function, null, holiday, eventnumber));

    public NPCOption enablePetConversationButton(petData pet) => For(new functionAspect(Function.petConversation, pet));
    public NPCOption enablePetAdoptButton(petData pet) => For(new functionAspect(Function.petAdopt, pet));
    public NPCOption enablePetTrainingButton(petData pet) => For(new functionAspect(Function.petTraining, pet));
    public NPCOption enablePetFollowButton(petData pet) => For(new functionAspect(Function.petFollow, pet));
    public NPCOption enablePetUnfollowButton(petData pet) => For(new functionAspect(Function.petUnfollow, pet));
    public NPCOption enablePetInventoryButton(petData pet) => For(new functionAspect(Function.petInventory, pet));
    /// <summary>
    /// One button for both directions: while the pet's gettingItems is true, OptionLabels shows the
    /// text for switching the search off.
    /// </summary>
    public NPCOption enablePetGiveItemButton(petData pet) => For(new functionAspect(Function.petGiveItem, pet));

    public conversationAspect? _conversationAspect => Aspect as conversationAspect;
    public buyAspect? _buyAspect => Aspect as buyAspect;
    public giveQuestAspect? _giveQuestAspect => Aspect as giveQuestAspect;
    public giveMoneyAspect? _givemoneyAspect => Aspect as giveMoneyAspect;
    public reminderAspect? _reminderAspect => Aspect as reminderAspect;
    public ChildGrowthreminderAspect? _childGrowthReminderAspect => Aspect as ChildGrowthreminderAspect;
    public ChildSchoolreminderAspect? _childSchoolReminderAspect => Aspect as ChildSchoolreminderAspect;
    public SecondDatereminderAspect? _secondDateReminderAspect => Aspect as SecondDatereminderAspect;
    public GuidancereminderAspect? _guidanceReminderAspect => Aspect as GuidancereminderAspect;
    public CommonreminderAspect? _commonReminderAspect => Aspect as CommonreminderAspect;
    public runCutsceneAspect? _runCutsceneAspect => Aspect as runCutsceneAspect;
    public cutsceneAspect? _cutsceneAspect => Aspect as cutsceneAspect;
    public HiddenObjectAspect? hiddenObjectAspect => Aspect as HiddenObjectAspect;
    public fridgeAspect? _fridgeAspect => Aspect as fridgeAspect;
    public RentalShopPacket? rentalShopPacket => (Aspect as rentalShopAspect)?.packet;
    public bool isPopupToOpen => Aspect is popupAspect;
    public popupName? popupToOpen => (Aspect as popupAspect)?.popup;

    /// <summary>
    /// Gives none for other kinds, so callers can compare it without first checking the kind, as
    /// NPCOptionPopup does when it looks for an invitation.
    /// </summary>
    public Function _otherFunctions => (Aspect as functionAspect)?.function ?? Function.none;
    public BigEventTypeName _currentEventType => (Aspect as functionAspect)?.eventType ?? BigEventTypeName.None;
    public int _currentEventNumber => (Aspect as functionAspect)?.eventNumber ?? -1;
    public petData? petdata => (Aspect as functionAspect)?.petdata;

    /// <summary>
    /// Replaces what was set before: after two calls on the same option only the second kind
    /// counts. Returning the option itself lets the caller create it and set it up in one
    /// expression.
    /// </summary>
    private NPCOption For(OptionAspect chosen)
    {
        Aspect = chosen;
        return this;
    }
}
