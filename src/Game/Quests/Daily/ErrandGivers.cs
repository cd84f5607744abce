/*
 * Clears out expired daily errands and then asks for one of each missing kind, passing the kind
 * and a randomly drawn resident to QuestManager.
 */
namespace CoreGame;

/// New errands take the place of old ones.
internal static class ErrandGivers
{
    private static readonly NPCAlias[] errandGivers =
    [
        NPCAlias.Nabila, NPCAlias.Isma, NPCAlias.Sarah, NPCAlias.Windy, NPCAlias.Tio, NPCAlias.KakekSen, NPCAlias.BuTuti, NPCAlias.DrDimas,
        NPCAlias.BangTigor, NPCAlias.MpokLela, NPCAlias.KakSeno, NPCAlias.Arpat, NPCAlias.Alex, NPCAlias.TehImas, NPCAlias.Nopandi,
        NPCAlias.PakTatang, NPCAlias.UstadzDidi, NPCAlias.Lina, NPCAlias.Rara, NPCAlias.Shelli, NPCAlias.Citra, NPCAlias.Jessica,
        NPCAlias.Tasya, NPCAlias.PakSoleh, NPCAlias.BuNoer,
    ];

    /// There is at most one errand of each kind, and each comes from somebody else.
    public static void RenewDailyQuests()
    {
        // Expired offers go first, so that their kinds and their residents are free again below.
        QuestManager.AvailableDailyQuest.RemoveAll(quest => quest.inactivityDurationCount < 1);
        var errands = QuestManager.AvailableDailyQuest.Concat(QuestManager.takenDailyQuest).ToList();
        // Residents with an errand on offer or already taken are left out.
        var givers = errandGivers.Except(errands.Select(quest => (NPCAlias)quest.owner)).ToList();
        Ask(QuestCategory.Fishing);
        Ask(QuestCategory.GatherItem);
        Ask(QuestCategory.JobBoard);

        void Ask(QuestCategory category)
        {
            if (errands.Exists(quest => quest.category == category)) return;
            var giver = givers[App.Random.Next(givers.Count)];
            // The errands list was copied before the new requests, so only this removal keeps one
            // resident from being drawn twice in the same round.
            givers.Remove(giver);
            QuestManager.startNewDailyQuest(category, giver);
        }
    }
}
