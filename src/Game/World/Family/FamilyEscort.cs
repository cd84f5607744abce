namespace CoreGame;

/// <summary>Lets the family walk with the player:
/// the child on its way to school, and outside the town the wife and the child who came along, unless they need a stroller.</summary>
public static class FamilyEscort
{
    /// <summary>Runs after all other characters have been placed and have their talks.</summary>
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
        if (stage.GetSceneName() == nameof(sceneName.GraduationScene)) return;
        if (GameData.WifeIsAlong && GameData.MARRIED >= 1) TakeWife(stage, player);
        if (GameData.ChildIsAlong && Stroller.HasChild && !Stroller.IsNeeded)
            (stage.childObject, GameData.CHILD_FOLLOW_STATUS) = (Child(player), true);
    }

    private static Entity? Child(Entity player) =>
        NPCDataLibrary.getChildData() is { } child ? ChildPlacer.Summon(player.Scene, child.gameObj, Beside(player, 1)) : null;

    /// <summary>A place to the left or right of the player, because behind him they would hide each other. Without room there it is his
    /// own.</summary>
    public static Vector2 Beside(Entity player, int side)
    {
        var place = player.WorldPosition + new Vector2(side, 0);
        return player.Scene.Paths?.IsBlocked(place) == true ? player.WorldPosition : place;
    }

    /// <summary>Lets the wife follow the player. With a stroller she does not, but her schedule may place her here anyway.</summary>
    private static void TakeWife(gameBase stage, Entity player)
    {
        var alias = GameData.Wife;
        var wife = player.Scene.Find($"/characters/{alias}") is { Tag: "NPC" } present ? present : null;
        if (!Stroller.IsNeeded)
        {
            wife ??= NPCPlacer.instantiateNPC(new(alias, player.WorldPosition, Direction.front));
            wife.WorldPosition = Beside(player, -1);
            wife.Add(new FamilyFollower(wife.Get<MoveAndAnimateCharacter>()!, () => GameData.WIFE_FOLLOW_STATUS));
            (stage.wifeObject, GameData.WIFE_FOLLOW_STATUS) = (wife, true);
        }
        // Her talks about the journey come first, and late at night there are no others
        if (wife?.Get<NPCInteraction>() is { } talks)
            talks.SetConversations(
                [HerWords(NPCDataLibrary.Wife!, stage.isIndoor), .. GameData.daypart == dayPart.midnight ? [] : talks.ConversationList]);
    }

    /// <summary>What she alone would say speaks of wind, trees and the view, so it is only said in the open air.</summary>
    private static Talk HerWords(NPCData wife, bool isIndoor)
    {
        if (GameData.daypart is dayPart.night or dayPart.midnight)
            return Talk.Of([]).With("......", $"{wife.alias}", nameof(expressionOption.Sad))
                .With(TextLibrary.showText("tX_wife_complain_backLate", wife.GetName));
        var words = Turns.VersionsOf("tX_wifeFollowPlayer").Select(key =>
            Dialogue.Of(wife.alias.ToPortrait(), TextLibrary.showText(key, NPCDataLibrary.lovecall()), expressionOption.Happy));
        return Talk.Of([Turns.Next(isIndoor ? words : words.Append(wife.WifeJourneyDialogue))]);
    }
}
