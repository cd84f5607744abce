namespace CoreGame;

/// <summary>Facts that follow from the story, for the people, places and music that depend on it.</summary>
public static class StoryFacts
{
    public static bool HasWife => GameData.MARRIED > 0 && GameData.WIFE_ID >= 0;
    public static bool IsWife(NPCAlias resident) => GameData.MARRIED > 0 && GameData.Wife == resident;

    /// <summary>True at midnight, unless the wife is out with the player.</summary>
    public static bool IsWifeAsleep => GameData.daypart == dayPart.midnight && !GameData.WifeIsAlong;

    /// <summary>True from the news of the pregnancy until the child is born.</summary>
    public static bool IsExpecting =>
        HasWife && GameData.HasSeen(cutsceneTitleEnum.pregnant) && !GameData.HasSeen(cutsceneTitleEnum.baby);

    /// <summary>True from the player's report to the police until his wife is found. In this time Baskoro's men are after his
    /// family.</summary>
    public static bool IsFamilyInDanger => GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Reported] >= 1
        && GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.CabinRaided] == 0;

    /// <summary>True when Asih, the ghost whom the player has married, is a living woman again.</summary>
    public static bool IsAsihHuman => GameData.STORY_JOKOASIH[JokoAsihStep.RitualReady] == 1
        && GameData.Seen(cutsceneTitleEnum.AsihStories5) == 1 && GameData.Wife == NPCAlias.Asih;

    /// <summary>True when the landlord and his partner are in a cell.</summary>
    public static bool IsBaskoroCaught => GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.CabinRaided] == 1
        && GameData.HasSeen(cutsceneTitleEnum.BaskoroArrested10);
    public static bool IsBrandonCaught => GameData.BRANDON_ARRESTED_EVENT[BrandonStep.HidingFound] == 1
        && GameData.HasSeen(cutsceneTitleEnum.BrandonArrested8);

    public static bool HasKakekSenDied => GameData.HasSeen(cutsceneTitleEnum.KakekSenDieEvent);

    /// <summary>The days since Kakek Sen's death; null while he lives.</summary>
    public static int? DaysSinceDeath => HasKakekSenDied
        && GameData.KAKEKSEN_DEAD_TIME is [>= 0 and var day, > 0 and var week] ? timeTool.DaysSince(day, week) : null;

    /// <summary>True in the days after Kakek Sen's death, until Teh Imas begins a new life.</summary>
    public static bool IsMourning => !GameData.IS_TEH_IMAS_BECOME_BACHELOR && DaysSinceDeath < GameData.KAKEKSEN_GRIEVING_PERIOD;

    /// <summary>True when the lion has danced for Lunar New Year and the player has not gone home yet. The whole town is out on the
    /// square then.</summary>
    public static bool IsFestivalNight => timeTool.isLunarNewYear() && GameData.LUNAR_EVENT is [.., > 0, 0];

    /// <summary>True while the people of the village are being driven out, and nothing else goes on there.</summary>
    public static bool IsEviction => GameData.LANDLORD_EVENT_FIRSTDAY && GameData.HasSeen(cutsceneTitleEnum.LandLordEvent);

    /// <summary>True when the hotel has been rebuilt. Joko has paid for it.</summary>
    public static bool IsHotelRestored => GameData.STORY_JOKOASIH[JokoAsihStep.HotelBuilt] == 1;
    /// <summary>True when the hotel has guests again, after its ghosts have said farewell.</summary>
    public static bool IsHotelOpen => IsHotelRestored && GameData.HasSeen(cutsceneTitleEnum.AsihStories6);

    /// <summary>True while the town celebrates its new leader, until he goes home.</summary>
    public static bool IsLeaderCelebrated =>
        GameData.BRANDON_ARRESTED_EVENT[BrandonStep.MadeLeader] >= 1 && GameData.BRANDON_ARRESTED_EVENT[BrandonStep.Celebrated] == 0;

    /// <summary>True on the first days, when the road from the village leads to town and not back home.</summary>
    public static bool IsOnWayToTown => GameData.DAY <= 1 && GameData.CURRENT_WEEK <= 1;

    /// <summary>True in the scenes of Eid, where everybody wears new clothes.</summary>
    public static bool IsEid(string scene) => scene is "IdulFitriScene" or "minigame_IdulFitri";

    /// <summary>True on the night of the Lunar New Year festival, on the square and at the tables behind its gate.</summary>
    public static bool IsFeast(string scene) => scene is "area05" or "ImlekScene" && IsFestivalNight;
}
