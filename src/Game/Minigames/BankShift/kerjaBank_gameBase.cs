/*
 * Runs a queue of customers at a bank counter until no working hour is left or the player agrees
 * to leave. FixedStep is the driver: in each step it ends the shift, lets someone in, drains the
 * patience of the customer being served, or lets the first in the queue speak. After the talk his
 * order opens, and Hand, reached by button or key, gives him one tool at a time. Both outcomes,
 * paid or lost, go through SeeOff, which frees the counter. IsServing guards all of this, so
 * nothing advances before the start, during the exit question or after the end.
 */
namespace CoreGame;

/// <summary>A shift at the bank. For every customer who gets what he needs, an hour of work is paid. For every one who loses
/// patience, an hour passes without pay.</summary>
[Minigame(sceneName.minigame_kerjaBank)]
public sealed class kerjaBank_gameBase : Minigame
{
    private const int LongestQueue = 3, Calls = 3;
    private const float FarewellSeconds = 1, ThanksSeconds = 1.4f, PoseSeconds = 0.35f, DoorWidth = 1.3f, Hurry = 0.12f;
    private static readonly Vector2 queueStep = new(-1.5f, 0), overTheRoom = new(0, 300);
    /// <summary>
    /// In order of arrival; the first one stands at the counter, and the index of each decides his
    /// place.
    /// </summary>
    private readonly List<Visitor> queue = [];
    /// <summary>
    /// The names that have not come yet in this round.
    /// </summary>
    private readonly List<string> npc = [];
    private readonly jobBase selectedJob = JobLibrary.instance.ReferenceJobList[GameData.selectedJob];
    private readonly ExitQuestion question;
    private IReadOnlyDictionary<string, Vector2> points = null!;
    private kerjaBankPacket packet = null!;
    private kerjaBank_UIControl ui = null!;
    private ArcadePanel start = null!;
    private OrderBubble? order;
    /// <summary>
    /// `shiftEnds` is on the same scale of minutes as GameData.currentTime; `customers` counts
    /// everyone who has come in, including those who have left.
    /// </summary>
    private int shiftEnds, customers;
    private double lastLeft;
    private bool isOpen, isFinished, isTalking;

    /// <summary>
    /// Agreeing to leave ends the shift in the same way as running out of hours.
    /// </summary>
    public kerjaBank_gameBase() => question = new(this, finishMiniGames);

    /// <summary>The customer at the counter who waits for his things; null while he still talks.</summary>
    public Visitor? Served => queue is [{ IsWaiting: true } first, ..] && IsServing ? first : null;
    private bool IsServing => isOpen && !isFinished && question.Panel == null && IsInPlay;

    /// <summary>How many hours the player can still work before the working day ends or he is too tired.</summary>
    private int HoursLeft => Math.Max(0, Math.Min(
        (shiftEnds - GameData.currentTime + WorkHour.Minutes - 1) / WorkHour.Minutes,
        (GameData.energy - JobCheck.TiredAt + WorkHour.Energy - 1) / WorkHour.Energy));

    /// <summary>How fast the customers lose patience: a little faster with each one who has left.</summary>
    private float Haste => 1 + Hurry * (customers - queue.Count);

    /// <summary>
    /// The next customer comes in only when the last one has moved more than 1.3 away from the
    /// door, so that they do not overlap.
    /// </summary>
    private bool IsDoorFree => queue is not [.., var last] || Vector2.Distance(last.Position, points["spawnPoint"]) > DoorWidth;

    protected override void Begin()
    {
        // Without a packet of its own kind the game falls back on a way back into the bank.
        packet = GameData.minigameData as kerjaBankPacket ?? new(nameof(sceneName.inside_bank), new(6.5f, 2.6f), Direction.front);
        (points, shiftEnds) = (Scene.First<SceneLayout>()!.File.Points, new JobCheck(selectedJob).Ends);
        var office = selectedJob.jobName switch { jobType.CustomerOfficeBank => "kantor2", jobType.DirekturBank => "kantor3", _ => "kantor1" };
        // Exactly the group named after the office stays active; every other one is switched off.
        foreach (var group in Scene.Find("/groups")!.Children) group.Active = group.Name == office;
        Player!.Position = points["playerPoint"];
        Player.setDirection(Direction.left);
        ui = Canvas.Add(new kerjaBank_UIControl(Hand));
        // The callback runs when the panel's darkness has faded, so customers come only from then
        // on.
        start = ArcadePanel.Start(this, TextDisplayHelper.translateJobName($"{selectedJob.jobName}"),
            TextLibrary.showText("tX_kerjaBankMinigameTutorial"),
            [.. BankTool.All.Select(tool => $"{tool.Key}"), KeyPicture.Mouse], () => isOpen = true);
    }

    public override void Frame()
    {
        // Served is checked again before each key, because a press may complete the order and send
        // the customer off.
        for (var i = 0; i < BankTool.All.Length && Served != null; i++)
            if (App.Input.Use(BankTool.All[i].Key)) ui.Buttons[i].Press();
    }

    public override void FixedStep()
    {
        if (!IsServing) return;
        // HoursLeft rounds up: with one minute left it is still 1, at none it is 0. It also limits
        // the queue, so with two hours left no third customer comes in to wait in vain.
        if (HoursLeft == 0) finishMiniGames();
        else if (queue.Count < Math.Min(LongestQueue, HoursLeft) && IsDoorFree) spawnNPC();
        else if (Served is { } waiting)
        {
            // Haste grows by 0.12 with each customer who has left: after five it is 1.6, and
            // patience meant for 40 seconds lasts 25.
            waiting.Wait(Haste / App.StepsPerSecond);
            if (waiting.Patience <= 0) Lose(waiting);
        }
        else if (queue is [{ IsInPlace: true } first, ..] && !isTalking && App.Time.Seconds > lastLeft + ThanksSeconds) Listen(first);
    }

    /// <summary>Adds a customer to the queue. Each customer comes once before one of them comes again.</summary>
    private void spawnNPC()
    {
        // An empty list starts a new round with all names.
        if (npc.Count == 0) npc.AddRange(BankCustomers.All.Select(visits => visits.Key));
        var name = npc[App.Random.Next(npc.Count)];
        npc.Remove(name);
        var who = Turns.Next(BankCustomers.All[name], visit => visit.Key);
        // The running number gives each character a name of his own within the shift.
        var body = AddCharacter($"customer{++customers}", who.Look, Direction.right);
        body.Position = points["spawnPoint"];
        queue.Add(body.Entity.Add(new Visitor(who, body)));
        // Sends the newcomer to the end of the queue; the others already have their places, and
        // StandAt ignores an unchanged spot.
        MoveUp();
    }

    private void MoveUp()
    {
        foreach (var (i, visitor) in queue.Index()) visitor.StandAt(points["targetPoint1"] + queueStep * i);
    }

    private void Listen(Visitor visitor)
    {
        // The customer is not yet waiting while he talks, so without this flag FixedStep would
        // start the conversation again in the next step.
        isTalking = true;
        visitor.FaceCounter();
        Popups.startConversation(visitor.Who.Words, visitor.Who.Name, followUp: () =>
        {
            isTalking = false;
            // The shift may have ended during the talk; then no order is opened.
            if (isFinished) return;
            visitor.IsWaiting = true;
            order = Canvas.Add(new OrderBubble(visitor));
        });
    }

    private void Hand(BankTool tool)
    {
        // Buttons can be pressed at any moment, also while nobody waits, and then nothing is
        // handed over.
        if (Served is not { } visitor) return;
        if (!visitor.Take(tool))
        {
            soundLibrary.playSound(soundEnum.zonk);
            order?.Shake();
            return;
        }
        soundLibrary.playSound(soundEnum.itemDrop);
        // Comes after Take, since Tick finds its icon through the raised count.
        order?.Tick();
        Run(ReachOut);
        if (visitor.IsServed) moveNpcToFinish(visitor);
    }

    private async Task ReachOut(CancellationToken cancel)
    {
        var figure = Player!.Entity.Get<PersonFigure>()!;
        figure.Pose = "work";
        await Wait.Seconds(PoseSeconds, cancel);
        figure.Pose = "";
    }

    /// <summary>Pays the hour as soon as the customer has everything, so that the player does not lose it by leaving.</summary>
    private void moveNpcToFinish(Visitor visitor)
    {
        soundLibrary.playSound(soundEnum.money);
        Scatter.From(Scene, points["playerPoint"] + new Vector2(-1.6f, 1), "sun1", "sun2", "sun3");
        // Called before the messages, because it returns the bonus that one of them shows.
        var bonus = WorkHour.Earn(selectedJob);
        effectGenerator.generateEffectFromPlayer($"+1 {TextLibrary.showText("tX_jam")}");
        effectGenerator.generateEffectFromPlayer($"+{Written.Money(selectedJob.paymentPerHour)}", 0.5f);
        effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_energy")} -{WorkHour.Energy}", 1);
        if (bonus > 0) effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_bonus")} +{bonus}", 1.25f);
        if (WorkHour.Learn() is { Length: > 0 } learnt) effectGenerator.generateEffectFromPlayer(learnt, 1.5f);
        // Next(3) gives 0 to 2, so the text keys end in 1 to 3.
        SeeOff(visitor, $"tX_bankThanks{App.Random.Next(Calls) + 1}", Style.White);
    }

    private void Lose(Visitor visitor)
    {
        soundLibrary.playSound(soundEnum.zonk);
        // Takes the place of WorkHour.Earn: a lost customer uses up time but brings nothing.
        WorkHour.Pass();
        SeeOff(visitor, $"tX_bankLost{App.Random.Next(Calls) + 1}", Style.Loss);
    }

    private void SeeOff(Visitor visitor, string call, Color color)
    {
        effectGenerator.generateEffectFromTarget(visitor.Entity, TextLibrary.showText(call), 0, color);
        order?.FadeAway();
        order = null;
        // He must be out of the queue before MoveUp runs, or he would be sent back to the counter
        // and nobody would move forward.
        queue.Remove(visitor);
        // The next customer waits until the player could read the thanks and the pay
        lastLeft = App.Time.Seconds;
        visitor.Leave(points["targetPoint2"]);
        MoveUp();
    }

    public override void exitGame()
    {
        // The question can also be asked while the start panel is still open.
        if (!isFinished) question.Toggle();
    }

    /// <summary>Ends the shift, only once. The player has already got what he has earned.</summary>
    private void finishMiniGames()
    {
        // Both FixedStep and the exit question lead here, and only the first call may go on to
        // Finish.
        if (isFinished) return;
        (isFinished, closeButton.Visible) = (true, false);
        soundLibrary.playSound(soundEnum.click01);
        question.Close();
        // The start panel is still there when the player leaves before he has begun.
        start.Remove();
        order?.Remove();
        effectGenerator.generateEffectFromCanvas(overTheRoom, TextLibrary.showText("tX_WorkOver"));
        Run(async cancel =>
        {
            // Leaves a second to read the farewell before the scene is left.
            await Wait.Seconds(FarewellSeconds, cancel);
            Finish(packet, isWinning: true);
        });
    }
}
