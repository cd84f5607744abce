/*
 * Loads the content before each test and gathers dialogue for the tests that derive from it. The
 * constructor loads, checks for failures and then resets residents and pets, in that order.
 * Strangers reads the passers-by anew at each use, and the two helpers find dialogue by
 * reflection, so a new public field of a matching type is picked up by itself.
 */
using CoreGame;

namespace Tirovan.Tests;

/// <summary>A test that needs the game's content.</summary>
public abstract class ContentTest : GameTest
{
    protected ContentTest()
    {
        Finish(ContentLibraries.LoadAll());
        Faults.None(ContentLibraries.All.Select(library => library.Failure?.ToString()).Where(failure => failure != null));
        // The records outlive a test
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        NPCDataLibrary.resetPetData(-1);
    }

    /// <summary>All that residents and pets say outside their talks, and all that others say.</summary>
    protected static IEnumerable<Dialogue> OwnLines =>
    [
        .. NPCDataLibrary.NPCDataList.SelectMany(resident =>
            LinesOf(resident).Concat(LinesOf(resident.greetings)).Concat(resident.hearts.Values).Concat(resident.news.Values)),
        .. NPCDataLibrary.petDataList.SelectMany(LinesOf),
        .. ExtraDialogueLibrary.instance.ListExtraDialogue.SelectMany(extra => extra.Dialogue.NPCDialogue)
            .Concat(Strangers.SelectMany(TalksOf)).SelectMany(talk => talk.dialogueScript),
        .. Strangers.SelectMany(stranger => stranger.news.Values),
    ];

    protected static IEnumerable<extraNPC> Strangers => ExtraPeople.ReadAll().Values.SelectMany(people => people);

    /// <summary>
    /// OfType drops nulls and fields of other types. Dictionaries such as hearts and news are not
    /// reached, which is why OwnLines adds their values.
    /// </summary>
    private static IEnumerable<Dialogue> LinesOf(object speaker) =>
        speaker.GetType().GetFields().Select(field => field.GetValue(speaker)).OfType<Dialogue>().SelectMany(line => line.Versions);

    /// <summary>
    /// wifeDialogues is joined by hand, since it is no array and the reflection passes it over.
    /// </summary>
    private static IEnumerable<extraNPCDialogue> TalksOf(extraNPC person) => typeof(extraNPC).GetFields()
        .Select(field => field.GetValue(person)).OfType<extraNPCDialogue[]>().Concat(person.wifeDialogues.Values).SelectMany(talks => talks);
}
