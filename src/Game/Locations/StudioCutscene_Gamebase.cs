namespace CoreGame.Locations;

/// Places that only a story can show: the hotel before the fire, and the other side. It is always night there.
public sealed class StudioCutscene_Gamebase : localScriptBase
{
    private const string Studio = nameof(sceneName.StudioCutscene), OtherSide = "RoomJokoAsih2";

    private static string Room => GameData.LastUsedStudioRoom.Keys.FirstOrDefault() ?? "";

    /// The look of the room that the coming cutscene names, or else of the one that was used last.
    public static string? SetActiveRoom()
    {
        if (GameData.passedData is CutScene cutscene)
        {
            if (!Exists(cutscene.roomName))
            {
                Log.Error($"Tidak ada nama room ({cutscene.roomName}) di Cutscene Studio");
                return null;
            }
            GameData.LastUsedStudioRoom = new() { [cutscene.roomName] = cutscene.timeOfDays.FirstOrDefault(dayPart.night) };
        }
        return Exists(Room) ? $"{Studio}+{Room}" : null;
    }

    public override void executeLocalScript()
    {
        if (Room != OtherSide) return;
        _gamebase.isDisableUI = true;
        Show("PlayerMarriedAsih", Chain.IsMarriedTo(NPCAlias.Asih));
        Show("PlayerNotMarriedAsih", !Chain.IsMarriedTo(NPCAlias.Asih));
    }

    private static bool Exists(string room) => Assets.Exists($"scenes/{Studio}+{room}.json");
}
