namespace CoreGame;

/// The login with a social network, which some online slots belong to.
public static class FBHelper
{
    private const float LoginLimit = 10;

    public static bool isLoginFB => myFbId.Length > 0;
    /// A login or log-out is going on.
    public static bool isFbLoading { get; private set; }
    public static string myFbId => OutsideServices.SocialLogin.UserId ?? "";

    public static Task initiliazeStart() => WaitFor(OutsideServices.SocialLogin.Resume());

    public static Task<bool> LogIn() => WaitFor(OutsideServices.SocialLogin.LogIn());

    public static Task LogOut() => isLoginFB && !isFbLoading ? OutsideServices.SocialLogin.LogOut() : Task.CompletedTask;

    private static async Task<bool> WaitFor(Task<bool> login)
    {
        isFbLoading = true;
        var done = await Wait.AtMost(login, LoginLimit, false);
        isFbLoading = false;
        return done;
    }
}
