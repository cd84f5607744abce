using static CoreGame.DueCutscene;

namespace CoreGame;

/// <summary>Stories that wait for the player in a scene: those of friends, and those of second dates.</summary>
internal static class HeartScenes
{
    /// <summary>The first three heart events of every friend and all five of Joko, in the order in which they are offered.</summary>
    public static readonly cutsceneTitleEnum[] All =
    [
        .. Enum.GetValues<cutsceneTitleEnum>().Where(title => title != cutsceneTitleEnum.undefined
            && title.ToString().Split("HeartEvent") is [var owner, var number]
            && owner != nameof(NPCAlias.Julia) && (number[0] <= '3' || owner == nameof(NPCAlias.Joko))).Order(),
    ];

    /// <summary>Queues a friend's story that is due here. It counts as seen once it has begun.</summary>
    public static bool Begin()
    {
        for (var i = 0; i < All.Length; i++)
        {
            if (GameData.Seen(All[i]) != 0 || IsOutdated(All[i])
                || CutsceneLibrary.GetCustsceneFromList(All[i].ToString()) is not { } cutscene
                || NPCDataLibrary.getCharacter(cutscene.eventOwner) is not { } owner) continue;
            var isNext = cutscene.heartRequirement <= 1 || GameData.Seen(All[i - 1]) == 1
                || IsOutdated(All[i - 1]);
            if (!isNext || !IsOpenTo(owner, cutscene) || !FitsNow(cutscene)) continue;
            TirovanFirebase.SendCutsceneAnalytic($"f_heart_event_{cutscene.heartRequirement}", owner.alias.ToString());
            return Queue(cutscene, runImmediately: true);
        }
        return false;
    }

    /// <summary>True for Kak Seno's story about his past, when Julia's story has already told it.</summary>
    private static bool IsOutdated(cutsceneTitleEnum title) =>
        title == cutsceneTitleEnum.KakSenoHeartEvent2 && GameData.JULIA_HEARTQUESTSTATUS[JuliaStep.SenosPast] >= 1;

    private static bool IsOpenTo(NPCData owner, CutScene cutscene) =>
        owner.friendshipStatus >= 1 && owner.relationshipLevel >= cutscene.heartRequirement
        && !StoryFacts.IsWife(owner.alias)
        && owner.alias switch
        {
            NPCAlias.KakekSen => GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent) == 0,
            NPCAlias.TehImas => !GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            NPCAlias.Imas => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            NPCAlias.Joko => GameData.SPAWN_KAKEKSEN_GHOST,
            // Asih's own stories take place in the ruin of the hotel
            NPCAlias.Asih => !StoryFacts.IsHotelRestored && IsNew(cutsceneTitleEnum.AsihStories6),
            // The doctor only stops the player when he looks tired
            NPCAlias.DrDimas => cutscene.cutsceneFor != cutsceneTitleEnum.DrDimasHeartEvent3 || GameData.energy <= GameData.maxEnergy / 2,
            _ => true,
        };

    /// <summary>Queues a fourth heart event, which leads to a second date, or the evening on which two partners meet.</summary>
    public static bool BeginSecondDate()
    {
        for (var partner = WifeAlias.Nabila; partner < WifeAlias.Julia; partner++)
        {
            var title = GameData.heart4EventOwner[(int)partner];
            if (GameData.Seen(title) != 0 || CutsceneLibrary.GetCustsceneFromList(title.ToString()) is not { } cutscene
                || NPCDataLibrary.getCharacter(partner.ToResident()) is not { } owner
                || !WantsSecondDate(owner, partner, cutscene) || !FitsNow(cutscene)) continue;
            TirovanFirebase.SendCutsceneAnalytic("f_heart_event_4", owner.alias.ToString());
            return Queue(cutscene, runImmediately: true);
        }
        if (!HasCheated() || GameData.MARRIED > 0 || GameData.Seen(cutsceneTitleEnum.SecondDateCheating) != 0
            || CutsceneLibrary.GetCustsceneFromList(nameof(cutsceneTitleEnum.SecondDateCheating)) is not { } meeting
            || !FitsNow(meeting)) return false;
        InvitePartners();
        TirovanFirebase.SendCutsceneAnalytic("f_second_date_cheating", meeting.eventOwner.ToString());
        return Queue(meeting, runImmediately: true);
    }

    /// <summary>True when more than one second date has been held.</summary>
    public static bool HasCheated() =>
        GameData.secondDateEventOwner.Count(GameData.HasSeen) > 1;

    public static void InvitePartners() => GameData.currentSpawnSecondDateNPC = GameData.secondDateEventOwner.Index()
        .Where(date => GameData.HasSeen(date.Item)).ToDictionary(date => date.Index, _ => false);

    public static bool IsAnyDateAgreed() =>
        NPCDataLibrary.NPCDataList.Any(resident => resident.alias.ToWife() != WifeAlias.none && Invitation.HasDate(resident));

    private static bool WantsSecondDate(NPCData owner, WifeAlias partner, CutScene cutscene) =>
        GameData.HasSeen(GameData.heart3EventOwner[(int)partner]) && owner.relationshipLevel >= cutscene.heartRequirement
        && owner is { scheduledForDating: false, scheduledForDatingNextWeek: false }
        && !QuestManager.takenSecondDateQuest.Exists(quest => quest.owner == (int)owner.alias)
        && !(GameData.Wife == owner.alias
            && GameData.SCHEDULED_FOR_MARRIED + GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK + GameData.MARRIED + GameData.ENGAGED > 0)
        && CanFulfil(partner);

    /// <summary>True when the player is able to find or make the things that she will ask for.</summary>
    private static bool CanFulfil(WifeAlias partner)
    {
        var (hasHouse, canCook) = (GameData.OwnsHouse, GameData.CRAFTING_PLACE[0] >= 1);
        return partner switch
        {
            WifeAlias.Nabila => GameData.Owns(AbilityId.bicycle),
            WifeAlias.Isma or WifeAlias.Tasya or WifeAlias.Indah => GameData.Owns(AbilityId.scavengingGlove),
            WifeAlias.Sarah => GameData.Owns(AbilityId.fishingRod),
            WifeAlias.Windy or WifeAlias.Nissa => hasHouse && canCook && GameData.Owns(AbilityId.toolbox),
            WifeAlias.Asih => GameData.CURRENT_COSTUME == (int)costume.Pocong && IsNew(cutsceneTitleEnum.AsihStories6),
            WifeAlias.Milah => hasHouse && canCook && GameData.OwnsCar,
            WifeAlias.Imas => hasHouse && GameData.IS_TEH_IMAS_BECOME_BACHELOR,
            _ => true,
        };
    }
}
