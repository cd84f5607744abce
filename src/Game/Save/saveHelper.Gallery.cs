namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>The heart events that are also pictures of the gallery.</summary>
    private static readonly (cutsceneTitleEnum Event, CGenum Picture)[] heartPictures =
    [
        .. from resident in (NPCAlias[])[NPCAlias.Nabila, NPCAlias.Isma, NPCAlias.Sarah, NPCAlias.Windy, NPCAlias.Citra, NPCAlias.Jessica,
               NPCAlias.Tasya, NPCAlias.Indah, NPCAlias.Nissa, NPCAlias.Asih, NPCAlias.Milah]
           from number in Enumerable.Range(1, 3)
           select (Enum.Parse<cutsceneTitleEnum>($"{resident}HeartEvent{number}"), Enum.Parse<CGenum>($"HeartEvent{number}_{resident}")),
    ];

    /// <summary>All games share the gallery and the end of the story, so adds what this slot has seen.</summary>
    private static void ShareGallery(SlotShelf shelf, int slot)
    {
        GameData.GAME_END |= shelf.IsEnded;
        var seen = shelf.Values.GetValueOrDefault("CGDATA", "").Split(',');
        for (var i = 0; i < Math.Min(seen.Length, GameData.CGDATA.Length); i++)
            if (seen[i] == "1") GameData.CGDATA[i] = 1;
        HeartEventCorrection(Get(SlotShelf.NameOf("EVENT_COMPLETED", slot), new int[GameData.EVENT_length], shelf == local));
    }

    /// <summary>A heart event that was played opens its picture.</summary>
    public static void HeartEventCorrection(int[] completedEvents)
    {
        foreach (var (title, picture) in heartPictures)
            if (completedEvents[(int)title] == 1) GameData.CGDATA[(int)picture] = 1;
    }
}
