/*
 * Casts the line, waits for a bite and decides what the pull brings. processStoredData has to run
 * first, since it sets the packet that Water reads. Update then advances the timer once per game
 * step. A click, a key or the button calls gettingFish, which sets gotFish only during a bite.
 * After that the steps count towards StepsOfPulling, and GoToFishingMinigame closes the popup and
 * leads on to a reward, the minigame or a conversation.
 */
using static Tirovan.Engine.Key;

namespace CoreGame;

/// <summary>The popup for the time until a fish bites. The scene stays bright, because the player watches the float there. A click
/// anywhere or the space bar pulls.</summary>
[Popup(popupName.fishing)]
public sealed class fishingPopup : menuBase
{
    private const int StepsOfPulling = 50;
    private readonly PanelFrame frame;
    private readonly Label info;
    private readonly PushButton pullButton, listButton;
    private readonly BiteTimer timer = new();
    private fishingPacket _minigameData = null!;
    private CastLine? line;
    /// <summary>
    /// Starts at the current count, so steps from before the popup existed do not shorten the wait.
    /// </summary>
    private long step = App.Time.StepCount;
    private int pulledFor;
    /// <summary>
    /// hadHud remembers whether the HUD was showing, so that Removed does not switch on one that
    /// was hidden already.
    /// </summary>
    private bool gotFish, hadHud;

    public fishingPopup()
    {
        frame = AddClosable(new PanelFrame("", new(1040, 260)));
        info = frame.Add(new Label(TextLibrary.showText("tX_pullFishing"), Style.Text) { Size = new(600, 90) });
        listButton = frame.Add(new PushButton(TextLibrary.showText("tX_SeeFishingItems"), showFishRecipe, ButtonKind.Other)
        {
            Size = new(300, 64), Position = new(-310, -62),
        });
        pullButton = frame.Add(new PushButton(Written.Call(TextDisplayHelper.DisplayUIText(UITextDisplay.PULL)), gettingFish)
        {
            Name = "pull", Size = new(290, 96), Position = new(316, 14), Enabled = false,
        });
        frame.Add(new Label(TextLibrary.showText("tX_fishingSpaceKey"), Style.Note.Centered) { Position = new(316, -60) });
    }

    /// <summary>
    /// Turns false as soon as the player has pulled, so one bite cannot be pulled twice.
    /// </summary>
    public bool Bites => timer.Bites && !gotFish;
    protected override float Darkness => 0;
    private fishingLocation Water => _minigameData._fishingLocation;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        // Missing data, or data of another type, means fishing in the river.
        _minigameData = storedData as fishingPacket ?? new(fishingLocation.river);
        frame.Title = TextLibrary.showText("tX_fishingLocation", TextDisplayHelper.DisplayFishingLocation(Water).ToUpperInvariant());
        listButton.Visible = Water != fishingLocation.fishery && !_gamebase.cutSceneIsRunning && !_gamebase.tutorialIsRunning;
        info.Position = new(-160, listButton.Visible ? 34 : -4);
        hadHud = _gamebase.hud?.IsActive == true;
        _gamebase.SetActiveHUD(false);
        Cast();
    }

    /// <summary>Casts the line, and puts the panel in the half of the screen in which the player is not.</summary>
    private void Cast()
    {
        var scene = _gamebase.Scene;
        // Without a player or a fishing place no line is cast. The line then stays null, which is
        // why it is used with ?. elsewhere.
        if (_gamebase.playerObject is not { } player || scene.First<fishingPlace>() is not { } place) return;
        var cast = new CastLine(player.Get<PersonFigure>()!, place.LandingFrom(player.WorldPosition));
        line = scene.Add("line", parent: player).Add(cast);
        var isHigh = scene.Camera.ToCanvas(player.WorldPosition).Y > 0;
        frame.Position = new(0, isHigh ? App.Screen.Visible.Bottom + 160 : App.Screen.Visible.Top - 200);
    }

    protected override void Removed()
    {
        base.Removed();
        line?.Entity.Destroy();
        if (hadHud) _gamebase.SetActiveHUD(true);
    }

    protected override void Update()
    {
        base.Update();
        // Catches up on all steps since the last frame: if three have passed, the loop turns three
        // times. IsAlive is tested on each turn, because GoToFishingMinigame closes the popup from
        // inside the loop.
        for (; step < App.Time.StepCount && IsAlive; step++)
            if (!gotFish) timer.Step();
            else if (++pulledFor == StepsOfPulling) GoToFishingMinigame();
        pullButton.Enabled = Bites;
        // During a bite the button pulses between 1.02 and 1.10 of its size.
        pullButton.Scale = Bites ? 1.06f + 0.04f * MathF.Sin((float)App.Time.Seconds * 18) : 1;
        // After the pull the state is left alone, otherwise it would overwrite the Pulling set by
        // gettingFish.
        if (!gotFish) line?.State = Bites ? LineState.Bite : LineState.Waiting;
    }

    protected override void PressedAt(Vector2 at) => gettingFish();

    protected override bool Key(Key key)
    {
        if (key is not (Enter or F)) return base.Key(key);
        gettingFish();
        return true;
    }

    public void gettingFish()
    {
        // A press too early, or again after the pull, only jerks the line; it does not end the
        // wait.
        if (!Bites)
        {
            line?.Jerk();
            return;
        }
        gotFish = true;
        line?.State = LineState.Pulling;
    }

    private void showFishRecipe() => _gamebase.InstantiatePopup(popupName.fishingHint, new popupAutoScrollPacket(Water));

    /// <summary>Ends the wait. Rubbish belongs to the player at once, but he must fight for a fish.</summary>
    private void GoToFishingMinigame()
    {
        // If the lesson hooks a fish, the draw for rubbish is skipped. If rubbish is drawn but
        // Garbage returns null, the code goes on to the fish below.
        var isGarbage = !FishingLesson.HooksFish() && Catch.isGettingGarbage(Water);
        _popupmanager.CloseCurrentPopup(true);
        if (isGarbage && Catch.Garbage() is { } garbage)
        {
            // Only rubbish costs its energy here; the branch for a fish takes none before the
            // minigame.
            Rods.Tire();
            _gamebase.InstantiatePopup(popupName.generalReward, new RewardItem(garbage));
        }
        else if (Catch.Fishes(Water) is [_, ..] fish)
        {
            GameData.hasFished = true;
            // The packet is filled and stored in GameData before the scene changes.
            _minigameData.activateFishing(_gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front, fish);
            GameData.minigameData = _minigameData;
            _gamebase.GoToScene(nameof(sceneName.minigame_fishing));
        }
        else if (Water == fishingLocation.fishery) _gamebase.startConversation(TextLibrary.showText("tX_fishery_emptyNets"));
        else
        {
            Log.Warn($"Error Found : nothing can be caught at the {Water}");
            _gamebase.startConversation(TextLibrary.showText("tX_gotSomethingWeird"));
        }
    }
}
