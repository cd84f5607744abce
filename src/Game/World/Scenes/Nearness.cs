namespace CoreGame;

/// Puts what moves into the order of what stands still.
public static class Nearness
{
    private const float Step = 0.004f;

    /// Just before a piece and behind all that stands before that. On a wall even what touches the wall stands before it.
    public static void StandBefore(this Visual visual, Still piece)
    {
        visual.Entity.WorldPosition = piece.Position;
        visual.Lift = piece.Lift + (piece.Layer == Layer.Standing ? Step : -Step);
    }
}
