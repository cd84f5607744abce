namespace CoreGame;

/// <summary>The phone's messages: one for every quest that the player has taken,
/// and for those that are over until he deletes them.</summary>
[Popup(popupName.smsQuest)]
public sealed class smsQuestScreen : hapeMenuBase
{
    // The steps of the letter lesson that take place on this screen. The step after each has the next number
    private const int ReadsFirstMessage = 0, AsksForGuide = 6, HasDelivered = 9;

    private readonly ScrollList inbox;
    /// <summary>Holds what covers the inbox or points into it.</summary>
    private readonly Widget front;
    private Widget? opened;

    public smsQuestScreen() : base(new PhoneFrame(""))
    {
        inbox = frame.Page.Add(new ScrollList { Name = "inbox", Size = frame.Page.Size });
        front = frame.Page.Add(new Widget());
    }

    private static int Lesson => TutorialManagerGlobal.GetStepCitizensLetter();
    /// <summary>The message that the player must read first in the lesson; null otherwise. The inbox then shows only this one.</summary>
    private static GuidanceQuest? FirstMessage =>
        Lesson == ReadsFirstMessage ? QuestManager.GetGuidanceQuest(GuidanceQuestType.CitizenLetters01) : null;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        regenerateQuests();
        TakeFocus();
    }

    public override void Start()
    {
        base.Start();
        var step = Lesson;
        if (step < 0) addBreakMarker();
        if (step == HasDelivered) TutorialManagerGlobal.StartCitizensLetter(HasDelivered + 1);
        if (step is AsksForGuide or HasDelivered && QuestManager.GetGuidanceQuest(GuidanceQuestType.CitizenLetters02) is { } letters)
            showDetailedInfo(QuestMessage.Of(letters));
        else if (FirstMessage != null) SetActionBackAndClose(null);
    }

    public override void backToCellphone()
    {
        if (front.Children is [MessageView]) closeDetailPanel();
        else base.backToCellphone();
    }

    /// <summary>Fills the list anew; it stays where the player has scrolled it to.</summary>
    private void regenerateQuests()
    {
        frame.Title = TextLibrary.showText("tX_app_messages");
        var first = FirstMessage;
        var messages = first == null ? QuestMessage.Inbox() : [QuestMessage.Of(first)];
        front.Clear();
        inbox.Clear();
        inbox.Visible = true;
        foreach (var message in messages)
            inbox.Add(new smsQuestButton(message, inbox.RowWidth, () => openDetail(message), () => confirmDelete(message)));
        inbox.Arrange();
        if (messages.Count == 0) Show(new EmptyInbox());
        // The arrow is not in the list, because the list would cut it off
        if (first != null) PointAt(front.Add(new Widget { Position = inbox.Children[0].Position + new Vector2(260, -30) }));
    }

    private void openDetail(QuestMessage message)
    {
        soundLibrary.playSound(soundEnum.popUp);
        opened = App.Scenes.Current?.Interface.Focus;
        showDetailedInfo(message);
        frame.Page.ComeFrom(1);
    }

    private void showDetailedInfo(QuestMessage message)
    {
        frame.Title = message.Sender;
        QuestManager.removeQuestFromNewNotice(message.Quest);
        var bar = message.Quest is GuidanceQuest step ? WayOn(step) : null;
        Show(new MessageView(message, frame.Page.Size, bar), bar is { Button.Enabled: true } ? bar.Button : frame.BackButton);
    }

    private void closeDetailPanel()
    {
        soundLibrary.playSound(soundEnum.electronicClose);
        regenerateQuests();
        // The row that now stands in its place takes over the mark
        if (Interface.ShowsFocus) TakeFocus(opened);
        frame.Page.ComeFrom(-1);
    }

    private ReplyBar? WayOn(GuidanceQuest step)
    {
        var guideMe = TextLibrary.showText("tX_GuideCitizenLetter");
        if (step.questType == GuidanceQuestType.CitizenLetters01 && Lesson == ReadsFirstMessage)
        {
            SetActionBackAndClose(GoOnWithLesson);
            return Pointed(new("app-cupboard", TextLibrary.showText("tX_guidanceQuestDetail_20"), "", guideMe, GoOnWithLesson));
        }
        if (step.questType != GuidanceQuestType.CitizenLetters02)
            return PlacePointer.LeadsTo(step.targetScene, _gamebase) ? new PlacePointer(step.targetScene, Leave) : null;
        var bar = new ReplyBar("question", TextLibrary.showText("tX_GuideCitizenLetterTitle"), "", guideMe, CallGuidePopup);
        if (Lesson != AsksForGuide) return bar;
        SetActionBackAndClose(null);
        return Pointed(bar);
    }

    private void CallGuidePopup()
    {
        soundLibrary.playSound(soundEnum.popUp);
        Add(Lesson == AsksForGuide ? new LetterGuide(GoOnWithLesson, isLesson: true) : new(FindReader, isLesson: false));
    }

    /// <summary>Closes the phone and helps the player with the next letter, unless a lesson needs the arrow.</summary>
    private void FindReader()
    {
        Leave();
        if (!TutorialManagerGlobal.isRunning) LetterGuide.ShowTheWay(_gamebase);
    }

    private void confirmDelete(QuestMessage message)
    {
        soundLibrary.playSound(soundEnum.close);
        Add(new ConfirmationPanel(TextLibrary.showText("tX_areyouSureMessage"), () =>
        {
            message.Delete?.Invoke();
            soundLibrary.playSound(soundEnum.garbageThrow);
            if (IsAlive) regenerateQuests();
        }).NoFirst());
    }

    private void GoOnWithLesson()
    {
        TutorialManagerGlobal.StartCitizensLetter(Lesson + 1);
        Leave();
    }

    /// <summary>Closes the phone for good and without an intermission, so that the player can follow the arrow at once.</summary>
    private void Leave()
    {
        (GameData.adBreak, GameData.workLeft) = (null, null);
        // He no longer goes where he was going
        _gamebase.Aim.Stop();
        closeMenu();
    }

    private void Show(Widget page, Button? first = null)
    {
        inbox.Visible = false;
        front.Clear();
        front.Add(page);
        if (Interface.ShowsFocus) TakeFocus(first);
    }

    private static ReplyBar Pointed(ReplyBar bar)
    {
        PointAt(bar.Button);
        return bar;
    }

    private static void PointAt(Widget target) => target.Add(new TutorialArrow { Visible = true });
}
