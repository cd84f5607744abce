namespace CoreGame;

/// The question of every shop: what it is, what it costs, yes or no.
public sealed class BuyConfirmation(Action? confirmed = null) : ConfirmationPanel("", confirmed)
{
    /// Nothing but a message.
    public void SetInfo(string stringKey, string VAR1 = "", string VAR2 = "", string VAR3 = "")
    {
        (frame.Heading, frame.Note, frame.Picture) = ("", "", null);
        frame.Text = TextLibrary.showText(stringKey, VAR1, VAR2, VAR3);
    }

    /// Name and description may be empty.
    public void SetInfo(string name, string description, Picture? icon, Price price, string infoKey = "tX_sureConfirmBuy")
    {
        (frame.Heading, frame.Note, frame.Picture) = (name, description, icon);
        frame.Text = TextLibrary.showText(infoKey, price.Text);
    }
}
