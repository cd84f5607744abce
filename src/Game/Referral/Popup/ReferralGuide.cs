/*
 * Opens a panel with three numbered steps over the given page, and calls `read` when the player
 * closes it.
 */
namespace CoreGame;

/// <summary>Explains in three steps what mentors or students do.</summary>
public sealed class ReferralGuide : PushButton
{
    /// <summary>
    /// These become part of the text keys, as in `tX_guideStudentReferral2`, so they must match the
    /// stored texts.
    /// </summary>
    public const string TEACHER = "Teacher", STUDENT = "Student";

    public ReferralGuide(Widget page, string side, Action? read = null) : base(TextLibrary.showText("tX_hintReferral"), null, ButtonKind.Other)
    {
        (Name, Size) = ("guide", new(330, 76));
        Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.electronicClick);
            var steps = Enumerable.Range(1, 3).Select(step => $"{step}. {TextLibrary.showText($"tX_guide{side}Referral{step}")}");
            var guide = page.Add(new ConfirmationPanel());
            guide.frame.Heading = Text;
            guide.Refuse(string.Join('\n', steps));
            guide.Declined += read;
        };
    }
}
