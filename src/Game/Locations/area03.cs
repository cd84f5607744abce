namespace CoreGame.Locations;

/// <summary>The quarter of the player's house: its carts, its feasts, and the day on which he is made the town's leader.</summary>
public sealed class area03 : TownArea
{
    protected override void checkArea()
    {
        var isCelebration = StoryFacts.IsLeaderCelebrated;
        var livesHere = GameData.OwnsHouse;
        var sellsKolak = GameData.daypart == dayPart.afternoon && (GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS || timeTool.isOnRamadhan());
        Show("ListObjectLeaderMC", isCelebration);
        Show("garasiObject", !isCelebration && livesHere);
        Show("gerobakAbuGosok", !isCelebration && livesHere && !IsDark);
        Show("gerobakKolak", !isCelebration && sellsKolak);
        Show("eidDecoration", !isCelebration && (timeTool.isOnEidFitr() || timeTool.isOnEidAdha()));
        Show("christmasDecoration", !isCelebration && timeTool.isOnXMas());
        Show("independenceDecoration", !isCelebration && timeTool.isOnIndependenceDay());
        if (isCelebration) Celebrate();
        else BeginRamadan();
    }

    /// <summary>Closes the place for the celebration. Only the leader's own door stays open.</summary>
    private void Celebrate()
    {
        Lock();
        LockDoors();
        foreach (var portal in Scene.All<ScenePortal>()) portal.SetActive(false);
        HideRubbish();
        Dismount();
    }

    private void BeginRamadan()
    {
        const cutsceneTitleEnum title = cutsceneTitleEnum.IdulFItri2024;
        if (Seen(title) || !timeTool.isOnRamadhan() || _gamebase.tutorialIsRunning || TutorialManagerGlobal.isRunning) return;
        if (GameData.BIGEVENT[(int)BigEventTypeName.EidFitr] == 0) GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS = false;
        Chain.Play($"{title}", Chain.Mark(title))();
    }
}
