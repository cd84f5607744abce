namespace CoreGame;

/// <summary>A customer in the room: he comes in, queues, tells what he needs, gets it or loses patience, and goes.</summary>
public sealed class Visitor(kerjaBankDialogues who, MoveAndAnimateCharacter body) : Component
{
    private const float NearEnough = 0.25f, Mistake = 0.16f, FadeSeconds = 0.35f, Haste = 2.6f;
    private Vector2 place;

    public kerjaBankDialogues Who => who;
    /// <summary>How many things of his order the customer has got.</summary>
    public int Received { get; private set; }
    /// <summary>The customer's patience, from 1 down to 0.</summary>
    public float Patience { get; private set; } = 1;
    /// <summary>True when he has said what he needs and waits for it.</summary>
    public bool IsWaiting { get; set; }
    public bool IsServed => Received == who.Wants.Count;
    public bool IsInPlace => Vector2.Distance(Position, place) < NearEnough;
    public BankTool Wanted => who.Wants[Received];

    public override void Created()
    {
        body.speed = Haste;
        var figure = Entity.Get<PersonFigure>()!;
        App.Tweens.Run(this, 0, 1, FadeSeconds, share => figure.Alpha = share);
    }

    public void StandAt(Vector2 spot)
    {
        if (spot == place) return;
        place = spot;
        body.startPathfind(spot);
    }

    public void FaceCounter() => body.setDirection(Direction.right);

    public override void Frame()
    {
        if (IsInPlace && !body.PlayerIsWalking() && body.CurrentDirection != Direction.right) FaceCounter();
    }

    public void Wait(float seconds) => Patience = Math.Max(0, Patience - seconds / who.Patience);

    /// <summary>Gives the customer a thing; false when it is the wrong one, which costs some of his patience.</summary>
    public bool Take(BankTool tool)
    {
        if (tool != Wanted)
        {
            Patience = Math.Max(0, Patience - Mistake);
            return false;
        }
        Received++;
        return true;
    }

    public void Leave(Vector2 wayOut)
    {
        IsWaiting = false;
        place = wayOut;
        body.LeaveAt(wayOut);
    }
}
