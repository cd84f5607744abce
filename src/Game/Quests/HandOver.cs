namespace CoreGame;

/// A thing from the belt is held out to a resident. What he does not take stays there, and the player thinks why.
internal sealed class HandOver(gameBase scene, NPCData resident)
{
    public void Give(InventoryItemBase item, int beltIndex)
    {
        var isSpecial = item.type == itemTypeEnum.special;
        if (isSpecial && IsNotTheOneToLearnWith) return;
        if (item.type is itemTypeEnum.nonInteractable or itemTypeEnum.unused) Refuse("tX_itemCannotBeUsed");
        else if (IsStranger && item.libraryIndex != (int)ItemEnum.SuratWarga) Think("tX_notIntroduced");
        else if (GameData.daypart == dayPart.midnight && gameBase.IsWife(resident)) Think("tX_wifeSleeping");
        else if (QuestManager.CheckQuestItem(item.libraryIndex, resident, out var isTaken))
        {
            if (isTaken) QuestManager.TakeFromBelt(beltIndex);
            if (item.libraryIndex == (int)ItemEnum.SuratWarga) LetterGuide.LeadOn();
        }
        else if (item.libraryIndex == (int)ItemEnum.SuratWarga)
            Refuse(GameData.CITIZEN_LETTERS_NPC[(int)resident.alias] == 1 ? "tX_letterAlreadyDelivered" : "tX_letterForNobody");
        else if (isSpecial) Refuse("tX_shouldKeepItem");
        // Presents cannot be given yet, and the player should not think that he has missed
        else Think("tX_notToday");
    }

    private bool IsNotTheOneToLearnWith =>
        BagLessons.Letter == LetterStep.HandOver && resident.alias != TutorialManagerGlobal.NPCTargetCitizensLetter;

    /// Whoever has sent the player on his way knows him.
    private bool IsStranger =>
        resident.friendshipStatus < 1 && !QuestManager.takenGuidanceQuest.Exists(quest => quest.owner == (int)resident.alias);

    private void Think(string key) => scene.startConversation(TextLibrary.showText(key));

    private void Refuse(string key)
    {
        Think(key);
        soundLibrary.playSound(soundEnum.zonk);
    }
}
