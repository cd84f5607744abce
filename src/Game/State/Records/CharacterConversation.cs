/*
 * Groups a resident's talks as plain data, where each DialogueBundle pairs a script with the
 * place, heart, time, day and conditions it is meant for. Nothing here tests those conditions; the
 * code that picks a talk has to.
 */
namespace CoreGame;

/// <summary>All talks of a resident.</summary>
public sealed class CharacterConversation
{
    public string name = "";
    public NPCAlias dialogueFor = NPCAlias.none;
    public DialogueBundle[] characterDialogues = [];
}

/// <summary>One talk, and when it fits.</summary>
public sealed class DialogueBundle
{
    /// <summary>
    /// `none` has to stay first: NPCCondition has no initializer, so a bundle that leaves it out
    /// gets the value 0.
    /// </summary>
    public enum NPCOption
    {
        none, FirstMeet, NPCIsWorking, NPCIsMarried,
    }

    public enum specialConditionOption
    {
        none, PlayerIsBachelor, PlayerIsMarried, PlayerIsMarriedToIsma, SecondDateQuestStart, SecondDateQuestDone, SecondDateAccept,
        HusbandRequest, PlayerIsMarriedToMilah, SecondDateReject,
    }

    public string Name = "";
    public sceneName location;
    public heartOption heart;
    public dayPart TimeOfDay = dayPart.any;
    public DayOption Day = DayOption.Any;
    public NPCOption NPCCondition;
    public specialConditionOption otherCondition;
    public NPCAlias questSecondDateOwner = NPCAlias.none;
    public Condition? If;
    /// <summary>True for a talk that is never repeated.</summary>
    public bool IsToldOnce;
    public Dialogue[] dialogueScript = [];
}
