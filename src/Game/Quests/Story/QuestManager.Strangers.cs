/*
 * Lets scene characters who are not residents take quest items straight from the player's belt.
 * The caller names the quest type, and an item that this quest does not lack changes nothing.
 * Guidance quests are counted and ended here, while common quests go through Receive, which may
 * refuse the last item. SpeakerFor turns the name of the scene object into the name shown in the
 * conversation.
 */
namespace CoreGame;

/// <summary>Things for people who are no residents: the player's parents, the police, the healer.
/// What they do not need stays on the belt.</summary>
public static partial class QuestManager
{
    public static void CheckAndFinishGuidanceQuest(GuidanceQuestType questType, InventoryItemBase item, int beltIndex, string characterName)
    {
        // All checks come before the first change, so a wrong or surplus item is neither counted
        // nor taken.
        if (GetGuidanceQuest(questType) is not { } quest || !Lacks(quest, (ItemEnum)item.libraryIndex)) return;
        Add(quest.reqItemsAmount, (ItemEnum)item.libraryIndex);
        TakeFromBelt(beltIndex);
        if (HasAll(quest))
        {
            Complete(quest);
            finishGuidanceQuest(quest);
        }
        else Say(SpeakerFor(characterName), TextLibrary.showText("tX_Quest_stillNeedOther"));
    }

    public static void CheckAndFinishCommonQuest(CommonQuestType questType, InventoryItemBase item, int beltIndex, string characterName)
    {
        // Receive has to stand last, since it counts the item and speaks. When it returns false it
        // has undone its count, and the item must then stay on the belt.
        if (GetCommonQuest(questType) is { } quest && Lacks(quest, (ItemEnum)item.libraryIndex)
            && Receive(quest, (ItemEnum)item.libraryIndex, SpeakerFor(characterName), StillMissing(quest)))
            TakeFromBelt(beltIndex);
    }

    /// <summary>
    /// Expects the belt place of an item that has already been accepted; it makes no check of its
    /// own.
    /// </summary>
    internal static void TakeFromBelt(int beltIndex)
    {
        itemLibrary.TakeFromBag(beltIndex);
        soundLibrary.playSound(soundEnum.success);
    }

    /// <summary>The name under which a person speaks, by the name that he has in the scene.</summary>
    private static string SpeakerFor(string name) => name.ToLowerInvariant() switch
    {
        "ayah" => TextLibrary.showText("tX_father"),
        "ibu" => TextLibrary.showText("tX_questMother"),
        "ayahbrandon" => TextLibrary.showText("tX_fatherBrandon"),
        "ibubrandon" => TextLibrary.showText("tX_motherBrandon"),
        "pakdukun_jokoasih" => TextLibrary.showText("tX_ParanormalName"),
        _ when name.Contains("police", StringComparison.OrdinalIgnoreCase) => TextLibrary.showText("tX_police"),
        _ when name.Contains(nameof(portraitOption.BartoKelvan), StringComparison.Ordinal) => nameof(portraitOption.BartoKelvan),
        _ when name.Contains(nameof(portraitOption.SariLenora), StringComparison.Ordinal) => nameof(portraitOption.SariLenora),
        _ => name,
    };
}
