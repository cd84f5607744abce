/*
 * Opens with a loading text and fetches the picture in Start, without holding up the menu. The
 * close button appears when the download has returned.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>The town's newspaper. It can be closed once the picture has come, or will not come.</summary>
public sealed class newsPopup : PopupBase
{
    private static readonly Vector2 paper = new(1340, 760);
    private readonly Image newsImg;
    private readonly Label loadingText;

    public newsPopup()
    {
        // The frame leaves a margin around the paper: 1340 + 110 by 760 + 130 gives 1450 by 890.
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_newsTitle"), paper + new Vector2(110, 130)));
        newsImg = frame.Add(new Image(null) { Size = paper });
        loadingText = frame.Add(new Label(TextLibrary.showText("tX_newsLoading"), Style.Speech.Centered) { Size = new(900, 200) });
        closeButton = frame.CloseButton;
    }

    public override void Start()
    {
        base.Start();
        Run(async _ =>
        {
            newsImg.Picture = await CGSceneLibrary.downloadImage("news");
            loadingText.Text = newsImg.Picture == null ? TextLibrary.showText("tX_failLoadNews") : "";
            // Outside the null check, so that a missing picture lets the player close it too.
            closeButton!.Visible = true;
        });
    }
}
