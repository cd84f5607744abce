/*
 * Joins the prize ladder on the screen with the stored state of the week's prizes. Start shows the
 * points at once and loads the prizes in the background; GetPrizeList then brings each rung into
 * its state, and a click on a rung leads to Claim. Derived popups decide what counts as points,
 * when a mark is reached and what follows a prize.
 */
namespace CoreGame;

/// <summary>A popup that shows the week's ladder and hands out the prizes that have been reached.</summary>
public abstract class LadderPopup : menuBase
{
    protected readonly PanelFrame frame;
    protected readonly prizeLoader loader = new();
    private readonly PrizeLadder ladder;

    protected LadderPopup(string title)
    {
        frame = AddClosable(new PanelFrame(title, new(1480, 740)));
        ladder = frame.Add(new PrizeLadder { Position = new(0, -12) });
    }

    /// <summary>The week's points, as this popup counts them.</summary>
    protected abstract int Points { get; }
    protected abstract bool IsScoreEnough(int maxScore);
    /// <summary>Called when the player has taken a prize and read about it.</summary>
    protected virtual void BackToPrize() { }

    public override void Start()
    {
        base.Start();
        ladder.Points = Points;
        Run(GetPrizeList);
    }

    private async Task GetPrizeList(CancellationToken closed)
    {
        await loader.Load();
        // If the popup was closed during the loading, nothing below may touch its widgets.
        closed.ThrowIfCancellationRequested();
        // Read again because loading can set the week's points back to zero.
        ladder.Points = Points;
        if (!loader.rewardIsLoaded)
        {
            ladder.Refuse(TextLibrary.showText("tX_failedToLoadDailyRewards", "NGST"));
            return;
        }
        ladder.Show(loader.prizeListData, Claim);
        foreach (var (i, prize) in loader.prizeListData.Index())
        {
            // The order matters: a prize already taken must not be won again. States from earlier
            // appear at once, and only a newly won prize is stored and unlocked with sound and
            // bounce.
            if (loader.IsClaimed(i)) ladder.Rungs[i].Tick(atOnce: true);
            else if (loader.IsClaimable(i)) ladder.Rungs[i].Unlock(atOnce: true);
            else if (IsScoreEnough(prize.maxScore))
            {
                loader.Unlock(i);
                ladder.Rungs[i].Unlock();
            }
        }
        if (loader.FirstClaimable is >= 0 and var first) TakeFocus(ladder.Rungs[first]);
    }

    protected void Claim(int rung)
    {
        if (!loader.IsClaimable(rung)) return;
        var prize = loader.Claim(rung);
        ladder.Rungs[rung].Tick();
        // The rung was claimable, so null means that the prize could not be paid. It is ticked all
        // the same, and the flow goes on without a message.
        if (prize == null)
        {
            BackToPrize();
            return;
        }
        soundLibrary.playSound(soundEnum.success);
        var news = Add(new ConfirmationPanel());
        news.Refuse(prize.ammount > 1 && prize.Item != null ? $"{prize.Thanks} {prize.Count}" : prize.Thanks);
        news.frame.Picture = prize.Picture;
        news.frame.PicturePlace.Add(new Sparkles());
        news.Declined += BackToPrize;
    }
}
