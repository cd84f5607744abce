/*
 * Writes the residents' talks with the conditions under which they come up, and takes back the
 * spoken lines. CreateJson turns each resident's talks into one entry through EntryOf. Match finds
 * the entry again through Fits, walks its talks by position and passes their scripts to
 * Corrections.
 */
namespace CoreGame;

/// <summary>The residents' talks. Talks and lines are matched by their position; the conditions are only there for the translator to
/// read.</summary>
internal sealed class JsonConversation() : ContentCache(ContentKind.Conversations)
{
    private sealed record JsonConversationTier1(string? AssetName, NPCAlias dialogueFor, JsonConversationTier2?[]? characterDialogues);

    private sealed record JsonConversationTier2(
        string? Name, sceneName location, heartOption heart, dayPart TimeOfDay, DayOption Day, DialogueBundle.NPCOption NPCCondition,
        DialogueBundle.specialConditionOption otherCondition, JsonActedLine?[]? dialogueScript);

    private static CharacterConversation[] Conversations => ConversationLibrary.instance.ReferenceConversationList;

    public override byte[] CreateJson() => ContentJson.Write(Conversations.Select(talks =>
        new JsonConversationTier1(talks.name, talks.dialogueFor, [.. talks.characterDialogues.Select(EntryOf)])));

    protected override void Match(byte[] json, Corrections corrections)
    {
        // Name and location of a talk are not compared, so the talks of an entry must stay in the
        // game's order for their lines to reach the right script.
        foreach (var (talks, entry) in Conversations.Matched(ContentJson.Read<JsonConversationTier1>(json), Fits))
        foreach (var (talk, sent) in talks.characterDialogues.ByPosition(entry.characterDialogues))
            corrections.Lines(talk.dialogueScript, sent.dialogueScript);
    }

    /// <summary>
    /// Both the resident and the asset name must agree, so an entry with the right name but another
    /// dialogueFor is passed over.
    /// </summary>
    private static bool Fits(CharacterConversation talks, JsonConversationTier1 entry) =>
        entry.dialogueFor == talks.dialogueFor && entry.AssetName == talks.name;

    private static JsonConversationTier2 EntryOf(DialogueBundle talk) => new(
        talk.Name, talk.location, talk.heart, talk.TimeOfDay, talk.Day, talk.NPCCondition, talk.otherCondition,
        JsonActedLine.AllOf(talk.dialogueScript));
}
