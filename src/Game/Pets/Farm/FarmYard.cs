namespace CoreGame;

/// <summary>The part of the parents' yard where one kind of animal lives: its house or the place for it, and the animals.</summary>
public sealed class FarmYard(Livestock stock) : Component
{
    private const float SpawnRange = 2;

    public override void Start()
    {
        Scene.Find($"/groups/{stock.Kind}buildPoint")!.Active = !stock.HasHouse && stock.MayBeHoused;
        Scene.Find($"/groups/{stock.Kind}OnBuild")!.Active = stock.HasHouse;
        Scene.Find($"/groups/{stock.Kind}OnNotBuild")!.Active = !stock.HasHouse;
        var middle = Scene.First<SceneLayout>()!.File.Points[$"{stock.Kind}SpawnLocation"];
        var count = Math.Min(stock.Count, stock.Most);
        for (var i = 0; i < count; i++)
        {
            // Each has a strip of its own, so that none hides behind another
            var place = TameAnimal.Near(middle + new Vector2(SpawnRange * (2f * i + 1 - count) / stock.Most, i % 2 * 1.4f - 0.5f), 0.3f);
            var animal = Scene.Add($"{stock.Kind}{i + 1}", Scene.Paths?.Nearest(place) ?? place, parent: Scene.Reach("/characters"));
            var figure = animal.Add(new PetFigure(stock.Kind, i % 2 == 0 ? Direction.left : Direction.right));
            // At their true size hens would hardly be seen in the grass
            if (stock == Livestock.Chickens) figure.Scale = 1.3f;
            animal.Add(new animalFarmControl(stock, i, figure, animal.Add(new Walker())));
        }
    }
}

/// <summary>The coop or the shed, where animals are bought.</summary>
public sealed class FarmHouse(SceneThing thing) : PopupCaller(thing)
{
    public override string Caption => Livestock.Of(Thing).HouseName;
}
