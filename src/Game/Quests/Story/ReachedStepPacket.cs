namespace CoreGame;

/// <summary>Ends a step when its turn in the queue comes.
/// Until then the step stays taken, so that no saved game loses its reward.</summary>
public sealed class ReachedStepPacket : popupPacket
{
    public ReachedStepPacket(GuidanceQuest step) => (Step, _popupName) = (step, QuestManager.EndOf(step));

    public GuidanceQuest Step { get; }

    public override void instantiatePopup(IStage stage)
    {
        QuestManager.RemoveGuidanceQuest(Step);
        stage.InstantiatePopup(_popupName, Step);
    }
}
