namespace CoreGame;

/// <summary>A thing behind the bank's counter that customers ask for.</summary>
public sealed record BankTool(string Name, Key Key, string Family)
{
    public static readonly BankTool[] All =
    [
        new("coins", Key.A, "sun"), new("notes", Key.S, "leaf"), new("book", Key.D, "indigo"), new("stamp", Key.F, "rose"),
    ];

    public string Text => TextLibrary.showText($"tX_bank_{Name}");
    public Picture Sign => Icons.Get($"bank-{Name}");
}
