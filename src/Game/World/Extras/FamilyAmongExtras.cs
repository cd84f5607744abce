namespace CoreGame;

/// <summary>Where the whole town gathers, the wife does not stand among the neighbours: she has a place and words of her own, and the
/// child is with her.</summary>
internal static class FamilyAmongExtras
{
    /// <summary>The wife and the child who take the place of this extra; null when the extra is not the wife.</summary>
    public static IEnumerable<extraNPC>? InPlaceOf(extraNPC extra, string scene)
    {
        if (!IsWife(extra.name, scene) || ListFor(scene) is not { } list) return null;
        return JsonConvertionHelper.GetExtraNPCfromResource(list)
            .Select(member => member.characterObject == extraNPC.Child && ChildsWords(scene) is { } key ? Saying(member, key) : member);
    }

    /// <summary>True when the extra is the player's wife. The ghost Asih is never seen in a crowd.</summary>
    private static bool IsWife(string name, string scene) => GameData.MARRIED > 0 && GameData.Wife switch
    {
        _ when name == nameof(portraitOption.Wife) => true,
        NPCAlias.Asih => false,
        NPCAlias.Imas when scene == nameof(sceneName.area01) && name == nameof(NPCAlias.TehImas) => true,
        var wife => name == wife.ToString(),
    };

    private static string? ListFor(string scene) => scene switch
    {
        "IdulFitriScene" => "IdulFitriWifePlaceholder",
        "minigame_IdulFitri" => "IdulFitriSceneMinigameWifePlaceholder",
        "IdulAdhaScene" => "IdulAdhaWifePlaceholder",
        "NatalScene" => "NatalWifePlaceholder",
        "ValentinScene" => "ValentinWifePlaceholder",
        "inside_pentHouse" when gameBase.isKakekSenGrieving() && GameData.KAKEKSEN_EVENT_SKIPDAY => "inside_pentHousePlaceHolder",
        "area01" when StoryFacts.IsEviction => "area01PlaceHolder",
        _ => null,
    };

    private static string? ChildsWords(string scene)
    {
        var isGrown = NPCDataLibrary.getChildAge() is nameof(growthStageEnum.Small) or nameof(growthStageEnum.Big);
        return scene switch
        {
            "IdulFitriScene" => isGrown ? "tX_idulFitriChildGrown" : "tX_idulFitriChildToddler",
            "IdulAdhaScene" => isGrown ? "tX_idulAdhaChildGrown" : "tX_idulAdhaChildToddler",
            "NatalScene" => isGrown ? "tX_natalChildGrown" : "tX_natalChildToddler",
            "ValentinScene" => isGrown ? "tX_valentinChildGrown" : "tX_valentinChildToddler",
            _ => isGrown ? null : "tX_child_dialogueToddler",
        };
    }

    /// <summary>The records are shared by all games, so the words go into a copy.</summary>
    private static extraNPC Saying(extraNPC child, string textKey)
    {
        var words = TextLibrary.showText(textKey, GameData.BABY_NAME);
        var line = new Dialogue { portrait = portraitOption.PlayerChild, TextByLanguage = [words] };
        var copy = child.Copy();
        copy.NPCDialogue = [new() { dialogueScript = [line] }];
        return copy;
    }
}
