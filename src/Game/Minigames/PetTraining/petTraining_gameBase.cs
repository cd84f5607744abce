/*
 * Runs the lesson as a cycle of three phases, driven by FixedStep. startNewSequence draws the
 * commands and starts the timer; at zero the row is covered and registerPlayerInput collects
 * answers until the row is full. reviewResults then judges it and reuses the same timer for a
 * pause, after which FixedStep ends the game or starts the next round. The board shows each state
 * and the pupil acts out each command, but neither decides anything.
 */
namespace CoreGame;

/// <summary>A pet's lesson: the player learns a row of commands by heart and repeats it. One wrong row ends the lesson.</summary>
[Minigame(sceneName.minigame_petTraining)]
public sealed class petTraining_gameBase : Minigame
{
    /// <summary>
    /// Both timers count fixed steps: PauseSteps of 100 lasts two seconds at 50 steps a second.
    /// </summary>
    private const int StepsASecond = 50, PauseSteps = 100;
    private const float MistakeSeconds = 0.9f;
    private const string PupilName = "pet_petTraining";
    private readonly List<PetCommand> inputtedCommandSequence = [];
    private petTrainingPacket _packet = null!;
    private TrainingBoard board = null!;
    private Pupil pupil = null!;
    private Phase phase;
    private int memorizeTimer, roundsExecuted;
    private bool isLost;

    private enum Phase { Memorising, Answering, Review }

    /// <summary>The commands of this round.</summary>
    public PetCommand[] systemCommandSequence { get; private set; } = [];

    private int startingMemorizeTimer => (int)MathF.Round(_packet.gameTimer * StepsASecond);

    /// <summary>
    /// A lost round counts in roundsExecuted too, so the count alone would not do: a mistake in
    /// round 3 of 3 must still be a defeat.
    /// </summary>
    private bool IsWon => !isLost && roundsExecuted >= _packet.round;

    /// <summary>Ends the lesson. If the player leaves while the pet still celebrates, he has won all the same.</summary>
    public override void exitGame() => Finish(_packet, IsWon);

    protected override void Begin()
    {
        _packet = GameData.minigameData as petTrainingPacket
            ?? new(petAlias.cat02, 3, 3, petAbilityType.carryingItem, 1, 5, nameof(sceneName.garden_rumah), new(2.5f), Direction.front);
        var pet = PetSystem.Pet(_packet.petToTrain) ?? PetSystem.Pet(petAlias.cat02)!;
        Player!.setDirection(Direction.right);
        var animal = Scene.Reach($"/characters/{PupilName}");
        var figure = animal.Add(new PetFigure(NPCDataLibrary.LookOf(pet), Direction.left));
        if (pet.petType == petType.small) figure.Scale = 1.35f;
        pupil = animal.Add(new Pupil(pet, figure, animal.Add(new Walker()), Player.Position));
        var title = Written.Entry(NPCDataLibrary.choosePetName(pet), NPCDataLibrary.getPetSkillName(_packet.ability));
        board = Canvas.Add(new TrainingBoard(title, () => memorizeTimer = 0, registerPlayerInput));
        startNewSequence();
    }

    public override void FixedStep()
    {
        // Answering has no time limit; it ends only through registerPlayerInput.
        if (!IsInPlay || phase == Phase.Answering) return;
        if (memorizeTimer > 0) CountDown();
        else if (phase == Phase.Memorising)
        {
            phase = Phase.Answering;
            board.displayGuessButtons();
            soundLibrary.playSound(soundEnum.popUp);
        }
        else if (isLost || IsWon) Finish(_packet, IsWon);
        else startNewSequence();
    }

    public override void Frame()
    {
        if (!IsInPlay) return;
        if (phase == Phase.Memorising && (App.Input.Use(Key.Enter) || App.Input.Use(Key.Space))) board.readyButton.Press();
        foreach (var button in board.goalButtons)
            if (phase == Phase.Answering && App.Input.Use(button.Command.Key)) button.Press();
    }

    private void CountDown()
    {
        memorizeTimer--;
        if (phase == Phase.Memorising) ShowTime();
    }

    /// <summary>
    /// Rounds the seconds up, so that 51 steps show 2, 50 show 1, and 0 appears only when the time
    /// is over. The divisor is at least 1, for a packet with no time.
    /// </summary>
    private void ShowTime() =>
        board.ShowTime((memorizeTimer + StepsASecond - 1) / StepsASecond, (float)memorizeTimer / Math.Max(1, startingMemorizeTimer));

    private void startNewSequence()
    {
        // Draws with repeats, so the same command may come twice in one row. The packet's
        // difficulty is the length of the row.
        systemCommandSequence = App.Random.GetItems(PetCommand.All, _packet.difficulty);
        inputtedCommandSequence.Clear();
        (phase, memorizeTimer) = (Phase.Memorising, startingMemorizeTimer);
        board.ShowSequence(systemCommandSequence);
        ShowTime();
        pupil.Attend();
    }

    private void registerPlayerInput(PetCommand command)
    {
        // Rejects clicks that come after the row is full, which would point past its last box.
        if (phase != Phase.Answering) return;
        // Count is read before the answer is added, so it is the zero-based place of this answer.
        board.ShowAnswer(inputtedCommandSequence.Count, command);
        inputtedCommandSequence.Add(command);
        soundLibrary.playSound(command.Whistle);
        effectGenerator.generateEffectFromNPC(PupilName, command.Text);
        pupil.Obey(command);
        if (inputtedCommandSequence.Count == systemCommandSequence.Length) reviewResults();
    }

    /// <summary>Shows the right commands after a mistake, so that the player learns something too.</summary>
    private async Task ShowRightRow(CancellationToken cancel)
    {
        // Waiting 0.9 seconds leaves the player's marks readable first, and falls within the
        // two-second pause, so the right row can still be seen before the lesson ends.
        await Wait.Seconds(MistakeSeconds, cancel);
        // Boxes that were right keep their tick; the others lose their cross and show the missed
        // command.
        foreach (var (place, command) in systemCommandSequence.Index())
            if (command != inputtedCommandSequence[place]) board.ShowAnswer(place, command);
    }

    private void reviewResults()
    {
        (phase, memorizeTimer, isLost) = (Phase.Review, PauseSteps, !inputtedCommandSequence.SequenceEqual(systemCommandSequence));
        roundsExecuted++;
        foreach (var (place, answer) in inputtedCommandSequence.Index()) board.ShowAnswer(place, answer, systemCommandSequence[place]);
        board.ShowVerdict(isLost ? TextLibrary.showText("tX_petTraining_youLost")
            : $"{TextLibrary.showText("tX_petTraining_correct")}({roundsExecuted}/{_packet.round})", !isLost);
        soundLibrary.playSound(isLost ? soundEnum.zonk : soundEnum.success);
        pupil.Hear(!isLost);
        if (isLost) Run(ShowRightRow);
    }
}
