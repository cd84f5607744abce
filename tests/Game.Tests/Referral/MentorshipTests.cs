/*
 * Tests the bond between mentors and students and the rewards that come from it, also when
 * requests get lost or two players act at the same moment. Meet lays down the players' documents,
 * and SitDown makes one of them the current player. Own is his document as the game knows it,
 * while Stored shows what the service holds. Line counts, cuts or holds back requests. Rewards
 * land in the running game and last only with Save, so many tests sit down again with and without
 * saving.
 */
using CoreGame;

namespace Tirovan.Tests.Referral;

public sealed class MentorshipTests : ReferralTest
{
    private static readonly Claim milestone = new(ClaimKind.Milestone, Budi, 1);
    private static readonly Claim special = new(ClaimKind.Special), level = new(ClaimKind.Level, Ani);

    /// <summary>Who acts, how the players stand before, and what he does.</summary>
    private static readonly Dictionary<string, (string Who, Func<UserReferalColletion[]> Before, Func<Task> Act)> deeds = new()
    {
        ["introduce"] = (Ani, () => [new() { CodeReferal = Ani }], () => Mentorship.Introduce("Ani", default)),
        ["join"] = (Budi, () => [Player(Ani), Player(Budi)], () => Mentorship.Join(Ani, default)),
        ["leave"] = (Budi, () => [Player(Ani, students: [Budi]), Player(Budi, Ani)], () => Mentorship.Leave(default)),
        ["send away"] = (Ani, () => [Player(Ani, students: [Budi]), Player(Budi, Ani)], () => Mentorship.EndWithStudents([Budi], default)),
        ["milestone"] = (Ani, () => [Player(Ani, students: [Budi]), Player(Budi, Ani, progress: 2)], () => Take(milestone)),
        ["special"] = (Ani, Family, () => Take(special)),
        ["level"] = (Budi, () => [Player(Ani, students: [Budi]), Learnt(25)], () => Take(level)),
        ["quest"] = (Budi, () => [Player(Ani, students: [Budi]), Learnt(20)], HandIn),
    };

    /// <summary>
    /// The theory gets just the names, which tell in the results which deed has failed. The
    /// functions are looked up in the dictionary.
    /// </summary>
    public static TheoryData<string> Deeds => [.. deeds.Keys];

    /// <summary>Whichever request gets lost, a second attempt has the same result as a first one without a fault.</summary>
    [Theory, MemberData(nameof(Deeds))]
    public void Nobody_loses_or_gains_when_the_line_breaks(string deed)
    {
        // "before" is a function because each attempt changes the documents and the next one needs
        // fresh ones.
        var (who, before, act) = deeds[deed];
        Begin();
        // What the players have if nothing is done. A deed without any effect would pass all the
        // comparisons below, so the outcome has to differ from this.
        var undone = Outcome();
        Begin();
        Await(Done(act));
        // Read before Outcome, which saves and sits down with other players and may send requests
        // that are not part of the deed.
        var requests = Line.Requests;
        var expected = Outcome();
        Assert.NotEqual(undone, expected);
        // Runs through each request of the deed in four ways: heard by the service or not, and
        // with the line cut once or from then on. A deed of 3 requests is tried 12 times.
        foreach (var staysCut in (bool[])[false, true])
        foreach (var isHeard in (bool[])[false, true])
            for (var request = 1; request <= requests; request++)
            {
                Begin();
                Line.Cut(request, isHeard, staysCut);
                Await(Done(act));
                Line.Mend();
                // After a lost answer the game may not know what the service has already done, so
                // it reads the state again before the second attempt.
                Await(ReferalManager.Refresh(default));
                Await(Done(act));
                var when = $"\nrequest {request}, heard: {isHeard}, cut from then on: {staysCut}";
                // The same words are added on both sides, so that a failure names the request that
                // was cut.
                Assert.Equal(expected + when, Outcome() + when);
            }

        void Begin()
        {
            Line.Mend();
            Meet(before());
            SitDown(who);
            GameData.Reset();
            NPCDataLibrary.resetPetData(-1);
            // Two snacks are what HandIn gives away. The other deeds get them too, so that the
            // count of things starts out the same.
            for (var i = 0; i < 2; i++) DataLoader.addItem(Snack);
            // Mended again after the set-up, so that the deed starts with an intact line.
            Line.Mend();
        }

        // Puts all that can be won or lost into one text. Saving comes first because a reward
        // counts only in a saved game, and the game's own values are read before the loop sits
        // down with other players.
        string Outcome()
        {
            Save();
            var things = itemLibrary.instance.ReferenceItemList.Sum(item => itemLibrary.getTotalItemCount((ItemEnum)item.libraryIndex));
            var outcome = $"Rv {GameData.money}, {GameData.coupon} coupons, {things} things, horse: {GameData.HAVE_HORSE01}";
            foreach (var player in before().Select(player => player.CodeReferal).ToArray())
            {
                SitDown(player);
                outcome += $"\n{player}: {Own.PlayerName}, XP {Own.MentorXP}, {Own.SpesialReward} "
                    + string.Join(' ', Own.ListMentorRewardStatus) + ", "
                    + string.Join(", ", Own.ListMentor.Concat(Own.ListStudent).Select(link =>
                        $"{link.CodeReferal} {link.Status} {string.Join(' ', link.Rewards ?? [])}"));
            }
            return outcome;
        }
    }

    [Fact]
    public void A_reward_is_taken_for_good_when_the_game_is_saved()
    {
        Meet(Player(Ani, students: [Budi]), Player(Budi, Ani, progress: 2));
        SitDown(Ani);
        // The first round is not saved, so its reward is open again after sitting down. That is
        // why the second round can expect Done once more.
        foreach (var isSaved in (bool[])[false, true])
        {
            Assert.Equal(Taking.Done, Await(Take(milestone)));
            Assert.Equal(Taking.Refused, Await(Take(milestone)));
            if (isSaved) Save();
            SitDown(Ani);
            Assert.Equal(isSaved, MentorRewards.IsTaken(milestone));
        }
    }

    [Theory]
    [InlineData(25, 20), InlineData(60, 60)]
    public void A_quest_that_was_not_saved_takes_back_only_what_it_has_brought(int experience, int left)
    {
        Meet(Player(Ani, students: [Budi]), Learnt(20));
        SitDown(Budi);
        for (var i = 0; i < 2; i++) DataLoader.addItem(Snack);
        Await(Done(HandIn));
        Assert.Equal(25, Own.MentorXP);
        // On another computer he may have learnt more since then
        Write(Budi, new() { ["MentorXP"] = experience });
        SitDown(Budi);
        Assert.Equal(left, Own.MentorXP);
    }

    /// <summary>This holds whichever of the two says goodbye, and until the reward is in a saved game.</summary>
    [Theory]
    [InlineData(Ani), InlineData(Budi)]
    public void What_two_have_earned_together_outlives_their_parting(string who)
    {
        // Budi has 120 points and four of the six milestones, so there is something to take on
        // both sides after the parting.
        var student = Learnt(120);
        student.PlayerProgress = [true, true, true, true, false, false];
        Meet(Player(Ani, students: [Budi]), student);
        SitDown(who);
        if (who == Ani) Await(Mentorship.EndWithStudents([Budi], default));
        else Assert.True(Await(Mentorship.Leave(default)));
        foreach (var player in (string[])[Ani, Budi])
        {
            // The rest can be taken once per sitting. Without saving it is there again in the
            // second round. After that it is saved, and the check below the loop finds nothing
            // more.
            foreach (var isSaved in (bool[])[false, true])
            {
                SitDown(player);
                Assert.NotEmpty(Await(MentorRewards.TakeRest(default)));
                Assert.Empty(Await(MentorRewards.TakeRest(default)));
                if (isSaved) Save();
            }
            SitDown(player);
            Assert.Empty(Await(MentorRewards.TakeRest(default)));
        }
        // The last to sit down was Budi, so this is his document. Sent away by his mentor he keeps
        // his 120 points, but if he leaves by himself they fall to 0.
        Assert.Equal(who == Ani ? 120 : 0, Own.MentorXP);
    }

    [Fact]
    public void Three_students_who_have_reached_everything_need_not_stay()
    {
        Meet(Family());
        SitDown(Ani);
        // Budi goes before the reward is taken, so it must count what he had reached and not who
        // is still there.
        Await(Mentorship.EndWithStudents([Budi], default));
        Assert.Equal(Taking.Done, Await(Take(special)));
        Assert.Equal(Taking.Refused, Await(Take(special)));
    }

    [Fact]
    public void Who_closes_the_page_too_early_keeps_his_things()
    {
        Meet(Player(Ani, students: [Budi]), Player(Budi, Ani));
        SitDown(Budi);
        DataLoader.addItem(Snack, 3);
        using var page = new CancellationTokenSource();
        // Not awaited yet, so that the state in the middle of the hand-in can be seen.
        var handingIn = new MentorQuest(0, Snack, 1).HandIn(page.Token);
        // The quest asks for 1 snack, yet none of the 3 is in reach while the request is under
        // way.
        Assert.Equal(0, itemLibrary.getTotalItemCount(ItemEnum.Snack));
        page.Cancel();
        Assert.ThrowsAny<OperationCanceledException>(() => Await(handingIn));
        // All 3 are back in the first slot and no money was paid.
        Assert.Equal((new BagSlot((int)ItemEnum.Snack, 3), 0), (GameData.Backpack[0], GameData.money));
    }

    [Theory]
    [InlineData("", "tX_codeMustNotNull")]
    [InlineData(Ani, "tX_mentorMustbeOther")]
    [InlineData(Budi, "tX_mentorHasBecomeStudent")]
    [InlineData(Cici, "tX_mentorHasToBeNew")]
    [InlineData(Dodi, "tX_mentorHasFullStudent")]
    [InlineData("e0000000", "tX_noMentorFound")]
    [InlineData("f0000000", "tX_playerHasBecomeStudentInMentorList")]
    public void Not_everybody_can_be_a_mentor(string code, string reason)
    {
        // Sets up one reason per code: Budi is Ani's student, Cici is already in her list of
        // mentors, Dodi has three students, and e0000000 does not exist.
        var ani = Player(Ani, students: [Budi]);
        ani.ListMentor.Add(new() { CodeReferal = Cici });
        var former = Player("f0000000", students: [Ani]);
        // The bond with this player is over, but the entry remains in his list and is enough for a
        // refusal.
        former.ListStudent[0].Status = false;
        Meet(ani, Player(Budi, Ani), Player(Cici), Player(Dodi, students: ["1", "2", "3"]), former);
        SitDown(Ani);
        Assert.Equal(reason, Await(Mentorship.Join(code, default)));
        Assert.Null(Own.Mentor);
        Assert.DoesNotContain(Ani, $"{Stored(Dodi)}");
        // The one entry is Cici's from the set-up, so the refused request has added nothing.
        Assert.Single(Stored(Ani)["ListMentor"]!.AsArray());
    }

    [Fact]
    public void Two_who_want_to_learn_from_each_other_do_not_both_get_their_wish()
    {
        // Only Budi's document knows of the bond, as Ani's has no students. The refusal therefore
        // cannot rest on her own list.
        Meet(Player(Ani), Player(Budi, Ani));
        SitDown(Ani);
        Assert.Equal("tX_playerHasBecomeStudentInMentorList", Await(Mentorship.Join(Budi, default)));
    }

    /// <summary>Their requests reach the service by turns.</summary>
    [Theory]
    [InlineData(Ani, Budi), InlineData(Budi, Ani)]
    public void Of_two_who_ask_each_other_at_the_same_moment_one_is_heard(string first, string second)
    {
        Meet(Player(Ani), Player(Budi));
        // ReferalManager knows one player at a time, so what each of the two knows is kept here
        // between turns.
        var (known, joining) = (new Dictionary<string, UserReferalColletion>(), new Dictionary<string, Task>());
        foreach (var player in (string[])[first, second])
        {
            SitDown(player);
            known[player] = Own;
        }
        Line.Hold();
        TakeTurn(first, () => joining[first] = Mentorship.Join(second, default));
        TakeTurn(second, () => joining[second] = Mentorship.Join(first, default));
        // Lets one request through per turn and player, so that the two attempts interleave step
        // by step until both have an answer.
        while (joining.Values.Any(task => !task.IsCompleted))
            foreach (var (player, _) in joining.Where(one => !one.Value.IsCompleted)) TakeTurn(player, Line.LetThrough);

        Line.Mend();
        var students = 0;
        // Exactly one may end up with a mentor, and that mentor's stored list must hold this
        // student and nobody else. A bond known to one side only would fail here.
        foreach (var (player, other) in ((string, string)[])[(Ani, Budi), (Budi, Ani)])
        {
            SitDown(player);
            if (Own.Mentor == null) continue;
            students++;
            Assert.Equal(player, Assert.Single(Stored(other)["ListStudent"]!.AsArray())!["CodeReferal"]!.ToString());
        }
        Assert.Equal(1, students);

        // Plays until the player has sent another request or has his answer
        void TakeTurn(string player, Action act)
        {
            SYSTEM.User.ID = player;
            // Puts back what this player knew after his last turn. Without it he would act on what
            // the other one has just learnt.
            ReferalManager.Know(known[player], ReferalManager.RewardReferal!);
            var before = Line.Requests;
            act();
            // act must have filled joining[player] by now, as the loop reads it. The pause gives
            // other threads time to work, and the limit keeps a turn from waiting forever.
            for (var i = 0; i < 20_000 && Line.Requests == before && !joining[player].IsCompleted; i++)
            {
                Host.Frame();
                Thread.Sleep(1);
            }
            known[player] = Own;
        }
    }

    private static Task<Taking> Take(Claim claim) => MentorRewards.Take(claim, MentorRewards.Of(claim), default);

    /// <summary>
    /// Await is used with tasks that have a result, so a plain Task is wrapped. Its exceptions
    /// still come through.
    /// </summary>
    private static async Task<bool> Done(Func<Task> act)
    {
        await act();
        return true;
    }

    private static UserReferalColletion[] Family() =>
        [Player(Ani, students: [Budi, Cici, Dodi]), .. new[] { Budi, Cici, Dodi }.Select(code => Player(code, Ani, progress: 6))];

    /// <summary>
    /// Budi as Ani's student, with the given points in his document.
    /// </summary>
    private static UserReferalColletion Learnt(int experience)
    {
        var student = Player(Budi, Ani);
        student.MentorXP = experience;
        return student;
    }

    private static Task HandIn() => new MentorQuest(0, Snack, 2).HandIn(default);
    private static InventoryItemBase Snack => itemLibrary.Get(ItemEnum.Snack);
}
