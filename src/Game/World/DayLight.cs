namespace CoreGame;

/// In what light the day parts show the town.
public static class DayLight
{
    /// The day part that the clock shows.
    public static dayPart Part { get; set; } = dayPart.day;

    public static SceneLight Of(SceneFile file) => Of(Part);

    public static SceneLight Of(dayPart part) => part switch
    {
        dayPart.morning => new(Color.Hex("#FFEAD2")),
        dayPart.afternoon => new(Color.Hex("#FFD4A8")),
        dayPart.night => new(Color.Hex("#5866C2")) { LampsOn = true },
        dayPart.midnight => new(Color.Hex("#343E9A")) { LampsOn = true },
        _ => new(Color.White),
    };
}
