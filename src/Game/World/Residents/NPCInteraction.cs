namespace CoreGame;

/// <summary>A character with whom the player can talk, and what the character says.</summary>
public sealed partial class NPCInteraction : Component, IConversationPartner, ITappable
{
    private const float reach = 1.9f, armsLength = 0.9f, entryRange = 0.5f, aboveHat = 0.65f, widestCounter = 2.8f;
    private static readonly Vector2 overHead = new(0, 2.05f);
    private int charConversationNumber;
    private Vector2[] entryLocations = [];
    private Vector2 post;
    private Entity? interactionBalloon;

    public List<Talk> ConversationList { get; } = [];
    /// <summary>True when the talks continue where they stopped, also in another scene.</summary>
    public bool TakesTurns { get; set; }
    /// <summary>The holiday that this character stands for.</summary>
    public BigEventTypeName currentEventType = BigEventTypeName.None;

    /// <summary>The name shown for the character: a resident's own, or the one under which an extra speaks.</summary>
    public string Caption => Speaker.Of(Entity.Tag == "NPC" ? Entity.Name : SpeakerName, "").Label;
    public Vector2 Top => Position + overHead;

    public override void Start()
    {
        var facing = Entity.Get<PersonFigure>()?.Facing ?? Direction.front;
        var ahead = facing switch
        {
            Direction.left => new(-1, 0),
            Direction.right => new(1, 0),
            Direction.back => new(0, 1),
            _ => new Vector2(0, -1),
        };
        (entryLocations, post) = (FindEntries(ahead), Position);
        QuestManager.onQuestRefresh += setAlertSign;
        setAlertSign();
    }

    /// <summary>Where the player can stand to talk:
    /// in front, across a counter, or beside a character who faces up or down, so that neither hides the other.</summary>
    private Vector2[] FindEntries(Vector2 ahead)
    {
        var distance = DistanceToListener(ahead);
        var inFront = Position + ahead * distance;
        if (Scene.Paths is not { } paths) return [inFront];
        var isOpen = gameBase.instance is { isIndoor: true } || !paths.IsBlocked(inFront);
        if (ahead.X == 0 && distance == armsLength && isOpen)
        {
            Vector2[] beside = [Position - new Vector2(armsLength, 0), Position + new Vector2(armsLength, 0)];
            if (Array.FindAll(beside, place => !paths.IsBlocked(place)) is { Length: > 0 } free) return free;
        }
        return [paths.Nearest(inFront)];
    }

    /// <summary>The distance from which the player talks: an arm's length, or the width of the counter between the two.</summary>
    private float DistanceToListener(Vector2 ahead)
    {
        if (gameBase.instance is not { isIndoor: true } || Scene.Paths?.IsBlocked(Position + ahead * armsLength) != true) return armsLength;
        for (var distance = armsLength; distance < widestCounter; distance += PathGrid.Cell)
            if (!Scene.Paths.IsBlocked(Position + ahead * distance)) return distance + PathGrid.Cell;
        return armsLength;
    }

    protected override void Ended() => QuestManager.onQuestRefresh -= setAlertSign;

    /// <summary>The sign is hidden while the player stands near enough to talk.</summary>
    public override void Frame() => interactionBalloon?.Active = !testInteraction();

    /// <summary>The place from which the player talks to the character: his usual one, or beside him when he has left his post.</summary>
    public Vector2 GetEntryPoint()
    {
        var player = gameBase.instance?.playerObject?.WorldPosition ?? post;
        if (Position != post || entryLocations.Length == 0)
        {
            var beside = Position + new Vector2(player.X < Position.X ? -armsLength : armsLength, 0);
            return Scene.Paths?.IsBlocked(beside) == true ? Position : beside;
        }
        return Vector2.DistanceSquared(entryLocations[^1], player) < Vector2.DistanceSquared(entryLocations[0], player)
            ? entryLocations[^1] : entryLocations[0];
    }

    /// <summary>True when the player stands next to the character or at the place from which he talks to him.</summary>
    public bool testInteraction() => gameBase.instance?.playerObject is { } player
        && (Vector2.Distance(player.WorldPosition, Position) <= reach
            || Vector2.Distance(player.WorldPosition, GetEntryPoint()) <= entryRange);

    public void Use()
    {
        var scene = gameBase.instance!;
        scene.playerObject!.Get<PlayerSteering>()!.Stop();
        if (Entity.Tag == "NPC") scene.interactWithNPC(NPCDataLibrary.getCharacter(Entity.Name));
        else if (Entity.Tag == "extraNPC") scene.interactWithExtraNPC(Entity);
        else startConversation();
    }

    /// <summary>Puts a sign above the character: a special one if he has news for the player, an arrow above other residents.</summary>
    public void setAlertSign()
    {
        interactionBalloon?.Destroy();
        interactionBalloon = HasNews ? effectGenerator.addPetNotifIndicator(Entity)
            : Entity.Tag == "NPC" && !FamilyFollower.Follows(Entity) ? effectGenerator.addArrowNotifIndicator(Entity) : null;
        // Hats differ in height, so the sign hangs above the top of the figure
        if (Entity.Get<PersonFigure>() is { } figure) interactionBalloon?.WorldPosition = new(Position.X, figure.Bounds.Top + aboveHat);
    }

    /// <summary>Removes the sign and this component, so that the player can no longer talk to the character.</summary>
    public void disableInteraction()
    {
        interactionBalloon?.Destroy();
        Destroy();
    }

    public bool HasNews => QuestManager.checkDailyQuestByNPCName(Entity.Name) || QuestManager.checkOjolByNPCName(Entity.Name)
        || QuestManager.IsNotifQuestInNPC(Entity.Name) || StrangerHasNews
        || QuestManager.checkAvailableSeconDateQuestByNPCName(Entity.Name)
        || (Entity.Name == ChildPlacer.Name && ChildTap.HasNews)
        || QuestManager.CheckNPCSignBigEvent(BigEventTypeName.LunarNewYear, Entity.Name)
        || QuestManager.CheckNPCSignBigEvent(BigEventTypeName.EidAdha, Entity.Name);

    public void SetConversations(IEnumerable<Talk> talks)
    {
        ConversationList.Clear();
        ConversationList.AddRange(talks);
        charConversationNumber = 0;
    }

    /// <summary>Returns the index of the next talk. After the last talk, the first one comes again.</summary>
    public int getDialogueNumberAndPrepareNextConversation()
    {
        var next = charConversationNumber < ConversationList.Count ? charConversationNumber : 0;
        charConversationNumber = next + 1;
        return next;
    }

    /// <summary>Returns the next talk and notes it as heard. The talk has no lines when there is none.</summary>
    public Talk NextTalk()
    {
        if (TakesTurns && ConversationList.Count > 0) return Turns.Next(ConversationList, talk => string.Join('\n', talk.Texts));
        var talk = ConversationList.ElementAtOrDefault(getDialogueNumberAndPrepareNextConversation()) ?? Talk.Of([]);
        if (talk.Key.Length > 0) HeardTalks.Note(talk.Key);
        if (talk.IsOfTheirLife) GameData.LAST_TALK_OF_LIFE = timeTool.getTotalDay();
        if (talk.IsChapter) HeardTalks.NoteDay($"chapter/{Entity.Name}");
        return talk;
    }

    /// <summary>Residents get closer to the player by talking; everybody else just talks.</summary>
    public void startConversation()
    {
        if (gameBase.instance is not { } scene) return;
        if (Entity.Tag == "NPC") scene.startConversation(this, null);
        else if (ConversationList.Count > 0) scene.startConversation(NextTalk(), "Anonim", null);
    }
}
