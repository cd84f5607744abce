namespace CoreGame;

/// <summary>A lesson or an exercise, with its price in money, energy and minutes.</summary>
public sealed class trainingPacket : ReturnPacket
{
    public skillType type;
    public int skillGain = 5;
    public int timeNeeded = 30;
    public int energyNeeded = 10;
    public int price;

    /// <summary>Text keys.</summary>
    public string TrainingQuestion = "tX_trainingQuestion";
    public string TrainingDescription = "tX_trainingDescription";
}
