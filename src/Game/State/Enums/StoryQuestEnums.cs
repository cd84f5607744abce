/*
 * Numbers the guidance steps and the story quests apart from each other, so the same number names
 * different things in the two enums.
 */
namespace CoreGame;

/// <summary>The steps that guide the player through the story.</summary>
public enum GuidanceQuestType
{
    /// <summary>
    /// Each written number equals the running count, so GuidancePetiMainanBayi would be 6 without
    /// it. An insertion has to move the later written numbers too, or two steps share one value.
    /// </summary>
    None = -1, MeetWithGirls, LevelUpTatangHeart, DatingAnyGirls, MarriedAnyGirls, GuidanceRakBajuBayi, GuidanceTempatTidurBayi,
    GuidancePetiMainanBayi = 6, GuidanceMainanAnakHartaKarun, GuidanceMainanAnakPancing, GuidanceMainanAnakGardening,
    GuidanceBuildMainanAnakHartaKarun = 10, GuidanceBuildMainanAnakPancing, GuidanceBuildMainanAnakGardening,
    GuidancePetiMainanBayi_SurpriseEgg = 13, GuidanceKulkasBuNoer, JuliaFirstMeet, MeetJokoCurhat, MeetPamungkas, RenovasiHotel,
    RitualPamungkas = 19, CitizenLetters01, CitizenLetters02, PayingOffDebt, BuyingHouse, Lunar2025NewYear01,
    Lunar2025NewYear02 = 25, Lunar2025NewYear03, Lunar2025NewYear04, Lunar2025NewYear05, ReportToThePolice, CheckWifeAtHome,
    GetReportFromPolice = 31, VisitBojongLimaParent, MeetJuliaInJoysteak, GoToBrandonParent, FixBrokenBridge,
    FindOlderSenDocument = 36, BecomeTirovanLeader, CollectingShopRent, IdulAdha2025,
}

/// <summary>The quests of the stories themselves.</summary>
public enum CommonQuestType
{
    /// <summary>
    /// JuliaQuest starts at 00 and the other series at 1, so JuliaQuest04 is 3 + 4 = 7 while
    /// BaskoroQuest7 is 23 + 7 = 30. QuestKulkasBuNoer is 0 here but GuidanceKulkasBuNoer is 14, so
    /// a cast between the enums does not match them.
    /// </summary>
    None = -1, QuestKulkasBuNoer, QuestTravelPaket, PlayerAccused, JuliaQuest00, JuliaQuest01, JuliaQuest02, JuliaQuest03,
    JuliaQuest04 = 7, JuliaQuest05, JuliaQuest06, JuliaQuest07, JuliaQuest08, JuliaQuest09, JuliaQuest10, JokoAsihQuest01,
    JokoAsihQuest02 = 15, JokoAsihQuest03, JokoAsihQuest04, JokoAsihQuest05, LunarQuest01, LunarQuest02, LunarQuest03,
    LunarQuest04 = 22, LunarQuest05, BaskoroQuest1, BaskoroQuest2, BaskoroQuest3, BaskoroQuest4, BaskoroQuest5, BaskoroQuest6,
    BaskoroQuest7 = 30, BrandonQuest1, BrandonQuest2, IdulAdha2025Quest1, IdulAdha2025Quest2, IdulAdha2025Quest3,
    IdulAdha2025Quest4 = 36, IdulAdha2025Quest5, IdulAdha2025Quest6,
}
