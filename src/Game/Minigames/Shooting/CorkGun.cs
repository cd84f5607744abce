namespace CoreGame;

/// <summary>The toy gun at the lower edge. It points at the crosshair and jumps with every shot.</summary>
public sealed class CorkGun(aimCursorShooting crosshair) : Visual
{
    private static readonly Picture gun = Picture.Load("art/gallery/gun.svg");
    private float recoil;

    private Vector2 Grip => new(crosshair.Position.X * 0.55f, -5 - recoil * 0.35f);

    public override Rect Bounds => Rect.Around(Grip, new(6));

    public override void Created() => (NeverHidden, Lift) = (true, 40);

    public void Fire() => App.Tweens.Run(this, 1, 0, 0.25f, share => recoil = share);

    public override void Draw(Painter painter)
    {
        var way = crosshair.Position - Grip;
        painter.Push(Grip);
        painter.Turn(-MathF.Atan2(way.X, way.Y) * 180 / MathF.PI);
        painter.DrawInWorld(gun, Vector2.Zero);
        painter.Pop();
    }
}
