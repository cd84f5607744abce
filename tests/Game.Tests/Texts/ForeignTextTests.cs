/*
 * Pins down by example what ForeignText leaves of names and letters: markup, rude words, invisible
 * characters and excess length go, while Thai script stays whole.
 */
using CoreGame;

namespace Tirovan.Tests;

public class ForeignTextTests
{
    /// <summary>
    /// Taking the inner tag out of "&lt;colo&lt;color=red&gt;r=red&gt;a" would form a new tag, so a
    /// zero-width space breaks it. The emoji takes two chars and is dropped whole, never cut in
    /// half.
    /// </summary>
    [Theory]
    [InlineData("  Kamar\tAni ", "Kamar Ani")]
    [InlineData("<color=red>Bastard</color> room", "******* room")]
    [InlineData("<colo<color=red>r=red>a", "<\u200Bcolor=red>a")]
    [InlineData("<co\u200Dlor=red", "<\u200Bcolor=red")]
    [InlineData("I <3 cats > dogs", "I <3 cats > dogs")]
    [InlineData("a\u202Eb\u200Bc\0d", "abc d")]
    [InlineData("ห้องน้ำ", "ห้องน้ำ")]
    [InlineData("e\u0301\u0301\u0301\u0301\u0301\u0301", "e\u0301\u0301\u0301")]
    [InlineData("12345678901234567890123😀", "12345678901234567890123")]
    [InlineData(null, "")]
    public void A_name_is_one_line_of_plain_words(string? text, string shown) => Assert.Equal(shown, ForeignText.Name(text));

    /// <summary>
    /// The zero-width space stays between Thai letters, where it marks a possible line break, and
    /// goes from within "sale".
    /// </summary>
    [Fact]
    public void A_letter_keeps_its_lines_and_where_Thai_lines_may_break()
    {
        Assert.Equal("Hi\nyou *******", ForeignText.Letter("Hi\nyou bastard\n\n", 100));
        Assert.Equal("ไม่\u200Bขาย sale", ForeignText.Letter("ไม่\u200Bขาย s\u200Bale", 100));
    }
}
