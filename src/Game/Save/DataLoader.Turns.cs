namespace CoreGame;

/// <summary>What happens to the game at its turns: mornings, saves, weddings. The work is done in `Days` and `Repairs`.</summary>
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

    /// <summary>A game in full swing, for developers who open a scene without going through the menu.</summary>
    public static void adjustTestingSceneData() => TestGame.Build();

    /// <summary>Where a developer puts what he wants changed in a loaded game; the map's developer button runs it too.</summary>
    public static void customSaveModification() => Log.Info("customSaveModification is called");
}
