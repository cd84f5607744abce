/*
 * Plays quests through their real popups, with key presses and frames in place of the player. A
 * test creates a quest or has QuestManager give one, Ask opens the popup for it, and Choose,
 * ReadToTheEnd or ReadAllThatWaits work through the words. The outcome is read from the current
 * sentence, the quest lists and the money, coupons and items. An errand has to be in the available
 * list before it is accepted, and taken before a delivered item counts. Its reward is paid only
 * when the closing popup ends, which is why several tests interrupt or repeat that moment.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Quests;

/// <summary>What the player sees of a quest, from the question to the reward.</summary>
public sealed class QuestPopupTests : StoryStage
{
    /// <summary>
    /// Serve both as item ids and as positions in ReferenceItemList, so the two have to agree.
    /// </summary>
    private const int fish = (int)ItemEnum.IkanMas, apple = (int)ItemEnum.Apel;

    private static int Apples => itemLibrary.getTotalItemCount(apple);

    /// <summary>
    /// Tio wants one fish and pays in two parts: 300 with five coupons and no item (-1), then 200
    /// with an apple. The tests therefore expect 500 money, 5 coupons and 1 apple. The errand is
    /// only on offer here, not yet taken.
    /// </summary>
    private static Quest Errand()
    {
        var quest = new Quest { managerType = QuestManagerType.DailyQuest, canBeCanceled = true };
        quest.InitiateQuest((int)NPCAlias.Tio, QuestType.NormalQuest, QuestCategory.Fishing,
            [new(itemLibrary.instance.ReferenceItemList[fish], 1, false)],
            [new(300, -1, 5), new(200, apple, 0)]);
        QuestManager.AvailableDailyQuest.Add(quest);
        return quest;
    }

    /// <summary>
    /// Accepts without a popup, for tests that begin after the question.
    /// </summary>
    private static Quest Taken()
    {
        var quest = Errand();
        QuestManager.Accept(quest, QuestManagerType.DailyQuest);
        return quest;
    }

    private void Ask(OptionAspect quest, popupName popup = popupName.startQuest)
    {
        Stage.InstantiatePopup(popup, quest);
        Host.Run(0.3f);
    }

    /// <summary>
    /// Takes the last match in the tree and ignores buttons that exist but are not shown, so the
    /// result is null while the question is still being read.
    /// </summary>
    private static Widget? Answer(string name) =>
        App.Scenes.Current!.Interface.Popups.Tree().LastOrDefault(widget => widget.Name == name && widget.IsOnScreen);

    /// <summary>Reads the question to its end and chooses this answer.</summary>
    private void Choose(string name)
    {
        // Looks before each key press, since one Enter too many could itself choose an answer. If
        // the button has not come after five lines, the test fails on the next step.
        for (var lines = 0; lines < 5 && Answer(name) == null; lines++) Press(Key.Enter);
        Answer(name)!.Press();
        Host.Frame();
    }

    private void ReadToTheEnd()
    {
        // The limit keeps a popup that never closes from hanging the test; the assertion then
        // reports it.
        for (var i = 0; i < 30 && Stage.PopUpObject != null; i++) Press(Key.Enter);
        Assert.Null(Stage.PopUpObject);
    }

    /// <summary>
    /// Unlike ReadToTheEnd, this does not stop when no popup is open, because another may still be
    /// waiting its turn. It frees the controls before each key, so a scene change cannot block the
    /// reading, and it asserts nothing about what is left.
    /// </summary>
    private void ReadAllThatWaits()
    {
        for (var i = 0; i < 30; i++)
        {
            Stage.isDisableUI = false;
            Press(Key.Enter);
            Host.Run(0.1f);
        }
    }

    [Theory, InlineData(0, false), InlineData(1, false), InlineData(2, true)]
    public void Whoever_is_asked_what_he_is_waiting_for_sees_it_in_the_bag(int pieces, bool isEnough)
    {
        var errand = Taken();
        // Raised to two so that a single fish is a case of its own: with 0 or 1 he repeats his
        // usual words, and only with 2 does he say something else.
        errand.requirement[0].item.countMax = 2;
        for (var i = 0; i < pieces; i++) DataLoader.addItem(itemLibrary.instance.ReferenceItemList[fish]);
        Ask(new reminderAspect(errand), popupName.remindQuest);
        Assert.Equal(isEnough, Talk.currentSentence != errand.Texts.QuestMidConversation);
        Until(() => Answer("yes") != null);
        Press(Key.Escape);
        Assert.IsNotType<RemindQuestPopup>(Stage.PopUpObject);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Bu_Noer_sees_her_fish_in_the_bag_once_she_has_said_what_she_wants(bool hasSaid)
    {
        var fridge = QuestManager.KulkasBuNoerCommonQuest()!;
        // The fish is in the bag in both cases, so the flag alone decides: until she has told her
        // wish, she speaks the plain reminder.
        fridge.isAlreadyAnnounce = hasSaid;
        NPCPlacer.instantiateNPC(new(NPCAlias.BuNoer, default, Direction.front));
        DataLoader.addItem(itemLibrary.instance.ReferenceItemList[fish]);
        Ask(new CommonreminderAspect(fridge), popupName.remindQuest);
        Assert.Equal(hasSaid, Talk.currentSentence != fridge.reminderDialogue);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_has_her_gym_card_with_him_is_not_sent_to_get_it(bool hasIt)
    {
        SecondDates.Begin(NPCAlias.Windy);
        var wish = SecondDates.TakenOf("Windy")!;
        if (hasIt) wish.ItemToGet.ForEach(item => DataLoader.addItem(itemLibrary.Get(item)));
        Ask(new SecondDateQuestAspect(wish), popupName.remindQuest);
        Assert.Equal(!hasIt, Talk.currentSentence.StartsWith("No card, no gym!", StringComparison.Ordinal));
    }

    [Fact]
    public void An_errand_is_offered_done_and_paid_once()
    {
        var quest = Errand();
        Ask(new giveQuestAspect(quest, QuestManagerType.DailyQuest));
        Choose("no");
        Assert.Equal([quest], QuestManager.AvailableDailyQuest);

        Ask(new giveQuestAspect(quest, QuestManagerType.DailyQuest));
        // The reopened question hides its answers again until it has been read, so no button of
        // the first popup is left to be found.
        Assert.Null(Answer("yes"));
        Choose("yes");
        Assert.Equal([quest], QuestManager.takenDailyQuest);
        Assert.True(UnreadQuests.IsNew(quest));

        Assert.True(QuestManager.CheckQuestItem(fish, NPCDataLibrary.getCharacter(NPCAlias.Tio), out _));
        Host.Frame();
        // Handing over the fish finishes the quest, but nothing is paid while the closing words
        // are still open.
        Assert.Equal(0, GameData.money);
        while (Stage.PopUpObject is EndQuestPopup) Press(Key.Enter);
        // Both parts of the reward arrive together here, before the notices about them are read.
        Assert.Equal((500, 500, 5, 1), (GameData.money, GameData.revenue, GameData.coupon, Apples));
        foreach (var line in (string[])["Apple", "500", "5 coupons"])
        {
            Host.Run(Glance);
            Assert.Contains(Seen, text => text.Contains(line));
            Press(Key.Enter);
        }
        Assert.Null(Stage.PopUpObject);
        // Reading the three notices must not pay a second time.
        Assert.Equal((500, 5, 1), (GameData.money, GameData.coupon, Apples));
    }

    [Fact]
    public void Pak_Tatang_asks_for_the_rest_in_other_words_each_time()
    {
        QuestManager.AcceptTravelPackage();
        // Select runs only when the result is counted below, and each pass delivers dishes, so it
        // must be enumerated just once.
        var asked = QuestManager.takenCommonQuest[^1].ItemToGet[..2].Select(dish =>
        {
            QuestManager.CheckQuestItem((int)dish, NPCDataLibrary.getCharacter(NPCAlias.PakTatang), out _);
            // Kept before the popups are read away, as reading on replaces the sentence.
            var words = Talk.currentSentence;
            ReadAllThatWaits();
            return words;
        });
        Assert.Equal(2, asked.Distinct().Count());
    }

    /// <summary>Another popup or a change of the scene comes before the reward.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void Whoever_is_interrupted_is_paid_all_the_same(bool byScene)
    {
        Taken();
        QuestManager.CheckQuestItem(fish, NPCDataLibrary.getCharacter(NPCAlias.Tio), out _);
        Host.Frame();
        // Makes sure that the interruption really hits the closing popup, with the reward still
        // unpaid.
        Assert.IsType<EndQuestPopup>(Stage.PopUpObject);
        if (byScene) GoTo("area02");
        else Stage.InstantiatePopup(popupName.generalNotice, "A dog barks");
        ReadAllThatWaits();
        Assert.Equal((500, 5, 1), (GameData.money, GameData.coupon, Apples));
    }

    /// <summary>After a second date both the check of all steps and her last words find the step done.</summary>
    [Fact]
    public void A_step_that_ends_in_two_ways_is_paid_once()
    {
        var step = QuestManager.Give(GuidanceQuestType.DatingAnyGirls)!;
        NPCDataLibrary.getCharacter(NPCAlias.Isma)!.secondDateCompleted = true;
        // The check finds the date completed and finishes the step; the direct call after it
        // finishes the same step again, and the reward may count only once.
        QuestManager.checkCurrentGuidanceQuest();
        QuestManager.finishGuidanceQuest(step);
        ReadAllThatWaits();
        Assert.Equal(step.rewardMoney.Sum(), GameData.money);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Tio_rings_up_with_advice_where_he_is_not_there_himself(bool isThere)
    {
        var quest = QuestManager.Give(GuidanceQuestType.LevelUpTatangHeart)!;
        // He is spawned in both cases and only switched on or off, so it is his being active that
        // decides between speaking and ringing up.
        NPCPlacer.CheckAndSpawnPakTio().Active = isThere;
        Ask(new GuidancereminderAspect(quest), popupName.remindQuest);
        var ring = TextLibrary.showText("tX_phoneRings", NPCDataLibrary.getCharacter(NPCAlias.Tio)!.GetName);
        Assert.Equal(isThere ? quest.reminderDialogue : ring, ((DialogueSystem)Stage.PopUpObject!).currentSentence);
        ReadToTheEnd();
    }

    [Fact]
    public void Pak_Tatang_wants_no_money_for_the_journey_but_dishes()
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Sarah);
        Stage.InstantiatePopup(popupName.buyTatang);
        Host.Run(0.3f);
        var journey = Stage.PopUpObject!.Tree().OfType<vendorButton>().Single(row => row.Name == itemLibrary.GetItemName(ItemEnum.travelPaket));
        // Other goods may show a price, but the row for the journey must hold no tag at all.
        Assert.Empty(journey.Tree().OfType<PriceTag>());
        journey.Press();
        Until(() => Answer("yes") != null);
        Assert.Contains(NPCDataLibrary.getCharacter(NPCAlias.PakTatang)!.GetName, Seen);
        Assert.Contains(itemLibrary.GetItemName(ItemEnum.Gudeg), Seen);
    }

    [Fact]
    public void What_the_family_needs_cannot_be_declined()
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Isma);
        var need = new ChildGrowthQuest { questType = ChildGrowthQuestType.huntShoppingItem, itemToShop = apple };
        QuestManager.AvailableChildGrowthQuest.Add(need);
        Ask(new childGrowthQuestAspect(need));
        // Escape must leave the question standing, so that yes is the only way on.
        Press(Key.Escape);
        Assert.IsType<StartQuestPopup>(Stage.PopUpObject);
        Choose("yes");
        Assert.Equal([need], QuestManager.takenChildGrowthQuest);
    }

    /// <summary>A story can go on even when the player has lost the thing that it needs.</summary>
    [Fact]
    public void A_lost_riddle_is_given_again_with_the_reminder()
    {
        var quest = QuestManager.Give(CommonQuestType.JuliaQuest04, showReminder: false)!;
        // However the first reminder supplies the riddle, the second finds it in the bag and must
        // not add another: one piece after two rounds.
        for (var i = 0; i < 2; i++)
        {
            Ask(new CommonreminderAspect(quest), popupName.remindQuest);
            ReadToTheEnd();
        }
        Assert.Equal((1, true), (itemLibrary.getTotalItemCount(ItemEnum.TekaTeki), quest.isAlreadyAnnounce));
    }
}
