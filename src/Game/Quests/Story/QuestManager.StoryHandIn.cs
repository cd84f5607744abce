/*
 * Counts an item that the player hands to a resident towards a quest that still lacks it, and ends
 * the quest once nothing is missing. GiveForSecondDate, GiveForGuidance and GiveForStory each
 * search their own list of taken quests and return whether the item was dealt with, so false means
 * that no quest there wanted it. The dictionary form of Lacks decides what is wanted and Add does
 * the counting, so Lacks has to be asked before Add. Receive holds the part for common quests that
 * residents and strangers share, including the case where a completed set is refused.
 */
namespace CoreGame;

/// <summary>Handing over things for second dates and stories. A resident takes no more than he has asked for.</summary>
public static partial class QuestManager
{
    /// <summary>
    /// The tutorial's step number while the bread has yet to be handed over; GiveForGuidance moves
    /// it from 3 to 4.
    /// </summary>
    private const int HandOverBread = 3;

    private static bool GiveForSecondDate(NPCAlias owner, ItemEnum item)
    {
        // Testing Lacks within the search skips a quest that has enough of this item, such as a
        // partner's finished quest that is still in the list.
        var quest = takenSecondDateQuest.Find(
            quest => quest.owner == (int)owner && Lacks(quest.ItemsAmount, quest.ItemsAmountTarget, item));
        if (quest is null) return false;
        Add(quest.ItemsAmount, item);
        // The item is already counted here, so this looks for any wish that is still short. A
        // resident without a text of his own gets the general one.
        if (quest.ItemToGet.Exists(wish => Lacks(quest.ItemsAmount, quest.ItemsAmountTarget, wish)))
            Say(owner, TextLibrary.showText(TextLibrary.Find("tX_secondDateQuest_stillNeedItem_", $"{owner}") == null
                ? "tX_secondDateQuest_stillNeedItem" : Turns.Next($"tX_secondDateQuest_stillNeedItem_{owner}")));
        else finishSecondDateQuest(quest);
        return true;
    }

    /// <summary>Ends a quest for a second date. The partner's own quest stays in the list until the player has answered her.</summary>
    public static void finishSecondDateQuest(SecondDateQuest quest)
    {
        // A helper's quest bears the partner's name in linkName, so BangTigor's errand for Nabila
        // goes at once. Nabila's own has to stay, because SecondDates.Answer looks it up to pass
        // it to her reply and then deletes it.
        if (((NPCAlias)quest.owner).ToString() != quest.linkName) takenSecondDateQuest.Remove(quest);
        (quest.status, quest.isDone) = (QuestStatus.Success, true);
        // The partner's quest stays in the taken list, so without this it would go on counting as
        // unread.
        UnreadQuests.Remove(quest);
        PopUpManager.Queue(popupName.endQuest, quest, runImmediately: true);
        QuestRefresh();
    }

    private static bool GiveForGuidance(NPCData npc, ItemEnum item)
    {
        // An item that no guidance quest of this resident lacks is offered to CitizenLetters,
        // whose result becomes this method's own.
        if (takenGuidanceQuest.Find(quest => quest.owner == (int)npc.alias && Lacks(quest, item)) is not { } quest)
            return CitizenLetters.HandOver(npc, item);
        Add(quest.reqItemsAmount, item);
        if (HasAll(quest))
        {
            if (quest.questType == GuidanceQuestType.MeetWithGirls
                && TutorialManagerGlobal.GetStepBuyRotiToOmegamart() == HandOverBread)
                TutorialManagerGlobal.StartBuyRotiToOmegamart(HandOverBread + 1);
            (quest.isDone, quest.status) = (true, QuestStatus.Success);
            checkCurrentGuidanceQuest();
        }
        // Having all items sets only isDone. The quest ends when isOtherConditionDone holds too;
        // until then the resident says that something is missing.
        if (quest is { isDone: true, isOtherConditionDone: true }) finishGuidanceQuest(quest);
        else Say(npc.alias, QuestTexts.StillMissing(npc.alias));
        return true;
    }

    /// <summary>Gives an item for a story. `removeItem` becomes false when something else is missing; the item then stays with the
    /// player.</summary>
    private static bool GiveForStory(NPCAlias npc, ItemEnum item, ref bool removeItem)
    {
        // These two pairs of quest and item finish the quest directly, without Lacks or a count,
        // so they must be tried before the ordinary search.
        if (takenCommonQuest.Find(quest => (quest.questType, npc, item) is
                (CommonQuestType.JuliaQuest07, NPCAlias.Julia, ItemEnum.KertasPolaAngka)
                or (CommonQuestType.JuliaQuest04, NPCAlias.KakSeno, ItemEnum.TekaTeki)) is { } riddle)
        {
            finishCommonQuest(riddle);
            return true;
        }
        // Asih also accepts things for the four JokoAsih quests when somebody else owns them.
        var quest = takenCommonQuest.Find(
            quest => (quest.owner == (int)npc || npc == NPCAlias.Asih && IsOfJokoAndAsih(quest)) && Lacks(quest, item));
        if (quest is null) return false;
        removeItem = Receive(quest, item, npc.ToString(), StillMissing(quest, npc));
        return true;
    }

    /// <summary>False when only something else than items is missing. The speaker then says what, and the item is not taken.</summary>
    private static bool Receive(CommonQuest quest, ItemEnum item, string speaker, string stillMissing)
    {
        // Counted first, so that HasAll sees the set with this item in it.
        Add(quest.reqItemsAmount, item);
        if (!HasAll(quest)) Say(speaker, stillMissing);
        else if (RefusalOf(quest) is { } refusal)
        {
            // Takes the count back, because the player keeps the item. With 2 wanted and 1 given,
            // the count goes to 2 and returns to 1, so the same item can be offered again later.
            quest.reqItemsAmount[item]--;
            var mood = speaker == nameof(NPCAlias.Julia) ? expressionOption.Angry : expressionOption.Happy;
            Say(speaker, TextLibrary.showText(refusal), mood);
            return false;
        }
        else
        {
            Complete(quest);
            finishCommonQuest(quest);
        }
        return true;
    }

    private static string StillMissing(CommonQuest quest, NPCAlias npc) =>
        npc == NPCAlias.Asih && IsOfJokoAndAsih(quest)
            ? TextDisplayHelper.replacePlaceholderText(TextLibrary.showText("tX_questJokoAsihStillNeed"),
                newWord: GameData.Wife == NPCAlias.Asih ? NPCDataLibrary.lovecall() : "")
            : (NPCAlias)quest.owner switch
            {
                NPCAlias.KakSeno => TextLibrary.showText("tX_SenoQuest_stillNeedOther"),
                NPCAlias.Julia => TextLibrary.showText("tX_JuliaQuest_stillNeedOther"),
                _ => StillMissing(quest),
            };

    /// <summary>What the owner says while items are missing. Some errands have words of their own.</summary>
    private static string StillMissing(CommonQuest quest) =>
        TextLibrary.Find("tX_Quest_stillNeedOther_", $"{quest.questType}") ?? QuestTexts.StillMissing((NPCAlias)quest.owner);

    internal static bool IsOfJokoAndAsih(CommonQuest quest) =>
        quest.questType is >= CommonQuestType.JokoAsihQuest01 and <= CommonQuestType.JokoAsihQuest04;

    /// <summary>
    /// Also true for a quest that lists no items.
    /// </summary>
    private static bool HasAll(StoryQuest quest) => !quest.ItemToGet.Exists(wish => Lacks(quest, wish));
    private static bool Lacks(StoryQuest quest, ItemEnum item) =>
        quest.ItemToGet.Contains(item) && Lacks(quest.reqItemsAmount, quest.reqItemsAmountTarget, item);

    /// <summary>
    /// A missing key counts as 0 on both sides, so an item without a target is never lacking.
    /// </summary>
    private static bool Lacks(Dictionary<ItemEnum, int> given, Dictionary<ItemEnum, int> wanted, ItemEnum item) =>
        given.GetValueOrDefault(item) < wanted.GetValueOrDefault(item);

    private static void Add(Dictionary<ItemEnum, int> given, ItemEnum item) => given[item] = given.GetValueOrDefault(item) + 1;

    /// <summary>Shows a resident's answer to what the player has just done.</summary>
    internal static void Say(NPCAlias speaker, string text) => Say(speaker.ToString(), text);

    internal static void Say(string speaker, string text, expressionOption expression = expressionOption.Happy) =>
        gameBase.instance?.startConversation([text], [speaker], [expression.ToString()], speaker, null);
}
