namespace CoreGame;

/// <summary>Hands values of a finished game over to the next one.</summary>
internal static class Inheritance
{
    /// <summary>The player keeps his name, money, skills and things; the town forgets him.</summary>
    public static void TakeOver(newgamePacket finished)
    {
        GameData.playerName = finished.PLAYER_NAME ?? GameData.playerName;
        (GameData.money, GameData.coupon) = (finished.MONEY, finished.COUPON);
        (GameData.COMMUNICATION_SKILL, GameData.COMMUNICATION_SKILL_XP) = (finished.COMMUNICATION_SKILL, finished.COMMUNICATION_SKILL_XP);
        (GameData.BODY_PHYSIC, GameData.BODY_PHYSIC_XP) = (finished.BODY_PHYSIC, finished.BODY_PHYSIC_XP);
        (GameData.INTELLIGENCE, GameData.INTELLIGENCE_XP) = (finished.INTELLIGENCE, finished.INTELLIGENCE_XP);
        (GameData.LUCK, GameData.LUCK_XP) = (finished.LUCK, finished.LUCK_XP);
        (GameData.GAME_END, GameData.CGDATA) = (true, [.. GameData.CGDATA.Zip(finished.CGDATA, Math.Max)]);
        (GameData.OWNED_COSTUME, GameData.BIGEVENT) = (finished.OWNED_COSTUME, finished.BIGEVENT);
        TakeOverFood(finished);
        TakeOverThings(finished);
        TakeOverPets(finished);
    }

    /// <summary>The first fridge is small. Food that does not fit is locked until the player has a bigger one.</summary>
    private static void TakeOverFood(newgamePacket finished)
    {
        (GameData.REFRIGATOR_ITEM_WARUNG, GameData.REFRIGATOR_ITEM_WARUNG_EXPIRED) =
            (finished.REFRIGATOR_ITEM_WARUNG, finished.REFRIGATOR_ITEM_WARUNG_EXPIRED);
        (GameData.REFRIGATOR_ITEM_LOCKED, GameData.REFRIGATOR_ITEM_EXPIRED) = (finished.REFRIGATOR_ITEM, finished.REFRIGATOR_ITEM_EXPIRED);
        var food = Enumerable.Range(0, GameData.ITEM_LENGTH).Where(item => GameData.REFRIGATOR_ITEM_LOCKED[item] > 0);
        foreach (var item in food.Take(GameData.MAX_REFRIGATOR_SLOT).ToArray())
            (GameData.REFRIGATOR_ITEM[item], GameData.REFRIGATOR_ITEM_LOCKED[item]) = (GameData.REFRIGATOR_ITEM_LOCKED[item], 0);
    }

    /// <summary>Puts everything from both bags into the cupboard, and removes things that belong to the old story.</summary>
    private static void TakeOverThings(newgamePacket finished)
    {
        (GameData.INVENTORY_ITEM, GameData.INVENTORY_ITEM_EXPIRED) = (finished.INVENTORY_ITEM, finished.INVENTORY_ITEM_EXPIRED);
        foreach (var place in finished.Backpack.Concat(finished.PetBackpack))
            if (itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(place.Item) is { } item)
                ItemStore.Cupboard.Add(item, place.DaysLeft);
        foreach (var item in itemLibrary.instance.ReferenceItemList)
            if (item.type is not (itemTypeEnum.consumable or itemTypeEnum.gift or itemTypeEnum.trash))
                GameData.INVENTORY_ITEM[item.libraryIndex] = 0;
    }

    private static void TakeOverPets(newgamePacket finished)
    {
        GameData.GOAT_IDUL_ADHA = finished.GOAT_IDUL_ADHA;
        foreach (var goat in finished.Goats) NPCDataLibrary.ConformPetDataToMaxByType(goat);
        GameData.REINDEER_UNLOCKED = finished.REINDEER_UNLOCKED;
        if (!finished.REINDEER_UNLOCKED || finished.REINDEER is not { } known) return;
        if (NPCDataLibrary.getPet(nameof(petAlias.rusa02)) is not { } pet) return;
        pet.Become(known);
        // The player has to take it in again
        pet.hasHome = false;
    }
}
