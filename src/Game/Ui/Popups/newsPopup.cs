/*
 * Shows one downloaded picture in a closable frame. The constructor builds a small frame with a
 * loading text; `Start` begins the download, whose end either clears that text or replaces it with
 * a failure text.
 */
namespace CoreGame;

/// <summary>The town's newspaper: a picture that the game's server may hold.</summary>
[Popup(popupName.newsPopup)]
public sealed class newsPopup : menuBase
{
    private static readonly Vector2 paper = new(1340, 760);
    private readonly PanelFrame frame;
    private readonly Image newsImg;
    private readonly Label loadingText;

    public newsPopup()
    {
        frame = AddClosable(new PanelFrame(TextLibrary.showText("tX_newsTitle"), new(1040, 340)));
        newsImg = frame.Add(new Image(null) { Size = paper });
        loadingText = frame.Add(new Label(TextLibrary.showText("tX_newsLoading"), Style.Speech.Centered) { Size = new(900, 200) });
    }

    public override void Start()
    {
        base.Start();
        Run(_ => loadNewsImage());
    }

    private async Task loadNewsImage()
    {
        newsImg.Picture = await CGSceneLibrary.downloadImage("news");
        loadingText.Text = newsImg.Picture == null ? TextLibrary.showText("tX_failLoadNews") : "";
        // Grows from 1040 x 340 to 1450 x 890, the paper plus a margin; without a picture the
        // frame stays small.
        if (newsImg.Picture != null) frame.Size = paper + new Vector2(110, 130);
    }
}
