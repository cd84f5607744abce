namespace CoreGame;

/// <summary>A row for a student: his name, the rewards for his milestones, and a button to end the link.</summary>
public sealed class StudentProgress : Sheet
{
    public const float Pitch = 134;
    /// <summary>From the right edge to the middle of the last reward.</summary>
    public const float Margin = 76;

    public StudentProgress(UserReferalColletion.UserStatus student, Vector2 size, ReferralPopup popup)
    {
        (Name, Size) = ("student", size);
        var (code, known) = (student.CodeReferal, ReferalManager.Met(student.CodeReferal));
        var name = UserReferalColletion.NameOf(known);
        Add(new Label(name, Style.Name with { MaxLines = 2, LineHeight = 1.05f })
        {
            Size = new(284, 96), Position = new(220 - size.X / 2, 0),
        });
        Add(new PushButton("", () => popup.SayGoodbye(code, known == null ? code : name), ButtonKind.Leave)
        {
            Name = "remove", Icon = Icons.Get("close"), Size = new(54, 58), Position = new(42 - size.X / 2, 0),
        });
        AddCells(place => popup.CellOf(new(ClaimKind.Milestone, code, place), $"milestone {place + 1}"));
    }

    /// <summary>A row for a free place, with the rewards that a student would bring.</summary>
    public StudentProgress(Vector2 size)
    {
        (Size, Opacity) = (size, 0.7f);
        Add(new Label(TextLibrary.showText("tX_referralFreePlace"), Style.Text with { Color = Style.Soft })
        {
            Size = new(270, 96), Position = new(159 - size.X / 2, 0),
        });
        AddCells(place => new(MentorRewards.Of(new(ClaimKind.Milestone, "", place)), isAhead: true));
    }

    private void AddCells(Func<int, RewardReferral> cellOf)
    {
        for (var i = 0; i < MentorRewards.MilestoneCount; i++) Add(cellOf(i)).Position = new(PlaceOf(i, Size.X), 2);
    }

    public static float PlaceOf(int milestone, float width) =>
        width / 2 - Margin - (MentorRewards.MilestoneCount - 1 - milestone) * Pitch;
}
