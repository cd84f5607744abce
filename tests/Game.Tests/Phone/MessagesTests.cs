/*
 * Tries the phone's message screen, where each quest is a message that can be read, deleted or
 * followed to its goal. Errand and QuestManager.Give put quests into the static lists,
 * QuestMessage.Inbox turns those lists into ordered messages, and smsQuestScreen shows them. The
 * tests then tap or press keys as a player would and look at the order, the unread mark, the place
 * in the list and the arrow. What the screen should show must be in the lists before it is opened.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Phone;

/// <summary>The quests as messages on the phone.</summary>
public sealed class MessagesTests : PhoneTest
{
    /// <summary>
    /// A gathering errand from Tio that asks for 5 of the item and pays 5000. The caller's list
    /// decides its state: deadQuests for what is over, takenDailyQuest for what is running.
    /// </summary>
    private static Quest Errand(ItemEnum item, List<Quest> list)
    {
        var quest = new Quest { managerType = QuestManagerType.DailyQuest, canBeCanceled = true };
        quest.InitiateQuest((int)NPCAlias.Tio, QuestType.NormalQuest, QuestCategory.GatherItem,
            [new(itemLibrary.Get(item), 5, false)], [new(5000, -1, 0)]);
        list.Add(quest);
        return quest;
    }

    private static smsQuestButton[] Rows => [.. Stage.PopUpObject!.Tree().OfType<smsQuestButton>()];
    /// <summary>
    /// Gives -1 when no row is on screen.
    /// </summary>
    private static int FirstInSight => Array.FindIndex(Rows, row => row.IsOnScreen);

    private static bool Shows(string name) => Stage.PopUpObject!.Tree().Any(widget => widget.Name == name && widget.IsOnScreen);

    [Fact]
    public void What_is_unread_stands_on_top_and_what_is_over_below()
    {
        // Created in another order than the expected one, so the order of giving cannot pass for
        // the sorting.
        var over = Errand(ItemEnum.Roti, QuestManager.deadQuests);
        var unread = Errand(ItemEnum.Apel, QuestManager.takenDailyQuest);
        var read = Errand(ItemEnum.Kopi, QuestManager.takenDailyQuest);
        QuestManager.addQuestToNewNotice(unread);
        var story = QuestManager.Give(CommonQuestType.PlayerAccused, showReminder: false)!;
        Assert.Equal([story, unread, read, over], QuestMessage.Inbox().Select(message => message.Quest));
    }

    [Fact]
    public void A_quest_of_weeks_writes_whenever_the_player_has_come_further()
    {
        (GameData.GRADUATION_COMPLETE, GameData.LAWYER_QUEST_COMPLETE) = ([0, 0], [0, 0]);
        var quest = QuestManager.Give(CommonQuestType.PlayerAccused, showReminder: false)!;
        List<string> titles = [News()];
        // Takes the unread mark off, so that finding it again in the loop proves that progress
        // brought it back.
        QuestManager.removeQuestFromNewNotice(quest);
        foreach (var (degrees, letters) in (ReadOnlySpan<(int[], int[])>)
                 [([1, 0], [1, 0]), ([1, 0], [2, 0]), ([1, 1], [2, 1]), ([1, 1], [2, 2])])
        {
            (GameData.GRADUATION_COMPLETE, GameData.LAWYER_QUEST_COMPLETE) = (degrees, letters);
            titles.Add(News());
            Assert.True(UnreadQuests.IsNew(quest));
            QuestManager.removeQuestFromNewNotice(quest);
            // Called again without any progress, it must leave the quest read; otherwise the same
            // news would come back for ever.
            UnreadQuests.AddNews();
            Assert.False(UnreadQuests.IsNew(quest));
        }
        Assert.Equal(titles.Count, titles.Distinct().Count());
        // One does not hear from a lawyer whom one has never met
        GameData.LAWYER_QUEST_COMPLETE = [1, 0];
        Assert.False(Condition.bloodhound.IsTrue());

        // The news is added first, since the title is expected to follow the progress that was
        // just set.
        string News()
        {
            UnreadQuests.AddNews();
            return QuestMessage.Of(quest).Title;
        }
    }

    [Fact]
    public void A_message_is_read_by_keys_and_given_up_by_the_bin()
    {
        var quest = Errand(ItemEnum.Apel, QuestManager.takenDailyQuest);
        // Three of the five wanted, which the message shows as "3/5".
        quest.requirement[0].item.countActive = 3;
        QuestManager.addQuestToNewNotice(quest);
        Open<smsQuestScreen>(popupName.smsQuest);
        Assert.True(Shows("new"));
        Press(Key.Down, Key.Enter);
        Host.Run(0.5f);
        Assert.Superset(new HashSet<string> { "Tio", "3/5", "Rv 5,000" }, Seen.ToHashSet());
        Press(Key.Escape);
        Host.Run(0.3f);
        Assert.False(Shows("new"));

        // "no" comes first, because after "yes" there is no message left to ask about.
        foreach (var (answer, left) in (ReadOnlySpan<(string, int)>)[("no", 1), ("yes", 0)])
        {
            Tap($"delete {quest.Texts.SMStitle}");
            Tap(answer);
            Assert.Equal(left, QuestManager.takenDailyQuest.Count);
        }
        Assert.Contains(TextLibrary.showText("tX_noMessage"), Seen);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_reads_or_deletes_a_message_stays_in_his_place(bool byKeys)
    {
        // Twenty messages make the list longer than the screen, so that there is a place to lose.
        for (var i = 0; i < 20; i++) Errand((ItemEnum)i, QuestManager.deadQuests).isDone = true;
        Open<smsQuestScreen>(popupName.smsQuest);
        if (byKeys) Press([.. Enumerable.Repeat(Key.Down, 10)]);
        else App.Input.Wheel(-10);
        Host.Run(1);
        // The first Down lands on row 0, so ten of them end on row 9. With the wheel it is the
        // second row in sight.
        var row = byKeys ? 9 : FirstInSight + 1;
        var (first, card) = (FirstInSight, Rows[row].DetailButton);
        if (byKeys) Press(Key.Enter);
        else Tap(card.Name);
        Host.Run(0.4f);
        Press(Key.Escape);
        Host.Run(0.4f);
        // Returning may not scroll the list, and the focus is on the card only for somebody who
        // uses keys.
        Assert.Equal((first, byKeys), (FirstInSight, Rows[row].DetailButton.IsFocused));

        for (var left = 19; left > 17; left--)
        {
            // Right moves from the card to the bin and is needed only the first time. After a
            // deletion the next message moves up into the same row, and its bin already has the
            // focus.
            if (byKeys) Press(left == 19 ? [Key.Right, Key.Enter, Key.Left, Key.Enter] : [Key.Enter, Key.Left, Key.Enter]);
            else
            {
                Tap(Rows[row].Children[^1].Name);
                Tap("yes");
            }
            Host.Run(0.4f);
            Assert.Equal((left, first, byKeys), (Rows.Length, FirstInSight, Rows[row].Children[^1].IsFocused));
        }
    }

    [Fact]
    public void Only_what_can_be_deleted_has_a_bin()
    {
        // Errand marks the quest as one that can be cancelled, yet as a furniture quest it must
        // still have no bin.
        Errand(ItemEnum.Apel, QuestManager.takenFurnitureQuest).managerType = QuestManagerType.FurnitureQuest;
        QuestManager.takenChildSchoolQuest.Add(new() { questType = ChildSchoolQuestType.giveFood });
        QuestManager.Give(GuidanceQuestType.PayingOffDebt);
        Assert.All(QuestMessage.Inbox(), message => Assert.Null(message.Delete));
    }

    [Fact]
    public void The_arrow_is_sent_to_a_place_that_is_open()
    {
        var title = QuestManager.Give(GuidanceQuestType.MeetWithGirls)!.smsInfoTitle;
        // Minutes since midnight. At six the goal is closed, so the guide must not set the arrow;
        // at twelve it is open.
        GameData.currentTime = 6 * 60;
        Open<smsQuestScreen>(popupName.smsQuest);
        Tap(title);
        Tap("guide");
        Assert.False(ArrowPointer.IsActive);

        GameData.currentTime = 12 * 60;
        // With an arrow already set, the first tap on the guide only takes it away and stays on
        // the screen. The second sets the new target and closes the phone.
        ArrowPointer.SetTarget(sceneName.area05);
        Tap("back");
        Tap(title);
        Tap("guide");
        Assert.Equal((false, true), (ArrowPointer.IsActive, Stage.PopUpObject is smsQuestScreen));
        Tap("guide");
        Assert.Equal((sceneName.inside_omegamart, "area03"), (ArrowPointer.MainTargetScene, App.Scenes.Current!.Name));
        Assert.Null(Stage.PopUpObject);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_is_in_the_place_already_is_led_to_somebody_who_waits(bool isThere)
    {
        GameData.currentTime = 12 * 60;
        GoTo(nameof(sceneName.inside_omegamart));
        if (isThere)
        {
            // The arrow needs both: an errand that Tio has to offer, and Tio himself standing in
            // the scene. Otherwise the player is only told that he is there already.
            Errand(ItemEnum.Apel, QuestManager.AvailableDailyQuest);
            App.Scenes.Current!.Add(nameof(NPCAlias.Tio), new(3, 4)).Add(new NPCInteraction());
        }
        var title = QuestManager.Give(GuidanceQuestType.MeetWithGirls)!.smsInfoTitle;
        Open<smsQuestScreen>(popupName.smsQuest);
        Tap(title);
        Tap("guide");
        Assert.Equal(isThere ? new(3, 4) : default, ArrowPointer.TargetPosition);
        Assert.Equal(!isThere, Seen.Contains(TextLibrary.showText("tX_guidedHere")));
    }

    [Fact]
    public void Whoever_carries_letters_is_led_to_a_reader()
    {
        var title = QuestManager.Give(GuidanceQuestType.CitizenLetters02)!.smsInfoTitle;
        (GameData.currentTime, GameData.daypart) = (12 * 60, dayPart.day);
        // Sets the lowest bit for everybody but Tio, who gets 0. That makes 25 of 26 letters
        // delivered and leaves him as the only reader to be led to.
        GameData.CITIZEN_LETTERS_NPC = [.. GameData.CITIZEN_LETTERS_NPC.Select((letter, who) => who == (int)NPCAlias.Tio ? 0 : letter | 1)];
        DataLoader.addItem(itemLibrary.Get(ItemEnum.SuratWarga));
        Open<smsQuestScreen>(popupName.smsQuest);
        Tap(title);
        Assert.Contains("Letters delivered: 25/26", Seen);
        Tap("guide");
        Tap("yes");
        Assert.Equal((NPCAlias.Tio, null), (ArrowPointer.TargetNPC, Stage.PopUpObject));
    }

    [Theory]
    [InlineData(languageCode.English), InlineData(languageCode.Thai), InlineData(languageCode.French)]
    public void Every_story_can_be_read(languageCode language)
    {
        GameData.language = (int)language;
        // Negative steps are no real quests and are skipped, as are the stories without a plan
        // below.
        foreach (var step in Enum.GetValues<GuidanceQuestType>().Where(step => step >= 0)) QuestManager.Give(step);
        foreach (var story in Enum.GetValues<CommonQuestType>().Where(story => QuestLibrary.instance.Find(story) != QuestPlan.None))
            QuestManager.Give(story, showReminder: false);
        var app = Open<smsQuestScreen>(popupName.smsQuest);
        Faults.None(QuestMessage.Inbox().SelectMany(message =>
        {
            // Each message gets a view of its own and one frame to lay out its text before the
            // labels are measured.
            var view = app.Add(new MessageView(message, new(1180, 752), null));
            Host.Frame();
            // Overflowing text and leftover "VAR" or "$" marks are faults, as is a message without
            // a face. ToArray collects them now, before the view is removed.
            var faults = view.Tree().OfType<Label>()
                .Where(label => !label.Layout.Fits || label.Text.Contains("VAR") || label.Text.Contains('$'))
                .Select(label => label.Text).Concat(message.Look.Length == 0 ? ["no face"] : []).ToArray();
            view.Remove();
            return faults.Select(fault => $"{message.Title}: {fault}");
        }).Concat(TextFits.Faults(app)));
    }
}
