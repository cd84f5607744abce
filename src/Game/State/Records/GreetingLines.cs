namespace CoreGame;

/// <summary>How a resident greets, by how well he knows the player and by the moment.</summary>
public sealed class GreetingLines
{
    /// <summary>For up to one heart, for two or three, and for more.</summary>
    public Dialogue stranger = new(), friend = new(), close = new();
    /// <summary>The second time on a day.</summary>
    public Dialogue again = new();
    public Dialogue night = new();
    public Dialogue birthday = new();
    /// <summary>The bride's greetings until the wedding, in turns with those for close friends.</summary>
    public Dialogue engaged = new();
    /// <summary>In the days after she has found out that the player was dating another woman as well.</summary>
    public Dialogue caught = new();
    /// <summary>Her first words after the player has let her wait for a date or for the honeymoon.</summary>
    public Dialogue stoodUp = new();
    /// <summary>In his shop.</summary>
    public Dialogue counter = new();
}
