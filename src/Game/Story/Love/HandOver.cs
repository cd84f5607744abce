namespace CoreGame;

/// <summary>Offers an item from the belt to a resident. If he does not take it, it stays there, and the player thinks why.</summary>
internal sealed class HandOver(gameBase scene, NPCData resident, InventoryItemBase item, int beltIndex)
{
    private int joy;

    public NPCData Resident => resident;
    public ItemEnum Thing => (ItemEnum)item.libraryIndex;
    public gameBase Stage => scene;

    /// <summary>True on Sundays: a date that is agreed on a Sunday is for the next one.</summary>
    public static bool IsForNextWeek => GameData.DAY == (int)dayEnum.Sunday;

    public void Give()
    {
        var isSpecial = item.type == itemTypeEnum.special;
        if (isSpecial && IsNotTheOneToLearnWith) return;
        if (item.type is itemTypeEnum.nonInteractable or itemTypeEnum.unused) Refuse("tX_itemCannotBeUsed");
        else if (IsStranger && Thing != ItemEnum.SuratWarga) Think("tX_notIntroduced");
        else if (StoryFacts.IsWifeAsleep && StoryFacts.IsWife(resident.alias)) Think("tX_wifeSleeping");
        // Whoever has waited for the player in vain speaks of that first, and takes things afterwards
        else if (Dates.WasStoodUp(resident)) scene.startConversation(Talk.Of([Greeting.Of(resident)]), $"{resident.alias}", null);
        else if (item.type == itemTypeEnum.dateGift) Invitation.Offer(this);
        else if (item.type == itemTypeEnum.marriageProposal) Proposal.Offer(this);
        else if (QuestManager.CheckQuestItem(item.libraryIndex, resident, out var isTaken))
        {
            if (isTaken) QuestManager.TakeFromBelt(beltIndex);
            if (Thing == ItemEnum.SuratWarga) LetterGuide.LeadOn();
        }
        else if (Thing == ItemEnum.SuratWarga)
            Refuse(GameData.CITIZEN_LETTERS_NPC[(int)resident.alias] == 1 ? "tX_letterAlreadyDelivered" : "tX_letterForNobody");
        else if (Thing == ItemEnum.travelPaket && Honeymoon.CanBook(resident)) Honeymoon.Book(this);
        else if (isSpecial) Refuse("tX_shouldKeepItem");
        else if (resident.hasReceivedGift) Refuse("tX_haveGivenGift");
        else Present.Offer(this, item);
        if (joy > 0 && scene.PopUpObject is DialogueSystem talk) talk.StarParticle.Parent!.Add(new RisingHearts(joy));
    }

    public void Think(string key, string about = "") => scene.startConversation(TextLibrary.showText(key, about));

    public void Refuse(string key, string about = "")
    {
        Think(key, about);
        soundLibrary.playSound(soundEnum.zonk);
    }

    /// <summary>The resident's own answer.</summary>
    public void Say(string key, expressionOption expression) =>
        scene.startConversation(TextLibrary.showText(key), $"{resident.alias}", $"{expression}");

    /// <summary>Shows a happy answer: the resident's own words if he has any, otherwise the text with the key `otherwise`.</summary>
    public void Say(Dialogue own, string otherwise, object? followUp = null) => scene.startConversation(
        Talk.Of(own, TextLibrary.showText(otherwise), $"{resident.alias}", expressionOption.Happy), $"{resident.alias}", followUp);

    /// <summary>Removes the item from the belt. `hearts` is how many hearts rise to show the resident's joy.</summary>
    public void Take(int hearts)
    {
        DataLoader.removeBackpackItemFromIndex(beltIndex);
        joy = hearts;
    }

    /// <summary>The resident takes the thing and agrees to come on a Sunday.</summary>
    public void Accept()
    {
        Take(Present.MostHearts);
        soundLibrary.playSound(soundEnum.success);
    }

    private bool IsNotTheOneToLearnWith =>
        BagLessons.Letter == LetterStep.HandOver && resident.alias != TutorialManagerGlobal.NPCTargetCitizensLetter;

    /// <summary>True when the player has not met the resident and is not on an errand for him.</summary>
    private bool IsStranger => resident.friendshipStatus < 1
        && !QuestManager.takenGuidanceQuest.Exists(IsHis) && !QuestManager.takenCommonQuest.Exists(IsHis);

    private bool IsHis(StoryQuest quest) => quest.owner == (int)resident.alias;
}
