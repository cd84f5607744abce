/*
 * Runs a resident's next talk and the talks kept for moments of a story; unless a packet is asked
 * for, both end in startConversation with a Talk. A resident's talk is drawn first, then the gains
 * of the day are applied, and the popup opens last, so that a line about a blocked friendship can
 * still be joined to the talk. The gains depend on the resident's own hasTalkedToday, while the
 * skill point is also held back by commGainToday, one counter shared by all residents.
 */
namespace CoreGame;

/// The residents' own talks, and what the player gains by them.
public sealed partial class gameBase
{
    public void startConversation(Talk talk, string defaultName, object? storedData) =>
        startConversation(talk.Texts, talk.Speakers, talk.Expressions, defaultName, storedData);

    /// A resident's next talk. The first of the day brings both closer.
    public void startConversation(NPCInteraction npcinteraction, object? storedData)
    {
        var name = npcinteraction.Entity.Name;
        if (NPCDataLibrary.getCharacter(name) is not { } resident || npcinteraction.ConversationList.Count == 0)
        {
            Log.Warn($"{name} has nothing to say");
            return;
        }
        resident.friendshipStatus = Math.Max(1, resident.friendshipStatus);
        // Read before the talk is drawn, so it tells how things stood before this meeting.
        var isStranger = !HeardTalks.HasTalked(resident);
        var talk = npcinteraction.NextTalk();
        // Nobody introduces himself twice
        if (isStranger && talk.Key.Length > 0) SceneDialogueManager.GiveTalks(npcinteraction, resident);
        // The flag is set with the gains, so later talks that day bring only their lines. A
        // special scene leaves it untouched, and the gains stay open for an ordinary talk.
        if (!isInSpecialScene() && !resident.hasTalkedToday)
        {
            resident.hasTalkedToday = true;
            LearnToTalk();
            Friendship.Grow(resident, 1);
            if (Friendship.WaitsForWedding(resident))
                talk = talk.With(TextLibrary.showText("tX_increaseRelationship_canOnlyLevelAfterMarriage"));
        }
        startConversation(talk, name, storedData);
    }

    /// Lines kept for one moment of a story. Without `sendToPacket` they are said at once.
    public static ConversationPacket? StartExtraDialogue(string sceneName, string assetName, object? passedData, bool sendToPacket = false)
    {
        var dialogue = ExtraDialogueLibrary.instance.Find(sceneName, assetName);
        // What follows the lines must not be lost with them
        if (dialogue == null) Log.Warn($"extras/{sceneName}: there is no talk \"{assetName}\"");
        // A missing talk gives no lines and an empty speaker, yet passedData still travels on with
        // the conversation or the packet.
        Dialogue[] lines = [.. dialogue?.NPCDialogue.SelectMany(talk => talk.dialogueScript) ?? []];
        var speaker = dialogue is { character: not NPCAlias.none } ? dialogue.character.ToString() : dialogue?.otherCharacter ?? "";
        if (!sendToPacket)
        {
            instance?.startConversation(Talk.Of(lines), speaker, passedData);
            return null;
        }
        var packet = new ConversationPacket { newSceneDialogues = lines, CharName = speaker };
        packet.initializePopup(popupName.conversation, passedData);
        return packet;
    }

    private static void LearnToTalk()
    {
        if (GameData.commGainToday >= GameData.skillGainLimit)
        {
            effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_cantGainComm"));
            return;
        }
        // The last threshold itself still counts, so points stop one above it: if it were 100, 100
        // would become 101 and 101 would stay. The day's counter then stays too, but the
        // experience below is still reviewed.
        if (GameData.COMMUNICATION_SKILL_XP <= GameData.xpRequired[^1])
        {
            GameData.COMMUNICATION_SKILL_XP++;
            GameData.commGainToday++;
            effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_comm")} +1");
        }
        DataLoader.ReviewExperience(0.25f);
    }
}
