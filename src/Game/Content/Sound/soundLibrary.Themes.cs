using static CoreGame.musicEnum;
using static CoreGame.sceneName;

namespace CoreGame;

/// Which theme is heard where and when.
public sealed partial class soundLibrary
{
    private static readonly Dictionary<sceneName, musicEnum> byDay = Table(
        (TownTheme, [area01, area02, area06, inside_gudangPakRT, inside_laundry, inside_klinik, inside_kosan01, inside_balaiDesa,
            garden_balaiDesa, inside_kelasSD]),
        (SteppingPebbles, [area03, inside_rumah, inside_rumah_secondFloor, inside_gym, inside_warung, inside_kantorLurah]),
        (Bazaar, [area04, area05, inside_cinemak, inside_warunggaknormal, inside_tokoSepeda, inside_kosan02, inside_joysteak,
            inside_tokoBuku, inside_buTik]),
        (IntroTheme, [kampungHalaman]),
        (gardenTheme, [garden_gudang, garden_kosan01, garden_kosan02, garden_rumah, garasi_rumah, inside_masjid, inside_gereja,
            Outdoor_Jembatan]),
        (shopTheme, [inside_indomarket, inside_distro, inside_warnet, inside_omegamart, inside_tokoMebel, inside_mekdi, inside_keefsi,
            inside_tokoBangunan, inside_daycare, inside_petshop, inside_bengkel, inside_arcade]),
        (kampungKampus, [bojongLima_rumahOrangtua, bojongLima_outdoorKiri, bojongLima_outdoorAtas, bojongLima_outdoorKanan,
            outdoor_kampus, inside_kampus, inside_parentHouse1, inside_parentHouse2, inside_parentHouse3, inside_warungMilah,
            Outdoor_RumahBrandon, inside_RumahBrandonLantai1, inside_RumahBrandonLantai2]),
        (outdoorDownTown, [outdoor_downtown]),
        (indoorDownTown, [inside_apartment, inside_lobby, inside_bank, inside_pentHouse, inside_kantorPengacara]),
        (crowdTalking, [IdulAdhaScene, Inside_Police, PantiAsuhan]));

    /// Letter case does not matter; a place without a theme of its own is silent by day.
    public static musicEnum ThemeOf(string scene, dayPart part)
    {
        if (!Enum.TryParse(scene, ignoreCase: true, out sceneName place)) place = sceneName.none;
        if (place is WeddingScene or WeddingSceneKampung or WeddingSceneGarden or GraduationScene
            || (place == area03 && StoryFacts.IsLeaderCelebrated)) return MarriageTheme;
        return part switch
        {
            > dayPart.afternoon => StoryFacts.IsFeast($"{place}") ? LunarNewYearTheme : NightTheme,
            _ when place == area01 && IsEviction => SadTheme,
            _ when place == inside_pentHouse && StoryFacts.IsMourning => SadTheme,
            _ => byDay.GetValueOrDefault(place, stop),
        };
    }

    private static bool IsEviction =>
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.LandLordEvent] >= 1 && GameData.LANDLORD_EVENT_FIRSTDAY;

    private static Dictionary<sceneName, musicEnum> Table(params (musicEnum Theme, sceneName[] Scenes)[] rows) =>
        rows.SelectMany(row => row.Scenes, (row, scene) => (scene, row.Theme)).ToDictionary();
}
