/*
 * Lays out what a student with a mentor sees, as three sheets in a column: the mentor with the
 * progress to the next level, the present quest, and the rewards of the levels. The constructor
 * reads it all once, so a change shows only when the popup builds a new page. `UserReferal` must
 * be loaded and have a `Mentor`; `ReferralPopup.ShowTabs` makes sure of the latter before it makes
 * this page. Leaving, handing in and taking a reward are passed to the popup, which runs the
 * requests. Positions count from the middle of a sheet to the middle of the child.
 */
namespace CoreGame;

/// <summary>The page of the player as a student: his mentor, the present quest, and the rewards of each level.</summary>
public sealed class MentorPage : Widget
{
    private const float Left = 36, MeterWidth = 600, Pitch = 138;
    private readonly ReferralPopup popup;
    private readonly string mentor = UserReferalColletion.NameOf(ReferalManager.Met(ReferalManager.UserReferal!.Mentor?.CodeReferal));

    public MentorPage(Vector2 size, ReferralPopup popup)
    {
        (Size, this.popup) = (size, popup);
        var own = ReferalManager.UserReferal!;
        var column = Add(new Column(14));
        column.Add(Head(own.MentorXP, new(size.X, 190)));
        // Without a quest, a sheet of the same size takes its place, so the level rewards below
        // stay where they are.
        column.Add(QuestReferal.CurrentLoadedQuest is { } quest ? Quest(quest, new(size.X, 292)) : AllLearnt(new(size.X, 292)));
        column.Add(Levels(own.Mentor!.CodeReferal, new(size.X, 146)));
        column.Arrange();
    }

    private Sheet Head(int experience, Vector2 size)
    {
        var head = new Sheet { Size = size };
        Line(head, TextLibrary.showText("tX_guru"), Style.Note, MeterWidth, 34, 68);
        Line(head, mentor, Style.Name with { Size = 48 }, MeterWidth, 62, 24);
        head.Add(Progress(experience)).Position = new(Left + MeterWidth / 2 - size.X / 2, -44);
        head.Add(new ReferralGuide(popup, ReferralGuide.STUDENT)).Position = new(size.X / 2 - 190, 42);
        head.Add(new PushButton(TextLibrary.showText("tX_referralLeave"), popup.RemoveTeacher, ButtonKind.Leave)
        {
            Name = "leave", Size = new(330, 76), Position = new(size.X / 2 - 190, -46),
        });
        return head;
    }

    /// <summary>The level and the progress to the next one.</summary>
    private static Column Progress(int experience)
    {
        var level = MentorLevel.Reached(experience);
        var progress = new Column(0) { Side = -1 };
        if (level >= GameData.MentorMaxLevel)
        {
            progress.Add(Meter.Full(MeterWidth));
            return progress;
        }
        // `MentorXPRequired` holds totals, not steps, and index `level` is the threshold of the
        // next level; the return above keeps the highest level from looking for one. With
        // thresholds of 100 and 250, a player of level 1 with 130 reads that 120 are missing,
        // while the meter shows 30 of 150.
        var (from, to) = (level == 0 ? 0 : GameData.MentorXPRequired[level - 1], GameData.MentorXPRequired[level]);
        var left = TextLibrary.showText("tX_teacherXPInfo", $"{to - experience}", $"{level + 1}");
        progress.Add(new Label(left, Style.Note with { MaxLines = 1 }) { Size = new(MeterWidth, 34) });
        progress.Add(Meter.Of(experience - from, to - from, MeterWidth));
        return progress;
    }

    private Sheet Quest(MentorQuest quest, Vector2 size)
    {
        var sheet = new Sheet { Name = "quest", Size = size };
        Line(sheet, TextLibrary.showText("tX_referralQuestLevel", $"{quest.Level}"), Style.Note, 700, 36, 114);
        var need = $"{quest.Count} {TextLibrary.showText(quest.Item.itemName)}";
        var wish = TextLibrary.showText("tX_teacherQuestInfoText", need, mentor);
        sheet.Add(new Label(wish, Style.Text with { LineHeight = 1.15f, MaxLines = 2 })
        {
            Size = new(size.X - Left * 2, 84), Position = new(0, 54),
        });
        // The amount is set on a new `RewardItem`, so the quest's own item keeps its amount.
        Things("tX_need", Left, [new(quest.Item) { itemAmmount = quest.Count }]);
        Things("tX_rewards", Left + 250, quest.Rewards);
        // The button is there even when the player lacks the things; `ReferralPopup.HandIn` checks
        // that and tells him.
        sheet.Add(new PushButton(TextLibrary.showText("tX_teacherQuestButtonText"), () => popup.HandIn(quest))
        {
            Name = "hand in", Size = new(360, 92), Position = new(size.X / 2 - 216, -76),
        });
        return sheet;

        void Things(string caption, float left, List<RewardItem> things)
        {
            Line(sheet, TextLibrary.showText(caption), Style.Note, 240, 34, -4, left);
            // Each thing gets its own cell, because `RewardReferral` draws only the first of its
            // list. With `left` at 36, the middles are 86 and 202 from the sheet's left edge,
            // which leaves 16 between cells of 100.
            foreach (var (i, thing) in things.Index())
                sheet.Add(new RewardReferral([thing])).Position = new(left + 50 + i * 116 - size.X / 2, -76);
        }
    }

    private static Sheet AllLearnt(Vector2 size)
    {
        var sheet = new Sheet { Size = size };
        sheet.Add(new Label(TextLibrary.showText("tX_referralAllLearnt"), Style.Speech.Centered) { Size = size - new Vector2(120, 40) });
        return sheet;
    }

    private Sheet Levels(string code, Vector2 size)
    {
        var sheet = new Sheet { Size = size };
        sheet.Add(new Label(TextLibrary.showText("tX_teacherQuestBigReward"), Style.Name with { MaxLines = 2, LineHeight = 1.05f })
        {
            Size = new(360, 110), Position = new(Left + 180 - size.X / 2, 0),
        });
        // Counted back from the right, so that the last cell ends up 86 from the edge however many
        // levels there are.
        var first = size.X / 2 - 86 - (MentorRewards.LevelCount - 1) * Pitch;
        for (var i = 0; i < MentorRewards.LevelCount; i++)
            sheet.Add(popup.CellOf(new(ClaimKind.Level, code, i), $"level {i + 1}")).Position = new(first + i * Pitch, 4);
        return sheet;
    }

    /// <summary>
    /// Turns a distance from the left edge into a position from the middle: a line of 600 that
    /// begins at 36 on a sheet of 1000 gets 36 + (600 - 1000) / 2 = -164.
    /// </summary>
    private static void Line(Widget sheet, string text, TextStyle style, float width, float height, float y, float left = Left) =>
        sheet.Add(new Label(text, style with { MaxLines = 1 })
        {
            Size = new(width, height), Position = new(left + (width - sheet.Size.X) / 2, y),
        });
}
