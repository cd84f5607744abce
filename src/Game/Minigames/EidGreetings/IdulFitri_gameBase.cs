namespace CoreGame;

/// <summary>The morning of Eid: the whole town is in the mosque yard,
/// and the player shakes as many hands as he can before the drum calls.</summary>
[Minigame(sceneName.minigame_IdulFitri)]
public sealed class IdulFitri_gameBase : ArcadeGame
{
    private const float ArmsLength = 1.6f;
    private static readonly Vector2 besideUdin = new(2.5f, -1.8f);
    private Shout? words;

    protected override int Seconds => 60;
    protected override string Tutorial => TextLibrary.showText("tX_IdulFitriTalkingNPC");
    protected override string[] Keys => ["W", "A", "S", "D", "E", KeyPicture.Mouse];
    public override bool PlayerWalks => IsRunning;
    public override string ExitText => "tX_confirmExitEidGreetings";

    protected override void SetUp()
    {
        // The feast stays open for him until he goes home
        GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
        Player!.Entity.Add(new interactionCollider(ArmsLength));
        Entity.Add(new PointerSteering(this));
        foreach (var guest in EidCrowd.Gather(Scene)) guest.Come(this);
    }

    /// <summary>Greets a guest. Each guest counts only once.</summary>
    public void Greet(EidGuest guest)
    {
        if (!IsRunning || guest.IsGreeted) return;
        guest.Answer(Player!);
        words?.Remove();
        words = Canvas.Add(new Shout(guest.Entity, EidCrowd.WordsOf(guest.Entity.Name)));
        AddScore(1, words.Position + new Vector2(0, words.Size.Y));
        // The stars fly behind what he says
        words.BringToFront();
        Scatter.From(Scene, guest.Position + new Vector2(0, 0.9f), "sun1", "leaf2", "white");
    }

    protected override string PointText(int points) => $"{base.PointText(points)} {TextLibrary.showText("tX_greetings")}";

    protected override string SummaryText(string prizes)
    {
        var greeted = TextLibrary.showText("tX_IdulFitriGetReward", $"{minigameScore}", prizes);
        return expiredTime > 0 ? greeted : $"{TextLibrary.showText("tX_IdulFitriGameFinish")}\n{greeted}";
    }

    protected override IReadOnlyList<int> Prizes() => itemLibrary.getBigEventReward(BigEventTypeName.EidFitr, minigameScore)!;

    /// <summary>The best prize is a festive shirt instead of the ruby, unless the player has the shirt already.</summary>
    protected override ArcadePrize PrizeOf(int item) =>
        item == (int)ItemEnum.ruby && GameData.OWNED_COSTUME[(int)costume.KokoUngu] == 0 ? FestiveShirt() : base.PrizeOf(item);

    protected override void Remember() => Feast.EndGame(BigEventTypeName.EidFitr);

    protected override void GoBack() => Leave(nameof(sceneName.IdulFitriScene), besideUdin);

    private ArcadePrize FestiveShirt()
    {
        var shirt = CostumeLibrary.instance.ReferenceCostumeList[(int)costume.KokoUngu];
        return new(TextLibrary.showText(shirt.CostumeName), new FigureView(shirt.costumeIcon, 1, "wave") { Size = new(150, 190) }, () =>
        {
            GameData.OWNED_COSTUME[(int)costume.KokoUngu] = 1;
            GameData.CURRENT_COSTUME = (int)costume.KokoUngu;
            Player!.ChangeCostume(noVehicle: true);
        });
    }
}
