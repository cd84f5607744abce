/*
 * Runs the feeding chase from setup to the way back. Begin places father and child, then adds the
 * runaway, the collider, the bowl and the widgets. Each fixed step turns touching into meter, and
 * a full meter into a spoonful. The last spoonful or a paid skip leads to finishGame, which cheers
 * for a moment and then returns through the packet that also carries the result.
 */
namespace CoreGame;

/// <summary>The child will not sit at the table: its father runs after it with the bowl,
/// and whenever he keeps up long enough it takes a spoonful.</summary>
[Minigame(sceneName.minigame_anakMakan)]
public sealed class kejarAnak_gameBase : Minigame
{
    public const string ChildName = "child_kejarAnak";
    /// <summary>The index in GameData.TUTORIAL_COMPLETED for the first meal.</summary>
    public const int FirstMeal = 10;
    private const int MaxChildGetMeter = 100, StepsPerHint = 500;
    private const float CheersFor = 2;
    private feedChildPacket _packet = null!;
    private Runaway child = null!;
    private interactionCollider arms = null!;
    private ChaseBoard board = null!;
    /// <summary>
    /// Read once when the game is created, so the hints last for the whole first meal even though
    /// the last spoonful sets the flag.
    /// </summary>
    private readonly bool isATutorial = GameData.TUTORIAL_COMPLETED[FirstMeal] < 1;
    /// <summary>
    /// Begin sets targetGoal together with the child's speed: 3 spoonfuls at speed 2 below
    /// ChildsmallLevel, otherwise 5 at speed 4.
    /// </summary>
    private int targetGoal, tutorialCounter;
    private bool gameIsFinished;

    public int childGetMeter { get; private set; }
    public int currentGoal { get; private set; }

    /// <summary>
    /// Leaving during the final cheer still counts as a win, because gameIsFinished is already true
    /// by then.
    /// </summary>
    public override void exitGame() => gotoOriginalScene(isWinning: gameIsFinished);

    protected override void Begin()
    {
        Entity.Add(new Locations.house_kejarAnak()).executeLocalScript();
        var body = AddCharacter(ChildName, NPCDataLibrary.getChildData() == null ? "child/maleToddler"
            : NPCPortraitLibrary.LookOf(nameof(portraitOption.PlayerChild)));
        // Without a packet, one is made from the present positions, so the game can start and
        // return to the house on its own.
        _packet = GameData.minigameData as feedChildPacket
            ?? new(nameof(sceneName.inside_rumah), Player!.Position, Direction.front, body.Position, Direction.front);
        // The saved positions are used only when the way back leads to this same house.
        if (_packet.sceneToMoveTo == nameof(sceneName.inside_rumah))
            (Player!.Position, body.Position) = (_packet.playerPosition, _packet.childPosition);
        (var speed, targetGoal) = GameData.CHILD_GROWTHLEVEL < GameData.ChildsmallLevel ? (2, 3) : (4, 5);
        var places = coordinateLibrary.collectAllPossibleCoordinates(Scene.First<SceneLayout>()!.File);
        child = body.Entity.Add(new Runaway(this, body, places, speed));
        arms = Player!.Entity.Add(new interactionCollider { Chased = child.Entity });
        Player.Entity.Add(new Bowl());
        board = Canvas.Add(new ChaseBoard(child.Entity, targetGoal));
        Canvas.Add(new SkipKejarAnak(this));
        Entity.Add(new PointerSteering(this) { Runaways = () => [child] });
        PlayerWalks = true;
        reviewTutorialInstructions();
    }

    public override void FixedStep()
    {
        if (!IsInPlay || gameIsFinished) return;
        if (++tutorialCounter % StepsPerHint == 0) reviewTutorialInstructions();
        // Touching adds 1 a step and losing touch takes 2, never below 0. From empty, 100 touching
        // steps fill the meter and the next one earns the spoonful; a meter of 60 is gone after 30
        // steps apart.
        if (!arms.TouchesChased) childGetMeter = Math.Max(0, childGetMeter - 2);
        else if (childGetMeter < MaxChildGetMeter) childGetMeter++;
        else successChasingChild();
        // The cast keeps the fraction, which integer division would cut to 0 until the meter is
        // full.
        board.Meter = (float)childGetMeter / MaxChildGetMeter;
    }

    /// <summary>Ends the game as won: the bowl is empty, or the player has paid with coupons.</summary>
    public void finishGame()
    {
        // A second call would look for a bowl and a runaway that are already destroyed, and would
        // leave twice.
        if (gameIsFinished) return;
        (gameIsFinished, PlayerWalks, closeButton.Visible) = (true, false, false);
        Stage.Aim.Stop();
        Player!.setDirection(Direction.front);
        Player.Entity.Get<Bowl>()!.Destroy();
        Player.Entity.Get<PersonFigure>()!.Pose = "celebrate";
        child.GiveUp();
        foreach (var widget in Canvas.Children) widget.Visible = false;
        soundLibrary.playSound(soundEnum.success);
        Run(async cancel =>
        {
            await Wait.Seconds(CheersFor, cancel);
            gotoOriginalScene(isWinning: true);
        });
    }

    private void successChasingChild()
    {
        childGetMeter = 0;
        board.ShowSpoonfuls(++currentGoal);
        effectGenerator.generateEffectFromPlayer(TextLibrary.showText($"tX_kejarAnakSuapin_Ayah0{App.Random.Next(3) + 1}"));
        soundLibrary.playSound(soundEnum.eatDrink);
        Scatter.From(Scene, child.Position + new Vector2(0, 0.4f), "white", "sun2", "leaf2");
        if (currentGoal >= targetGoal)
        {
            // Only eating every spoonful marks the first meal as done here; paying to skip doesn't
            // pass this line.
            GameData.TUTORIAL_COMPLETED[FirstMeal] = 1;
            // Returns before Swallow, since finishGame has made the child give up and removed its
            // Runaway.
            finishGame();
            return;
        }
        soundLibrary.playSound(soundEnum.success);
        child.Swallow();
        reviewTutorialInstructions();
    }

    /// <summary>
    /// Before the first spoonful two hints take turns: the counter shows the first at 0 to 499, the
    /// second from 500, the first again from 1000. After that the hint counts what is left, such as
    /// 2 when 1 of 3 is eaten.
    /// </summary>
    private void reviewTutorialInstructions() => board.Hint = !isATutorial ? "" : currentGoal > 0
        ? TextLibrary.showText("tX_tutorialKejarAnak03", $"{targetGoal - currentGoal}")
        : TextLibrary.showText(tutorialCounter / StepsPerHint % 2 == 0 ? "tX_tutorialKejarAnak01" : "tX_tutorialKejarAnak02");

    /// <summary>Goes back without an intermission, since the game takes place in the same room.</summary>
    private void gotoOriginalScene(bool isWinning)
    {
        (_packet.isWinning, GameData.minigameData) = (isWinning, _packet);
        Leave(_packet.sceneToMoveTo);
    }
}
