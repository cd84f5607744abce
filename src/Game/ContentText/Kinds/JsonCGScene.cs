/*
 * Writes the lines of the illustrated scenes as a JSON list and reads such a list back as
 * corrections to the scenes in memory. Both directions go through Scenes. Match pairs scenes with
 * entries through Fits, then pairs their lines by position, and hands each text to Corrections
 * together with the setter that stores it.
 */
namespace CoreGame;

/// <summary>The lines of the illustrated scenes. An entry counts only for a scene with its music and its number of lines.</summary>
internal sealed class JsonCGScene() : ContentCache(ContentKind.Pictures)
{
    private sealed record JsonCGSceneTier1(string? AssetName, musicEnum cutsceneMusic, JsonCGSceneTier2?[]? cutsceneDialogues);
    private sealed record JsonCGSceneTier2(string? sceneImageName, string?[]? TextByLanguage, string?[]? NameByLanguage);

    private static CGScene[] Scenes => CGSceneLibrary.instance.ReferenceCGSceneList;

    public override byte[] CreateJson() => ContentJson.Write(Scenes.Select(scene => new JsonCGSceneTier1(scene.name, scene.cutsceneMusic,
        [.. scene.cutsceneDialogues.Select(line => new JsonCGSceneTier2(null, line.TextByLanguage, line.NameByLanguage))])));

    protected override void Match(byte[] json, Corrections corrections)
    {
        foreach (var (scene, entry) in Scenes.Matched(ContentJson.Read<JsonCGSceneTier1>(json), Fits))
        foreach (var (line, sent) in scene.cutsceneDialogues.ByPosition(entry.cutsceneDialogues))
        {
            corrections.Text(sent.TextByLanguage, texts => line.TextByLanguage = texts);
            corrections.Text(sent.NameByLanguage, names => line.NameByLanguage = names);
        }
    }

    /// <summary>
    /// Lines carry no key that is read back, so an equal count guards the pairing by position: a
    /// scene of five lines refuses an entry of four, which could otherwise put texts under the
    /// wrong line.
    /// </summary>
    private static bool Fits(CGScene scene, JsonCGSceneTier1 entry) =>
        entry.AssetName == scene.name && entry.cutsceneMusic == scene.cutsceneMusic
        && ContentJson.Needed(entry.cutsceneDialogues).Length == scene.cutsceneDialogues.Count;
}
