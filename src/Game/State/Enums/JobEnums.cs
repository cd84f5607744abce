/*
 * Lists jobs, skills and kinds of home training, with -1 for none in the first two.
 */
namespace CoreGame;

public enum jobType
{
    None = -1, PenjagaWarnet, TukangService, JokiGame, TechSupport, AtlitESport, Youtuber, PenjagaSekolah, TukangAsongan,
    GuruHonorer = 8, PedagangCuanki, GuruLes, PenjagaWarteg, PedagangPecelLele, Guru, JuraganFriedChicken, PenjagaKantin,
    FoodVlogger = 16, BosCatering, TukangSapu, OjekPayung, OfficeBoy, OjekPangkalan, OjekOnline, SopirTaksi, TukangFotocopy,
    PenjagaToko = 25, Sekdes, SopirBus, KepalaCabang, Kurir, SopirTravel, KasirBank, CustomerOfficeBank, DirekturBank,
    KasirYomart = 34, SupervisorYomart, ManagerYomart,
}

public enum skillType
{
    none = -1, strength, intelligence, communication, luck, construction, farming, culinary, artCraft, literatur, healthFitness,
    beauty, wifecommunication, education, finance, management,
}

/// <summary>
/// Serves as the second index of FURNITURE_LEVEL, fitness 0 and study 1, and by name in picture
/// paths, so both order and spelling matter.
/// </summary>
public enum furnitureUpgradeType { fitness, study }
