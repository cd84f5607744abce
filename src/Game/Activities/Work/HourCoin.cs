namespace CoreGame;

/// <summary>The pay of the hour that is being worked: the coin is full when the hour is over.</summary>
internal sealed class HourCoin : Widget
{
    private static readonly Picture coin = Icons.Get("coin");
    private readonly Image full;

    public HourCoin(int pay)
    {
        Size = new(132);
        Add(new Image(coin) { Size = Size, Tint = Palette.Get("paper3"), Opacity = 0.55f });
        full = Add(new Image(coin) { Size = Size });
        Add(new CountTag($"+{pay}", new(70, -64)));
    }

    /// <summary>From 0 to 1.</summary>
    public float Share { set => full.FillAmount = value; }

    /// <summary>Makes the coin jump when the hour is paid.</summary>
    public void Pay() => App.Tweens.Run(this, 1.25f, 1, 0.35f, scale => Scale = scale, Ease.OutBack);
}
