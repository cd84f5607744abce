/*
 * Puts a garden place into the scene: a sprite for the pot or bed, a PlantFigure for the plant and
 * a glitter for ripeness. Created makes these three, and Start fills them through Redraw, so
 * Redraw must not run before Created. Interacting opens the gardening popup for this number.
 */
namespace CoreGame;

/// <summary>A place for a pot, or a bed of earth.</summary>
public sealed class gardenSlotObject(SceneThing thing) : interactiveObject(thing), INumberedThing
{
    private const float Reach = 1.2f;
    private Sprite potObject = null!;
    private PlantFigure plantObject = null!;
    private Glitter ripeness = null!;
    private string plantName = "";

    public int Number { get; } = SceneThing.Count(thing.Index);
    public bool isLandPatch { get; } = thing.Place == "land";

    /// <summary>
    /// The plant's name comes from the last Redraw. It is empty when nothing is planted, and then
    /// the caption says what can be done here.
    /// </summary>
    public override string Caption => plantName.Length > 0 ? plantName
        : Plot.Seen(Number, isLandPatch).State == PlotState.UnbuiltPatch ? TextDisplayHelper.DisplayUIText(UITextDisplay.BUILD)
        : TextLibrary.showText("tX_plantHere");
    private float Size => isLandPatch ? 1.25f : 1.5f;
    protected override Rect Shape => new Rect(-0.8f, -0.35f, 0.8f, 1.5f).Move(Position);
    /// <summary>The player stands at the side, so that he does not hide the plant.</summary>
    protected override Vector2 StandsAt => new(-0.9f, -0.35f);

    public override void Created()
    {
        base.Created();
        // Only a small area at the foot blocks the way, much less than Shape.
        Scene.Paths?.Block(new Rect(-0.35f, -0.1f, 0.35f, 0.2f).Move(Position));
        potObject = Entity.Add(new Sprite(null) { Scale = isLandPatch ? 1.02f : Size });
        plantObject = Entity.Add(new PlantFigure(Size));
        ripeness = Entity.Add(new Glitter());
    }

    public override void Start()
    {
        base.Start();
        Redraw();
    }

    public override bool testInteraction() =>
        _gamebase.playerObject is { } player && Vector2.Distance(player.WorldPosition, Position) <= Reach;

    public override void interactWithBuilding() =>
        _gamebase.InstantiatePopup(popupName.gardeningSlot, new gardenSlotPacket(Number, isLandPatch));

    /// <summary>
    /// Look, thirst, name and ripeness are copied here and not read again while painting, so this
    /// has to run after every change to the plot.
    /// </summary>
    public void Redraw()
    {
        var plot = Plot.Seen(Number, isLandPatch);
        var look = PlotLook.Of(plot.Slot);
        // What lies flat is painted behind people, because they can step on it
        (potObject.Picture, potObject.Lift) = (look.Pot, isLandPatch || plot.State == PlotState.NoPot ? -0.7f : 0);
        (plantObject.Look, plantObject.IsThirsty, plantName) = (look, plot.IsThirsty, plot.PlantName);
        (ripeness.Enabled, ripeness.Height) = (plot.State == PlotState.Ripe, Math.Max(0, look.Height * Size - 1));
    }
}
