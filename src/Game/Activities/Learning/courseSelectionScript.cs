/*
 * Lists the courses of the player or his wife and leads to the graduation. selectedWifeTab decides
 * whose data Courses, Finished and HasGraduated read, so showCourseList sets it before it builds
 * anything else. The graduation button goes through graduationConfirm, which checks the hour and
 * the conditions, to runGraduation, which takes the fee and changes the scene. A click on a course
 * is handled by its courseSelectionButton.
 */
namespace CoreGame;

/// <summary>The courses of the campus, for the player and for his wife when she has come along. It takes two finished courses to
/// graduate.</summary>
[Popup(popupName.collegeTraining, Caption = "tX_courseTraining")]
public sealed class courseSelectionScript : menuBase
{
    private const int CoursesToGraduate = 2;
    private static readonly Price fee = Price.Money(GameData.GRADUATION_PRICE);
    private readonly ShopFrame frame;
    private readonly PortraitView student;
    private readonly PushButton graduationButton;
    private bool selectedWifeTab;

    public courseSelectionScript()
    {
        frame = AddClosable(new ShopFrame(TextLibrary.showText("tX_courseTraining")));
        student = frame.Keeper.Add(new PortraitView());
        graduationButton = frame.Button(TextLibrary.showText("tX_graduation"), graduationConfirm);
        graduationButton.Size = graduationButton.Size with { X = 340 };
    }

    private Skill[] Courses => selectedWifeTab ? Skill.WifeCourses : Skill.Courses;
    private int Finished => Courses.Count(course => course.IsFinished);
    /// <summary>
    /// Entry 0 belongs to the player and entry 1 to the wife.
    /// </summary>
    private bool HasGraduated => GameData.GRADUATION_COMPLETE[selectedWifeTab ? 1 : 0] >= 1;

    public override void Start()
    {
        base.Start();
        // Comes before the list is built, since the rows copy the experience when they are made.
        DataLoader.ReviewExperience();
        if (GameData.WifeIsAlong) frame.Tab(TextLibrary.showText("tX_wife"), () => showCourseList(forWife: true));
        frame.Tab(TextLibrary.showText("tX_player"), () => showCourseList(forWife: false));
        // Opens with the list of the wife when she is along, which matches the tab that was added
        // first.
        showCourseList(GameData.WifeIsAlong);
    }

    private void showCourseList(bool forWife)
    {
        soundLibrary.playSound(soundEnum.click02);
        selectedWifeTab = forWife;
        student.Look = NPCPortraitLibrary.LookOf(forWife ? NPCDataLibrary.getWifeData(-1) : "player");
        // A graduate looks happy even if the number of finished courses alone would not be enough.
        student.Expression = HasGraduated || Finished >= CoursesToGraduate ? expressionOption.Happy : expressionOption.Normal;
        // The number is capped for the text, so three finished courses still read as 2 of 2.
        frame.Greeting = TextLibrary.showText(HasGraduated ? "tX_courseGraduated" : "tX_coursesFinished",
            $"{Math.Min(Finished, CoursesToGraduate)}", $"{CoursesToGraduate}");
        frame.Refill(() =>
        {
            foreach (var course in Courses) frame.Rows.Add(new courseSelectionButton(frame.Rows.RowWidth, course));
        });
        frame.RollDown();
        graduationButton.Enabled = !HasGraduated;
        // With too few courses the button only looks less important. It can still be pressed, and
        // the panel then tells what is missing.
        graduationButton.Kind = Finished < CoursesToGraduate ? ButtonKind.Other : ButtonKind.Main;
    }

    private void graduationConfirm()
    {
        if (GameData.daypart is dayPart.night or dayPart.midnight)
        {
            _gamebase.startConversation(TextLibrary.showText("tX_Graduation_late"));
            return;
        }
        soundLibrary.playSound(soundEnum.click01);
        var panel = Add(new ConfirmationPanel(TextLibrary.showText("tX_graduationConfirm", $"{fee.Amount}"), runGraduation));
        (panel.frame.Picture, panel.frame.PictureSize) = (Picture.Load("art/outdoor/feast/giant-cap.svg"), new(220));
        var gown = CostumeLibrary.instance.ReferenceCostumeList[(int)costume.Toga];
        // The wife needs only her courses. The player must also own the gown, and his refusal
        // names it. The two conditions exclude each other, so at most one reason is set.
        if (selectedWifeTab && Finished < CoursesToGraduate) panel.Refuse(TextLibrary.showText("tX_graduationInvalidWife"));
        if (!selectedWifeTab && (Finished < CoursesToGraduate || GameData.OWNED_COSTUME[gown.libraryIndex] < 1))
            panel.Refuse(TextLibrary.showText("tX_graduationInvalid", TextLibrary.showText(gown.CostumeName)));
    }

    private void runGraduation()
    {
        // The panel does not look at the money, so a lack of it shows only here, before anything
        // is taken.
        if (!fee.CanPay)
        {
            _gamebase.startConversation(TextLibrary.showText("tX_dontHaveMoney"));
            return;
        }
        fee.Pay();
        // Has to be set before the scene changes, because it records whose graduation this is.
        GameData.IS_WIFE_GRADUATION = selectedWifeTab;
        _gamebase.instantlyGoToScene(nameof(sceneName.GraduationScene));
    }
}
