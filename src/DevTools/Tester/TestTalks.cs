/*
 * Flattens two dialogue libraries into one list of named records, from which the tester takes its
 * choices and later looks a talk up again. The list is rebuilt at each use, so names and lookups
 * follow whatever the libraries hold at that moment.
 */
namespace CoreGame;

/// <summary>Every single talk by a name: "Nabila/MorningShow" from the conversations, "hints/hint01" from the extra lines.</summary>
public static class TestTalks
{
    public static IEnumerable<string> Names => All.Select(talk => talk.Name);

    public static ConversationPacket? Find(string name)
    {
        // An unknown name yields a default tuple whose Lines are null, so this one pattern turns
        // away both a missing talk and a talk without lines.
        if (All.FirstOrDefault(talk => talk.Name == name).Record is not { Lines: not null } found) return null;
        var packet = ConversationPacket.Of(found.Lines, null);
        packet.CharName = found.Speaker;
        return packet;
    }

    private static IEnumerable<(string Name, (string Name, string Speaker, Dialogue[] Lines) Record)> All =>
        Residents.Concat(Extras).Named(talk => talk.Name);

    private static IEnumerable<(string Name, string Speaker, Dialogue[] Lines)> Residents =>
        from file in ConversationLibrary.instance.ReferenceConversationList
        from talk in file.characterDialogues
        select ($"{file.name}/{talk.Name}", $"{file.dialogueFor}", talk.dialogueScript);

    /// <summary>
    /// The speaker is the resident's alias, or the file's otherCharacter when that alias is none.
    /// </summary>
    private static IEnumerable<(string Name, string Speaker, Dialogue[] Lines)> Extras =>
        from file in ExtraDialogueLibrary.instance.ListExtraDialogue
        let speaker = file.Dialogue.character == NPCAlias.none ? file.Dialogue.otherCharacter : $"{file.Dialogue.character}"
        from talk in file.Dialogue.NPCDialogue
        select ($"{file.Folder}/{file.Name}", speaker, talk.dialogueScript);
}
