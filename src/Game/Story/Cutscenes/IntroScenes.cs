using static CoreGame.DueCutscene;

namespace CoreGame;

/// <summary>Places introduce themselves when the player comes for the first time.</summary>
internal static class IntroScenes
{
    /// <summary>Begins the introduction that is due here; false when there is none.</summary>
    public static bool Begin()
    {
        if (CutsceneManager.instance is not { } player || DueIntro(player.Scene.Name) is not { } title) return false;
        if (CutsceneLibrary.GetCustsceneFromList(title.ToString()) is not { } cutscene)
        {
            Log.Warn($"There is no cutscene \"{title}\"");
            return false;
        }
        Prepare(title);
        player.startNewCutscene(cutscene);
        // The opening story itself tells when its own first scenes are over
        if (title > cutsceneTitleEnum.intro05) GameData.Seen(title) = 1;
        return true;
    }

    private static cutsceneTitleEnum? DueIntro(string scene)
    {
        var buildings = GameData.unlockedVillageBuildings;
        return scene switch
        {
            "kampungHalaman" when IsNew(cutsceneTitleEnum.intro01) => cutsceneTitleEnum.intro01,
            "area01" when IsNew(cutsceneTitleEnum.intro02) => cutsceneTitleEnum.intro02,
            "area01" when !IsNew(cutsceneTitleEnum.CobaFiturKosan) && IsNew(cutsceneTitleEnum.intro05) => cutsceneTitleEnum.intro05,
            "area01" when GameData.CURRENT_WEEK >= 2 && !GameData.petUnlocked => cutsceneTitleEnum.petIntro,
            "area06" when GameData.OwnsHouse
                && (buildings[(int)villageBuildings.VillageHall] < 1 || !GameData.allowedIntoVillageHall
                    || IsNew(cutsceneTitleEnum.balaiDesaIntro01))
                => cutsceneTitleEnum.balaiDesaIntro01,
            "inside_balaiDesa" when GameData.OwnsHouse
                && !IsNew(cutsceneTitleEnum.balaiDesaIntro01) && IsNew(cutsceneTitleEnum.balaiDesaIntro02)
                => cutsceneTitleEnum.balaiDesaIntro02,
            "area06" when buildings[(int)villageBuildings.petshop] == 1 && IsNew(cutsceneTitleEnum.petshopIntro)
                => cutsceneTitleEnum.petshopIntro,
            "garden_balaiDesa" when buildings[(int)villageBuildings.fishery] == 1 && IsNew(cutsceneTitleEnum.tambakIntro)
                => cutsceneTitleEnum.tambakIntro,
            "area06" when buildings[(int)villageBuildings.cardealer] == 1 && IsNew(cutsceneTitleEnum.bengkelmobilIntro)
                => cutsceneTitleEnum.bengkelmobilIntro,
            // His parents meet his wife, and that waits until she can come
            "bojongLima_rumahOrangtua" when GameData.MARRIED > 0 && !StoryFacts.IsFamilyInDanger && IsNew(cutsceneTitleEnum.bojongLimaIntro)
                => cutsceneTitleEnum.bojongLimaIntro,
            "inside_kampus" when IsNew(cutsceneTitleEnum.kampusIntro) => cutsceneTitleEnum.kampusIntro,
            _ => null,
        };
    }

    /// <summary>What the scene takes for granted.</summary>
    private static void Prepare(cutsceneTitleEnum intro)
    {
        switch (intro)
        {
            case cutsceneTitleEnum.intro02 when !itemLibrary.checkBackpackItem(ItemEnum.Kalung):
                StoryThings.Give(ItemEnum.Kalung);
                break;
            case cutsceneTitleEnum.petIntro:
                GameData.petUnlocked = true;
                NPCDataLibrary.resetPetLocation();
                NPCDataLibrary.setPetLocation();
                break;
            case cutsceneTitleEnum.balaiDesaIntro01:
                GameData.allowedIntoVillageHall = true;
                GameData.unlockedVillageBuildings[(int)villageBuildings.VillageHall] = 1;
                break;
        }
    }
}
