namespace CoreGame;

/// Looks up at the start who is the player's mentor and who are his students. Nobody waits for it.
public sealed class MentorSystem : GameSystem
{
    protected override Task OnInitialize()
    {
        Wait.Run(ReferalManager.Initialize);
        return Task.CompletedTask;
    }
}
