namespace CoreGame;

/// <summary>Starts the conversations of the game.</summary>
public sealed partial class gameBase
{
    /// <summary>The name of the person whom the player talks with; null while no conversation is open.</summary>
    public string? SpeaksNow => (PopUpObject as DialogueSystem)?.defaultCharName;

    /// <summary>One line, as a rule in the player's own voice.</summary>
    public void startConversation(
        string Conversation, string character = "Anonim", string expression = "Normal", object? storedData = null) =>
        startConversation([Conversation], [character], [expression], "Anonim", storedData);

    public void startConversation(Talk talk, string defaultName, object? storedData) =>
        startConversation(talk.Texts, talk.Speakers, talk.Expressions, defaultName, storedData);

    public void startConversation(petData pet) => startConversation(PetTalk.Of(pet), pet.alias.ToString(), null);

    /// <summary>Starts a resident's next talk; with `greets` he greets the player first. The first talk of the day increases the
    /// friendship.</summary>
    public void startConversation(NPCInteraction npcinteraction, object? storedData, bool greets = false)
    {
        var name = npcinteraction.Entity.Name;
        if (NPCDataLibrary.getCharacter(name) is not { } resident || npcinteraction.ConversationList.Count == 0)
        {
            Log.Warn($"{name} has nothing to say");
            return;
        }
        if (resident.alias == NPCAlias.Tio && Opening.IsBeforeCoffee)
        {
            startConversation("…", name);
            return;
        }
        resident.friendshipStatus = Math.Max(1, resident.friendshipStatus);
        var talk = WhatToSay(npcinteraction, resident, greets);
        if (!isInSpecialScene() && !resident.hasTalkedToday)
        {
            resident.hasTalkedToday = true;
            Skill.PractiseTalking();
            Friendship.Grow(resident, 1);
            if (Friendship.WaitsForWedding(resident) && !SceneDialogueManager.Mourns(resident))
                talk = talk.With(TextLibrary.showText(Turns.Next("tX_increaseRelationship_canOnlyLevelAfterMarriage")));
        }
        startConversation(talk, name, storedData);
    }

    /// <summary>An introduction, the town's news, or the next of his everyday talks.</summary>
    private Talk WhatToSay(NPCInteraction interaction, NPCData resident, bool greets)
    {
        var isStranger = !HeardTalks.HasTalked(resident);
        // A resident who has thanked the player for a letter today introduces himself tomorrow
        if (isStranger && resident is { hasReceivedGift: true, hasTalkedToday: true }) return Talk.Of([Turns.Next(resident.greetings.again)]);
        // A woman who has found the player out has no other subject all day, and one who has waited for him begins with that
        if (CheatingFoundOut.HurtsStill(resident.alias) || Dates.WasStoodUp(resident)) return Talk.Of([Greeting.Of(resident)]);
        var isGreeted = greets && !isStranger && Greeting.Suits(resident);
        var mayTellNews = !isInSpecialScene() && !(isGreeted && Greeting.HasOwnNews(resident));
        if (mayTellNews && TownNews.ToTell(resident) is { } news) return Talk.Of([news]);
        var talk = interaction.NextTalk();
        if (isGreeted) talk = talk.After(Greeting.Of(resident, asks: false));
        if (isStranger) Greeting.CountIntroduction(resident);
        // What he can say next depends on what he has just said
        if (talk.IsOfTheirLife) SceneDialogueManager.generateNPCDialogueForTheScene();
        else if (talk.Key.Length > 0) SceneDialogueManager.GiveTalks(interaction, resident);
        return talk;
    }

    public void startConversation(IReadOnlyList<string> ConversationList, IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList, string defaultName, object? storedData) =>
        OpenTalk(popupName.conversation, ConversationList, CharacterList, ExpressionList, defaultName, storedData);

    public void startConversationWifeRewards(IReadOnlyList<string> ConversationList, IReadOnlyList<string>? CharacterList,
        IReadOnlyList<string>? ExpressionList, string defaultName, object? storedData) =>
        OpenTalk(popupName.conversation_wifeBusiness, ConversationList, CharacterList, ExpressionList, defaultName, storedData);

    /// <summary>Starts a talk that belongs to one moment of a story. With `sendToPacket` it is returned instead; otherwise the result is
    /// null.</summary>
    public static ConversationPacket? StartExtraDialogue(string sceneName, string assetName, object? passedData, bool sendToPacket = false)
    {
        var dialogue = ExtraDialogueLibrary.instance.Find(sceneName, assetName);
        // Even when the talk is missing, what follows it has to happen
        if (dialogue == null) Log.Warn($"extras/{sceneName}: there is no talk \"{assetName}\"");
        Dialogue[] lines = [.. dialogue?.NPCDialogue.SelectMany(talk => talk.dialogueScript) ?? []];
        var speaker = dialogue is { character: not NPCAlias.none } ? dialogue.character.ToString() : dialogue?.otherCharacter ?? "";
        if (!sendToPacket)
        {
            instance?.startConversation(Talk.Of(lines), speaker, passedData);
            return null;
        }
        var packet = ConversationPacket.Of(lines, passedData);
        packet.CharName = speaker;
        return packet;
    }

    /// <summary>Plays a cutscene. If it belongs to another place, the player is taken there when it already counts as seen; otherwise
    /// nothing happens, since it will become due again.</summary>
    public void instantiateCutscene(string name)
    {
        var cutscene = CutsceneLibrary.GetCustsceneFromList(name);
        if (cutscene == null || cutscene.scene == sceneName.any || $"{cutscene.scene}" == GetSceneName())
            CutsceneManager.instance?.instantiateCutscene(name);
        else if (cutscene.cutsceneFor != cutsceneTitleEnum.undefined && GameData.HasSeen(cutscene.cutsceneFor)) PlayThere(cutscene);
        else Log.Info($"{name} waits for another time");
    }

    private void OpenTalk(popupName popup, IReadOnlyList<string> texts, IReadOnlyList<string>? speakers, IReadOnlyList<string>? expressions,
        string defaultName, object? storedData)
    {
        InstantiatePopup(popup, storedData);
        if (PopUpObject is DialogueSystem talk) talk.StartConversation(texts, speakers, expressions, defaultName);
    }
}
