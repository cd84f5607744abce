namespace CoreGame;

/// What bachelorettes ask for before a second date, and how the player answers.
public static partial class QuestManager
{
    /// Not the quest of somebody who only helps her.
    public static bool IsPartnersOwn(SecondDateQuest quest) => ((NPCAlias)quest.owner).ToString() == quest.linkName;

    /// Her wish is fulfilled, and the question is open.
    public static void AskForSecondDate(NPCAlias partner)
    {
        if (partner.ToWife() is var wife and not WifeAlias.none)
            GameData.SECOND_DATE_QUEST_STATUS[(int)wife] = GameData.EVENT_COMPLETED[(int)GameData.heart4EventOwner[(int)wife]] = 1;
        GameData.secondDatePlayerHasAsnwer = false;
        NPCDataLibrary.getCharacter(partner)?.secondDateAnswer = 0;
    }
}
