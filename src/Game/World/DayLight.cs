namespace CoreGame;

/// <summary>Shows the open scene in the light of the day part, and changes it with the clock.</summary>
public sealed class DayLight(SceneFile file) : Component
{
    private static readonly string[] homesWithBills = ["inside_rumah", "inside_rumah_secondFloor", "garasi_rumah"];
    private static readonly string[] withoutPower = ["inside_hotelRusak", "inside_secretStore", "HiddenObject_GedungTerbengkalai"];
    private (dayPart Part, bool Power) shown = (dayPart.none, true);

    /// <summary>The present day part, also before the scene has set it.</summary>
    public static dayPart Part =>
        GameData.daypart <= dayPart.midnight ? GameData.daypart : timeTool.DayPartAt(GameData.currentTime) ?? dayPart.morning;

    /// <summary>The day part to show in place of the present one; null to follow the clock.</summary>
    public dayPart? Shown { get; set; }

    public override void Created() => Frame();

    public override void Frame()
    {
        var now = (Part: Shown ?? Part, GameData.utilityBillIsPaid);
        if (now == shown) return;
        shown = now;
        Scene.View.Scenery.Shine(Of(file, now.Part));
    }

    public static SceneLight Of(SceneFile file, dayPart part, bool isDim = false)
    {
        foreach (var line in SceneLine.All(file.Light))
            if (line.Piece == "always" && Enum.TryParse<dayPart>(line.Words[1], out var fixedPart)) part = fixedPart;
        // A scene without walkable ground is only a picture, in which patches of sun would lie in the sky
        if (!file.IsRoom || file.Open) return file.Walk ? Outdoors(part) : Outdoors(part) with { Sun = Color.Clear };
        var hasPower = !withoutPower.Contains(file.Name) && (GameData.utilityBillIsPaid || !homesWithBills.Contains(file.Name));
        return hasPower && !isDim ? Indoors(part) : Unlit(part);
    }

    private static SceneLight Outdoors(dayPart part) => part switch
    {
        dayPart.morning => Sunny("#FFF6F0"),
        dayPart.afternoon => Sunny("#FFDFBE"),
        dayPart.night => new(Color.Hex("#7281CC")) { LampsOn = true, Moon = Color.Hex("#030C30") },
        dayPart.midnight => new(Color.Hex("#5664B2")) { LampsOn = true, Moon = Color.Hex("#030A2C") },
        _ => Sunny("#FFFFFF"),
    };

    private static SceneLight Sunny(string sky) => new(Color.Hex(sky)) { Sun = Color.Hex("#FFE9942E"), Shade = Color.Hex("#2F5A501E") };

    /// <summary>With the lamps on a room stays easy to read at every hour.</summary>
    private static SceneLight Indoors(dayPart part) => part switch
    {
        dayPart.morning => new(Color.Hex("#FFF5E8")),
        dayPart.afternoon => new(Color.Hex("#FFEBD4")),
        dayPart.night => new(Color.Hex("#EDD5C0")) { LampsOn = true, Halo = Color.Clear },
        dayPart.midnight => new(Color.Hex("#BFB0D2")) { LampsOn = true, Halo = Color.Clear },
        _ => new(Color.White),
    };

    private static SceneLight Unlit(dayPart part) => part switch
    {
        dayPart.morning or dayPart.day => new(Color.Hex("#B4BFE4")),
        dayPart.afternoon => new(Color.Hex("#BFA9CE")),
        _ => new(Color.Hex("#6C6FB4")) { LampsOn = true },
    };
}
