namespace CoreGame;

/// Stories that wait for the player in a scene: those of friends, and those of second dates.
public sealed partial class CutsceneManager
{
    private const int SenosPast = 5;

    /// The first three of every friend and all five of Joko, in the order in which they are offered.
    private static readonly cutsceneTitleEnum[] heartEvents =
    [
        .. Enum.GetValues<cutsceneTitleEnum>().Where(title => title != cutsceneTitleEnum.undefined
            && title.ToString().Split("HeartEvent") is [var owner, var number]
            && owner != nameof(NPCAlias.Julia) && (number[0] <= '3' || owner == nameof(NPCAlias.Joko))).Order(),
    ];

    /// Queues a friend's story that is due here. It counts as seen once it has begun.
    public static bool checkHeartCutscene()
    {
        for (var i = 0; i < heartEvents.Length; i++)
        {
            if (GameData.EVENT_COMPLETED[(int)heartEvents[i]] != 0 || IsOutdated(heartEvents[i])
                || CutsceneLibrary.GetCustsceneFromList(heartEvents[i].ToString()) is not { } cutscene
                || NPCDataLibrary.getCharacter(cutscene.eventOwner) is not { } owner) continue;
            var isNext = cutscene.heartRequirement <= 1 || GameData.EVENT_COMPLETED[(int)heartEvents[i - 1]] == 1
                || IsOutdated(heartEvents[i - 1]);
            if (!isNext || !IsOpenTo(owner, cutscene) || !FitsNow(cutscene)) continue;
            TirovanFirebase.SendCutsceneAnalytic($"f_heart_event_{cutscene.heartRequirement}", owner.alias.ToString());
            return Queue(cutscene, runImmediately: true);
        }
        return false;
    }

    /// Kak Seno makes no secret of a past that Julia's story has told already.
    private static bool IsOutdated(cutsceneTitleEnum title) =>
        title == cutsceneTitleEnum.KakSenoHeartEvent2 && GameData.JULIA_HEARTQUESTSTATUS[SenosPast] >= 1;

    private static bool IsOpenTo(NPCData owner, CutScene cutscene) =>
        owner.friendshipStatus >= 1 && owner.relationshipLevel >= cutscene.heartRequirement
        && !(GameData.MARRIED == 1 && GameData.WIFE_ID == (int)owner.alias)
        && owner.alias switch
        {
            NPCAlias.KakekSen => GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] == 0,
            NPCAlias.TehImas => !GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            NPCAlias.Imas => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            NPCAlias.Joko => GameData.SPAWN_KAKEKSEN_GHOST,
            // Her own stories belong to the ruin
            NPCAlias.Asih => !StoryFacts.IsHotelRestored && IsNew(cutsceneTitleEnum.AsihStories6),
            // The doctor only stops somebody who looks tired
            NPCAlias.DrDimas => cutscene.cutsceneFor != cutsceneTitleEnum.DrDimasHeartEvent3 || GameData.energy <= GameData.maxEnergy / 2,
            _ => true,
        };

    /// Queues a fourth heart event, which leads to a second date, or the evening on which two partners meet.
    public static bool checkSecondDate()
    {
        for (var partner = WifeAlias.Nabila; partner < WifeAlias.Julia; partner++)
        {
            var title = GameData.heart4EventOwner[(int)partner];
            if (GameData.EVENT_COMPLETED[(int)title] != 0 || CutsceneLibrary.GetCustsceneFromList(title.ToString()) is not { } cutscene
                || NPCDataLibrary.getCharacter(partner.ToResident()) is not { } owner
                || !WantsSecondDate(owner, partner, cutscene) || !FitsNow(cutscene)) continue;
            TirovanFirebase.SendCutsceneAnalytic("f_heart_event_4", owner.alias.ToString());
            return Queue(cutscene, runImmediately: true);
        }
        if (!isAnySecondDateCheating() || GameData.MARRIED > 0 || GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.SecondDateCheating] != 0
            || CutsceneLibrary.GetCustsceneFromList(nameof(cutsceneTitleEnum.SecondDateCheating)) is not { } meeting
            || !FitsNow(meeting)) return false;
        setSecondDateSpawnNPC();
        TirovanFirebase.SendCutsceneAnalytic("f_second_date_cheating", meeting.eventOwner.ToString());
        return Queue(meeting, runImmediately: true);
    }

    /// More than one second date has been held.
    public static bool isAnySecondDateCheating() =>
        GameData.secondDateEventOwner.Count(date => GameData.EVENT_COMPLETED[(int)date] > 0) > 1;

    public static void setSecondDateSpawnNPC() => GameData.currentSpawnSecondDateNPC = GameData.secondDateEventOwner.Index()
        .Where(date => GameData.EVENT_COMPLETED[(int)date.Item] > 0).ToDictionary(date => date.Index, _ => false);

    public static bool checkAllNPCHavingDateSchedule() =>
        NPCDataLibrary.NPCDataList.Any(resident => resident.alias.ToWife() != WifeAlias.none && Invitation.HasDate(resident));

    /// Queues a cutscene if it fits the scene, the day and the hour; tells whether it did.
    public static bool CheckAndRunCutsceneManual(string filename, bool runImmediately) =>
        CutsceneLibrary.GetCustsceneFromList(filename) is { } cutscene && FitsNow(cutscene) && Queue(cutscene, runImmediately);

    private static bool WantsSecondDate(NPCData owner, WifeAlias partner, CutScene cutscene) =>
        GameData.EVENT_COMPLETED[(int)GameData.heart3EventOwner[(int)partner]] > 0 && owner.relationshipLevel >= cutscene.heartRequirement
        && owner is { scheduledForDating: false, scheduledForDatingNextWeek: false }
        && !QuestManager.takenSecondDateQuest.Exists(quest => quest.owner == (int)owner.alias)
        && !(GameData.WIFE_ID == (int)owner.alias
            && GameData.SCHEDULED_FOR_MARRIED + GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK + GameData.MARRIED + GameData.ENGAGED > 0)
        && CanFulfil(partner);

    /// She will ask for things that the player must be able to find or to make.
    private static bool CanFulfil(WifeAlias partner)
    {
        bool Owns(AbilityId tool) => GameData.ABILITIES_DATA[(int)tool] >= 1;
        var (hasHouse, canCook) = (GameData.KOSAN >= 3, GameData.CRAFTING_PLACE[0] >= 1);
        return partner switch
        {
            WifeAlias.Nabila => Owns(AbilityId.bicycle),
            WifeAlias.Isma or WifeAlias.Tasya or WifeAlias.Indah => Owns(AbilityId.scavengingGlove),
            WifeAlias.Sarah => Owns(AbilityId.fishingRod),
            WifeAlias.Windy or WifeAlias.Nissa => hasHouse && canCook && Owns(AbilityId.toolbox),
            WifeAlias.Asih => GameData.CURRENT_COSTUME == (int)costume.Pocong && IsNew(cutsceneTitleEnum.AsihStories6),
            WifeAlias.Milah => hasHouse && canCook && (Owns(AbilityId.junkCar) || Owns(AbilityId.normalCar) || Owns(AbilityId.eliteCar)),
            WifeAlias.Imas => hasHouse && GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            _ => true,
        };
    }

    private static bool FitsNow(CutScene cutscene) =>
        (cutscene.scene == sceneName.any || cutscene.scene.ToString() == App.Scenes.Current?.Name) && FitsTheHour(cutscene);

    private static bool FitsTheHour(CutScene cutscene) =>
        (cutscene.days.Length == 0 || cutscene.days.Contains((DayOption)GameData.DAY) || cutscene.days.Contains(DayOption.Any))
        && (cutscene.timeOfDays.Length == 0
            || cutscene.timeOfDays.Any(part => part == GameData.daypart || part is dayPart.none or dayPart.any));

    /// One that waits already is not queued again.
    private static bool Queue(CutScene cutscene, bool runImmediately)
    {
        if (GameData.popupQueue.Exists(packet => packet is cutsceneInstantiatePacket waiting && waiting.cutsceneName == cutscene.name))
            return true;
        PopUpManager.queuePopup(new cutsceneInstantiatePacket(cutscene.name), runImmediately);
        return true;
    }
}
