/*
 * Answers whether the special condition on an extra's record is met now, from the saved game
 * state, the calendar and the scene. NPCPlacer asks IsInvited first, and ExtraPresence then calls
 * Holds as one of its tests. Where an occasion also depends on who the extra is and where he
 * stands, Holds passes name and scene on to one of the private ComesFor methods, which read the
 * step arrays of that story. Nothing is stored here, so the answer follows the state at the moment
 * of the call.
 */
using static CoreGame.Chain;
using static CoreGame.specialConditionEnum;

namespace CoreGame;

/// <summary>Decides for which holidays and events of the story an extra comes.</summary>
internal static class ExtraOccasions
{
    public static bool IsDark => GameData.daypart is dayPart.night or dayPart.midnight;
    /// <summary>
    /// Holds asks for this only after a date check has passed, so the connection is not tested on
    /// other days.
    /// </summary>
    public static bool IsOnline => adTool.CheckForInternetConnection();

    /// <summary>During the celebration of the new leader only its guests are in town.
    /// The wife is with the player, not among them.</summary>
    public static bool IsInvited(string name) => !StoryFacts.IsLeaderCelebrated || (Says(name, "Leader") && !IsTheWife(name));

    /// <summary>
    /// The arms are tried from the top, so the festival arm must stay first: on that night
    /// onValentine in area05 is false even when isOnValentine would be true. Its `when` covers all
    /// four holidays. A condition without an arm counts as met.
    /// </summary>
    public static bool Holds(specialConditionEnum condition, string name, string scene) => condition switch
    {
        // Holidays can overlap. On the evening of the lantern festival the extras of these holidays do not come to the square
        onEidFitr or onEidAdha or onValentine
            or onRamadhan when StoryFacts.IsFestivalNight && scene == nameof(sceneName.area05) => false,
        AfterWedding => GameData.MARRIED > 0,
        AfterChild => GameData.WIFE_HASBABY,
        haveCar => GameData.currentCarProfile != carProfileEnum.none,
        nohaveCar => GameData.currentCarProfile == carProfileEnum.none,
        haveHouse => GameData.OwnsHouse,
        onXmas => timeTool.isOnXMas(),
        onLunarNewYear => timeTool.isLunarNewYear() && ComesForTheLanterns(name.ToLowerInvariant(), scene),
        onEidFitr => timeTool.isOnEidFitr(),
        onEidAdha => timeTool.isOnEidAdha(),
        onValentine => timeTool.isOnValentine(),
        onRamadhan =>
            (timeTool.isOnRamadhan() && IsOnline) || (Says(name, "penjualKolak") && GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS),
        onEaster => timeTool.isOnEaster(),
        onAscensionDay => timeTool.isOnAscensionDay(),
        onBeforeIdulAdha => timeTool.isOnBeforeEidAdha() && IsOnline,
        onIndependenceDay => timeTool.isOnIndependenceDay(),
        onKakekSenGrieving => gameBase.isKakekSenGrieving() && !IsDark,
        onEviction => StoryFacts.IsEviction,
        onStoryJokoAsih => ComesForTheGhosts(name, scene),
        onBrandonArrested => ComesForTheHeir(name, scene),
        _ => true,
    };

    /// <summary>True when the name contains `part`. Names are written in more than one way, and many carry an addition.</summary>
    public static bool Says(string name, string part) => name.Contains(part, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Matches part of a name, so a wife whose name carries an addition is recognised too. MARRIED
    /// is checked first, so no wife's name is looked up for a single player.
    /// </summary>
    private static bool IsTheWife(string name) => GameData.MARRIED > 0 && Says(name, NPCDataLibrary.GetWifeName());

    /// <summary>
    /// Expects the name in lower case, as Holds passes it, because the arms compare exactly. The
    /// named arms must stand before the general "lunar_" arm. A name whose `when` fails falls
    /// through to that arm: lunar_mbahsen follows the common rule as long as Kakek Sen has not
    /// died.
    /// </summary>
    private static bool ComesForTheLanterns(string name, string scene)
    {
        var step = GameData.LUNAR_EVENT;
        // The old lady stands in area05 until Promised is set. In area01 she needs entries 1 to 4
        // at exactly 1 and entry 5 at 0, so 1,1,1,1,1,0 brings her and 1,1,1,1,1,1 does not. In
        // other scenes she stays away.
        return name switch
        {
            "nenektuaimlek" => scene == "area05" ? step[LunarStep.Promised] == 0 : scene == "area01" && step is [_, 1, 1, 1, 1, 0, ..],
            "lunar_barongsaiimlek" => (step[LunarStep.Inspected] > 0 && step[LunarStep.LionMet] == 0)
                || (step[LunarStep.Dressed] > 0 && step[LunarStep.Accepted] == 0),
            "pemainbarongsai" => step[LunarStep.Accepted] > 0,
            "lunar_mbahsen" when StoryFacts.HasKakekSenDied => false,
            "lunar_tehimas" when GameData.IS_TEH_IMAS_BECOME_BACHELOR => false,
            "lunar_imas" when !GameData.IS_TEH_IMAS_BECOME_BACHELOR => false,
            _ => Says(name, "lunar_") && step[LunarStep.Accepted] > 0 && step[LunarStep.Over] == 0 && !IsTheWife(name),
        };
    }

    /// <summary>
    /// The list patterns read the story's progress by position. In the hotel, 1,0 and 1,1,1,0 bring
    /// the ghosts, but 1,1,0 does not. Later, with entries 2 to 6 at 1, they stay until both ritual
    /// and farewell are set. The studio needs entries 2 to 8 at 1, and there a name with "Asih" in
    /// it is refused unless it is exactly "Asih_NoMarried".
    /// </summary>
    private static bool ComesForTheGhosts(string name, string scene) => (scene, GameData.STORY_JOKOASIH) switch
    {
        ("inside_hotelRusak", [1, 0, ..] or [1, 1, 1, 0, ..]) => true,
        ("inside_hotelRusak", [1, _, 1, 1, 1, 1, 1, var ritual, var farewell, ..]) => ritual == 0 || farewell == 0,
        ("StudioCutscene", [1, _, 1, 1, 1, 1, 1, 1, 1, ..]) => GameData.Wife != NPCAlias.Asih
            && Seen(cutsceneTitleEnum.AsihStories5) && (!Says(name, "Asih") || name == "Asih_NoMarried"),
        _ => false,
    };

    private static bool ComesForTheHeir(string name, string scene)
    {
        var step = GameData.BRANDON_ARRESTED_EVENT;
        // Equipped swaps one pair of parents for the other, so the two pairs are not in town
        // together. The leader_ names are split in the same way by IS_TEH_IMAS_BECOME_BACHELOR.
        // The last arm is reached only by names not handled above.
        return name switch
        {
            "Julia" => step[BrandonStep.ParentsAsked] > 0 && step[BrandonStep.Dressed] == 0,
            "ayahbrandon" or "ibubrandon" => step[BrandonStep.Equipped] == 0,
            "ayahasli" or "ibuasli" => step[BrandonStep.Equipped] > 0,
            _ when Says(name, "leader_tehimas") => !GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            _ when Says(name, "leader_imas") => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            _ => scene == "inside_pentHouse" && Says(name, "NPC")
                && step[BrandonStep.MovedUp] > 0 && Seen(cutsceneTitleEnum.BrandonArrested10),
        };
    }
}
