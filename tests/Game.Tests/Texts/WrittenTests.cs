/*
 * Tests how money, exclamations and labelled entries are written in each language, first through
 * `Written` and then inside library texts. `Written` gets no language handed in, so
 * `GameData.language` has to be set first.
 */
using CoreGame;

namespace Tirovan.Tests;

public sealed class WrittenTests : GameTest
{
    [Theory]
    [InlineData(languageCode.English, "Rv 12,000", "Yes!", "Coupons: 5"), InlineData(languageCode.Thai, "Rv 12,000", "ใช่!", "คูปอง: 5")]
    [InlineData(languageCode.Portuguese, "Rv 12.000", "Sim!", "Cupons: 5")]
    [InlineData(languageCode.Spanish, "Rv 12\u00A0000", "¡Sí!", "Cupones: 5")]
    [InlineData(languageCode.French, "Rv 12\u00A0000", "Oui\u00A0!", "Coupons\u00A0: 5")]
    public void Every_language_has_its_signs(languageCode language, string money, string yes, string coupons)
    {
        GameData.language = (int)language;
        Assert.Equal(money, Written.Money(12000));
        Assert.Equal(yes, Written.Call(TextDisplayHelper.DisplayUIText(UITextDisplay.YES)));
        Assert.Equal(coupons, Written.Entry(TextDisplayHelper.DisplayUIText(UITextDisplay.COUPONS), "5"));
        // In Spanish, `Call` must not put a second opening sign before a word.
        foreach (var word in (UITextDisplay[])[UITextDisplay.PULL, UITextDisplay.TRY])
            Assert.DoesNotContain("¡¡", Written.Call(TextDisplayHelper.DisplayUIText(word)));
        // A bare `12000` handed to a text must come out grouped like the result of
        // `Written.Money`.
        Assert.Contains(money, TextLibrary.showText("tX_iGotMoney", "12000"));
        Assert.Contains(money, TextLibrary.showText("tX_sureConfirmBuy", Price.Money(12000).Text));
    }
}
