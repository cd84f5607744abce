namespace CoreGame;

/// Tells the player of a quest that he has taken, and how far he is with it.
[Popup(popupName.remindQuest)]
public sealed class RemindQuestPopup : QuestTalk
{
    private object? reminded;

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
                Show(wish);
                break;
            case GuidancereminderAspect { _quest: var step }:
                Remind(step);
                if (step.questType is GuidanceQuestType.Lunar2025NewYear02 or GuidanceQuestType.BecomeTirovanLeader
                    or GuidanceQuestType.CollectingShopRent)
                    panelquest.Progress = step.reqText;
                if (step.questType == GuidanceQuestType.Lunar2025NewYear04)
                    panelquest.Requirement.Tile().displayQuestSlot(
                        CostumeLibrary.instance.ReferenceCostumeList[(int)costume.BajuLunar], false);
                break;
            case CommonreminderAspect { _quest: var quest }:
                Remind(quest);
                panelquest.Requirement.AskMoney(quest.reqMoneyAmountTarget, GameData.money >= quest.reqMoneyAmountTarget);
                if (quest.rewardType == RewardType.RefrigatorAccess) panelquest.Reward.Tile().displayQuestSlot(quest.rewardType, false);
                break;
        }
        panelquest.Visible = !panelquest.IsEmpty;
    }

    public override void EndDialogue() => _popupmanager.BeforeQueue(() =>
    {
        closeMenu();
        if (reminded != null) QuestManager.AfterReminder(reminded);
        QuestManager.QuestRefresh();
    });

    protected override void Agree() => EndDialogue();

    private void Remind(StoryQuest quest)
    {
        reminded = quest;
        Show(quest, isTaken: true);
        Talk(quest.Speaker, expressionOption.Normal, quest.reminderDialogue);
    }
}
