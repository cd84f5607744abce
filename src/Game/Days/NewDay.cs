namespace CoreGame;

/// <summary>The change from one day to the next.</summary>
internal static class NewDay
{
    private const int HalfPastEleven = 690;

    /// <summary>The steps of every night, wherever the player is. Each step relies on those before it.</summary>
    private static readonly Action[] night =
    [
        Mornings.ForgetYesterday, Mornings.AgeFashions, ChildBehaviourLibrary.transferAbilityValues,
        GardenGrowth.GrowGarden, ChildBehaviourLibrary.careForPlant, scavengingManager.makeScavengingSpotsAvailable,
        Mornings.RestoreStrength, Mornings.MeetResidentsAnew, Mornings.MeetPetsAnew, HouseholdMoney.SettleWeek,
    ];

    /// <summary>The steps that follow when the player wakes up.</summary>
    private static readonly Action[] morning =
    [
        MarriedLife.HoldWedding, WakeLate, Mornings.MovePets, MarriedLife.CheckPregnancy, DailyErrands.Renew, Cravings.Review,
        ChildNeeds.Review, Dates.RemindOfDates, HouseholdMoney.PayRent, HouseholdMoney.RemindOfDebt, HouseholdMoney.AddUtilityBills,
        ShopStock.FillGreengrocers, ShopStock.FillBookstore, ShopStock.FillPakTatangs, Mornings.ForgetStrangersRequests,
        MarriedLife.WishForBaby, MarriedLife.Complain, HouseholdMoney.PaySchoolFee, SchoolWishes.Review,
        Dates.FindOutSecondDates, MarriedLife.RunWifeBusiness, Mornings.BeginDay, DataLoader.initializeDailyFunction,
        Spoilage.SpoilFood, CutsceneManager.checkKakekSenGhostSpawn, GreatDays.Begin, LunarNewYear.NormalizeLunarNewYearEvent,
        OrphansFeast.NormalizeIdulAdha2025Event, HouseholdMoney.LetShopsOweRent, Mornings.SendUniform,
        QuestRepairs.DropWhatLifeHasOvertaken, TownNews.Listen, FeastNews.Tell, Dates.TellOfFirstHeart, Dates.TellOfTickets,
        Dates.TellOfHoneymoon, Mornings.CallToTower, Mornings.CallOnNewcomer, Mornings.ListenAtTheDoor,
    ];

    /// <summary>Turns the game into the next morning. To be called once after each night.</summary>
    public static void Begin() => Begin([TurnDate, .. night, .. morning]);

    /// <summary>Runs the steps for nights that a story has skipped, as soon as the player is at home.
    /// The visitors and events of the mornings are left out.</summary>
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

    /// <summary>Frees the memory of unused pictures. They are painted again when they are needed.</summary>
    private static void Forget()
    {
        FigureArt.ForgetUnused();
        Picture.ForgetUnused();
        Machine.GiveBackMemory();
    }

    /// <summary>Moves the date on, unless the saved game comes from a time when the evening already did that.</summary>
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

    /// <summary>Lets a player who went to bed too late or too tired sleep longer, and say why.</summary>
    private static void WakeLate()
    {
        if (!GameData.IS_FORCEDTOSLEEP && !GameData.IS_WAKEUP_SLEEPLESS && !GameData.IS_WAKEUP_TIRED) return;
        GameData.currentTime = HalfPastEleven;
        Remark.Think(GameData.IS_WAKEUP_SLEEPLESS ? "tX_stayedUp" : "tX_tooTired");
        GameData.IS_FORCEDTOSLEEP = GameData.IS_WAKEUP_SLEEPLESS = GameData.IS_WAKEUP_TIRED = false;
    }
}
