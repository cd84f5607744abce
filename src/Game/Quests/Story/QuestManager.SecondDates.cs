namespace CoreGame;

/// What bachelorettes ask for before a second date, and how the player answers.
public static partial class QuestManager
{
    /// Not the quest of somebody who only helps her.
    public static bool IsPartnersOwn(SecondDateQuest quest) => ((NPCAlias)quest.owner).ToString() == quest.linkName;

    /// The message in the language of the moment.
    public static void reSetSecondDateSmsInfo(SecondDateQuest quest)
    {
        var writer = (NPCAlias)quest.owner switch
        {
            NPCAlias.BangTigor => "tigor",
            NPCAlias.BuTuti => "tuti",
            NPCAlias.MpokLela => "mpokLela",
            NPCAlias.BuNoer => "buNoer",
            NPCAlias.Milah => "Milah",
            NPCAlias.Imas => "Imas",
            var owner => owner.ToString().ToLowerInvariant(),
        };
        quest.smsInfoDetail = TextLibrary.Find("tX_secondDateSmsInfoDetail_", writer) ?? quest.smsInfoDetail;
    }

    public static void deleteSecondDateQuest(SecondDateQuest quest)
    {
        takenSecondDateQuest.Remove(quest);
        removeQuestFromNewNotice(quest);
        if (!quest.isDone) gameBase.instance?.startConversation(TextLibrary.showText("tX_secondDateQuestCancel"));
    }

    /// Her wish is fulfilled, and the question is open.
    public static void AskForSecondDate(NPCAlias partner)
    {
        if (partner.ToWife() is var wife and not WifeAlias.none)
            GameData.SECOND_DATE_QUEST_STATUS[(int)wife] = GameData.EVENT_COMPLETED[(int)GameData.heart4EventOwner[(int)wife]] = 1;
        GameData.secondDatePlayerHasAsnwer = false;
        NPCDataLibrary.getCharacter(partner)?.secondDateAnswer = 0;
    }
}
