/*
 * Picks the closing words for a finished quest by its type and returns them as a Talk, taken from
 * a stored conversation or built by Line from a single text.
 */
namespace CoreGame;

/// <summary>What is said when a quest is done.</summary>
internal static class QuestEnding
{
    /// <summary>
    /// The first match wins. A story step tries Plan.Ending, which must be exactly folder/name and
    /// be found; with "a/b/c" or an unknown name it falls through to finishDialogue, and without
    /// that to the general line, which also serves null.
    /// </summary>
    public static Talk LastWords(object? quest) => quest switch
    {
        Quest errand => Line(errand.Texts.QuestEndConversation, ((NPCAlias)errand.owner).ToString()),
        ChildGrowthQuest => Line(
            TextLibrary.showText(Turns.Next("tX_childGrowthEndQuest_huntItem"), NPCDataLibrary.lovecall(), GameData.BABY_NAME),
            nameof(portraitOption.Wife)),
        ChildSchoolQuest =>
            Line(TextLibrary.showText(Turns.Next("tX_childQuestComplete")), nameof(portraitOption.PlayerChild), expressionOption.Normal),
        SecondDateQuest wish => Talk.Of(ConversationLibrary.instance.getSecondDateConversation(
            wish.owner, DialogueBundle.specialConditionOption.SecondDateQuestDone, wish.linkName)?.dialogueScript ?? []),
        StoryQuest { Plan.Ending: { Length: > 0 } ending } when ending.Split('/') is [var folder, var name]
            && ExtraDialogueLibrary.instance.Find(folder, name) is { } talk
                => Talk.Of([.. talk.NPCDialogue.SelectMany(part => part.dialogueScript)]),
        StoryQuest { finishDialogue: { Length: > 0 } words } step => Line(words, step.Speaker),
        _ => Line(TextLibrary.showText("tX_questDone"), nameof(portraitOption.Anonim)),
    };

    private static Talk Line(string text, string speaker, expressionOption expression = expressionOption.Happy) =>
        new([text], [speaker], [expression.ToString()]);
}
