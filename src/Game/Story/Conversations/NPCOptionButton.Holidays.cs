namespace CoreGame;

/// Ways into the holidays.
public sealed partial class NPCOptionButton
{
    private static readonly string[] independenceGames = ["minigame_BalapKarung", "minigame_PanjatPinang", "minigame_JogetDaster"];

    /// Where each holiday is kept, what is played there, and the illustrated scene that leads there.
    private static readonly Dictionary<BigEventTypeName, (string Place, string Game, string? Picture)> holidays = new()
    {
        [BigEventTypeName.Christmas] = ("NatalScene", "minigame_Natal", null),
        [BigEventTypeName.EidFitr] = ("IdulFitriScene", "minigame_IdulFitri", "idulFitri"),
        [BigEventTypeName.EidAdha] = ("IdulAdhaScene", "minigame_IdulAdha", "idulAdha"),
        [BigEventTypeName.Valentine] = ("ValentinScene", "minigame_Valentine", null),
        [BigEventTypeName.LunarNewYear] = ("ImlekScene", "Minigame_Lunar", null),
    };

    private static void Join(BigEventTypeName holiday, int number)
    {
        if (holiday == BigEventTypeName.IndependenceDay)
        {
            GameData.currentEnteringEvent = BigEventTypeName.None;
            if (independenceGames.ElementAtOrDefault(number) is { } game) Go(game);
            return;
        }
        GameData.currentEnteringEvent = holiday;
        if (holiday == BigEventTypeName.None) return;
        if (GameData.BIGEVENT[(int)holiday] >= RealDate.Now.Year) Tell("tX_alreadyJoinBigEvent");
        else if (holidays.TryGetValue(holiday, out var way))
        {
            if (Stage.GetSceneName() == way.Place) Go(way.Game);
            else if (way.Picture != null) Stage.InstantiatePopup(popupName.CGscene, new CGScenePacket(way.Picture));
            else Go(way.Place);
        }
    }

    private static void Go(string scene) => Stage.instantlyGoToScene(scene, Vector2.Zero, Direction.front);
}
