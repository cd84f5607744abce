/*
 * Numbers the scenes from 0 to 110 without a gap. Related scenes need not be neighbours, so code
 * has to pick them by name, as GameData.HOME_SCENE_NAME does for the homes, whose numbers are 7,
 * 12, 13 and 16.
 */
namespace CoreGame;

/// <summary>The scenes; a scene is loaded by the text of its name.</summary>
public enum sceneName
{
    /// <summary>
    /// An unset sceneName holds any, as that is 0; none is 22 and has to be assigned.
    /// </summary>
    any = 0, area01, area02, area03, area04, Outdoor_Jembatan, Outdoor_RumahBrandon, inside_gudangPakRT, inside_gym,
    inside_indomarket = 9, inside_joysteak, garden_gudang, inside_kosan01, inside_kosan02, inside_laundry, inside_omegamart,
    inside_rumah = 16, inside_tokoMebel, garden_kosan01, garden_kosan02, inside_rumah_secondFloor, minigame_fishing, none,
    /// <summary>
    /// area05 is 25 and area06 is 40, while area01 to area04 are 1 to 4; one step on from area04 is
    /// Outdoor_Jembatan.
    /// </summary>
    kampungHalaman = 23, WeddingScene, area05, garasi_rumah, garden_rumah, inside_tokoBuku, inside_klinik, inside_distro,
    inside_warnet = 31, inside_buTik, inside_tokoBangunan, inside_warung, inside_arcade, inside_kantorLurah,
    inside_warunggaknormal = 37, inside_tokoSepeda, inside_cinemak, area06, inside_kelasSD, inside_secretStore, inside_mekdi,
    inside_keefsi = 44, inside_gereja, WeddingSceneKunti, inside_hotelRusak, inside_masjid, inside_balaiDesa, garden_balaiDesa,
    bojongLima_rumahOrangtua = 51, outdoor_kampus, inside_daycare, inside_kampus, bojongLima_outdoorAtas,
    bojongLima_outdoorKiri = 56, inside_petshop, inside_bengkel, inside_parentHouse1, inside_lobby, inside_apartment,
    outdoor_downtown = 62, inside_bank, bojongLima_outdoorKanan, IdulFitriScene, IdulAdhaScene, NatalScene, ValentinScene,
    ImlekScene = 69, minigame_IdulFitri, minigame_IdulAdha, inside_parentHouse2, inside_parentHouse3, Minigame_Lunar,
    inside_warungMilah = 75, WeddingSceneKampung, minigame_BalapKarung, minigame_JogetDaster, minigame_PanjatPinang,
    inside_pentHouse = 80, WeddingSceneGarden, inside_kantorPengacara, GraduationScene, inside_RumahBrandonLantai2, PantiAsuhan,
    /// <summary>
    /// Inside_Police begins with a capital, as Minigame_Lunar does, so a case-sensitive test for
    /// the usual prefixes misses both.
    /// </summary>
    StudioCutscene = 86, Inside_Police, breakScene, DuniaLain, TestamentEvictionEventScene, inside_RumahBrandonLantai1,
    minigame_petTraining = 92, minigame_kerjaBank, minigame_anakMakan, minigame_Shooting, minigame_Natal, minigame_Valentine,
    HiddenObject_Area01 = 98, HiddenObject_RumahPlayer, HiddenObject_GedungTerbengkalai, HiddenObject_KabinTengahHutan,
    HiddenObject_HolidayHouse = 102, HiddenObject_Area01Brankas, intro, mainMenu, dataLoader, sceneReloader, travelingScene,
    TestingEditor = 109, minigame_gatcha,
}
