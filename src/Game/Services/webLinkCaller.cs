using System.Text;

namespace CoreGame;

public enum linkToCall { craftingTableHint_en, craftingTableHint_id }

/// Asks the game's server for the addresses of its help pages.
public static class webLinkCaller
{
    public static Task<AsyncResult<string>> getLink(linkToCall link) =>
        Fetch($"{Settings.Get("web_api")}/{(link == linkToCall.craftingTableHint_id ? "craftingClue_id" : "craftingClue_en")}");

    private static async Task<AsyncResult<string>> Fetch(string address)
    {
        var reply = await Web.Get(address);
        return reply.IsFail
            ? AsyncResult<string>.Fail(reply.Message, reply.ErrorCode)
            : AsyncResult<string>.Success(Encoding.UTF8.GetString(reply.Result!).Trim());
    }
}
