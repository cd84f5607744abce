namespace CoreGame;

/// <summary>A mound in which a pet may find something.</summary>
public sealed class petTreasureSpot : Component
{
    public bool isEnabled => Entity.Active;
    public int activePetTreasurePlaces_index { get; private set; } = -1;

    public void enableSpot(int index) => (activePetTreasurePlaces_index, Entity.Active) = (index, true);

    public void disableSpot() => Entity.Active = false;

    /// <summary>Digs up the mound. A hole stays until the player leaves, and nothing more lies here today.</summary>
    public void DigUp()
    {
        if (!isEnabled) return;
        if (activePetTreasurePlaces_index >= 0) GameData.activePetTreasurePlaces[activePetTreasurePlaces_index] = false;
        disableSpot();
        Scene.Add("hole").Dress(FormattableString.Invariant($"street/mound-dug {Position.X} {Position.Y} k=.9 flat"));
        Scatter.From(Scene, Position, "dirt2", "dirt3", "dirt4");
    }
}
