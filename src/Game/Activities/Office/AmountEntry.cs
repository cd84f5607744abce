namespace CoreGame;

/// <summary>Asks for a sum of money. It does not close itself: `entered` must do that.</summary>
public sealed class AmountEntry : ConfirmationPanel
{
    /// <summary>`most` is the highest sum that makes sense; the empty field shows it.</summary>
    public AmountEntry(string title, int most, Action<AmountEntry, string> entered)
    {
        frame.Title = title;
        frame.Things.Add(new Label(TextLibrary.showText("tX_bank_entryMoney"), Style.Name));
        var field = frame.Things.Add(new TextField(Style.Name with { Size = 46 })
        {
            Name = "amount", Size = new(500, 96), MaxLength = 10, DigitsOnly = true,
            Hint = $"1 – {Written.Number(Math.Max(1, most))}",
        });
        yesButton.OnClick(() => entered(this, field.Text));
        TakeFocus(field);
    }
}
