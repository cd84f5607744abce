/*
 * Decides whether a catch brings a chest, and runs the chest once it is on screen. Frame moves one
 * progress value up or down, and leaving the range 0 to 100 at either end settles the outcome.
 * From then on isEnabled is false, progress stays frozen, and gone counts the exit that Draw shows
 * before the entity is destroyed.
 */
namespace CoreGame;

/// <summary>A chest that drifts by in a bubble. The player gets it when he keeps the ring on it; otherwise it sinks.</summary>
public sealed class mysteryGift(Fishing_CrossHair crosshair) : Visual
{
    private const float maxProgress = 100, Gain = 20, Loss = 5, ShowSeconds = 0.4f, GoSeconds = 0.5f, Radius = 0.62f;
    private const int Beads = 20, BestLuck = 5;
    private static readonly Picture chest = Icons.Get("treasure");
    /// <summary>
    /// Starts at 50, so at the rates above it takes about 2.5 seconds of steady gain to win the
    /// chest, or 10 seconds of steady loss to lose it.
    /// </summary>
    private float progress = maxProgress / 2, age, gone;

    /// <summary>True while the chest can be captured.</summary>
    public bool isEnabled => age >= ShowSeconds && progress is >= 0 and <= maxProgress;
    public bool IsCaptured => progress > maxProgress;
    public override Rect Bounds => Rect.Around(Position, new(5));

    /// <summary>What the chest of this catch holds; null when there is no chest, as is mostly the case.</summary>
    public static InventoryItemBase? decideIfGiftIsGenerated(fishingLocation water)
    {
        if (water == fishingLocation.fishery || Rods.InHand == Rod.Net) return null;
        // The treasure rod skips this roll. Otherwise luck 3 gives a 30 in 100 chance, luck 0
        // none, and luck above 5 counts as 5.
        if (Rods.InHand != Rod.Treasure && App.Random.Next(100) >= Math.Min(GameData.LUCK, BestLuck) * 10) return null;
        if (itemData.FishIn(water).Length == 0) Log.Warn("something is wrong. we cannot detect the location of this fishing place!");
        var treasure = itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, itemData.TreasureIn(water), false, false);
        if (water == fishingLocation.pond) treasure = itemLibrary.ReplaceSecondDateQuestItem(treasure, NPCAlias.Sarah, NPCAlias.Sarah, 25);
        return Catch.Item(treasure);
    }

    public override void Created()
    {
        (Shines, NeverHidden, Lift, Position) = (true, true, 10, Fishing_Arena.GetRandomPosition());
        soundLibrary.playSound(soundEnum.treasureShows);
    }

    public override void Frame()
    {
        age += App.Time.Delta;
        if (isEnabled)
        {
            progress += App.Time.Delta * (crosshair.hasGift || Rods.InHand == Rod.Treasure ? Gain : -Loss);
            // Sounds once, because the next frame finds isEnabled false.
            if (IsCaptured) soundLibrary.playSound(soundEnum.itemPickup);
        }
        else if (age >= ShowSeconds && (gone += App.Time.Delta / GoSeconds) >= 1) Entity.Destroy();
    }

    public override void Draw(Painter painter)
    {
        // A captured chest rises while it fades, a lost one sinks.
        var height = MathF.Sin(age * 2.5f) * 0.06f + Ease.InQuad(gone) * (IsCaptured ? 1.6f : -1.2f);
        painter.Push(Position + new Vector2(0, height), Ease.OutBack(Math.Min(1, age / ShowSeconds)), 1 - gone, animated: true);
        painter.Circle(Vector2.Zero, Radius, Palette.Get("water1").Fade(0.35f));
        for (var i = 0; i < Beads; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Beads);
            // At progress 50 the beads 0 to 9 of 20 are lit.
            var isLit = i < progress / maxProgress * Beads;
            painter.Circle(new Vector2(sin, cos) * (Radius + gone), isLit ? 0.07f : 0.04f, Palette.Get(isLit ? "sun2" : "water4"));
        }
        painter.Turn(crosshair.hasGift ? MathF.Sin(age * 26) * 9 : 0);
        painter.DrawInWorld(chest, new(-0.4f, 0.42f), 0.8f);
        painter.Pop();
    }
}
