/*
 * Checks that an exception thrown by a window, a handler, a tween or a task is logged and goes no
 * further. FailingWindow throws in the one turn it was made for, while the test takes it through
 * all four, so the same steps serve each case. The errors are announced to LoggedErrors before
 * they happen.
 */
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

/// <summary>What fails in one window costs only that window.</summary>
public sealed class FaultTests : InterfaceTest
{
    public enum Moment { Frame, Picture, Click, Key }

    [Theory]
    [InlineData(Moment.Frame), InlineData(Moment.Picture), InlineData(Moment.Click), InlineData(Moment.Key)]
    public void A_window_that_fails_closes_and_the_rest_goes_on(Moment moment)
    {
        LoggedErrors.Expect($"{nameof(FailingWindow)} has to close");
        // The failing window is a sibling of Window, not its child, so that Window can show that a
        // neighbour survives. It lies around the middle, where the pointer is pressed.
        var failing = Window.Parent!.Add(new FailingWindow(moment) { Size = new(400, 400), Blocks = true });
        Host.Frame();
        Host.Draw();
        App.Input.PointerPress(default);
        App.Input.PointerRelease(default);
        Press(Key.Down);
        Host.Draw();
        Assert.Equal((false, true), (failing.IsAlive, Window.IsAlive));
    }

    [Fact]
    public void Whatever_else_fails_in_a_turn_does_not_end_the_program()
    {
        foreach (var words in (string[])["stops moving", "A press in", "does nothing", "A running task failed"]) LoggedErrors.Expect(words);
        static void Fail() => throw new InvalidOperationException("on purpose");
        // The tween lasts 0.01 seconds, so its follower fails during the run at the end.
        App.Tweens.Run("a tween", 0, 1, 0.01f, _ => { }).Then(Fail);
        Wait.Run(() => Wait.Until(() => throw new InvalidOperationException("on purpose"), 1));
        // The task above throws in its condition from the start. This one first waits properly and
        // throws after 0.1 seconds, in the middle of a later frame.
        Wait.Run(async () => await Wait.Until(static () => App.Time.Seconds > 0.1 ? throw new InvalidOperationException("on purpose") : false, 1));
        App.Scenes.Current!.Pressed += _ => Fail();
        App.Scenes.Current.Interface.Hud.Add(new Widget { Size = new(10, 10), Position = new(300, 0) }).Clicked += Fail;
        // The press at 300 hits the widget in the Hud, the one at 900 misses it and goes to the
        // scene.
        foreach (var place in (int[])[300, 900])
        {
            App.Input.PointerPress(new(place, 0));
            App.Input.PointerRelease(new(place, 0));
        }
        // Nothing is asserted, since an exception that got out of these calls would fail the test
        // by itself.
        Host.Run(0.3f);
    }

    private sealed class FailingWindow : Window
    {
        private readonly Moment moment;

        public FailingWindow(Moment moment)
        {
            this.moment = moment;
            Clicked += () => Fail(Moment.Click);
        }

        protected override void Update() => Fail(Moment.Frame);
        protected override void Paint(Painter painter) => Fail(Moment.Picture);

        protected internal override bool Key(Key key)
        {
            Fail(Moment.Key);
            return true;
        }

        private void Fail(Moment now)
        {
            if (now == moment) throw new InvalidOperationException("on purpose");
        }
    }
}
