/*
 * Writes the residents' names, birthdays, jobs, hobbies and own lines, and reads all but the alias
 * and the wife candidate mark back. Entries are found by alias. Texts go to Corrections as
 * setters, and the lines go through the base record JsonSpeaker, which finds them by field name.
 */
namespace CoreGame;

/// <summary>The residents' names, what the town book says of them, and the lines of their own.</summary>
internal sealed class JsonNPCData() : ContentCache(ContentKind.Residents)
{
    private sealed record JsonNPCDataT1(
        string? AssetName, string?[]? name, string?[]? completeName, int[]? birthdate, string?[]? job, string?[]? hobby,
        bool isWifeCandidate) : JsonSpeaker;

    public override byte[] CreateJson() => ContentJson.Write(NPCDataLibrary.NPCDataList.Select(who =>
        new JsonNPCDataT1($"{who.alias}", who.name, who.completeName, who.birthDate, who.job, who.hobby, who.isWifeCandidate)
        {
            Lines = JsonSpeaker.LinesOf(who),
        }));

    protected override void Match(byte[] json, Corrections corrections)
    {
        var entries = ContentJson.Read<JsonNPCDataT1>(json);
        foreach (var (who, entry) in NPCDataLibrary.NPCDataList.Matched(entries, (who, entry) => entry.AssetName == $"{who.alias}"))
        {
            corrections.Text(entry.name, texts => who.name = texts);
            corrections.Text(entry.completeName, texts => who.completeName = texts);
            corrections.Text(entry.job, texts => who.job = texts);
            corrections.Text(entry.hobby, texts => who.hobby = texts);
            entry.MatchLines(who, corrections);
            // Nothing may follow the birthday in this loop without care, because an entry that has
            // none leaves the round here.
            if (entry.birthdate is not { } date) continue;
            // A date outside the calendar ends the whole Match with an exception, not just this
            // resident's part, so later residents are not reached.
            if (!NPCDataLibrary.IsBirthday(date)) throw new InvalidDataException($"The birthday of {who.alias} is not in the calendar");
            corrections.Add(() => who.birthDate = date);
        }
    }
}
