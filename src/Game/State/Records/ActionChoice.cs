namespace CoreGame;

/// What an answer or a condition leads to.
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

/// An answer to choose.
public sealed class choiceItem : ActionChoice
{
    public string[] TextByLanguage = [];
}

/// A question about the player's family, with a way on for each answer that the scene has a use for.
public sealed class checker
{
    public ConditionCheckEnum condition;
    public Dictionary<checkerBranch, ActionChoice> branches = [];
}
