namespace CoreGame;

/// <summary>Errands of the residents: a fish, a thing that can be found, or a job to try out.</summary>
internal static class DailyErrands
{
    /// <summary>Mornings until the offer is withdrawn.</summary>
    private const int OfferDays = 3;
    private const int LeastCoupons = 4, MostCoupons = 6;

    private static readonly NPCAlias[] errandGivers =
    [
        NPCAlias.Nabila, NPCAlias.Isma, NPCAlias.Sarah, NPCAlias.Windy, NPCAlias.Tio, NPCAlias.KakekSen, NPCAlias.BuTuti, NPCAlias.DrDimas,
        NPCAlias.BangTigor, NPCAlias.MpokLela, NPCAlias.KakSeno, NPCAlias.Arpat, NPCAlias.Alex, NPCAlias.TehImas, NPCAlias.Nopandi,
        NPCAlias.PakTatang, NPCAlias.UstadzDidi, NPCAlias.Lina, NPCAlias.Rara, NPCAlias.Shelli, NPCAlias.Citra, NPCAlias.Jessica,
        NPCAlias.Tasya, NPCAlias.PakSoleh, NPCAlias.BuNoer,
    ];

    /// <summary>Every morning new errands take the place of old ones.
    /// There is at most one errand of each kind, and each comes from somebody else.</summary>
    public static void Renew()
    {
        QuestManager.AvailableDailyQuest.RemoveAll(quest => quest.inactivityDurationCount < 1);
        var errands = QuestManager.AvailableDailyQuest.Concat(QuestManager.takenDailyQuest).ToList();
        var givers = errandGivers.Except(errands.Select(quest => (NPCAlias)quest.owner)).ToList();
        Ask(QuestCategory.Fishing);
        Ask(QuestCategory.GatherItem);
        Ask(QuestCategory.JobBoard);

        void Ask(QuestCategory category)
        {
            if (errands.Exists(quest => quest.category == category)) return;
            var giver = givers[App.Random.Next(givers.Count)];
            givers.Remove(giver);
            Offer(category, giver);
        }
    }

    /// <summary>Adds an errand to those on offer, unless the resident is gone or in grief, hardly knows the player or has nothing to ask
    /// for.</summary>
    public static void Offer(QuestCategory questCategory, NPCAlias QuestOwner)
    {
        if (QuestOwner == NPCAlias.Milah || !TownRoster.Has(QuestOwner) || TownRoster.IsMissing(QuestOwner)
            || QuestOwner == NPCAlias.TehImas && StoryFacts.IsMourning
            || NPCDataLibrary.getCharacter(QuestOwner) is not { friendshipStatus: not 0, relationshipLevel: >= 1 }) return;
        if (FindErrand(questCategory, QuestOwner) is not var (wish, prices, coupons))
        {
            Log.Info($"{QuestOwner} has no {questCategory} errand");
            return;
        }
        var reward = App.Random.Next(2) == 1
            ? itemLibrary.getItemBasedOnValue(prices.Low, prices.High)
            : Draw(itemData.vegetableProbNgidam);
        var quest = new Quest
        {
            managerType = QuestManagerType.DailyQuest, canBeCanceled = true, id = NewId(),
            inactivityDuration = OfferDays, inactivityDurationCount = OfferDays,
        };
        quest.InitiateQuest((int)QuestOwner, QuestType.NormalQuest, questCategory, [wish],
            [new(0, reward, Math.Clamp((int)MathF.Round(coupons), LeastCoupons, MostCoupons))]);
        QuestManager.AvailableDailyQuest.Add(quest);
    }

    /// <summary>A number that no other errand has.</summary>
    public static string NewId()
    {
        string id;
        do id = $"{App.Random.Next(int.MinValue, int.MaxValue)}";
        while (id == "-1" || QuestManager.AvailableDailyQuest.Concat(QuestManager.takenDailyQuest).Any(quest => quest.id == id));
        return id;
    }

    /// <summary>What the resident asks for, the price range of the present in return, and the coupons. Null when there is nothing to ask
    /// for.</summary>
    private static (QuestRequirement Wish, (int Low, int High) Prices, float Coupons)? FindErrand(QuestCategory category, NPCAlias owner)
    {
        if (category == QuestCategory.JobBoard)
        {
            if (JobsToTry(owner) is not { Length: > 0 } jobs) return null;
            var job = jobs[App.Random.Next(jobs.Length)];
            return (new(job.jobName), (2 * job.paymentPerHour, 4 * job.paymentPerHour), job.paymentPerHour / 5f);
        }
        var isFish = category == QuestCategory.Fishing;
        var wanted = Draw(isFish ? Findable.Fish : Findable.Things);
        if (itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(wanted) is not { } item) return null;
        return (new(item, 1, false), (item.buyPrice, 2 * item.buyPrice), item.sellPrice / (isFish ? 6 : 1.5f));
    }

    /// <summary>Jobs that the player could have but has never done. A resident does not ask for help with his own job.</summary>
    private static jobBase[] JobsToTry(NPCAlias owner) =>
    [
        .. JobLibrary.instance.InTheStreets.Where(job => new JobCheck(job).TakesHim && !JobLibrary.HasWorkedAs(job.jobName)
            && (owner, job.jobName) is not ((NPCAlias.Nopandi, jobType.Sekdes) or (NPCAlias.Arpat, jobType.PenjagaWarnet))),
    ];

    private static int Draw(Randomizer.ProbItem<int>[] table) =>
        itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, table, false, false);
}
