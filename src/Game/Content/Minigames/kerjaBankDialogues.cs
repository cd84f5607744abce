namespace CoreGame;

/// <summary>A customer's visit to the bank: what he says at the counter, what he needs there, in its order,
/// and how many seconds he waits for it.</summary>
public sealed record kerjaBankDialogues(string Name, string Look, IReadOnlyList<BankTool> Wants, float Patience)
{
    /// <summary>The number of this visit among those of the same customer, from 1.</summary>
    public int Number { get; init; }
    public string Words => TextLibrary.showText(Key);

    internal string Key => $"tX_bankTalk_{Visitor}";
    private string Visitor => Name.Replace(" ", "", StringComparison.Ordinal) + (Number > 1 ? $"_{Number}" : "");
}

/// <summary>Everybody who comes to the bank while the player works there.</summary>
public sealed class BankCustomers : ContentLibrary
{
    private BankCustomers() { }

    public static BankCustomers instance { get; } = new();
    /// <summary>The visits of each customer, by his name. They take turns.</summary>
    public static ILookup<string, kerjaBankDialogues> All { get; private set; } = NumberVisits([]);

    protected override void Load() => All = NumberVisits(ContentFile.Read("people/bankCustomers.json", Customer));

    private static ILookup<string, kerjaBankDialogues> NumberVisits(IEnumerable<kerjaBankDialogues> visits) => visits
        .GroupBy(visit => visit.Name).SelectMany(his => his.Select((visit, i) => visit with { Number = i + 1 }))
        .ToLookup(visit => visit.Name);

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
