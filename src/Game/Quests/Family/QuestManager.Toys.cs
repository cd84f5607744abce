/*
 * Offers a gathering quest for each toy, with the toy's plan as its reward, and notes in
 * CHILD_ABILITY when one is completed. The toys table drives it all: the position of a row is the
 * index into CHILD_ABILITY, and its Id leads from a quest back to the row.
 */
namespace CoreGame;

/// Three neighbours have plans for toys that teach a big child something.
public static partial class QuestManager
{
    private const int DifferentThings = 5;

    /// In the order of GameData.CHILD_ABILITY.
    private static readonly (string Id, NPCAlias Owner, Randomizer.ProbItem<int>[] Things, int Pieces, ItemEnum Plan, string Texts)[] toys =
    [
        ("ChildAbilityToy_TreasureChest", NPCAlias.PakTatang, itemData.itemQuestProb, 2, ItemEnum.RancanganHarta, "treasureBox"),
        ("ChildAbilityToy_Fishing", NPCAlias.Tio, itemData.fishProbQuestNoRare, 3, ItemEnum.RancanganPancing, "fishingToy"),
        ("ChildAbilityToy_Gardening", NPCAlias.BuNoer, itemData.vegetableProbNgidam, 5, ItemEnum.RancanganKebun, "gardeningToy"),
    ];

    /// Offers the plans that the player does not have yet.
    public static void checkChildAbilityToysQuests()
    {
        for (var toy = 0; toy < toys.Length; toy++)
        {
            var (id, owner, things, pieces, plan, _) = toys[toy];
            // Skips a toy that is already earned or whose quest is open, so repeated calls add no
            // duplicates.
            if (GameData.CHILD_ABILITY[toy] > 0 || AvailableAbilityToyQuest.Concat(takenAbilityToyQuest).Any(quest => quest.id == id))
                continue;
            // Rows may name the same item twice; without Distinct it could be asked for twice. A
            // table with fewer than five different items gives a shorter list.
            var wanted = things.Select(row => itemLibrary.instance.ReferenceItemList[row.objValue]).Distinct().ToArray();
            App.Random.Shuffle(wanted);
            var quest = new Quest { managerType = QuestManagerType.childAbilityQuest, id = id };
            quest.InitiateQuest((int)owner, QuestType.SpecialQuest, QuestCategory.GatherItem,
                wanted.Take(DifferentThings).Select(item => new QuestRequirement(item, pieces, false)), [new(0, (int)plan, 0)]);
            AvailableAbilityToyQuest.Add(quest);
        }
    }

    /// The toy can be built now.
    public static void checkChildAbilityToyQuestEndActions(Quest quest)
    {
        // Raises 0 to 1 but keeps a higher value, so 2 stays 2. For other quests ToyOf gives -1
        // and nothing changes.
        if (ToyOf(quest) is >= 0 and var toy) GameData.CHILD_ABILITY[toy] = Math.Max(1, GameData.CHILD_ABILITY[toy]);
    }

    private static int ToyOf(Quest quest) => Array.FindIndex(toys, toy => toy.Id == quest.id);

    internal static QuestTexts ToyTexts(Quest quest)
    {
        // A quest that matches no toy gets an empty set of texts, which also keeps -1 from being
        // used as an index.
        if (ToyOf(quest) is not (>= 0 and var toy)) return new();
        var texts = toys[toy].Texts;
        return new()
        {
            SMStitle = TextLibrary.showText($"tX_ChildAbilityQuest_{texts}_SMStitle"),
            SMSdescription = TextLibrary.showText($"tX_ChildAbilityQuest_{texts}_SMSdescription"),
            QuestStartConversation = TextLibrary.showText($"tX_ChildAbilityQuest_{texts}_StartConversation"),
            QuestMidConversation = TextLibrary.showText($"tX_ChildAbilityQuest_{texts}_MidConversation"),
            QuestEndConversation = TextLibrary.showText($"tX_ChildAbilityQuest_{texts}_EndConversation"),
        };
    }
}
