namespace CoreGame;

/// <summary>Lets a writer try a conversation, a cutscene or an illustrated scene without playing up to it: it shapes the running game
/// for the test and goes where it happens.</summary>
public sealed class testingEditor
{
    private const int Friends = 3, FriendsXp = 150, OwnHouse = 3;

    /// <summary>The language of the test; null for the one that is set now.</summary>
    public languageCode? language;
    public whatToTestEnum WhatToTest;

    public NPCAlias ConversationNPCName = NPCAlias.Nabila;
    public sceneName location = sceneName.area01;
    public heartOption conversationHearts = heartOption.one;
    public bool firstMeet;
    /// <summary>One of `TestTalks.Names`, which is then played at once; empty for a meeting with the resident.</summary>
    public string talk = "";

    public cutsceneTitleEnum CutsceneName = cutsceneTitleEnum.intro01;
    /// <summary>The file name of any cutscene, which then replaces `CutsceneName`.</summary>
    public string randomCutscene = "";
    public NPCAlias wifeAlias = NPCAlias.Nabila;

    public string CGSceneName = "";

    public static testingEditor instance { get; internal set; } = new();

    public string ChosenCutscene => randomCutscene is "" ? $"{CutsceneName}" : randomCutscene;

    /// <summary>Tests the thing of this kind and name. Returns false, with nothing changed, when there is none.</summary>
    public bool Test(string kind, string name)
    {
        if (!Enum.TryParse(kind, ignoreCase: true, out whatToTestEnum what) || !Enum.IsDefined(what)) return false;
        WhatToTest = what;
        if (what == whatToTestEnum.cutscene) randomCutscene = name;
        else if (what == whatToTestEnum.cgscene) CGSceneName = name;
        else if (NPCDataLibrary.getCharacter(name) is { } resident) Meet(resident.alias);
        else talk = name;
        return goTest();
    }

    /// <summary>Chooses a resident, and a place where she can be found.</summary>
    public void Meet(NPCAlias resident)
    {
        (ConversationNPCName, talk) = (resident, "");
        if (Week.All(entry => entry.scene != location) && Week.FirstOrDefault() is { } first) location = first.scene;
    }

    /// <summary>The places and times of the chosen resident's week while she is not married.</summary>
    public IEnumerable<NPCScheduleBase> Week => NPCScheduleLibrary.ReferenceNPCLocationList
        .Where(week => week.alias == ConversationNPCName).SelectMany(week => week.schedule)
        .Where(entry => entry.NPCStatus == NPCstatus.normal && Assets.Exists($"scenes/{entry.scene}.json"));

    /// <summary>Starts the chosen test. Returns false when nothing has the chosen name.</summary>
    public bool goTest()
    {
        if (language is { } chosen) GameData.language = (int)chosen;
        return WhatToTest switch
        {
            whatToTestEnum.cgscene => TestPictures(),
            whatToTestEnum.cutscene => TestCutscene(),
            _ => talk is "" ? TestMeeting() : TestTalk(),
        };
    }

    private bool TestPictures()
    {
        if (CGSceneLibrary.GetCGScenebyFileName(CGSceneName) == null) return false;
        gameBase.instance!.InstantiatePopup(popupName.CGscene, new CGScenePacket(CGSceneName));
        return true;
    }

    private bool TestTalk()
    {
        if (TestTalks.Find(talk) is not { } packet) return false;
        packet.instantiatePopup(gameBase.instance!);
        return true;
    }

    private bool TestMeeting()
    {
        if (NPCDataLibrary.getCharacter(ConversationNPCName) is not { } chosen) return false;
        Log.Info("TESTING CONVERSATION");
        foreach (var resident in NPCDataLibrary.NPCDataList) Befriend(resident, 0, 0);
        var hearts = (int)conversationHearts;
        Befriend(chosen, hearts, hearts == 0 ? 0 : GameData.m_requiredXP[hearts - 1]);
        if (firstMeet)
        {
            chosen.friendshipStatus = 0;
            GameData.HEARD_TALKS.RemoveAll(key => key.StartsWith($"{chosen.alias}/", StringComparison.Ordinal));
        }

        var entry = Week.FirstOrDefault(entry => entry.scene == location);
        SetTime(entry?.day ?? DayOption.Any, entry?.daypart ?? dayPart.any);
        Log.Info($"selected day: {(DayOption)GameData.DAY} at {entry?.daypart ?? dayPart.any}");
        Go($"{location}", null);
        return true;
    }

    private bool TestCutscene()
    {
        if (CutsceneLibrary.GetCustsceneFromList(ChosenCutscene) is not { } cutscene) return false;
        foreach (var resident in NPCDataLibrary.NPCDataList)
        {
            Befriend(resident, Friends, FriendsXp);
            resident.firstDateCompleted = DataLoader.isBachelorette(resident);
        }
        var time = cutscene.timeOfDays.FirstOrDefault();
        SetTime(cutscene.days.FirstOrDefault(), time is dayPart.none or dayPart.any ? dayPart.morning : time);
        if (cutscene.name == nameof(cutsceneTitleEnum.bojongLimaIntro)) Marry();
        for (var wife = 0; wife < GameData.WIFE_COSTUMES.GetLength(0); wife++)
        for (var dress = 0; dress < GameData.WIFE_COSTUMES.GetLength(1); dress++)
            GameData.WIFE_COSTUMES[wife, dress] = 1;
        // Some cutscenes are played wherever the player stands
        Go(cutscene.scene == sceneName.any ? gameBase.instance!.GetSceneName() : $"{cutscene.scene}", cutscene);
        return true;
    }

    private void Marry()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN) = (1, (int)wifeAlias, OwnHouse);
        if (wifeAlias != NPCAlias.Imas) return;
        GameData.IS_TEH_IMAS_BECOME_BACHELOR = true;
        GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent) = 1;
        GameData.COUNTDOWN_WEEK_KAKEKSEN = [1, GameData.CURRENT_WEEK - 1];
    }

    private static void Befriend(NPCData resident, int level, int xp)
    {
        (resident.friendshipStatus, resident.relationshipLevel, resident.relationshipXp) = (1, level, xp);
        resident.firstMeetCutscenePlayed = true;
        HeardTalks.SkipIntroduction(resident.alias);
        resident.scheduledForDating = resident.scheduledForDatingNextWeek = resident.firstDateCompleted = false;
        resident.hasReceivedGift = resident.hasTalkedToday = false;
    }

    /// <summary>Any day means Monday, and any time leaves the clock as it is.</summary>
    private static void SetTime(DayOption day, dayPart part)
    {
        GameData.DAY = Math.Max(0, (int)day);
        GameData.currentTime = part switch
        {
            dayPart.morning => 9 * 60,
            dayPart.day => 12 * 60,
            dayPart.afternoon => 15 * 60 + 30,
            dayPart.night => 19 * 60,
            dayPart.midnight => 24 * 60,
            _ => GameData.currentTime,
        };
        GameData.daypart = timeTool.DayPartAt(GameData.currentTime) ?? GameData.daypart;
    }

    private void Go(string scene, CutScene? cutscene)
    {
        GameData.passedData = new testingPacket { WhatToTest = WhatToTest, _cutscene = cutscene };
        gameBase.instance!.instantlyGoToScene(scene);
    }
}
