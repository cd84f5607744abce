/*
 * Runs the quests that furnish the baby's room. Begin offers the first three, and afterwards
 * GoOnWhenTaken and GoOnWhenDone look up the quest's FurnitureStep and let Advance raise a piece's
 * level and offer the quests that follow. The quests live in the available and taken lists of
 * QuestManager and are recognised by an id equal to the preset's name. TextsOf builds their words
 * from the same step.
 */
using static CoreGame.presetBabyRoomQuestEnum;

namespace CoreGame;

/// <summary>Crib, shelf and toy box for the baby: three chains of favours through the town.</summary>
internal static class BabyRoom
{
    private const int ThingsForTheSaw = 3;

    /// <summary>Who has the mirror: Teh Imas, or Bu Noer after Teh Imas has left the penthouse.</summary>
    private static NPCAlias MirrorOwner =>
        GameData.IS_TEH_IMAS_BECOME_BACHELOR || QuestManager.isKakekSenDie() ? NPCAlias.BuNoer : NPCAlias.TehImas;

    /// <summary>Begins the quests for the baby's room. False when they have begun before.</summary>
    public static bool Begin()
    {
        // The saved flag lets the chains start only once; without it a second call would add the
        // same three quests again.
        if (GameData.WIFE_WANTTOHAVEBABY) return false;
        GameData.WIFE_WANTTOHAVEBABY = true;
        OfferFurniture(BabyEquipmentBaby_KayuSuper, BabyEquipmentBaby_SurpriseEgg, BabyEquipmentBaby_RakKuno);
        return true;
    }

    /// <summary>
    /// A quest without a step, or a step with nothing to do at this point, gives null, which
    /// Advance ignores.
    /// </summary>
    public static void GoOnWhenTaken(Quest quest) => Advance(FurnitureStep.Of(quest)?.Taken);

    public static void GoOnWhenDone(Quest quest)
    {
        Advance(FurnitureStep.Of(quest)?.Done);
        // Runs after Advance, when the quests opened by this step are already on offer.
        if (quest.id == nameof(BabyEquipmentBaby_SurpriseEgg)) DueSteps.GiveAll();
    }

    /// <summary>
    /// A quest that is merely on offer gives false.
    /// </summary>
    public static bool IsTaken(presetBabyRoomQuestEnum preset) =>
        QuestManager.takenFurnitureQuest.Exists(quest => quest.id == $"{preset}");

    /// <summary>
    /// The owner is fixed when a quest is made, so mirror quests that are already open must be
    /// given the new one. Call this after the state that MirrorOwner reads has changed.
    /// </summary>
    public static void PassMirrorOn()
    {
        foreach (var quest in OpenFurniture(BabyEquipmentBaby_Cermin)) quest.owner = (int)MirrorOwner;
    }

    /// <summary>A tool that got lost on its way to the carpenter can be earned again.</summary>
    public static void OfferLostTools(Quest crib)
    {
        // The crib's step must have a Taken part, since the tools are the quests which that part
        // opens.
        foreach (var preset in FurnitureStep.Of(BabyEquipmentBaby_TempatTidur).Taken!.Opens)
        {
            var tool = FurnitureStep.Of(preset).Gives;
            // A tool is offered again only if its quest is not open, the player holds none, and
            // the crib still lacks it. Dropping the first test would put duplicates on offer at
            // each call.
            if (!OpenFurniture(preset).Any() && itemLibrary.getTotalItemCount(tool) == 0
                && crib.requirement.Exists(wish => wish.item.itemID == (int)tool && !wish.OnValidate())) OfferFurniture(preset);
        }
    }

    private static IEnumerable<Quest> OpenFurniture(presetBabyRoomQuestEnum preset) =>
        QuestManager.takenFurnitureQuest.Concat(QuestManager.AvailableFurnitureQuest).Where(quest => quest.id == $"{preset}");

    private static void Advance(FurnitureStep.Progress? progress)
    {
        if (progress == null) return;
        // A step without a level leaves the piece as it is, but still opens its next quests.
        if (progress.Level is { } level) GameData.BABY_ROOMREQLEVEL[progress.Piece] = level;
        OfferFurniture(progress.Opens);
    }

    private static void OfferFurniture(params presetBabyRoomQuestEnum[] presets) =>
        QuestManager.AvailableFurnitureQuest.AddRange(presets.Select(MakeFurnitureQuest));

    private static Quest MakeFurnitureQuest(presetBabyRoomQuestEnum preset)
    {
        var step = FurnitureStep.Of(preset);
        // The state of the town at this moment overrides the owner in the step.
        var owner = preset switch
        {
            BabyEquipmentBaby_Cermin => MirrorOwner,
            BabyEquipmentBaby_RakKuno when QuestManager.isKakekSenDie() => NPCAlias.PakSoleh,
            _ => step.Owner,
        };
        var things = preset == BabyEquipmentBaby_Gergaji ? DrawThingsForTheSaw() : step.Wants.Select(item => (int)item);
        var wishes = things.Select(item => new QuestRequirement(itemLibrary.instance.ReferenceItemList[item], 1, false));
        var quest = new Quest { managerType = QuestManagerType.FurnitureQuest, id = $"{preset}" };
        // Money is asked for as one more requirement after the things, and only when the sum is
        // above zero. A step that gives nothing gets an empty list of rewards.
        quest.InitiateQuest((int)owner, QuestType.SpecialQuest, QuestCategory.GatherItem,
            step.Money > 0 ? wishes.Append(new(step.Money)) : wishes, step.Gives == ItemEnum.none ? [] : [new(0, (int)step.Gives, 0)]);
        return quest;
    }

    /// <summary>Draws three different things by the player's luck. When that gives too few, the rest of the table fills the list.</summary>
    private static IEnumerable<int> DrawThingsForTheSaw()
    {
        // One draw is made per row of the table, and Union drops repeats. Draws of 5, 5, 8 and 9
        // give 5, 8 and 9; if each draw gives 5, the next two different things come from the
        // tables themselves. Fewer than three result only if both tables together hold too few.
        var table = Findable.Things;
        return table.Select(_ => itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, table, true, false))
            .Union(table.Concat(itemData.itemQuestProb).Select(row => row.objValue)).Take(ThingsForTheSaw);
    }

    internal static QuestTexts? TextsOf(Quest quest)
    {
        if (FurnitureStep.Of(quest) is not { } step) return null;
        // The chisel text names whoever has the mirror now, not the things asked for. For the
        // others, requirements without an item, such as money, are left out.
        string[] names = quest.id == nameof(BabyEquipmentBaby_Pahat)
            ? [NPCDataLibrary.getCharacter(MirrorOwner)!.GetName]
            : [.. quest.requirement.Where(wish => wish.item.itemID >= 0)
                .Select(wish => itemLibrary.GetItemName((ItemEnum)wish.item.itemID))];
        return new()
        {
            SMStitle = Say("SMStitle"),
            SMSdescription = Say(quest.id == nameof(BabyEquipmentBaby_PolaJahitBoneka) ? "SMSDescription"
                : quest.owner == (int)NPCAlias.PakSoleh ? "SMSdescriptionPakSoleh" : "SMSdescription"),
            QuestStartConversation = Say(quest.id == nameof(BabyEquipmentBaby_KayuSuper) ? "startConversation" : "StartConversation"),
            QuestMidConversation = Say("MidConversation"),
            QuestEndConversation = Say("EndConversation"),
        };

        // Each text receives three names, and places beyond the end of the list are filled with
        // empty strings.
        string Say(string part) => TextLibrary.showText($"tX_furnitureQuest_{step.Texts}_{part}", Name(0), Name(1), Name(2));
        string Name(int place) => names.ElementAtOrDefault(place) ?? "";
    }
}
