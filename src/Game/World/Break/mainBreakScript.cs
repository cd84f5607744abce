using CoreGame;

namespace breakScene;

/// The way from one scene to the next when time passes or work is done in between: a short look at the town, and a word
/// about what is going on.
public sealed class mainBreakScript : Component
{
    private const int SkippedDay = 180;
    private const float FadeSeconds = 0.25f;
    private int count, countDownAmount = App.StepsPerSecond;
    private LoadingText? text;
    private BlackOverlay cover = null!;
    private bool isHasGotoNextScene;

    /// The scene that follows.
    public string sceneToMoveTo { get; private set; } = gameBase.HomeScene;
    public breakEnum breakMode { get; private set; } = breakEnum.undefined;
    private static string Text(string key) => TextLibrary.showText(key);

    public override void Created()
    {
        Scene.View.Visible = false;
        cover = Scene.Interface.Cover.Add(new BlackOverlay { Darkness = 1 });
    }

    public override void Start()
    {
        if (Read() is not { } words)
        {
            goToNextScene();
            return;
        }
        if (breakMode == breakEnum.sleeping) Entity.Get<DayLight>()?.Shown = dayPart.midnight;
        Scene.View.Visible = true;
        text = Scene.Interface.Notices.Add(new LoadingText(words));
    }

    public override void FixedStep()
    {
        if (text == null || isHasGotoNextScene) return;
        count++;
        text.Dots = Math.Min(count * 3 / countDownAmount + 1, 3);
        var left = (countDownAmount - count) / (float)App.StepsPerSecond;
        cover.Darkness = 1 - Math.Min(count / (float)App.StepsPerSecond, left) / FadeSeconds;
        if (count >= countDownAmount) goToNextScene();
    }

    /// Where the way leads and what is told meanwhile; nothing when it goes on at once.
    private string? Read()
    {
        var (passed, game) = (GameData.passedData, GameData.minigameData);
        switch (game is PlayPacket or gardeningPacket ? game : passed)
        {
            case PlayPacket or gardeningPacket:
                return Go(breakEnum.fromMinigame, ((ReturnPacket)game!).sceneToMoveTo, null);
            case gardeningResultPacket harvest:
                soundLibrary.playSound(soundEnum.pullHarvest);
                return Go(breakEnum.harvestingPlant, harvest.sceneToMoveTo, Text("tX_loadHarvest"));
            case craftingResultPacket work:
                return Go(breakEnum.crafting, work.sceneToMoveTo, Text("tX_loadItem"));
            case trainingPacket training:
                var gain = JsonConvertionHelper.GetTextArrayOffsetHandler(training.thingsToAnnounce);
                return Go(breakEnum.training, training.sceneToMoveTo, gain);
            case rewardedAdPacket ad:
                return Go(breakEnum.rewardedAd, ad.sceneToMoveTo, ad.loadingText);
            case generalBreakPacket pause:
                return Go(pause.breakMode, pause.sceneToMoveTo, About(pause));
            case wakingUpPacket:
                return Go(breakEnum.sleeping, gameBase.HomeScene, AboutTheNight());
            case travelingPacket journey:
                GameData.currentTime += journey.travelTime;
                return Go(breakEnum.loadingArea, journey.sceneToMoveTo, Text("tX_loadLoading"));
            default:
                return game is MinigamePacket minigame ? Go(breakEnum.fromMinigame, minigame.backToScene, null) : Text("tX_loadReset");
        }
    }

    private string? Go(breakEnum mode, string scene, string? words)
    {
        (breakMode, sceneToMoveTo) = (mode, scene);
        return words;
    }

    private string? About(generalBreakPacket pause)
    {
        if (pause.breakMode == breakEnum.building) soundLibrary.playSound(soundEnum.construction);
        if (pause is { breakMode: breakEnum.skipingDayInfo, passedData: string[] lines })
        {
            countDownAmount = SkippedDay;
            if (lines is [var line, ..]) return line;
        }
        return pause.breakMode switch
        {
            breakEnum.loadingArea => null,
            breakEnum.building => Text("tX_loadConstructing"),
            breakEnum.praying => Text("tX_loadPraying"),
            breakEnum.homeworkHelp => Text("tX_loadHelpHomeWork"),
            breakEnum.skipingDayInfo => Text("tX_loadLoading"),
            breakEnum.bathing => Text("tX_bathLoadingText"),
            breakEnum.toilet => Text("tX_toiletLoadingText"),
            _ => "",
        };
    }

    private static string AboutTheNight()
    {
        if (!GameData.changingDay) return Text("tX_loadLoadingScene");
        return GameData.AutoSaveEnabled <= 0 ? Text("tX_loadSleeping")
            : $"{Text("tX_loadSleeping")}\n{Text("tX_loadLoading").ToLowerInvariant()} {Text("tX_optionAutoSave")}";
    }

    /// The packet goes on to the next scene; only what the time in between has brought is reckoned here.
    public void goToNextScene()
    {
        if (isHasGotoNextScene) return;
        isHasGotoNextScene = true;
        if (GameData.passedData is trainingPacket training && breakMode == breakEnum.training) Training.Finish(training);
        if (GameData.passedData is rewardedAdPacket ad && breakMode == breakEnum.rewardedAd) Rewards.Pay(ad);
        App.Scenes.Load(sceneToMoveTo);
    }
}
