namespace CoreGame;

/// <summary>Knows whose portrait belongs to a speaker and in which clothes.
/// The pictures themselves are composed when they are wanted.</summary>
public static class NPCPortraitLibrary
{
    private const string Normal = "Normal", Festive = "lunar", Kebaya = "Costume02";
    private const float LongestPreparation = 5;

    /// <summary>From a speaker's name, which may be the name as it is shown, to the key of a portrait such as "AsihJadul".</summary>
    public static string CheckAndChangeNPCName(string npcName)
    {
        if (npcName is nameof(portraitOption.Wife) or "1. Istri" && GameData.MARRIED > 0) npcName = GameData.Wife.ToString();
        var key = NPCDataLibrary.GetCharacterByContainName(npcName).Replace(" ", "", StringComparison.Ordinal);
        return key switch
        {
            "Asih" when gameBase.IsWifeAsihHuman() && GameData.MARRIED > 0 => "AsihJadul",
            // In the scenes that lead to their arrests they still wear their own clothes
            "TuanTanah" when StoryFacts.IsBaskoroCaught && !IsStoryTold => "TuanTanahTahanan",
            "CEO" when StoryFacts.IsBrandonCaught && !IsStoryTold => "CEOTahanan",
            "TehImas" => "Imas",
            _ => key,
        };
    }

    /// <summary>The clothes for a key at this place and hour: "Normal", "Work", "Funeral" or the name of a wife's costume.</summary>
    public static string GetCurrentCostume(string npcName)
    {
        if (CutsceneManager.instance?.ClothesOf(npcName) is { Length: > 0 } clothes) return clothes;
        var scene = App.Scenes.Current?.Name ?? "";
        if (StoryFacts.IsFeast(scene) && Looks.Knows(Looks.In(npcName, Festive))) return Festive;
        if (npcName == NPCDataLibrary.GetWifeName() && IsWedding) return "Bride";
        if (npcName == NPCDataLibrary.GetWifeName())
            return scene == nameof(sceneName.GraduationScene) && GameData.IS_WIFE_GRADUATION ? nameof(costume.Toga)
                : WifesClothes;
        var works = npcName switch
        {
            "Nabila" or "Isma" => scene == "inside_indomarket",
            "Sarah" or "Windy" => scene == "inside_omegamart",
            "Citra" or "Jessica" => scene == "inside_mekdi",
            "Tasya" => scene == "inside_keefsi",
            "Indah" => GoesOutToday(npcName) || scene == "inside_klinik",
            "Nissa" => !GoesOutToday(npcName) && scene is "area06" or "inside_kelasSD",
            "Imas" => scene == "inside_klinik" || (!GameData.IS_TEH_IMAS_BECOME_BACHELOR && !Mourns(npcName, scene)),
            _ => false,
        };
        return works ? "Work" : Mourns(npcName, scene) ? "Funeral" : Normal;
    }

    /// <summary>The look to show for a speaker now; empty for somebody without a portrait.</summary>
    public static string LookOf(string npcName)
    {
        var key = CheckAndChangeNPCName(npcName);
        var look = key switch
        {
            "" or nameof(portraitOption.Anonim) => "",
            nameof(portraitOption.Player) or "player" => IsWedding ? "player/groom"
                : CutsceneManager.instance?.ClothesOf("player") is { Length: > 0 } clothes ? $"player/{clothes}"
                : $"player/{MoveAndAnimateCharacter.Worn}",
            nameof(portraitOption.PlayerChild) => NPCDataLibrary.getChildData()?.gameObj + (IsEid ? "/feast" : "")
                + (GameData.MARRIED > 0 ? $"+{NPCDataLibrary.GetWifeName()}" : ""),
            nameof(portraitOption.Pet) => GameData.currentWalkPetAlias.ToString(),
            // As a living woman, Asih wears the wife's costumes
            nameof(portraitOption.AsihJadul) when npcName != key => Looks.In(key, WifesClothes),
            _ => Guests.LookOf(npcName) ?? PetNamed(npcName) ?? Looks.In(key, GetCurrentCostume(key)),
        };
        return Looks.Knows(look) ? look : "";
    }

    public static void PrepareAsset(params IEnumerable<string> characters) => Wait.Run(() => PrepareAssetCoroutine(characters));

    /// <summary>Prepares the wife's portrait in her present clothes, since she talks in every scene.</summary>
    public static void PrepareWifeAsset() => PrepareAsset(nameof(portraitOption.Wife));

    public static void ReprepareAsset() => PrepareWifeAsset();

    /// <summary>Frees the prepared portraits. The wife's are kept for the next scene, unless `releaseAll` is set.</summary>
    public static void ReleaseAsset(bool releaseAll)
    {
        var wife = NPCDataLibrary.GetWifeName();
        PortraitArt.Forget(look => !releaseAll && look.StartsWith(wife, StringComparison.Ordinal));
    }

    /// <summary>Composes the portraits of speakers who are about to talk; it is over when all are ready.</summary>
    public static async Task PrepareAssetCoroutine(IEnumerable<string> listCharacter)
    {
        var looks = listCharacter.Distinct().Select(LookOf).Where(look => look.Length > 0).Distinct().ToArray();
        if (looks.Length == 0) return;
        await Wait.AtMost(Background.Run(() =>
        {
            foreach (var look in looks) PortraitArt.Prepare(look);
            return true;
        }), LongestPreparation, false);
    }

    private static bool IsStoryTold => gameBase.instance is { cutSceneIsRunning: true } or { cgsceneIsRunning: true };
    private static bool IsEid => StoryFacts.IsEid(App.Scenes.Current?.Name ?? "");
    private static bool IsWedding => gameBase.instance?.isInWeddingScene() == true;

    private static int WifeCostume => GameData.COSTUME_TEST_READY ? GameData.CURRENTWIVECOSTUME_TOTEST : GameData.CURRENTWIVECOSTUME;

    private static string WifesClothes => WifeCostume > 0 ? $"Costume0{WifeCostume}" : IsEid ? Kebaya : Normal;

    /// <summary>On the morning of her second date Indah comes straight from work, and Nissa leaves her uniform at home.</summary>
    private static bool GoesOutToday(string resident) => GameData.DAY == (int)dayEnum.Sunday && GameData.daypart == dayPart.morning
        && NPCDataLibrary.getCharacter(resident) is { scheduledForDating_SecondDate: true };

    private static bool Mourns(string resident, string scene) =>
        resident == "Imas" && scene == "inside_pentHouse" && gameBase.isKakekSenGrieving();

    /// <summary>The look of a pet, or null. The name that the player gave it does not count, since a neighbour may have the same.</summary>
    private static string? PetNamed(string name) =>
        Array.Find(NPCDataLibrary.petDataList, pet => pet.alias.ToString() == name || pet.petName == name.Trim()) is { } found
            ? NPCDataLibrary.LookOf(found) : null;
}
