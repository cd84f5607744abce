namespace CoreGame;

/// <summary>Loads the data of the mentor programme at the program's start, and fits its rewards to each game that starts.</summary>
public sealed class MentorSystem : GameSystem
{
    protected override Task OnInitialize()
    {
        // The start of the program does not wait for the answer
        Wait.Run(ReferalManager.Initialize);
        return Task.CompletedTask;
    }

    public override void GameStarted()
    {
        ClaimBook.GameStarted();
        SharedHorse.CheckReferralRewards();
    }

    public override void GameSaved() => ClaimBook.GameSaved();
}
