using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>A player who acts at random, and prefers what he has done least. The same seed does the same things. An error is reported
/// together with his last actions.</summary>
public sealed class Wanderer
{
    private const int DaysOfASitting = 4, LongestPopup = 25, LongestGame = 60, Bedtimes = 12, Attempts = 3;
    private const float Glance = 0.15f;
    private static readonly popupName[] counters = [.. Enum.GetValues<popupName>().Where(Ways.HasCounter)];
    private readonly Player player;
    private readonly Tally tally;
    private readonly int seed;
    private readonly Habits he;
    private readonly Visits visits;
    private readonly Random chance;
    private readonly RestlessHands hands;
    private readonly Dictionary<string, int> wishes = [];
    private Scene? scene, game;
    private Widget? popup, window;
    private int turns;

    public Wanderer(Player player, Tally tally, int seed)
    {
        (this.player, this.tally, this.seed, chance) = (player, tally, seed, new(seed));
        (he, hands) = (new(player), new(player, tally, chance));
        visits = new(player, he);
    }

    /// <summary>Plays day after day, and ends and starts the program again every few days.</summary>
    public void Live(int days)
    {
        for (var until = tally.Days + days; tally.Days < until;)
        {
            if (tally.Days % DaysOfASitting == 0) SaveAndRestart();
            LiveADay();
        }
    }

    /// <summary>Plays one day, until the player is in bed. What the next morning brings is left for the next day.</summary>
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

    /// <summary>Ends the program and starts it again, and checks that nothing has changed. On another date the check is left out, since
    /// that day may bring presents of its own.</summary>
    public void SaveAndRestart(DateTime? date = null) => Watch(() =>
    {
        hands.Remember("saves and loads");
        GetFree();
        var before = new KeptValues();
        player.SaveAndRestart(date);
        if (date == null && before.Changes() is { Length: > 0 } changes) throw new CannotException($"Loading changes\n{changes}");
    });

    /// <summary>Runs some work. An error in it is reported with the seed, with what is on the screen and with the last actions.</summary>
    internal void Watch(Action work)
    {
        // Every new start of the program clears its events
        App.EveryFrame -= Look;
        App.EveryFrame += Look;
        try
        {
            work();
        }
        catch (Exception e)
        {
            throw new CannotException($"Seed {seed}, day {tally.Days + 1}: {(e is CannotException ? e.Message : e)}\n"
                + $"{Sight.Report(player.Scene)}\nat {Habits.Popup?.Name}, after {hands.LastDeeds}");
        }
    }

    internal void Remember(string deed) => hands.Remember(deed);

    /// <summary>Does one thing that fits what is open.</summary>
    public void Act()
    {
        if (IsInMenu) ComeBack();
        else if (gameBase.instance is not { gameIsReady: true } game) player.Wait(0.4f);
        else if (game.minigame != null) Play();
        else if (game.noticeObject != null || Habits.Popup != null) Fiddle();
        else if (game.CanUseThings) Roam(game);
        else hands.Press();
        Check();
    }

    /// <summary>Tries the pages of the main menu, and then loads the saved game.</summary>
    private void ComeBack()
    {
        player.CloseMenuWindows();
        foreach (var page in (string[])["settings", "credits", "language"])
        {
            player.Tap(page);
            player.Wait(1);
            player.Press(nameof(Key.Escape), 0.1f);
            player.Wait(1);
        }
        hands.Remember("loads");
        player.LoadFirstSlot();
        player.Until(() => gameBase.instance is { gameIsReady: true }, "the loaded game", 30);
    }

    /// <summary>Goes to a place, a counter or a job that the player hardly knows, if it is open to him.</summary>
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
                var jobs = Array.ConvertAll(JobLibrary.instance.ReferenceJobList, job => job.jobName);
                Wish("works as", jobs, _ => 0, job => he.Work(job, chance.Next(1, 5)));
                break;
            case 2 or 3:
                var near = Array.FindAll(counters, popup => Ways.Lead(here, Ways.To(popup).Scene));
                Wish("visits", near, popup => tally.Openings($"{popup}"), he.Visit);
                break;
            default:
                string[] places = [.. SceneFile.Names.Where(name => name != here && Ways.Lead(here, name) && OpeningHours.IsOpen(name))];
                Wish("goes to", places, tally.Visits, he.GoTo);
                break;
        }
    }

    /// <summary>Chooses one of several wishes and tries to fulfil it.
    /// Wishes that he has often had before, even in vain, are less likely.</summary>
    private void Wish<T>(string what, T[] all, Func<T, int> times, Action<T> work)
    {
        if (all.Length == 0) return;
        var wish = hands.Choose(all, one => times(one) + wishes.GetValueOrDefault($"{one}"));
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

    /// <summary>Gives the player money, as if from his parents, since he hardly works: enough to stay in town and to buy things.</summary>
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
            case 0: hands.Tap(hands.Anywhere(), "the ground"); break;
            case 1 or 2: hands.Press(); break;
            case 3 or 4: hands.Drag(); break;
            case 5 or 6 or 7: hands.PressButton(); break;
            case 8: Idle(); break;
            case 9 or 10 when game.Scene.First<fishingPlace>() is { } water: Do("fishes", () => Fish(game, water)); break;
            default: UseSomething(game); break;
        }
    }

    /// <summary>Lets time pass. Outdoors that is an hour or two.</summary>
    private void Idle()
    {
        hands.Remember("idles");
        player.Wait(chance.Next(5, 120));
    }

    /// <summary>Casts for a fish and hooks it. The fight with it is then played like any other minigame.</summary>
    private void Fish(gameBase game, fishingPlace water)
    {
        game.Aim.WalkTo(water.Position);
        player.Until(() => !game.CanUseThings || game.hud!.FishingButton.VisibleInTree, "the water", 60);
        new Fisher(player).Hook();
    }

    private void UseSomething(gameBase game)
    {
        ITappable[] things = [.. game.Scene.Components.OfType<ITappable>().Where(thing => thing.Entity.ActiveInScene)];
        if (things.Length == 0) return;
        // Things whose names differ only in their numbers count as one kind
        string Kind(ITappable some) => some.Entity.Name.TrimEnd([.. "0123456789"]);
        var thing = hands.Choose(things, some => tally.Uses(game.Scene.Name, Kind(some)));
        tally.Use(game.Scene.Name, Kind(thing));
        Do($"uses {thing.Entity.Name}", () => he.Use(thing));
    }

    /// <summary>Tries out the open window. After many turns it is read to its end.</summary>
    private void Fiddle()
    {
        var open = Open;
        if (open != window) (window, turns) = (open, 0);
        if (++turns <= LongestPopup)
        {
            TryOut(open);
            return;
        }
        turns = 0;
        hands.Remember("reads on");
        GetFree();
    }

    /// <summary>Clicks, drags and presses keys without a look at what is open.</summary>
    internal void Fumble()
    {
        if (IsInMenu)
        {
            ComeBack();
            return;
        }
        switch (chance.Next(6))
        {
            case 0: hands.Drag(); break;
            case 1: hands.Tap(hands.Anywhere(), "somewhere"); break;
            case 2: hands.Press(); break;
            default: hands.PressButton(); break;
        }
        Check();
    }

    private void TryOut(Widget? open)
    {
        if (open is ExitToMainmenuPopup && chance.Next(3) > 0)
        {
            hands.Press(nameof(Key.Escape));
            return;
        }
        if (open is DialogueSystem and not NPCOptionPopup && chance.Next(4) > 0)
        {
            hands.Remember("listens");
            for (var lines = 0; lines < 12 && open.IsAlive; lines++) player.Press(nameof(Key.Enter), Glance);
            return;
        }
        // This window does not close before a name is written
        if (open is NameEntryPopup && chance.Next(3) == 0)
        {
            hands.Write();
            return;
        }
        switch (chance.Next(20))
        {
            case 0: hands.Tap(hands.Anywhere(), "somewhere"); break;
            case 1 or 2: hands.Press(); break;
            case 3 or 4: hands.Drag(); break;
            case 5: hands.Scroll(); break;
            case 6: hands.Write(); break;
            default: hands.PressButton(); break;
        }
    }

    /// <summary>Plays a minigame by pressing keys at random, and leaves it after a while.</summary>
    private void Play()
    {
        if (game != player.Scene) (game, turns) = (player.Scene, 0);
        if (++turns > LongestGame) hands.Press(nameof(Key.Escape));
        else if (chance.Next(3) == 0) hands.PressButton();
        else if (chance.Next(3) == 0) hands.Tap(hands.Anywhere(), "the game");
        else hands.Press();
    }

    private void Do(string what, Action work)
    {
        hands.Remember(what);
        Try(work);
        Check();
    }

    /// <summary>Tries something that may be impossible. After a failure the player must still get free.</summary>
    private void Try(Action work)
    {
        try
        {
            work();
        }
        catch (CannotException e)
        {
            hands.Remember($"({e.Message})");
            GetFree();
        }
        he.Read.Clear();
    }

    /// <summary>Closes whatever is open:
    /// by reading on, in a lesson by doing what hands and arrows show, or else by trying everything.</summary>
    internal void GetFree()
    {
        for (var tries = 0; gameBase.instance?.minigame != null; tries++)
            if (tries < 5 * LongestGame) Act();
            else throw new CannotException("the game does not end");
        for (var tries = 0; ; tries++)
            try
            {
                if (IsInMenu) ComeBack();
                if (IsTaught) new Newcomer(player, byKeys: false).ReadOn();
                he.ReadOn();
                return;
            }
            catch (CannotException) when (tries < Attempts)
            {
                for (var ideas = 0; ideas < LongestPopup && !IsInMenu; ideas++) TryOut(Open);
            }
    }

    private bool IsInMenu => player.Scene.Name == "mainMenu";
    private static Widget? Open => (Widget?)gameBase.instance?.noticeObject ?? Habits.Popup;
    private static bool IsTaught => gameBase.instance is { tutorialIsRunning: true };

    private void Look()
    {
        if (App.Scenes.Current is { } here && here != scene) tally.Enter((scene = here).Name);
        if (gameBase.instance?.PopUpObject is { } open && open != popup) tally.Open((popup = open).Name);
    }

    /// <summary>Checks that no error was logged, and that nothing the player owns has fallen below zero.</summary>
    private void Check()
    {
        if (player.Errors.Count > 0) throw new CannotException($"logged: {player.Errors[0]}");
        if (Overdrawn() is { } what) throw new CannotException($"{what} is below nothing");
    }

    private static string? Overdrawn() =>
        GameData.money < 0 ? "money" : GameData.energy < 0 ? "energy" : GameData.coupon < 0 ? "coupon"
            : GameData.BANK_MONEY_SAVING < 0 ? "savings"
            : Array.Exists(GameData.currentGasolineValue, fuel => fuel < 0) ? "fuel"
            : Missing(GameData.INVENTORY_ITEM) ?? Missing(GameData.REFRIGATOR_ITEM) ?? Missing(GameData.REFRIGATOR_ITEM_WARUNG);

    private static string? Missing(int[] store) =>
        Array.FindIndex(store, count => count < 0) is >= 0 and var item ? $"{(ItemEnum)item}" : null;
}
