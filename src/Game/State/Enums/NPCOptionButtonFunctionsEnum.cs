namespace CoreGame;

/// <summary>What a button in the menu of a resident or a pet can do by itself.</summary>
public enum NPCOptionButtonFunctionsEnum
{
    none = -1, giveFoodToChild, ChildPlantCare, ChildTreasureHunt, ChildFishing, specialStorePakRT, payBills, buyCoupon,
    petConversation, petAdopt, petTraining, petFollow, petInventory, petGiveItem, petUnfollow, acceptSecondDate,
    declineSecondDate, husbandRequest, takeSomething, joinEvent, openFridge, Lunar2025, IdulAdha2025,
}
