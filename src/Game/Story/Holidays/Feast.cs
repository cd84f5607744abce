namespace CoreGame;

/// <summary>A holiday that is kept once a year at a place of its own.
/// A picture may lead there; at the place waits a game, or else a party.</summary>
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

    /// <summary>Whether the player has kept the holiday this year.</summary>
    public static bool IsKept(BigEventTypeName holiday) => GameData.BIGEVENT[(int)holiday] == YearOf(holiday);
    public static void Keep(BigEventTypeName holiday) => GameData.BIGEVENT[(int)holiday] = YearOf(holiday);
    public static string LastThought(BigEventTypeName holiday) => TextLibrary.showText($"tX_finishBigEvent_{holiday}");

    /// <summary>A holiday's game has been played. The player thinks back on it when the day goes on.</summary>
    public static void EndGame(BigEventTypeName holiday)
    {
        if (!IsKept(holiday)) PopUpManager.queuePopup(ConversationPacket.Of(
            [Dialogue.Of(portraitOption.Anonim, LastThought(holiday), expressionOption.Happy)], null));
        Keep(holiday);
    }

    /// <summary>Under which year it is noted. The first days of January still belong to last year's Christmas.</summary>
    internal static int YearOf(BigEventTypeName holiday) => holiday switch
    {
        BigEventTypeName.EidFitr or BigEventTypeName.EidAdha => timeTool.YearOfEid,
        BigEventTypeName.Christmas when RealDate.Now.Month == 1 => RealDate.Now.Year - 1,
        _ => RealDate.Now.Year,
    };

    /// <summary>Feasts with an invitation are over in the evening.</summary>
    public bool IsOverForToday => Invitation.Length > 0 && GameData.daypart is dayPart.night or dayPart.midnight;

    /// <summary>From the town to the place, and there to what it is all about.</summary>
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

    /// <summary>The picture has brought the player to the gate.</summary>
    public void Enter()
    {
        StoryTime.PassUntil(Afternoon);
        GoTo(Place);
    }

    /// <summary>The party has been looked at; what remains is a present and the memory. It has lasted into the evening.</summary>
    public void EndParty()
    {
        Keep(Holiday);
        StoryTime.PassUntil(Evening);
        Stage.CheckDayPartChange(withPopup: false);
        GameData.CGDATA[(int)Party!.Memory] = 1;
        Stage.startConversation(
            LastThought(Holiday), "Anonim", nameof(expressionOption.Happy), NPCPlacer.Rewards(Party.Present));
    }

    /// <summary>Only who really goes there is at a feast: its scenes leave the screen to the guests.</summary>
    private void GoTo(sceneName scene)
    {
        GameData.currentEnteringEvent = Holiday;
        Stage.instantlyGoToScene(scene.ToString());
    }
}

/// <summary>What is celebrated where there is nothing to play: a picture, which stays in the gallery, and a present.</summary>
public sealed record Party(string Picture, CGenum Memory, ItemEnum Present);
