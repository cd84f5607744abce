namespace CoreGame;

/// <summary>What somebody who is no resident is there for.</summary>
public sealed partial class NPCInteraction
{
    private static readonly extraNPC bystander = new();

    /// <summary>The record that has brought him here, with his request or his present and all that he says about it.</summary>
    public extraNPC Role { get; private set; } = bystander;
    public extraNPCFunction NPCFunction => Role.NPCFunction;
    public bool IsAlreadyFirstMeet;
    /// <summary>What follows the end of his talk.</summary>
    public object? passedData;

    /// <summary>The name under which he speaks.</summary>
    public string SpeakerName => ConversationList is [{ Speakers: [var name, ..] }, ..] ? name : Entity.Name;

    public bool RequestIsDone => Role.CheckIfRequestIsDone && !NPCPlacer.extraNPCIsMissionDoneCheck(Role.RequestMissionStatusCheck);

    /// <summary>With a wish that the player has not heard, or with a holiday that he has not joined this year.</summary>
    private bool StrangerHasNews => (NPCFunction == extraNPCFunction.unlistedQuestGiver && !IsAlreadyFirstMeet)
        || (currentEventType is not (BigEventTypeName.None or BigEventTypeName.LunarNewYear)
            && !Feast.IsKept(currentEventType));

    /// <summary>Whoever stands behind a counter or a desk.</summary>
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
        // Whoever has his wishes or presents to speak of begins with them each time
        TakesTurns = role.NPCFunction is extraNPCFunction.normal or extraNPCFunction.storeKeeper;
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

    /// <summary>The player knows of the request, for the rest of the day.</summary>
    public void NoteRequest()
    {
        IsAlreadyFirstMeet = true;
        if (Role.RequestMissionStatusCheck.Length > 0) QuestManager.takenUnlistedQuest[Role.RequestMissionStatusCheck] = true;
    }

    /// <summary>A line in his own voice.</summary>
    public Talk Saying(string textKey, expressionOption expression = expressionOption.Normal) =>
        Talk.Of([]).With(TextLibrary.showText(textKey), SpeakerName, expression.ToString());

    private static extraNPCDialogue[] TalksOf(extraNPC role) => role.NPCFunction switch
    {
        extraNPCFunction.unlistedQuestGiver => role.requestDialogue,
        extraNPCFunction.conditionQuestGiver => role.NPCDialogueCondition,
        extraNPCFunction.EventGateway => role.NPCDialogueEvent,
        extraNPCFunction.GiveItem => role.giveItemNPCDialogue,
        extraNPCFunction.WifeChat =>
            [new() { dialogueScript = [.. role.TalksOf(GameData.Wife.ToWife()).SelectMany(talk => talk.dialogueScript)] }],
        _ => role.NPCDialogue,
    };
}
