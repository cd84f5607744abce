namespace CoreGame;

/// <summary>An ad of the network on a card, marked as an ad. Its text comes from outside, so it gets a fixed box and no colours.</summary>
public sealed class NativeAdsPanel : Widget
{
    public NativeAdsPanel(NetworkAd ad)
    {
        (Name, Size) = ("ad", new(840, 280));
        Add(new Image(PictureOf(ad)) { Size = new(220), Position = new(-285, 4) });
        Line($"{TextLibrary.showText("tX_commercial")} · {ad.advertiser}".TrimEnd(' ', '·'), Style.Note with { MaxLines = 1 }, 104, 40);
        Line(ad.headline, Style.Name with { MaxLines = 1 }, 60, 52);
        Line(ad.body, Style.Note, -4, 72);
        if (ad.link.Length == 0) return;
        var action = ad.action.Length > 0 ? Plain(ad.action) : TextLibrary.showText("tX_ad_visit");
        Add(new PushButton(action, () => Clipboard.OpenAddress(ad.link), ButtonKind.Other)
        {
            Name = "visit", Size = new(280, 68), Position = new(250, -86), FocusLast = true,
        });
    }

    /// <summary>Adds the ad above the question, if the network has sent one.</summary>
    public static void AddTo(QuestionFrame question)
    {
        if (adTool.NativeAd is { } ad) question.Things.Add(new NativeAdsPanel(ad));
    }

    internal static Picture PictureOf(NetworkAd ad) => (ad.image == null ? null : Picture.FromPhoto(ad.image)) ?? Icons.Get("star");
    internal static string Plain(string text) => text[..Math.Min(text.Length, 300)].Replace('<', '‹');

    private void Line(string text, TextStyle style, float y, float height) =>
        Add(new Label(Plain(text), style) { Size = new(540, height), Position = new(120, y) });

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Card(Size), Vector2.Zero);
}
