namespace CoreGame;

/// <summary>In the order of GameData.fishingRodData.</summary>
public enum Rod { Bamboo, Light, Treasure, Net }

/// <summary>The rod in the player's hand, and what a cast takes.</summary>
public static class Rods
{
    private const int EnergyPerCatch = 5;

    public static Rod InHand => (Rod)GameData.currentFishrod;

    /// <summary>Fish, rubbish and a fish that gets away tire alike.</summary>
    public static void Tire() => GameData.energy = Math.Max(0, GameData.energy - EnergyPerCatch);

    /// <summary>A bought rod lasts for so many catches; then the bamboo comes out again.</summary>
    public static void Wear()
    {
        if (InHand == Rod.Bamboo) return;
        ref var uses = ref GameData.fishingRodData[GameData.currentFishrod];
        if (uses > 0) uses--;
        if (uses < 1) GameData.currentFishrod = (int)Rod.Bamboo;
    }
}
