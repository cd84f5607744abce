/*
 * Walks the player through the arrest story as a list of steps, run from first to last. The steps
 * travel mostly with Go, hand over what a quest wants with Deliver, and solve detective scenes
 * with Search or DeliverAndSearch. Progress lives in the game's own quests and static data, not in
 * this class, which is why a step can follow a loaded game. When a quest or a story item that a
 * step needs is missing, CannotException ends the run.
 */
using CoreGame;

namespace Tirovan.Tools;

/// <summary>Plays the arrests, from Julia's evidence to the leader's penthouse. The player does what his messages tell him; he gives
/// himself the things that can be bought, and finds those that only the story has. A game can be saved between any two steps.</summary>
public sealed class Arrests(Player player, Habits he)
{
    /// <summary>
    /// Parents is the house that FindBrandon enters; AskParents goes to bojongLima_rumahOrangtua
    /// instead.
    /// </summary>
    private const string Police = nameof(sceneName.Inside_Police), Parents = nameof(sceneName.inside_RumahBrandonLantai1),
        Sari = nameof(portraitOption.SariLenora);
    private readonly Visits visits = new(player, he);
    private readonly Detective detective = new(player);

    /// <summary>
    /// The sequence matters: steps hand in errands that must have been given by then, and Deliver
    /// throws when one is not there.
    /// </summary>
    public Action[] Steps =>
    [
        Report, HandInEvidence, () => WinWitness(NPCAlias.UstadzDidi, CommonQuestType.BaskoroQuest3),
        () => WinWitness(NPCAlias.Rara, CommonQuestType.BaskoroQuest4), BringStatements, FindWifeGone, BringFirstClues, SearchTheBuilding,
        RaidTheCabin, FetchReport, AskParents, MeetJulia, MendBridge, FindBrandon, DigUpTheMap, BecomeLeader, MoveUp, CollectRent,
    ];

    private void Report()
    {
        SleepFor(GuidanceQuestType.ReportToThePolice);
        Go(Police);
    }

    private void HandInEvidence()
    {
        Go(Police);
        Deliver(CommonQuestType.BaskoroQuest1, "police");
    }

    /// <summary>
    /// Talks up to three times until the witness gives the errand, and not at all if it is already
    /// taken. If it never comes, Deliver throws.
    /// </summary>
    private void WinWitness(NPCAlias witness, CommonQuestType errand)
    {
        visits.Find(witness);
        for (var talks = 0; talks < 3 && !Chain.Taken(errand); talks++)
        {
            he.Use($"{witness}");
            if (Habits.Popup is NPCOptionPopup) he.Press(TextLibrary.showText("tX_talkAspect"));
            he.ReadOn();
        }
        visits.Find(witness);
        Deliver(errand, $"{witness}");
    }

    private void BringStatements()
    {
        Search(nameof(sceneName.area01), "gudangKosong");
        Go(Police);
        Deliver(CommonQuestType.BaskoroQuest2, nameof(portraitOption.BartoKelvan));
    }

    private void FindWifeGone()
    {
        Go(gameBase.HomeScene);
        he.Expect(gameBase.IsWifeKidnapped(), "the wife's abduction");
        Search(gameBase.HomeScene, "papanNama");
    }

    private void BringFirstClues()
    {
        Go(Police);
        Deliver(CommonQuestType.BaskoroQuest5, Sari);
    }

    private void SearchTheBuilding()
    {
        visits.Find(NPCAlias.UstadzDidi);
        DeliverAndSearch(CommonQuestType.BaskoroQuest6, nameof(NPCAlias.UstadzDidi));
    }

    private void RaidTheCabin()
    {
        Go(Police);
        DeliverAndSearch(CommonQuestType.BaskoroQuest7, Sari);
        he.Expect(!gameBase.IsWifeKidnapped(), "the wife's rescue");
    }

    private void FetchReport()
    {
        SleepFor(GuidanceQuestType.GetReportFromPolice);
        Go(Police);
        he.Use("police");
        he.ReadOn();
    }

    private void AskParents()
    {
        visits.Enter(nameof(sceneName.bojongLima_rumahOrangtua), _ => true);
        // When the mother is not in the first room, he goes on to where the first door found there
        // leads.
        if (player.Scene.Find("/characters/ibu") == null) Go(Array.Find(player.Scene.All<enterBuilding>().ToArray(), _ => true)!.LeadsTo!);
        visits.Give(Found(ItemEnum.LaporanDNAForensik_questonly), "ibu");
    }

    private void MeetJulia()
    {
        Go(nameof(sceneName.inside_joysteak));
        he.Use(nameof(NPCAlias.Julia));
        he.ReadOn();
        Deliver(CommonQuestType.BrandonQuest1, nameof(NPCAlias.Julia));
    }

    /// <summary>Mends the bridge at which the road to the house ends.</summary>
    private void MendBridge()
    {
        // The trip cannot reach the house yet, so he only sets out; the check below wants the
        // repair quest to be taken by the time he stops.
        visits.SetOut(nameof(sceneName.Outdoor_RumahBrandon));
        he.Expect(Chain.Taken(GuidanceQuestType.FixBrokenBridge), "the broken bridge");
        Shortcuts.Collect(Construction.Of(itemToBuild.jembatanRusak)!.Materials);
        he.Use("jembatanRusak");
        he.Reach(popupName.itemBuild);
        he.Press("yes");
        he.ReadOn();
    }

    private void FindBrandon()
    {
        visits.Enter(Parents, part => part == dayPart.afternoon);
        DeliverAndSearch(CommonQuestType.BrandonQuest2, "ayahbrandon");
    }

    private void DigUpTheMap()
    {
        // Found throws for a story item that he lacks, so Buy is reached only for tools that he
        // may give himself.
        foreach (var tool in Quest(GuidanceQuestType.FindOlderSenDocument).ItemToGet)
            if (!Chain.Holds(Found(tool))) Shortcuts.Buy(tool);
        Search(nameof(sceneName.area01), "gundukanBrankas");
        // The result is not needed: the call throws unless the search has brought the next step.
        Quest(GuidanceQuestType.BecomeTirovanLeader);
    }

    private void BecomeLeader()
    {
        foreach (var neighbour in NPCDataLibrary.Citizens.ToArray()) visits.Befriend(neighbour.alias, GameData.maxRelationshipLevel);
        // Waits up to three nights for the leader's figure to appear in the scene where he wakes.
        for (var nights = 0; nights < 3 && player.Scene.Find("/characters/Leader_PakSoleh") == null; nights++) visits.Sleep();
        he.Use("Leader_PakSoleh");
        he.ReadOn();
        // Leaves by the first object on the way home. The feast counts as over only when he is at
        // home and the quest is gone.
        he.Use(Ways.First(player.Scene.Name, gameBase.HomeScene).Object!);
        he.ReadOn();
        he.Expect(player.Scene.Name == gameBase.HomeScene && !Chain.Taken(GuidanceQuestType.BecomeTirovanLeader), "the end of the feast");
    }

    private void MoveUp()
    {
        SleepFor(GuidanceQuestType.CollectingShopRent);
        Go(nameof(sceneName.inside_pentHouse));
    }

    /// <summary>Collects the rent on Sundays, at every counter where a person has something for the player.</summary>
    private void CollectRent()
    {
        var rent = TextLibrary.showText("tX_buttonRentalShop");
        // The position of a shop in RENTAL_SHOP_NAME is also its index in
        // RENTAL_SHOP_QUEST_STATUS.
        foreach (var (number, (shop, _)) in GameData.RENTAL_SHOP_NAME.Index())
        {
            // The rent of the penthouse is collected in the lobby; other shops have the counter in
            // their own scene.
            var counter = shop == nameof(sceneName.inside_pentHouse) ? nameof(sceneName.inside_lobby) : shop;
            visits.Enter(counter, _ => gameBase.IsRentalShopReady(shop));
            var keepers = player.Scene.All<NPCInteraction>().ToArray();
            // TakeWhile looks at the status again before each keeper, so the round ends as soon as
            // one of them has settled the rent.
            foreach (var keeper in keepers.TakeWhile(_ => GameData.RENTAL_SHOP_QUEST_STATUS[number] == 0))
            {
                he.Use(keeper.Entity.Name);
                // Reading stops at the rent button, which must be tapped by its label, or when no
                // popup is left.
                he.ReadOn(() => Habits.Popup == null || Sight.Sees(player.Scene, rent));
                player.Wait(0.5f);
                if (Sight.Sees(player.Scene, rent)) player.Tap(rent);
                he.ReadOn();
            }
            he.Expect(GameData.RENTAL_SHOP_QUEST_STATUS[number] == 1, $"the rent of {shop}");
        }
    }

    private void Go(string scene) => visits.Enter(scene, part => part <= dayPart.afternoon);

    /// <summary>
    /// Sleeps at most four nights, and none if the quest is already taken. Quest then throws if it
    /// has not come.
    /// </summary>
    private void SleepFor(GuidanceQuestType step)
    {
        for (var nights = 0; nights < 4 && !Chain.Taken(step); nights++) visits.Sleep();
        Quest(step);
    }

    private void Search(string scene, string spot)
    {
        Go(scene);
        detective.Begin(spot);
        detective.Solve();
        he.ReadOn();
    }

    private void Deliver(CommonQuestType errand, string who, Func<bool>? until = null)
    {
        var quest = QuestManager.GetCommonQuest(errand) ?? throw new CannotException($"nobody has given him {errand}");
        // Spreads the amounts into single things, as each is given on its own: two of A and one of
        // B become A, A, B.
        ItemEnum[] things = [.. quest.reqItemsAmountTarget.SelectMany(wish => Enumerable.Repeat(wish.Key, wish.Value))];
        // Only the last thing gets the stop condition, because the errand is not complete before
        // it.
        foreach (var (i, thing) in things.Index()) visits.Give(Found(thing), who, i == things.Length - 1 ? until : null);
        he.Expect(!Chain.Taken(errand), $"the end of {errand}");
    }

    /// <summary>
    /// The last thing opens the save question, so Deliver must stop reading there. Continuing from
    /// it starts the detective scene, which is why Begin is not called as it is in Search.
    /// </summary>
    private void DeliverAndSearch(CommonQuestType errand, string who)
    {
        Deliver(errand, who, until: () => Habits.Popup?.Name == nameof(popupName.SaveConfirm));
        player.Wait(0.5f);
        he.Press("continue");
        detective.Solve();
        he.ReadOn();
    }

    /// <summary>Returns the thing. It is an error when the story should have given it to the player, and he does not have it.</summary>
    private static ItemEnum Found(ItemEnum thing) =>
        Chain.Holds(thing) || !$"{thing}".EndsWith("questOnly", StringComparison.OrdinalIgnoreCase) ? thing
            : throw new CannotException($"the story has not given him {thing}");

    /// <summary>
    /// Returns the taken quest or throws; some steps call it only for that check.
    /// </summary>
    private static GuidanceQuest Quest(GuidanceQuestType step) =>
        QuestManager.GetGuidanceQuest(step) ?? throw new CannotException($"nobody has given him {step}");
}
