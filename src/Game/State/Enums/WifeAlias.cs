namespace CoreGame;

/// <summary>The women the player can court; tables kept for each of them are in this order.</summary>
public enum WifeAlias
{
    none = -1, Nabila, Isma, Sarah, Windy, Citra, Jessica, Tasya, Indah, Nissa, Asih, Milah, Imas, Julia,
}
