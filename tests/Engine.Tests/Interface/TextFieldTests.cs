/*
 * Checks what a TextField takes in, where the caret stands and who keeps the focus. A key and the
 * text it produces are separate inputs, and the key comes first, so tests that care about both
 * send both. A field hears text once it has the focus, which a click, Tab or TakeFocus gives it.
 */
using System.Numerics;
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

public sealed class TextFieldTests : InterfaceTest
{
    private static readonly TextStyle style = new(40, FontWeight.Bold, Color.White);

    [Fact]
    public void What_is_typed_stands_at_the_caret()
    {
        var field = Window.Add(new TextField(style) { Size = new(400, 70), MaxLength = 6 });
        App.Input.PointerPress(Vector2.Zero);
        App.Input.PointerRelease(Vector2.Zero);

        App.Input.Text("Budi");
        // Left and Backspace take the "d" out of "Budi", Home and Delete the "B", which leaves
        // "ui" with the caret in front. Then "S" goes in, the line break is dropped, and "abc"
        // fills the field to its six letters.
        Press(Key.Left, Key.Backspace, Key.Home, Key.Delete);
        App.Input.Text("S\nabcdef");

        Assert.Equal("Sabcui", field.Text);
        Press(Key.W);
        Assert.False(App.Input.Held(Key.W), "writing must not make anybody walk");
    }

    [Fact]
    public void Blanks_alone_do_not_fill_the_field()
    {
        var field = Window.Add(new TextField(style) { Size = new(400, 70), MaxLength = 5 });
        Press(Key.Tab);
        // The six blanks alone would use up the limit of 5. They are dropped before anything is
        // counted, and "Bu Di" fits exactly.
        App.Input.Text("      Bu Di");
        Assert.Equal("Bu Di", field.Text);
    }

    [Fact]
    public void A_click_on_something_else_leaves_the_caret_in_the_field()
    {
        (Window.Size, Window.Blocks) = (new(1000), true);
        var field = Window.Add(new TextField(style) { Size = new(400, 70) });
        var (pressed, button) = (0, Window.Add(new Button { Size = new(100), Position = new(0, -200) }));
        button.Clicked += () => pressed++;
        // The clicks go to the field, the bare window and a button. Each is followed by a letter
        // that has to land in the field, and the button still has to be pressed.
        foreach (var (at, key) in (ReadOnlySpan<(Vector2, Key)>)[(default, Key.P), (new(0, 200), Key.E), (button.Position, Key.W)])
        {
            App.Input.PointerPress(at);
            App.Input.PointerRelease(at);
            Press(key);
            App.Input.Text($"{key}");
        }
        Assert.Equal(("PEW", 1), (field.Text, pressed));
    }

    [Fact]
    public void The_letter_of_the_key_that_opens_a_field_stays_out_of_it()
    {
        var field = new TextField(style) { Size = new(400, 70) };
        Window.Add(new Button { Size = new(100) }).Clicked += () => Window.TakeFocus(Window.Add(field));
        Press(Key.Tab);
        // E presses the button, which adds the field and gives it the focus. The text "E" of the
        // same key arrives after that and must be dropped. W comes a frame later and counts.
        foreach (var key in (ReadOnlySpan<Key>)[Key.E, Key.W])
        {
            Press(key);
            App.Input.Text($"{key}");
            Host.Frame();
        }
        Assert.Equal("W", field.Text);
    }

    [Fact]
    public void An_emoji_at_the_limit_is_not_cut_in_half()
    {
        var field = Window.Add(new TextField(style) { Size = new(400, 70), MaxLength = 5 });
        Press(Key.Tab);
        // The fish takes two chars. After "ab" and one fish four are used, a second would make
        // six, so it is left out whole and "c" takes the fifth.
        App.Input.Text("ab🐟🐟c");
        Assert.Equal("ab🐟c", field.Text);
    }

    [Fact]
    public void A_click_finds_the_right_line_of_a_longer_text()
    {
        var field = Window.Add(new TextField(style) { Size = new(400, 300), Wraps = true, Text = "Wwwwwwwwww wwwwwwwwww wwwwwwwwww" });
        // Each word fills a line of its own. The first click lies below the text and goes to the
        // last line, the other two find the first and second. At the left edge the caret stands
        // before the word.
        foreach (var (at, letter) in (ReadOnlySpan<(Vector2, string)>)[(new(-170, -140), "3"), (new(-170, 100), "1"), (new(-170, 60), "2")])
        {
            App.Input.PointerPress(at);
            App.Input.PointerRelease(at);
            App.Input.Text(letter);
        }
        Assert.Equal("1Wwwwwwwwww 2wwwwwwwwww 3wwwwwwwwww", field.Text);
    }

    [Fact]
    public void Only_allowed_letters_come_in()
    {
        var field = Window.Add(new TextField(style) { Size = new(400, 70), DigitsOnly = true });
        Press(Key.Tab);

        App.Input.Text("Rv 1.500");

        Assert.Equal("1500", field.Text);
    }
}
