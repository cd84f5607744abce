/*
 * Filters, trims, samples and changes JSON documents in memory, as the JSON of a request asks.
 * Matches, Project and Aggregate serve reading, Update serves writing, and none of them touches
 * the database, so the caller has to store what Update changed. Malformed or unknown instructions
 * raise a FormatException. Project and Update alter the very document they are given.
 */
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The part of the database's query language that the game uses. Anything else is refused.</summary>
internal static class Query
{
    /// <summary>
    /// A missing or empty filter matches each document. Members of a filter are joined by "and".
    /// </summary>
    public static bool Matches(JsonObject document, JsonNode? filter) => Members(filter).All(wanted =>
        wanted.Key.StartsWith('$') ? throw Unknown(wanted.Key) : Holds(document[wanted.Key], wanted.Value));

    /// <summary>Keeps the members that are named with 1, or leaves out those that are named with 0. The id stays unless it is named
    /// with 0.</summary>
    public static JsonObject Project(JsonObject document, JsonNode? projection)
    {
        // With {"name": 1} only "name" and "_id" stay; with {"name": 0} all but "name" stay. One
        // member named with 1 is enough to drop those that are not named.
        var named = Members(projection).ToDictionary(member => member.Key, member => Number(member.Value) != 0);
        var keepsOthers = !named.ContainsValue(true);
        // The names are copied first, because removing members while enumerating them would throw.
        foreach (var name in document.Select(member => member.Key).ToArray())
            if (!named.GetValueOrDefault(name, keepsOthers || name == "_id")) document.Remove(name);
        return document;
    }

    public static List<JsonObject> Aggregate(List<JsonObject> documents, JsonNode? pipeline, Random random)
    {
        foreach (var (stage, argument) in Stages(pipeline))
            documents = stage switch
            {
                "$match" => documents.FindAll(document => Matches(document, argument)),
                "$sample" => [.. documents.OrderBy(_ => random.Next()).Take(Number(Members(argument)["size"]))],
                _ => throw Unknown(stage),
            };
        return documents;
    }

    /// <summary>Values are written as they stand, also texts that begin with "$".</summary>
    public static void Update(JsonObject document, JsonNode? update)
    {
        foreach (var (stage, argument) in Stages(update))
        foreach (var (name, value) in stage == "$set" ? Members(argument) : throw Unknown(stage))
        {
            // Sending the same id again is allowed, since it changes nothing.
            if (name == "_id" && !JsonNode.DeepEquals(value, document[name])) throw new FormatException("An id cannot be changed");
            // A JSON node can have only one parent, and this one still belongs to the request, so
            // a copy is stored.
            document[name] = value?.DeepClone();
        }
    }

    private static bool Holds(JsonNode? value, JsonNode? condition)
    {
        // A condition without "$" members is compared as a whole. A missing member reads as null,
        // so the condition null matches it as well.
        if (condition is not JsonObject operators || !operators.Any(member => member.Key.StartsWith('$')))
            return JsonNode.DeepEquals(value, condition);
        return operators.All(member => member.Key switch
        {
            "$ne" => !JsonNode.DeepEquals(value, member.Value),
            "$in" => member.Value is JsonArray several && several.Any(one => JsonNode.DeepEquals(value, one)),
            _ => throw Unknown(member.Key),
        });
    }

    private static IEnumerable<KeyValuePair<string, JsonNode?>> Stages(JsonNode? stages) =>
        (stages as JsonArray ?? throw new FormatException("A list of stages is missing")).SelectMany(Members);

    private static JsonObject Members(JsonNode? node) =>
        node == null ? [] : node as JsonObject ?? throw new FormatException($"{node.GetPath()} is no object");

    /// <summary>
    /// Only whole numbers in the range of an int pass; a text such as "5" is refused.
    /// </summary>
    private static int Number(JsonNode? node) =>
        node is JsonValue value && value.TryGetValue(out int number) ? number : throw new FormatException("A number is missing");

    private static FormatException Unknown(string word) => new($"\"{word}\" is not understood");
}
