/*
 * Runs one animal of the yard, whose days are counted under currSpawnIndex in its Livestock. Frame
 * shows or hides the product and the marker by RewardReady, then stops the walker or lets the
 * animal pass the time. Answer gives the reward and restarts the count. Start makes the two things
 * that Frame uses, so it must come first.
 */
namespace CoreGame;

/// <summary>A hen or a cow in the yard.
/// It wanders and feeds; with an egg or a pail of milk it stays beside that until the player comes.</summary>
public sealed class animalFarmControl(Livestock stock, int currSpawnIndex, PetFigure figure, Walker walker) : TameAnimal(figure, walker)
{
    private const float rangePatrol = 1, maxDistance = 2, Pace = 0.8f;
    private Entity? product, notifIndicator;

    public override string Caption => RewardReady ? TextLibrary.showText(stock.Product.itemName) : stock.Name;
    public bool RewardReady => stock.IsReady(currSpawnIndex);

    public override void Start()
    {
        product = Scene.Add("product", new(Figure.Ahead * (0.35f + Figure.Height * 0.35f), -0.15f), parent: Entity);
        product.Add(new Sprite(Picture.Load($"art/life/{stock.Kind}-product.svg")) { Scale = Figure.Scale });
        notifIndicator = effectGenerator.addPetNotifIndicator(Entity);
        notifIndicator.Position = new(0, Figure.Height + 0.45f);
    }

    public override void Frame()
    {
        product!.Active = RewardReady;
        // The marker also goes while testInteraction holds, but the product stays in view.
        notifIndicator!.Active = RewardReady && !testInteraction();
        if (IsCalled || gameBase.instance is not { CanUseThings: true }) Walker.Stop();
        else if (IsBored) PassTheTime();
    }

    protected override void Answer()
    {
        soundLibrary.playSound(stock.Voice);
        Figure.Do(stock == Livestock.Chickens ? Trick.Hop : Trick.Wag);
        if (!RewardReady) return;
        // The count restarts before the popup opens; with Days above 0, RewardReady turns false at
        // once and a second Answer gives nothing.
        stock.BeginAnew(currSpawnIndex);
        gameBase.instance!.InstantiatePopup(popupName.generalReward, new RewardItem(stock.Product));
    }

    /// <summary>
    /// Outside midnight, an animal with a product only grazes; without one it grazes or strolls
    /// with equal chance. A stroll goes Home once the animal is 2 or more away from it, which keeps
    /// it from drifting off.
    /// </summary>
    private void PassTheTime()
    {
        if (GameData.daypart == dayPart.midnight) Figure.Do(Trick.Sleep);
        else if (RewardReady || App.Random.Next(2) == 0) Figure.Do(Trick.Graze, 1.5f + App.Random.NextSingle() * 2);
        else StrollTo(Vector2.Distance(Position, Home) >= maxDistance ? Home : Near(Position, rangePatrol), Pace);
        Rest(1, 3);
    }
}
