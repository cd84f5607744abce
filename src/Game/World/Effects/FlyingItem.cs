namespace CoreGame;

/// Something new flies in an arc into the bag on the screen's edge. It is only a picture: the thing is the player's already.
public sealed class FlyingItem : Image
{
    private const float Seconds = 0.55f, Between = 0.16f, Arc = 220;
    private const int AtMost = 8;

    private FlyingItem(InventoryItemBase item) : base(Icons.Item(item)) => (Name, Size, Visible) = ("flying item", new(150), false);

    /// From a place of the canvas, one after the other. Nothing flies while there is no bag to be seen.
    public static void ToBag(IEnumerable<InventoryItemBase> items, Vector2 from)
    {
        if (gameBase.instance is not { ShowsHud: true, CanUseThings: true } scene) return;
        var bag = scene.Scene.Interface.Hud.Children.OfType<Hud>().First().BagButton;
        foreach (var (i, item) in items.Take(AtMost).Index())
            scene.Scene.Interface.Notices.Add(new FlyingItem(item)).Fly(from, bag, i * Between);
    }

    private void Fly(Vector2 from, Widget bag, float delay) => App.Tweens.Run(this, -delay / Seconds, 1, delay + Seconds, share =>
    {
        (Visible, Scale) = (share >= 0, 1 - 0.65f * share);
        Position = Vector2.Lerp(from, bag.ToCanvas(Vector2.Zero), share) + new Vector2(0, Arc * 4 * share * (1 - share));
    }, Ease.Linear).Then(() =>
    {
        soundLibrary.playSound(soundEnum.itemPickup);
        App.Tweens.Run(bag, 1.3f, 1, 0.25f, size => bag.Scale = size);
        Remove();
    });
}
