namespace CoreGame;

public enum linkToCall { craftingTableHint_en, craftingTableHint_id }

/// Asks the game's server for the addresses of its help pages.
public static class webLinkCaller
{
    public static Task<AsyncResult<string>> getLink(linkToCall link) =>
        Web.GetText($"{Settings.Get("web_api")}/{(link == linkToCall.craftingTableHint_id ? "craftingClue_id" : "craftingClue_en")}");
}
