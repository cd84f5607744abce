/*
 * Turns each row of All into a gathering quest that carries a building plan, and keeps in
 * GameData.CHILD_ABILITY whether the toy can be built. Offer adds the quests, GoOnWhenDone raises
 * the entry when one is finished, and TextsOf looks up its words. A row's position is also its
 * index in CHILD_ABILITY, so rows must not be reordered on their own; the id leads from a quest
 * back to its row.
 */
using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>Three neighbours have plans for toys that teach a big child something.</summary>
internal static class ToyPlans
{
    private const int DifferentThings = 5;

    /// <summary>In the order of GameData.CHILD_ABILITY.</summary>
    public static readonly (string Id, NPCAlias Owner, Func<ProbItem[]> Things, int Pieces, ItemEnum Plan, string Texts)[] All =
    [
        ("ChildAbilityToy_TreasureChest", NPCAlias.PakTatang, () => Findable.Things, 2, ItemEnum.RancanganHarta, "treasureBox"),
        ("ChildAbilityToy_Fishing", NPCAlias.Tio, () => Findable.FishForToys, 3, ItemEnum.RancanganPancing, "fishingToy"),
        ("ChildAbilityToy_Gardening", NPCAlias.BuNoer, () => itemData.vegetableProbNgidam, 5, ItemEnum.RancanganKebun, "gardeningToy"),
    ];

    /// <summary>Offers the plans that the player does not have yet.</summary>
    public static void Offer()
    {
        for (var toy = 0; toy < All.Length; toy++)
        {
            var (id, owner, things, pieces, plan, _) = All[toy];
            var open = QuestManager.AvailableAbilityToyQuest.Concat(QuestManager.takenAbilityToyQuest);
            // Skips a toy whose entry is above zero or whose id is already among the available or
            // taken quests, so calling Offer again adds no second copy.
            if (GameData.CHILD_ABILITY[toy] > 0 || open.Any(quest => quest.id == id)) continue;
            var quest = new Quest { managerType = QuestManagerType.childAbilityQuest, id = id };
            // The table is fetched only now, so Findable filters it by the player's present luck.
            // The pieces apply to each drawn thing: fishing asks for 3 of each of up to five fish,
            // 15 in all.
            quest.InitiateQuest((int)owner, QuestType.SpecialQuest, QuestCategory.GatherItem,
                DrawDifferent(things()).Select(item => new QuestRequirement(item, pieces, false)), [new(0, (int)plan, 0)]);
            QuestManager.AvailableAbilityToyQuest.Add(quest);
        }
    }

    /// <summary>The player has got the plan of a toy, so it can be built now.</summary>
    public static void GoOnWhenDone(Quest quest)
    {
        // A quest that is not in the table gives -1 and changes nothing. Math.Max turns 0 into 1
        // but leaves a toy that already stands at 2 as it is.
        if (ToyOf(quest) is >= 0 and var toy) GameData.CHILD_ABILITY[toy] = Math.Max(1, GameData.CHILD_ABILITY[toy]);
    }

    /// <summary>Things that the player has the luck to find; rarer ones only when there are too few of those.</summary>
    private static List<InventoryItemBase> DrawDifferent(ProbItem[] things)
    {
        var drawn = new List<InventoryItemBase>();
        while (drawn.Count < DifferentThings && things.Length > 0)
        {
            var item = itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, things, ignoreRarity: true, ignoreLevel: false);
            drawn.Add(itemLibrary.instance.ReferenceItemList[item]);
            // Removing all rows of the drawn item prevents duplicates and brings the loop to its
            // end: a table with only three different items yields three. FindAll makes a new
            // array, so the shared table stays whole.
            things = Array.FindAll(things, row => row.objValue != item);
        }
        return drawn;
    }

    private static int ToyOf(Quest quest) => Array.FindIndex(All, toy => toy.Id == quest.id);

    internal static QuestTexts? TextsOf(Quest quest)
    {
        if (ToyOf(quest) is not (>= 0 and var toy)) return null;
        var texts = All[toy].Texts;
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
