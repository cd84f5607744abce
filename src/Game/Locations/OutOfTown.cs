namespace CoreGame.Locations;

/// <summary>A place beyond the town. Each script uses what its place has:
/// a place to park, a fuel cart, room for a stroller, a reindeer.</summary>
public abstract class OutOfTown : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    protected abstract void daytimeScript();

    /// <summary>Shows the car in which the player has come, which is also his way back.</summary>
    protected void ParkCar()
    {
        foreach (var car in Car.All) Show($"carProfile.{car.Profile}", car == Car.Current);
    }

    /// <summary>Shows the fuel cart once the player has a garage.</summary>
    protected void checkGerobak() => Show("gerobakBensin", GameData.OwnsHouse && GameData.GARAGE_COMPLETE);

    protected void SummonStroller()
    {
        if (GameData.MARRIED >= 1 && GameData.ChildIsAlong && Stroller.IsNeeded)
            Stroller.Put(Scene, File.Points["childSpawnPoint"], isAsleep: GameData.daypart == dayPart.midnight);
    }

    /// <summary>At Christmas the reindeer comes to a player who wears the Santa costume, half of the time.</summary>
    protected void LureReindeer()
    {
        if (timeTool.isOnXMas() && GameData.CURRENT_COSTUME == (int)costume.Santa
            && PetSystem.Pet(petAlias.rusa02) is { hasHome: false } && App.Random.Next(2) == 0)
            NPCPlacer.instantiatePet(new(petAlias.rusa02, File.Points["rusa02"], NPCPlacer.EitherSide));
    }
}
