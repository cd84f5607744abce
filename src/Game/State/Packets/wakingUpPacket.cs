namespace CoreGame;

/// The player wakes up; a message may tell how the night was.
public sealed class wakingUpPacket : IHandOver
{
    public string message = "";
}
