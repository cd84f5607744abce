/*
 * Fills the static GameData, the quest and tutorial state and the resident and pet lists with an
 * advanced game, without reading a save slot. adjustTestingSceneData is the entry: it resets
 * everything, sets time and money, then runs one private step each for skills, story, residents,
 * home and stores. The steps return nothing and share only that static state, so each must run
 * after the reset. The repairs and the choice of car come last, because they work on what the
 * steps have written.
 */
namespace CoreGame;

/// A game in full swing, for developers who open a scene without going through the menu.
public static partial class DataLoader
{
    private static readonly petAlias[] testPets =
        [petAlias.dog01, petAlias.dog02, petAlias.cat01, petAlias.cat02, petAlias.rusa01, petAlias.kambing01, petAlias.rusa02];

    /// Week 25: the player lives in his house, knows everybody and lacks nothing but a wife.
    public static void adjustTestingSceneData()
    {
        // Must come first, since it would wipe whatever was set before it.
        resetData();
        GameData.playerName = "Tono";
        (GameData.CURRENT_WEEK, GameData.currentTime, GameData.changingDay) = (25, 8 * 60 + 50, false);
        // Derived from the time set just above, 8 * 60 + 50 = 530 minutes after midnight, so the
        // two must stay in this order.
        GameData.daypart = DayPartAt(GameData.currentTime);
        (GameData.money, GameData.BANK_MONEY_SAVING, GameData.energy) = (100_000, 100_000, 50);
        Array.Fill(GameData.RENTAL_SHOP_DAY, 7);
        GiveSkills();
        PlayStory();
        MeetEverybody();
        Furnish();
        FillStores();
        conformData();
        // Reads the abilities that GiveSkills has filled in, so it cannot move above that call.
        translateCarAbilities();
        // Set last, so an exception in an earlier step leaves the flag as it was.
        dataAdjusted = true;
    }

    private static void GiveSkills()
    {
        GameData.LUCK = GameData.COMMUNICATION_SKILL = GameData.BODY_PHYSIC = GameData.INTELLIGENCE = GameData.MAX_STAT_LEVEL;
        (GameData.CONSTRUCTION_SKILL, GameData.FARMING_SKILL) = (GameData.COURSE_MAX_LEVEL[0], GameData.COURSE_MAX_LEVEL[1]);
        (GameData.FINANCE_SKILL, GameData.MANAGEMENT_SKILL) = (GameData.COURSE_MAX_LEVEL[2], GameData.COURSE_MAX_LEVEL[3]);
        (GameData.CONSTRUCTION_SKILL_XP, GameData.FARMING_SKILL_XP) = (350, 200);
        Array.Fill(GameData.JOB_EXPERIENCE_DATA, 1);
        // Fills the indices from 0 up to but not including the horse, which keeps its value from
        // the reset, as do all abilities after it.
        Array.Fill(GameData.ABILITIES_DATA, 1, 0, (int)AbilityId.horse);
        GameData.GRADUATION_COMPLETE = [1, 1];
        GameData.OWNED_COSTUME[(int)costume.Toga] = 1;
    }

    /// All that happens before a wedding; the stories of the year are left to be played.
    private static void PlayStory()
    {
        foreach (var title in Enum.GetValues<cutsceneTitleEnum>())
            if (IsBeforeWedding(title, title.ToString())) Seen(title) = 1;
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        (GameData.petUnlocked, GameData.allowedIntoVillageHall, GameData.unlockedVillageBuildings) = (true, true, [1, 1, 3, 1, 1]);
        GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT = 36;
    }

    /// <summary>
    /// The order of the cases matters: married is refused before the range below pregnant is
    /// accepted. Between pregnant and KakekSenDieEvent the name decides: a HeartEvent title ending
    /// in 3 counts as seen, one ending in 4 does not.
    /// </summary>
    private static bool IsBeforeWedding(cutsceneTitleEnum title, string name) => title switch
    {
        cutsceneTitleEnum.undefined or cutsceneTitleEnum.married or >= cutsceneTitleEnum.KakekSenDieEvent => false,
        < cutsceneTitleEnum.pregnant => true,
        _ => name.EndsWith("Intro", StringComparison.Ordinal) || name.Contains("HeartEvent") && name[^1] <= '3',
    };

    private static void MeetEverybody()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList)
        {
            (resident.friendshipStatus, resident.relationshipLevel) = (1, GameData.maxNormalNPCLevel);
            // The table of required XP starts at index 0 for level 1, hence the minus one.
            resident.relationshipXp = GameData.m_requiredXP[GameData.maxNormalNPCLevel - 1];
            resident.firstMeetCutscenePlayed = resident.firstDateCompleted = isBachelorette(resident);
        }
        NPCDataLibrary.SetAllCitizenHasMeet();
        foreach (var pet in testPets) NPCDataLibrary.ConformPetDataToMaxByType(pet);
        // Comes after the loop, which has just handled this pet too, and before the pets are
        // placed. The lookup must find the pet, or the assignment throws.
        NPCDataLibrary.getPet(nameof(petAlias.cat02))!.hasHome = false;
        NPCDataLibrary.resetPetLocation();
        NPCDataLibrary.setPetLocation();
    }

    private static void Furnish()
    {
        (GameData.KOSAN, GameData.GET_FRIDGE_ACCESS, GameData.REFRIGATOR_UNIT) = (3, true, GameData.REFRIGATOR_SLOT_LIST.Length - 1);
        (GameData.GARAGE_COMPLETE, GameData.currentGasolineValue) = (true, [0, 70, 100, 100]);
        (GameData.PARENT_HOUSE_COMPLETE[0], GameData.CHICKEN_HOUSE_COMPLETE, GameData.CHICKEN_AMMOUNT) = (true, true, 5);
        (GameData.petHouses, GameData.CRAFTING_PLACE) = ([1, 0], [1, 1, 1]);
    }

    /// Fifty of everything to eat and to give, but not of what the player should make or cook with.
    private static void FillStores()
    {
        GameData.BACKPACK_SLOT = GameData.MAX_BACKPACK_SLOT;
        itemLibrary.arrangeBackpack();
        // The level filter covers only workbench and smelter recipes, while every cooking recipe
        // counts. Something used only in a level 1 workbench recipe is therefore still stocked.
        var recipes = itemData.craftingRecipesWorkbench.Concat(itemData.craftingRecipesSmelter)
            .Where(recipe => recipe.recipeRequiredLevel >= 2).Concat(itemData.cookingRecipes);
        var ingredients = recipes.SelectMany(recipe => recipe.recipeIngredients).ToHashSet();
        // The type pattern is tested as a whole before the &&, so ingredients are left out among
        // consumables as well as gifts.
        foreach (var item in itemLibrary.instance.ReferenceItemList)
            if (item.type is itemTypeEnum.consumable or itemTypeEnum.gift && !ingredients.Contains(item.libraryIndex))
                (GameData.INVENTORY_ITEM[item.libraryIndex], GameData.INVENTORY_ITEM_EXPIRED[item.libraryIndex]) = (50, item.expiredDay);
    }
}
