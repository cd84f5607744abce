/*
 * Shows the selected job with its clothes, pay, hours and demands, and lets the player begin it.
 * The constructor builds the widgets around one `JobCheck`; `Start` then calls `analyzeWork`,
 * which fills in the two lines of information, the verdict and the state of the work button.
 * `goToWork` dresses the player and opens the work popup, except for the bank jobs, which go to a
 * minigame in another scene.
 */
namespace CoreGame;

/// <summary>What a job pays and asks for, and whether the player can begin.</summary>
[Popup(popupName.job)]
[Popup(popupName.jobDetail)]
public sealed class JobPopup : menuBase
{
    private static readonly TextStyle textStyle = Style.Text with { LineHeight = 1.15f };
    /// <summary>
    /// Looked up once, when the popup is created, so `GameData.selectedJob` must be set before that
    /// and a later change has no effect here.
    /// </summary>
    private readonly jobBase selectedJob = JobLibrary.instance.ReferenceJobList[GameData.selectedJob];
    private readonly JobCheck check;
    private readonly PanelFrame frame;
    private readonly Label infoText01, infoText02;
    private readonly Answer verdict;
    private readonly PushButton workButton;

    public JobPopup()
    {
        // Must come before the calls below: `ShowClothes` and `ShowDemands` read the check and add
        // their cards to the frame.
        check = new(selectedJob);
        frame = AddClosable(new PanelFrame(TextDisplayHelper.translateJobName(selectedJob.jobName.ToString()), new(1560, 880))
        {
            Position = new(0, -20),
        });
        ShowClothes();
        ShowDemands();
        infoText01 = Info(-46);
        infoText02 = Info(-122);
        verdict = frame.Add(new Answer { Size = new(1016, 104), Position = new(218, -228) });
        backButton = frame.Add(
            new PushButton($"< {TextDisplayHelper.DisplayUIText(UITextDisplay.BACK)}", backToJobSelection, ButtonKind.Other)
            {
                Name = "back", Size = new(280, 88), Position = new(-590, -344),
            });
        workButton = frame.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.WORK), goToWork)
        {
            Name = "work", Size = new(340, 88), Position = new(556, -344),
        });
        if (IsAtTheBank(selectedJob)) OfferExtraPay();
    }

    public bool workEnabled => check.CanStart;

    public static bool IsAtTheBank(jobBase job) => job.jobName is jobType.KasirBank or jobType.CustomerOfficeBank or jobType.DirekturBank;

    public override void Start()
    {
        base.Start();
        analyzeWork();
    }

    /// <summary>Says what is missing, and in one line what the player should do about it.</summary>
    private void analyzeWork()
    {
        // Empty when no course is missing, and tested as such below.
        var missing = string.Join(" , ", check.MissingCourses.Select(course =>
            $"{NameOf(course.Course)} {TextDisplayHelper.DisplayLevel(course.Level)}"));
        // The clothes come first: missing courses are named only when the player has the costume.
        // The praise appears when neither is lacking.
        infoText01.Text = !check.HasCostume ? ColorText.ToRed(TextLibrary.showText("tX_job_properClothing"))
            : missing.Length > 0 ? ColorText.ToRed(missing) : TextLibrary.showText("tX_woreProper");
        // Lists every earlier job that is asked for, in green or red by whether the player has
        // worked in it, and not only the missing ones.
        infoText02.Text = selectedJob.jobRequirement.Length == 0 ? TextLibrary.showText("tX_noJobExpNeeded")
            : $"{TextLibrary.showText("tX_jobExpNeeded")}{string.Join(", ", selectedJob.jobRequirement.Select(Experience))}.";
        // The name of the clothes shop scene is handed over for whichever verdict comes; it
        // matters only to a text that has a place for it.
        verdict.infoText03.Text = TextLibrary.showText(check.Verdict, TextDisplayHelper.DisplaySceneName(nameof(sceneName.inside_distro)));
        verdict.infoText03.Color = check.CanStart ? Style.Gain : Style.Loss;
        workButton.Enabled = check.CanStart;
    }

    public void goToWork()
    {
        // The costume is saved first and then put on the figure, if the scene has one. This
        // happens before both ways to work, so each starts in the right clothes.
        GameData.CURRENT_COSTUME = (int)selectedJob.costumeRequirement;
        _gamebase.playerObject?.Get<MoveAndAnimateCharacter>()?.ChangeCostume();
        if (!IsAtTheBank(selectedJob))
        {
            _popupmanager.InstantiatePopup(popupName.work);
            return;
        }
        // Holds the scene and the place to which the player belongs, so it must be made before the
        // scene is left.
        GameData.minigameData = new kerjaBankPacket(_gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front);
        _gamebase.instantlyGoToScene(nameof(sceneName.minigame_kerjaBank));
    }

    public void backToJobSelection() => _popupmanager.InstantiatePopup(JobLibrary.instance.BoardOf(selectedJob));

    /// <summary>Adds the offers of extra pay for the bank, where there is no time for them during work. In other jobs the player sees
    /// them while he works.</summary>
    private void OfferExtraPay()
    {
        // The width of 400 lets both offers fit between the other buttons of the row: back ends at
        // -450, the offers cover -436 to -36 and -26 to 374, and work begins at 386.
        var offers = new ExtraPay(this, selectedJob, width: 400);
        frame.Add(offers.rewardedAdButton).Position = new(-236, -344);
        frame.Add(offers.rewardedCouponButton).Position = new(174, -344);
        offers.Show(check.CanStart);
    }

    private void ShowClothes()
    {
        var clothes = CostumeLibrary.instance.ReferenceCostumeList[(int)selectedJob.costumeRequirement];
        var card = frame.Add(new CardButton(new(400, 620)) { Position = new(-530, 44) });
        card.Add(new FigureView(clothes.costumeIcon, 2.5f, "work") { Size = new(360, 460), Position = new(0, 50) });
        card.Add(new Label(TextLibrary.showText(clothes.CostumeName), Style.Name.Centered with { LineHeight = 1 })
        {
            Size = new(360, 84), Position = new(0, -246), Color = check.HasCostume ? null : Style.Loss,
        });
        card.Add(Mark(check.HasCostume, new(158, 268)));
    }

    private void ShowDemands()
    {
        // Both ends count as in time. This only selects the tick or the lock; whether the player
        // can begin is decided by `check.CanStart`.
        var isInTime = GameData.currentTime >= check.Starts && GameData.currentTime <= check.Ends;
        Fact(0, "coin", "", $"{selectedJob.paymentPerHour} / {TextLibrary.showText("tX_jam")}", null);
        Fact(1, "sun", "", $"{timeTool.showClock(check.Starts)}-{timeTool.showClock(check.Ends)}", isInTime);
        Fact(2, "communication", "tX_comm",
            Level(selectedJob.communicationRequirement, GameData.COMMUNICATION_SKILL), check.HasCommunication);
        Fact(3, "strength", "tX_strength", Level(selectedJob.physicalRequirement, GameData.BODY_PHYSIC), check.HasStrength);
        Fact(4, "intelligence", "tX_intelligence",
            Level(selectedJob.intelligenceRequirement, GameData.INTELLIGENCE), check.HasIntelligence);
        // Places 0 to 4 are taken by the fixed facts above, so the courses follow from 5.
        var place = 5;
        foreach (var (course, level) in check.Courses)
            Fact(place++, "", "", $"{NameOf(course)} {Level(level, JobCheck.LevelOf(course))}", JobCheck.LevelOf(course) >= level);
    }

    /// <summary>Shows one fact about the job. With `isFulfilled` it also has a tick or a lock.</summary>
    private void Fact(int place, string icon, string name, string value, bool? isFulfilled)
    {
        // Two columns, filled row by row: place 3 is in the right column of the second row, at x =
        // -40 + 516 = 476 and y = 316 - 92 = 224.
        var fact = frame.Add(new CardButton(new(500, 78)) { Position = new(-40 + place % 2 * 516, 316 - place / 2 * 92) });
        // Distance from the left edge of the card to the text; with an icon it is larger to leave
        // room for it.
        var start = icon.Length > 0 ? 84 : 26;
        if (icon.Length > 0) fact.Add(new Image(Icons.Get(icon)) { Size = new(52), Position = new(-208, 2) });
        // Only a demand that is not met gets the colour of loss. Null, for a fact without a check,
        // counts as neither met nor missed.
        var color = isFulfilled == false ? Style.Loss : (Color?)null;
        if (name.Length > 0)
            fact.Add(new Label(TextLibrary.showText(name), Style.Text with { Size = 32, MaxLines = 1 })
            {
                Size = new(192, 56), Position = new(start - 154, 2),
            });
        // Beside a name the value gets 130. Alone it takes what is left: 500 - 84 - 76 = 340 with
        // an icon, 398 without. In each case its right edge is at 174, clear of the mark, which
        // begins at 190.
        var room = (name.Length > 0 ? 130 : 500 - start - 76);
        fact.Add(new Label(value, name.Length > 0 ? Style.Name.Right : Style.Name)
        {
            Size = new(room, 60), Position = new(174 - room / 2f, 2), Color = color,
        });
        if (isFulfilled is { } fulfilled) fact.Add(Mark(fulfilled, new(212, 2)));
    }

    private Label Info(float height) => frame.Add(new Label("", textStyle) { Size = new(1010, 70), Position = new(230, height) });

    private static Image Mark(bool isFulfilled, Vector2 place) =>
        new(Icons.Get(isFulfilled ? "tick" : "lock")) { Size = new(44), Position = place };

    /// <summary>
    /// Gives the wanted level first and the player's own in brackets.
    /// </summary>
    private static string Level(int wanted, int reached) => $"{TextDisplayHelper.DisplayLevel(wanted)} ({reached})";
    private static string NameOf(skillType course) => TextDisplayHelper.DisplayUIText(course.ToString());

    private static string Experience(jobType job)
    {
        var name = TextDisplayHelper.translateJobName(job.ToString());
        return JobLibrary.HasWorkedAs(job) ? ColorText.ToGreen(name) : ColorText.ToRed(name);
    }

    /// <summary>A speech bubble in which the player says whether he can work.</summary>
    private sealed class Answer : Widget
    {
        public readonly Label infoText03;

        public Answer() => infoText03 = Add(new Label("", Style.Speech with { LineHeight = 1.1f }) { Size = new(930, 92) });

        protected override void Paint(Painter painter)
        {
            painter.Fill(Box.Move(new(0, -5)), Palette.Get("paper", 3), 26);
            // Drawn between the shadow and the bubble, so that the bubble covers the seam where
            // the tail joins it.
            painter.Path("M-500 -24L-546 -34L-500 16Z", Style.White);
            painter.Fill(Box, Style.White, 26);
        }
    }
}
