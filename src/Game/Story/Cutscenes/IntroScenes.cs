using static CoreGame.DueCutscene;
using static CoreGame.cutsceneTitleEnum;

namespace CoreGame;

/// <summary>The cutscenes that introduce a place when the player comes there for the first time.</summary>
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
        // The opening itself notes when its own first scenes are over
        if (title > intro05) GameData.Seen(title) = 1;
        return true;
    }

    private static cutsceneTitleEnum? DueIntro(string scene)
    {
        var buildings = GameData.unlockedVillageBuildings;
        return scene switch
        {
            "kampungHalaman" when IsNew(intro01) => intro01,
            "area01" when IsNew(intro02) => intro02,
            "area01" when !IsNew(CobaFiturKosan) && IsNew(intro05) => intro05,
            "area01" when GameData.CURRENT_WEEK >= 2 && !GameData.petUnlocked => petIntro,
            "area06" when GameData.OwnsHouse && (buildings[(int)villageBuildings.VillageHall] < 1 || !GameData.allowedIntoVillageHall
                    || IsNew(balaiDesaIntro01))
                => balaiDesaIntro01,
            "inside_balaiDesa" when GameData.OwnsHouse && !IsNew(balaiDesaIntro01) && IsNew(balaiDesaIntro02) => balaiDesaIntro02,
            "area06" when buildings[(int)villageBuildings.petshop] == 1 && IsNew(petshopIntro) => petshopIntro,
            "garden_balaiDesa" when buildings[(int)villageBuildings.fishery] == 1 && IsNew(tambakIntro) => tambakIntro,
            "area06" when buildings[(int)villageBuildings.cardealer] == 1 && IsNew(bengkelmobilIntro) => bengkelmobilIntro,
            // The player's parents meet his wife, so the scene waits until she can come
            "bojongLima_rumahOrangtua" when GameData.MARRIED > 0 && !StoryFacts.IsFamilyInDanger && IsNew(bojongLimaIntro)
                => bojongLimaIntro,
            "inside_kampus" when IsNew(kampusIntro) => kampusIntro,
            _ => null,
        };
    }

    /// <summary>Gives the player what the scene takes for granted.</summary>
    private static void Prepare(cutsceneTitleEnum intro)
    {
        switch (intro)
        {
            case intro02 when !itemLibrary.checkBackpackItem(ItemEnum.Kalung):
                StoryThings.Give(ItemEnum.Kalung);
                break;
            case petIntro:
                GameData.petUnlocked = true;
                NPCDataLibrary.resetPetLocation();
                NPCDataLibrary.setPetLocation();
                break;
            case balaiDesaIntro01:
                GameData.allowedIntoVillageHall = true;
                GameData.unlockedVillageBuildings[(int)villageBuildings.VillageHall] = 1;
                break;
        }
    }
}
