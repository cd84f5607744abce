namespace CoreGame;

/// <summary>The picture of an item, which flies in an arc to the item's new place. The item itself is there already.</summary>
public sealed class FlyingItem : Image
{
    private const float Seconds = 0.55f, Between = 0.16f, Arc = 220;
    private const int AtMost = 8;

    private FlyingItem(Picture picture) : base(picture) => (Name, Size, Visible) = ("flying item", new(150), false);

    /// <summary>Lets a picture fly from a place of the canvas to a widget.</summary>
    public static void Launch(Picture picture, Vector2 from, Widget to, float delay = 0) =>
        App.Scenes.Current!.Interface.Notices.Add(new FlyingItem(picture)).Fly(from, to, delay);

    /// <summary>Lets pictures of the items fly into the bag on the screen, one after the other.
    /// Nothing flies while no bag is shown.</summary>
    public static void ToBag(IEnumerable<InventoryItemBase> items, Vector2 from)
    {
        if (gameBase.instance is not { ShowsHud: true, CanUseThings: true } scene) return;
        var bag = scene.Scene.Interface.Hud.Children.OfType<Hud>().First().BagButton;
        foreach (var (i, item) in items.Take(AtMost).Index()) Launch(Icons.Item(item), from, bag, i * Between);
    }

    private void Fly(Vector2 from, Widget to, float delay) => App.Tweens.Run(this, -delay / Seconds, 1, delay + Seconds, share =>
    {
        (Visible, Scale) = (share >= 0, 1 - 0.65f * share);
        Position = Vector2.Lerp(from, to.ToCanvas(Vector2.Zero), share) + new Vector2(0, Arc * 4 * share * (1 - share));
    }, Ease.Linear).Then(() =>
    {
        soundLibrary.playSound(soundEnum.itemPickup);
        App.Tweens.Run(to, 1.3f, 1, 0.25f, size => to.Scale = size);
        Remove();
    });
}
