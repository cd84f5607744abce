namespace CoreGame;

/// <summary>The names of one kind of texts: in messages, in the content server's paths and in the data folder.</summary>
public sealed record ContentKind(string Subject, string OnServer, string jsonfilename, string jsonfileversion, string BuiltInVersion)
{
    public static readonly ContentKind
        InterfaceTexts = new(
            "TextLibrary", "textlibraryJson", JsonTextLib.CacheFile, JsonTextLib.VersionFile, GameData.jsonTextLibraryVersion),
        Resources = Of("Resource", "resourceJson", "Resourcejson", GameData.jsonResourceVersion),
        Pictures = Of("CGScene", "cgsceneJson", "CGSceneLibraryjson", GameData.jsonCGSceneVersion),
        Conversations = Of("Conversation", "conversationJson", "ConversationLibraryjson", GameData.jsonConversationVersion),
        Cutscenes = Of("Cutscene", "cutsceneJson", "Cutscenejson", GameData.jsonCutSceneVersion),
        Residents = Of("NPC", "npcdataJson", "NPCdatajson", GameData.jsonNPCDataVersion),
        Pets = Of("Pet", "petdataJson", "Petdatajson", GameData.jsonPetDataVersion);

    public static IReadOnlyList<ContentKind> All { get; } =
        [InterfaceTexts, Resources, Pictures, Conversations, Cutscenes, Residents, Pets];

    public string VersionPath => $"/version_{OnServer}";
    public string DownloadPath => $"/download_{OnServer}";

    private static ContentKind Of(string subject, string onServer, string file, string version) =>
        new(subject, onServer, $"{file}.txt", $"{file}Version.txt", version);
}
