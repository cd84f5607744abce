/*
 * Holds the state of two kinds of family quest, without logic: each adds its task and progress to
 * the day counters and status of FamilyQuest. Other code reads the fields, as QuestManager does: a
 * taken quest of type deliveryMan lets the motorbike driver show that he has a parcel.
 */
namespace CoreGame;

/// <summary>What the child wishes for while it grows.</summary>
public sealed class ChildGrowthQuest : FamilyQuest
{
    public ChildGrowthQuestType questType = ChildGrowthQuestType.None;
    public bool givingFoodDone;
    public sceneName deliveryLocation = sceneName.none;
    public Vector2 deliveryCoordinate;
    public bool deliveryDone;
    public shopLocation itemToShopLocation = shopLocation.None;
    public int itemToShop = -1;
    public bool itemShopDone;
    public int itemToGet = -1;
    public bool itemToGetDone;
    public bool roomDone;
}

/// <summary>What the child needs for school. Times are minutes.</summary>
public sealed class ChildSchoolQuest : FamilyQuest
{
    public ChildSchoolQuestType questType = ChildSchoolQuestType.None;
    public cookingItems FoodToGet;
    public int foodTimeTaken;
    public int foodTimeMax = 60;
    public stationaryItems ItemToGet;
    public int deliveryTimeTaken;
    public int deliveryTimeMax = 60;
    public int workingTime = 120;
}
