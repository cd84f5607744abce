namespace CoreGame;

/// <summary>A toy for the child's room. It needs a plan, is built, and can then be chosen as the game of the next day.</summary>
public sealed record Toy(int Number, string Quest, string Clue, string ClueWhileAsked, string Missing, string HisGame, string HerGame)
{
    private const int Planned = 1, Built = 2, OldEnough = 100;

    public static readonly Toy Treasure = new(0, "ChildAbilityToy_TreasureChest", "tX_TreasureToyClue",
        "tX_TreasureToyClue2", "tX_TreasureToyInfoIncomplete", "tX_TreasureToyInfoMale", "tX_TreasureToyInfoFemale");
    public static readonly Toy Fishing = new(1, "ChildAbilityToy_Fishing", "tX_fishingToyClue",
        "tX_fishingToyClue2", "tX_FishingToyInfoIncomplete", "tX_FishingToyInfoMale", "tX_FishingToyInfoFemale");
    public static readonly Toy Gardening = new(2, "ChildAbilityToy_Gardening", "tX_gardeningToyClue",
        "tX_gardeningToyClue2", "tX_GardeningToyInfoIncomplete", "tX_GardeningToyInfoMale", "tX_GardeningToyInfoFemale");

    public bool HasPlan => GameData.CHILD_ABILITY[Number] >= Planned;
    public bool IsChosen => GameData.TOMORROW_CHILD_ABILITY[Number] > 0;
    private static bool IsGirl => GameData.BABY_GENDER == 0;

    /// <summary>How to get the plan, and what the toy would be good for.</summary>
    public string Hint => $"{Say(NextStep)}\n\n{Say(Missing)}";

    /// <summary>What the child does with it, and whether that is the game of today or tomorrow.</summary>
    public string About => Say(IsGirl ? HerGame : HisGame)
        + Say(!IsChosen ? "tX_EnableAbility" : GameData.TODAY_CHILD_ABILITY[Number] >= 1 ? "tX_AbilityActiveNow" : "tX_AbilityActive");

    private string NextStep =>
        GameData.CHILD_GROWTHLEVEL < OldEnough ? (IsGirl ? "tX_TreasureToyAgeRequirementFemale" : "tX_TreasureToyAgeRequirementMale")
        : QuestManager.takenAbilityToyQuest.Exists(quest => quest.id == Quest) ? ClueWhileAsked
        : Clue;

    public Construction MadeOf(Materials materials) =>
        new(materials, () => GameData.CHILD_ABILITY[Number] >= Built, () => GameData.CHILD_ABILITY[Number] = Built) { Toy = this };

    /// <summary>Chooses this toy for tomorrow instead of any other, since there is one game a day.</summary>
    public void Choose()
    {
        Array.Clear(GameData.TOMORROW_CHILD_ABILITY);
        GameData.TOMORROW_CHILD_ABILITY[Number] = 1;
    }

    private static string Say(string text) => TextLibrary.showText(text, GameData.BABY_NAME);
}
