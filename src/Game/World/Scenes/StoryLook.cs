namespace CoreGame;

/// <summary>Scenes that change so much in the course of the story that even their walls and floors are others.</summary>
public static class StoryLook
{
    private const string Studio = nameof(sceneName.StudioCutscene);

    /// <summary>The room that the studio scene shows.</summary>
    public static string StudioRoom => GameData.LastUsedStudioRoom.Keys.FirstOrDefault() ?? "";

    /// <summary>The name of the look that the story gives to a scene; null when the scene looks as usual.</summary>
    public static string? Of(string scene) => scene switch
    {
        nameof(sceneName.inside_hotelRusak) when StoryFacts.IsHotelRestored => $"{scene}+restored",
        Studio => SetActiveRoom(),
        _ => null,
    };

    /// <summary>The look of the room that the coming cutscene names, or else of the one that was used last.</summary>
    private static string? SetActiveRoom()
    {
        // Some cutscenes that a tester can choose have no room of their own
        var tested = (GameData.passedData as testingPacket)?._cutscene is { roomName.Length: > 0 } chosen ? chosen : null;
        if ((GameData.passedData as CutScene ?? tested) is { } cutscene)
        {
            if (!Exists(cutscene.roomName))
            {
                Log.Error($"Tidak ada nama room ({cutscene.roomName}) di Cutscene Studio");
                return null;
            }
            GameData.LastUsedStudioRoom = new() { [cutscene.roomName] = cutscene.timeOfDays.FirstOrDefault(dayPart.night) };
        }
        return Exists(StudioRoom) ? $"{Studio}+{StudioRoom}" : null;
    }

    private static bool Exists(string room) => Assets.Exists($"scenes/{Studio}+{room}.json");
}
