namespace CoreGame;

/// What happens to the game at its turns: mornings, saves, weddings. The work is done in `Days` and `Repairs`.
public static partial class DataLoader
{
    /// Turns the game into the next morning. To be called once after each night.
    public static void dayStartCheck() => NewDay.Begin();

    /// At every start of a game and every morning.
    public static void initializeDailyFunction()
    {
        NPCDataLibrary.setNPCBirthDayNotif();
        QuestManager.checkCurrentGuidanceQuest();
        SYSTEM.Tell(system => system.DayBegan());
        ResetCandiedFruits();
    }

    public static void generateBuNoerInventory() => ShopStock.FillGreengrocers();
    public static void generateBookstoreInventory() => ShopStock.FillBookstore();
    public static void generatePakTatangInventory() => ShopStock.FillPakTatangs();

    /// Runs after every start of a game.
    internal static void conformData() => GameRepairs.Run();

    /// Notes in the game who has played it, with which version and for how many seconds. Runs before every save.
    public static void UpdatePlayerLogsList() => PlayTime.Note();

    public static void downgradeBacheloretteHearts() => MarriedLife.CoolOldFlames();
    public static void checkWifeSkillBaseImplement() => FamilyRepairs.KeepWifeSkills();
    internal static void afterMarriageSweep() => Proposal.TakeCourtingThings();

    /// A game in full swing, for developers who open a scene without going through the menu.
    public static void adjustTestingSceneData() => TestGame.Build();

    /// Where a developer puts what he wants changed in a loaded game; the map's developer button runs it too.
    public static void customSaveModification() => Log.Info("customSaveModification is called");
}
