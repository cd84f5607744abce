/*
 * Turns a quest into the texts for its phone message and its conversations. Of first works out the
 * wish, the waters and whether the wife is asking, then picks text keys and dialogues by category
 * and fills them in. The helpers name the things asked for, the notice board of a job and the
 * places where a fish lives.
 */
namespace CoreGame;

/// <summary>The words for errands. The wife asks in her own way.</summary>
internal static class ErrandTexts
{
    internal static QuestTexts Of(Quest newQuest)
    {
        // An owner who is not found is replaced by an empty character, so the code below needs no
        // null checks on the owner itself.
        var owner = NPCDataLibrary.getCharacterFromIndex(newQuest.owner) ?? new();
        // Both parts are needed: the owner must match the stored wife, and the player must be
        // married.
        var isWife = GameData.MARRIED == 1 && newQuest.owner == GameData.WIFE_ID;
        var wish = WishesOf(newQuest.requirement);
        // Stays empty for other categories, and also for a fish that none of the listed waters
        // holds.
        var waters = newQuest.category == QuestCategory.Fishing ? PlacesToFish(newQuest.requirement) : "";
        // Kind and wife together choose the row; categories other than job and fishing share the
        // item rows. A job errand of the wife has its own title and reminder keys but takes the
        // same two dialogues as anybody else's. The keys are looked up as written, including the
        // differing capitals in "midConversation".
        var (title, mid, start, end) = (newQuest.category, isWife) switch
        {
            (QuestCategory.JobBoard, false) => ("tX_dailyQuest_job_SMStitle", "tX_dailyQuest_job_MidConversation",
                owner.jobQuestDialogue, owner.jobQuestFinishDialogue),
            (QuestCategory.JobBoard, true) => ("tX_dailyQuestWife_job_SMStitle", "tX_dailyQuestWife_job_MidConversation",
                owner.jobQuestDialogue, owner.jobQuestFinishDialogue),
            (QuestCategory.Fishing, false) => ("tX_dailyQuest_fishing_SMStitle", "tX_dailyQuest_fishing_MidConversation",
                owner.fishQuestDialogue, owner.fishQuestFinishDialogue),
            (QuestCategory.Fishing, true) => ("tX_dailyQuestWife_fishing_SMStitle", "tX_dailyQuestWife_fishing_midConversation",
                owner.WifeFishQuestDialogue, owner.WifeFishQuestFinishDialogue),
            (_, false) => ("tX_dailyQuest_item_SMStitle", "tX_dailyQuest_item_MidConversation",
                owner.itemQuestDialogue, owner.itemQuestFinishDialogue),
            (_, true) => ("tX_dailyQuestWife_item_SMStitle", "tX_dailyQuestWife_item_midConversation",
                owner.WifeItemQuestDialogue, owner.WifeItemQuestFinishDialogue),
        };
        var message = TextLibrary.showText(title, wish, owner.GetName, waters);
        // Only the first requirement is read, so a job errand must have at least one.
        var board = newQuest.category == QuestCategory.JobBoard ? " " + WhereItHangs(newQuest.requirement[0]) : "";
        // A fishing reminder tells the player where to go instead of what to catch, and falls back
        // to the wish when no water is known.
        var reminder = TextLibrary.showText(mid, waters.Length > 0 ? waters : wish) + board;
        return new()
        {
            SMStitle = message,
            SMSdescription = isWife && newQuest.category is QuestCategory.GatherItem or QuestCategory.Default
                ? TextLibrary.showText("tX_dailyQuestWife_item_SMSdesc", wish, owner.GetName)
                : message,
            QuestStartConversation = Said(start) + board,
            QuestMidConversation = reminder,
            // An errand asks for one thing only, so a player who comes without it has brought nothing yet
            QuestGotItemConversation = reminder,
            QuestEndConversation = Said(end),
        };

        // The wish stands in for both placeholders, because a line may speak of a job or of an
        // item and the wish already holds the right name.
        string Said(Dialogue line) => TextDisplayHelper.replacePlaceholderText(
            JsonConvertionHelper.GetTextArrayOffsetHandler(line.TextByLanguage), ["$jobName", "$itemName"], [wish, wish]);
    }

    /// <summary>What is asked for, in brackets.</summary>
    public static string WishesOf(IEnumerable<QuestRequirement> reqs) => string.Join(", ", reqs.Select(wish =>
        $"[{(wish.job.jobID >= 0 ? TextDisplayHelper.translateJobName(((jobType)wish.job.jobID).ToString())
            : itemLibrary.GetItemName((ItemEnum)wish.item.itemID))}]"));

    /// <summary>Says on which notice board the job hangs, since each board has jobs of its own.</summary>
    private static string WhereItHangs(QuestRequirement wish)
    {
        // The job's number serves as an index into ReferenceJobList, so the order of that list
        // matters.
        var place = JobLibrary.instance.PlaceOf(JobLibrary.instance.ReferenceJobList[wish.job.jobID]);
        return TextLibrary.showText("tX_dailyQuest_job_board", TextDisplayHelper.DisplaySceneName($"{place}"));
    }

    /// <summary>The waters where the fish live. For fish that live in the river, only the river is named.</summary>
    private static string PlacesToFish(IEnumerable<QuestRequirement> reqs) =>
        string.Join(", ", reqs.SelectMany(wish => WatersOf(wish.item.itemID))
            .Select(water => $"[{TextDisplayHelper.DisplayFishingLocation(water)}]"));

    /// <summary>
    /// A river fish returns at once with the river alone, even if it lives elsewhere too. Otherwise
    /// a fish found in the pond and the lake gives both, in the order of the array, and an unknown
    /// fish gives an empty sequence.
    /// </summary>
    private static IEnumerable<fishingLocation> WatersOf(int fish)
    {
        if (LivesIn(fishingLocation.river)) return [fishingLocation.river];
        fishingLocation[] waters =
            [fishingLocation.sewer, fishingLocation.hole, fishingLocation.pond, fishingLocation.lake, fishingLocation.bojonglima];
        return waters.Where(LivesIn);

        bool LivesIn(fishingLocation water) => itemData.FishIn(water).Any(row => row.objValue == fish);
    }
}
