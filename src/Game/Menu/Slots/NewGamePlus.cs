namespace CoreGame;

/// <summary>What a finished game hands to a new one: the player's skills and things, but of his clothes only two.</summary>
public static class NewGamePlus
{
    public static newgamePacket From(int slot, bool isLocal)
    {
        string KeyOf(string key) => key + saveHelper.getPrefixName(slot);
        int Number(string key) => saveHelper.getIntKey(KeyOf(key), 0, isLocal);
        int[] List(string key, int[] otherwise) => saveHelper.getIntArrayKey(KeyOf(key), otherwise, isLocal);
        int[] Stock(string key) => List(key, new int[GameData.ITEM_LENGTH]);
        BagSlot[] Bag(string items, string days, BagSlot[] empty) => BagSlot.WithDays(
            BagSlot.WithItems(empty, List(items, [.. empty.Select(place => place.Item)])), List(days, new int[empty.Length]));

        var packet = new newgamePacket
        {
            PLAYER_NAME = saveHelper.getStringKey(KeyOf("PLAYER_NAME"), isLocal),
            // The bank closes his account and pays him out
            MONEY = (int)Math.Min((long)Number("MONEY") + Number("BANK_MONEY_SAVING"), GameData.MONEY_LIMIT), COUPON = Number("COUPON"),
            COMMUNICATION_SKILL = Number("COMMUNICATION_SKILL"), COMMUNICATION_SKILL_XP = Number("COMMUNICATION_SKILL_XP"),
            BODY_PHYSIC = Number("BODY_PHYSIC"), BODY_PHYSIC_XP = Number("BODY_PHYSIC_XP"),
            INTELLIGENCE = Number("INTELLIGENCE"), INTELLIGENCE_XP = Number("INTELLIGENCE_XP"),
            LUCK = Number("LUCK"), LUCK_XP = Number("LUCK_XP"),
            INVENTORY_ITEM = Stock("INVENTORY_ITEM"), INVENTORY_ITEM_EXPIRED = Stock("INVENTORY_ITEM_EXPIRED"),
            REFRIGATOR_ITEM = Stock("REFRIGATOR_ITEM"), REFRIGATOR_ITEM_EXPIRED = Stock("REFRIGATOR_ITEM_EXPIRED"),
            REFRIGATOR_ITEM_WARUNG = Stock("REFRIGATOR_ITEM_WARUNG"),
            REFRIGATOR_ITEM_WARUNG_EXPIRED = Stock("REFRIGATOR_ITEM_WARUNG_EXPIRED"),
            BIGEVENT = List("BIGEVENT", GameData.BIGEVENT),
            GOAT_IDUL_ADHA = saveHelper.getBoolKey(KeyOf("GOAT_IDUL_ADHA"), false, isLocal),
            REINDEER_UNLOCKED = saveHelper.getBoolKey(KeyOf("REINDEER_UNLOCKED"), GameData.REINDEER_UNLOCKED, isLocal),
            CGDATA = SeenPictures(),
        };
        packet.Backpack = Bag("BACKPACK_ITEM", "BACKPACK_ITEM_EXPIRED", packet.Backpack);
        packet.PetBackpack = Bag("PET_BACKPACK_ITEM", "PETBAG_ITEM_EXPIRED", packet.PetBackpack);
        foreach (var (item, count) in Stock("REFRIGATOR_ITEM_LOCKED").Index()) packet.REFRIGATOR_ITEM[item] += count;
        var owned = List("OWNED_COSTUME", GameData.OWNED_COSTUME);
        foreach (var kept in (costume[])[costume.KokoUngu, costume.BajuLunar]) packet.OWNED_COSTUME[(int)kept] = owned[(int)kept];
        var pets = saveHelper.GetClassArray<petDataToSave>(saveHelper.getStringKey(KeyOf("PETDATALIST"), isLocal));
        // The saved game has the same marks for a goat that was bought and for the one from the orphans, so look at the goats themselves
        packet.Goats = Array.FindAll([petAlias.kambing01, petAlias.kambing02], goat => Find(pets, goat) is { hasHome: true });
        packet.REINDEER = Find(pets, petAlias.rusa02);
        packet.REINDEER_UNLOCKED |= packet.REINDEER is { hasHome: true };
        return packet;
    }

    /// <summary>The pictures that the player has seen in any saved game, local or online.</summary>
    private static int[] SeenPictures()
    {
        int[] Seen(bool isLocal) => saveHelper.getIntArrayKey("CGDATA", new int[GameData.CGDATA_length], isLocal);
        return [.. Seen(true).Zip(Seen(false), Math.Max)];
    }

    private static petDataToSave? Find(List<petDataToSave> pets, petAlias alias) =>
        pets.ElementAtOrDefault(Array.FindIndex(NPCDataLibrary.petDataList, pet => pet.alias == alias));
}
