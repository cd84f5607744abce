namespace CoreGame;

/// <summary>The child at mealtime. It chooses a new place every two seconds, and runs faster for a moment after every spoonful.</summary>
public sealed class Runaway(Minigame game, MoveAndAnimateCharacter body, coordinateLibrary places, float speed) : Component
{
    private const int StepsPerWhim = 100;
    /// <summary>`Dash` is in units a second, and faster than the father. `AnswersAfter` is in seconds.</summary>
    private const float Dash = 5.5f, AnswersAfter = 0.9f;
    private int counter;

    /// <summary>The child runs off at once, because it has seen the bowl.</summary>
    public override void Start() => DashOff();

    public override void FixedStep()
    {
        body.IsFrozen = !game.IsInPlay;
        if (body.IsFrozen || ++counter < StepsPerWhim) return;
        RunTo(places.getRandomCoordinate(Position), speed);
    }

    public void Swallow()
    {
        DashOff();
        Run(async cancel =>
        {
            await Wait.Seconds(AnswersAfter, cancel);
            effectGenerator.generateEffectFromTarget(Entity, TextLibrary.showText("tX_kejarAnakSuapin_Anak01"));
        });
    }

    public void GiveUp()
    {
        body.setDirection(Direction.front);
        Entity.Get<PersonFigure>()!.Pose = "cheer";
        Destroy();
    }

    private void DashOff() => RunTo(places.entryLocations.MaxBy(place => Vector2.Distance(place, Position)), Dash);

    private void RunTo(Vector2 place, float pace)
    {
        (counter, body.speed) = (0, pace);
        body.startPathfind(place);
    }
}
