namespace CoreGame;

/// <summary>The rods, in the order of GameData.fishingRodData.</summary>
public enum Rod { Bamboo, Light, Treasure, Net }

/// <summary>The rod in the player's hand, and what a catch costs.</summary>
public static class Rods
{
    private const int EnergyPerCatch = 5;

    public static Rod InHand => (Rod)GameData.currentFishrod;

    /// <summary>Takes the energy for one catch. It is the same for a fish, for rubbish and for a fish that gets away.</summary>
    public static void Tire() => GameData.energy = Math.Max(0, GameData.energy - EnergyPerCatch);

    /// <summary>Wears the rod after a catch. When a bought rod is used up, the player has the bamboo rod again.</summary>
    public static void Wear()
    {
        if (InHand == Rod.Bamboo) return;
        ref var uses = ref GameData.fishingRodData[GameData.currentFishrod];
        if (uses > 0) uses--;
        if (uses < 1) GameData.currentFishrod = (int)Rod.Bamboo;
    }
}
