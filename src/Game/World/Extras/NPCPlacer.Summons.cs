/*
 * Decides whether a stranger may come, by testing the key from its record against romance and
 * marriage, quests, the feast's progress, story facts and who stands in the scene. Neighbouring
 * steps exclude each other by asking about the same request with opposite signs: kuntiPaku needs
 * the kuntiSate check to be false, and dukunCincin needs the dukunAkik check to be false. Changing
 * one side of such a pair can bring both strangers at once, or neither.
 */
namespace CoreGame;

/// <summary>Some strangers come only at one point of a story; their records name it by a key.</summary>
public static partial class NPCPlacer
{
    /// <summary>A key without a rule keeps nobody away.</summary>
    public static bool extraNPCSummonCheck(string IDtoCheck)
    {
        var (asih, imas) = (NPCDataLibrary.getCharacter(NPCAlias.Asih)!, NPCDataLibrary.getCharacter(NPCAlias.Imas)!);
        // Stricter than the key "isSingle" below, which looks at marriage alone: with ENGAGED 1
        // and MARRIED 0 this is false, yet that key passes.
        var isSingle = GameData.ENGAGED < 1 && GameData.MARRIED < 1;
        var (isFeast, feast) = (OrphansFeast.IsSeason, GameData.IDUL_ADHA_2025_EVENT);
        // Arms are tried from the top, so the news arm has to stand before the last one, which
        // lets unknown keys through. "news/school" splits into two parts and asks about "school";
        // "news/a/b" has three and passes as unknown. The BaskoroQuest keys must be spelled like
        // their CommonQuestType members, or Enum.Parse throws.
        return IDtoCheck switch
        {
            "kuntiSate" => IsOpen("kuntiSate") && !asih.firstMeetCutscenePlayed,
            "kuntiPaku" => !IsOpen("kuntiSate") && IsOpen("kuntiPaku") && !asih.firstMeetCutscenePlayed,
            "dukunAkik" => isSingle && asih.relationshipLevel >= 3 && IsOpen("dukunAkik"),
            "dukunCincin" =>
                isSingle && asih is { relationshipLevel: > 3, firstDateCompleted: true } && !IsOpen("dukunAkik") && IsOpen("dukunCincin"),
            "checkQuestGhostfish" =>
                isSingle && asih.relationshipLevel >= 4 && (asih.firstDateCompleted || asih.secondDateCompleted) && IsOpen("dukunCincin"),
            "nasiPakeMieToVoucherBelanja" => imas is { relationshipLevel: >= 3, firstDateCompleted: false }
                && itemLibrary.getTotalItemCount(ItemEnum.VoucherDiscountBelanja) == 0,
            "pudingLeleTobenihPisang" or "isMarried" => GameData.MARRIED > 0,
            "isSingle" => GameData.MARRIED == 0,
            "guruPengganti" => !IsInScene(NPCAlias.KakSeno) && !IsInScene(NPCAlias.Nissa),
            "susterPengganti" => !IsInScene(NPCAlias.Imas) && !IsInScene(NPCAlias.TehImas) && !IsInScene(NPCAlias.Indah),
            "BaskoroQuest2" or "BaskoroQuest5" or "BaskoroQuest6" or "BaskoroQuest7" =>
                QuestManager.isAnyCommonQuestTaken(Enum.Parse<CommonQuestType>(IDtoCheck)),
            "BaskoroQuestArrested" => StoryFacts.IsBaskoroCaught,
            "BrandonArrested" => StoryFacts.IsBrandonCaught,
            "TirovanNewLeader" => StoryFacts.IsLeaderCelebrated,
            "HotelGuests" => StoryFacts.IsHotelOpen,
            // He has told whose deeds he once forged, and nobody looks for him any more
            "PakWiryo" => StoryFacts.IsHotelOpen && BaskorosArrest.AreHisDeedsVoid
                && ExtraOccasions.Seen(cutsceneTitleEnum.JuliaHeartEvent4),
            // Who shares food at sunset stays for the feast, but has something else to say
            "fast" => timeTool.IsFast(),
            "fastIsOver" => !timeTool.IsFast(),
            "IdulAdha2025AnakYatim" => isFeast && feast[OrphansStep.Biscuits] == 0,
            "IdulAdha2025" => isFeast && feast[OrphansStep.FeastHeld] == 1,
            "IdulAdha2025PenjualKurban" =>
                isFeast && feast is [_, 1, _, _, _, 0, ..] && QuestManager.isAnyCommonQuestTaken(CommonQuestType.IdulAdha2025Quest5)
                && GameData.IdulAdha2025_MinigameReward.Sum(itemLibrary.getTotalItemCount) < GameData.IdulAdha2025_MinigameReward.Length,
            _ when IDtoCheck.Split('/') is ["news", var news] => TownNews.IsFresh(news),
            _ => true,
        };

        static bool IsOpen(string request) => extraNPCIsMissionDoneCheck(request);
    }

    /// <summary>
    /// Finds the resident by its enum name among the scene's characters; without a current scene
    /// the answer is false. Residents must be placed before a substitute's key is checked, or both
    /// would appear.
    /// </summary>
    internal static bool IsInScene(NPCAlias resident) => App.Scenes.Current?.Find($"/characters/{resident}") != null;
}
