/*
 * Loads the player's links, then shows the tabs, the entry of a name, or a page with a retry
 * button when no answer comes. `Open` decides between them, and `LookAgain` loads again and
 * rebuilds the open tab. Every request goes through `WaitFor`, which lets one run at a time and
 * covers the page meanwhile. The pages inside hold no requests of their own: they call the public
 * methods here, which ask or check first where needed, then change the data and call `Show`.
 */
namespace CoreGame;

/// <summary>Where players become each other's mentors and students.</summary>
[Popup(popupName.referralPopup)]
public sealed class ReferralPopup() : hapeMenuBase(new(TextLibrary.showText("tX_referralTitle")))
{
    private PhoneTabs? tabs;
    /// <summary>
    /// The entry page built last, for the name or for the code; warnings and the keyboard go to it.
    /// </summary>
    private EntryPage? entry;
    /// <summary>
    /// Also the lock for requests: while it is not null, `WaitFor` turns new ones away.
    /// </summary>
    private Widget? cover;

    protected override bool SoundsElectronic => false;

    public override void Start()
    {
        base.Start();
        if (ReferalManager.IsOffered) WaitFor(Open);
        else frame.Page.Add(new EmptyPage("app-invite", "tX_referralNoService", "tX_referralNoServiceHint"));
    }

    /// <summary>A reward, with its state and a click to take it.</summary>
    public RewardReferral CellOf(Claim claim, string name)
    {
        // A reward that is neither taken nor earned is still ahead. The click is handed over in
        // each state, but `RewardReferral` connects it only when the reward can be taken.
        var (isTaken, isEarned) = (MentorRewards.IsTaken(claim), MentorRewards.IsEarned(claim));
        return new(MentorRewards.Of(claim), isAhead: !isTaken && !isEarned, isTaken, () => Take(claim)) { Name = name };
    }

    public void HandIn(MentorQuest quest)
    {
        if (quest.CanBeDone) Do(async closed => await Thank(await quest.HandIn(closed), quest.Rewards, closed));
        else Tell(TextLibrary.showText("tX_teacherQuestFail"));
    }

    public void SayGoodbye(string code, string name) =>
        Ask(TextLibrary.showText("tX_removeStudentConfirmation", ForeignText.Name(name)), TextLibrary.showText("tX_referralGoodbyeNote"),
            closed => Mentorship.EndWithStudents([code], closed));

    public void RemoveTeacher() =>
        Ask(TextLibrary.showText("tX_removeTeacherConfirmation"), TextLibrary.showText("tX_referralLeaveNote"), Mentorship.Leave);

    private void Take(Claim claim) => Do(async closed =>
    {
        // Read once before the request, so that the list handed to `Take` is also the one shown
        // afterwards.
        var reward = MentorRewards.Of(claim);
        await Thank(await MentorRewards.Take(claim, reward, closed), reward, closed);
    });

    private async Task Thank(Taking taking, List<RewardItem> reward, CancellationToken closed)
    {
        if (taking == Taking.Refused)
        {
            // The reward was taken or lost elsewhere. Load everything again, so that the player sees the present state
            await LookAgain(closed);
            return;
        }
        // The tab is rebuilt before the panel is added, so the cells behind it already show the
        // new state. Any result but `Done` or `Refused` is told as a missing connection.
        Show();
        if (taking == Taking.Done) Add(new RewardPanel(reward));
        else Tell(TextLibrary.showText("tX_noInternetReferral"));
    }

    private void Ask(string question, string note, Func<CancellationToken, Task<bool>> end)
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        // Nothing is sent until the player agrees. After a failure too, the tab is rebuilt and
        // `TakeRest` is tried.
        Add(new ConfirmationPanel(question, () => Do(async closed =>
        {
            if (!await end(closed)) Tell(TextLibrary.showText("tX_noInternetReferral"));
            Show();
            await TakeRest(closed);
        })).NoFirst()).frame.Note = note;
    }

    private async Task Open(CancellationToken closed)
    {
        // `Look` comes first, because the check below reads the data it loads. `Introduce` stores
        // name and code together, so a player who lacks either is asked for his name.
        if (!await Look(closed)) ShowTrouble();
        else if (ReferalManager.UserReferal is { PlayerName.Length: > 0, CodeReferal.Length: > 0 }) ShowTabs();
        else ShowNameEntry();
    }

    /// <summary>Loads everything again, and tells the player which students have left, or that his mentor has sent him away. False when the
    /// service does not answer.</summary>
    private async Task<bool> Look(CancellationToken closed)
    {
        if (await ReferalManager.Refresh(closed) is not { } news) return false;
        if (news.Students.Length > 0) Tell(TextLibrary.showText("tX_showRemovedStudent") + string.Join(", ", news.Students));
        if (news.Mentor.Length > 0) Tell(TextLibrary.showText("tX_showRemovedMentor") + news.Mentor);
        await TakeRest(closed);
        return true;
    }

    private async Task TakeRest(CancellationToken closed)
    {
        if (await MentorRewards.TakeRest(closed) is { Count: > 0 } rewards) Add(new RewardPanel(rewards));
    }

    internal void ShowTabs()
    {
        frame.Page.Clear();
        // The second tab chooses its page each time it is built. That is how `Show` turns the
        // entry of a code into the mentor's page after joining, and back after leaving.
        tabs = frame.Page.Add(new PhoneTabs(frame.Page.Size,
            ("app-people", "tX_murid", size => new StudentsPage(size, this)),
            ("intelligence", "tX_guru", size => ReferalManager.UserReferal!.Mentor == null ? CodeEntry() : new MentorPage(size, this))));
        // During a request `WaitFor` ignores this, so a tab turned while the data loads does not
        // start a second load.
        tabs.Turned += page =>
        {
            // Keep the page while the player is typing on it
            if (ReferalManager.IsOffered && page is not EntryPage) WaitFor(LookAgain);
        };
    }

    private async Task LookAgain(CancellationToken closed)
    {
        if (await Look(closed)) Show();
        else ShowTrouble();
    }

    /// <summary>Builds the open tab again from the present data.</summary>
    private void Show() => tabs?.Reopen();

    private void ShowNameEntry()
    {
        frame.Page.Clear();
        entry = frame.Page.Add(new EntryPage("player-id", TextLibrary.showText("tX_inputPlayerName"), TextLibrary.showText("tX_name"),
            ForeignText.LongestName, SubmitName));
    }

    private void SubmitName(string written)
    {
        // From here on the result of `ForeignText.Name` is used, not what was typed. If nothing is
        // left of it, no request is made.
        if (ForeignText.Name(written) is not { Length: > 0 } name)
        {
            entry!.Warn(TextLibrary.showText("tX_nameMustNotNull"));
            return;
        }
        Do(async closed =>
        {
            if (!await Mentorship.Introduce(name, closed))
            {
                entry!.Warn(TextLibrary.showText("tX_noInternetReferral"));
                return;
            }
            ShowTabs();
        });
    }

    private EntryPage CodeEntry()
    {
        entry = new EntryPage("app-invite", TextLibrary.showText("tX_inputCodeReferral"), TextLibrary.showText("tX_codeReferralMentor"),
            longest: 40, SubmitCode);
        // Closing the guide gives the focus back to the text field.
        entry.Buttons.Add(new ReferralGuide(this, ReferralGuide.STUDENT, entry.TakeKeyboard)).Size = entry.Button.Size;
        return entry;
    }

    private void SubmitCode(string code) => Do(async closed =>
    {
        // `GenerateCodeReferal` cuts codes from the text of a Guid, which has small letters, so a
        // code typed in capitals would not be found. After a refusal the tab is not rebuilt, and
        // the player can correct what he wrote.
        if (await Mentorship.Join(code.ToLowerInvariant(), closed) is { } refusal)
        {
            entry!.Warn(TextLibrary.showText(refusal));
            return;
        }
        soundLibrary.playSound(soundEnum.success);
        await LookAgain(closed);
    });

    private void ShowTrouble()
    {
        soundLibrary.playSound(soundEnum.zonk);
        frame.Page.Clear();
        var trouble = frame.Page.Add(new EmptyPage("app-invite", "tX_noInternetReferral", "tX_tryAgainLater"));
        // Goes through `Open` and not `LookAgain`, since the page was cleared and the tabs must be
        // made anew.
        var retry = new PushButton(TextLibrary.showText("tX_referralRetry"), () => WaitFor(Open)) { Name = "retry", Size = new(320, 92) };
        TakeFocus(trouble.Add(retry));
    }

    private void Tell(string text) => ConfirmationPanel.Tell(this, text).Declined += () => entry?.TakeKeyboard();

    private void Do(Func<CancellationToken, Task> work)
    {
        // No click is heard while a request runs, because `WaitFor` then drops the work.
        if (cover == null) soundLibrary.playSound(soundEnum.electronicClick);
        WaitFor(work);
    }

    /// <summary>Runs one request at a time, and covers the page until the answer comes. Closing the popup cancels the request.</summary>
    private void WaitFor(Func<CancellationToken, Task> work)
    {
        // The second request is dropped, not queued: a double click on a reward asks for it once.
        if (cover != null) return;
        Run(async closed =>
        {
            Cover();
            try
            {
                await work(closed);
            }
            finally
            {
                // Runs after an error or a cancelled request too; otherwise `cover` would stay set
                // and no later request would start.
                Uncover();
            }
        });
    }

    private void Cover() => cover = frame.Add(new UpdatingCover { Size = frame.Page.Size, Position = frame.Page.Position });

    private void Uncover()
    {
        cover?.FadeAway();
        cover = null;
    }
}
