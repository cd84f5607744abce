namespace CoreGame.Locations;

/// <summary>The feast at the orphanage.</summary>
public sealed class PantiAsuhan : localScriptBase
{
    public override void executeLocalScript()
    {
        Lock();
        var isCooking = GameData.IDUL_ADHA_2025_EVENT[OrphansStep.FeastHeld] > 0;
        Show("panciRendang", isCooking);
        Show("panggangSate", isCooking);
        removeUnWantedExtraNPC();
    }

    /// <summary>Removes guests who must not be there: people whom the player has not met, his wife, and the dead.</summary>
    private void removeUnWantedExtraNPC()
    {
        if (GameData.CGDATA[(int)CGenum.firstMeetMilah] < 1) SendAway(nameof(NPCAlias.Milah));
        if (GameData.MARRIED > 0) SendAway($"{GameData.Wife}");
        SendAway(GameData.IS_TEH_IMAS_BECOME_BACHELOR ? nameof(NPCAlias.TehImas) : nameof(NPCAlias.Imas));
        if (!StoryFacts.HasKakekSenDied) return;
        SendAway("MbahSen");
        SendAway(nameof(NPCAlias.KakekSen));
    }
}
