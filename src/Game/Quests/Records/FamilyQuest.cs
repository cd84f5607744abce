namespace CoreGame;

/// <summary>A quest of the player's family or partners. It is offered for some days, and once taken it has some days to be done.</summary>
public abstract class FamilyQuest
{
    public int activeDuration;
    public int activeDurationCount;
    public int inactivityDuration;
    public int inactivityDurationCount;
    public QuestStatus status;
    public bool isDone;
    public bool isActive;
}
