namespace CoreGame;

/// <summary>What an action costs of the day and of the player's energy. He may begin with less energy than that; when he has none
/// left, he is sent to bed.</summary>
public readonly record struct WorkCost(int Minutes, int Energy)
{
    /// <summary>The cost with these clothes and this tool. Working clothes save a quarter of the energy. A better tool saves a
    /// quarter of the time, the best one half of both.</summary>
    public WorkCost With(costume clothes, int tool)
    {
        var energy = GameData.CURRENT_COSTUME == (int)clothes ? Energy * 3 / 4 : Energy;
        return tool switch
        {
            1 => new(Share(Minutes, 0.75f), energy),
            2 => new(Share(Minutes, 0.5f), Share(energy, 0.5f)),
            _ => new(Minutes, energy),
        };
    }

    public string MinutesText => $"+{Minutes} {TextLibrary.showText("tX_minute")}";
    public string EnergyText => $"{TextLibrary.showText("tX_energy")} -{Energy}";

    public void Spend()
    {
        GameData.currentTime += Minutes;
        GameData.energy -= Energy;
    }

    private static int Share(int whole, float share) => (int)MathF.Round(whole * share);
}
