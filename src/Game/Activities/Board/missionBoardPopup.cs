/*
 * Takes the list of open missions when it is opened and shows one poster at a time, or pictures of
 * the finished buildings when none is open. The arrows go through showQuest, which replaces the
 * poster and remembers its index. The build button leads through a confirmation to completeQuest,
 * which uses that same index.
 */
namespace CoreGame;

/// <summary>The board in the village hall.
/// It shows one open mission at a time, and builds it when the player has all that it takes.</summary>
[Popup(popupName.missionBoard, Caption = "tX_announcementBoard_title")]
public sealed class missionBoardPopup : menuBase
{
    private const float TurnSeconds = 0.2f, TurnWay = 70;
    /// <summary>
    /// A fixed array for as long as the popup lives: building a mission does not shift the others,
    /// so the index stays valid. It is filled before the constructor body, where Arrow needs its
    /// length.
    /// </summary>
    private readonly missionBoardQuest[] missionToShow = Missions.Open;
    private readonly Widget missionScreen;
    private readonly PushButton prevButton, nextButton;
    private readonly Label pageText;
    private int indexCurrentlyShown;

    public missionBoardPopup()
    {
        var board = AddClosable(new BoardFrame(TextLibrary.showText("tX_announcementBoard_title"), new(1540, 910)));
        missionScreen = board.Add(new Widget { Position = new(0, 18) });
        prevButton = board.Add(Arrow("previous page", "back", -1));
        nextButton = board.Add(Arrow("next page", "arrow", 1));
        pageText = board.Add(new Label("", Style.Name.Centered with { Size = 32, Color = Style.White }) { Position = new(0, -390) });
        // This has to come last, since showQuest uses the screen, both arrows and the page text.
        if (missionToShow.Length > 0) showQuest(0);
        else ShowWhatWasBuilt();
    }

    private void ShowWhatWasBuilt()
    {
        var pictures = missionScreen.Add(new Row(-24) { Position = new(0, 130) });
        foreach (var mission in Missions.Done)
            pictures.Add(Paper(new(330, 270), "leaf")).Add(new MissionPicture(mission) { Scale = 0.66f });
        var thanks = missionScreen.Add(Paper(new(920, 200), "sun"));
        thanks.Position = new(0, -190);
        thanks.Add(new Label(TextLibrary.showText("tX_missionBoard_noMission"), Style.Speech.Centered) { Size = new(800, 150) });
    }

    private static Image Paper(Vector2 size, string family) =>
        new(Shapes.Note(size, family)) { Size = Shapes.Note(size, family).Bounds.Size };

    private PushButton Arrow(string name, string icon, int by) => new("", () => Turn(by), ButtonKind.Other)
    {
        Name = name, Icon = Icons.Get(icon), Size = new(76, 120), Position = new(by * 674, 18), Visible = missionToShow.Length > 1,
    };

    private void showQuest(int indexNumber)
    {
        indexCurrentlyShown = indexNumber;
        // With the old poster gone the new one is the first child, which is where Turn looks for
        // it.
        missionScreen.Clear();
        missionScreen.Add(new MissionPoster(missionToShow[indexNumber], confirmQuestSubmission));
        (prevButton.Enabled, nextButton.Enabled) = (indexNumber > 0, indexNumber < missionToShow.Length - 1);
        pageText.Text = missionToShow.Length > 1 ? $"{indexNumber + 1} / {missionToShow.Length}" : "";
    }

    /// <summary>
    /// The step is -1 or 1. There is no range check here: showQuest disables the arrow that would
    /// lead past either end.
    /// </summary>
    private void Turn(int by)
    {
        soundLibrary.playSound(soundEnum.click02);
        showQuest(indexCurrentlyShown + by);
        var poster = missionScreen.Children[0];
        // The value runs from 1 down to 0, so the poster slides in from the side of the arrow
        // while it appears. Halfway after "next" it stands at x 35 with opacity 0.5.
        App.Tweens.Run(poster, 1, 0, TurnSeconds, left => (poster.Position, poster.Opacity) = (new(by * TurnWay * left, 0), 1 - left));
    }

    private void confirmQuestSubmission()
    {
        soundLibrary.playSound(soundEnum.popUp);
        Add(new ConfirmationPanel(TextLibrary.showText("tX_missionData_confirmation"), completeQuest));
    }

    private void completeQuest()
    {
        var mission = missionToShow[indexCurrentlyShown];
        // Build checks everything again and takes nothing when it refuses; then there is neither
        // sound nor conversation.
        if (!mission.Build()) return;
        soundLibrary.playSound(soundEnum.construction);
        _gamebase.startConversation(mission.rewardConversationString);
    }
}
