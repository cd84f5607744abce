namespace CoreGame;

/// A customer of the bank: what he says at the counter, what he needs there, in its order, and how many seconds he waits for it.
public sealed record kerjaBankDialogues(string Name, string Look, IReadOnlyList<BankTool> Wants, float Patience)
{
    private string Key => Name.Replace(" ", "", StringComparison.Ordinal);
    public string Words => TextLibrary.showText($"tX_bankTalk_{Key}");
}

/// Everybody who comes to the bank while the player works there.
public sealed class BankCustomers : ContentLibrary
{
    private BankCustomers() { }

    public static BankCustomers instance { get; } = new();
    public static kerjaBankDialogues[] All { get; private set; } = [];

    protected override void Load() => All = [.. ContentFile.Read("people/bankCustomers.json", Customer)];

    private static kerjaBankDialogues Customer(ContentRecord record)
    {
        record.Needs("name", "look", "wants", "patience");
        return new(record.Text("name"), record.Text("look"), [.. record.Words("wants").Select(Tool).OfType<BankTool>()],
            record.Fraction("patience"));

        BankTool? Tool(string name)
        {
            var tool = Array.Find(BankTool.All, tool => tool.Name == name);
            if (tool == null) record.Complain("wants", $"\"{name}\" does not lie behind the counter");
            return tool;
        }
    }
}
