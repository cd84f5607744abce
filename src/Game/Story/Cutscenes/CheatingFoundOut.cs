namespace CoreGame;

/// <summary>What happens to the player when two partners of second dates have met each other.</summary>
internal static class CheatingFoundOut
{
    /// <summary>True for a week after this partner has found the player out.</summary>
    public static bool HurtsStill(NPCAlias partner) => HeardTalks.DayOf($"caught/{partner}") != null;

    public static void Pay(gameBase stage)
    {
        string[] losses = [.. GameData.currentSpawnSecondDateNPC.Keys.Select(partner => Lose((WifeAlias)partner)).OfType<string>()];
        GameData.currentSpawnSecondDateNPC.Clear();
        if (GameData.SCHEDULED_FOR_MARRIED == 1 || GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK == 1)
        {
            CancelWedding(losses);
            return;
        }
        var scene = stage.GetSceneName();
        GameData.passedData = new generalBreakPacket(scene, stage.PlayerPlace, Direction.front, breakEnum.loadingArea, losses);
        stage.GoToScene(scene);
    }

    /// <summary>Leaves the partner only the first heart, and returns a text about it. Null when there is no such resident.</summary>
    private static string? Lose(WifeAlias partner)
    {
        if (NPCDataLibrary.getCharacter(partner.ToResident()) is not { } resident) return null;
        HeardTalks.NoteDay($"caught/{resident.alias}");
        GameData.Seen(GameData.heart4EventOwner[(int)partner]) = 0;
        GameData.Seen(GameData.secondDateEventOwner[(int)partner]) = 0;
        GameData.SECOND_DATE_QUEST_STATUS[(int)partner] = 0;
        var before = resident.relationshipXp;
        (resident.relationshipLevel, resident.relationshipXp) = (1, GameData.m_requiredXP[0] + 1);
        resident.secondDateCompleted = resident.scheduledForDating_SecondDate = resident.scheduledForDatingNextWeek_SecondDate = false;
        resident.secondDateAnswer = -1;
        return $"{TextLibrary.showText("tX_blankNPCRelation")} {resident.GetName} -{before - resident.relationshipXp}";
    }

    private static void CancelWedding(string[] losses)
    {
        var bride = GameData.Wife;
        var ring = Proposal.RingFor(bride);
        StoryThings.Give(ring);
        GameData.ENGAGED = GameData.MARRIED = GameData.SCHEDULED_FOR_MARRIED = GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK = 0;
        GameData.WIFE_ID = -1;
        var words = TextLibrary.showText("tX_cancelMarried_cheating", NPCDataLibrary.getNPCName(bride), itemLibrary.GetItemName(ring));
        PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, losses, words), runImmediately: true);
    }
}
