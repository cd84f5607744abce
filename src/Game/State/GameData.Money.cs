namespace CoreGame;

/// <summary>Money, coupons, debts and bills.</summary>
public static partial class GameData
{
    public const int MONEY_LIMIT = 2_000_000_000;

    private static int _money;

    [Saved("MONEY", Least = 0)]
    public static int money
    {
        get => _money;
        set
        {
            // A sum that ran over the range of whole numbers still tells what was added, so it can be done again in 64 bits
            var added = unchecked(value - _money);
            var isTooMuch = value > MONEY_LIMIT || (long)_money + added > MONEY_LIMIT;
            _money = isTooMuch ? MONEY_LIMIT : value;
            if (isTooMuch) TellOfMoneyLimit();
        }
    }

    /// <summary>Queues one notice about the limit. It waits until the player stands still, and then covers all sums since.</summary>
    internal static void TellOfMoneyLimit()
    {
        if (!popupQueue.Exists(packet => packet.passedData is MoneyLimitPacket))
            popupQueue.Add(new() { _popupName = popupName.generalNotice, passedData = new MoneyLimitPacket() });
    }

    [Saved("COUPON", Least = 0)] public static int coupon;
    /// <summary>The last thirty spendings, the newest first, each as "amount|||kind|||what for".</summary>
    [Saved("USING_COUPON_HISTORY")] public static List<string> USING_COUPON_HISTORY = [];

    // This week's sums
    [Saved("REVENUE", Least = 0)] public static int revenue;
    [Saved("EXPENDITURE", Least = 0)] public static int expenditure;

    public static void Earn(int amount)
    {
        money += amount;
        revenue = (int)Math.Min((long)revenue + amount, int.MaxValue);
    }

    /// <summary>Pays an amount, or all the money that the player has if that is less. Returns what was paid.</summary>
    public static int Spend(int amount)
    {
        var paid = Math.Min(amount, Math.Max(money, 0));
        money -= paid;
        expenditure += paid;
        return paid;
    }

    /// <summary>How much the player lacks for an amount that has to be paid, as far as his savings at the bank cover it.</summary>
    public static int SavingsFor(int amount) => Math.Clamp(amount - money, 0, BANK_MONEY_SAVING);

    /// <summary>Percent a week.</summary>
    public const int BANK_INTEREST = 1;
    [Saved("BANK_MONEY_SAVING", Least = 0)] public static int BANK_MONEY_SAVING;

    /// <summary>The instalments of the first ten weeks.</summary>
    public static readonly int[] weeklyDebt = [150, 250, 300, 350, 450, 500, 650, 700, 850, 1000];
    /// <summary>The instalment that the parents get on Sunday; 0 once it has been sent, and after ten weeks.</summary>
    public static int DebtOfThisWeek =>
        DAY == (int)dayEnum.Sunday ? 0 : weeklyDebt.ElementAtOrDefault(CURRENT_WEEK - 1);
    [Saved("WEEKLY_DEBT_PAID", Least = 0)] public static int WEEKLY_DEBT_PAID;

    [Saved("UTILITYBILLISPAID")] public static bool utilityBillIsPaid = true;
    [Saved("UTILITYBILLTOBEPAID", Least = 0)] public static int UtilitybillToBePaid;

    /// <summary>What an Angpao holds when the player opens it himself.</summary>
    public const int AnpaoSelfEarn = 100;
}
