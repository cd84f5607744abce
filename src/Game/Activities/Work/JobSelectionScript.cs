/*
 * Lays out the job notes of one notice board in a centred grid, taking the jobs that JobLibrary
 * lists for the popup name this menu was opened under.
 */
namespace CoreGame;

/// <summary>A notice board with the jobs of one part of the town.</summary>
[Popup(popupName.jobselect1)]
[Popup(popupName.jobselect2)]
[Popup(popupName.jobselect3)]
[Popup(popupName.jobselect4, Caption = "tX_jobVacancy")]
[Popup(popupName.jobselect5, Caption = "tX_jobVacancy")]
public sealed class JobSelectionScript : menuBase
{
    private const int Columns = 3;
    private const float Gap = 22;

    public override void Start()
    {
        var jobs = JobLibrary.instance.OnBoard(Enum.Parse<popupName>(Name));
        // Rounds up: 7 jobs give (7 + 2) / 3 = 3 rows.
        var rows = (jobs.Count + Columns - 1) / Columns;
        var cell = jobSelectionButton.Paper + new Vector2(Gap);
        var board = AddClosable(new BoardFrame(TextLibrary.showText("tX_jobVacancy"), new(Columns * cell.X + 84, rows * cell.Y + 106)));
        foreach (var (i, job) in jobs.Index())
        {
            // Notes fill row by row, so index 4 is row 1, column 1, the middle column at x = 0.
            var (row, column) = Math.DivRem(i, Columns);
            board.Add(new jobSelectionButton(job)
            {
                Position = new((column - (Columns - 1) / 2f) * cell.X, ((rows - 1) / 2f - row) * cell.Y - 6),
            });
        }
        base.Start();
    }
}
