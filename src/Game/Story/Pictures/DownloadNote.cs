namespace CoreGame;

/// <summary>Shown instead of an illustrated scene while its photos are downloaded.</summary>
public sealed class DownloadNote() : Label("", CoreGame.Style.Title)
{
    private static readonly string[] dots = [".", "..", "..."];
    private (string Key, int Dots) shown = ("", 0);

    /// <summary>True when a photo has not arrived.</summary>
    public bool HasTrouble { get; set; }

    protected override void Update()
    {
        var now = (Key: HasTrouble ? "tX_badConnection" : "tX_loadingPictures", Dots: (int)App.Time.Seconds % dots.Length);
        if (now != shown) (shown, Text) = (now, TextLibrary.showText(now.Key) + dots[now.Dots]);
    }
}
