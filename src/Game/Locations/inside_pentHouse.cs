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
            // The queue stands still in a house of mourning
            _gamebase.instantiateCutscene(nameof(cutsceneTitleEnum.KakekSenDieEvent));
        }
        else if (gameBase.isKakekSenGrieving()) RunEveryDayPart(LetWidowAsk);
        NPCPortraitLibrary.PrepareAsset(Widow);
        // Nobody else cooks in the old man's kitchen
        if (gameBase.IsPlayerLeader()) return;
        foreach (var thing in (string[])["kulkas", "kompor"]) Thing<PopupCaller>(thing).Destroy();
    }

    /// <summary>The old man has a week left once the player has a house and a car.</summary>
    private static void NoteFirstVisit()
    {
        if (GameData.PLAYER_HAS_VISIT_PENTHOUSE) return;
        GameData.PLAYER_HAS_VISIT_PENTHOUSE = true;
        if (!StoryFacts.HasKakekSenDied && GameData.OwnsHouse && Array.Exists(Car.All, car => car.IsOwned))
            GameData.COUNTDOWN_WEEK_KAKEKSEN = [1, timeTool.StoryToday + DaysLeft];
    }

    /// <summary>She speaks of what she misses next, and takes it even on the day of the last present.</summary>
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
