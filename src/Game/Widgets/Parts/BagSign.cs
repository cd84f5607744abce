/*
 * Polls the count of things and places in the bag at each update and rewrites the label, such as
 * "12/30", only when the pair differs from the last one shown.
 */
namespace CoreGame;

/// <summary>How full the bag is.</summary>
public sealed class BagSign : Row
{
    private readonly Label label;
    private (int Things, int Places) shown;

    public BagSign() : base(8)
    {
        Name = "bag";
        Add(new Image(Icons.Get("bag")) { Size = new(52) });
        label = Add(new Label("", Style.Name));
    }

    protected override void Update()
    {
        var now = (Things: itemLibrary.countBackpackItem(), Places: GameData.BACKPACK_SLOT);
        if (now != shown) (shown, label.Text) = (now, $"{now.Things}/{now.Places}");
        base.Update();
    }
}
