namespace CoreGame;

/// How a resident greets, by how well he knows the player and by the moment.
public sealed class GreetingLines
{
    /// With no heart or one, with two or three, and with more.
    public Dialogue stranger = new(), friend = new(), close = new();
    /// The second time on a day.
    public Dialogue again = new();
    public Dialogue night = new();
    public Dialogue birthday = new();
    /// In his shop.
    public Dialogue counter = new();
}
