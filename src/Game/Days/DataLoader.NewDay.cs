namespace CoreGame;

/// What a night brings.
public static partial class DataLoader
{
    private const int SixOClock = 360, HalfPastEleven = 690;

    /// Each step relies on those before it.
    private static readonly Action[] newDay =
    [
        TurnDate, ForgetYesterday, AgeFashions,
        ChildBehaviourLibrary.transferAbilityValues, GrowGarden, ChildBehaviourLibrary.careForPlant, RefillSearchPlaces,
        RestoreStrength, MeetResidentsAnew, MeetPetsAnew,
        SettleWeek, HoldWedding, WakeLate, MovePets, CheckPregnancy,
        RenewDailyQuests, ReviewCravings, ReviewChildGrowth, RemindOfDates, PayRent, AddUtilityBills,
        generateBuNoerInventory, generateBookstoreInventory, generatePakTatangInventory,
        ForgetStrangersRequests, WishForBaby, Complain, PaySchoolFee, ReviewSchoolQuests, FindOutSecondDates, RunWifeBusiness,
        BeginDay, initializeDailyFunction, CutsceneManager.checkKakekSenMeninggal, SpoilFood,
        CutsceneManager.checkKakekSenGhostSpawn, CutsceneManager.checkLandLordEvent, JokoAndAsih.CheckStoryJokoAsih,
        BaskorosArrest.GoOnInTheMorning, BrandonsArrest.CheckBrandonArrested,
        LunarNewYear.NormalizeLunarNewYearEvent, OrphansFeast.NormalizeIdulAdha2025Event,
        LetShopsOweRent, SendUniform, ApartmentManager.SendWhatIsLeft,
    ];

    /// The night is being reckoned up; whatever wants to be seen waits in the queue.
    public static bool isOnDayStartFunction { get; private set; }

    /// Turns the game into the next morning. To be called once after each night.
    public static void dayStartCheck()
    {
        isOnDayStartFunction = true;
        TakeSteps(newDay);
        isOnDayStartFunction = false;
        Log.Info($"Day {GameData.DAY} of week {GameData.CURRENT_WEEK} begins");
    }

    /// A step that fails is told in the log; the others still help.
    private static void TakeSteps(IEnumerable<Action> steps)
    {
        foreach (var step in steps)
            try
            {
                step();
            }
            catch (Exception e)
            {
                Log.Error($"{step.Method.Name} failed", e);
            }
    }

    /// Games from before evenings were reckoned together with the morning after have turned it already.
    private static void TurnDate()
    {
        if (GameData.useNewDaychange) dayEndCheck();
    }

    private static void dayEndCheck()
    {
        (GameData.daypart, GameData.currentTime, GameData.lateWarningIssued) = (dayPart.none, SixOClock, false);
        if (++GameData.DAY > (int)dayEnum.Sunday)
        {
            GameData.DAY = (int)dayEnum.Monday;
            GameData.CURRENT_WEEK++;
        }
        QuestManager.CountDown();
    }

    /// Whoever went to bed too late or too tired sleeps longer, and says why.
    private static void WakeLate()
    {
        if (!GameData.IS_FORCEDTOSLEEP && !GameData.IS_WAKEUP_SLEEPLESS && !GameData.IS_WAKEUP_TIRED) return;
        GameData.currentTime = HalfPastEleven;
        Think(GameData.IS_WAKEUP_SLEEPLESS ? "tX_stayedUp" : "tX_tooTired");
        GameData.IS_FORCEDTOSLEEP = GameData.IS_WAKEUP_SLEEPLESS = GameData.IS_WAKEUP_TIRED = false;
    }
}
