namespace CoreGame;

/// <summary>Presents for the player's child, and for the widow.</summary>
internal sealed partial class ExtraGift
{
    private const string Child = nameof(portraitOption.PlayerChild), Widow = nameof(NPCAlias.TehImas);

    private void GiveForSchool()
    {
        if (thing == ItemEnum.Kolak) ShareKolak();
        else if (!QuestManager.CheckQuestItem(item.libraryIndex, null, out var isTaken))
            scene.startConversation(TextLibrary.showText("tX_childQuestReject"), Child);
        else if (isTaken) Take();
    }

    /// <summary>The child lets the player keep the thing. Asleep it notices nothing.</summary>
    private void RefuseAsChild() => Say(GameData.daypart == dayPart.midnight ? extra.NextTalk()
        : extra.Saying(NPCDataLibrary.ChildStage switch
        {
            growthStageEnum.Big => "tX_childPresent_big",
            growthStageEnum.Small => "tX_childPresent_small",
            _ => "tX_childPresent_toddler",
        }, expressionOption.Happy));

    private void TreatChild()
    {
        if (GameData.CHILD_RECEIVED_GIFT_TODAY)
        {
            RefuseSecond();
            return;
        }
        GameData.CHILD_RECEIVED_GIFT_TODAY = true;
        ShareKolak();
    }

    private void RefuseSecond()
    {
        scene.startConversation(TextLibrary.showText("tX_haveGivenGift"));
        soundLibrary.playSound(soundEnum.zonk);
    }

    /// <summary>Gives kolak to the child, who returns the cup unless the player owns the kolak stall.
    /// The child speaks of the fast only while it lasts.</summary>
    private void ShareKolak()
    {
        Take();
        var thanks = timeTool.IsFast() && ExtraDialogueLibrary.instance.Find("Ramadhan2024", "Anak") is { NPCDialogue: [var words, ..] }
            ? Talk.Of(words.dialogueScript) : Talk.Of([]).With(TextLibrary.showText("tX_childThanksForKolak"), Child, "Happy");
        scene.startConversation(thanks, Child, GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS ? null : NPCPlacer.Rewards(ItemEnum.KolakCup));
    }

    /// <summary>Gives the widow a present while she mourns. She takes one a day, and none from a married man.</summary>
    private void Console()
    {
        if (NPCDataLibrary.getCharacter(NPCAlias.TehImas) is not { } widow) return;
        if (widow.hasReceivedGift)
        {
            RefuseSecond();
            return;
        }
        var present = gameBase.getGrievingGiftPositionIndex();
        if (GameData.MARRIED >= 1) scene.startConversation(TextLibrary.showText("tX_tehImasRefuseGift"), Widow, "Happy");
        else if (!gameBase.checkTehImasGrievingGift(item.libraryIndex))
            scene.startConversation(TextLibrary.showText("tX_tehImasItemtReject"), Widow, "Sad");
        else
        {
            widow.hasReceivedGift = true;
            Take();
            var talks = ExtraDialogueLibrary.instance.Find("inside_pentHouse", $"{Widow}_gift{present}")?.NPCDialogue ?? [];
            extra.SetConversations(talks.Select(talk => Talk.Of(talk.dialogueScript)));
            var thanks = Talk.Of([]).With(TextLibrary.showText($"tX_tehImasAcceptGift{present}"), Widow, "Happy");
            if (GameData.TEH_IMAS_GRIEVING_GIFT_OWNED.Contains(0)) Say(thanks);
            else BeginAnew(thanks);
        }
    }

    /// <summary>After the third present Teh Imas and the player meet as if for the first time.</summary>
    private void BeginAnew(Talk thanks)
    {
        NPCDataLibrary.resetNPCData(NPCAlias.Imas);
        var imas = NPCDataLibrary.getCharacter(NPCAlias.Imas)!;
        imas.friendshipStatus = 1;
        imas.firstMeetCutscenePlayed = imas.hasReceivedGift = imas.hasTalkedToday = true;
        Say(thanks.With(TextLibrary.showText("tX_tehImasBecomeBachelor", NPCDataLibrary.getNPCName(NPCAlias.TehImas))),
            new CGScenePacket(CGSceneType.FirstMeet, nameof(NPCAlias.Imas)));
    }
}
