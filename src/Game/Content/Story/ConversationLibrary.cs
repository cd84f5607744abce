/*
 * Reads the conversation files and the hint files into two arrays, which are replaced as a whole
 * on every load. Each conversation file becomes one conversation tied to a resident, and each of
 * its talks becomes a bundle of lines with the conditions under which it fits. The second-date
 * lookup searches the loaded conversations and takes the first talk that matches, so it finds
 * nothing until loading has filled the array.
 */
namespace CoreGame;

/// <summary>What the residents talk about, and the elder's hints.</summary>
public sealed class ConversationLibrary : ContentLibrary
{
    public static ConversationLibrary instance { get; } = new();

    public CharacterConversation[] ReferenceConversationList { get; private set; } = [];
    public kakekSenTutorial[] tutorialConversationList { get; private set; } = [];

    /// <summary>What a resident says about a second date; null for all other subjects.</summary>
    public DialogueBundle? getSecondDateConversation(
        int npcAlias, DialogueBundle.specialConditionOption specialCondition, string questOwner) =>
        npcAlias == -1 || specialCondition is not (DialogueBundle.specialConditionOption.SecondDateQuestStart
            or DialogueBundle.specialConditionOption.SecondDateQuestDone or DialogueBundle.specialConditionOption.SecondDateAccept
            or DialogueBundle.specialConditionOption.SecondDateReject)
            ? null
            : ReferenceConversationList
                .Where(conversation => (int)conversation.dialogueFor == npcAlias)
                .SelectMany(conversation => conversation.characterDialogues)
                .FirstOrDefault(talk => talk.otherCondition == specialCondition && talk.questSecondDateOwner.ToString() == questOwner);

    protected override void Load()
    {
        // The slash in the test keeps the exclusion to that exact file name: "carpets.json" would
        // still be read. OfType drops the files for which reading gave null, so the array has no
        // gaps.
        ReferenceConversationList =
        [
            .. Assets.List("conversations", "*.json").Where(file => !file.EndsWith("/pets.json", StringComparison.Ordinal))
                .Select(file => ContentFile.ReadOne(file, record => Conversation(Path.GetFileNameWithoutExtension(file), record)))
                .OfType<CharacterConversation>(),
        ];
        // Flattens the hints: one with three talks gives three entries. Only the lines are taken
        // over, not the conditions of a talk.
        tutorialConversationList =
        [
            .. ExtraDialogueLibrary.ReadFolder("extras/hints").SelectMany(hint => hint.Dialogue.NPCDialogue)
                .Select(talk => new kakekSenTutorial { characterDialogues = talk.dialogueScript }),
        ];
    }

    private static CharacterConversation Conversation(string name, ContentRecord record)
    {
        // These fields may stand in the same file but play no part in the conversation built here.
        record.Skip("lines", "greetings", "hearts", "news");
        return new()
        {
            name = name,
            dialogueFor = record.One("resident", NPCAlias.none),
            characterDialogues = [.. record.Records("talks").Select(Talk)],
        };
    }

    internal static DialogueBundle Talk(ContentRecord record)
    {
        record.Needs("say");
        var talk = new DialogueBundle
        {
            Name = record.Text("name"),
            heart = heartOption.any,
            dialogueScript = record.Lines("say"),
        };
        // Fills the talk created above through the closure; the returned record is not used.
        record.Inner("when", when =>
        {
            talk.location = when.One("place", sceneName.any);
            // Zero hearts is a condition of its own, so a missing field must leave the default of
            // any heart. A number out of range, such as 7, is stored as well and then reported.
            if (when.Has("heart")) talk.heart = (heartOption)when.Number("heart");
            if (when.Number("heart") is < 0 or > (int)heartOption.five) when.Complain("heart", "there are 0 to 5 hearts");
            talk.TimeOfDay = when.One("time", dayPart.any);
            talk.Day = when.One("day", DayOption.Any);
            talk.NPCCondition = when.One<DialogueBundle.NPCOption>("npc");
            talk.otherCondition = when.One<DialogueBundle.specialConditionOption>("other");
            talk.questSecondDateOwner = when.One("owner", NPCAlias.none);
            if (when.Has("if")) talk.If = when.One<Condition>("if");
            talk.IsToldOnce = when.Flag("once");
            return when;
        });
        return talk;
    }
}
