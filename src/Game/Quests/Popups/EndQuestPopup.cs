namespace CoreGame;

/// <summary>The last words about a quest that is done. The reward follows.</summary>
[Popup(popupName.endQuest)]
public sealed class EndQuestPopup : DialogueSystem
{
    private object? finished;
    private bool isOver;

    // What comes later waits until the reward has been seen
    public override bool HasFollowUp => false;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        finished = storedData;
        var words = QuestEnding.LastWords(finished);
        StartConversation(words.Texts, words.Speakers, words.Expressions, nameof(portraitOption.Anonim));
    }

    public override void EndDialogue()
    {
        isOver = true;
        switch (finished)
        {
            case ChildSchoolQuest:
                closeMenu();
                SchoolHours.ReportToSchool(breakEnum.undefined);
                break;
            case SecondDateQuest wish when SecondDates.IsPartnersOwn(wish):
                closeMenu();
                SecondDates.AskForSecondDate((NPCAlias)wish.owner);
                QuestManager.SecondDateGiveOption((NPCAlias)wish.owner);
                break;
            default:
                _gamebase.InstantiatePopup(popupName.questReward, finished);
                break;
        }
        QuestManager.QuestRefresh();
    }

    /// <summary>When the talk is interrupted, the reward comes later.</summary>
    protected override void Removed()
    {
        base.Removed();
        if (isOver) return;
        // A partner gives the reward after the player's answer, and she asks for that answer when they next talk
        if (finished is SecondDateQuest wish && SecondDates.IsPartnersOwn(wish)) SecondDates.AskForSecondDate((NPCAlias)wish.owner);
        else PopUpManager.Queue(popupName.questReward, finished);
    }
}
