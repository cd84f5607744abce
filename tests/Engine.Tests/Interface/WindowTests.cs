/*
 * Checks how keys and clicks are shared out among buttons, windows and the world behind them.
 * Buttons and handlers write to clicks, so the order of the names tells who answered. Input takes
 * effect at once, and time is run where a pause matters, because a window that has just opened or
 * closed holds back presses that follow too soon. Whether the world gets a press shows in
 * scene.Pressed for the pointer and in App.Input.Use for keys.
 */
using System.Numerics;
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

public sealed class WindowTests : InterfaceTest
{
    private readonly List<string> clicks = [];

    private Button Add(string name, float x, float y)
    {
        var button = Window.Add(new Button { Name = name, Position = new(x, y), Size = new(100, 50) });
        button.Clicked += () => clicks.Add(name);
        return button;
    }

    /// <summary>W, A, S, D and E work in a window like the arrows and Enter.</summary>
    [Theory]
    [InlineData(Key.Tab, Key.Enter, Key.Right, Key.Space, Key.Left, Key.Down, Key.Enter, Key.Tab, Key.Enter)]
    [InlineData(Key.S, Key.E, Key.D, Key.Space, Key.A, Key.S, Key.E, Key.W, Key.E)]
    public void Keys_find_every_button_and_press_it(params Key[] keys)
    {
        Add("left", -200, 0);
        Add("right", 200, 0);
        Add("below", -200, -200);

        // The first key chooses "left" and the second presses it. After "below", Tab wraps around
        // to "left", and W gets there by going up.
        Press(keys);

        Assert.Equal(["left", "right", "below", "left"], clicks);
        Assert.False(App.Input.Pressed(Key.Right), "the world behind must not see the arrows");
    }

    [Fact]
    public void Letters_do_not_lead_away_from_where_somebody_writes()
    {
        Add("button", 0, 0);
        var field = Window.Add(new TextField(new(30, FontWeight.Bold, Color.White)) { Position = new(0, 300), Size = new(300, 60) });
        Window.TakeFocus(field);

        // In a window S would move down and E would press the button. While the field has the
        // focus they are letters.
        Press(Key.S, Key.E);

        Assert.True(field.IsFocused);
        Assert.Empty(clicks);
    }

    [Fact]
    public void The_keyboard_begins_with_what_stands_out_most()
    {
        Add("first", 0, 0);
        foreach (var (place, emphasis) in ((int, int)[])[(1, 1), (2, 2), (3, 1)])
            Window.Add(new Loud(emphasis) { Position = new(0, place * -100), Size = new(100, 50) }).Clicked += () => clicks.Add($"{place}");

        // The first Enter only gives the focus to the button with the highest emphasis, the second
        // presses it. Hence one click from two keys.
        Press(Key.Enter, Key.Enter);

        Assert.Equal(["2"], clicks);
    }

    /// <summary>One yellow button looks chosen already; two do not.</summary>
    [Theory]
    [InlineData(2, 0, Key.Right, "right"), InlineData(0, 2, Key.Left, "left"), InlineData(2, 0, Key.Down, "left")]
    [InlineData(2, 2, Key.Right, "left"), InlineData(0, 0, Key.Right, "left")]
    public void The_first_arrow_leads_on_from_the_yellow_button(int left, int right, Key arrow, string chosen)
    {
        foreach (var (name, emphasis, x) in ((string, int, float)[])[("left", left, -200), ("right", right, 200)])
            Window.Add(new Loud(emphasis) { Position = new(x, 0), Size = new(100, 50) }).Clicked += () => clicks.Add(name);

        // With a single most emphasised button the arrow starts from there: Right leads from left
        // to right, and Down finds nothing below and stays. With a tie there is no start, so the
        // arrow just chooses the first button.
        Press(arrow, Key.Enter);

        Assert.Equal([chosen], clicks);
    }

    private sealed class Loud(int emphasis) : Button
    {
        protected internal override int Emphasis => emphasis;
    }

    /// <summary>The widget at the side is like the cross in the corner of a wide window.</summary>
    [Fact]
    public void Arrows_do_not_jump_to_what_lies_far_aside()
    {
        Add("here", -600, 0);
        Add("corner", 600, 200);

        // The corner is 200 up but 1200 aside, so Up stays on "here". Right does reach it, since
        // it lies in that direction.
        Press(Key.Tab, Key.Up, Key.Enter, Key.Right, Key.Enter);

        Assert.Equal(["here", "corner"], clicks);
    }

    [Fact]
    public void Arrows_pass_the_cross_by()
    {
        Add("here", 0, 0);
        Add("cross", 200, 0).IsPassedBy = true;
        Add("there", 400, 0);

        // Right goes from "here" to "there" over the cross, and Left goes back the same way. Tab
        // still stops at the cross, so it can be reached by keyboard.
        Press(Key.Tab, Key.Right, Key.Enter, Key.Left, Key.Enter, Key.Tab, Key.Enter);

        Assert.Equal(["there", "here", "cross"], clicks);
    }

    /// <summary>Keyboards repeat a key that is held down, and a repeated key must not answer a new window.</summary>
    [Fact]
    public void The_key_that_he_walks_with_chooses_nothing_in_a_window_that_comes_up()
    {
        Window.Remove();
        Press(Key.D);
        var news = App.Scenes.Current!.Interface.Popups.Add(new Window());
        news.Add(new Button { Size = new(100, 50) }).Clicked += () => clicks.Add("answer");

        // D has been down since before the window opened, so more of it chooses nothing there.
        // After it is released, a new press counts.
        Press(Key.D, Key.D);
        Assert.Null(App.Scenes.Current!.Interface.Focus);
        App.Input.KeyUp(Key.D);
        Press(Key.D);
        Assert.NotNull(App.Scenes.Current!.Interface.Focus);
    }

    [Fact]
    public void A_key_that_is_held_down_goes_on_moving_but_answers_only_once()
    {
        Add("first", 0, 0);
        Add("second", 0, -100);
        Add("third", 0, -200);
        Press(Key.Tab);
        // Three times S leads from "first" to "third" and stays there, repeats included. Of the
        // three E the repeats are ignored, so the button is pressed once.
        foreach (var key in (Key[])[Key.S, Key.E])
            for (var i = 0; i < 3; i++) App.Input.KeyDown(key, repeats: i > 0);

        Assert.Equal(["third"], clicks);
    }

    [Fact]
    public void A_pointer_that_was_left_lying_marks_nothing_in_a_window_that_a_key_opens()
    {
        App.Input.PointerMove(Vector2.Zero);
        // A key after the last pointer movement means that the pointer is not in use, so a button
        // appearing under it is not marked until it moves again.
        Press(Key.P);
        var button = Add("button", 0, 0);
        Host.Run(0.1f);
        Assert.False(button.IsHovered);

        App.Input.PointerMove(new(1, 0));
        Assert.True(button.IsHovered);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_leaves_has_pressed_enough(bool byKey)
    {
        // Load leaves the old scene open until the next frame. No frame runs between the two
        // presses, so the second would still find the button if nothing held it back.
        Add("ride", 0, 0).Clicked += () => App.Scenes.Load("far away");
        if (byKey) Press(Key.Tab, Key.Enter, Key.Enter);
        else
            for (var i = 0; i < 2; i++)
            {
                App.Input.PointerPress(Vector2.Zero);
                App.Input.PointerRelease(Vector2.Zero);
            }

        Assert.Equal(["ride"], clicks);
    }

    [Fact]
    public void The_way_out_comes_last_and_Shift_turns_Tab_around()
    {
        Add("close", 200, 200).FocusLast = true;
        Add("first", 0, 0);
        Add("second", 0, -100);

        // "close" was added first, yet Enter chooses "first". Press never releases a key, so Shift
        // stays held for both Tabs: backwards from "first" to "close", and from there to "second".
        Press(Key.Enter, Key.Enter, Key.Shift, Key.Tab, Key.Enter, Key.Tab, Key.Enter);

        Assert.Equal(["first", "close", "second"], clicks);
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Space)]
    public void Escape_goes_back_and_another_key_confirms_while_nothing_is_chosen(Key confirming)
    {
        Add("button", 0, 0);
        Window.Back += () => clicks.Add("back");
        Window.Confirmed += () => clicks.Add("confirmed");

        // No button has the focus, and both keys confirm instead of choosing the button.
        Press(Key.Escape, confirming);

        Assert.Equal(["back", "confirmed"], clicks);
    }

    /// <summary>A question over a pressed button must not press it again.</summary>
    [Fact]
    public void A_window_in_front_takes_the_keys_from_what_it_covers()
    {
        Add("covered", 0, 0);
        // The click leaves "covered" as the button last used, so Enter would press it again if the
        // question did not take the key.
        App.Input.PointerPress(Vector2.Zero);
        App.Input.PointerRelease(Vector2.Zero);
        var question = App.Scenes.Current!.Interface.Popups.Add(new Window());
        question.Confirmed += () => clicks.Add("confirmed");

        Press(Key.Enter);

        Assert.Equal(["covered", "confirmed"], clicks);
    }

    [Fact]
    public void A_window_hears_no_key_while_the_screen_is_black()
    {
        Window.Confirmed += () => clicks.Add("confirmed");
        var cover = App.Scenes.Current!.Interface.Cover;
        // The widget lies in the Cover, over the popups, and keeps keys from them by blocking. A
        // window added to the Cover after it still hears them.
        var black = cover.Add(new Widget { Blocks = true });
        Press(Key.Enter);
        Assert.Empty(clicks);

        var question = cover.Add(new Window());
        question.Confirmed += question.Remove;
        Press(Key.Enter);
        Assert.False(question.IsAlive);

        // Hiding the widget is enough to let keys through again. It need not be removed.
        black.Visible = false;
        Press(Key.Space);
        Assert.Equal(["confirmed"], clicks);
    }

    /// <summary>Before the second click a window has opened or closed at that place, or it is a talk.</summary>
    [Theory]
    [InlineData("nothing", 0.1f, 0, "button button")]
    [InlineData("opens", 0.1f, 0, "button")]
    [InlineData("opens", 0.1f, 200, "button front")]
    [InlineData("opens", 0.5f, 0, "button front")]
    [InlineData("opens to be read", 0.1f, 0, "button read")]
    [InlineData("closes", 0.1f, 0, "button")]
    [InlineData("closes", 0.7f, 0, "button world")]
    [InlineData("moves away", 0.1f, 0, "button")]
    [InlineData("moves away", 0.7f, 0, "button world")]
    public void The_second_half_of_a_double_click_means_what_the_first_has_hit(string change, float pause, float aside, string hits)
    {
        var scene = App.Scenes.Current!;
        scene.Pressed += _ => clicks.Add("world");
        var popups = scene.Interface.Popups;
        var button = Add("button", 0, 0);
        // The handler changes what lies under the pointer between the two clicks. If nothing
        // changes, both count.
        button.Clicked += () =>
        {
            if (change == "closes") Window.Remove();
            else if (change == "moves away") button.Position = new(0, -300);
            else if (change == "opens") popups.Add(new Window()).Add(new Button { Size = new(900) }).Clicked += () => clicks.Add("front");
            else if (change == "opens to be read") popups.Add(new Talk { Size = new(900) }).Clicked += () => clicks.Add("read");
        };

        Click(new(0, 0));
        Host.Run(pause);
        // A click 0.1 seconds later is dropped if something else has come under it. It counts at
        // another place, after a longer pause, or on a Talk, which is made to be clicked on
        // through.
        Click(new(aside, 0));

        Assert.Equal(hits, string.Join(' ', clicks));
    }

    private static void Click(Vector2 at)
    {
        App.Input.PointerPress(at);
        App.Input.PointerRelease(at);
    }

    /// <summary>One key answers a list and its questions in turn.
    /// A player who knows them presses it quickly, but not as quickly as by mistake.</summary>
    [Theory]
    [InlineData(0.15f, 3)]
    [InlineData(0.3f, 6)]
    public void Only_a_hasty_key_is_held_back(float pause, int times)
    {
        var pressed = 0;
        Window.Confirmed += () => Ask(Window);
        for (var i = 0; i < 6; i++)
        {
            Press(Key.Enter);
            // Each answer opens or closes a question, after which keys are held back for longer
            // than 0.15 and at most 0.3 seconds. So at 0.15 the second, fourth and sixth press are
            // lost, and at 0.3 none.
            Host.Run(pause);
        }

        Assert.Equal(times, pressed);

        void Ask(Window window)
        {
            pressed++;
            var question = window.Add(new Window());
            question.Confirmed += () =>
            {
                pressed++;
                question.Remove();
            };
        }
    }

    /// <summary>After a talk in the morning the player stands in front of his bed, which the same key would use.</summary>
    [Fact]
    public void A_hand_that_hurries_through_a_talk_rests_before_it_means_the_world()
    {
        Window.Remove();
        var talk = App.Scenes.Current!.Interface.Popups.Add(new Talk());
        talk.Confirmed += talk.Remove;
        // The first press closes the talk and the other seven come 0.4 seconds apart. They fail
        // for so long because each press begins the rest anew. A pause of 0.7 ends it.
        for (var i = 0; i < 8; i++) Assert.False(ReachesTheWorld(after: 0.4f));

        Assert.True(ReachesTheWorld(after: 0.7f));

        bool ReachesTheWorld(float after) => PressReachesTheWorld(Key.Space, after);
    }

    private bool PressReachesTheWorld(Key key, float after)
    {
        Host.Run(after);
        Press(key);
        App.Input.KeyUp(key);
        // The key is released before Use is asked, so the next call presses it afresh. Use tells
        // whether the press was left for the world.
        return App.Input.Use(key);
    }

    [Fact]
    public void Clicks_that_hurry_through_a_talk_soon_mean_the_world()
    {
        var scene = App.Scenes.Current!;
        Window.Remove();
        scene.Pressed += _ => clicks.Add("world");
        var talk = scene.Interface.Popups.Add(new Talk { Size = new(900) });
        talk.Clicked += talk.Remove;
        for (var i = 0; i < 5; i++)
        {
            Click(Vector2.Zero);
            Host.Run(0.2f);
        }

        // The first click closes the talk, and the rest follow within 0.8 seconds. Clicks held
        // back do not prolong the rest, or none would get through at this pace. How many do is
        // left open, so just the first entry is compared, and an empty list fails.
        Assert.Equal(["world"], clicks[..1]);
    }

    /// <summary>In the world Escape asks whether to leave the game.</summary>
    [Fact]
    public void One_Escape_too_many_does_not_lead_out()
    {
        Window.Back += Window.Remove;
        Press(Key.Escape);

        // Counted from the closing of the window these presses come at 0.7, 1.2 and 1.7 seconds.
        // Escape is held back longer than the other keys, which pass after 0.7, and pressing it
        // meanwhile does not prolong the wait.
        Assert.False(PressReachesTheWorld(Key.Escape, after: 0.7f));
        Assert.False(PressReachesTheWorld(Key.Escape, after: 0.5f));
        Assert.True(PressReachesTheWorld(Key.Escape, after: 0.5f));
    }

    private sealed class Talk : Window
    {
        protected internal override bool IsReadOn => true;
    }

    [Fact]
    public void A_button_only_counts_when_the_pointer_is_released_on_it()
    {
        Add("button", 0, 0);

        App.Input.PointerPress(Vector2.Zero);
        App.Input.PointerRelease(new(300, 300));
        Assert.Empty(clicks);

        App.Input.PointerPress(Vector2.Zero);
        // The pointer may move a little between press and release, as long as it is still on the
        // button.
        App.Input.PointerRelease(new(4, 4));
        Assert.Equal(["button"], clicks);
    }

    [Fact]
    public void A_button_is_heard_once()
    {
        var usual = 0;
        // UsualSound is static and would outlive the test, so it is set back to null after the
        // clicks.
        Button.UsualSound = () => usual++;
        Add("silent", 0, 0);
        Add("loud", 0, -100).Clicked += () => App.Sound.Play("bell");

        Press(Key.Tab, Key.Enter, Key.Tab, Key.Enter);
        Button.UsualSound = null;

        // Both buttons are clicked. The usual sound is heard for the silent one alone, since the
        // other has played an effect of its own.
        Assert.Equal((2, 1, 1), (clicks.Count, usual, App.Sound.EffectCount));
    }
}
