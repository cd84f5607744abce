namespace CoreGame.Locations;

/// <summary>Where Kakek Sen and Teh Imas live, and where the town mourns him.</summary>
public sealed class inside_pentHouse : localScriptBase
{
    private const int DaysLeft = 7;
    private const string Widow = nameof(NPCAlias.TehImas);

    public override void executeLocalScript()
    {
        NoteFirstVisit();
        var isFuneral = gameBase.isKakekSenGrieving() && GameData.KAKEKSEN_EVENT_SKIPDAY;
        Show("funeral", isFuneral);
        if (isFuneral)
        {
            Lock();
            // Queued popups do not open here during the mourning, so the cutscene starts at once
            _gamebase.instantiateCutscene(nameof(cutsceneTitleEnum.KakekSenDieEvent));
        }
        else if (gameBase.isKakekSenGrieving()) RunEveryDayPart(LetWidowAsk);
        else if (!StoryFacts.HasKakekSenDied && !NPCPlacer.IsInScene(NPCAlias.KakekSen)) Remark.Think("tX_kakekSenIsOut");
        NPCPortraitLibrary.PrepareAsset(Widow);
        // Only the town's leader can use the fridge and the stove in this kitchen
        if (gameBase.IsPlayerLeader()) return;
        foreach (var thing in (string[])["kulkas", "kompor"]) Thing<PopupCaller>(thing).Destroy();
    }

    /// <summary>Notes the player's first visit. If he has a house and a car by then, the old man has a week left to live.</summary>
    private static void NoteFirstVisit()
    {
        if (GameData.PLAYER_HAS_VISIT_PENTHOUSE) return;
        GameData.PLAYER_HAS_VISIT_PENTHOUSE = true;
        if (!StoryFacts.HasKakekSenDied && GameData.OwnsHouse && Array.Exists(Car.All, car => car.IsOwned))
            GameData.COUNTDOWN_WEEK_KAKEKSEN = [1, timeTool.StoryToday + DaysLeft];
    }

    /// <summary>Lets the widow speak of the present that she wants next. She takes it even if she has already had one today.</summary>
    private void LetWidowAsk()
    {
        if (Scene.Find($"/characters/{Widow}")?.Get<NPCInteraction>() is not { } widow) return;
        var next = gameBase.getGrievingGiftPositionIndex();
        var subject = GameData.TEH_IMAS_GRIEVING_GIFT_OWNED[next] >= 1 ? "gift" : "request";
        if (ExtraDialogueLibrary.instance.Find(Scene.Name, $"{Widow}_{subject}{next}") is { } words)
            widow.SetConversations([Talk.Of([.. words.NPCDialogue.SelectMany(talk => talk.dialogueScript)])]);
        NPCDataLibrary.getCharacter(NPCAlias.TehImas)?.hasReceivedGift = false;
    }
}
