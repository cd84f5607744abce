using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>How far the story has come. Times of the story are a day and a week.</summary>
public static partial class GameData
{
    public static int CGDATA_length => PlacesFor<CGenum>.Count;
    /// <summary>Illustrated scenes that have been seen in any saved game.</summary>
    [Saved("CGDATA", Global), Lasting] public static int[] CGDATA = new int[CGDATA_length];
    public static int EVENT_length => PlacesFor<cutsceneTitleEnum>.Count;
    [Saved("EVENT_COMPLETED", Least = -1)] public static int[] EVENT_COMPLETED = new int[EVENT_length];
    /// <summary>How often a cutscene has been played; -1 for one that will never be. Can be set too.</summary>
    public static ref int Seen(cutsceneTitleEnum title) => ref EVENT_COMPLETED[(int)title];
    public static bool HasSeen(cutsceneTitleEnum title) => Seen(title) > 0;

    public static int TUTORIAL_length => PlacesFor<tutorialEnum>.Count;
    [Saved("TUTORIAL_COMPLETED")] public static int[] TUTORIAL_COMPLETED = new int[TUTORIAL_length];
    [Saved("TUTORIAL_READ")] public static bool[] TUTORIAL_READ = new bool[8];
    /// <summary>[0] the first reminder to go to bed has been given, [1] the lesson about sleeping is over.</summary>
    [Saved("TUTORIAL_SLEEP")] public static int[] TUTORIAL_SLEEP = [0, 0];
    [Saved("FIRST_FISHING")] public static int FIRST_FISHING;
    [Saved("OPENING")] public static OpeningStep OPENING;
    /// <summary>Links the opening cutscenes with the first tutorials.</summary>
    public static int INTRO_CUTSCENE_BRIDGE_STATE = IntroBridge.None;

    public const int STORY_JOKOASIH_LENGTH = 9, BASKORO_ARRESTED_EVENT_LENGTH = 12, BRANDON_ARRESTED_EVENT_LENGTH = 12;
    [Saved("STORY_JOKOASIH")] public static int[] STORY_JOKOASIH = new int[STORY_JOKOASIH_LENGTH];
    [Saved("BASKORO_ARRESTED_EVENT")] public static int[] BASKORO_ARRESTED_EVENT = new int[BASKORO_ARRESTED_EVENT_LENGTH];
    [Saved("BRANDON_ARRESTED_EVENT")] public static int[] BRANDON_ARRESTED_EVENT = new int[BRANDON_ARRESTED_EVENT_LENGTH];
    [Saved("PLAYER_ACCUSED_CLEAN")] public static bool PLAYER_ACCUSED_CLEAN;
    [Saved("BRIDGE_HAS_FIXED")] public static bool BRIDGE_HAS_FIXED;
    /// <summary>Of the two lawyers: 1 has asked for proof, 2 has written his letter.</summary>
    [Saved("LAWYER_QUEST_COMPLETE")] public static int[] LAWYER_QUEST_COMPLETE = [0, 0];
    public static readonly string[] LAWYER_NAMES = ["pengacara1", "pengacara2"];
    [Saved("PLAYER_HAS_VISIT_PENTHOUSE")] public static bool PLAYER_HAS_VISIT_PENTHOUSE;

    /// <summary>The lines that have been said, the latest last. `FIRST_TURN` decides with which line a loaded game begins.</summary>
    public static List<string> LINES_SAID = [];
    public static int FIRST_TURN;
    /// <summary>Saved games keep only the latest, which is enough to avoid repeating them.</summary>
    [Saved("LINES_SAID")] public static List<string> LatestLines { get => [.. LINES_SAID.TakeLast(800)]; set => LINES_SAID = value; }

    [Saved("CURRENT_OLD_MAN_HINT")] public static int CURRENT_OLD_MAN_HINT;
    /// <summary>[0] whether Kakek Sen's last week has begun, [1] the running number of the day on which it ends.</summary>
    [Saved("COUNTDOWN_WEEK_KAKEKSEN")] public static int[] COUNTDOWN_WEEK_KAKEKSEN = [0, 0];
    [Saved("KAKEKSEN_DEAD_TIME")] public static int[] KAKEKSEN_DEAD_TIME = [0, 0];
    /// <summary>Days after Kakek Sen's death: of mourning, until Joko appears, until the landlord comes.</summary>
    public const int KAKEKSEN_GRIEVING_PERIOD = 4, JOKOSENO_START_PERIOD = 1, LANDLORD_START_PERIOD = 1;
    public static bool KAKEKSEN_EVENT_SKIPDAY;
    public static bool SPAWN_KAKEKSEN_GHOST;
    public static string JOKOSENO_SPAWN_SCENE = "";
    [Saved("LANDLORD_EVENT_FIRSTDAY")] public static bool LANDLORD_EVENT_FIRSTDAY;
    [Saved("LANDLORD_EVENT_SECONDDAY")] public static bool LANDLORD_EVENT_SECONDDAY;

    /// <summary>For each resident, -1 when there is no letter for him, 0 while he waits for it, and 1 when he has got it.</summary>
    [Saved("CITIZEN_LETTERS_NPC", Least = -1)] public static int[] CITIZEN_LETTERS_NPC = LettersToDeliver();
    /// <summary>[0] the letters are in the player's hands, [1] all have been delivered.</summary>
    [Saved("CITIZEN_LETTERS_QUEST")] public static int[] CITIZEN_LETTERS_QUEST = [0, 0];

    /// <summary>The shops that pay rent to the town's leader, and how much a day.</summary>
    public static readonly (string Shop, int Rent)[] RENTAL_SHOP_NAME =
    [
        ("inside_gym", 140), ("inside_laundry", 140), ("inside_tokoBangunan", 140), ("inside_tokoMebel", 140),
        ("inside_omegamart", 140), ("inside_indomarket", 140), ("inside_tokoBuku", 160), ("inside_pentHouse", 240),
    ];
    /// <summary>The days that each of them owes.</summary>
    [Saved("RENTAL_SHOP_DAY")] public static int[] RENTAL_SHOP_DAY = new int[8];
    [Saved("RENTAL_SHOP_QUEST_STATUS")] public static int[] RENTAL_SHOP_QUEST_STATUS = new int[8];

    private static int[] LettersToDeliver()
    {
        var letters = new int[residents];
        foreach (var absent in (NPCAlias[])[NPCAlias.GengGosip, NPCAlias.Anak_Magang, NPCAlias.PakSoleh, NPCAlias.Asih,
                     NPCAlias.Milah, NPCAlias.Imas, NPCAlias.Joko, NPCAlias.Julia])
            letters[(int)absent] = -1;
        return letters;
    }
}
