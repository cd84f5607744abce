namespace CoreGame;

public static partial class DataLoader
{
    /// Back to the first morning.
    public static void resetData()
    {
        GameData.Reset();
        SavedTown.Reset();
        QuestManager.resetQuestData();
    }

    private static void loadGameValues(gameSavePacket slot)
    {
        if (!saveHelper.Load(slot)) throw new StartException(TextLibrary.showText("tX_savegame_saveMissingOrCorrupted"));
        if (!GameData.changingDay)
        {
            GameData.daypart = DayPartAt(GameData.currentTime);
            NPCDataLibrary.resetPetLocation();
            NPCDataLibrary.setPetLocation();
        }
        translateCarAbilities();
    }

    /// The clock runs on past midnight until the player sleeps.
    private static dayPart DayPartAt(int minutes) => (minutes / 60) switch
    {
        < 6 => dayPart.none,
        < 11 => dayPart.morning,
        < 15 => dayPart.day,
        < 18 => dayPart.afternoon,
        < 22 => dayPart.night,
        _ => dayPart.midnight,
    };

    /// The player drives the best car he owns.
    public static void translateCarAbilities() => GameData.currentCarProfile =
        Owns(AbilityId.eliteCar) ? carProfileEnum.elitecar
        : Owns(AbilityId.normalCar) ? carProfileEnum.normalcar
        : Owns(AbilityId.junkCar) ? carProfileEnum.junkcar
        : carProfileEnum.none;

    private static bool Owns(AbilityId ability) => GameData.ABILITIES_DATA[(int)ability] > 0;

    /// Whether a cutscene has been played; can be set too.
    private static ref int Seen(cutsceneTitleEnum title) => ref GameData.EVENT_COMPLETED[(int)title];
}
