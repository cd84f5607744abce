/*
 * Answers from GameData whether a named stage of a long quest applies now, and marks quests whose
 * news has moved to another stage. IsIn only reads, while WriteNews stores the new stage in the
 * quest.
 */
using static CoreGame.Chain;
using static CoreGame.cutsceneTitleEnum;

namespace CoreGame;

/// <summary>How far the player has come with a quest that takes weeks; assets/quests names these stages.</summary>
public static class QuestStages
{
    private const int LetterWritten = 2;

    private static bool NeedsEvidence => GameData.LAWYER_QUEST_COMPLETE[0] == 1 && !Holds(ItemEnum.BarangBukti);

    /// <summary>
    /// Stages can overlap: while evidence is needed, 2 hearts with Joko fit both newspaperWalks and
    /// newspaperWaits, so the order of asking matters. An unknown name gives false.
    /// </summary>
    public static bool IsIn(string stage) => stage switch
    {
        "hisDegree" => GameData.GRADUATION_COMPLETE[0] == 0,
        "newspaperWalks" => NeedsEvidence && HeartsOf(NPCAlias.Joko) < 3,
        "newspaperWaits" => NeedsEvidence && HeartsOf(NPCAlias.Joko) < 5,
        "treeRustles" => NeedsEvidence && !Seen(JokoHeartEvent5),
        "evidence" => GameData.LAWYER_QUEST_COMPLETE[0] < LetterWritten && Holds(ItemEnum.BarangBukti),
        "herDegree" => GameData.LAWYER_QUEST_COMPLETE[0] == LetterWritten && GameData.GRADUATION_COMPLETE[1] == 0,
        "bloodhound" => GameData.LAWYER_QUEST_COMPLETE is [LetterWritten, < LetterWritten] && GameData.GRADUATION_COMPLETE[1] == 1,
        "bothLetters" => GameData.LAWYER_QUEST_COMPLETE is [LetterWritten, LetterWritten],
        _ => false,
    };

    /// <summary>The next message counts as unread.</summary>
    public static void WriteNews()
    {
        foreach (var quest in QuestManager.takenCommonQuest)
        {
            if (quest.News is not { } news || news.Stage == quest.stage) continue;
            // Storing the stage first makes the next call skip this quest until its news changes
            // again, so one message is marked unread only once.
            quest.stage = news.Stage;
            UnreadQuests.Add(quest);
        }
    }
}
