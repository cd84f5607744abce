/*
 * Lets an object offer a search for evidence in place of its usual description. Start hangs a sign
 * on it and subscribes a check that runs on OnPostSceneStart; the check switches the sign on or
 * off, and a use of the object goes by the sign, without asking the quests again.
 */
namespace CoreGame;

/// <summary>Something to look at that hides evidence while a story asks for it.</summary>
public sealed class InvestigationSpot(SceneThing thing) : ObjectWithDescriptions(thing)
{
    /// <summary>
    /// Enum.Parse throws on null or an unknown name, so a wrong entry fails at construction.
    /// </summary>
    private readonly HiddenObjectName toInvestigation = Enum.Parse<HiddenObjectName>(thing.Investigation!);
    private Entity hiddenObject = null!;

    private bool HoldsEvidence => toInvestigation switch
    {
        HiddenObjectName.Area01 => IsSought(CommonQuestType.BaskoroQuest2, ItemEnum.SidikJari_questOnly),
        HiddenObjectName.RumahPlayer => IsSought(CommonQuestType.BaskoroQuest5, ItemEnum.nameTagGedung_questOnly),
        HiddenObjectName.Area01Brankas =>
            QuestManager.GetGuidanceQuest(GuidanceQuestType.FindOlderSenDocument) is { isOtherConditionDone: true },
        _ => false,
    };

    public override void Start()
    {
        base.Start();
        hiddenObject = Scene.Add("hiddenObject", new(0, 1.6f), parent: Entity);
        hiddenObject.Add(new Sign(Icons.Get("notice"), bobs: true));
        _gamebase.OnPostSceneStart += CheckInvestigationObject;
    }

    public override void interactWithBuilding()
    {
        if (!hiddenObject.Active)
        {
            base.interactWithBuilding();
            return;
        }
        var place = _gamebase.playerObject!.WorldPosition;
        // The player's own position goes into the packet twice, so playerObject must exist here.
        Offer(new(toInvestigation, Scene.Name, place) { positionInMinigame = place });
    }

    public static string SceneOf(HiddenObjectName investigation) => $"HiddenObject_{investigation}";

    public static void Offer(HiddenObjectPacket search) => gameBase.instance!.InstantiatePopup(popupName.NPCOption,
        new NPCOptionPacket { hiddenObjectPacket = search, buttonIdentifierList = [new("", new HiddenObjectAspect(search))] });

    private void CheckInvestigationObject()
    {
        hiddenObject.Active = HoldsEvidence;
        // An arrow that is already active keeps its target.
        if (hiddenObject.Active && toInvestigation == HiddenObjectName.Area01 && !ArrowPointer.IsActive)
            ArrowPointer.SetTarget(sceneName.area01, GetEntryPoint());
    }

    /// <summary>
    /// Evidence already held counts as found, even while the quest still awaits it, so the next
    /// check hides the sign.
    /// </summary>
    private static bool IsSought(CommonQuestType quest, ItemEnum evidence) => Chain.Awaits(quest, evidence) && !Chain.Holds(evidence);
}
