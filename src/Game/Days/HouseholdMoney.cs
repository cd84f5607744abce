namespace CoreGame;

/// <summary>Income, debts, rent and bills.</summary>
internal static class HouseholdMoney
{
    private const int Bills = 25, BillsOfWife = 35, BillsOfBaby = 25;

    /// <summary>Pays the income of the whole week on Sunday, and shows the summary.</summary>
    public static void SettleWeek()
    {
        if (GameData.DAY != (int)dayEnum.Sunday) return;
        var isTooMuch = ReceiveIncome();
        PopUpManager.Queue(popupName.weeklySummary);
        if (isTooMuch) DataLoader.showMoneyHasLimitNotif();
    }

    /// <summary>Books rent and income for a day that the story has skipped.
    /// `day` is its running number. The next summary shows it.</summary>
    public static void PassDayAway(int day)
    {
        LetShopsOweRent();
        if (timeTool.IsSunday(day)) ReceiveIncome();
    }

    internal static int BankInterest => (int)((long)GameData.BANK_MONEY_SAVING * GameData.BANK_INTEREST / 100);

    /// <summary>Pays the income of the week. Returns true when the player then has more money than he can hold.</summary>
    private static bool ReceiveIncome()
    {
        var income = (long)BankInterest + (GameData.localApartments.FirstOrDefault()?.WeeklyIncome() ?? 0);
        if (GameData.WIFEROOM_COMPLETE && GameData.WIFEROOM_TYPE != -1)
        {
            income += GameData.WIFE_BUSINESS_WEEK_INCOME = GameData.WIFE_BUSINESS_INCOME.Sum();
            GameData.WIFE_BUSINESS_INCOME = new int[7];
        }
        if (GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS) income += GameData.CANDIED_FRUIT_MONEY_REWARD;

        GameData.revenue = (int)Math.Min(GameData.revenue + income, int.MaxValue);
        var total = GameData.money + income;
        GameData.money = (int)Math.Min(total, GameData.MONEY_LIMIT);
        return total > GameData.MONEY_LIMIT;
    }

    /// <summary>Lets the player think of the debt to his parents, except on Sundays and on Mondays on which he pays rent.</summary>
    public static void RemindOfDebt()
    {
        var debt = GameData.DebtOfThisWeek;
        if (debt == 0 || GameData.DAY == (int)dayEnum.Sunday || (GameData.DAY == (int)dayEnum.Monday && Rent > 0)) return;
        var money = Math.Max(0, GameData.money + GameData.SavingsFor(debt));
        var thought = (IsSaturday: GameData.DAY == (int)dayEnum.Saturday, IsEnough: money >= debt) switch
        {
            (true, true) => "tX_payTomorrow",
            (true, false) => debt - money <= PayOfLastJob ? "tX_payTomorrow_shift" : "tX_payTomorrow_short",
            (false, true) => HeardTalks.IsNew($"debtReady/{GameData.CURRENT_WEEK}") ? "tX_debtReady" : null,
            (false, false) => IsTimeToLearn ? "tX_betterJobs" : "tX_workHard",
        };
        if (thought != null) Remark.Think(Turns.Next(thought), $"{debt}", $"{money}");
    }

    /// <summary>The pay for a shift today in the last job; 0 when the player has not worked in it.</summary>
    private static int PayOfLastJob =>
        JobLibrary.instance.ReferenceJobList.ElementAtOrDefault(GameData.selectedJob) is { } job && JobLibrary.HasWorkedAs(job.jobName)
            ? new JobCheck(job).PayToday : 0;

    /// <summary>True on the day on which a player who has learnt little is told that simple jobs no longer pay enough.</summary>
    private static bool IsTimeToLearn => (GameData.CURRENT_WEEK, GameData.DAY) == (4, (int)dayEnum.Tuesday)
        && Math.Max(GameData.BODY_PHYSIC, Math.Max(GameData.INTELLIGENCE, GameData.COMMUNICATION_SKILL)) <= 1;

    /// <summary>The weekly rent; 0 in the storeroom and in the player's own house.</summary>
    private static int Rent => GameData.kosanRent[GameData.KOSAN];

    private static int MoneyForRent => Math.Max(0, GameData.money + GameData.SavingsFor(Rent));
    private static bool IsRentShort => GameData.DAY == (int)dayEnum.Sunday && MoneyForRent < Rent;

    /// <summary>Tells the player on Sunday that he lacks money for the rent, while he can still earn it: after the instalment for his
    /// parents, and in the evening if he has spent the money since. The thought waits until he is free, and is dropped if he has enough
    /// money by then.</summary>
    public static void RemindOfRent()
    {
        if (IsRentShort) PopUpManager.queuePopup(new LateThought(ThoughtOfRent));
    }

    private static bool HasSpentRent => MoneyForRent + GameData.expenditure >= Rent;

    private static string? ThoughtOfRent() => IsRentShort && HeardTalks.IsNew($"rentShort/{GameData.CURRENT_WEEK}/{HasSpentRent}")
        ? TextLibrary.showText(Turns.Next("tX_rentTomorrow_short"), $"{Rent}", $"{MoneyForRent}") : null;

    /// <summary>Takes the rent every Monday. A player who cannot pay goes back to the storeroom.</summary>
    public static void PayRent()
    {
        if (GameData.DAY != (int)dayEnum.Monday || GameData.OwnsHouse) return;
        var (rent, fromBank) = (Rent, GameData.SavingsFor(Rent));
        if (MoneyForRent < rent)
        {
            // The player would have gone on in his old room after saving, but that is no longer his
            GameData.afterSave = null;
            Remark.Think("tX_kickedFromDorm");
            Moving.To(0);
            gameBase.instance?.instantlyGoToScene(nameof(sceneName.inside_gudangPakRT), gameBase.findWakingPosition());
        }
        else if (rent > 0)
        {
            GameData.BANK_MONEY_SAVING -= fromBank;
            GameData.money += fromBank;
            GameData.Spend(rent);
            var (landlady, text) = GameData.KOSAN == 1
                ? (NPCAlias.MpokLela, "tX_dormPayment_Lela")
                : (NPCAlias.BuTuti, "tX_dormPayment_BuTuti");
            Remark.Say(landlady, text, $"{rent}");
            if (fromBank > 0) Remark.Think("tX_rentFromSavings", $"{fromBank}");
        }
    }

    /// <summary>The bills for power and water in the player's own house. He is reminded on Tuesday;
    /// on Wednesday the power is cut if the bill is still open, unless the street was driven out on the day on which he could have
    /// paid.</summary>
    public static void AddUtilityBills()
    {
        if (!GameData.OwnsHouse) return;
        if (GameData.DAY == (int)dayEnum.Wednesday && GameData.utilityBillIsPaid && GameData.UtilitybillToBePaid > 0
            && !TownNews.IsFresh("eviction", 2))
        {
            GameData.utilityBillIsPaid = false;
            Remark.Think("tX_powerCut");
        }
        if (GameData.utilityBillIsPaid)
            GameData.UtilitybillToBePaid += Bills + (gameBase.IsFamilyHere() ? BillsOfWife + (GameData.WIFE_HASBABY ? BillsOfBaby : 0) : 0);
        if (GameData.DAY != (int)dayEnum.Tuesday) return;
        if (!gameBase.IsFamilyHere()) Remark.Think("tX_payBillsAlone");
        else if (TownNews.IsFresh("wedding", 3)) Remark.Queue(NPCDataLibrary.Wife!.firstBill);
        else Remark.Say(GameData.Wife, Turns.Next("tX_payBillsWife"));
    }

    /// <summary>Pays the school fee, once. When there is not enough money, the school takes what there is.</summary>
    public static void PaySchoolFee()
    {
        if (GameData.CHILD_GROWTHLEVEL < GameData.ChildbigLevel || GameData.CHILD_SCHOOL_STATUS || !gameBase.IsFamilyHere()) return;
        var fee = GameData.Spend(GameData.CHILD_SCHOOL_BILLS);
        GameData.CHILD_SCHOOL_STATUS = true;
        Remark.Say(GameData.Wife, fee > 0 ? "tX_paySchoolBillsWife" : "tX_schoolWithoutFee", $"{fee}");
    }

    /// <summary>Adds a day to the rent of the shops, which a player who leads the town collects.</summary>
    public static void LetShopsOweRent()
    {
        if (gameBase.IsPlayerLeader()) gameBase.AddDayToRentalShop();
    }
}
