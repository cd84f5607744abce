/*
 * Maps the name of a scene to a new story script, or to null when the scene has none. SceneBuilder
 * asks for it while it adds the controller of a walkable scene, and attaches the script to that
 * controller. Several scenes can share one class, and one class can serve them with different
 * arguments, as the three parent houses do with their food.
 */
namespace CoreGame.Locations;

/// <summary>Which scene has a story script of its own.</summary>
public static class LocalScripts
{
    /// <summary>
    /// Names must match exactly, including capitals: "Inside_Police" is found, "inside_police" is
    /// not. Where nameof is used, the class name is also the scene name, so renaming such a class
    /// changes which scene it serves. The plain strings are for scenes named differently from their
    /// class, such as "IdulFitriScene". A name that is missing here raises no error; the scene just
    /// opens without a story.
    /// </summary>
    public static localScriptBase? Of(string scene) => scene switch
    {
        nameof(area01) => new area01(),
        nameof(area02) => new area02(),
        nameof(area03) => new area03(),
        nameof(area04) => new area04(),
        nameof(area05) => new area05(),
        nameof(area06) => new area06(),
        nameof(bojongLima_outdoorAtas) => new bojongLima_outdoorAtas(),
        nameof(bojongLima_outdoorKanan) => new bojongLima_outdoorKanan(),
        nameof(bojongLima_outdoorKiri) => new bojongLima_outdoorKiri(),
        nameof(bojongLima_rumahOrangtua) => new bojongLima_rumahOrangtua(),
        nameof(garasi_rumah) => new garasi_rumah(),
        nameof(garden_gudang) => new garden_gudang(),
        nameof(GraduationScene) => new GraduationScene(),
        "IdulAdhaScene" => new IdulAdhaEventScene(),
        "IdulFitriScene" => new EidFitrEventScene(),
        nameof(inside_apartment) => new inside_apartment(),
        nameof(TestamentEvictionEventScene) or "ImlekScene" or "NatalScene" or "ValentinScene" => new TestamentEvictionEventScene(),
        nameof(inside_buTik) => new inside_buTik(),
        nameof(inside_gereja) => new inside_gereja(),
        "inside_gudangPakRT" => new gudangPakRT(),
        "inside_hotelRusak" => new hotel_ena(),
        "inside_kosan01" => new kosan01(),
        "inside_kosan02" => new kosan02(),
        "inside_parentHouse1" => new parentHouse(momFoodType.None),
        "inside_parentHouse2" => new parentHouse(momFoodType.MasakanMurah),
        "inside_parentHouse3" => new parentHouse(momFoodType.MasakanMahal),
        nameof(inside_pentHouse) => new inside_pentHouse(),
        "Inside_Police" => new inside_police(),
        "inside_rumah" => new house(),
        "inside_rumah_secondFloor" => new houseUpperFloor(),
        nameof(inside_tokoSepeda) => new inside_tokoSepeda(),
        nameof(kampungHalaman) => new kampungHalaman(),
        "outdoor_downtown" or "outdoor_kampus" => new Roadside(),
        nameof(Outdoor_RumahBrandon) => new Outdoor_RumahBrandon(),
        "Outdoor_Jembatan" => new outdoor_Jembatan(),
        nameof(PantiAsuhan) => new PantiAsuhan(),
        nameof(WeddingScene) or "WeddingSceneKunti" or "WeddingSceneKampung" or "WeddingSceneGarden" => new WeddingScene(),
        nameof(sceneName.StudioCutscene) => new StudioCutscene_Gamebase(),
        _ => null,
    };
}
