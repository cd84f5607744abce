namespace CoreGame;

/// <summary>The game's own user: signed in with the account service, anonymous when that gives no answer.</summary>
public sealed class TirovanUser : UserSystem
{
    private const float SignInLimit = 10;

    public override Task<User> CreateUser() => Wait.AtMost(OutsideServices.Account.SignIn(), SignInLimit, Anonymous());

    protected override async Task OnInitialize()
    {
        PlaytimeHelper.resetPlaytimeCheckpoint();
        AnalyticsHelper.InitUserProfile();
        GameData.analyticsIsInitialized = await VelkorFirebase.InitializeAsync(ID);
        if (GameData.analyticsIsInitialized) TirovanFirebase.SendStartAnalytic();
    }
}
