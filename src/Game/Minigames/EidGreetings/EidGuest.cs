namespace CoreGame;

/// <summary>A guest in the mosque yard. A guest who walks about waits when the player comes near; the children do not.</summary>
public sealed class EidGuest(IdulFitri_gameBase game, MoveAndAnimateCharacter body, float pace) : Component
{
    private const int ShortestRest = 40, LongestRest = 160;
    private const float FarthestWalk = 9, ElbowRoom = 1.1f, AnswersFor = 1.2f, Childlike = 2;
    private static readonly string[] answers = ["wave", "bow", "cheer", "celebrate"];
    private MinigameResident resident = null!;
    private coordinateLibrary places = null!;
    private int rest;

    public bool IsGreeted => resident.hasGiveReward;
    private bool Waits => IsGreeted || resident.testInteraction() || (pace < Childlike && game.Stage.objectToInteract == resident);

    public override void Created()
    {
        resident = Entity.Add(new MinigameResident(_ => game.Greet(this)));
        var stands = Scene.First<SceneLayout>()!.File.Points.Values;
        places = new(stands.Where(place => pace > Childlike || Vector2.Distance(place, Position) < FarthestWalk));
        if (pace > 0) body.speed = pace;
        rest = App.Random.Next(LongestRest);
    }

    public override void FixedStep()
    {
        if (pace == 0) return;
        if (Waits)
        {
            if (body.PlayerIsWalking()) body.setDirection(Feet.Of(game.Player!.Position - Position));
        }
        else if (!body.PlayerIsWalking() && --rest <= 0)
        {
            rest = App.Random.Next(ShortestRest, LongestRest);
            // Beside the place, since another guest may stand on it
            body.startPathfind(places.getRandomCoordinate(Position) + new Vector2(App.Random.Next(2) == 0 ? -ElbowRoom : ElbowRoom, 0));
        }
    }

    /// <summary>Player and guest turn to each other. The guest answers and stays happy from then on.</summary>
    public void Answer(MoveAndAnimateCharacter player)
    {
        resident.hasGiveReward = true;
        resident.disableInteraction();
        resident.Enabled = false;
        body.setDirection(Feet.Of(player.Position - Position));
        var figure = Entity.Get<PersonFigure>()!;
        figure.Pose = answers[App.Random.Next(answers.Length)];
        Run(async cancel =>
        {
            await Wait.Seconds(AnswersFor, cancel);
            figure.Pose = "happy";
        });
    }
}
