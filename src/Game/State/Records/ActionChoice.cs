namespace CoreGame;

/// <summary>What an answer or a condition leads to.</summary>
public class ActionChoice
{
    public choiceEnum action;
    public int amountToAdd;
    public NPCAlias NPCToAdd = NPCAlias.none;
    public int amountToReduce;
    public NPCAlias NPCToReduce = NPCAlias.none;
    public string CutsceneName = "";
    public sceneName sceneName;
    public Vector2 startingPosition;
    public Direction startingDirection;
    public string characterToSummon = "";
    public Vector2 summonLocation;
    public Dialogue[] ReactionDialogues = [];
}

/// <summary>An answer to choose.</summary>
public sealed class choiceItem : ActionChoice
{
    public string[] TextByLanguage = [];
}

/// <summary>A question about the player's family, with what follows for each answer. Answers without an effect on the cutscene are left
/// out.</summary>
public sealed class checker
{
    public ConditionCheckEnum condition;
    public Dictionary<checkerBranch, ActionChoice> branches = [];
}
