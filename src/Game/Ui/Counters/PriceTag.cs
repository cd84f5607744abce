namespace CoreGame;

/// <summary>A price in a row, red while the player cannot pay it.</summary>
public sealed class PriceTag(Price price) : Amount(price.Sign, price.Amount)
{
    protected override void Update()
    {
        Color = price.CanPay ? null : Style.Loss;
        base.Update();
    }
}
