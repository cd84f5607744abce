/*
 * Holds the progress that passes from one game to the next, as plain fields without logic. Tables
 * are sized from `GameData`, so their indexes match the state they stand for, and a field that
 * nobody fills keeps an empty or zero value, apart from `GAME_END` and the first costume.
 */
namespace CoreGame;

/// <summary>What a finished game hands to the next one.</summary>
public sealed class newgamePacket : IHandOver
{
    public string? SAVE_TITLE;
    public string? PLAYER_NAME;
    public int MONEY;
    public int COUPON;

    public int COMMUNICATION_SKILL;
    public int COMMUNICATION_SKILL_XP;
    public int BODY_PHYSIC;
    public int BODY_PHYSIC_XP;
    public int INTELLIGENCE;
    public int INTELLIGENCE_XP;
    public int LUCK;
    public int LUCK_XP;

    public bool GAME_END = true;
    public int[] CGDATA = new int[GameData.CGDATA_length];
    /// <summary>
    /// The first costume is owned from the start: with a length of 4 this gives [1, 0, 0, 0]. The
    /// length must be at least 1.
    /// </summary>
    public int[] OWNED_COSTUME = [1, .. new int[GameData.COSTUMES_LENGTH - 1]];

    public BagSlot[] Backpack = BagSlot.Make(GameData.MAX_BACKPACK_SLOT, GameData.MAX_BACKPACK_SLOT);
    public BagSlot[] PetBackpack = BagSlot.Make(GameData.MAX_BACKPACK_SLOT, GameData.MAX_BACKPACK_SLOT);
    public int[] INVENTORY_ITEM = new int[GameData.ITEM_LENGTH];
    public int[] INVENTORY_ITEM_EXPIRED = new int[GameData.ITEM_LENGTH];
    public int REFRIGATOR_UNIT;
    public int[] REFRIGATOR_ITEM = new int[GameData.ITEM_LENGTH];
    public int[] REFRIGATOR_ITEM_EXPIRED = new int[GameData.ITEM_LENGTH];
    public bool GET_FRIDGE_ACCESS;
    public int[] REFRIGATOR_ITEM_WARUNG = new int[GameData.ITEM_LENGTH];
    public int[] REFRIGATOR_ITEM_WARUNG_EXPIRED = new int[GameData.ITEM_LENGTH];

    /// <summary>
    /// Takes its length from the live `BIGEVENT` array when the packet is created.
    /// </summary>
    public int[] BIGEVENT = new int[GameData.BIGEVENT.Length];
    public bool GOAT_IDUL_ADHA;
    public petAlias[] Goats = [];
    public bool REINDEER_UNLOCKED;
    public petDataToSave? REINDEER;
}
