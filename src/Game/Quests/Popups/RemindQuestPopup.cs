namespace CoreGame;

/// <summary>Tells the player of a quest that he has taken, and how far he is with it.</summary>
[Popup(popupName.remindQuest)]
public sealed class RemindQuestPopup : QuestTalk
{
    private object? reminded;

    /// <summary>False without a panel: then there is nothing to agree to, only to read on.</summary>
    protected override bool EndsInChoice => LateAnswers != null;
    protected override Button? WayBack => yesButton;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        switch (storedData)
        {
            case reminderAspect { _quest: var quest }:
                reminded = quest;
                Show(quest, isTaken: true);
                break;
            case ChildGrowthreminderAspect { _quest: var need }:
                Show(need, isTaken: true);
                break;
            case SecondDateQuestAspect { _quest: var wish }:
                Show(wish, isTaken: true);
                break;
            case GuidancereminderAspect { _quest: var step }:
                Remind(step);
                if (step.questType is GuidanceQuestType.Lunar2025NewYear02 or GuidanceQuestType.BecomeTirovanLeader)
                    panelquest.Progress = step.reqText;
                // Line by line they would not fit beside the speaker
                if (step.questType == GuidanceQuestType.CollectingShopRent)
                    panelquest.Progress = $"{TextLibrary.showText("tX_store")} {QuestProgress.Shops}";
                break;
            case CommonreminderAspect { _quest: var quest }:
                Remind(quest);
                break;
        }
        if (!panelquest.IsEmpty) return;
        (LateAnswers, panelquest.Visible) = (null, false);
    }

    public override void EndDialogue()
    {
        closeMenu();
        if (reminded != null) FollowUps.AfterReminder(reminded);
        QuestManager.QuestRefresh();
    }

    protected override void Agree() => EndDialogue();

    private void Remind(StoryQuest quest)
    {
        reminded = quest;
        Show(quest, isTaken: true);
    }
}
