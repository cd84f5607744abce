using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// Somebody who does whatever comes into his head, and rather what he has done least. The same seed does the same things.
/// What goes wrong is told together with what he did last.
public sealed class Wanderer(Player player, Tally tally, int seed)
{
    private const int Remembered = 20, DaysOfASitting = 4, LongestPopup = 25, LongestGame = 60, Bedtimes = 12, Attempts = 3;
    private const float Glance = 0.15f;
    private static readonly string[] keys =
        ["W", "A", "S", "D", "E", "Enter", "Tab", "Escape", "Space", "Up", "Down", "Left", "Right", "D1", "D2", "D3", "B", "P", "M", "F", "V"];
    private static readonly popupName[] counters = [.. Enum.GetValues<popupName>().Where(Ways.HasCounter)];
    private readonly Habits he = new(player);
    private readonly Visits visits = new(player, new(player));
    private readonly Random chance = new(seed);
    private readonly Queue<string> last = [];
    private readonly Dictionary<string, int> wishes = [];
    private Scene? scene, game;
    private Widget? popup, window;
    private int turns;

    /// Day after day, with the program ended and started again every few days.
    public void Live(int days)
    {
        for (var until = tally.Days + days; tally.Days < until;)
        {
            if (tally.Days % DaysOfASitting == 0) SaveAndRestart();
            LiveADay();
        }
    }

    /// He goes about and then to bed. The next morning waits for him.
    private void LiveADay() => Watch(() =>
    {
        for (var outings = chance.Next(4, 9); outings > 0; outings--)
        {
            SetOut();
            player.Look();
            for (var ideas = chance.Next(10, 30); ideas > 0; ideas--) Act();
        }
        GoToBed();
        tally.Days++;
    });

    /// Ends the program and starts it again, and finds everything as he has left it. Another day may have presents of its own.
    public void SaveAndRestart(DateTime? date = null) => Watch(() =>
    {
        Remember("saves and loads");
        GetFree();
        var before = new KeptValues();
        player.SaveAndRestart(date);
        if (date == null && before.Changes() is { Length: > 0 } changes) throw new CannotException($"Loading changes\n{changes}");
    });

    /// What stops him is told with the seed, with what he sees and with what he did last.
    private void Watch(Action work)
    {
        // Every new start of the program forgets who looks
        App.EveryFrame -= Look;
        App.EveryFrame += Look;
        try
        {
            work();
        }
        catch (Exception e)
        {
            throw new CannotException($"Seed {seed}, day {tally.Days + 1}: {(e is CannotException ? e.Message : e)}\n"
                + $"{Sight.Report(player.Scene)}\nat {Habits.Popup?.Name}, after {string.Join(" > ", last)}");
        }
    }

    /// One thing, whatever is open.
    public void Act()
    {
        if (player.Scene.Name == "mainMenu") ComeBack();
        else if (gameBase.instance is not { gameIsReady: true } game) player.Wait(0.4f);
        else if (game.minigame != null) Play();
        else if (game.noticeObject != null || Habits.Popup != null) Fiddle();
        else if (game.CanUseThings) Roam(game);
        else Press();
        Check();
    }

    /// Somebody who has left for the menu changes his mind and goes on where he has saved.
    private void ComeBack()
    {
        foreach (var page in (string[])["settings", "credits", "language"])
        {
            player.Tap(page);
            player.Wait(1);
            player.Press(nameof(Key.Escape), 0.1f);
            player.Wait(1);
        }
        Remember("loads");
        player.LoadFirstSlot();
        player.Until(() => gameBase.instance is { gameIsReady: true }, "the loaded game", 30);
    }

    /// To a place, a counter or a job that he hardly knows, if it lets him in.
    private void SetOut()
    {
        GetFree();
        var here = player.Scene.Name;
        switch (chance.Next(8))
        {
            case 0 when GameData.GARAGE_COMPLETE:
                Wish("drives to", Visits.CarParks, tally.Visits, visits.Travel);
                break;
            case 1:
                Wish("works as", Array.ConvertAll(JobLibrary.instance.ReferenceJobList, job => job.jobName), _ => 0, job => he.Work(job, chance.Next(1, 5)));
                break;
            case 2 or 3:
                Wish("visits", Array.FindAll(counters, popup => Ways.Lead(here, Ways.To(popup).Scene)), popup => tally.Openings($"{popup}"), he.Visit);
                break;
            default:
                string[] places = [.. SceneFile.Names.Where(name => name != here && Ways.Lead(here, name) && OpeningHours.IsOpen(name))];
                Wish("goes to", places, tally.Visits, he.GoTo);
                break;
        }
    }

    /// What he has wanted before without getting it, he wants less.
    private void Wish<T>(string what, T[] all, Func<T, int> times, Action<T> work)
    {
        if (all.Length == 0) return;
        var wish = Choose(all, one => times(one) + wishes.GetValueOrDefault($"{one}"));
        wishes[$"{wish}"] = wishes.GetValueOrDefault($"{wish}") + 1;
        Do($"{what} {wish}", () => work(wish));
    }

    private void GoToBed()
    {
        AskHome();
        for (var tries = 0; tries < Bedtimes; tries++)
        {
            GetFree();
            var (week, day) = (GameData.CURRENT_WEEK, GameData.DAY);
            if (!Ways.Lead(player.Scene.Name, gameBase.HomeScene)) Do("drives home", () => visits.Travel(gameBase.HomeScene));
            Do("goes to bed", he.Sleep);
            if ((week, day) != (GameData.CURRENT_WEEK, GameData.DAY)) return;
            for (var ideas = 0; ideas < 10; ideas++) Act();
        }
        throw new CannotException("no way leads to bed");
    }

    /// He hardly works, so his parents see to it that he can stay in town and has something to spend.
    private void AskHome()
    {
        if (chance.Next(4) == 0) GameData.money += chance.Next(20_000);
        if (GameData.DAY == (int)dayEnum.Saturday && GameData.weeklyDebt.ElementAtOrDefault(GameData.CURRENT_WEEK - 1) is var debt)
            GameData.money = Math.Max(GameData.money, debt);
    }

    private void Roam(gameBase game)
    {
        switch (chance.Next(20))
        {
            case 0: Tap(Anywhere(), "the ground"); break;
            case 1 or 2: Press(); break;
            case 3 or 4: Drag(); break;
            case 5 or 6 or 7: PressButton(); break;
            case 8: Idle(); break;
            case 9 or 10 when game.Scene.First<fishingPlace>() is { } water: Do("fishes", () => Fish(game, water)); break;
            default: UseSomething(game); break;
        }
    }

    /// Outdoors an hour or two pass.
    private void Idle()
    {
        Remember("idles");
        player.Wait(chance.Next(5, 120));
    }

    /// What bites is fought like any other game.
    private void Fish(gameBase game, fishingPlace water)
    {
        game.WalkTo(water.Position);
        player.Until(() => !game.CanUseThings || game.hud!.FishingButton.VisibleInTree, "the water", 60);
        new Fisher(player).Hook();
    }

    private void UseSomething(gameBase game)
    {
        ITappable[] things = [.. game.Scene.Components.OfType<ITappable>().Where(thing => thing.Entity.ActiveInScene)];
        if (things.Length == 0) return;
        // One heap of rubbish is like another
        string Kind(ITappable some) => some.Entity.Name.TrimEnd([.. "0123456789"]);
        var thing = Choose(things, some => tally.Uses(game.Scene.Name, Kind(some)));
        tally.Use(game.Scene.Name, Kind(thing));
        Do($"uses {thing.Entity.Name}", () => he.Use(thing));
    }

    /// A window that he has played with for long is read to its end.
    private void Fiddle()
    {
        var open = (Widget?)gameBase.instance?.noticeObject ?? Habits.Popup;
        if (open != window) (window, turns) = (open, 0);
        if (open is ExitToMainmenuPopup && chance.Next(3) > 0)
        {
            Press(nameof(Key.Escape));
            return;
        }
        if (++turns > LongestPopup)
        {
            turns = 0;
            Remember("reads on");
            GetFree();
            return;
        }
        if (open is DialogueSystem and not NPCOptionPopup && chance.Next(4) > 0)
        {
            Remember("listens");
            for (var lines = 0; lines < 12 && open.IsAlive; lines++) player.Press(nameof(Key.Enter), Glance);
            return;
        }
        switch (chance.Next(20))
        {
            case 0: Tap(Anywhere(), "somewhere"); break;
            case 1 or 2: Press(); break;
            case 3 or 4: Drag(); break;
            case 5: Scroll(); break;
            case 6: Write(); break;
            default: PressButton(); break;
        }
    }

    /// He tries the keys and leaves again.
    private void Play()
    {
        if (game != player.Scene) (game, turns) = (player.Scene, 0);
        if (++turns > LongestGame) Press(nameof(Key.Escape));
        else if (chance.Next(3) == 0) PressButton();
        else if (chance.Next(3) == 0) Tap(Anywhere(), "the game");
        else Press();
    }

    private void PressButton()
    {
        var name = Habits.Popup?.Name ?? "hud";
        Widget[] buttons = [.. player.Scene.Interface.All.Where(IsInFront)];
        if (buttons.Length == 0)
        {
            Press();
            return;
        }
        var button = Choose(buttons, some => tally.Presses(name, some.Name));
        tally.Press(name, button.Name);
        Tap(button.ToCanvas(Vector2.Zero), $"{name}/{button.Name}");
    }

    private bool IsInFront(Widget button) => button is { CanClick: true, IsOnScreen: true }
        && player.Scene.Interface.At(button.ToCanvas(Vector2.Zero)) is { } front && button.Tree().Contains(front);

    private void Press() => Press(keys[chance.Next(keys.Length)]);

    private void Press(string key)
    {
        Remember(key);
        player.Press(key, chance.Next(4) == 0 ? chance.NextSingle() : 0.06f);
    }

    private void Tap(Vector2 at, string what)
    {
        Remember($"taps {what}");
        player.Tap(at);
        player.Wait(Glance);
    }

    /// A thing from the bag, onto another place, somebody or the ground.
    private void Drag()
    {
        Widget[] things = [.. player.Scene.Interface.All.Where(widget => widget is { Draggable: true, IsOnScreen: true })];
        if (things.Length == 0) return;
        var thing = things[chance.Next(things.Length)];
        Widget[] places = [.. player.Scene.Interface.All.Where(widget => widget is { Accepts: not null, IsOnScreen: true })];
        ITappable[] people = [.. player.Scene.Components.OfType<NPCInteraction>().Where(one => one.Entity.ActiveInScene)];
        var (where, name) = chance.Next(4) switch
        {
            0 when people.Length > 0 && people[chance.Next(people.Length)] is var who =>
                (player.Scene.Camera.ToCanvas(who.Entity.WorldPosition + new Vector2(0, 0.8f)), who.Entity.Name),
            1 when gameBase.instance?.playerObject is { } me => (player.Scene.Camera.ToCanvas(me.WorldPosition + new Vector2(0, 0.8f)), "himself"),
            2 or 3 when places.Length > 0 && places[chance.Next(places.Length)] is var place => (place.ToCanvas(Vector2.Zero), place.Name),
            _ => (Anywhere(), "the ground"),
        };
        Remember($"drags {thing.Name} to {name}");
        player.Drag(thing.ToCanvas(Vector2.Zero), where);
        player.Wait(Glance);
    }

    private void Scroll()
    {
        Remember("scrolls");
        App.Input.PointerMove(Anywhere() / 3);
        App.Input.Wheel(chance.Next(-5, 6));
        player.Wait(Glance);
    }

    private void Write()
    {
        var field = player.Scene.Interface.All.OfType<TextField>().LastOrDefault(field => field.IsOnScreen);
        if (field == null) return;
        Tap(field.ToCanvas(Vector2.Zero), "a field");
        player.Type(chance.Next(3) switch { 0 => "Ayu", 1 => "12", _ => "ก็, \"%|\n😀" });
    }

    private Vector2 Anywhere() => new(chance.Next(-950, 950), chance.Next(-530, 530));

    /// Rather what he knows least.
    private T Choose<T>(T[] all, Func<T, int> times)
    {
        var weights = all.Select(one => 1f / (1 + times(one)) / (1 + times(one))).ToArray();
        var draw = chance.NextSingle() * weights.Sum();
        for (var i = 0; i < all.Length; i++)
            if ((draw -= weights[i]) <= 0) return all[i];
        return all[^1];
    }

    private void Do(string what, Action work)
    {
        Remember(what);
        Try(work);
        Check();
    }

    /// Much of what he has in mind cannot be done. But then he must still get free.
    private void Try(Action work)
    {
        try
        {
            work();
        }
        catch (CannotException e)
        {
            Remember($"({e.Message})");
            GetFree();
        }
        he.Read.Clear();
    }

    /// Out of whatever is open: by reading on, in a lesson by what hands and arrows show, or else by trying everything.
    private void GetFree()
    {
        if (player.Scene.Name == "mainMenu") ComeBack();
        for (var tries = 0; gameBase.instance?.minigame != null; tries++)
            if (tries < 5 * LongestGame) Act();
            else throw new CannotException("the game does not end");
        for (var tries = 0; ; tries++)
            try
            {
                if (IsTaught) new Newcomer(player, byKeys: false).ReadOn();
                he.ReadOn();
                return;
            }
            catch (CannotException) when (tries < Attempts)
            {
                for (var ideas = 0; ideas < LongestPopup; ideas++) Fiddle();
            }
    }

    private static bool IsTaught => gameBase.instance is { tutorialIsRunning: true };

    private void Look()
    {
        if (App.Scenes.Current is { } here && here != scene) tally.Enter((scene = here).Name);
        if (gameBase.instance?.PopUpObject is { } open && open != popup) tally.Open((popup = open).Name);
    }

    private void Remember(string deed)
    {
        Log.Info($"He {deed}");
        last.Enqueue(deed);
        if (last.Count > Remembered) last.Dequeue();
    }

    /// Nothing has gone wrong behind the scenes, and he owes nobody a thing.
    private void Check()
    {
        if (player.Errors.Count > 0) throw new CannotException($"logged: {player.Errors[0]}");
        if (Overdrawn() is { } what) throw new CannotException($"{what} is below nothing");
    }

    private static string? Overdrawn() =>
        GameData.money < 0 ? "money" : GameData.energy < 0 ? "energy" : GameData.coupon < 0 ? "coupon"
            : GameData.BANK_MONEY_SAVING < 0 ? "savings"
            : Array.FindIndex(GameData.INVENTORY_ITEM, count => count < 0) is >= 0 and var item ? $"{(ItemEnum)item}"
            : Array.Exists(GameData.currentGasolineValue, fuel => fuel < 0) ? "fuel" : null;
}
