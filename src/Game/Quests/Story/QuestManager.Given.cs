/*
 * Creates story quests, finds them, reminds the player of them and removes them again. Both Give
 * methods refuse a type that is already held, fill the new quest through Prepare, and only then
 * put it into its taken list and among the unread ones. The two lists are the record of what the
 * player holds, and every removal here goes through Remove, which keeps list, unread marks and the
 * bread flag in step. Reminders go through Remind, which queues a popup.
 */
namespace CoreGame;

/// <summary>Quests of the story are never offered: once given, they are taken, and each only once at a time.</summary>
public static partial class QuestManager
{
    public static bool isAnyGuidanceQuestTaken(GuidanceQuestType questType) => GetGuidanceQuest(questType) != null;
    public static bool isAnyCommonQuestTaken(CommonQuestType questType) => GetCommonQuest(questType) != null;
    /// <summary>
    /// Find gives null when nothing matches, and callers use that as the sign that the quest is not
    /// held.
    /// </summary>
    public static GuidanceQuest? GetGuidanceQuest(GuidanceQuestType questType) =>
        takenGuidanceQuest.Find(quest => quest.questType == questType);
    public static CommonQuest? GetCommonQuest(CommonQuestType questType) => takenCommonQuest.Find(quest => quest.questType == questType);

    /// <summary>Gives the player a step. Null when he has it already.</summary>
    public static GuidanceQuest? Give(GuidanceQuestType questType, bool showReminder = false)
    {
        // Callers may therefore ask freely; a second call changes nothing and shows no reminder.
        if (isAnyGuidanceQuestTaken(questType)) return null;
        var quest = new GuidanceQuest { questType = questType };
        Prepare(quest, quest.Plan.Wants);
        takenGuidanceQuest.Add(quest);
        // Unlike the method for common quests, this does not call AddNews, so a caller that gives
        // several steps can do so once at the end, as DueSteps.GiveAll does.
        UnreadQuests.Add(quest);
        if (showReminder) showReminderGuidanceQuest(quest, false);
        return quest;
    }

    /// <summary>
    /// Gives a common quest, or null when one of that type is held. The reminder is on unless the
    /// caller turns it off, the reverse of the guidance steps.
    /// </summary>
    public static CommonQuest? Give(CommonQuestType questType, bool showReminder = true)
    {
        if (Make(questType) is not { } quest) return null;
        takenCommonQuest.Add(quest);
        UnreadQuests.Add(quest);
        UnreadQuests.AddNews();
        if (showReminder) showReminderCommonQuest(quest, false);
        return quest;
    }

    public static CommonQuest? KulkasBuNoerCommonQuest() => Give(CommonQuestType.QuestKulkasBuNoer);
    public static CommonQuest? PlayerAccusedCommonQuest(bool showReminder) => Give(CommonQuestType.PlayerAccused, showReminder);
    /// <summary>Makes the quest without giving it, since the player may still say no.</summary>
    public static CommonQuest? PaketTravelCommonQuest() => Make(CommonQuestType.QuestTravelPaket);

    /// <summary>Removes a step without a reward.</summary>
    public static void RemoveGuidanceQuest(GuidanceQuestType questType)
    {
        // Nothing happens when the step is not held, so no check is needed beforehand.
        if (GetGuidanceQuest(questType) is { } quest) RemoveGuidanceQuest(quest);
    }

    public static void RemoveGuidanceQuest(GuidanceQuest quest) => Remove(takenGuidanceQuest, quest);

    public static void RemoveCommonQuest(CommonQuestType questType)
    {
        if (GetCommonQuest(questType) is { } quest) RemoveCommonQuest(quest);
    }

    public static void RemoveCommonQuest(CommonQuest quest) => Remove(takenCommonQuest, quest);

    /// <summary>
    /// With isForce false the popup waits its turn in the queue; true asks for it to run
    /// immediately.
    /// </summary>
    public static void showReminderGuidanceQuest(GuidanceQuest quest, bool isForce) =>
        Remind(quest, new GuidancereminderAspect(quest), isForce);
    public static void showReminderCommonQuest(CommonQuest quest, bool isForce) => Remind(quest, new CommonreminderAspect(quest), isForce);

    private static void Remind(StoryQuest quest, OptionAspect reminder, bool isForce)
    {
        // The speaker's portrait is requested before the popup that goes with it is queued.
        NPCPortraitLibrary.PrepareAsset(quest.Speaker);
        PopUpManager.Queue(popupName.remindQuest, reminder, runImmediately: isForce);
    }

    /// <summary>
    /// Builds a common quest ready to be given but puts it in no list, so dropping the result
    /// leaves no trace. Null when the type is already held.
    /// </summary>
    private static CommonQuest? Make(CommonQuestType questType)
    {
        if (isAnyCommonQuestTaken(questType)) return null;
        var quest = new CommonQuest { questType = questType, isActive = true };
        // Items from WantedBy take precedence over the plan's wishes, and each gets the amount
        // Each: two items with Each at 3 become 3 and 3. An item may appear only once in such an
        // array, as ToDictionary throws on a repeated key.
        Prepare(quest, WantedBy(questType)?.ToDictionary(item => item, _ => quest.Plan.Each) ?? quest.Plan.Wants);
        return quest;
    }

    /// <summary>
    /// Sets owner, wishes and counts to their starting values, each item at 0 of its amount. Meant
    /// for new quests only: on a held one it would wipe what has been handed over.
    /// </summary>
    private static void Prepare(StoryQuest quest, IReadOnlyDictionary<ItemEnum, int> wants)
    {
        (quest.owner, quest.isAlreadyAnnounce, quest.ItemToGet) = ((int)quest.Plan.Owner, false, [.. wants.Keys]);
        foreach (var (item, amount) in wants) (quest.reqItemsAmount[item], quest.reqItemsAmountTarget[item]) = (0, amount);
    }

    /// <summary>The items that a quest asks for, when its plan does not name them. For Asih's memories, they depend on whether she is the
    /// player's wife.</summary>
    private static ItemEnum[]? WantedBy(CommonQuestType questType) => questType switch
    {
        >= CommonQuestType.JokoAsihQuest01 and <= CommonQuestType.JokoAsihQuest05 =>
            (GameData.Wife == NPCAlias.Asih
                ? itemData.JokoAsihQuestItemMarried
                : itemData.JokoAsihQuestItemNoMarried)[questType - CommonQuestType.JokoAsihQuest01],
        >= CommonQuestType.LunarQuest01 and <= CommonQuestType.LunarQuest05 =>
            itemData.Lunar2025QuestItem[questType - CommonQuestType.LunarQuest01],
        _ => null,
    };

    /// <summary>
    /// Must not be called from a foreach over the same list, which would throw on its next turn;
    /// checkCurrentCommonQuest walks a copy for that reason.
    /// </summary>
    private static void Remove<T>(List<T> taken, T quest) where T : StoryQuest
    {
        quest.isActive = false;
        // Only a finished errand counts, so isDone has to be set before the removal. If the step
        // is removed unfinished, the flag stays as it was and the step can come due again. Once
        // true, it is not cleared here.
        hasBroughtBread |= quest is GuidanceQuest { questType: GuidanceQuestType.MeetWithGirls, isDone: true };
        taken.Remove(quest);
        UnreadQuests.Remove(quest);
    }
}
