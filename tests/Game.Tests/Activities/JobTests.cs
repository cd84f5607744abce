/*
 * Checks what a job asks for and the popups that lead to it. The constructor loads the job and
 * costume libraries first, because the tests look jobs up in them. For the verdicts, Prepare meets
 * every demand, one is then taken away, and JobCheck has to name it. The other tests walk from the
 * notice board to a job and back, and measure each job's popup in all eight languages.
 */
using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Activities;

/// <summary>From the notice board to the first hour of work.</summary>
public sealed class JobTests : PopupTest
{
    public JobTests()
    {
        Finish(JobLibrary.instance.getLibrary());
        Finish(CostumeLibrary.instance.getLibrary());
        (GameData.currentTime, GameData.energy) = (600, 100);
    }

    /// <summary>
    /// The number of the job type is the index in the list, so both must keep the same order.
    /// </summary>
    private static jobBase Job(jobType job) => JobLibrary.instance.ReferenceJobList[(int)job];

    /// <summary>Gives the player every skill, every experience and all clothes that a job may ask for.</summary>
    private static void Prepare(jobBase job)
    {
        (GameData.COMMUNICATION_SKILL, GameData.BODY_PHYSIC, GameData.INTELLIGENCE) = (5, 5, 5);
        (GameData.FINANCE_SKILL, GameData.MANAGEMENT_SKILL) = (3, 3);
        Array.Fill(GameData.OWNED_COSTUME, 1);
        Array.Fill(GameData.JOB_EXPERIENCE_DATA, 1);
        // The first minute of the job's own hours, so that time is not what is missing.
        GameData.currentTime = new JobCheck(job).Starts;
    }

    [Theory]
    [InlineData("nothing", "tX_readyToWork")]
    [InlineData("intelligence", "tX_needIncreaseSkill")]
    [InlineData("course", "tX_needIncreaseSkill")]
    [InlineData("experience", "tX_haveProperJobExp")]
    [InlineData("costume", "tX_needProperClothing")]
    [InlineData("early", "tX_workHourNotStarted")]
    [InlineData("late", "tX_workHourEnded")]
    [InlineData("tired", "tX_tooTiredWork2")]
    [InlineData("nearly tired", "tX_readyToWork")]
    public void The_player_hears_what_is_missing(string missing, string verdict)
    {
        // This job asks for all that is taken away below, including a second experience; a job in
        // its place must do so too.
        var manager = Job(jobType.KepalaCabang);
        // Made before the player is prepared, so Verdict has to be worked out when it is read.
        var check = new JobCheck(manager);
        Prepare(manager);
        switch (missing)
        {
            case "intelligence": GameData.INTELLIGENCE = manager.intelligenceRequirement - 1; break;
            case "course": GameData.MANAGEMENT_SKILL = 0; break;
            case "experience": GameData.JOB_EXPERIENCE_DATA[(int)manager.jobRequirement[1]] = 0; break;
            case "costume": GameData.OWNED_COSTUME[(int)manager.costumeRequirement] = 0; break;
            case "early": GameData.currentTime = check.Starts - 1; break;
            // The hours include their first minute but not their last: at Starts one may work, at
            // Ends it is too late.
            case "late": GameData.currentTime = check.Ends; break;
            case "tired": GameData.energy = 10; break;
            case "nearly tired": GameData.energy = 11; break;
        }
        Assert.Equal(verdict, check.Verdict);
    }

    [Fact]
    public void The_board_leads_to_the_job_and_back()
    {
        Popups.InstantiatePopup(popupName.jobselect3);
        Host.Run(0.5f);
        Tap(nameof(jobType.Sekdes));
        Assert.Contains("Experience needed: Copy Shop Clerk, Office Assistant.", Seen);
        Assert.Contains(TextLibrary.showText("tX_needIncreaseSkill"), Seen);
        Tap("work");
        // The demands are not met, so the tap on work leaves the player at the job's popup.
        Assert.IsType<JobPopup>(Stage.PopUpObject);
        Tap("back");
        Assert.Equal(nameof(popupName.jobselect3), Stage.PopUpObject!.Name);
    }

    /// <summary>Every job has its own words, and some languages need many letters for them.</summary>
    [Fact]
    public void Every_job_fits_in_every_language()
    {
        var faults = new List<string>();
        for (var language = 0; language < 8; language++)
        {
            GameData.language = language;
            foreach (var job in JobLibrary.instance.ReferenceJobList)
            {
                GameData.selectedJob = job.index;
                Popups.InstantiatePopup(popupName.job);
                Host.Run(0.05f);
                // An empty popup would have no text that fails to fit, and so would pass
                // unnoticed.
                Assert.NotEmpty(Seen);
                // Faults are collected over all jobs and languages, so one run lists them all
                // instead of stopping at the first.
                faults.AddRange(TextFits.Faults(Stage.PopUpObject!).Select(fault => $"{job.jobName} in {(languageCode)language}, {fault}"));
            }
        }
        Faults.None(faults);
    }
}
