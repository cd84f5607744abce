namespace CoreGame;

/// <summary>A note on the job board. Its pin is green when the player could start now.</summary>
public sealed class jobSelectionButton : Button
{
    public static readonly Vector2 Paper = new(470, 148);
    private readonly Picture paper;

    public jobSelectionButton(jobBase selectedJob)
    {
        this.selectedJob = selectedJob;
        (Name, Size, Sink) = (selectedJob.jobName.ToString(), Paper, 4);
        var check = new JobCheck(selectedJob);
        Add(new Label(TextDisplayHelper.translateJobName(Name), Style.Name with { LineHeight = 1, SmallestSize = 28 })
        {
            Size = new(364, 80), Position = new(-16, 26),
        });
        var pay = Add(new Row(8));
        pay.Add(new Image(Icons.Get("coin")) { Size = new(34) });
        pay.Add(new Label($"{selectedJob.paymentPerHour}", Style.Text));
        pay.Add(new Label($"{timeTool.showClock(check.Starts)} – {timeTool.showClock(check.Ends)}", Style.Note));
        pay.Arrange();
        pay.Position = new(pay.Size.X / 2 - 198, -46);
        paper = Shapes.Note(Size, check.IsOpen ? "leaf" : "clay");
        Clicked += GoToJobPopUp;
    }

    public jobBase selectedJob { get; }

    /// <summary>Opens the details of the job. For a job at the bank they also offer extra pay.</summary>
    public void GoToJobPopUp()
    {
        soundLibrary.playSound(soundEnum.click02);
        GameData.selectedJob = selectedJob.index;
        gameBase.instance?.InstantiatePopup(JobPopup.IsAtTheBank(selectedJob) ? popupName.jobDetail : popupName.job);
    }

    protected override void Paint(Painter painter) => painter.Draw(paper, ContentOffset);
}
