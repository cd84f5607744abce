using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>What residents can ask the player to look for: only things that he can find in town with his present luck.</summary>
internal static class Findable
{
    public static ProbItem[] Things => Within(itemData.itemQuestProb, itemData.RubbishInTown, itemData.thingsOfBeginners);
    public static ProbItem[] Fish => Within(itemData.fishProbQuest, itemData.FishInTown, itemData.fishOfBeginners);
    public static ProbItem[] FishForToys => Within(itemData.fishProbQuestNoRare, itemData.FishInTown, itemData.fishOfBeginners);

    /// <summary>The wishes that the player is able to find. When there are none, he gets those for beginners.</summary>
    private static ProbItem[] Within(ProbItem[] wishes, ProbItem[][] places, ProbItem[] ofBeginners)
    {
        var found = places.SelectMany(place => itemLibrary.WithinReach(place, GameData.LUCK)).Select(row => row.objValue).ToHashSet();
        var possible = Array.FindAll(wishes, row => found.Contains(row.objValue));
        return possible.Length > 0 ? possible : ofBeginners;
    }
}
