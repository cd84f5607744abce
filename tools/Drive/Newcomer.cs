/*
 * Drives the game from what is on the screen, with clicks and drags or with key presses.
 * FollowUntil alternates a short wait with Act, which deals with what is shown: a notice, a
 * pointing hand, a popup or an arrow. ReadOn runs that loop until nothing is open, and GoTo and
 * GoToBed build on it to cross scenes and end the day. Walking by keys goes through Walk, which
 * keeps its route in the shared path list and releases the keys at its end.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>A player who is new to the game.
/// He reads what he is told and does what hands and arrows show, by mouse alone or by keys alone.</summary>
public sealed class Newcomer(Player player, bool byKeys)
{
    private const float Glance = 0.3f, Stride = 0.04f;
    private readonly List<Vector2> path = [];

    /// <summary>Called each time before the player acts.</summary>
    public Action? Looks { get; set; }

    /// <summary>True when nothing is open and nothing is asked of the player.</summary>
    public bool IsIdle => IsFree && GameData.popupQueue.Count == 0 && !gameBase.instance!.tutorialIsRunning;

    private static menuBase? Popup => Habits.Popup;
    private static bool IsFree => gameBase.instance is { CanUseThings: true } && !App.Scenes.IsLoading;

    /// <summary>Starts a new game, and plays from the logo to the parents' yard.</summary>
    public void BeginNewGame()
    {
        player.SkipToMenu();
        Press(Seen<Button>(button => button.Name == "new game")!);
        player.Wait(Glance);
        player.Type("Budi");
        if (byKeys) Key(Engine.Key.Enter);
        else player.Tap("start");
        player.Until(() => gameBase.instance is { gameIsReady: true }, "the new game", 30);
    }

    public void FollowUntil(Func<bool> isDone, float seconds = 900)
    {
        // The condition is asked again after the wait, since the game may have fulfilled it by
        // itself; acting then would touch whatever comes next.
        for (var end = App.Time.Seconds + seconds; !isDone();)
        {
            if (App.Time.Seconds > end) throw new CannotException($"stuck at {GameData.OPENING}: {Sight.Report(player.Scene)}");
            player.Wait(Glance);
            if (!isDone()) Act();
        }
    }

    public void ReadOn()
    {
        // FollowUntil tests before it waits, so without this pause a popup that the last key has
        // called but that is not open yet would be missed, and the loop would end at once.
        player.Wait(Stride);
        FollowUntil(() => IsIdle);
    }

    /// <summary>Does the one thing that is shown to him now.</summary>
    private void Act()
    {
        // Stands before the check of the game, so a finished commercial is closed even while no
        // game is ready.
        if (Seen<AdCountdown>() is { IsOver: true } commercial) Press(commercial.CloseButton);
        if (gameBase.instance is not { gameIsReady: true } game) return;
        Looks?.Invoke();
        // The order matters, because only the first case that fits is acted on. A notice goes
        // before the hands, a hand before the popup it may point into, and an arrow in the scene
        // counts only when no popup is open or queued.
        if (game.noticeObject is { } notice) Confirm(notice);
        else if (Seen<tapIndicator>(hand => hand.Aim != null) is { } hand) Follow(hand);
        else if (Seen<dragIndicator>(hand => hand.Aim != null) is { } drag) Follow(drag);
        else if (Popup != null && Seen<TutorialArrow>()?.Aim is { } aim && player.Scene.Interface.At(aim) is Button pointedAt)
            Press(pointedAt);
        else if (Popup is { } popup) Answer(popup);
        else if (IsFree && GameData.popupQueue.Count == 0 && ArrowPointer.Arrow is { IsOnScreen: true } arrow) Follow(arrow);
        else if (IsIdle && Opening.IsFirstWorkday) GoToBed();
    }

    public void GoToBed()
    {
        // Kept before sleeping, because the change of day is the sign that the night is over.
        var day = GameData.DAY;
        GoTo(gameBase.HomeScene);
        var bed = player.Scene.First<Bed>()!;
        // The key does not mean the bed from which he has just got up, until he has taken a step
        if (byKeys && bed.testInteraction()) player.Press(nameof(Engine.Key.S), Glance);
        Use(bed);
        player.Until(() => Popup is sleepingPopup, "the question at the bed", 10);
        player.Wait(Glance);
        Press("sleep");
        player.Until(() => GameData.DAY != day, "the morning", 30);
    }

    /// <summary>
    /// Where several widgets fit, the last one in the list wins; the result is null when none on
    /// the screen fits.
    /// </summary>
    public T? Seen<T>(Func<T, bool>? fits = null) where T : Widget =>
        player.Scene.Interface.All.OfType<T>().LastOrDefault(widget => widget.IsOnScreen && (fits?.Invoke(widget) ?? true));

    /// <summary>Presses a button: with a click, with the key that is shown on it, or with Tab and Enter.</summary>
    public void Press(Widget button)
    {
        if (!byKeys) player.Tap(button.ToCanvas(Vector2.Zero));
        else if (Popup == null && button.Children.OfType<KeyCap>().FirstOrDefault()?.Children[0].VisibleText is { } letter)
            player.Press(letter, Stride);
        else
        {
            // At most 80 Tabs are pressed. If the focus has not arrived by then, the attempt fails
            // with a report of what is in sight.
            for (var tabs = 0; !button.IsFocused; tabs++)
                if (tabs < 80) Key(Engine.Key.Tab);
                else throw new CannotException($"the keyboard does not come to \"{button.Name}\": {Sight.Report(player.Scene)}");
            Key(Engine.Key.Enter);
        }
        player.Wait(Glance);
    }

    public void Press(string name) => Press(Seen<Widget>(widget => widget.Name == name && widget.CanClick)
        ?? throw new CannotException($"there is no \"{name}\": {Sight.Report(player.Scene)}"));

    /// <summary>Walks up to something in this scene and uses it.</summary>
    public void Use(ITappable thing)
    {
        // By keys, the walk to a portal has no early stop: it goes on until the route ends or the
        // scene changes. A changed scene makes Walk return false, so E is not pressed in the new
        // scene.
        if (!byKeys) new Habits(player).Use(thing.Entity.ToString());
        else if (Walk(thing.GetEntryPoint(), () => thing is not ScenePortal && gameBase.instance!.Aim.ThingInReach() == thing))
            Key(Engine.Key.E);
    }

    public void GoTo(string scene)
    {
        // Reads on before each look at the scene name, so that whatever opens on arrival is dealt
        // with before the next door, and also after the last one.
        for (ReadOn(); player.Scene.Name != scene; ReadOn())
        {
            var way = Ways.First(player.Scene.Name, scene);
            Use(player.Scene.Find(way.Object is { } door ? $"/objects/{door}" : $"/portals/to {way.To}")!.Get<ITappable>()!);
            player.Wait(1);
        }
    }

    /// <summary>Walks up to a person without talking to him.</summary>
    public void Approach(ITappable person)
    {
        // By keys the walk ends as soon as testInteraction holds, which may be before the entry
        // point is reached.
        if (byKeys) Walk(person.GetEntryPoint(), person.testInteraction);
        else
        {
            gameBase.instance!.Aim.WalkTo(person.GetEntryPoint());
            WaitForArrival();
        }
    }

    /// <summary>Gives a thing from the belt to a person who stands near.</summary>
    public void Give(ItemEnum item, Entity receiver)
    {
        player.Until(() => gameBase.instance?.PopUpObject is beltItemUI, "the belt", 5);
        player.Wait(Glance);
        if (!byKeys)
        {
            player.Drag(Spot.OfItem(item).Place!.Value, player.Scene.Camera.ToCanvas(receiver.WorldPosition + Handover.Chest));
            return;
        }
        // The index counts from 0: index 0 gives D1, index 2 gives D3.
        Key(Engine.Key.D1 + itemLibrary.GetIndexBackpack(item));
        // Right is pressed nine times at most to bring the choice to the wanted receiver. If it
        // does not get there, Escape is pressed instead of Enter, so that the thing does not go to
        // somebody else.
        for (var tries = 0; tries < 9 && Seen<KeyDrag>()?.Receiver.Thing != receiver; tries++) Key(Engine.Key.Right);
        Key(Seen<KeyDrag>()?.Receiver.Thing == receiver ? Engine.Key.Enter : Engine.Key.Escape);
    }

    /// <summary>
    /// In expressions Key means this method, which is why key values are written with Engine in
    /// front.
    /// </summary>
    private void Key(Key key) => player.Press(key.ToString(), Stride);

    private void Confirm(Widget window)
    {
        // By mouse, a dialogue or a window without a usable button is tapped at a fixed point
        // instead.
        if (byKeys) Key(Engine.Key.Enter);
        else if (window is not DialogueSystem
            && window.Tree().LastOrDefault(widget => widget is Button { CanClick: true, IsOnScreen: true }) is { } button) Press(button);
        else player.Tap(new Vector2(0, -400));
    }

    private void Follow(tapIndicator hand)
    {
        if (!byKeys) player.Tap(hand.Aim!.Value);
        else if (hand.CanClick) Key(Engine.Key.E);
        else if (Popup != null) Key(Engine.Key.Enter);
        else Press(player.Scene.Interface.At(hand.Aim!.Value)!);
        WaitForArrival();
    }

    private void Follow(dragIndicator hand)
    {
        if (!byKeys)
        {
            player.Drag(hand.Start, hand.Aim!.Value);
            return;
        }
        // The instruction names the key
        if (Seen<tutorialInstruction>()?.Children[0].VisibleText?.FirstOrDefault(char.IsAsciiDigit) is { } digit and not '\0')
        {
            player.Press($"D{digit}", Glance);
            // This act presses two keys, so Looks is called again before the second.
            Looks?.Invoke();
        }
        Key(Engine.Key.Enter);
    }

    public void Follow(ArrowPointerBehaviour arrow)
    {
        if (!byKeys)
        {
            player.Tap(arrow.Position);
            WaitForArrival();
            return;
        }
        // Read before the walk, because the arrow may have another target afterwards. E is pressed
        // at the end only when the target lies in another scene and the arrow is still there.
        var (stop, isGoal) = (ArrowPointer.Target, ArrowPointer.Target.Scene.ToString() == player.Scene.Name);
        if (Walk(stop.Position, () => !arrow.IsAlive) && arrow.IsAlive && !isGoal) Key(Engine.Key.E);
    }

    private void WaitForArrival()
    {
        var steering = gameBase.instance?.playerObject?.Get<PlayerSteering>();
        // A scene that begins to load also ends the wait, and without any steering it ends at
        // once.
        player.Until(() => !IsFree || steering?.IsOnTheWay != true, "the end of the way", 90);
    }

    private void Answer(menuBase popup)
    {
        // A usable close button changes the answer: the popups for work, sleep and saving are
        // accepted only when there is none. A usable "no" goes before all three, except in a
        // QuestTalk.
        var cross = Seen<Button>(button => button is { Name: "close", CanClick: true });
        if (popup is fishingPopup && tutorialManager.IsRunning(tutorialEnum.fishingTutorial))
        {
            var fisher = new Fisher(player, byKeys);
            fisher.Pull();
            fisher.Follow();
        }
        else if (Seen<Button>(button => button is { Name: "no", CanClick: true }) is { } no && popup is not QuestTalk) Press(no);
        else if (popup is jobOnWorkPopup && cross == null)
        {
            // A work button that cannot be clicked is left alone, and the next round looks again.
            if (Seen<Button>(button => button is { Name: "work", CanClick: true }) is { } work) Press(work);
        }
        else if (popup is sleepingPopup && cross == null) Press("sleep");
        else if (popup is savegamePopup && cross == null) player.SaveInFirstSlot();
        else if (Seen<AnswerButton>(answer => answer.CanClick) is { } last && popup is giveOption) Press(last);
        else if (cross != null) Press(cross);
        else if (Seen<Button>(button => button is { Name: "yes" or "ok", CanClick: true }) is { } yes) Press(yes);
        else if (popup is NPCOptionPopup or TatangPopup) Key(Engine.Key.Escape);
        else Confirm(popup);
    }

    /// <summary>Walks with W, A, S and D. Returns false when something has stopped the player.</summary>
    private bool Walk(Vector2 place, Func<bool> isThere)
    {
        var (scene, me) = (player.Scene, gameBase.instance!.playerObject!);
        for (var end = App.Time.Seconds + 90; IsFree && player.Scene == scene && !isThere() && App.Time.Seconds < end;)
        {
            // The route is found anew when it is used up and on every 20th frame, so that it
            // starts again from where the player really is.
            if (path.Count == 0 || App.Time.FrameCount % 20 == 0) scene.Paths!.FindPath(me.WorldPosition, scene.Paths.Nearest(place), path);
            while (path.Count > 0 && Vector2.Distance(path[0], me.WorldPosition) < 0.12f) path.RemoveAt(0);
            // Points nearer than 0.12 have just been dropped, so an empty route means that the
            // player has arrived or that no route was found.
            if (path.Count == 0) break;
            // The next point is at least 0.12 away here, so the vector has a length to divide by.
            var way = Vector2.Normalize(path[0] - me.WorldPosition);
            // This rounds the way to eight directions: (0.8, 0.6) holds D and W, (0.98, 0.2) holds
            // only D.
            Hold(Engine.Key.D, way.X > 0.3f);
            Hold(Engine.Key.A, way.X < -0.3f);
            Hold(Engine.Key.W, way.Y > 0.3f);
            Hold(Engine.Key.S, way.Y < -0.3f);
            player.Wait(0.02f);
        }
        // Points left over would steer the next walk first, and keys left down would keep the
        // player moving.
        path.Clear();
        App.Input.ReleaseAll();
        // True also when the 90 seconds have run out, so it does not prove that isThere holds.
        return IsFree && player.Scene == scene;
    }

    private static void Hold(Key key, bool isDown)
    {
        // A key that is already down is not pressed a second time, though Walk asks for it in each
        // round.
        if (!isDown) App.Input.KeyUp(key);
        else if (!App.Input.Held(key)) App.Input.KeyDown(key);
    }
}
