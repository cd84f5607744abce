namespace CoreGame;

/// <summary>Fills up all players' notes every day.</summary>
internal static class NoteSupply
{
    private const string Supplies = "supplies";
    private static readonly (string Collection, int Full)[] notes = [("Apartments/Notes", 5), ("Apartments/Notes-report", 30)];

    /// <summary>Fills up the notes when a new day has begun. To be called before a request reads in the database.</summary>
    public static void Renew(string database, Documents documents, DateTime now)
    {
        if (database != "Apartments" || $"{documents.Get(Supplies, "notes")?["day"]}" == Day(now)) return;
        foreach (var (collection, full) in notes)
        foreach (var own in documents.All(collection))
        {
            own["noteAmount"] = full;
            documents.Put(collection, own);
        }
        documents.Put(Supplies, new() { ["_id"] = "notes", ["day"] = Day(now) });
    }

    private static string Day(DateTime now) => $"{now:yyyyMMdd}";
}
