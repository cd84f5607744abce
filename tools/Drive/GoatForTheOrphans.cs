/*
 * Plays a chain of quests through the game's own scenes, talks and popups, with `Visits` finding
 * people and handing things over and `Habits` walking, clicking and reading. `Steps` has to be run
 * in order, since each action builds on the quests and items that earlier ones left in the game.
 * Progress is kept in the game's data and not in this object. A failed `he.Expect` throws and so
 * ends the playthrough at the step that went wrong.
 */
using CoreGame;

namespace Tirovan.Tools;

/// <summary>Plays Eid al-Adha with the orphans, from their biscuits to their feast. The player gives himself the things that are asked
/// for, but he has to find and ask the people himself. A game can be saved between any two of the `Steps`.</summary>
public sealed class GoatForTheOrphans(Player player, Habits he)
{
    private const string Children = "anakyatim", Seller = "penjualKurban";
    private readonly Visits visits = new(player, he);

    public Action[] Steps =>
    [
        BuyBiscuits, () => Ask(NPCAlias.PakSoleh, CommonQuestType.IdulAdha2025Quest1),
        () => Help(NPCAlias.Nopandi, CommonQuestType.IdulAdha2025Quest2),
        () => Help(NPCAlias.Alex, CommonQuestType.IdulAdha2025Quest3),
        () => Help(NPCAlias.BuTuti, CommonQuestType.IdulAdha2025Quest4),
        () => Bring(CommonQuestType.IdulAdha2025Quest1, next: CommonQuestType.IdulAdha2025Quest5),
        CatchTheGoats, () => Bring(CommonQuestType.IdulAdha2025Quest5, next: CommonQuestType.IdulAdha2025Quest6), FeedTheGoats, GoHome,
    ];

    private void BuyBiscuits()
    {
        visits.Enter(nameof(sceneName.area04), _ => true);
        Accept(Children);
        he.ReadOn();
        he.Expect(Chain.Taken(GuidanceQuestType.IdulAdha2025), "the way to Pak Soleh");
    }

    private void Ask(NPCAlias who, CommonQuestType errand)
    {
        visits.GetToKnow(who);
        visits.Find(who);
        Accept($"{who}");
        he.ReadOn();
        he.Expect(Chain.Taken(errand), $"{errand}");
    }

    /// <summary>
    /// Gives one thing for each entry of the errand's `ItemToGet`. The errand has to end through
    /// these gifts, because the last check wants it gone and an envelope in the bag.
    /// </summary>
    private void Help(NPCAlias who, CommonQuestType errand)
    {
        Ask(who, errand);
        // The copy keeps the loop valid even if a gift changes the errand's list.
        foreach (var thing in QuestManager.GetCommonQuest(errand)!.ItemToGet.ToArray())
        {
            visits.Find(who);
            visits.Give(thing, $"{who}");
        }
        he.Expect(!Chain.Taken(errand) && Chain.Holds(ItemEnum.amplop_Sumbangan_questonly), "an envelope");
    }

    private void Bring(CommonQuestType errand, CommonQuestType next)
    {
        // `Single` throws unless the errand asks for exactly one kind of thing.
        var (thing, count) = QuestManager.GetCommonQuest(errand)!.reqItemsAmountTarget.Single();
        he.Expect(itemLibrary.getTotalItemCount(thing) == count, $"{count} {thing}");
        // Pak Soleh is looked for before the first gift and again after each one; the gifts stop
        // when the errand is no longer taken.
        for (visits.Find(NPCAlias.PakSoleh); Chain.Taken(errand); visits.Find(NPCAlias.PakSoleh))
            visits.Give(thing, nameof(NPCAlias.PakSoleh));
        he.Expect(Chain.Taken(next), $"{next}");
    }

    private void CatchTheGoats()
    {
        visits.Enter(nameof(sceneName.area06), _ => true);
        Accept(Seller);
        var catcher = new GoatCatcher(player);
        player.Until(() => player.Scene.Name == nameof(sceneName.minigame_IdulAdha), "the goats", 10);
        catcher.Begin();
        he.Expect(catcher.Catch() == IdulAdha_gameBase.targetGoal, "three goats");
        player.Wait(2.2f);
        player.Press(nameof(Tirovan.Engine.Key.Enter), 0.1f);
        // This call returns as soon as the scene has changed, even with a popup open. The next one
        // reads on until the player is free.
        he.ReadOn(() => player.Scene.Name == nameof(sceneName.area06));
        he.ReadOn();
        he.Expect(itemLibrary.getTotalItemCount(ItemEnum.kwitansiPembelianKurban_questonly) == 1, "a receipt");
        he.Expect(player.Scene.Find($"/characters/{Seller}") == null, "the seller's rest");
    }

    private void FeedTheGoats()
    {
        // If the errand was never taken, the loop is skipped and the check below fails.
        while (Chain.Taken(CommonQuestType.IdulAdha2025Quest6))
        {
            visits.Find(NPCAlias.PakSoleh);
            visits.Give(ItemEnum.rumputKering, nameof(NPCAlias.PakSoleh));
        }
        he.Expect(IsAtTheFeast && GameData.IDUL_ADHA_2025_EVENT.All(step => step == 1), "the feast");
    }

    private void GoHome()
    {
        he.Use("/portals/to home");
        he.ReadOn(() => !IsAtTheFeast);
        he.ReadOn();
    }

    private bool IsAtTheFeast => player.Scene.Name == nameof(sceneName.PantiAsuhan);

    /// <summary>
    /// Works only in the scene where `who` stands. The button is found by its translated text, so
    /// the language does not matter.
    /// </summary>
    private void Accept(string who)
    {
        he.Use(who);
        visits.Choose(button => button.Text == TextLibrary.showText("tX_IdulAdhaEvent"));
    }
}
