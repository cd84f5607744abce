/*
 * Gives a Player random input: targets are drawn from chance, noted in a short history, and then
 * tapped, dragged, scrolled or typed into. PressButton goes further: it weighs the buttons in
 * front by their counts in the tally, and Expect compares the scene before and after the click and
 * throws when nothing answers. The tally and chance come from the caller. A seed repeats a run
 * only while the draws from chance keep their number and order, so an added or moved draw changes
 * what follows it.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Presses, clicks and drags at random, and prefers what was touched least. Remembers the last actions.</summary>
internal sealed class RestlessHands(Player player, Tally tally, Random chance)
{
    private const int Remembered = 20;
    private const float Glance = 0.15f, LongLook = 0.7f;
    private static readonly string[] keys =
    [
        "W", "A", "S", "D", "E", "Enter", "Tab", "Escape", "Space", "Up", "Down", "Left", "Right", "D1", "D2", "D3",
        "B", "P", "M", "F", "V",
    ];
    private static readonly Vector2 overFeet = new(0, 0.8f);
    private readonly Queue<string> last = [];

    public string LastDeeds => string.Join(" > ", last);

    public void PressButton()
    {
        // Counts are kept under the name of the open popup, or "hud" when there is none, so equal
        // button names in two popups are told apart.
        var name = Habits.Popup?.Name ?? "hud";
        Widget[] buttons = [.. player.Scene.Interface.All.Where(IsInFront)];
        if (buttons.Length == 0)
        {
            Press();
            return;
        }
        var button = Choose(buttons, some => tally.Presses(name, some.Name));
        // Counted before the click, so a button that makes Expect throw has been counted too.
        tally.Press(name, button.Name);
        Expect(button, $"{name}/{button.Name}");
    }

    /// <summary>
    /// A button can be on the screen and yet be covered by another widget. It counts as in front
    /// only if the interface finds this very button at the point where Expect will tap.
    /// </summary>
    private bool IsInFront(Widget button) => button is { CanClick: true, IsOnScreen: true }
        && player.Scene.Interface.At(button.ToCanvas(Vector2.Zero)) == button;

    public void Press() => Press(keys[chance.Next(keys.Length)]);

    public void Press(string key)
    {
        Remember(key);
        // One press in four is held for a random time below a second, the others for 0.06 s.
        player.Press(key, chance.Next(4) == 0 ? chance.NextSingle() : 0.06f);
    }

    /// <summary>Clicks a button. It is an error when nothing can be seen or heard then, unless the sound is off. The first click may be
    /// ignored when the button has only just come up.</summary>
    private void Expect(Widget button, string name)
    {
        for (var tries = 0; tries < 2; tries++)
        {
            var before = Impression();
            Tap(button.ToCanvas(Vector2.Zero), name);
            // No complaint if something changed, if the button is gone or covered, if the sound is
            // off, or if no game is ready or a cutscene runs. A null gameBase.instance ends the
            // check here as well.
            if (Impression() != before || !IsInFront(button) || !GameData.SOUND_STATE
                || gameBase.instance is not { gameIsReady: true, cutSceneIsRunning: false }) return;
            player.Wait(LongLook);
        }
        throw new CannotException($"{name} does not answer");
    }

    /// <summary>
    /// Folds what a player could notice into one number. Widgets outside the popups and notices
    /// count only through the focus. HashCode is seeded anew in each process, so compare the
    /// results only within one run.
    /// </summary>
    private int Impression()
    {
        var (here, all) = (player.Scene, new HashCode());
        all.Add((here, App.Sound.EffectCount, here.Interface.Focus, gameBase.instance?.playerObject?.WorldPosition));
        foreach (var widget in here.Interface.Popups.Tree().Concat(here.Interface.Notices.Tree()))
            all.Add((widget, widget.VisibleText, widget.VisibleInTree, widget.ToCanvas(Vector2.Zero)));
        return all.ToHashCode();
    }

    public void Tap(Vector2 at, string what)
    {
        Remember($"taps {what}");
        player.Tap(at);
        player.Wait(Glance);
    }

    /// <summary>Drags a thing from the bag onto another place, a person or the ground.</summary>
    public void Drag()
    {
        Widget[] things = [.. player.Scene.Interface.All.Where(widget => widget is { Draggable: true, IsOnScreen: true })];
        if (things.Length == 0) return;
        var thing = things[chance.Next(things.Length)];
        Widget[] places = [.. player.Scene.Interface.All.Where(widget => widget is { Accepts: not null, IsOnScreen: true })];
        ITappable[] people = [.. player.Scene.Components.OfType<NPCInteraction>().Where(one => one.Entity.ActiveInScene)];
        // Draws 0 to 3, so a place is twice as likely as a person or the player himself. A draw
        // without a target falls through to the ground: 0 with nobody here gives a random point.
        var (where, name) = chance.Next(4) switch
        {
            0 when people.Length > 0 && people[chance.Next(people.Length)].Entity is var who => (Chest(who), who.Name),
            1 when gameBase.instance?.playerObject is { } me => (Chest(me), "himself"),
            2 or 3 when places.Length > 0 && places[chance.Next(places.Length)] is var place => (place.ToCanvas(Vector2.Zero), place.Name),
            _ => (Anywhere(), "the ground"),
        };
        Remember($"drags {thing.Name} to {name}");
        player.Drag(thing.ToCanvas(Vector2.Zero), where);
        player.Wait(Glance);

        Vector2 Chest(Entity person) => player.Scene.Camera.ToCanvas(person.WorldPosition + overFeet);
    }

    public void Scroll()
    {
        Remember("scrolls");
        // A third of the full range keeps the pointer within about 317 by 177 of the origin. The
        // wheel then turns by -5 to 5, and 0 is possible.
        App.Input.PointerMove(Anywhere() / 3);
        App.Input.Wheel(chance.Next(-5, 6));
        player.Wait(Glance);
    }

    public void Write()
    {
        var field = player.Scene.Interface.All.OfType<TextField>().LastOrDefault(field => field.IsOnScreen);
        if (field == null) return;
        Tap(field.ToCanvas(Vector2.Zero), "a field");
        // Player.Type sends one char at a time, so the emoji in the last text arrives as two
        // surrogate halves, after Thai letters, a quote and a line break.
        player.Type(chance.Next(3) switch { 0 => "Ayu", 1 => "12", _ => "ก็, \"%|\n😀" });
    }

    /// <summary>
    /// The upper bounds are exclusive: x runs from -950 to 949, y from -530 to 529.
    /// </summary>
    public Vector2 Anywhere() => new(chance.Next(-950, 950), chance.Next(-530, 530));

    /// <summary>Chooses one at random. Those that were chosen least are the most likely.</summary>
    public T Choose<T>(T[] all, Func<T, int> times)
    {
        // The weight is 1 / (1 + times)², so counts of 0, 1 and 3 weigh 1, 0.25 and 0.0625,
        // together 1.3125. A random 0.8 makes draw 1.05; the first weight leaves 0.05, the second
        // takes it below zero, and the second is chosen.
        var weights = all.Select(one => 1f / (1 + times(one)) / (1 + times(one))).ToArray();
        var draw = chance.NextSingle() * weights.Sum();
        for (var i = 0; i < all.Length; i++)
            if ((draw -= weights[i]) <= 0) return all[i];
        // Rounding can leave a little of draw after the last weight. An empty array would throw
        // here, so callers check for that first.
        return all[^1];
    }

    /// <summary>
    /// Called before the deed is done, so after a failure LastDeeds ends with the deed that led to
    /// it.
    /// </summary>
    public void Remember(string deed)
    {
        Log.Info($"He {deed}");
        last.Enqueue(deed);
        if (last.Count > Remembered) last.Dequeue();
    }
}
