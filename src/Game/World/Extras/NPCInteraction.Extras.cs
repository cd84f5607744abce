namespace CoreGame;

/// <summary>What an extra is there for: his function, and his request or present.</summary>
public sealed partial class NPCInteraction
{
    private static readonly extraNPC bystander = new();

    /// <summary>The record of the extra, with his request or present and all his lines. It is empty for residents.</summary>
    public extraNPC Role { get; private set; } = bystander;
    public extraNPCFunction NPCFunction => Role.NPCFunction;
    public bool IsAlreadyFirstMeet;
    /// <summary>What follows when the talk ends, such as a reward; null when nothing follows.</summary>
    public object? passedData;

    /// <summary>The name under which the character speaks.</summary>
    public string SpeakerName => ConversationList is [{ Speakers: [var name, ..] }, ..] ? name : Entity.Name;

    public bool RequestIsDone => Role.CheckIfRequestIsDone && !NPCPlacer.extraNPCIsMissionDoneCheck(Role.RequestMissionStatusCheck);

    /// <summary>True when the player has not heard the extra's request yet, or has not joined his holiday this year.</summary>
    private bool StrangerHasNews => (NPCFunction == extraNPCFunction.unlistedQuestGiver && !IsAlreadyFirstMeet)
        || (currentEventType is not (BigEventTypeName.None or BigEventTypeName.LunarNewYear)
            && !Feast.IsKept(currentEventType));

    /// <summary>The character who stands behind a counter or a desk; null when there is none.</summary>
    public static NPCInteraction? Behind(Entity counter)
    {
        if (gameBase.instance is not { isIndoor: true }) return null;
        var components = counter.Scene.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is NPCInteraction { Entity.ActiveInScene: true } person
                && person.Position - counter.WorldPosition is { X: > -0.5f and < 0.5f, Y: > 1 and < 2 }) return person;
        return null;
    }

    public void TakeRole(extraNPC role)
    {
        Role = role;
        SetConversations(TalksOf(role).Select(talk => Talk.Of(talk.dialogueScript)));
        // Extras with a present or a feast begin with it each time
        TakesTurns = role.NPCFunction is extraNPCFunction.normal or extraNPCFunction.storeKeeper
            or extraNPCFunction.unlistedQuestGiver or extraNPCFunction.conditionQuestGiver;
        switch (role.NPCFunction)
        {
            case extraNPCFunction.unlistedQuestGiver when RequestIsDone:
                NoteRequest();
                break;
            case extraNPCFunction.unlistedQuestGiver:
                IsAlreadyFirstMeet = QuestManager.takenUnlistedQuest.GetValueOrDefault(role.RequestMissionStatusCheck);
                break;
            case extraNPCFunction.EventGateway:
                currentEventType = role.eventtype;
                break;
            case extraNPCFunction.GiveItem when itemLibrary.instance.ReferenceItemList.ElementAtOrDefault((int)role.itemToGive) is { } gift:
                passedData = new RewardItem(gift);
                break;
        }
    }

    /// <summary>Notes, for the rest of the day, that the player knows of the request.</summary>
    public void NoteRequest()
    {
        IsAlreadyFirstMeet = true;
        if (Role.RequestMissionStatusCheck.Length > 0) QuestManager.takenUnlistedQuest[Role.RequestMissionStatusCheck] = true;
    }

    /// <summary>A talk of one line, spoken by this character.</summary>
    public Talk Saying(string textKey, expressionOption expression = expressionOption.Normal) =>
        Talk.Of([]).With(TextLibrary.showText(textKey), SpeakerName, expression.ToString());

    private static extraNPCDialogue[] TalksOf(extraNPC role) => role.NPCFunction switch
    {
        extraNPCFunction.unlistedQuestGiver => role.requestDialogue,
        extraNPCFunction.conditionQuestGiver => [.. role.NPCDialogueCondition, .. role.NPCDialogue],
        extraNPCFunction.EventGateway => role.NPCDialogueEvent,
        extraNPCFunction.GiveItem => role.giveItemNPCDialogue,
        extraNPCFunction.WifeChat =>
            [new() { dialogueScript = [.. role.TalksOf(GameData.Wife.ToWife()).SelectMany(talk => talk.dialogueScript)] }],
        _ => role.NPCDialogue,
    };
}
