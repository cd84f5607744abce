/*
 * Fills the referral data with invented players and opens the referral popup on a chosen tab. The
 * data must be known before the popup opens, and a scene with a gameBase must already be running.
 * The tab is pressed only after a short tween, so the caller has to let time run after Open
 * returns.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// <summary>The pages for mentors and students, filled as if a service knew some other players.</summary>
internal static class ReferralSamples
{
    private const string Longest = "Maharani Putri Kencana W";

    public static void Open(string tab, int experience, params string[] students)
    {
        // A negative experience leaves the player without a mentor. A student with the code
        // "missing" is listed but gets no player record, which shows the page with an unknown
        // student.
        ReferalManager.Know(
            new()
            {
                CodeReferal = "5a67f44a", PlayerName = Longest, MentorXP = experience, ListMentorRewardStatus = [true],
                ListMentor = experience < 0 ? [] : [new() { CodeReferal = "mentor", Status = true }],
                ListStudent =
                [
                    .. students.Select(code =>
                        new UserReferalColletion.UserStatus { CodeReferal = code, Status = true, Rewards = [true] }),
                ],
            },
            new()
            {
                NormalReward = Lists("money", "item_155", "coupon", "money", "coupon", "item_304"), SpecialReward = Lists("pet_7"),
                MentorXPReward = Lists("item_9", "coupon", "money", "item_260", "coupon"),
            },
            [.. students.Append("mentor").Where(code => code != "missing").Select(code =>
                new UserReferalColletion { CodeReferal = code, PlayerName = Longest, PlayerProgress = [true, true] })]);
        gameBase.instance!.InstantiatePopup(popupName.referralPopup);
        var popup = (ReferralPopup)gameBase.instance.PopUpObject!;
        // When it has started
        App.Tweens.Run(popup, 0, 1, 0.1f, _ => { }).Then(() =>
        {
            // The tabs have to be shown before the search, and Single throws unless exactly one
            // card bears the translated name.
            popup.ShowTabs();
            popup.Tree().Single(widget => widget is CardButton && widget.Name == TextLibrary.showText(tab)).Press();
        });
    }

    /// <summary>
    /// Puts one gift in each inner list, with varied numbers from 1 to 99: the first six are 1, 81,
    /// 62, 43, 24 and 5.
    /// </summary>
    private static List<List<GiftLine>> Lists(params string[] kinds) =>
        [.. kinds.Select((kind, i) => new List<GiftLine> { new(kind, 1 + i * 80 % 99) })];
}
