namespace CoreGame.Locations;

public enum momFoodType { None = -1, MasakanMurah, MasakanMahal }

/// <summary>The parents' house, where the mother gives the player something to eat. The better her kitchen, the better the dish.</summary>
public sealed class parentHouse(momFoodType momGiveFood) : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    /// <summary>Gives the player a dish when a talk with his mother ends, once a day.</summary>
    private void motherGiveFood()
    {
        if (GameData.motherHasGivingFoodToday) return;
        GameData.motherHasGivingFoodToday = true;
        ItemEnum[] dishes = momGiveFood switch
        {
            momFoodType.MasakanMurah => itemData.masakanIbu_rumahOrtuLvl2,
            momFoodType.MasakanMahal => itemData.masakanIbu_rumahOrtuLvl3,
            _ => [ItemEnum.Telur],
        };
        var dish = itemLibrary.Get(dishes[App.Random.Next(dishes.Length)]);
        _gamebase.InstantiatePopup(popupName.generalReward, new RewardItem(dish));
    }

    private void daytimeScript() => Scene.Find("/characters/Ibu")?.Get<NPCInteraction>()?.passedData = (Action)motherGiveFood;
}
