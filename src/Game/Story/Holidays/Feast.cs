namespace CoreGame;

/// <summary>A holiday that is celebrated once a year at a place of its own. An illustrated scene may lead there; at the place there is a
/// game or a party.</summary>
public sealed record Feast(
    BigEventTypeName Holiday, sceneName Place, string Invitation = "", sceneName Game = sceneName.none, Party? Party = null)
{
    private const int Afternoon = 16 * 60, Evening = 20 * 60;

    private static readonly Feast[] all =
    [
        new(BigEventTypeName.EidFitr, sceneName.IdulFitriScene, "idulFitri", sceneName.minigame_IdulFitri),
        new(BigEventTypeName.EidAdha, sceneName.IdulAdhaScene, "idulAdha", sceneName.minigame_IdulAdha),
        new(BigEventTypeName.Christmas, sceneName.NatalScene, Party: new("natal", CGenum.Christmas, ItemEnum.fruitCake)),
        new(BigEventTypeName.Valentine, sceneName.ValentinScene, Party: new("valentin", CGenum.Valentine, ItemEnum.Cokelat)),
        new(BigEventTypeName.LunarNewYear, sceneName.ImlekScene, Game: sceneName.Minigame_Lunar),
    ];

    private static gameBase Stage => gameBase.instance!;

    public static Feast? Of(BigEventTypeName holiday) => Array.Find(all, feast => feast.Holiday == holiday);
    public static Feast? InvitedBy(string picture) => Array.Find(all, feast => feast.Invitation.Length > 0 && feast.Invitation == picture);
    public static Feast? EndingWith(string picture) => Array.Find(all, feast => feast.Party?.Picture == picture);

    /// <summary>True when the player has kept the holiday this year.</summary>
    public static bool IsKept(BigEventTypeName holiday) => GameData.BIGEVENT[(int)holiday] == YearOf(holiday);
    public static void Keep(BigEventTypeName holiday) => GameData.BIGEVENT[(int)holiday] = YearOf(holiday);
    public static string LastThought(BigEventTypeName holiday) => TextLibrary.showText($"tX_finishBigEvent_{holiday}");

    /// <summary>Called when a holiday's game is over. The first time in a year, the player thinks back on it as soon as the day goes
    /// on.</summary>
    public static void EndGame(BigEventTypeName holiday)
    {
        if (!IsKept(holiday)) PopUpManager.queuePopup(ConversationPacket.Of(
            [Dialogue.Of(portraitOption.Anonim, LastThought(holiday), expressionOption.Happy)], null));
        Keep(holiday);
    }

    /// <summary>The year under which a holiday is noted. The first days of January still belong to last year's Christmas.</summary>
    internal static int YearOf(BigEventTypeName holiday) => holiday switch
    {
        BigEventTypeName.EidFitr or BigEventTypeName.EidAdha => timeTool.YearOfEid,
        BigEventTypeName.Christmas when RealDate.Now.Month == 1 => RealDate.Now.Year - 1,
        _ => RealDate.Now.Year,
    };

    /// <summary>True in the evening for a feast with an invitation, which is over then.</summary>
    public bool IsOverForToday => Invitation.Length > 0 && GameData.daypart is dayPart.night or dayPart.midnight;

    /// <summary>Takes the player from the town to the place of the feast, and from there to its party or its game.</summary>
    public void Join()
    {
        if (IsKept(Holiday)) Stage.startConversation(TextLibrary.showText("tX_alreadyJoinBigEvent"));
        else if (Stage.GetCurrentSceneType() != Place)
        {
            if (Invitation.Length > 0) Stage.InstantiatePopup(popupName.CGscene, new CGScenePacket(Invitation));
            else GoTo(Place);
        }
        else if (Party != null) Stage.InstantiatePopup(popupName.CGscene, new CGScenePacket(Party.Picture));
        else GoTo(Game);
    }

    /// <summary>Takes the player to the place of the feast, after the picture that has invited him.</summary>
    public void Enter()
    {
        StoryTime.PassUntil(Afternoon);
        GoTo(Place);
    }

    /// <summary>Ends the party in the evening. The player gets a present, and the picture appears in the gallery.</summary>
    public void EndParty()
    {
        Keep(Holiday);
        StoryTime.PassUntil(Evening);
        Stage.CheckDayPartChange(withPopup: false);
        GameData.CGDATA[(int)Party!.Memory] = 1;
        Stage.startConversation(
            LastThought(Holiday), "Anonim", nameof(expressionOption.Happy), NPCPlacer.Rewards(Party.Present));
    }

    /// <summary>Takes the player to a scene of the feast, and notes which holiday he celebrates there.</summary>
    private void GoTo(sceneName scene)
    {
        GameData.currentEnteringEvent = Holiday;
        Stage.instantlyGoToScene(scene.ToString());
    }
}

/// <summary>What a feast without a game offers: a picture, which stays in the gallery, and a present.</summary>
public sealed record Party(string Picture, CGenum Memory, ItemEnum Present);
