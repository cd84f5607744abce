namespace CoreGame;

/// <summary>Calls for the moments at which the game changes: mornings, saves, weddings. The work is done in `Days` and `Repairs`.</summary>
public static partial class DataLoader
{
    /// <summary>Turns the game into the next morning. To be called once after each night.</summary>
    public static void dayStartCheck() => NewDay.Begin();

    /// <summary>At every start of a game and every morning.</summary>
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

    /// <summary>Runs after every start of a game.</summary>
    internal static void conformData() => GameRepairs.Run();

    /// <summary>Notes in the game who has played it, with which version and for how many seconds. Runs before every save.</summary>
    public static void UpdatePlayerLogsList() => PlayTime.Note();

    public static void downgradeBacheloretteHearts() => MarriedLife.CoolOldFlames();
    public static void checkWifeSkillBaseImplement() => FamilyRepairs.KeepWifeSkills();
    internal static void afterMarriageSweep() => Proposal.TakeCourtingThings();

    /// <summary>Builds an advanced game, for developers who open a scene without going through the menu.</summary>
    public static void adjustTestingSceneData() => TestGame.Build();

    /// <summary>A place for code with which a developer changes a loaded game. The developer button of the map runs it too.</summary>
    public static void customSaveModification() => Log.Info("customSaveModification is called");
}
