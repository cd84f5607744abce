namespace CoreGame.Locations;

/// Which scene has a story script of its own.
public static class LocalScripts
{
    public static localScriptBase? Of(string scene) => scene switch
    {
        nameof(area01) => new area01(),
        nameof(bojongLima_outdoorKiri) => new bojongLima_outdoorKiri(),
        nameof(garden_gudang) => new garden_gudang(),
        nameof(GraduationScene) => new GraduationScene(),
        "inside_gudangPakRT" => new gudangPakRT(),
        nameof(inside_tokoSepeda) => new inside_tokoSepeda(),
        nameof(kampungHalaman) => new kampungHalaman(),
        _ => null,
    };
}
