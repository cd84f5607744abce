namespace CoreGame;

/// <summary>The player wakes up; a message may tell how the night was.</summary>
public sealed class wakingUpPacket : IHandOver
{
    public string message = "";
}
