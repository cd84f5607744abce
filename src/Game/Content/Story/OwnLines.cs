namespace CoreGame;

/// <summary>Gives a resident or a pet the lines of her own, such as her answers to presents. They stand in the file under the names
/// of the fields.</summary>
public static class OwnLines
{
    public static void Give(NPCData resident) => ContentFile.ReadOne($"conversations/{resident.alias}.json", record =>
    {
        record.Skip("resident", "talks");
        record.Inner("lines", lines => Fill(resident, lines));
        record.Inner("greetings", lines => Fill(resident.greetings, lines));
        resident.hearts = record.Inner("hearts", ByName) ?? [];
        resident.news = record.Inner("news", ByName) ?? [];
        return record;
    });

    public static void Give(IReadOnlyCollection<petData> pets) => ContentFile.ReadOne("conversations/pets.json", record =>
    {
        foreach (var pet in pets) record.Inner(pet.alias.ToString(), lines => Fill(pet, lines));
        return record;
    });

    internal static Dictionary<string, Dialogue> ByName(ContentRecord lines) => lines.Fields.ToDictionary(name => name, lines.Line);

    private static object Fill(object speaker, ContentRecord lines)
    {
        foreach (var name in lines.Fields)
            if (speaker.GetType().GetField(name) is { } field && field.FieldType == typeof(Dialogue))
                field.SetValue(speaker, lines.Line(name));
        return speaker;
    }
}
