namespace CoreGame;

/// <summary>What is new every morning.</summary>
internal static class Mornings
{
    private const int NewcomersWeeks = 4;

    /// <summary>Who or what can be heard at the door, in this order. Their lines stand in extras/Mornings and take turns.</summary>
    private static readonly string[] atTheDoor =
    [
        "Rooster", nameof(NPCAlias.BuNoer), "Kettle", nameof(NPCAlias.Tio), nameof(NPCAlias.Lina), "Vegetables",
        nameof(NPCAlias.GengGosip), "Broom", nameof(NPCAlias.Rara), nameof(NPCAlias.PakSoleh),
    ];

    public static void ForgetYesterday()
    {
        (GameData.havePrayed, GameData.lastPrayTime) = (false, dayPart.none);
        (GameData.prayerEffectActive, GameData.prayerEffectActiveRewards) = ([0, 0], [25, 3]);
        GameData.JOKOSENO_SPAWN_SCENE = "";
        GameData.PlayIndependenceGamesToday = GameData.PLAYER_GET_CANDIED_FRUITS_DAILY = GameData.RECEIVED_SANTA_GIFT = false;
        GameData.haveRewardedAdToday = GameData.haveRewardedAdWorkToday = false;
    }

    /// <summary>Replaces yesterday's newest things by old ones, because they are only new for a day.</summary>
    public static void AgeFashions()
    {
        DataLoader.swapItem(ItemEnum.MainanKekinian, ItemEnum.MainanLama);
        DataLoader.swapItem(ItemEnum.SnackKekinian, ItemEnum.SnackLama);
        DataLoader.swapItem(ItemEnum.takjil, ItemEnum.takjilBasi);
    }

    public static void RestoreStrength()
    {
        GameData.energy = GameData.maxEnergy;
        GameData.intGainToday = GameData.strGainToday = GameData.lukGainToday = GameData.commGainToday = 0;
        GameData.constructionGainToday = GameData.farmingGainToday = GameData.financeGainToday = GameData.managementGainToday = 0;
        GameData.WIFE_SkillGainToday = new int[GameData.WIFE_SKILL.Length];
        GameData.PARENT_MEAT_DAILY_REWARDS = GameData.motherHasGivingFoodToday = false;
        GameData.childDeliveredToSchool = GameData.CHILD_RECEIVED_GIFT_TODAY = false;
        GameData.currentSecondDateOwnerTalk = -1;
    }

    public static void MeetResidentsAnew()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList)
        {
            resident.hasReceivedGift = resident.hasTalkedToday = false;
            Dates.CheckDates(resident);
        }
    }

    public static void MeetPetsAnew()
    {
        foreach (var pet in NPCDataLibrary.petDataList) pet.hasReceivedGift = false;
    }

    /// <summary>Gives each pet without a home another place in town.</summary>
    public static void MovePets()
    {
        if (!PetSystem.AreAbout) return;
        NPCDataLibrary.resetPetLocation();
        NPCDataLibrary.setPetLocation();
    }

    public static void ForgetStrangersRequests()
    {
        GameData.unlistedExtraNPCDailyQuests = new int[GameData.unlistedDailyQuestsLength];
        QuestManager.takenUnlistedQuest = [];
        GameData.hasTakjilGivenToday = false;
    }

    /// <summary>Once the debt is paid, the minimarket sends its uniform to a player who has worked in a shop.
    /// The uniform opens its list of jobs.</summary>
    public static void SendUniform()
    {
        if (!Remark.CanBeHeard || GameData.CURRENT_WEEK <= GameData.weeklyDebt.Length || !JobLibrary.HasWorkedAs(jobType.PenjagaToko)
            || GameData.OWNED_COSTUME[(int)costume.Yomart] > 0) return;
        Remark.Think("tX_uniformParcel", TextDisplayHelper.DisplaySceneName(nameof(sceneName.inside_indomarket)));
        PopUpManager.Queue(popupName.generalReward, new RewardItem(CostumeLibrary.instance.ReferenceCostumeList[(int)costume.Yomart]));
    }

    /// <summary>On some mornings of the first weeks a neighbour calls at the player's door with advice or a small present.</summary>
    public static void CallOnNewcomer()
    {
        if (IsSadTime) return;
        var job = JobLibrary.instance.BetterJob;
        (NPCAlias, string)? call = (GameData.CURRENT_WEEK, (dayEnum)GameData.DAY) switch
        {
            (1, dayEnum.Wednesday) => (NPCAlias.Tio, "Tio"),
            (1, dayEnum.Thursday) => (NPCAlias.PakSoleh, "PakSoleh"),
            (1, dayEnum.Friday) => (NPCAlias.PakTatang, "PakTatang"),
            (1, dayEnum.Saturday) when GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag] < 1 => (NPCAlias.PakSoleh, "garden"),
            (2, dayEnum.Monday) => (NPCAlias.PakSoleh, "townsfolk"),
            (2 or 3, dayEnum.Wednesday) when job != null => (NPCAlias.Tio, "job"),
            (2, dayEnum.Saturday) when GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.sepedaTutorial] < 1 => (NPCAlias.PakSoleh, "bicycle"),
            (3, dayEnum.Saturday) => (NPCAlias.Tio, "cinema"),
            (<= NewcomersWeeks, _) when IsGardenBare && Remark.CanBeHeard && HeardTalks.IsNew("newcomer/seeds") =>
                (NPCAlias.PakSoleh, "seeds"),
            _ => null,
        };
        if (call is not var (caller, words) || NPCDataLibrary.getCharacter(caller) is not { friendshipStatus: > 0 }) return;
        var (what, street) = words switch
        {
            "job" => (TextDisplayHelper.translateJobName($"{job!.jobName}"), JobLibrary.instance.PlaceOf(job)),
            "bicycle" => WithStreet(sceneName.inside_tokoSepeda),
            "cinema" => WithStreet(sceneName.inside_cinemak),
            _ => ("", sceneName.none),
        };
        var text = TextLibrary.showText(Turns.Next($"tX_newcomer_{words}"), what, TextDisplayHelper.DisplaySceneName($"{street}"));
        Remark.Queue(Dialogue.Of(caller.ToPortrait(), text, expressionOption.Happy), words switch
        {
            "PakSoleh" => Gift(ItemEnum.Gorengan, 1),
            "seeds" => Gift(ItemEnum.biji_random, 2),
            _ => null,
        });

        static (string, sceneName) WithStreet(sceneName shop) =>
            (TextDisplayHelper.DisplaySceneName($"{shop}"), WaypointLibrary.GetPlaceFrom(shop) ?? shop);
        static multipleRewardPacket Gift(ItemEnum item, int count) => new([new(itemLibrary.Get(item), count)]);
    }

    /// <summary>True when the player has learnt gardening but has neither plants nor seeds.</summary>
    private static bool IsGardenBare => GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag] > 0
        && !plantLibrary.instance.plantSlotList.Exists(place => place.plantID >= 0)
        && plantLibrary.instance.Seeds.Append(ItemEnum.biji_random).All(seed => itemLibrary.getTotalItemCount(seed) == 0);

    /// <summary>True on mornings with a call: twice a week from the second week on, once a week from the fifth.</summary>
    private static bool IsTimeForCall => GameData.CURRENT_WEEK switch
    {
        1 => false,
        <= NewcomersWeeks => (dayEnum)GameData.DAY is dayEnum.Tuesday or dayEnum.Thursday,
        _ => GameData.DAY <= (int)dayEnum.Friday && GameData.CURRENT_WEEK != GameData.MORNING_CALL_WEEK,
    };

    /// <summary>True when the player is at home, no other popup waits, and no sad story is going on.</summary>
    private static bool IsQuiet => App.Scenes.Current?.Name == gameBase.HomeScene
        && GameData.popupQueue.TrueForAll(packet => packet._popupName == popupName.dailyRewards) && !IsSadTime;

    private static bool IsSadTime =>
        StoryFacts.IsMourning || gameBase.IsWifeKidnapped() || QuestManager.isAnyCommonQuestTaken(CommonQuestType.PlayerAccused);

    /// <summary>Later on, a neighbour or a noise is heard at the door from time to time.</summary>
    public static void ListenAtTheDoor()
    {
        if (!IsTimeForCall || !IsQuiet) return;
        GameData.MORNING_CALL_WEEK = GameData.CURRENT_WEEK;
        // The gossips are only heard here, so they tell the town's news first
        if (NPCDataLibrary.getCharacter(NPCAlias.GengGosip) is { } gossips && TownNews.ToTell(gossips) is { } news)
        {
            Remark.Queue(news);
            return;
        }
        var caller = atTheDoor.Where(name => NPCDataLibrary.getCharacter(name) is not { } neighbour || HeardTalks.HasTalked(neighbour))
            .MinBy(name => HeardTalks.Recency($"mornings/{name}"))!;
        HeardTalks.Note($"mornings/{caller}");
        PopUpManager.queuePopup(ConversationPacket.Of(
            Turns.Next(ExtraDialogueLibrary.instance.Find("Mornings", caller)!.NPCDialogue).dialogueScript, null));
    }

    /// <summary>On Sundays, Kakek Sen rings up whoever has not come up to him for two weeks, since all long stories begin there.</summary>
    public static void CallToTower()
    {
        if (GameData.DAY == (int)dayEnum.Sunday && !IsSadTime && !Chain.IsSceneWaiting && Remark.CanBeHeard
            && TownNews.IsFresh("penthouse") && !TownNews.IsFresh("penthouse", 14))
            Remark.Say(NPCAlias.KakekSen, Turns.Next("tX_penthouseCall"));
    }

    public static void BeginDay()
    {
        (GameData.doneBathTime, GameData.bathCount) = (false, 0);
        (GameData.doneToiletTime, GameData.toiletCount) = (false, 0);
        GameData.surpriseEggBought = GameData.HUSBAND_REQUEST_TODAY = GameData.hasFished = false;
        GameData.NPCReceiveBirthdayGift = NPCAlias.none;
    }
}
