namespace CoreGame;

/// <summary>Shows the intermission scene while the player works for a long time. Afterwards he stands where he stood before.</summary>
public static class WorkBreak
{
    public static void Take(ReturnPacket packet)
    {
        GameData.passedData = packet;
        gameBase.instance!.instantlyGoToScene(nameof(sceneName.breakScene));
    }

    /// <summary>Pays for a building and closes the popup that offered it. The packet may still be changed until the frame ends.</summary>
    public static generalBreakPacket Build(menuBase popup, Materials materials, WorkCost cost, string news = "tX_constructionDone")
    {
        materials.Take();
        cost.Spend();
        popup.closeMenu();
        var (scene, place) = (gameBase.instance!.GetSceneName(), gameBase.instance.PlayerPlace);
        var packet = new generalBreakPacket(scene, scene, place, Direction.front, breakEnum.building,
            [TextLibrary.showText(news), cost.MinutesText, $"-{cost.Energy} {TextLibrary.showText("tX_energy")}"]);
        Take(packet);
        return packet;
    }
}
