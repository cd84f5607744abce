/*
 * Combines the tests that an extra must pass before NPCPlacer puts him into the scene. IsDue joins
 * them with &&, so one failure keeps him away and the later tests are not run. It takes the
 * occasion from ExtraOccasions and the rules for single persons from StoryAllows, while Julia's
 * walk in area06 has a rule of its own. Residents must be placed before it is called, because
 * standsInFor looks for them in the scene.
 */
namespace CoreGame;

/// <summary>Decides whether an extra is in his scene now.</summary>
internal static class ExtraPresence
{
    public static bool IsDue(extraNPC extra, string scene)
    {
        // Returns at once, so none of the tests below, not even the special condition, applies to
        // Julia here.
        if (extra.name == nameof(NPCAlias.Julia) && scene == nameof(sceneName.area06)) return JuliaTakesHerWalk(extra);
        // An empty list of days or dayparts matches nothing and keeps the extra away.
        // instantiateCheck holds condition names parted by '|', of which one is enough: with "a|b"
        // the extra comes if either holds. One resident from standsInFor in the scene is enough to
        // keep him out.
        return extra.days.Any(day => day == DayOption.Any || (int)day == GameData.DAY)
            && extra.dayparts.Any(part => part is dayPart.none or dayPart.any || part == GameData.daypart)
            && !(scene == nameof(sceneName.inside_pentHouse) && MustLeaveTheMourners(extra.name))
            && ExtraOccasions.Holds(extra.specialCondition, extra.name, scene)
            && StoryAllows(extra.name)
            && (!extra.checkBeforeInstantiate || extra.instantiateCheck.Split('|').Any(NPCPlacer.extraNPCSummonCheck))
            && (extra.name != NPCDataLibrary.GetWifeName() || gameBase.IsFamilyHere())
            && !extra.standsInFor.Any(NPCPlacer.IsInScene)
            && (!extra.isSpawnByLanguage || (int)extra.spawnByLanguage == GameData.language)
            && extra.characterObject switch
            {
                extraNPC.Wife => gameBase.IsFamilyHere(),
                extraNPC.Child => gameBase.IsFamilyHere() && GameData.WIFE_HASBABY,
                _ => true,
            };
    }

    /// <summary>
    /// Unlike in IsDue, an empty list of days means any day here, while night must be listed by
    /// name. She stays away while entry 0 of the arrest story is set, entry 3 is still 0 and one of
    /// the two quests is taken.
    /// </summary>
    private static bool JuliaTakesHerWalk(extraNPC julia) =>
        (julia.days.Length == 0 || julia.days.Contains(DayOption.Any))
        && GameData.daypart == dayPart.night && julia.dayparts.Contains(dayPart.night)
        && NPCDataLibrary.getCharacter(NPCAlias.Julia) is { friendshipStatus: not 0 }
        && !(GameData.BRANDON_ARRESTED_EVENT is [> 0, _, _, 0, ..]
            && (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.MeetJuliaInJoysteak)
                || QuestManager.isAnyCommonQuestTaken(CommonQuestType.BrandonQuest1)));

    private static bool MustLeaveTheMourners(string name) =>
        gameBase.isKakekSenGrieving() && !GameData.KAKEKSEN_EVENT_SKIPDAY && name is not ("KakekSen" or "TehImas" or "Imas");

    /// <summary>
    /// Concerns only the names listed; others pass. Imas and TehImas exclude each other: before the
    /// death only TehImas can come, and after it IS_TEH_IMAS_BECOME_BACHELOR decides between them,
    /// with TehImas staying away after dark.
    /// </summary>
    private static bool StoryAllows(string name)
    {
        switch (name)
        {
            case "KakekSenHantu":
                return StoryFacts.HasKakekSenDied;
            case "KakekSen" or "MbahSen":
                return !StoryFacts.HasKakekSenDied;
            case "Imas":
                return StoryFacts.HasKakekSenDied && GameData.IS_TEH_IMAS_BECOME_BACHELOR;
            case "TehImas":
                return !StoryFacts.HasKakekSenDied || (!GameData.IS_TEH_IMAS_BECOME_BACHELOR && !ExtraOccasions.IsDark);
            // Despite its name, the check returns true while the request is open, so he is gone
            // once it is done.
            case "AnakSombong":
                return NPCPlacer.extraNPCIsMissionDoneCheck("batereToWalkiTalkie");
            // For an unmarried player the guard fails and Inoen falls to the default, which lets
            // her come.
            case "Inoen" when GameData.MARRIED > 0:
                return NPCPlacer.LacksBananas;
            case "PenagihHutang" or "IbuHamil":
                return NPCPlacer.LacksSugarCane;
            case "pedagangKurbanKambing":
                return Feast.IsKept(BigEventTypeName.EidAdha)
                    && GameData.idulAdhaMinigameScore >= GameData.GOATS_TO_CATCH;
            default:
                return true;
        }
    }
}
