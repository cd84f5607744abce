using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Short random tests of the game in the first slot. Popups wait in the queue while the player goes to a place, begins something
/// else and presses keys at random. In the end he must have seen all of them, and be free. Each round begins with the same files, so the
/// same seed plays the same round.</summary>
public sealed class Rounds(Player player)
{
    private const int FirstHour = 6, LastHour = 25, Reward = 1234;
    private const float Step = 0.3f, Glance = 0.15f;
    /// <summary>A story without a place of its own.</summary>
    private const string Story = "JokoAsih_Story1_Wife";

    private static readonly popupName[] windows =
    [
        .. Enum.GetValues<popupName>().Where(popup => Ways.HasCounter(popup) || PopupTemplates.Is<hapeMenuBase>(popup)),
        popupName.hapeMain, popupName.bagPopup,
    ];
    private static readonly string[] places = [.. SceneFile.Names.Intersect(Enum.GetNames<sceneName>())];

    private readonly Dictionary<string, byte[]> files =
        Directory.GetFiles(App.Files.Folder).Where(file => Path.GetExtension(file) != ".txt").ToDictionary(file => file, File.ReadAllBytes);

    /// <summary>Plays a round. Returns what went wrong, or null when the round ends well.</summary>
    public string? WhatIsWrong(int seed)
    {
        try
        {
            player.Errors.Clear();
            Play(seed);
            return null;
        }
        catch (CannotException e)
        {
            return $"{e.Message}\n";
        }
    }

    public void Play(int seed)
    {
        var chance = new Random(seed);
        player.Restart(PutFilesBack);
        player.Until(() => gameBase.instance is { gameIsReady: true }, "the saved game", 30);
        var he = new Wanderer(player, new Tally(), seed);
        var waits = new List<Waiting>();
        he.Watch(() =>
        {
            App.EveryFrame += Look;
            GoSomewhere(he, chance);
            LetWait();
            Begin(he, chance);
            for (var presses = chance.Next(5, 26); presses > 0; presses--)
            {
                if (!waits.Exists(one => one.IsQueued) && chance.Next(2) == 0) LetWait();
                if (chance.Next(6) == 0) ComeToTheNextHour(he);
                if (chance.Next(3) == 0) he.Act();
                else he.Fumble();
                // No player presses more quickly than this
                player.Wait(Glance);
            }
            he.GetFree();
            ExpectFreedom(he, chance, LetWait);
            do he.GetFree();
            while (gameBase.instance?._popupmanager.HasNext == true);
            foreach (var one in waits) one.Expect();
        });

        void LetWait()
        {
            // The game queues nothing while the player saves or sleeps
            if (GameData.passedData is wakingUpPacket || Habits.Popup is savegamePopup or sleepingPopup) return;
            Func<popupPacket>[] all = [Thought, Present, Scene];
            waits.Add(new(all[chance.Next(all.Length)]()));
            he.Remember($"is awaited by {waits[^1]._popupName}");
            PopUpManager.queuePopup(waits[^1]);
        }

        void Look()
        {
            // Loading brings back the saved game, in which nothing waits
            if (App.Scenes.Current?.Name == nameof(sceneName.mainMenu)) waits.Clear();
            foreach (var one in waits) one.Look();
        }
    }

    private void PutFilesBack()
    {
        foreach (var (file, content) in files) File.WriteAllBytes(file, content);
    }

    private static popupPacket Thought() =>
        ConversationPacket.Of(portraitOption.Anonim, null, TextLibrary.showText("tX_itsLate"));

    private static popupPacket Present() => new() { _popupName = popupName.generalReward, passedData = new RewardItem(Reward) };

    private static popupPacket Scene() => new cutsceneInstantiatePacket(Story);

    /// <summary>Puts the player into any place that is open at some hour of the week, or into a feast.</summary>
    private void GoSomewhere(Wanderer he, Random chance)
    {
        (GameData.DAY, GameData.currentTime) = (chance.Next(7), chance.Next(FirstHour * 60, LastHour * 60));
        (GameData.lastDayBegun, GameData.daypart) = (timeTool.getTotalDay(), dayPart.none);
        string[] open = [.. places.Where(name => Ways.Lead(gameBase.HomeScene, name) && OpeningHours.IsOpen(name))];
        var feast = chance.Next(8) == 0 ? Feast.Of((BigEventTypeName)chance.Next(Enum.GetValues<BigEventTypeName>().Length)) : null;
        GameData.currentEnteringEvent = feast?.Holiday ?? BigEventTypeName.None;
        var place = feast != null ? $"{feast.Place}" : open[chance.Next(open.Length)];
        he.Remember($"is in {place} on day {GameData.DAY} at {GameData.currentTime / 60}:{GameData.currentTime % 60:00}");
        gameBase.instance!.instantlyGoToScene(place, Vector2.Zero, Direction.front);
        player.Wait(Step);
        player.Until(() => gameBase.instance is { gameIsReady: true }, place, 30);
    }

    /// <summary>Sets the clock to just before the next hour, since many things change then.</summary>
    private static void ComeToTheNextHour(Wanderer he)
    {
        he.Remember("comes to the next hour");
        GameData.currentTime += 59 - GameData.currentTime % 60;
    }

    private void Begin(Wanderer he, Random chance)
    {
        var game = gameBase.instance!;
        ITappable[] things = [.. game.Scene.Components.OfType<ITappable>().Where(thing => thing.Entity.ActiveInScene)];
        if (chance.Next(3) > 0 && things.Length > 0 && game.CanUseThings)
        {
            ITappable[] people = [.. things.OfType<NPCInteraction>()];
            var thing = people.Length > 0 && chance.Next(3) > 0 ? people[chance.Next(people.Length)] : things[chance.Next(things.Length)];
            he.Remember($"uses {thing.Entity.Name}");
            game.playerObject!.WorldPosition = thing.GetEntryPoint();
            thing.Use();
        }
        else
        {
            var window = windows[chance.Next(windows.Length)];
            he.Remember($"opens {window}");
            game.InstantiatePopup(window);
        }
    }

    /// <summary>Checks that the player can walk, that his phone opens, also while something waits, and that he
    /// can leave the game.</summary>
    private void ExpectFreedom(Wanderer he, Random chance, Action letWait)
    {
        // A thing that was lifted with a number key moves with the walking keys, so it must be put back first
        if (gameBase.instance?.IsHandFull == true) player.Press(nameof(Key.Escape), Glance);
        for (var tries = 0; !Walks(); tries++)
        {
            // A popup may just have opened
            if (tries == 3) throw new CannotException("he cannot walk");
            he.GetFree();
        }
        he.GetFree();
        if (gameBase.instance is { ShowsHud: true })
        {
            player.Open(nameof(popupName.hapeMain));
            player.Wait(2 * Step);
            letWait();
            var phone = Habits.Popup;
            Widget[] apps = [.. phone?.Tree().OfType<PopupCallerBtn>().Where(app => app is { CanClick: true, IsOnScreen: true }) ?? []];
            if (apps.Length == 0) throw new CannotException($"instead of his phone he sees {phone?.Name}");
            var app = apps[chance.Next(apps.Length)];
            player.Tap(app.ToCanvas(Vector2.Zero));
            player.Wait(Step);
            if (Habits.Popup == phone) throw new CannotException($"{app.Name} on his phone does not answer");
            he.GetFree();
        }
        letWait();
        player.Wait(2);
        if (gameBase.instance is not { CanUseThings: true }) return;
        player.Press(nameof(Key.Escape), Glance);
        player.Wait(Step);
        if (Habits.Popup == null) throw new CannotException("Escape leads nowhere");
    }

    private bool Walks()
    {
        var (game, start) = (gameBase.instance, gameBase.instance?.playerObject?.WorldPosition);
        return start == null || Array.Exists(["A", "D", "S", "W"], key =>
        {
            player.Press(key, Step);
            return gameBase.instance != game || game?.playerObject?.WorldPosition != start;
        });
    }

    /// <summary>A popup in the queue that remembers whether the player has seen it.</summary>
    private sealed class Waiting : popupPacket
    {
        private readonly popupPacket what;
        private menuBase? popup;
        private double since, seen;
        private int times, paid;
        private bool isMissed;

        public Waiting(popupPacket what) => (this.what, _popupName, passedData) = (what, what._popupName, what.passedData);

        public override void instantiatePopup(IStage stage)
        {
            times++;
            var before = GameData.money;
            what.instantiatePopup(stage);
            (paid, popup, since) = (paid + GameData.money - before, gameBase.instance!.PopUpObject, App.Time.Seconds);
        }

        public bool IsQueued => GameData.popupQueue.Contains(this);

        public void Look()
        {
            if (popup != null && gameBase.instance?.PopUpObject == popup) seen = App.Time.Seconds - since;
            isMissed |= IsQueued && times == 0 && GameData.passedData is wakingUpPacket;
        }

        public void Expect()
        {
            if (isMissed) throw new CannotException($"{_popupName} still waited when the evening was saved");
            if (IsQueued && times == 0 && gameBase.instance!.isInSpecialScene()) return;
            var isRight = times == 1 && !IsQueued && (what is cutsceneInstantiatePacket || seen > 0)
                && paid == (_popupName == popupName.generalReward ? Reward : 0);
            if (!isRight) throw new CannotException(
                $"{what.GetType().Name} {_popupName} was shown {times} times for {seen:0.##} s, paid {paid}{(IsQueued ? " and still waits" : "")}");
        }
    }
}
