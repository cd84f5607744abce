namespace CoreGame;

/// <summary>Plays cutscenes: people appear, walk and talk step by step, while the clock stands and popups wait.</summary>
public sealed partial class CutsceneManager : Component
{
    private CancellationTokenSource? run;
    private CutsceneCamera camera = null!;
    private CutsceneCast cast = null!;
    private SkipButton? skipButton;
    private dayPart currentDayPart;
    private bool needSceneRestart, playThemeSongAgain, currentDayPartHasChange, isSkipping;

    public static CutsceneManager? instance { get; private set; }

    /// <summary>The name of the cutscene that plays now; empty while none does.</summary>
    public string Playing => Cutscene?.name ?? "";

    public CutScene? Cutscene => cast.Play;

    private gameBase Stage => Entity.Get<gameBase>()!;

    public override void Created()
    {
        (instance, camera) = (this, Entity.Add(new CutsceneCamera()));
        cast = new(Scene, camera);
    }

    protected override void Ended()
    {
        run?.Cancel();
        if (instance == this) instance = null;
    }

    public void instantiateCutscene(string cutsceneName)
    {
        if (CutsceneLibrary.GetCustsceneFromList(cutsceneName) is { } cutscene) startNewCutscene(cutscene);
        else Log.Warn($"There is no cutscene \"{cutsceneName}\"");
    }

    public void summonCharacter(string who, Vector2 place) => cast.Summon(who, place);
    public void ShowSpeaker(string speaker) => cast.ShowSpeaker(speaker);
    public string ClothesOf(string resident) => cast.ClothesOf(resident);

    public void runIntro3Cutscene() => instantiateCutscene("intro03");
    public void runIntro3Branch4() => instantiateCutscene("intro03_branch4");
    public void runIntro4Cutscene() => instantiateCutscene("intro04");

    /// <summary>Starts a cutscene. First ends one that is playing, and closes the talk that has led here.</summary>
    public void startNewCutscene(CutScene data)
    {
        forceQuit();
        Stage._popupmanager.CloseCurrentPopup(gotoNextQueue: false);
        Log.Info($"Cutscene {data.name}");
        (currentDayPart, currentDayPartHasChange, needSceneRestart, playThemeSongAgain) = (GameData.daypart, false, false, true);
        cast.FindRoom(data, Stage.PlayerPlace);
        if (HeartScenes.All.Contains(data.cutsceneFor)) GameData.Seen(data.cutsceneFor) = 1;
        Chain.HasBegun(data);
        Stage.cutSceneIsRunning = true;
        ArrowPointer.DisableTarget();
        pedestriansManager.ClearTheStreet(Stage.Scene);
        Stage.Aim.Forget();
        Stage.playerObject?.Get<Walker>()?.Stop();
        Stage.playerObject?.Active = false;
        soundLibrary.playMusic(data.cutsceneMusic);
        Begin(data);
    }

    /// <summary>Replaces the cutscene that plays by another one. People, music and the light of the day stay.</summary>
    public void startBranchCutscene(string cutsceneName)
    {
        if (CutsceneLibrary.GetCustsceneFromList(cutsceneName) is { } branch) Begin(branch);
        else
        {
            Log.Warn($"{Playing}: there is no cutscene \"{cutsceneName}\" to go on with");
            forceQuit();
        }
    }

    /// <summary>Ends the current cutscene at once, with everything that belongs to its end.</summary>
    public void forceQuit()
    {
        if (Cutscene != null) finishCutscene();
    }

    private void Begin(CutScene cutscene)
    {
        run?.Cancel();
        run = CancellationTokenSource.CreateLinkedTokenSource(Alive);
        cast.Play = cutscene;
        var cancel = run.Token;
        Wait.Run(() => Play(cutscene, cancel));
    }

    private async Task Play(CutScene cutscene, CancellationToken cancel)
    {
        // A branch that leads to itself must not stop the game
        await Wait.NextFrame(cancel);
        cast.HideOthers();
        await NPCPortraitLibrary.PrepareAssetCoroutine(SpeakersIn(cutscene));
        foreach (var (number, step) in cutscene.cutsceneList.Index())
        {
            cancel.ThrowIfCancellationRequested();
            if (step.after != cutsceneTitleEnum.undefined && !Chain.Seen(step.after)) continue;
            cast.HideOthers();
            OfferSkip(step);
            try
            {
                await Do(step, cancel);
            }
            catch (Exception e) when (e is not OperationCanceledException)
            {
                Log.Error($"{cutscene.name}, step {number + 1}, {step.ItemFunction}: the scene goes on without it", e);
            }
        }
        cancel.ThrowIfCancellationRequested();
        finishCutscene();
    }

    private void OfferSkip(CutsceneItem step)
    {
        isSkipping &= SkipButton.CanSkip(step);
        skipButton ??= Scene.Interface.Notices.Add(new SkipButton(skipFunction));
        skipButton.Visible = SkipButton.CanSkip(step) && !isSkipping;
    }

    private void skipFunction() => isSkipping = true;

    private static IEnumerable<string> SpeakersIn(CutScene cutscene) =>
        from step in cutscene.cutsceneList
        from line in (IEnumerable<Dialogue>)
        [
            step.ChoiceDialogue, .. step.dialogues, .. step.choices.SelectMany(answer => answer.ReactionDialogues),
            .. step.checker?.branches.Values.SelectMany(branch => branch.ReactionDialogues) ?? [],
        ]
        where line.TextByLanguage.Length > 0
        select ConversationPacket.SpeakersOf([line])[0];
}
