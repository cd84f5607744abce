namespace CoreGame;

/// An animal in the world. Left alone it soon begins to eat, sits down or falls asleep.
public sealed class AnimalFigure(string look, Direction facing = Direction.front) : PersonFigure(look, facing)
{
    private double nextAct;

    public override void Created()
    {
        base.Created();
        nextAct = App.Time.Seconds + 2 + App.Random.NextSingle() * 8;
    }

    public override void Frame()
    {
        if (IsWalking)
        {
            (Idle, nextAct) = ("", App.Time.Seconds + 3 + App.Random.NextSingle() * 5);
        }
        else if (App.Time.Seconds > nextAct)
        {
            var acts = Looks.Find(Look).Acts;
            Idle = Idle.Length > 0 || acts.Length == 0 ? "" : acts[App.Random.Next(acts.Length)];
            nextAct = App.Time.Seconds + (Idle == "sleep" ? 20 : 4) + App.Random.NextSingle() * 8;
        }
        base.Frame();
    }
}
