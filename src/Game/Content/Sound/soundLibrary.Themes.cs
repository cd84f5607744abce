using static CoreGame.musicEnum;

namespace CoreGame;

/// <summary>Which theme is heard where and when.</summary>
public sealed partial class soundLibrary
{
    /// <summary>The theme of a scene in a part of the day. Themes for the day come from the scene files. Letter case does not
    /// matter.</summary>
    public static musicEnum ThemeOf(string scene, dayPart part)
    {
        var place = Places.All.GetValueOrDefault(scene);
        var (name, theme) = (place?.Name ?? "", place?.Music ?? stop);
        // A celebration goes on through the night, and so does its music
        if (theme == MarriageTheme || (name == nameof(sceneName.area03) && StoryFacts.IsLeaderCelebrated)) return MarriageTheme;
        return part switch
        {
            > dayPart.afternoon => StoryFacts.IsFeast(name) ? LunarNewYearTheme : NightTheme,
            _ when name == nameof(sceneName.area01) && StoryFacts.IsEviction => SadTheme,
            _ when name == nameof(sceneName.inside_pentHouse) && StoryFacts.IsMourning => SadTheme,
            _ => theme,
        };
    }
}
