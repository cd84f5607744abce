namespace CoreGame;

/// <summary>A station whose drawing shows how far it has been built.</summary>
public abstract class BuiltStation(SceneThing thing, popupName popup, string caption, object packet)
    : Station(thing, popup, caption, packet), INumberedThing
{
    private const float Size = 1.1f;

    public int Number { get; } = SceneThing.Count(thing.Index);
    protected abstract string Piece { get; }

    /// <summary>Sets the drawing first, because the zone for clicks is as large as the drawing.</summary>
    public override void Created()
    {
        Redraw();
        base.Created();
    }

    public void Redraw() => Entity.Dress(FormattableString.Invariant($"{Piece} {Position.X} {Position.Y} k={Size}"));
}

/// <summary>The workbench, the smelter and the seedbed.</summary>
public sealed class craftingObject(SceneThing thing)
    : BuiltStation(thing, popupName.craftingMenu, "CRAFT", new craftingObjectPacket(SceneThing.Count(thing.Index)))
{
    private CraftingPlace Place => CraftingPlace.Stations[Number];

    public override string Caption => Place.ShownName;
    protected override string Piece => Place.PieceAt(GameData.CRAFTING_PLACE[Number]);
}

/// <summary>Where small and big pets live.</summary>
public sealed class petHouseObject(SceneThing thing)
    : BuiltStation(thing, popupName.petHouse, "BUILD", new petHousePacket(SceneThing.Count(thing.Index)))
{
    private static readonly string[][] pieces =
    [
        ["yard/build-place", "yard/pet-house-small"],
        ["yard/build-place", "yard/pet-house-big-1", "yard/pet-house-big-2"],
    ];

    public override string Caption =>
        GameData.petHouses[Number] > 0 ? TextLibrary.showText($"tX_petHouseName_{(petType)Number}") : base.Caption;
    protected override string Piece => pieces[Number][GameData.petHouses[Number]];
}
