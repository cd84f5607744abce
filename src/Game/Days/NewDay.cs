namespace CoreGame;

/// <summary>What a night brings.</summary>
internal static class NewDay
{
    private const int HalfPastEleven = 690;

    /// <summary>What comes by itself, wherever the player is. Each step relies on those before it.</summary>
    private static readonly Action[] night =
    [
        Mornings.ForgetYesterday, Mornings.AgeFashions, ChildBehaviourLibrary.transferAbilityValues,
        GardenGrowth.GrowGarden, ChildBehaviourLibrary.careForPlant, scavengingManager.makeScavengingSpotsAvailable,
        Mornings.RestoreStrength, Mornings.MeetResidentsAnew, Mornings.MeetPetsAnew, HouseholdMoney.SettleWeek,
    ];

    /// <summary>What the player wakes up to.</summary>
    private static readonly Action[] morning =
    [
        MarriedLife.HoldWedding, WakeLate, Mornings.MovePets, MarriedLife.CheckPregnancy, DailyErrands.Renew, Cravings.Review,
        ChildNeeds.Review, Dates.RemindOfDates, HouseholdMoney.PayRent, HouseholdMoney.RemindOfDebt, HouseholdMoney.AddUtilityBills,
        ShopStock.FillGreengrocers, ShopStock.FillBookstore, ShopStock.FillPakTatangs, Mornings.ForgetStrangersRequests,
        MarriedLife.WishForBaby, MarriedLife.Complain, HouseholdMoney.PaySchoolFee, SchoolWishes.Review,
        Dates.FindOutSecondDates, MarriedLife.RunWifeBusiness, Mornings.BeginDay, DataLoader.initializeDailyFunction,
        Spoilage.SpoilFood, CutsceneManager.checkKakekSenGhostSpawn, GreatDays.Begin, LunarNewYear.NormalizeLunarNewYearEvent,
        OrphansFeast.NormalizeIdulAdha2025Event, HouseholdMoney.LetShopsOweRent, Mornings.SendUniform,
        QuestRepairs.DropWhatLifeHasOvertaken, TownNews.Listen, FeastNews.Tell, Dates.TellOfFirstHeart, Mornings.CallOnNewcomer,
        Mornings.ListenAtTheDoor,
    ];

    /// <summary>Turns the game into the next morning. To be called once after each night.</summary>
    public static void Begin() => Begin([TurnDate, .. night, .. morning]);

    /// <summary>For nights that a story has skipped. They are made up for when the player is at home, but without the visitors of the
    /// morning.</summary>
    public static void MakeUpForLeap()
    {
        var today = timeTool.getTotalDay();
        if (today <= GameData.lastDayBegun) return;
        for (var day = GameData.lastDayBegun + 1; day < today; day++)
        {
            GardenGrowth.Tend();
            GardenGrowth.GrowGarden();
            HouseholdMoney.PassDayAway(day);
        }
        Begin([GardenGrowth.Tend, .. night, HouseholdMoney.RemindOfDebt, HouseholdMoney.LetShopsOweRent]);
    }

    private static void Begin(Action[] steps)
    {
        DataLoader.isOnDayStartFunction = true;
        foreach (var step in steps) Log.Try(step);
        DataLoader.isOnDayStartFunction = false;
        GameData.lastDayBegun = timeTool.getTotalDay();
        Forget();
        Log.Info($"Day {GameData.DAY} of week {GameData.CURRENT_WEEK} begins");
    }

    /// <summary>Tomorrow's pictures are painted when they are wanted.</summary>
    private static void Forget()
    {
        FigureArt.ForgetUnused();
        Picture.ForgetUnused();
        Machine.GiveBackMemory();
    }

    /// <summary>Games from before evenings were reckoned together with the morning after have turned it already.</summary>
    private static void TurnDate()
    {
        if (GameData.useNewDaychange) dayEndCheck();
    }

    private static void dayEndCheck()
    {
        (GameData.daypart, GameData.currentTime, GameData.lateWarningIssued) = (dayPart.none, timeTool.DayBegins, false);
        if (++GameData.DAY > (int)dayEnum.Sunday)
        {
            GameData.DAY = (int)dayEnum.Monday;
            GameData.CURRENT_WEEK++;
        }
        QuestManager.CountDown();
    }

    /// <summary>Whoever went to bed too late or too tired sleeps longer, and says why.</summary>
    private static void WakeLate()
    {
        if (!GameData.IS_FORCEDTOSLEEP && !GameData.IS_WAKEUP_SLEEPLESS && !GameData.IS_WAKEUP_TIRED) return;
        GameData.currentTime = HalfPastEleven;
        Remark.Think(GameData.IS_WAKEUP_SLEEPLESS ? "tX_stayedUp" : "tX_tooTired");
        GameData.IS_FORCEDTOSLEEP = GameData.IS_WAKEUP_SLEEPLESS = GameData.IS_WAKEUP_TIRED = false;
    }
}
