namespace CoreGame;

/// <summary>A person who is no resident, but appears under some conditions to talk, sell, ask or give.</summary>
public sealed class extraNPC
{
    public const string Wife = "GenericWife", Child = "GenericChild";

    /// <summary>The name by which the rules and the scene know him.</summary>
    public string name = "";
    /// <summary>His look; `Wife` and `Child` stand for the player's own family.</summary>
    public string characterObject = "";
    public extraNPCFunction NPCFunction;

    // When and where
    public specialConditionEnum specialCondition;
    public DayOption[] days = [];
    public dayPart[] dayparts = [];
    public bool isSpawnByLanguage;
    public languageCode spawnByLanguage;
    public bool isActive = true;
    /// <summary>True when one of the conditions in `instantiateCheck` must hold, too.</summary>
    public bool checkBeforeInstantiate;
    public string instantiateCheck = "";
    /// <summary>He stays away while one of these residents is there.</summary>
    public NPCAlias[] standsInFor = [];
    public Direction direction;
    public bool usingOldCoordinate = true;
    public Vector2 tileLocation;

    public extraNPCDialogue[] NPCDialogue = [];
    /// <summary>What he says about the town's news, by their names in `TownNews`.</summary>
    public Dictionary<string, Dialogue> news = [];
    public popupName popupToOpen;

    // A request for an item or money
    public extraNPCDialogue[] requestDialogue = [];
    public extraNPCDialogue[] requestUnDoneDialogue = [];
    public Dialogue[] requestDoneDialogue = [];
    public Dialogue[] questRequirementRejectedDialogue = [];
    public extraNPCDialogue[] AfterRequestDialogue = [];
    public extraNPCRequirementType requirementType;
    public ItemEnum itemType = ItemEnum.none;
    public int moneyAmount;
    public bool CheckIfRequestIsDone;
    public string RequestMissionStatusCheck = "";
    public string onMissionCompleteCheck = "";
    public afterQuestBehaviour behaviourAfterRequest;
    public Vector2 leaveTargetLocation;

    // Gifts for a player who keeps certain animals; one entry of each list for each condition
    public extraNPCDialogue[] NPCDialogueCondition = [];
    public conditionQuest[] conditionQuests = [];
    public extraNPCRequirementType[] conditionQuestsRewards = [];
    public ItemEnum[] itemConditionRewardType = [];
    public ItemArray[] extraItemConditionRewardType = [];
    public int[] conditionRewardMoneyAmount = [];

    // For somebody who leads the player to a holiday
    public BigEventTypeName eventtype = BigEventTypeName.None;
    public int eventNumber = -1;
    public extraNPCDialogue[] NPCDialogueEvent = [];
    public extraNPCDialogue[] NPCDialogueAfterEvent = [];

    // A present
    public ItemEnum itemToGive = ItemEnum.none;
    public extraNPCDialogue[] giveItemNPCDialogue = [];
    public extraNPCDialogue[] itemGivenNPCDialogue = [];

    /// <summary>What the wife says here, whoever she is.</summary>
    public Dictionary<WifeAlias, extraNPCDialogue[]> wifeDialogues = [];

    public extraNPCDialogue[] wifeNabila => TalksOf(WifeAlias.Nabila);
    public extraNPCDialogue[] wifeIsma => TalksOf(WifeAlias.Isma);
    public extraNPCDialogue[] wifeSarah => TalksOf(WifeAlias.Sarah);
    public extraNPCDialogue[] wifeWindy => TalksOf(WifeAlias.Windy);
    public extraNPCDialogue[] wifeCitra => TalksOf(WifeAlias.Citra);
    public extraNPCDialogue[] wifeJessica => TalksOf(WifeAlias.Jessica);
    public extraNPCDialogue[] wifeTasya => TalksOf(WifeAlias.Tasya);
    public extraNPCDialogue[] wifeIndah => TalksOf(WifeAlias.Indah);
    public extraNPCDialogue[] wifeNissa => TalksOf(WifeAlias.Nissa);
    public extraNPCDialogue[] wifeAsih => TalksOf(WifeAlias.Asih);
    public extraNPCDialogue[] wifeMilah => TalksOf(WifeAlias.Milah);
    public extraNPCDialogue[] wifeImas => TalksOf(WifeAlias.Imas);

    public extraNPCDialogue[] TalksOf(WifeAlias wife) => wifeDialogues.GetValueOrDefault(wife, []);

    public extraNPC Copy() => (extraNPC)MemberwiseClone();
}
