namespace CoreGame;

/// <summary>The question of every shop: what it is, what it costs, yes or no.</summary>
public sealed class BuyConfirmation(Action? confirmed = null) : ConfirmationPanel("", confirmed)
{
    /// <summary>Shows a message without a picture or a price.</summary>
    public void SetInfo(string stringKey, string VAR1 = "", string VAR2 = "", string VAR3 = "")
    {
        (frame.Heading, frame.Note, frame.Picture) = ("", "", null);
        frame.Text = TextLibrary.showText(stringKey, VAR1, VAR2, VAR3);
    }

    /// <summary>Asks about a thing with its price. Name and description may be empty.</summary>
    public void SetInfo(string name, string description, Picture? icon, Price price, string infoKey = "tX_sureConfirmBuy")
    {
        (frame.Heading, frame.Note, frame.Picture) = (name, description, icon);
        frame.Text = TextLibrary.showText(price.Amount == 0 ? "tX_sureTakeFree" : infoKey, price.Text);
    }
}
