namespace CoreGame;

/// What bachelorettes ask for before a second date, and how the player answers.
public static partial class QuestManager
{
    /// Not the quest of somebody who only helps her.
    public static bool IsPartnersOwn(SecondDateQuest quest) => ((NPCAlias)quest.owner).ToString() == quest.linkName;
    public static void AskForSecondDate(NPCAlias partner) { }
}
