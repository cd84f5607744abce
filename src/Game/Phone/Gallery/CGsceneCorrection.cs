/*
 * Goes through the saved progress and brings the gallery in line with it. Initialize handles the
 * heart events and the courting of each resident first, and then the stories, holidays and tales
 * that hang on other records. Names of events and pictures are put together from text and looked
 * up in the enums, so renaming an enum member can silently cut a link here. All paths end in the
 * last Open, which writes to GameData.CGDATA.
 */
using static CoreGame.cutsceneTitleEnum;

namespace CoreGame;

/// <summary>Opens the pictures of all scenes that the player has seen. Never locks a picture again.</summary>
public static class CGsceneCorrection
{
    /// <summary>A player who has the first picture of a pair must have seen the second, too. In this order one run is enough.</summary>
    private static readonly (string Later, string Earlier)[] chains =
    [
        ("marriedRomance2", "marriedRomance"), ("marriedRomance2", "haveBaby"), ("marriedRomance", "married"), ("haveBaby", "married"),
        ("married", "firstDate"),
    ];

    /// <summary>
    /// An event may stand here more than once if it has several pictures, as BrandonArrested6 does.
    /// </summary>
    private static readonly (cutsceneTitleEnum Event, CGenum Picture)[] stories =
    [
        (IdulFItri2024, CGenum.IdulFitri2024), (Lunar2025, CGenum.LunarYear2025), (IdulAdha2025Event2, CGenum.IdulAdha2025),
        (JokoAsih_RenovasiHotel, CGenum.JokoAsih_RenovasiHotel),
        (BaskoroArrested6, CGenum.BaskoroArrested_POVUstadDidi1), (BaskoroArrested7, CGenum.BaskoroArrested_POVUstadDidi2),
        (BaskoroArrested10, CGenum.BaskoroArrested_PlayerKantorPolice), (BaskoroArrested11, CGenum.BaskoroArrested_JuliaCurhat),
        (BrandonArrested3, CGenum.BrandonArrested_PenjelasanOrtuAngkat), (BrandonArrested6, CGenum.BrandonArrested_BertemuOrtuAsli01),
        (BrandonArrested6, CGenum.BrandonArrested_BertemuOrtuAsli02), (BrandonArrested8, CGenum.BrandonArrested_KonfrontasiBrandon),
        (BrandonArrested9, CGenum.BrandonArrested_BecomeLeader),
    ];

    public static void Initialize()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList)
        {
            ReviewHeartEvents(resident);
            OpenCourting(resident);
        }
        foreach (var (title, picture) in stories) Open(picture, GameData.HasSeen(title));
        Open(CGenum.EidFitri, GameData.BIGEVENT[(int)BigEventTypeName.EidFitr] > 0);
        Open(CGenum.EidAdha, GameData.BIGEVENT[(int)BigEventTypeName.EidAdha] > 0);
        Open(CGenum.Masalalu1_Seno01, GameData.JULIA_HEARTQUESTSTATUS[JuliaStep.SenosPast] >= 1);
        Open(CGenum.Masalalu1_Seno02, GameData.JULIA_HEARTQUESTSTATUS[JuliaStep.SenosPast] >= 1);
        Open(CGenum.Masalalu2_Seno01, GameData.JULIA_HEARTQUESTSTATUS[JuliaStep.SenosSecondTale] >= 1);
        // Asih's story has a picture for each version, but its events do not tell them apart. The
        // present marriage therefore decides which of the two is opened for all six parts.
        var version = GameData.Wife == NPCAlias.Asih ? "Married" : "NotMarried";
        for (var part = 1; part <= 6; part++) Open($"AsihStories{part}{version}", IsSeen($"AsihStories{part}"));
    }

    /// <summary>Marks heart events that are above the level of the friendship as not seen.</summary>
    private static void ReviewHeartEvents(NPCData resident)
    {
        // Heart events are numbered without gaps, and the first number without an enum member ends
        // the loop. A missing number in between would hide all later ones from this review.
        for (var number = 1; Enum.TryParse($"{resident.alias}HeartEvent{number}", out cutsceneTitleEnum title); number++)
        {
            // With a friendship level of 3, a seen event 4 is set back to unseen. This happens
            // before the picture is handled, so the event no longer opens it, though a picture
            // that is already open stays open.
            if (number > resident.relationshipLevel && GameData.HasSeen(title))
            {
                Log.Warn($"Correcting. cutscene {number}(event index: {(int)title}) for character {resident.alias}");
                GameData.Seen(title) = 0;
            }
            Open($"HeartEvent{number}_{resident.alias}", GameData.Seen(title) == 1);
        }
    }

    private static void OpenCourting(NPCData resident)
    {
        var (name, isWife) = (resident.alias.ToString(), StoryFacts.IsWife(resident.alias));
        Open("firstMeet" + name, resident.firstMeetCutscenePlayed);
        Open("firstDate" + name, resident.firstDateCompleted);
        Open("secondDate" + name, resident.secondDateCompleted);
        Open("married" + name, isWife);
        Open("haveBaby" + name, isWife && GameData.WIFE_HASBABY);
        // The event is spelled with a capital M and the picture without one. The lookup heeds
        // case, so the two spellings must stay different.
        Open("Honeymoon_" + name, IsSeen("HoneyMoon_" + name));
        Open("marriedRomance" + name, isWife && IsSeen("Romance01_" + name));
        Open("marriedRomance2" + name, IsSeen("Romance02_" + name));
        // This has to follow the lines above, as it reads the pictures they opened. Each step also
        // builds on the one before: an open marriedRomance2 opens marriedRomance and haveBaby,
        // these open married, and that opens firstDate, all in one pass.
        foreach (var (later, earlier) in chains)
            Open(earlier + name, Enum.TryParse(later + name, out CGenum picture) && GameData.CGDATA[(int)picture] == 1);
    }

    /// <summary>
    /// A name without an event counts as not seen, so residents who lack some scene need no special
    /// case.
    /// </summary>
    private static bool IsSeen(string name) => Enum.TryParse(name, out cutsceneTitleEnum title) && GameData.HasSeen(title);

    /// <summary>Opens the picture with this name, if there is one.</summary>
    private static void Open(string name, bool isSeen)
    {
        // Not every resident has each picture, so an unknown name is passed over without a
        // message.
        if (Enum.TryParse(name, out CGenum picture)) Open(picture, isSeen);
    }

    private static void Open(CGenum picture, bool isSeen)
    {
        // False leaves the entry as it is and does not write 0. That is what lets a picture stay
        // open when its condition no longer holds, for example when isWife is false.
        if (isSeen) GameData.CGDATA[(int)picture] = 1;
    }
}
