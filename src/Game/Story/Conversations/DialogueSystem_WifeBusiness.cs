namespace CoreGame;

/// <summary>In the morning the wife tells how her business goes, and hands over what it has brought.</summary>
[Popup(popupName.conversation_wifeBusiness)]
public sealed class DialogueSystem_WifeBusiness : DialogueSystem
{
    public override bool HasFollowUp => false;

    /// <summary>False, since the button would lead the player away before the wife has handed everything over.</summary>
    protected override bool TellsFavourites(NPCAlias alias) => false;

    public override void EndDialogue()
    {
        var brought = WifeBusiness.TakeRewards().rewards;
        closeMenu();
        var parcel = new multipleRewardPacket(brought) { IsOneParcel = true };
        if (brought.Count > 0) _gamebase.InstantiatePopup(popupName.multipleRewards, parcel);
    }
}
