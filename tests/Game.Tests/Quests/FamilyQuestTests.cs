/*
 * Plays the family's quests through whole nights against the static state in GameData and
 * QuestManager. Sleep passes a night and hands back the popup packets of the morning; those named
 * startQuest carry an offered quest. Accept moves that quest from its available list to its taken
 * list, after which CheckQuestItem or a finish method completes it, and the test reads the effect
 * from the pregnancy, growth or school counters. The constructor sets up the marriage for every
 * test, and BearChild adds the child where one is needed. Failure is tested by planting quests or
 * flags directly, then sleeping or calling the timeout check.
 */
using CoreGame;
using Tirovan.Tests.Days;

namespace Tirovan.Tests.Quests;

/// <summary>A family's years: cravings, growth, toys and school, morning after morning.</summary>
public sealed class FamilyQuestTests : NightTest
{
    /// <summary>
    /// The constructor and the tests write to this very object, so it has to stay the one that the
    /// game code reads for WIFE_ID.
    /// </summary>
    private static readonly NPCData wife = NPCDataLibrary.getCharacter(NPCAlias.Tasya)!;

    public FamilyQuestTests()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN, GameData.money) = (1, (int)NPCAlias.Tasya, 3, 1_000_000);
        (wife.friendshipStatus, wife.relationshipLevel) = (1, 6);
        // By week 11 the debt quest is no longer handed out.
        GameData.CURRENT_WEEK = 11;
    }

    /// <summary>
    /// Growth goes straight into CHILD_GROWTHLEVEL: 0 starts the whole childhood, 20 gives a child
    /// who is not yet a pupil, and at 100 growth is over and the next Sleep brings school.
    /// </summary>
    private static void BearChild(int growth)
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.pregnant] = GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.baby] = 1;
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = (true, "Budi", 1, growth);
    }

    /// <summary>Takes what is offered, as the player does with a tap.</summary>
    private static T Accept<T>(List<T> offered, List<T> taken, T quest)
    {
        // Removing comes first and must succeed, so an offer that is shown but missing from its
        // available list fails here.
        Assert.True(offered.Remove(quest));
        taken.Add(quest);
        return quest;
    }

    [Fact]
    public void Twenty_cravings_make_a_pregnancy()
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.pregnant] = 1;
        var wishes = new List<int>();
        // The limit of 100 nights turns a pregnancy that stalls into a failed assertion instead of
        // an endless loop.
        for (var night = 0; night < 100 && GameData.WIFE_PREGNANTLEVEL < 100; night++)
        {
            // The offers are copied before the body accepts and completes quests, so nothing it
            // changes can disturb the loop.
            var offers = Sleep().Where(packet => packet._popupName == popupName.startQuest).ToArray();
            foreach (var offer in offers)
            {
                var quest = Accept(
                    QuestManager.AvailableNgidamQuest, QuestManager.takenNgidamQuest, ((giveQuestAspect)offer.passedData!)._quest!);
                wishes.Add(quest.requirement.Single().item.itemID);
                // The craving is due the next day, which falls in the next week only from day 6:
                // in week 11, day 5 gives 11 + 6 / 7 = 11, but day 6 gives 11 + 7 / 7 = 12.
                Assert.Contains($"week {GameData.CURRENT_WEEK + (GameData.DAY + 1) / 7}", quest.Texts.SMSdescription);
                Assert.True(QuestManager.CheckQuestItem(wishes[^1], wife, out _));
            }
        }
        // Twenty wishes fill the level to 100, an average of five points each.
        Assert.Equal((100, 20), (GameData.WIFE_PREGNANTLEVEL, wishes.Count));
        // Some wishes must come from this table and some from outside it, hence neither 0 nor 20
        // is accepted.
        var fruits = wishes.Count(wish => itemData.vegetableProbNgidam.Any(row => row.objValue == wish));
        Assert.InRange(fruits, 1, 19);
        Sleep();
        Assert.Empty(QuestManager.AvailableNgidamQuest);
    }

    [Fact]
    public void A_craving_that_is_forgotten_fails_with_a_word()
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.pregnant] = 1;
        QuestManager.startNgidamQuest();
        var quest = Accept(QuestManager.AvailableNgidamQuest, QuestManager.takenNgidamQuest, QuestManager.AvailableNgidamQuest[0]);
        quest.isActive = true;
        // Read before the night, because the day it names is tomorrow; showDay gives that same day
        // only after the first Sleep.
        var message = quest.Texts.SMSdescription;
        Sleep();
        Assert.False(quest.isDone);
        Assert.Contains(timeTool.showDay(), message);
        // The first night leads into the day of the deadline and the quest is still open; this
        // second one passes it and brings the failure.
        Assert.Contains(quest.Texts.QuestFailedConversation, Said(Sleep()));
        Assert.Equal((QuestStatus.Failed, 0), (quest.status, GameData.WIFE_PREGNANTLEVEL));
    }

    /// <summary>From the first day to the school bag: everything the child needs can be had, and nothing repeats without end.</summary>
    [Fact]
    public void A_child_grows_up()
    {
        BearChild(0);
        var needs = new HashSet<ChildGrowthQuestType>();
        for (var night = 0; night < 200 && GameData.CHILD_GROWTHLEVEL < 100; night++)
            foreach (var offer in Sleep().Where(packet => packet._popupName == popupName.startQuest).ToArray())
            {
                var quest = Accept(QuestManager.AvailableChildGrowthQuest, QuestManager.takenChildGrowthQuest,
                    ((childGrowthQuestAspect)offer.passedData!)._quest);
                needs.Add(quest.questType);
                switch (quest.questType)
                {
                    case ChildGrowthQuestType.huntShoppingItem or ChildGrowthQuestType.findRegularItem:
                        // A quest fills the item field that suits its type, and the larger of the
                        // two is the filled one as long as the other stays lower.
                        Assert.True(QuestManager.CheckQuestItem(Math.Max(quest.itemToShop, quest.itemToGet), wife, out _));
                        break;
                    case ChildGrowthQuestType.deliveryMan:
                        Assert.NotEqual(default, quest.deliveryCoordinate);
                        goto default;
                    case ChildGrowthQuestType.buildRoom:
                        // Nothing is built here; the flag is set first so that the room counts as
                        // complete when the quest is finished.
                        GameData.CHILDROOM_COMPLETE = true;
                        goto default;
                    default:
                        QuestManager.finishChildGrowthQuest(quest);
                        break;
                }
            }
        Assert.Equal(100, GameData.CHILD_GROWTHLEVEL);
        // The cases above name four types, so at least one more must have come through default.
        Assert.Equal(5, needs.Count);
        Assert.Equal(3, QuestManager.AvailableAbilityToyQuest.Count);
        Assert.All(QuestManager.AvailableAbilityToyQuest,
            toy => Assert.Equal(5, toy.requirement.Select(wish => wish.item.itemID).Distinct().Count()));
    }

    [Fact]
    public void While_the_wife_is_missing_nobody_asks_for_anything()
    {
        BearChild(20);
        GameData.BASKORO_ARRESTED_EVENT[5] = 1;
        QuestManager.takenChildGrowthQuest.Add(new() { activeDurationCount = 5 });
        Assert.DoesNotContain(Sleep(), packet => packet._popupName == popupName.startQuest);
        // The quest leaves the taken list without reaching the dead one: it is dropped, not
        // failed.
        Assert.Empty(QuestManager.takenChildGrowthQuest);
        Assert.Empty(QuestManager.deadChildGrowthQuest);
    }

    [Fact]
    public void While_the_family_is_missing_nothing_counts_against_the_player()
    {
        BearChild(100);
        (GameData.CHILD_SCHOOL_STATUS, GameData.CHILD_SCHOOL_SCORE, GameData.DAY) = (true, 60, (int)dayEnum.Sunday);
        (wife.scheduledForHoneymoon, GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped]) = (true, 1);
        (GameData.WIFE_LATE_COMPLAIN_STATUS, GameData.CHILD_LATE_COMPLAIN_STATUS) = (true, true);
        QuestManager.AvailableChildSchoolQuest.Add(new() { inactivityDurationCount = 0 });
        QuestManager.takenChildSchoolQuest.Add(new() { activeDurationCount = 0 });
        var friendship = wife.relationshipXp;
        Sleep();
        // Sleep has passed the night; the check that also runs by the clock is called separately,
        // and it must not take marks either.
        QuestManager.checkChildSchoolQuestTimeOutAndScore();
        Assert.Equal((60, friendship, true), (GameData.CHILD_SCHOOL_SCORE, wife.relationshipXp, wife.scheduledForHoneymoon));
        Assert.Empty(QuestManager.AvailableChildSchoolQuest);
        Assert.Empty(QuestManager.takenChildSchoolQuest);
        // He finds her on the next Sunday, too late for the journey
        GameData.DAY = (int)dayEnum.Saturday;
        Sleep();
        // The flag falls on Sunday, between two nights, so the night into Monday is an ordinary
        // one, and still neither friendship nor the honeymoon may suffer.
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] = 0;
        Sleep();
        Assert.Equal((friendship, true), (wife.relationshipXp, wife.scheduledForHoneymoon));
    }

    [Theory]
    [InlineData(false, 50, "Budi has just fallen asleep")]
    [InlineData(true, 40, "eyes open at school"), InlineData(true, 0, "eyes open at school")]
    public void A_late_trip_costs_marks_only_where_there_are_some(bool isPupil, int marks, string said)
    {
        BearChild(isPupil ? 100 : 20);
        (GameData.CHILD_SCHOOL_STATUS, GameData.CHILD_LATE_COMPLAIN_STATUS) = (isPupil, true);
        // A complaint costs a pupil ten marks but never goes below zero: 50 becomes 40, while 5
        // becomes 0. The child who is no pupil keeps his 50.
        GameData.CHILD_SCHOOL_SCORE = marks > 0 ? 50 : 5;
        Assert.Contains(Said(Sleep()), line => line.Contains(said));
        Assert.Equal(marks, GameData.CHILD_SCHOOL_SCORE);
    }

    [Fact]
    public void School_wants_something_every_few_days_and_marks_tell()
    {
        BearChild(100);
        Sleep();
        Assert.True(GameData.CHILD_SCHOOL_STATUS);
        var days = new List<int>();
        for (var night = 0; night < 70; night++)
        {
            Sleep();
            // Goes on only when exactly one quest is on offer; other mornings are skipped.
            if (QuestManager.AvailableChildSchoolQuest is not [var quest]) continue;
            days.Add(GameData.DAY);
            Accept(QuestManager.AvailableChildSchoolQuest, QuestManager.takenChildSchoolQuest, quest);
            // A wish for a thing is met by handing it over, and a quest without one is finished
            // directly.
            if (SchoolWishes.WishOf(quest) is not ItemEnum.none and var wish)
                Assert.True(QuestManager.CheckQuestItem((int)wish, null, out _));
            else QuestManager.finishChildSchoolQuest(quest);
        }
        // Seventy nights are ten weeks, so this allows one to three quests a week on average; days
        // above 4 are the weekend.
        Assert.InRange(days.Count, 10, 30);
        Assert.DoesNotContain(days, day => day > 4);
        Assert.Equal(100, GameData.CHILD_SCHOOL_SCORE);

        // This offer is left lying, and a single Sleep takes ten marks for it.
        QuestManager.AvailableChildSchoolQuest.Add(new() { inactivityDurationCount = 2 });
        Sleep();
        Assert.Equal(90, GameData.CHILD_SCHOOL_SCORE);
    }

    [Fact]
    public void Breakfast_is_due_within_an_hour()
    {
        BearChild(100);
        GameData.CHILD_SCHOOL_STATUS = true;
        // Times are minutes of the day: taken at 400, the meal is still in time at 459, after 59
        // minutes, and late at 460, after 60. Lateness costs 20 of the 60 marks that the test
        // starts with.
        QuestManager.takenChildSchoolQuest.Add(new() { questType = ChildSchoolQuestType.giveFood, foodTimeTaken = 400 });
        GameData.currentTime = 459;
        QuestManager.checkChildSchoolQuestTimeOutAndScore();
        Assert.Equal(60, GameData.CHILD_SCHOOL_SCORE);
        GameData.currentTime = 460;
        QuestManager.checkChildSchoolQuestTimeOutAndScore();
        Assert.Equal(40, GameData.CHILD_SCHOOL_SCORE);
        Assert.Empty(QuestManager.takenChildSchoolQuest);
    }
}
