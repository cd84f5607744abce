/*
 * Turns moments of play into named analytics events, each built by a small public method. All of
 * them go through one private method to `OutsideServices.Analytics`.
 */
namespace CoreGame;

/// What the game tells about the way it is played.
public static class TirovanFirebase
{
    public static void SendStartAnalytic() => Send("f_start_analytics");
    /// <summary>
    /// Shares its event name with New Game Plus; only the parameter value tells the two apart.
    /// </summary>
    public static void SendStartNewGameAnalytic() => Send("f_start_new_game", ("p_new_game_type", "NewGame"));
    public static void SendStartNewGamePlusAnalytic() => Send("f_start_new_game", ("p_new_game_type", "NewGamePlus"));
    public static void SendStartTutorialAnalytic(tutorialEnum tutorial) => Send("f_tutorial_started", ("p_tutorial_type", Lower(tutorial)));
    public static void SendFinishTutorialAnalytic(tutorialEnum tutorial) =>
        Send("f_tutorial_finished", ("p_tutorial_type", Lower(tutorial)));
    public static void SendChildGrowthAnalytic(int level) => Send("f_child_growth", ("growth_level", $"{level}"));

    public static void SendCutsceneAnalytic(string cutsceneName, string npcName)
    {
        // The cutscene's name is itself the event name, so a cutscene with an empty name sends
        // nothing.
        if (cutsceneName.Length > 0) Send(cutsceneName, ("p_npc_name", npcName));
    }

    private static void Send(string name, params (string, string)[] parameters) => OutsideServices.Analytics.Send(name, parameters);
    /// <summary>
    /// Invariant casing keeps the value the same whatever the player's system language.
    /// </summary>
    private static string Lower(tutorialEnum value) => value.ToString().ToLowerInvariant();
}
