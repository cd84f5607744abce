/*
 * Applies an item to the player himself, with ConsumeItem choosing the effect from the item's
 * library index. Training tools only open the training popup, presents of money pay out at once,
 * and other consumables must pass checkFoodAllowedToEat before Eat raises energy and skills. Paths
 * that use the item up reach the removal at the end of ConsumeItem; the others return before it,
 * so the item stays in the bag.
 */
namespace CoreGame;

/// What the player uses himself: food, presents of money, things to train with.
public sealed partial class gameBase
{
    private const float BetweenGains = 0.25f;

    /// Whether the player can do anything with the item himself.
    public static bool IsForPlayer(InventoryItemBase item) =>
        item.type == itemTypeEnum.consumable || (ItemEnum)item.libraryIndex is ItemEnum.gymTool1 or ItemEnum.gymTool2 or ItemEnum.Angpao;

    /// Uses the item at a place of the bag.
    public void ConsumeItem(InventoryItemBase item, int backpackIndex)
    {
        switch ((ItemEnum)item.libraryIndex)
        {
            case ItemEnum.gymTool1 or ItemEnum.gymTool2:
                Train();
                return;
            case ItemEnum.Angpao:
                GameData.money += GameData.AnpaoSelfEarn;
                soundLibrary.playSound(soundEnum.money);
                effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_money")} +{GameData.AnpaoSelfEarn}");
                break;
            default:
                if (item.type != itemTypeEnum.consumable || !checkFoodAllowedToEat(item)) return;
                Eat(item);
                break;
        }
        // Clears the place only if it still holds this item, so an outdated index cannot remove
        // something else.
        if (itemLibrary.getBackpackItem(backpackIndex) == item) DataLoader.removeBackpackItemFromIndex(backpackIndex);
    }

    /// In Ramadan kolak is for guests, unless the player sells it.
    private bool checkFoodAllowedToEat(InventoryItemBase item)
    {
        // A refusal needs all three: the item is kolak, the business flag is off and IsFast is
        // true.
        if (item.libraryIndex != (int)ItemEnum.Kolak || GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS || !timeTool.IsFast())
            return true;
        startConversation(TextLibrary.showText("tX_CandiedFruitNotToEat"));
        return false;
    }

    private static void Eat(InventoryItemBase food)
    {
        soundLibrary.playSound(soundEnum.eatDrink);
        GameData.energy = Math.Min(GameData.energy + food.energyGain, GameData.maxEnergy);
        effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_energy")} +{food.energyGain}");
        // Counts the labels shown so far to space them out: food with strength and luck passes 0
        // and 0.25, and ReviewExperience then gets 0.5.
        var gains = 0;
        Gain(ref GameData.BODY_PHYSIC_XP, food.strengthPoint, "tX_strength");
        Gain(ref GameData.INTELLIGENCE_XP, food.intelligencePoint, "tX_intelligence");
        Gain(ref GameData.LUCK_XP, food.luckPoint, "tX_luck");
        Gain(ref GameData.COMMUNICATION_SKILL_XP, food.communicationPoint, "tX_comm");
        DataLoader.ReviewExperience(gains * BetweenGains);

        void Gain(ref int xp, int points, string text)
        {
            // The ceiling is one above the last requirement. If that is 100, a player at 95 who
            // gains 5 gets a label, but one who gains 6 lands on 101 and gets none.
            var most = GameData.xpRequired[GameData.MAX_STAT_LEVEL - 1] + 1;
            if (xp >= most) return;
            xp += points;
            if (points > 0 && xp < most)
                effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText(text)} +{points}", gains++ * BetweenGains);
        }
    }

    private void Train() => OpenOrSay(popupName.training, new trainingPacket
    {
        skillGain = 1, timeNeeded = 120, energyNeeded = 30, thingsToAnnounce = [TextLibrary.showText("tX_strengthPlus") + "1"],
        sceneToMoveTo = GetSceneName(), playerPosition = playerObject?.WorldPosition ?? Vector2.Zero, playerDirection = Direction.front,
    });
}
