namespace CoreGame;

/// Clothes on somebody who walks up to the player, with the ways to try and to get them.
public sealed class costumeVendorButton : CardButton
{
    private const float Height = 188, FigureScale = 0.88f;

    public costumeVendorButton(float width, costumeBase costume, buyClothingMenu shop, int index) : base(new(width, Height))
    {
        Name = TextLibrary.showText(costume.CostumeName);
        Add(new FigureView(costume.costumeIcon, FigureScale, "walk") { Size = new(150, Height - 24), Position = new(100 - width / 2, 2) });
        Add(new Label(Name, Style.Name with { LineHeight = 1.1f }) { Size = new(430, 96), Position = new(410 - width / 2, 30) });
        var isOwned = GameData.OWNED_COSTUME[index] != 0;
        if (!isOwned) Add(new PriceTag(Price.Money(costume.price)) { ColumnWidth = 430, Position = new(410 - width / 2, -48) });

        Add(Choice(TextDisplayHelper.DisplayUIText(UITextDisplay.TRY), () => shop.tryingCloth(index), ButtonKind.Other, 2));
        Add(isOwned
            ? Choice(TextDisplayHelper.DisplayUIText(UITextDisplay.USE), () => shop.usingOwnedCloth(index), ButtonKind.Main, 1)
            : Choice(TextDisplayHelper.DisplayUIText(UITextDisplay.BUY), () => shop.costumeSelected(costume, index), ButtonKind.Main, 1));

        PushButton Choice(string text, Action pressed, ButtonKind kind, int fromRight) => new(text, pressed, kind)
        {
            Name = $"{text} {Name}", Size = new(184, 84), Position = new(width / 2 + 78 - 200 * fromRight, 2),
        };
    }
}
