/*
 * Lays out the mentor's tab from top to bottom: his code with the copy and guide buttons, the
 * captions of the milestones, a row for each place for a student, and the special reward. It reads
 * the loaded data once, in the constructor, so the popup must build a new page to show a change.
 * Captions and cells share `StudentProgress.PlaceOf`, which keeps the columns in line.
 */
namespace CoreGame;

/// <summary>The player as a mentor: his code, his students, and what their milestones have brought him.</summary>
public sealed class StudentsPage : Widget
{
    private const float HeadHeight = 100, RowHeight = 118, Gap = 10;
    private readonly ReferralPopup popup;

    public StudentsPage(Vector2 size, ReferralPopup popup)
    {
        (Size, this.popup) = (size, popup);
        var own = ReferalManager.UserReferal!;
        var column = Add(new Column(Gap));
        column.Add(Head(own, size.X));
        column.Add(Captions(size.X));
        var students = own.Students.Take(Mentorship.MaxActiveStudents).ToArray();
        foreach (var student in students) column.Add(new StudentProgress(student, new(size.X, RowHeight), popup));
        // Fills up to `MaxActiveStudents`, so the page keeps its height: with one student, two
        // free places follow.
        for (var free = students.Length; free < Mentorship.MaxActiveStudents; free++)
            column.Add(new StudentProgress(new(size.X, RowHeight)));
        column.Add(Special(size.X));
        column.Arrange();
    }

    private Sheet Head(UserReferalColletion own, float width)
    {
        var head = new Sheet { Size = new(width, HeadHeight) };
        var caption = $"{UserReferalColletion.NameOf(own)}  ·  {TextLibrary.showText("tX_reccomendationTextReferral")}";
        head.Add(new Label(caption, Style.Note with { MaxLines = 1 }) { Size = new(480, 36), Position = new(264 - width / 2, 26) });
        head.Add(new Label(own.CodeReferal, Style.Name with { Size = 46, MaxLines = 1 })
        {
            Name = "code", Size = new(480, 56), Position = new(264 - width / 2, -14),
        });
        var copy = head.Add(new PushButton(TextLibrary.showText("tX_copyCodeText")) { Name = "copy", Size = new(260, 76) });
        // The right edge is at 506 - 130 = 376 from the sheet's right, and the guide begins at 187
        // + 165 = 352, which leaves 24 between them.
        copy.Position = new(width / 2 - 506, 0);
        copy.Clicked += () =>
        {
            ClipboardExtension.CopyToClipboard(own.CodeReferal);
            // The new caption stays until the page is built again.
            copy.Text = TextLibrary.showText("tX_referralCopied");
            soundLibrary.playSound(soundEnum.success);
            App.Tweens.Run(copy, 0.9f, 1, 0.2f, share => copy.Scale = share, Ease.OutBack);
        };
        head.Add(new ReferralGuide(popup, ReferralGuide.TEACHER)).Position = new(width / 2 - 187, 0);
        return head;
    }

    /// <summary>What each column of rewards stands for.</summary>
    private static Widget Captions(float width)
    {
        var captions = new Widget { Size = new(width, 34) };
        var style = Style.Note.Centered with { Size = 24, SmallestSize = 17, MaxLines = 1 };
        // `TextKeys` must have a text for each milestone, in the same order as the rewards. The
        // width is 6 less than the pitch, so neighbours do not touch.
        for (var i = 0; i < MentorRewards.MilestoneCount; i++)
            captions.Add(new Label(TextLibrary.showText(PlayerMilestones.TextKeys[i]), style)
            {
                Size = new(StudentProgress.Pitch - 6, 34), Position = new(StudentProgress.PlaceOf(i, width), 0),
            });
        return captions;
    }

    private Sheet Special(float width)
    {
        var claim = new Claim(ClaimKind.Special);
        var sheet = new Sheet { Size = new(width, RowHeight) };
        sheet.Add(new Label(TextLibrary.showText("tX_getExclusiveRewardText"), Style.Name with { MaxLines = 1 })
        {
            Size = new(900, 48), Position = new(-110, 22),
        });
        sheet.Add(new Label(TextLibrary.showText("tX_toGetRewardText"), Style.Note with { MaxLines = 1 })
        {
            Size = new(900, 38), Position = new(-110, -22),
        });
        // The same place as the last milestone, which `PlaceOf` also puts at `Margin` from the
        // right edge.
        sheet.Add(popup.CellOf(claim, "special")).Position = new(width / 2 - StudentProgress.Margin, 2);
        return sheet;
    }
}
