/*
 * Offers a quest and runs the matching acceptance when the player agrees. processStoredData
 * recognises the kind of offer by its type, and for each it sets the buttons, shows the quest and
 * stores in accept what agreeing will do. Agree leads to AcceptQuest, which runs that action once,
 * so accept must be set before the player answers.
 */
namespace CoreGame;

/// <summary>Somebody asks the player for help. What wife and child need cannot be declined.</summary>
[Popup(popupName.startQuest)]
public sealed class StartQuestPopup : QuestTalk
{
    private readonly PushButton noButton;
    private bool alreadyAcceptQuest;
    /// <summary>
    /// Does nothing by default, so data without a case below leaves nothing to accept.
    /// </summary>
    private Action accept = () => { };

    public StartQuestPopup() => closeButton = noButton = panelquest.Answer("no", UITextDisplay.NO, ButtonKind.Leave);

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        switch (storedData)
        {
            case giveQuestAspect { _quest: { } quest, _questmanagertype: var type }:
                // With null there is no button to decline, and Ask then shows OK in place of the
                // YES given here.
                Ask(type == QuestManagerType.NgidamQuest ? null : UITextDisplay.NO, UITextDisplay.YES);
                Show(quest, isTaken: false);
                accept = () => QuestManager.Accept(quest, type);
                break;
            // Reached only when _quest is null. Agreeing starts the travel package and does not
            // use the quest shown.
            case giveQuestAspect { _commonquest: { } quest }:
                Ask(UITextDisplay.NO, UITextDisplay.YES);
                Show(quest, isTaken: false);
                accept = QuestManager.AcceptTravelPackage;
                break;
            case childGrowthQuestAspect { _quest: var need }:
                Ask(decline: null);
                Show(need, isTaken: false);
                accept = () => QuestManager.Accept(need);
                break;
            case childSchoolQuestAspect { _quest: var help }:
                Ask(UITextDisplay.CANCEL);
                Show(help);
                accept = () => QuestManager.Accept(help);
                break;
            case SecondDateQuestAspect { _quest: var wish }:
                Ask(UITextDisplay.CANCEL);
                Show(wish, isTaken: false);
                accept = () => QuestManager.Accept(wish);
                break;
        }
    }

    /// <summary>The popup stays for the answer.</summary>
    public override void EndDialogue() => TakeFocus(yesButton);

    protected override void Agree() => AcceptQuest();

    private void AcceptQuest()
    {
        if (alreadyAcceptQuest) return;
        // Set before anything else, so that a second press cannot accept twice.
        alreadyAcceptQuest = true;
        closeMenu();
        // The quest arrives on the phone
        soundLibrary.playSound(soundEnum.electronicOpen);
        accept();
        QuestManager.QuestRefresh();
    }

    private void Ask(UITextDisplay? decline, UITextDisplay agree = UITextDisplay.OK)
    {
        yesButton.Text = TextDisplayHelper.DisplayUIText(decline == null ? UITextDisplay.OK : agree);
        noButton.Visible = decline != null;
        if (decline is { } label) noButton.Text = TextDisplayHelper.DisplayUIText(label);
    }

    private void Show(ChildSchoolQuest help)
    {
        // A task of null means that the panel repeats the spoken line; delivery and homework have
        // a task text of their own.
        var (wish, task) = help.questType switch
        {
            ChildSchoolQuestType.giveFood => ("tX_childSchoolStart_givefood", null),
            ChildSchoolQuestType.giveTools => ("tX_childSchoolStart_givetools", null),
            ChildSchoolQuestType.deliveryHelp => ("tX_childSchoolStart_delivery", "tX_childSchoolTask_delivery"),
            _ => ("tX_childSchoolStart_homework", "tX_childSchoolTask_homework"),
        };
        // Fetched once and kept, so that panel and speech use the same line.
        var line = Turns.Next(wish);
        panelquest.Task = TextLibrary.showText(task ?? line, gameBase.GetAreaTx(sceneName.inside_kelasSD));
        panelquest.Show(help, isTaken: false);
        Talk(nameof(portraitOption.PlayerChild), expressionOption.Normal, TextLibrary.showText(line));
    }
}
