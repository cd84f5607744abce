/*
 * Ties each function that a menu option can carry to the text key of its button and to what
 * happens on a click. OptionLabels reads the Label, and Choose runs Do with the option's aspect
 * after it has closed the menu. An entry either has a Popup, and then its Do is empty, or it has
 * work to do. The constructors of Function wrap the different kinds of work into one shape, so
 * that Choose need not know whether an entry wants a pet, a holiday or nothing.
 */
using static CoreGame.NPCOptionButtonFunctionsEnum;

namespace CoreGame;

/// <summary>The choices that are no quest, shop or story.</summary>
public sealed partial class NPCOptionButton
{
    /// <summary>What stands on each button, and what it does or opens.</summary>
    internal static readonly Dictionary<NPCOptionButtonFunctionsEnum, Function> Functions = new()
    {
        [giveFoodToChild] = new("tX_ChildGrowthFeedTxt", ChildBehaviourLibrary.feedChild),
        [ChildPlantCare] = new("tX_ChildAbilityGardenTxt", ChildBehaviourLibrary.plantCareStatement),
        [ChildTreasureHunt] = new("tX_ChildAbilityTreasureTxt", ChildBehaviourLibrary.generateTreasure),
        [ChildFishing] = new("tX_ChildAbilityFishingTxt", ChildBehaviourLibrary.generateFish),
        [specialStorePakRT] = new("tX_specialItemTxt", popupName.buySpecialPakRT),
        [payBills] = new("tX_specialPayBills", popupName.payUtilityBills),
        [buyCoupon] = new("tX_buyCouponsTxt", popupName.buyCoupon),
        [husbandRequest] = new("tX_requestToWifeOption", popupName.husbandRequestPopup),
        [acceptSecondDate] = new("tX_secondDateAcceptOption", () => QuestManager.SecondDateAnswerOption(true)),
        [declineSecondDate] = new("tX_secondDateDeclineOption", () => QuestManager.SecondDateAnswerOption(false)),
        [petConversation] = new("tX_petHouse_petConversation", pet => Stage.startConversation(pet)),
        [petAdopt] = new("tX_petHouse_petAdopt", Adopt),
        [petTraining] = new("tX_petHouse_petTraining", popupName.petTraining),
        [petFollow] = new("tX_petCommand_followPlayer", popupName.petFollow),
        [petUnfollow] = new("tX_petCommand_unfollowPlayer", SendHome),
        [petInventory] = new("tX_petCommand_carryItem", popupName.petInventory),
        [petGiveItem] = new("tX_petCommand_enableAutoFindItems", LetSearch),
        [joinEvent] = new("tX_joinEvent", Join),
        [Lunar2025] = new("tX_LunarEvent", (_, step) => KeepLunarNewYear(step)),
        [IdulAdha2025] = new("tX_IdulAdhaEvent", (_, step) => OrphansFeast.Accept(step)),
    };

    internal sealed record Function(string Label, Action<functionAspect> Do, popupName? Popup = null)
    {
        public Function(string label, popupName popup) : this(label, (functionAspect _) => { }, popup) { }
        /// <summary>
        /// For work that needs nothing from the option. The written type of the lambda's parameter
        /// selects the primary constructor; without it the lambda would fit the constructor for
        /// pets as well.
        /// </summary>
        public Function(string label, Action work) : this(label, (functionAspect _) => work()) { }
        /// <summary>
        /// Hands over the holiday and its number from the option; an entry that needs only the
        /// number drops the first.
        /// </summary>
        public Function(string label, Action<BigEventTypeName, int> join) : this(label, (functionAspect way) => join(way.eventType, way.eventNumber)) { }
        public Function(string label, Action<petData> tell) : this(label, (functionAspect way) =>
        {
            // An option that was set up without a pet does nothing here, so the work itself can
            // count on having one.
            if (way.petdata is { } pet) tell(pet);
        }) { }
    }
}
