namespace CoreGame;

public enum linkToCall { craftingTableHint_en, craftingTableHint_id }

/// <summary>Asks the game's server for the addresses of its help pages.</summary>
public static class webLinkCaller
{
    /// <summary>True when the last request has brought an address.</summary>
    public static bool isLoaded { get; internal set; }

    public static async Task<AsyncResult<string>> getLink(linkToCall link)
    {
        isLoaded = false;
        var reply = await Web.GetText(Service.WebApi.At(link switch
        {
            linkToCall.craftingTableHint_en => "/craftingClue_en",
            linkToCall.craftingTableHint_id => "/craftingClue_id",
            _ => "/",
        }));
        // Only the address of a web page may reach the browser
        isLoaded = Uri.TryCreate(reply.Result, UriKind.Absolute, out var page) && page.Scheme == Uri.UriSchemeHttps;
        return isLoaded || reply.IsFail ? reply : AsyncResult<string>.Fail("The reply is no https address", ErrorCode.ServerFailure);
    }
}
