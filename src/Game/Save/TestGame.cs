/*
 * Overwrites the shared game state in memory, mostly the static members of GameData, with fixed
 * values. Build is the entry point: it resets the data, sets calendar, money and energy, and then
 * calls a private helper for each area, from skills and story to pets and stock. These helpers
 * return nothing, so their results exist only in that shared state. The repairs, the guidance
 * quest and the final flag follow once the areas are filled.
 */
namespace CoreGame;

/// <summary>An advanced game, for developers who open a scene without going through the menu.</summary>
internal static class TestGame
{
    private static readonly petAlias[] testPets =
        [petAlias.dog01, petAlias.dog02, petAlias.cat01, petAlias.cat02, petAlias.rusa01, petAlias.kambing01, petAlias.rusa02];
    private static readonly (ItemEnum Item, int Count)[] testValuables =
    [
        (ItemEnum.friendshipToken, 10), (ItemEnum.GoldenFriendshipToken, 5), (ItemEnum.loveToken, 2),
        (ItemEnum.IjasahPlayer_questOnly, 1), (ItemEnum.IjasahIstri_questOnly, 1),
    ];

    /// <summary>Builds a game in week 25: the player lives in his house, knows every resident and is not married.</summary>
    public static void Build()
    {
        // Has to stay first: a reset further down would undo the values set before it.
        DataLoader.resetData();
        GameData.playerName = "Tono";
        (GameData.CURRENT_WEEK, GameData.currentTime) = (25, 8 * 60 + 50);
        GameData.lastDayBegun = timeTool.getTotalDay();
        // Looked up from the time set above: 8 * 60 + 50 is 530 minutes, ten to nine in the
        // morning. A null from DayPartAt becomes none.
        GameData.daypart = timeTool.DayPartAt(GameData.currentTime) ?? dayPart.none;
        (GameData.money, GameData.BANK_MONEY_SAVING, GameData.energy) = (100_000, 100_000, 50);
        Array.Fill(GameData.RENTAL_SHOP_DAY, 7);
        (GameData.loginRewardsDay, GameData.lastLoginRewardDate) = (1, $"{RealDate.Now.Ticks}");
        GiveSkills();
        PlayStory();
        MeetEverybody();
        KeepPets();
        Furnish();
        FillStores();
        GameRepairs.Run();
        QuestManager.removeQuestFromNewNotice(QuestManager.Give(GuidanceQuestType.DatingAnyGirls)!);
        DataLoader.translateCarAbilities();
        DataLoader.dataAdjusted = true;
    }

    private static void GiveSkills()
    {
        GameData.LUCK = GameData.COMMUNICATION_SKILL = GameData.BODY_PHYSIC = GameData.INTELLIGENCE = GameData.MAX_STAT_LEVEL;
        GameData.LUCK_XP = GameData.COMMUNICATION_SKILL_XP = GameData.BODY_PHYSIC_XP = GameData.INTELLIGENCE_XP = 500;
        (GameData.CONSTRUCTION_SKILL, GameData.FARMING_SKILL) = (GameData.COURSE_MAX_LEVEL[0], GameData.COURSE_MAX_LEVEL[1]);
        (GameData.FINANCE_SKILL, GameData.MANAGEMENT_SKILL) = (GameData.COURSE_MAX_LEVEL[2], GameData.COURSE_MAX_LEVEL[3]);
        (GameData.CONSTRUCTION_SKILL_XP, GameData.FARMING_SKILL_XP) = (350, 200);
        Array.Fill(GameData.JOB_EXPERIENCE_DATA, 1);
        // The last argument is a count: the indexes from 0 to the one before horse become 1, while
        // horse and what follows it are not touched here.
        Array.Fill(GameData.ABILITIES_DATA, 1, 0, (int)AbilityId.horse);
        GameData.GRADUATION_COMPLETE = [1, 1];
        GameData.OWNED_COSTUME[(int)costume.Toga] = 1;
        GameData.MINIGAME_SHOOTER_POINT = 1000;
        // For the wife, if the player marries
        Array.Fill(GameData.WIFE_SKILL, 3);
        // The number of brides is read from the array, but the six outfits are fixed, so its
        // second dimension needs a length of at least 6.
        for (var bride = 0; bride < GameData.WIFE_COSTUMES.GetLength(0); bride++)
        for (var outfit = 0; outfit < 6; outfit++)
            GameData.WIFE_COSTUMES[bride, outfit] = 1;
    }

    /// <summary>Marks every scene before a wedding as seen, but none of the yearly events.</summary>
    private static void PlayStory()
    {
        foreach (var title in Enum.GetValues<cutsceneTitleEnum>())
            if (IsBeforeWedding(title, title.ToString())) GameData.Seen(title) = 1;
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        (GameData.petUnlocked, GameData.allowedIntoVillageHall, GameData.unlockedVillageBuildings) = (true, true, [1, 1, 3, 1, 1]);
        GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT = 36;
        Array.Fill(GameData.LUNAR_EVENT, 1);
        (GameData.BIGEVENT[(int)BigEventTypeName.EidFitr], GameData.BIGEVENT[(int)BigEventTypeName.EidAdha]) = (2024, 2023);
    }

    /// <summary>
    /// The first two arms compare enum values, so moving a member past pregnant or KakekSenDieEvent
    /// changes its answer. From pregnant up to KakekSenDieEvent, married excepted, the name
    /// decides: an ending in Intro passes, and so does a HeartEvent whose last character sorts no
    /// higher than '3', so HeartEvent3 counts and HeartEvent4 does not.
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
            // The table is indexed from 0, so a top level of 5, for example, would take the XP in
            // entry 4.
            resident.relationshipXp = GameData.m_requiredXP[GameData.maxNormalNPCLevel - 1];
            resident.firstMeetCutscenePlayed = resident.firstDateCompleted = DataLoader.isBachelorette(resident);
            HeardTalks.SkipIntroduction(resident.alias);
        }
        NPCDataLibrary.SetAllCitizenHasMeet();
        Array.Fill(GameData.unlistedExtraNPCQuests, 1, 0, (int)extraNPCQuests.dukunCincin);
    }

    private static void KeepPets()
    {
        // Runs before the lower training values are set: dog01 and cat02 are also in testPets, and
        // this loop could raise them again.
        foreach (var pet in testPets) NPCDataLibrary.ConformPetDataToMaxByType(pet);
        // One dog still has to be trained, and one cat has no home yet
        var (dog, stray) = (AnimalRepairs.Pet(petAlias.dog01), AnimalRepairs.Pet(petAlias.cat02));
        dog.training_FollowPlayerXP = dog.training_carryItemXP = dog.training_giveItemXP = 18;
        (stray.hasHome, stray.training_giveItemXP) = (false, 10);
        (GameData.GOAT_IDUL_ADHA, GameData.petHouses) = (true, [1, 2]);
        NPCDataLibrary.resetPetLocation();
        NPCDataLibrary.setPetLocation();
    }

    private static void Furnish()
    {
        (GameData.KOSAN, GameData.GET_FRIDGE_ACCESS, GameData.REFRIGATOR_UNIT) = (3, true, GameData.REFRIGATOR_SLOT_LIST.Length - 1);
        (GameData.GARAGE_COMPLETE, GameData.currentGasolineValue) = (true, [0, 70, 100, 100]);
        (GameData.PARENT_HOUSE_COMPLETE[0], GameData.CHICKEN_HOUSE_COMPLETE, GameData.CHICKEN_AMMOUNT) = (true, true, 5);
        Array.Fill(GameData.CHICKEN_LAST_REWARDS_DAY, 4);
        Array.Fill(GameData.CHICKEN_LAST_REWARDS_WEEK, 12);
        GameData.CRAFTING_PLACE = [1, 1, 1];
    }

    /// <summary>Puts fifty of each food and gift into the cupboard, except ingredients of recipes.</summary>
    private static void FillStores()
    {
        GameData.BACKPACK_SLOT = GameData.MAX_BACKPACK_SLOT;
        itemLibrary.arrangeBackpack();
        // The level filter covers workbench and smelter recipes only; cooking recipes are joined
        // after it and all count. An ingredient used solely by a workbench recipe of level 1 is
        // therefore not held back.
        var recipes = itemData.craftingRecipesWorkbench.Concat(itemData.craftingRecipesSmelter)
            .Where(recipe => recipe.recipeRequiredLevel >= 2).Concat(itemData.cookingRecipes);
        var ingredients = recipes.SelectMany(recipe => recipe.recipeIngredients).ToHashSet();
        // `or` joins the two types inside the pattern before && applies, so the ingredient test
        // holds for food and gifts alike.
        foreach (var item in itemLibrary.instance.ReferenceItemList)
            if (item.type is itemTypeEnum.consumable or itemTypeEnum.gift && !ingredients.Contains(item.libraryIndex))
                (GameData.INVENTORY_ITEM[item.libraryIndex], GameData.INVENTORY_ITEM_EXPIRED[item.libraryIndex]) = (50, item.expiredDay);
        GameData.HAS_CONFORM_EXPIRED_FOOD = true;
        // Assigns the counts after the loop, so they win even where an item has just been given
        // fifty.
        foreach (var (item, count) in testValuables) GameData.INVENTORY_ITEM[(int)item] = count;
    }
}
