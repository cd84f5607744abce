namespace CoreGame;

/// <summary>A parcel that floats down, or mud or grass that sticks to the pole or a rope.</summary>
public sealed class panjatPinangStuff(Picture picture, bool isParcel) : Sprite(picture)
{
    private const float FallSpeed = 1.5f, Sway = 0.06f;
    private static readonly Rect body = Rect.Around(Vector2.Zero, new(0.7f, 0.6f));

    /// <summary>True for a parcel, which brings a point. Mud and grass make the player slip.</summary>
    public bool isScore => isParcel;
    public Rect Body => body.Move(Position);

    /// <summary>Makes a parcel, or what sticks in this lane: grass on the left, mud elsewhere.</summary>
    public static panjatPinangStuff At(float x, bool isScore) =>
        new(Picture.Load($"art/outdoor/street/{(isScore ? "parachute-parcel" : x < 0 ? "grass-patch" : "mud-patch")}.svg"), isScore)
        {
            Lift = isScore ? 110 : 90, NeverHidden = true, Scale = 1.1f,
        };

    public override void FixedStep()
    {
        if (isScore) Position -= new Vector2(0, FallSpeed / App.StepsPerSecond);
    }

    public override void LateFrame()
    {
        if (!isScore) return;
        Offset = new(MathF.Sin((float)App.Time.Seconds * 3 + Position.X) * Sway, -FallSpeed / App.StepsPerSecond * App.Time.BetweenSteps);
    }
}
