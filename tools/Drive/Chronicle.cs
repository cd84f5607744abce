/*
 * Turns the static state of the game into short texts and tells which of them are new. Look
 * gathers the facts afresh and keeps those that the known set accepts, since Add returns false for
 * a repeat. The text is the identity of a fact: one that stops being true stays known and is not
 * told again if it returns.
 */
using CoreGame;

namespace Tirovan.Tools;

/// <summary>Remembers what a life has brought so far, so that each look tells what is new.
/// Things in rubbish heaps and shops do not count.</summary>
public sealed class Chronicle
{
    private readonly HashSet<string> known = [];

    /// <summary>The facts that were not true at any earlier look.</summary>
    public string[] Look() => [.. Facts().Where(known.Add)];

    private static IEnumerable<string> Facts()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList)
        {
            if (resident.friendshipStatus > 0) yield return $"met {resident.alias}";
            // Yields every heart up to the level, so a jump from 1 to 3 between two looks still
            // tells of heart 2.
            for (var heart = 1; heart <= resident.relationshipLevel; heart++) yield return $"heart {heart} of {resident.alias}";
        }
        foreach (var (title, seen) in GameData.EVENT_COMPLETED.Index())
            if (seen > 0) yield return $"story {(cutsceneTitleEnum)title}";
        foreach (var (tool, owned) in GameData.ABILITIES_DATA.Index())
            if (owned > 0) yield return $"tool {(AbilityId)tool}";
        foreach (var (clothes, owned) in GameData.OWNED_COSTUME.Index())
            if (owned > 0) yield return $"clothes {(costume)clothes}";
        foreach (var step in QuestManager.takenGuidanceQuest) yield return $"step {step.questType}";
        foreach (var quest in QuestManager.takenCommonQuest) yield return $"quest {quest.questType}";
        foreach (var errand in QuestManager.AvailableDailyQuest) yield return $"errand of {(NPCAlias)errand.owner}: {errand.category}";
        if (plantLibrary.instance.plantSlotList.Exists(place => place.plantID >= 0)) yield return "a plant";
        // The debts add up: with weekly debts of 10, 20 and 30, a total of 35 paid covers 10 and
        // 30 but not 60, and yields calls 1 and 2.
        for (var week = 1; week <= GameData.weeklyDebt.Length; week++)
            if (gameBase.GetTotalDebtPaid() >= GameData.weeklyDebt.Take(week).Sum()) yield return $"call {week} from home";
        foreach (var caller in GameData.HEARD_TALKS.Where(talk => talk.StartsWith("mornings/", StringComparison.Ordinal))) yield return caller;
    }
}
