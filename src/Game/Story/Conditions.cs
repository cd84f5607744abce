using static CoreGame.Chain;
using static CoreGame.Condition;
using static CoreGame.cutsceneTitleEnum;

namespace CoreGame;

/// <summary>Checks the conditions that strangers, talks, messages and ways can have in the content.</summary>
public static class Conditions
{
    private const int LetterWritten = 2, ForWeeks = 21;

    private static NPCData Asih => NPCDataLibrary.getCharacter(NPCAlias.Asih)!;
    private static NPCData Imas => NPCDataLibrary.getCharacter(NPCAlias.Imas)!;
    private static bool CanWinAsih => GameData.ENGAGED < 1 && GameData.MARRIED < 1;
    private static bool NeedsEvidence => GameData.LAWYER_QUEST_COMPLETE[0] == 1 && !Holds(ItemEnum.BarangBukti);
    private static int[] Feast => GameData.IDUL_ADHA_2025_EVENT;

    /// <summary>True when the condition holds. Some are about the `speaker`.</summary>
    public static bool IsTrue(this Condition asked, NPCAlias speaker = NPCAlias.none) => asked switch
    {
        never => false,
        isMarried or pudingLeleTobenihPisang => GameData.MARRIED > 0,
        isSingle => GameData.MARRIED == 0,
        // People who share food at sunset appear during the fast and during the feast after it, with other talks for each
        fast => timeTool.IsFast(),
        fastIsOver => !timeTool.IsFast(),
        HotelGuests => StoryFacts.IsHotelOpen,
        BaskoroQuestArrested => StoryFacts.IsBaskoroCaught,
        BrandonArrested => StoryFacts.IsBrandonCaught,
        TirovanNewLeader => StoryFacts.IsLeaderCelebrated,
        news_leader => TownNews.IsFresh("leader"),
        news_kidnapped => TownNews.IsFresh("kidnapped"),

        VillageHall or petshop or daycare or cardealer =>
            GameData.unlockedVillageBuildings[(int)Enum.Parse<villageBuildings>(asked.ToString())] > 0,

        kuntiSate => IsOpen(kuntiSate) && !Asih.firstMeetCutscenePlayed,
        kuntiPaku => !IsOpen(kuntiSate) && IsOpen(kuntiPaku) && !Asih.firstMeetCutscenePlayed,
        dukunAkik => CanWinAsih && Asih.relationshipLevel >= 3 && IsOpen(dukunAkik),
        dukunCincin => CanWinAsih && Asih is { relationshipLevel: > 3, firstDateCompleted: true } && !IsOpen(dukunAkik) && IsOpen(dukunCincin),
        checkQuestGhostfish =>
            CanWinAsih && Asih.relationshipLevel >= 4 && (Asih.firstDateCompleted || Asih.secondDateCompleted) && IsOpen(dukunCincin),
        nasiPakeMieToVoucherBelanja =>
            Imas is { relationshipLevel: >= 3, firstDateCompleted: false } && !Holds(ItemEnum.VoucherDiscountBelanja),
        guruPengganti => AreAway(NPCAlias.KakSeno, NPCAlias.Nissa) && NPCScheduleLibrary.IsInTown(NPCAlias.Nissa),
        beforeNissa => AreAway(NPCAlias.KakSeno) && !NPCScheduleLibrary.IsInTown(NPCAlias.Nissa),
        susterPengganti => AreAway(NPCAlias.Imas, NPCAlias.TehImas, NPCAlias.Indah),
        BaskoroQuest2 or BaskoroQuest5 or BaskoroQuest6 or BaskoroQuest7 => Taken(Enum.Parse<CommonQuestType>(asked.ToString())),
        // Pak Wiryo has told whose deeds he once forged, and the police no longer look for him
        PakWiryo => StoryFacts.IsHotelOpen && BaskorosArrest.AreHisDeedsVoid && Seen(JuliaHeartEvent4),
        IdulAdha2025AnakYatim => OrphansFeast.IsSeason && Feast[OrphansStep.Biscuits] == 0,
        IdulAdha2025 => OrphansFeast.IsSeason && Feast[OrphansStep.FeastHeld] == 1,
        IdulAdha2025PenjualKurban =>
            OrphansFeast.IsSeason && Feast is [_, 1, _, _, _, 0, ..] && Taken(CommonQuestType.IdulAdha2025Quest5)
            && GameData.IdulAdha2025_MinigameReward.Sum(itemLibrary.getTotalItemCount) < GameData.IdulAdha2025_MinigameReward.Length,

        hisDegree => GameData.GRADUATION_COMPLETE[0] == 0,
        newspaperWalks => NeedsEvidence && HeartsOf(NPCAlias.Joko) < 3,
        newspaperWaits => NeedsEvidence && HeartsOf(NPCAlias.Joko) < 5,
        treeRustles => NeedsEvidence && !Seen(JokoHeartEvent5),
        evidence => GameData.LAWYER_QUEST_COMPLETE[0] < LetterWritten && Holds(ItemEnum.BarangBukti),
        herDegree => GameData.LAWYER_QUEST_COMPLETE[0] == LetterWritten && GameData.GRADUATION_COMPLETE[1] == 0,
        bloodhound => GameData.LAWYER_QUEST_COMPLETE is [LetterWritten, < LetterWritten] && GameData.GRADUATION_COMPLETE[1] == 1,
        bothLetters => GameData.LAWYER_QUEST_COMPLETE is [LetterWritten, LetterWritten],

        hasLetter => speaker != NPCAlias.none && GameData.CITIZEN_LETTERS_NPC[(int)speaker] == 1,
        beforeSecondDate => NPCDataLibrary.getCharacter(speaker) is { secondDateCompleted: false },
        // For talks in which she moves too wildly for a pregnant woman or a bride; they also wait for some time after the birth
        notExpecting => !StoryFacts.IsExpecting && !TownNews.IsFresh("birth") && !engaged.IsTrue(speaker),
        wifeIsBack => TownNews.IsFresh("rescued", ForWeeks),
        wifeIsBackForDays => wifeIsBack.IsTrue() && !TownNews.IsFresh("rescued", 3),
        engaged => NPCDataLibrary.getCharacter(speaker) is { } bride && Greeting.IsBride(bride),
        // Each lasts until the next: the second date, the wedding, and the rest of their life
        afterFirstDate => Sweetheart(speaker) is { firstDateCompleted: true, secondDateCompleted: false },
        afterSecondDate => Sweetheart(speaker) is { secondDateCompleted: true },
        afterHoneymoon => StoryFacts.IsWife(speaker) && NPCDataLibrary.Wife is { honeymoonCompleted: true },
        // From the time when the pregnancy can be seen
        expecting => StoryFacts.IsExpecting && GameData.WIFE_PREGNANTLEVEL * 3 >= GameData.wifeMaxPregnantLevel,
        smallChild => Stroller.HasChild && NPCDataLibrary.ChildStage < growthStageEnum.Small,
        // For talks about the past nights with the child
        smallChildForDays => smallChild.IsTrue() && !TownNews.IsFresh("birth", 2),
        toddler => Stroller.HasChild && NPCDataLibrary.ChildStage == growthStageEnum.Toddler,
        // The child speaks, and sleeps in a room of its own
        growingChild => Stroller.HasChild && NPCDataLibrary.ChildStage > growthStageEnum.Toddler && !GameData.CHILD_SCHOOL_STATUS,
        schoolchild => Stroller.HasChild && GameData.CHILD_SCHOOL_STATUS && !TownNews.IsFresh("school", 5),
        isLeader => gameBase.IsPlayerLeader(),
        // There are no feasts while the town mourns Kakek Sen
        EidFitr or EidAdha or Christmas or Condition.LunarNewYear or IndependenceDay or Valentine =>
            !StoryFacts.IsMourning && timeTool.IsDayOf(Enum.Parse<BigEventTypeName>(asked.ToString())),
    };

    public static bool IsFeast(this Condition asked) => asked is >= EidFitr and <= Valentine;

    /// <summary>The speaker, if she can still become the player's wife. Null for one whom he has refused or deceived.</summary>
    private static NPCData? Sweetheart(NPCAlias speaker) => NPCDataLibrary.getCharacter(speaker) is { secondDateAnswer: 0 or 1 } girl
        && (GameData.ENGAGED + GameData.MARRIED == 0 || Greeting.IsBride(girl)) ? girl : null;

    private static bool AreAway(params NPCAlias[] residents) => !residents.Any(NPCPlacer.IsInScene);
    private static bool IsOpen(Condition request) => NPCPlacer.extraNPCIsMissionDoneCheck(request.ToString());
}
