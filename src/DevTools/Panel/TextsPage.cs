/*
 * Runs its jobs from buttons and tells how they went in the page's result line. Refresh and Draft
 * wait for a server, so they are asynchronous and go through Wait.Run. No Status is set, so the
 * line keeps what Say wrote last.
 */
namespace CoreGame;

/// <summary>For translators: the lists of the content server, and drafts by machine.</summary>
internal sealed class TextsPage : DevPage
{
    private readonly Label drafts;
    private string english = "";

    public TextsPage()
    {
        Row().Button("Export all texts", Export);
        Button("Refresh now", () => Wait.Run(Refresh));
        Button("Write the log", WriteLog);
        Row().Field("An English line", "", text => english = text, 3);
        Button("Draft by machine", () => Wait.Run(Draft));
        drafts = Row().Note("", 4, 6);
    }

    private void Export()
    {
        foreach (var cache in ContentRefresh.Caches)
        {
            App.Files.Write(ContentRoute.ListFile(cache.Kind), cache.CreateJson());
            App.Files.WriteText(ContentRoute.VersionFile(cache.Kind), cache.Kind.BuiltInVersion);
        }
        Say($"Written to {App.Files.PathOf(ContentRoute.Folder)}");
    }

    private async Task Refresh()
    {
        Say("Asking the content server...");
        var results = await ContentRefresh.RefreshAll();
        // An empty result means that no cache was asked. Otherwise results are paired with caches
        // by position, so both must keep the same order.
        Say(results is [] ? "The settings name no content_server, and nothing has been exported."
            : string.Join(", ", ContentRefresh.Caches.Zip(results, (cache, result) => $"{cache.Kind.Subject}: {result}")));
    }

    private void WriteLog()
    {
        JsonConvertionHelper.MyDebug();
        Say(JsonConvertionHelper.ExMessage is "" ? "Nothing has been noted." : $"Written to {App.Files.PathOf("MyDebugLog.txt")}");
    }

    private async Task Draft()
    {
        drafts.Text = "";
        if (!VelkoranTranslate.Server.IsOutside)
        {
            Say("The settings name no translate_server.");
            return;
        }
        // Copied, so that typing during the waits cannot mix two lines in one draft.
        var line = english;
        foreach (var language in Enum.GetValues<TirovanLanguage>().Except([TirovanLanguage.All, TirovanLanguage.English]))
        {
            // The cast needs both enums to give a language the same number.
            var draft = await VelkoranTranslate.TranslateAsync(line, (VelkoranTranslate.Language)language);
            // Added as each answer comes, so the page fills up step by step; a score of zero or
            // less counts as no translation.
            drafts.Text += $"{language}: {(draft.ConfidenceScore > 0 ? draft.TranslationText : "(no translation)")}\n";
        }
        ClipboardExtension.CopyToClipboard(drafts.Text);
        Say("What stands above is in the copy buffer, too.");
    }
}
