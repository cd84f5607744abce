using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>What a player does every day: he goes somewhere, buys, eats, works, sleeps and reads what he is told. All of it happens
/// through doors, counters and buttons, in any language. With `learns` he takes every lesson that comes.</summary>
public sealed class Habits(Player player, bool learns = false)
{
    private const float Glance = 0.25f, Patience = 240;

    /// <summary>The open popup, or null. The belt and popups that let the clock run do not count.</summary>
    public static menuBase? Popup => gameBase.instance?.PopUpObject is { type: menuType.normal } popup ? popup : null;

    /// <summary>The names of all popups that were read and closed, in their order.</summary>
    public List<string> Read { get; } = [];

    /// <summary>True when the player can act. In a new place he must have looked round first.</summary>
    private bool IsFree => gameBase.instance is { CanUseThings: true } game && !App.Scenes.IsLoading && !(learns && IsInLesson)
        && game.Scene.First<FirstGlance>() is not { IsLooking: true };

    /// <summary>A player in his storehouse on the morning after his arrival. The opening is over, and no lesson waits for him.</summary>
    public static Player AfterTheOpening(DriveOptions? options = null)
    {
        // The break scene leads home, and no story begins there
        var player = new Player((options ?? new()) with { Scene = nameof(sceneName.breakScene) });
        SkipOpening();
        player.Until(() => player.IsFreeIn(gameBase.HomeScene), "the storehouse", 10);
        return player;
    }

    internal static void SkipOpening()
    {
        Array.Fill(GameData.EVENT_COMPLETED, 1, 0, (int)cutsceneTitleEnum.intro05 + 1);
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        QuestManager.hasBroughtBread = true;
        (GameData.TUTORIAL_SLEEP, GameData.INTRO_CUTSCENE_BRIDGE_STATE) = ([1, 1], -1);
        (GameData.DAY, GameData.currentTime) = ((int)dayEnum.Tuesday, 8 * 60);
        GameData.lastDayBegun = timeTool.getTotalDay();
        QuestManager.Give(GuidanceQuestType.PayingOffDebt);
    }

    /// <summary>Reads talks, cutscenes and notices to their end and takes the first answer,
    /// until he is free or has what he waits for.</summary>
    public void ReadOn(Func<bool>? until = null)
    {
        menuBase? last = null;
        for (var end = App.Time.Seconds + Patience; until?.Invoke() != true;)
        {
            if (App.Time.Seconds > end) throw new CannotException($"the player waits in vain in {player.Scene.Name}, at {Popup?.Name}");
            if (learns && IsInLesson) TakeLesson();
            if (until == null && IsFree && StaysFree()) return;
            if (gameBase.instance?.noticeObject != null) player.Press(nameof(Key.Enter), Glance);
            else if (player.Scene.First<breakScene.mainBreakScript>()?._popupmanager.PopUpObject is { } commercial) SitThrough(commercial);
            else if (Popup is not { } popup) player.Wait(0.1f);
            else if (popup != last)
            {
                Read.Add((last = popup).Name);
                player.Wait(Glance);
            }
            else Answer(popup);
        }
    }

    /// <summary>Ends an open lesson: a player who learns takes it, any other skips it.</summary>
    public void EndLesson()
    {
        if (learns) ReadOn();
        else if (IsInLesson) tutorialManager.instance!.Release();
    }

    private static bool IsInLesson => gameBase.instance is { tutorialIsRunning: true };

    private void TakeLesson()
    {
        new Newcomer(player, byKeys: false).FollowUntil(() => !IsInLesson || Popup is fishingPopup);
        if (Popup is not fishingPopup) return;
        var fisher = new Fisher(player);
        fisher.Pull();
        fisher.Follow();
    }

    /// <summary>Goes to a scene on foot, by the gates and doors that lead there.</summary>
    public void GoTo(string scene)
    {
        var doors = 0;
        for (ReadOn(); player.Scene.Name != scene; ReadOn())
        {
            if (++doors > 40) throw new CannotException($"the way to {scene} leads round in circles, by {player.Scene.Name}");
            var (here, way) = (player.Scene, Ways.First(player.Scene.Name, scene));
            if (way.By != "portal" && OpeningHours.WhyClosed(way.To) is { } reason) throw new CannotException($"{way.To}: {reason}");
            Use(way.Object is { } door ? $"/objects/{door}" : $"/portals/to {way.To}");
            player.Until(() => player.Scene != here || Popup != null, $"the way to {way.To}", 10);
            if (Ways.IsLift(way))
            {
                player.Wait(Glance);
                Press(way.To);
                player.Until(() => player.Scene != here, $"the lift to {way.To}", 10);
            }
            if (Popup is { } refusal && player.Scene == here && way.By != "portal")
                throw new CannotException($"the door to {way.To} answers with {refusal.Name}");
        }
    }

    public void Use(string path)
    {
        var here = player.Scene;
        var thing = (here.Find(path) ?? here.Find($"/objects/{path}") ?? here.Find($"/characters/{path}"))?.Get<ITappable>();
        if (thing is not { Entity.ActiveInScene: true }) throw new CannotException($"there is no \"{path}\" in {here.Name}");
        Use(thing);
    }

    /// <summary>Walks up to a thing or a person in this scene and clicks on it. What opens then is left to the caller.</summary>
    public void Use(ITappable thing)
    {
        var here = player.Scene;
        for (var end = App.Time.Seconds + Patience; App.Time.Seconds < end;)
        {
            ReadOn(() => IsFree);
            if (player.Scene != here) return;
            var game = gameBase.instance!;
            if (PlaceToClick(game, thing) is not { } place)
            {
                // Something else is in front of it: use the key, or walk up to it first
                if (game.Aim.ThingInReach() == thing)
                {
                    player.Press(nameof(Key.E), Glance);
                    return;
                }
                game.Aim.WalkTo(thing.GetEntryPoint());
                player.Wait(1);
                continue;
            }
            player.Tap(place);
            player.Until(() => game.objectToInteract == null || !IsFree, $"the end of the way to {thing.Entity}", 60);
            if (player.Scene != here || thing.testInteraction()) return;
        }
        throw new CannotException($"the player does not get to \"{thing.Entity}\" in {here.Name}; read last: {Read.LastOrDefault()}");
    }

    /// <summary>Goes to the counter or board of a popup and opens it. If a person serves there, the player asks for it.</summary>
    public void Visit(popupName popup)
    {
        var (scene, counter) = Ways.To(popup);
        GoTo(scene);
        AskFor(popup, counter.Path);
    }

    /// <summary>Opens a popup at a counter or through a person in this scene. A greeting and a new quest may come first.</summary>
    public void AskFor(popupName popup, string path)
    {
        Use(path);
        if (Popup?.Name == nameof(popupName.conversation)) ReadOn(() => Popup?.Name != nameof(popupName.conversation));
        if (Popup is QuestTalk) Use(path);
        Reach(popup);
    }

    /// <summary>Reads on and chooses what leads to a popup, until it is open.</summary>
    public void Reach(popupName popup)
    {
        ReadOn(() => Popup?.Name == popup.ToString() || Popup is NPCOptionPopup || Find(popup.ToString()) != null
            || (IsFree && StaysFree()));
        player.Wait(Glance);
        if (Popup is NPCOptionPopup options)
            Press(options.Tree().OfType<NPCOptionButton>().FirstOrDefault(button => button.LeadsTo == popup)
                ?? throw new CannotException($"nobody offers {popup} here"));
        if (Find(popup.ToString()) is { } department) Press(department);
        if (Popup?.Name != popup.ToString())
            throw new CannotException($"{popup} does not open in {player.Scene.Name}; read: {string.Join(", ", Read)}");
    }

    /// <summary>Buys a thing in the open shop.</summary>
    public void Buy(ItemEnum item)
    {
        var before = itemLibrary.getTotalItemCount(item);
        Press(itemLibrary.GetItemName(item));
        Press("yes");
        if (itemLibrary.getTotalItemCount(item) <= before) throw new CannotException($"the player does not get {item}");
    }

    /// <summary>Eats something, by dragging it from the belt onto the player.</summary>
    public void Eat(ItemEnum food)
    {
        var before = itemLibrary.getTotalItemCount(food);
        ReadOn(() => gameBase.instance?.PopUpObject is { IsQuickBelt: true });
        player.Wait(2 * Glance);
        player.Drag(itemLibrary.GetItemName(food), "player");
        if (itemLibrary.getTotalItemCount(food) >= before) throw new CannotException($"the player does not eat {food}");
    }

    /// <summary>Works a shift, from the job board to its end.
    /// It is shorter when the player's strength or the working day ends first.</summary>
    public void Work(jobType job, int hours)
    {
        var check = new JobCheck(JobLibrary.instance.ReferenceJobList[(int)job]);
        var (scene, board) = Ways.To(JobLibrary.instance.BoardOf(check.Job));
        GoTo(scene);
        ReadOn(() => IsFree && (GameData.currentTime >= check.Starts || gameBase.instance!.isIndoor));
        Use(board.Path);
        Reach(JobLibrary.instance.BoardOf(check.Job));
        Press(job.ToString());
        if (!check.CanStart) throw new CannotException($"no work as {job}: {TextLibrary.showText(check.Verdict)}");
        Press("work");
        if (JobPopup.IsAtTheBank(check.Job))
        {
            new Teller(player).Work(hours);
            player.Until(() => player.IsFreeIn(scene), scene, 10);
            return;
        }
        Press("work");
        var end = Math.Min(GameData.currentTime + hours * 60, check.Ends);
        player.Until(() => GameData.currentTime >= end || GameData.energy <= JobCheck.TiredAt, "the end of the shift", 60);
        Press("close");
    }

    /// <summary>Trains a skill with the equipment in this room.</summary>
    public void Train(skillType skill)
    {
        var things = player.Scene.First<SceneLayout>()!.File.Objects;
        Use(Array.Find(things, thing => thing.Skill == skill.ToString())?.Path
            ?? throw new CannotException($"nothing here trains {skill}"));
        Reach(popupName.training);
        Press("yes");
        ReadOn();
    }

    /// <summary>Goes home and to bed, and waits until the player is up in the morning.
    /// What the morning has to tell is still to be read.</summary>
    public void Sleep()
    {
        GoTo(gameBase.HomeScene);
        Use(player.Scene.First<Bed>()!.Entity.Name);
        Reach(popupName.sleeping);
        Press("sleep");
        player.Until(() => player.Scene.Name == nameof(sceneName.breakScene), "the night", 5);
        player.Until(() => gameBase.instance is { gameIsReady: true }, "the morning", 20);
    }

    /// <summary>Ends the playthrough with an error when a story does not go on as it should.</summary>
    public void Expect(bool isSo, string what)
    {
        if (!isSo) throw new CannotException($"it does not come to {what} in {player.Scene.Name}, after {Read.LastOrDefault()}");
    }

    /// <summary>Presses a button of the open popup, by its name, and scrolls to it if necessary.</summary>
    public void Press(string name) => Press(Find(name) ?? throw new CannotException($"{Popup?.Name} has no \"{name}\" to press"));

    private void Press(Widget button)
    {
        var list = Popup!.Tree().OfType<ScrollList>().FirstOrDefault(rows => rows.Tree().Contains(button));
        for (var turns = 0; list != null && Beyond(list, button) is var side and not 0 && turns < 100; turns++)
        {
            App.Input.PointerMove(list.ToCanvas(Vector2.Zero));
            App.Input.Wheel(side);
            player.Wait(Glance);
        }
        player.Tap(button.ToCanvas(Vector2.Zero));
        player.Wait(Glance);
    }

    /// <summary>1 when the row lies above the visible part of the list, -1 when it lies below, and else 0.</summary>
    private static int Beyond(ScrollList list, Widget row) =>
        list.FromCanvas(row.ToCanvas(Vector2.Zero)).Y is var height && Math.Abs(height) > list.Size.Y / 2 - 10 ? Math.Sign(height) : 0;

    private static Widget? Find(string name) =>
        Popup?.Tree().LastOrDefault(widget => widget is { CanClick: true, VisibleInTree: true } && widget.Name == name);

    /// <summary>Watches a commercial, and ends it with Enter as soon as that is possible.</summary>
    private void SitThrough(Widget commercial)
    {
        Read.Add(commercial.Name);
        for (var tries = 0; commercial.IsAlive && tries < 30; tries++) player.Press(nameof(Key.Enter), 1);
    }

    private void Answer(menuBase popup)
    {
        if (popup is sleepingPopup && Find("close") == null) Press("sleep");
        else if (popup is giveOption && popup.Tree().OfType<AnswerButton>().FirstOrDefault() is { IsOnScreen: true } first) Press(first);
        else if (Find("close") is { } cross) Press(cross);
        else if (popup is savegamePopup) player.SaveInFirstSlot();
        else if (popup is ExitToMainmenuPopup or LivingspacePopup && Find("no") is { } no) Press(no);
        else if (popup is QuestTalk && Find("yes") is { } yes) Press(yes);
        else player.Press(nameof(Key.Enter), 0.04f);
    }

    /// <summary>True when the player is still free a moment later.
    /// Popups in the queue open when he stands still, except at feasts, which hide the interface.</summary>
    private bool StaysFree()
    {
        player.Wait(0.1f);
        return IsFree && gameBase.instance is not { isDisableUI: false, _popupmanager.HasNext: true };
    }

    /// <summary>A point where the thing can be clicked; null when something is in front of it everywhere.</summary>
    private static Vector2? PlaceToClick(gameBase game, ITappable thing)
    {
        var (box, scene) = (thing.Entity.Get<Zone>()!.Bounds, game.Scene);
        // An animal that is enjoying itself has no box and cannot be clicked
        if (box.Size == Vector2.Zero) return null;
        foreach (var up in (float[])[0, -0.35f, 0.35f])
        foreach (var right in (float[])[0, -0.35f, 0.35f])
        {
            var place = box.Center + box.Size * new Vector2(right, up);
            var onCanvas = scene.Camera.ToCanvas(place);
            if (App.Screen.Visible.Grow(-40).Contains(onCanvas) && scene.Interface.At(onCanvas) == null && game.Aim.ThingAt(place) == thing)
                return onCanvas;
        }
        return null;
    }
}
