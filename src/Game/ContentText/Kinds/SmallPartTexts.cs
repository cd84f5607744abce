/*
 * Builds the resource groups for spoken texts, each joining a way to write its records with a way
 * to match the entries sent back. ResourceGroup.Of first finds the record by key: a hint number, a
 * folder or a scene. Below that, people and extras are found by name, while talks and their lines
 * are paired by position. The changed lines end up in Corrections.
 */
namespace CoreGame;

/// <summary>The groups of the resource texts that are spoken: extra lines, people who pass through, and the elder's hints.</summary>
internal static class SmallPartTexts
{
    private sealed record JsonTutorial(string? AssetName, JsonDialoge?[]? characterDialogues);
    /// <summary>
    /// Serves both extra groups, which differ only in what stands for a person: a plain list of
    /// talks, or the fuller entry with requests.
    /// </summary>
    private sealed record JsonExtraDialogeT1<TEntry>(string? SceneName, TEntry?[]? extraNPCDialogue) where TEntry : class;
    private sealed record JsonExtraDialogeT2(string? AssetName, JsonExtraDialogeT3?[]? NPCDialogue);
    private sealed record JsonExtraDialogeT3(JsonDialoge?[]? dialogueScript);

    /// <summary>The last four lists belong to the format, but are never filled or read.</summary>
    private sealed record JsonExtraDialogeT2NPC(
        string? AssetName, JsonExtraDialogeT3?[]? NPCDialogue, JsonExtraDialogeT3?[]? requestDialogue,
        JsonExtraDialogeT3?[]? AfterRequestDialogue, JsonDialoge?[]? requestDoneDialogue, JsonDialoge?[]? questRequirementRejectedDialogue,
        JsonExtraDialogeT3?[]? NPCDialogueCondition = null, JsonExtraDialogeT3?[]? NPCDialogueEvent = null,
        JsonExtraDialogeT3?[]? giveItemNPCDialogue = null, JsonExtraDialogeT3?[]? itemGivenNPCDialogue = null);

    /// <summary>
    /// The key comes from the place in the list, counted from one with two digits: index 0 gives
    /// hint01, index 9 gives hint10. Inserting a hint therefore shifts the keys of those after it.
    /// </summary>
    public static ResourceGroup Hints => ResourceGroup.Of("tutorialDialogue", ConversationLibrary.instance.tutorialConversationList.Index(),
        hint => new JsonTutorial($"hint{hint.Index + 1:00}", JsonDialoge.AllOf(hint.Item.characterDialogues)),
        entry => entry.AssetName,
        (hint, entry, corrections) =>
            corrections.Lines(hint.Item.characterDialogues, entry.characterDialogues.AtLeast(hint.Item.characterDialogues.Length)));

    /// <summary>
    /// One entry stands for a folder and holds the extras in it, so a name needs to be distinct
    /// only within its folder.
    /// </summary>
    public static ResourceGroup ExtraDialogues => ResourceGroup.Of("ExtraDialogues",
        ExtraDialogueLibrary.instance.ListExtraDialogue.GroupBy(extra => extra.Folder),
        scene => new JsonExtraDialogeT1<JsonExtraDialogeT2>(scene.Key,
            [.. scene.Select(extra => new JsonExtraDialogeT2(extra.Name, EntriesOf(extra.Dialogue.NPCDialogue)))]),
        entry => entry.SceneName,
        (scene, entry, corrections) =>
        {
            foreach (var (extra, sent) in scene.Matched(entry.extraNPCDialogue, (extra, sent) => sent.AssetName == extra.Name))
            {
                var talks = extra.Dialogue.NPCDialogue;
                // AtLeast receives the game's own number of talks, and below that its number of
                // lines, since position is all that ties them to the entry.
                foreach (var (talk, lines) in talks.ByPosition(sent.NPCDialogue.AtLeast(talks.Length)))
                    corrections.Lines(talk.dialogueScript, lines.dialogueScript.AtLeast(talk.dialogueScript.Length));
            }
        });

    /// <summary>
    /// Records are pairs of a scene and its people; the scene key finds the entry, and then the
    /// name finds the person.
    /// </summary>
    public static ResourceGroup ExtraNPCs => ResourceGroup.Of("extraNPC", ResourceLibrary.instance.ListExtraNPC,
        scene => new JsonExtraDialogeT1<JsonExtraDialogeT2NPC>(scene.Key, [.. People(scene.Value).Select(EntryOf)]),
        entry => entry.SceneName,
        (scene, entry, corrections) =>
        {
            foreach (var (who, sent) in People(scene.Value).Matched(entry.extraNPCDialogue, (who, sent) => sent.AssetName == who.Name))
                Match(who.Record, sent, corrections);
        });

    /// <summary>
    /// Writing and matching both take names from here. A change to the naming thus affects both
    /// sides, and entries written under the former names would no longer be found.
    /// </summary>
    private static IEnumerable<(string Name, extraNPC Record)> People(extraNPC[] people) => people.Named(person => person.name);

    private static JsonExtraDialogeT2NPC EntryOf((string Name, extraNPC Record) who) => new(
        who.Name, EntriesOf(who.Record.NPCDialogue), EntriesOf(who.Record.requestDialogue), EntriesOf(who.Record.AfterRequestDialogue),
        JsonDialoge.AllOf(who.Record.requestDoneDialogue), JsonDialoge.AllOf(who.Record.questRequirementRejectedDialogue));

    private static JsonExtraDialogeT3[] EntriesOf(extraNPCDialogue[] talks) =>
        [.. talks.Select(talk => new JsonExtraDialogeT3(JsonDialoge.AllOf(talk.dialogueScript)))];

    /// <summary>
    /// A list missing from the entry counts as empty, and no length is asked for as with the hints.
    /// The three kinds of talks share the local Talks; the last two lists are plain lines without
    /// talks around them.
    /// </summary>
    private static void Match(extraNPC person, JsonExtraDialogeT2NPC sent, Corrections corrections)
    {
        Talks(person.NPCDialogue, sent.NPCDialogue);
        Talks(person.requestDialogue, sent.requestDialogue);
        Talks(person.AfterRequestDialogue, sent.AfterRequestDialogue);
        corrections.Lines(person.requestDoneDialogue, sent.requestDoneDialogue ?? []);
        corrections.Lines(person.questRequirementRejectedDialogue, sent.questRequirementRejectedDialogue ?? []);

        void Talks(extraNPCDialogue[] talks, JsonExtraDialogeT3?[]? entries)
        {
            foreach (var (talk, lines) in talks.ByPosition(entries ?? [])) corrections.Lines(talk.dialogueScript, lines.dialogueScript);
        }
    }
}
