namespace CoreGame;

/// A lesson or an exercise, with its price in money, energy and minutes.
public sealed class trainingPacket : ReturnPacket
{
    public skillType type;
    public int skillGain = 5;
    public int timeNeeded = 30;
    public int energyNeeded = 10;
    public int price;

    /// Text keys.
    public string TrainingQuestion = "tX_trainingQuestion";
    public string TrainingDescription = "tX_trainingDescription";
}
