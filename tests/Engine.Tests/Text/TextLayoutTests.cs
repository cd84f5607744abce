/*
 * Checks how text is shaped, broken into lines and fitted into a box. ShapedText turns marked-up
 * text into plain characters, glyphs and colours, LineBreaker splits the glyphs into lines, and
 * TextLayout.Of chooses the font size for a given box. Several tests first measure the text
 * without a box and derive the box from that, so they don't depend on a font's exact widths.
 */
using Tirovan.Engine;

namespace Tirovan.Tests.Text;

public class TextLayoutTests
{
    private static readonly TextStyle style = new(40, FontWeight.Bold, Color.White) { SmallestSize = 26 };

    [Theory]
    [InlineData("One two three four five six", 200)]
    [InlineData("เจ้าของ\u200Bร้าน\u200Bวัสดุ\u200Bก่อสร้าง\u200Bที่นี่", 200)]
    [InlineData("Chào buổi sáng, đừng bỏ lỡ nhé", 200)]
    public void Lines_break_between_words_and_stay_in_the_box(string text, float width)
    {
        // A box height of 0 sets no limit: several lines must still fit at the full size of 40.
        var layout = TextLayout.Of(text, style, new(width, 0));

        Assert.True(layout.Fits);
        Assert.True(layout.LineCount > 1);
        Assert.InRange(layout.Size.X, 1, width);
        Assert.Equal(40, layout.FontSize);
    }

    [Theory]
    [InlineData("one two", " , three")]
    [InlineData("one two three 2", " cups")]
    public void Some_words_go_together_to_the_next_line(string line, string rest)
    {
        var words = TextLayout.Of(line, style).Size.X;
        // The box has room for the first words alone. A widest line at least 10 narrower shows
        // that the last of them moved down with the rest.
        Assert.InRange(TextLayout.Of(line + rest, style, new(words + 2, 0)).Size.X, 1, words - 10);
    }

    [Theory]
    [InlineData("one two three four", false, true)]
    [InlineData("one two three four", true, false)]
    [InlineData("one two", false, false)]
    public void The_last_word_is_not_left_alone(string line, bool isTyped, bool comesAlong)
    {
        // This is where the last word of the line begins, 14 for "four". The box holds the line
        // but not "five", so plain filling would leave "five" alone.
        var (before, text) = (line.LastIndexOf(' ') + 1, $"{line} five");
        var layout = TextLayout.Of(text, style with { IsTyped = isTyped }, new(TextLayout.Of(line, style).Size.X + 2, 0));

        Assert.Equal(2, layout.LineCount);
        // Equal heights mean that both words share a line. Typed text keeps its break, and so does
        // "one two", where moving a word would leave "one" alone.
        Assert.Equal(comesAlong, layout.Before(before).Y == layout.Before(text.Length).Y);
    }

    [Fact]
    public void A_text_shrinks_before_it_is_cut()
    {
        const string text = "A rather long name for a small button";
        var full = TextLayout.Of(text, style).Size.X;

        var shrunk = TextLayout.Of(text, style, new(full * 0.8f, 50));
        Assert.True(shrunk.Fits);
        // The box asks for 0.8 * 40 = 32, which is above the smallest size of 26.
        Assert.InRange(shrunk.FontSize, 30, 33);

        // Here 0.4 * 40 = 16 would be needed, so the size stops at 26 and the text is cut.
        var cut = TextLayout.Of(text, style, new(full * 0.4f, 50));
        Assert.False(cut.Fits);
        Assert.Equal(26, cut.FontSize);
        Assert.InRange(cut.Size.X, full * 0.2f, full * 0.4f);
    }

    [Fact]
    public void Marks_never_leave_their_letter()
    {
        // One endless word: every line must begin with a consonant, not with a vowel sign or tone mark
        var text = new ShapedText(string.Concat(Enumerable.Repeat("ที่นี่มี", 12)), FontWeight.Bold);
        var lines = new List<LineBreaker.Line>();

        Assert.True(LineBreaker.Break(text, 4, lines));
        // A line starts at a glyph index; the glyph's cluster leads back to the character in the
        // plain text.
        Assert.All(lines, line => Assert.Contains(text.Plain[text.Glyphs[line.Start].Cluster], "ทนม"));
    }

    [Fact]
    public void Colours_are_read_from_the_text_and_not_shown()
    {
        var text = new ShapedText("You need <color=#FF0000>two eggs</color>.", FontWeight.Bold);

        Assert.Equal("You need two eggs.", text.Plain);
        // Positions count in the plain text, without the tags: 8 is the space before "two", 9 its
        // first letter and 17 the full stop.
        Assert.Null(text.ColorAt(8));
        Assert.Equal(new Color(255, 0, 0), text.ColorAt(9));
        Assert.Null(text.ColorAt(17));
    }

    [Fact]
    public void Missing_families_leave_the_text_readable()
    {
        var families = Fonts.Families;
        try
        {
            Fonts.Families = ["No such family"];
            Assert.True(TextLayout.Of("Selamat pagi ที่นี่", style).Size.X > 100);
        }
        finally
        {
            // The families are static, so they must be put back even after a failure, or later
            // layouts would use the missing one.
            Fonts.Families = families;
        }
    }
}
