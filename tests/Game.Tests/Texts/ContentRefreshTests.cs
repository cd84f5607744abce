/*
 * Runs content lists through the whole refresh: a test serves a version and a list from a folder,
 * refreshes the cache and checks the texts in the game, the kept file and the result. Begin comes
 * first in tests that serve a list, because it picks the cache that Serve, Restart and the checks
 * share and remembers its unchanged list. Correct then builds the list to be served from that one.
 * The records are static, so Dispose puts them back through Restart before the next test.
 */
using System.Text.Json.Nodes;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Corrected texts on their way from the served stand-in into the game.</summary>
public sealed class ContentRefreshTests : ContentTest
{
    /// <summary>
    /// Holds Thai letters too, so the way through JSON, download and kept file has to preserve more
    /// than ASCII.
    /// </summary>
    private const string Corrected = "Corrected ถูกต้อง";
    private readonly ServedFolder served;
    private ContentCache cache = null!;
    /// <summary>
    /// The list as Begin found it, in JSON; null until then, in which case Restart has nothing to
    /// put back.
    /// </summary>
    private byte[]? original;

    private static NPCData Resident => NPCDataLibrary.NPCDataList[0];
    private static string Kept(ContentCache cache) => JsonConvertionHelper.GetLocalJsonVersion(cache.Kind.jsonfileversion);

    private static IEnumerable<CutsceneItem> Steps =>
        CutsceneLibrary.instance.ReferenceCutsceneList.SelectMany(cutscene => cutscene.cutsceneList);

    /// <summary>One text from every part of every kind of content.</summary>
    private static readonly Dictionary<string, Func<string>[]> samples = new()
    {
        ["TextLibrary"] = [() => TextLibrary.showText("tX_itsLate")],
        ["Resource"] =
        [
            () => ResourceLibrary.instance.ListResourceAbility.Last().deskripsi[0],
            () => CostumeLibrary.instance.ReferenceCostumeList[^1].CostumeName[0],
            () => ExtraDialogueLibrary.instance.ListExtraDialogue.Last().Dialogue.NPCDialogue[^1].dialogueScript[^1].TextByLanguage[0],
            () => ResourceLibrary.instance.ListExtraNPC.Values.SelectMany(people => people).SelectMany(one => one.requestDoneDialogue)
                .Last().TextByLanguage[0],
            () => itemLibrary.instance.ReferenceItemList[150].itemName[0],
            () => itemLibrary.instance.ReferenceApartmentItemList[^1].itemName[0],
            () => plantLibrary.instance.ReferencePlantList[^1].plantName[0],
            () => plantLibrary.instance.planterList[^1].potName[0],
            () => ConversationLibrary.instance.tutorialConversationList[^1].characterDialogues[^1].TextByLanguage[0],
            () => vehicleLibrary.VehicleList[^1].description[0],
            () => WifeCostumeLibrary.instance.CostumesOf(NPCAlias.Isma)[^1].CostumeName[0],
        ],
        ["CGScene"] = [() => CGSceneLibrary.instance.ReferenceCGSceneList[^1].cutsceneDialogues[^1].TextByLanguage[0]],
        ["Conversation"] =
            [() => ConversationLibrary.instance.ReferenceConversationList[^1].characterDialogues[^1].dialogueScript[^1].TextByLanguage[0]],
        ["Cutscene"] =
        [
            () => CutsceneLibrary.instance.ReferenceCutsceneList.Last(one => one.cutsceneInfo.Length > 0).cutsceneInfo[0],
            () => Steps.SelectMany(step => step.dialogues).Last().TextByLanguage[0],
            () => Steps.SelectMany(step => step.choices).Last().TextByLanguage[0],
            () => Steps.SelectMany(step => step.choices).SelectMany(answer => answer.ReactionDialogues).Last().TextByLanguage[0],
            () => Steps.Last(step => step.blackscreenTextByLanguage is [not "", ..]).blackscreenTextByLanguage[0],
            () => Steps.SelectMany(step => step.checker?.branches.Values.AsEnumerable() ?? []).SelectMany(way => way.ReactionDialogues)
                .Last().TextByLanguage[0],
        ],
        ["NPC"] = [() => Resident.hobby[0], () => Resident.reactionSuka.TextByLanguage[0]],
        ["Pet"] = [() => NPCDataLibrary.petDataList[^1].dialogOwned.TextByLanguage[0]],
    };

    /// <summary>
    /// Taken from the caches themselves, so a new kind of content without an entry in the samples
    /// fails the theory instead of being passed over.
    /// </summary>
    public static TheoryData<string> Subjects => [.. ContentRefresh.Caches.Select(cache => cache.Kind.Subject)];

    public ContentRefreshTests() => served = new();

    /// <summary>
    /// The records are put back before the base class goes, as Restart still needs its Finish.
    /// </summary>
    public override void Dispose()
    {
        served.Dispose();
        Restart();
        base.Dispose();
    }

    [Theory]
    [MemberData(nameof(Subjects))]
    public void A_corrected_text_reaches_the_game_and_is_there_after_a_restart_without_the_server(string subject)
    {
        var list = Begin(subject);
        // Read before anything is corrected, since Correct finds its places by these texts. A text
        // that stands in several records is corrected in all of them.
        var texts = samples[subject].Select(text => text()).ToHashSet();
        // The line break after the version must not count as part of it, or the second refresh
        // below would not be up to date.
        Serve("1.0.10\n", Correct(list, texts).ToJsonString());
        Assert.Equal(RefreshResult.Corrected, Finish(cache.Refresh()));
        Assert.All(samples[subject], text => Assert.Equal(Corrected, text()));
        Assert.Equal(RefreshResult.UpToDate, Finish(cache.Refresh()));

        // Only the records in memory go back; the kept file stays on disk, as after a real
        // restart.
        Restart();
        Assert.Equal(original, cache.CreateJson());
        // An empty version makes the request fail, so the corrected texts checked below can only
        // come from the kept file.
        served.Files.WriteText(ContentRoute.VersionFile(cache.Kind), "");
        Assert.Equal(RefreshResult.Failed, Finish(cache.Refresh()));
        Assert.All(samples[subject], text => Assert.Equal(Corrected, text()));
    }

    /// <summary>
    /// GOOD stands for a valid record. "[GOOD,null]" therefore shows that one bad record spoils the
    /// whole list, and the last two cases that a good list is refused when its version is
    /// malformed.
    /// </summary>
    [Theory]
    [InlineData("1.0.3", "ERROR")]
    [InlineData("1.0.3", "")]
    [InlineData("1.0.3", "null")]
    [InlineData("1.0.3", "[]")]
    [InlineData("1.0.3", """[{"AssetName":"../../nobody"}]""")]
    [InlineData("1.0.3", "[GOOD,null]")]
    [InlineData("1.0.3", "[GOOD")]
    [InlineData("1.0.3", """[GOOD,{"AssetName":"Isma"}]""")]
    [InlineData("9.<html>", "[GOOD]")]
    [InlineData("../9", "[GOOD]")]
    public void Nonsense_changes_nothing_and_is_asked_for_again(string version, string reply)
    {
        var good = Correct(Begin("NPC"), [Resident.hobby[0]])[0]!.ToJsonString();
        Serve(version, reply.Replace("GOOD", good, StringComparison.Ordinal));
        Assert.Equal(RefreshResult.Failed, Finish(cache.Refresh()));
        Assert.Equal(original, cache.CreateJson());
        // The old version must stay noted. Otherwise 1.0.3 would count as fetched, and the proper
        // list served next under the same number would never be asked for.
        Assert.Equal(GameData.jsonNPCDataVersion, Kept(cache));

        Serve("1.0.3", $"[{good}]");
        Assert.Equal(RefreshResult.Corrected, Finish(cache.Refresh()));
    }

    [Fact]
    public void What_is_not_sent_stays_a_short_text_is_filled_up_and_a_birthday_must_be_in_the_calendar()
    {
        // A null job stands for a field that was not sent, and the two hobbies for a text in too
        // few languages.
        var (entry, job) = (Begin("NPC")[0]!, Resident.job);
        (entry["job"], entry["hobby"], entry["birthdate"]) = (null, new JsonArray("Kites", "Layangan"), new JsonArray(31, 2));
        Serve("2", $"[{entry}]");
        // The birthday is day first, then month: 31, 2 is not in the calendar and fails the list,
        // while 7, 2 passes below. The version can stay "2" because a refused list is not noted as
        // kept.
        Assert.Equal(RefreshResult.Failed, Finish(cache.Refresh()));
        entry["birthdate"] = new JsonArray(7, 2);
        // A byte order mark in front of the list must not disturb the reading.
        Serve("2", $"\uFEFF[{entry}]");
        Assert.Equal(RefreshResult.Corrected, Finish(cache.Refresh()));
        // The very same object must remain, not an equal copy.
        Assert.Same(job, Resident.job);
        Assert.Equal([7, 2], Resident.birthDate);
        // The missing languages are filled with the first text: two were sent and six are added,
        // which makes eight.
        Assert.Equal(["Kites", "Layangan", .. Enumerable.Repeat("Kites", 6)], Resident.hobby);
    }

    /// <summary>
    /// Damages the first byte in one case and one well inside the file in the other.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1000)]
    public void A_damaged_cache_changes_nothing_and_is_fetched_anew(int at)
    {
        Serve("1.0.3", Correct(Begin("NPC"), [Resident.hobby[0]]).ToJsonString());
        Finish(cache.Refresh());
        Restart();
        var file = App.Files.Read(cache.Kind.jsonfilename)!;
        // Turning over all eight bits makes sure that the byte differs, whatever it was.
        file[at] ^= 0xFF;
        App.Files.Write(cache.Kind.jsonfilename, file);

        // With no usable version on the server the damaged file is all there is, and the unchanged
        // list proves that it was not applied.
        served.Files.WriteText(ContentRoute.VersionFile(cache.Kind), "ERROR");
        Assert.Equal(RefreshResult.Failed, Finish(cache.Refresh()));
        Assert.Equal(original, cache.CreateJson());
        // The same version as before the damage, so Corrected instead of UpToDate shows that a
        // damaged file does not count as kept.
        served.Files.WriteText(ContentRoute.VersionFile(cache.Kind), "1.0.3");
        Assert.Equal(RefreshResult.Corrected, Finish(cache.Refresh()));
    }

    [Fact]
    public void A_download_that_cannot_be_kept_is_no_success()
    {
        Serve("1.0.3", Begin("Pet").ToJsonString());
        // A folder under the name of the file makes the writing fail although the download itself
        // works.
        Directory.CreateDirectory(App.Files.PathOf(cache.Kind.jsonfilename));
        Assert.Equal(RefreshResult.Failed, Finish(cache.Refresh()));
        // The version must not be noted without its list, or later refreshes would take the list
        // for present.
        Assert.Equal("0.0.0", Kept(cache));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void The_start_of_the_game_fetches_corrections(bool hasServer)
    {
        Serve("1.0.3", Correct(Begin("NPC"), [Resident.hobby[0]]).ToJsonString());
        if (!hasServer)
        {
            // Without the settings the game has no server, so the lists are moved into its own
            // files and must be picked up there.
            App.Files.Delete("settings.json");
            Directory.Move(served.Files.PathOf(ContentRoute.Folder), App.Files.PathOf(ContentRoute.Folder));
        }
        GameStart.Begin();
        // The text alone is not enough to wait for: other lists may still be loading when the NPC
        // list is in, and the empty progress text marks the end.
        Finish(Wait.Until(() => Resident.hobby[0] == Corrected && ContentRefresh.progressText is "", 15));
        Assert.Equal(Corrected, Resident.hobby[0]);
    }

    [Fact]
    public void Without_a_server_no_file_is_touched()
    {
        App.Files.Delete("settings.json");
        var (files, notes) = (Directory.GetFiles(App.Files.Folder), JsonConvertionHelper.ExMessage);
        Assert.Empty(Finish(ContentRefresh.RefreshAll()));
        Assert.Equal(files, Directory.GetFiles(App.Files.Folder));
        // An unchanged message shows that the missing server was not noted as an error either.
        Assert.Equal(notes, JsonConvertionHelper.ExMessage);
    }

    [Theory]
    [InlineData("/download_..%2Fsettings")]
    [InlineData("/download_/../../settings")]
    [InlineData("/download_secret")]
    public void The_server_hands_out_only_the_lists_that_it_knows(string path)
    {
        // The file really exists in the served folder, so the null for "/download_secret" comes
        // from the refusal and not from a missing file. The other two paths try to climb out of
        // the folder, once with an encoded slash.
        served.Files.WriteText("content/secret.json", "[]");
        Assert.Null(Finish(ContentServer.Get(path)));
    }

    private JsonArray Begin(string subject)
    {
        TextLibrary.Unload();
        cache = ContentRefresh.Caches.Single(cache => cache.Kind.Subject == subject);
        // After a frame, awaiting code continues in the game and not in the test runner; a first list fills up texts that are too short
        Host.Frame();
        // Applying the cache's own list first means that later comparisons with the original see
        // only what a refresh changed.
        Finish(cache.Apply(cache.CreateJson()));
        original = cache.CreateJson();
        // Keeps a quarter of the largest body free, so that lists can grow before a download
        // becomes too large.
        Assert.InRange(original.Length, 1, Web.LargestBody * 3 / 4);
        return JsonNode.Parse(original)!.AsArray();
    }

    private void Serve(string version, string list)
    {
        // Writes for the current cache, so Begin must have run; calls that nest it in the list
        // argument meet this, as arguments are worked out before the call.
        served.Files.WriteText(ContentRoute.VersionFile(cache.Kind), version);
        served.Files.WriteText(ContentRoute.ListFile(cache.Kind), list);
    }

    /// <summary>The records live as long as the tests do, so they get their own texts back by hand.</summary>
    private void Restart()
    {
        // Goes through Apply alone and so leaves the kept file and its version as they are.
        if (original != null) Finish(cache.Apply(original));
        TextLibrary.Unload();
    }

    /// <summary>Corrects these texts wherever they stand in a list, also inside its envelopes.</summary>
    private static JsonNode Correct(JsonNode node, HashSet<string> texts)
    {
        // A text is an array of eight languages, found by its first entry, and only that entry is
        // replaced. An envelope holds its record as a string of JSON, which is parsed, corrected
        // and written back as a string. Everything else is searched child by child, with nulls
        // left out.
        if (node is JsonArray { Count: 8 } text && text[0] is JsonValue english && texts.Contains($"{english}")) text[0] = Corrected;
        else if (node is JsonObject envelope && envelope["AssetJson"] is { } inner)
            envelope["AssetJson"] = Correct(JsonNode.Parse($"{inner}")!, texts).ToJsonString();
        else
            foreach (var child in (node as JsonArray ?? (node as JsonObject)?.Select(one => one.Value) ?? []).OfType<JsonNode>())
                Correct(child, texts);
        // The node was changed in place; it is returned so that calls can be chained.
        return node;
    }
}
