using System.Numerics;

namespace CoreGame;

/// Names on houses and signposts are painted when a scene is built.
public sealed partial class gameBase
{
    private readonly int languageOfSigns = GameData.language;

    /// Builds the scene anew around the player when he has chosen another language, unless something else goes on.
    public void RepaintSigns()
    {
        if (GameData.language == languageOfSigns || PopUpObject != null || !gameIsReady || GameData.passedData != null) return;
        var (scene, place) = (GetSceneName(), playerObject?.WorldPosition ?? Vector2.Zero);
        GameData.passedData = new generalBreakPacket(scene, place, Direction.front, breakEnum.menuPopup, null) { checkCutscene = false };
        instantlyGoToScene(scene, Vector2.Zero, Direction.front);
    }
}
