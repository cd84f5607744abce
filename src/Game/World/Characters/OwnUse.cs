namespace CoreGame;

/// <summary>Uses an item on the player himself: food, presents of money, things to train with.</summary>
internal sealed class OwnUse(gameBase stage, InventoryItemBase item)
{
    private const float BetweenGains = 0.25f;

    public static bool IsPossible(InventoryItemBase item) =>
        item.type == itemTypeEnum.consumable || (ItemEnum)item.libraryIndex is ItemEnum.gymTool1 or ItemEnum.gymTool2 or ItemEnum.Angpao;

    /// <summary>Returns true when the item is used up.</summary>
    public bool Try()
    {
        switch ((ItemEnum)item.libraryIndex)
        {
            // Training takes two hours, so it is not possible at a feast
            case ItemEnum.gymTool1 or ItemEnum.gymTool2 when stage.ShowsHud:
                Train();
                return false;
            case ItemEnum.Angpao:
                GameData.Earn(GameData.AnpaoSelfEarn);
                soundLibrary.playSound(soundEnum.money);
                effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_money")} +{Written.Number(GameData.AnpaoSelfEarn)}");
                return true;
            case var _ when item.type != itemTypeEnum.consumable:
                soundLibrary.playSound(soundEnum.itemDrop);
                effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_itemCannotBeUsed"));
                return false;
            default:
                if (!checkFoodAllowedToEat()) return false;
                Eat();
                return true;
        }
    }

    private bool checkFoodAllowedToEat()
    {
        if (WhyNotToEat is not { } reason) return true;
        stage.startConversation(TextLibrary.showText(reason));
        return false;
    }

    /// <summary>The key of the reason why the player does not eat this now; null when he may.
    /// In Ramadan kolak is for guests, unless the player sells it, and takjil for sunset.</summary>
    private string? WhyNotToEat => (ItemEnum)item.libraryIndex switch
    {
        ItemEnum.Kolak when !GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS && timeTool.IsFast() => "tX_CandiedFruitNotToEat",
        _ when stage.tutorialIsRunning => null,
        _ when stage.GetSceneName() == nameof(sceneName.inside_masjid) =>
            timeTool.IsFastingHour ? "tX_noEatingInMosque_fast" : "tX_noEatingInMosque",
        ItemEnum.takjil when timeTool.IsFastingHour => "tX_takjilNotToEat",
        _ => DoesHimGood ? null : "tX_notHungry",
    };

    /// <summary>True when the player can still gain energy or experience from the food.</summary>
    private bool DoesHimGood => GameData.energy < GameData.maxEnergy
        || (item.strengthPoint > 0 && CanGrow(GameData.BODY_PHYSIC_XP))
        || (item.intelligencePoint > 0 && CanGrow(GameData.INTELLIGENCE_XP))
        || (item.luckPoint > 0 && CanGrow(GameData.LUCK_XP))
        || (item.communicationPoint > 0 && CanGrow(GameData.COMMUNICATION_SKILL_XP));

    private static int MostExperience => GameData.xpRequired[GameData.MAX_STAT_LEVEL - 1] + 1;
    private static bool CanGrow(int xp) => xp < MostExperience;

    private void Eat()
    {
        soundLibrary.playSound(soundEnum.eatDrink);
        GameData.energy = Math.Min(GameData.energy + item.energyGain, GameData.maxEnergy);
        effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_energy")} +{item.energyGain}");
        var gains = 0;
        Gain(ref GameData.BODY_PHYSIC_XP, item.strengthPoint, "tX_strength");
        Gain(ref GameData.INTELLIGENCE_XP, item.intelligencePoint, "tX_intelligence");
        Gain(ref GameData.LUCK_XP, item.luckPoint, "tX_luck");
        Gain(ref GameData.COMMUNICATION_SKILL_XP, item.communicationPoint, "tX_comm");
        DataLoader.ReviewExperience(gains * BetweenGains);

        void Gain(ref int xp, int points, string text)
        {
            if (!CanGrow(xp)) return;
            xp += points;
            if (points > 0 && CanGrow(xp))
                effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText(text)} +{points}", gains++ * BetweenGains);
        }
    }

    private void Train() => stage.InstantiatePopup(popupName.training, new trainingPacket
    {
        skillGain = 1, timeNeeded = 120, energyNeeded = 30, thingsToAnnounce = [TextLibrary.showText("tX_strengthPlus") + "1"],
        sceneToMoveTo = stage.GetSceneName(), playerPosition = stage.PlayerPlace,
        playerDirection = Direction.front,
    });
}
