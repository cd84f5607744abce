namespace CoreGame;

/// <summary>Something flies in an arc to where it goes from now on. It is only a picture: the thing has changed hands already.</summary>
public sealed class FlyingItem : Image
{
    private const float Seconds = 0.55f, Between = 0.16f, Arc = 220;
    private const int AtMost = 8;

    private FlyingItem(Picture picture) : base(picture) => (Name, Size, Visible) = ("flying item", new(150), false);

    /// <summary>From a place of the canvas to something else on the screen.</summary>
    public static void Launch(Picture picture, Vector2 from, Widget to, float delay = 0) =>
        App.Scenes.Current!.Interface.Notices.Add(new FlyingItem(picture)).Fly(from, to, delay);

    /// <summary>Into the bag on the screen's edge, one after the other. Nothing flies while there is no bag to be seen.</summary>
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
