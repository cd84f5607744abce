namespace CoreGame;

/// <summary>Looks up at the start who is the player's mentor and who are his students, and pays them in every game.</summary>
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
