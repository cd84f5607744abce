using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>The requests of extras, by key. A request is open until its number in the saved state is 1.</summary>
public static partial class NPCPlacer
{
    /// <summary>What an extra asks for, and the reward. A daily request is open again every morning.</summary>
    private sealed record Request(int Number, bool IsDaily, ItemEnum[] Rewards)
    {
        public Request(extraNPCQuests quest, params ItemEnum[] rewards) : this((int)quest, false, rewards) { }
        public Request(extraNPCDailyQuests quest, params ItemEnum[] rewards) : this((int)quest, true, rewards) { }

        public ref int Progress => ref (IsDaily ? GameData.unlistedExtraNPCDailyQuests : GameData.unlistedExtraNPCQuests)[Number];
    }

    private static readonly Dictionary<string, Request> requests = new()
    {
        ["kuntiSate"] = new(extraNPCQuests.kuntiSate),
        ["kuntiPaku"] = new(extraNPCQuests.kuntiPaku),
        ["dukunAkik"] = new(extraNPCQuests.dukunAkik, batuJimat_questOnly),
        ["dukunCincin"] = new(extraNPCQuests.dukunCincin, cincinAneh_questOnly),
        ["questBlackGhost"] = new(extraNPCQuests.getBlackGhost, IkanBlackghost),
        ["PesulapPink"] = new(extraNPCQuests.pesulapPink, batuMarmer),
        ["tarikSemangka"] = new(extraNPCQuests.tarikSemangka, HandBag, Kosmetik, Parfum),
        ["questTikus"] = new(extraNPCQuests.questTikus, tikus),
        ["questKerikil"] = new(extraNPCQuests.questKerikil, kerikilWarnaWarni),
        ["questTerpal"] = new(extraNPCQuests.questTerpal, terpal),
        ["questGhostfish"] = new(extraNPCQuests.questGhostfish, Ghostfish),
        ["nasiPakeMieToVoucherBelanja"] = new(extraNPCQuests.nasiPakeMieToVoucherBelanja, VoucherDiscountBelanja),
        ["pudingLeleTobenihPisang"] = new(extraNPCQuests.pudingLeleTobenihPisang, benih_Pisang),
        ["beaconCreamSateToBambu"] = new(extraNPCQuests.beaconCreamSateToBambu, bambu),
        ["batereToWalkiTalkie"] = new(extraNPCQuests.batereToWalkiTalkie, WalkieTalkie),
        ["walkieTalkieToCandyCane"] = new(extraNPCQuests.walkieTalkieToCandyCane, candyCane),
        ["candyCaneToBibitTebu"] = new(extraNPCQuests.candyCaneToBibitTebu, BibitTebu),
        ["sweaterToKulitBinatang"] = new(extraNPCQuests.sweaterToKulitBinatang, kulitBinatang),
        ["sakSemenSecretShop"] = new(extraNPCDailyQuests.infoSecretStore),
        ["tupperwareToFountainPen"] = new(extraNPCDailyQuests.tupperwareToFountainPen, pena),
        ["fountainPenToTupperware"] = new(extraNPCDailyQuests.fountainPenToTupperware, tupperware),
    };

    /// <summary>Requests whose reward cannot be had elsewhere. They open again when the player has lost the reward.</summary>
    private static readonly (string Request, Func<bool> IsLost)[] givenOnce =
    [
        ("pudingLeleTobenihPisang", () => GameData.MARRIED > 0 && LacksBananas),
        ("walkieTalkieToCandyCane", () => LacksSugarCane), ("candyCaneToBibitTebu", () => LacksSugarCane),
        ("sweaterToKulitBinatang", () => Chain.Taken(CommonQuestType.BaskoroQuest5) && !GameData.COW_HOUSE_COMPLETE
            && !Chain.Holds(kulitBinatang)),
        // A player who has missed the date with Imas can ask her once more
        ("nasiPakeMieToVoucherBelanja", () => extraNPCSummonCheck("nasiPakeMieToVoucherBelanja")
            && NPCDataLibrary.getCharacter(NPCAlias.Imas) is { } imas && !Invitation.HasDate(imas)),
    ];

    internal static bool LacksBananas =>
        !Chain.Holds(benih_Pisang) && DataLoader.GetPlantCountByID(plantLibrary.Banana) == 0;
    internal static bool LacksSugarCane => !Chain.Holds(BibitTebu) && !Chain.Holds(BatangTebu)
        && DataLoader.GetPlantCountByID(plantLibrary.SugarCane) == 0;

    internal static IEnumerable<string> RequestKeys => requests.Keys;

    internal static ItemEnum[] RewardsOf(string key) => requests.GetValueOrDefault(key)?.Rewards ?? [];

    internal static bool IsDoneForGood(string key) => requests.GetValueOrDefault(key) is { IsDaily: false, Progress: >= 1 };

    /// <summary>True while the request is open, and for an unknown key.</summary>
    public static bool extraNPCIsMissionDoneCheck(string IDtoCheck) =>
        !requests.TryGetValue(IDtoCheck, out var request) || request.Progress < 1;

    /// <summary>Marks the request as done and gives the player the reward.</summary>
    public static void extraNPCOnQuestCompleteCheck(string IDtoCheck)
    {
        if (!requests.TryGetValue(IDtoCheck, out var request) || request.Progress >= 1 || gameBase.instance is not { } scene) return;
        request.Progress = 1;
        if (IDtoCheck == "kuntiPaku") MeetAsih(scene);
        else if (request.Rewards is [var one])
            scene.InstantiatePopup(popupName.generalReward, new RewardItem(itemLibrary.Get(one)));
        else if (request.Rewards.Length > 0) scene.InstantiatePopup(popupName.multipleRewards, Rewards(request.Rewards));
    }

    /// <summary>Reopens the requests whose reward is lost, as if the player had never heard of them.</summary>
    private static void ReopenRequests()
    {
        foreach (var (key, isLost) in givenOnce)
            if (requests[key].Progress > 0 && isLost()) (requests[key].Progress, QuestManager.takenUnlistedQuest[key]) = (0, false);
    }

    internal static multipleRewardPacket Rewards(params IEnumerable<ItemEnum> items) =>
        new([.. items.Select(item => new QuestReward(0, (int)item, 0))]);

    /// <summary>The white figure turns out to be Asih, who is a resident from now on.</summary>
    private static void MeetAsih(gameBase scene)
    {
        var asih = NPCDataLibrary.getCharacter(NPCAlias.Asih)!;
        scene.InstantiatePopup(popupName.CGscene, new CGScenePacket(CGSceneType.FirstMeet, nameof(NPCAlias.Asih)));
        (asih.firstMeetCutscenePlayed, asih.friendshipStatus) = (true, 1);
        scene.CheckDayPartChange(withPopup: false, forceGenerate: true);
    }
}
