namespace CoreGame;

/// <summary>Who walks with the player: the child on its way to school,
/// and beyond the town whoever came along and pushes no stroller.</summary>
public static class FamilyEscort
{
    /// <summary>Comes after everybody else has been placed and has his words.</summary>
    public static void Gather(gameBase stage)
    {
        (GameData.WIFE_FOLLOW_STATUS, GameData.CHILD_FOLLOW_STATUS, stage.wifeObject, stage.childObject) = (false, false, null, null);
        if (stage.playerObject is not { } player) return;
        if (GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS) stage.childObject = Child(player);
        if (stage.isOutsideTirovan) Travel(stage, player);
        foreach (var follower in stage.Scene.All<FamilyFollower>()) follower.KeepUp(player.Get<MoveAndAnimateCharacter>()!.speedMultiplier);
    }

    private static void Travel(gameBase stage, Entity player)
    {
        // At the ceremony the family has places of its own
        if (Stroller.IsNeeded || stage.GetSceneName() == nameof(sceneName.GraduationScene)) return;
        if (GameData.WifeIsAlong && GameData.MARRIED >= 1)
            (stage.wifeObject, GameData.WIFE_FOLLOW_STATUS) = (Wife(player), true);
        if (GameData.ChildIsAlong && Stroller.HasChild)
            (stage.childObject, GameData.CHILD_FOLLOW_STATUS) = (Child(player), true);
    }

    private static Entity? Child(Entity player) =>
        NPCDataLibrary.getChildData() is { } child ? ChildPlacer.Summon(player.Scene, child.gameObj, player.WorldPosition) : null;

    /// <summary>Where her week has her anyway, she keeps what she has to say there.</summary>
    private static Entity Wife(Entity player)
    {
        var alias = (NPCAlias)GameData.WIFE_ID;
        if (player.Scene.Find($"/characters/{alias}") is not { Tag: "NPC" } wife)
        {
            wife = NPCPlacer.instantiateNPC(new(alias, player.WorldPosition, Direction.front));
            wife.Get<NPCInteraction>()!.SetConversations([HerWords(alias)]);
        }
        wife.WorldPosition = player.WorldPosition;
        wife.Add(new FamilyFollower(wife.Get<MoveAndAnimateCharacter>()!, () => GameData.WIFE_FOLLOW_STATUS));
        return wife;
    }

    private static Talk HerWords(NPCAlias wife) => GameData.daypart is dayPart.night or dayPart.midnight
        ? Talk.Of([]).With("......", $"{wife}", nameof(expressionOption.Sad))
            .With(TextLibrary.showText("tX_wife_complain_backLate", NPCDataLibrary.getNPCName(wife)))
        : Talk.Of([]).With(TextLibrary.showText("tX_wifeFollowPlayer", NPCDataLibrary.lovecall()), $"{wife}", "Happy");
}
