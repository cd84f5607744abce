/*
 * Answers the game's document requests, the server's time and the next free room number, once the
 * key is admitted. Act reads the collection's name and the action from the request, lets the
 * scheduled content be brought up to date, and then searches or changes the documents. Filters and
 * projections are left to Query, storage to Documents. Nothing here commits, so the writes of a
 * request stand or fall with the transaction of its Documents.
 */
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The document database with its two functions. Its collections are kept as "DATABASE/COLLECTION", so that no request
/// reaches those of other routes, which have no slash in their names.</summary>
internal sealed class DatabaseRoute : IRoute
{
    private const string Actions = "/action/", Sequences = "sequences";

    public Service Service => Service.Database;

    public Reply? Answer(Request request, StandIn standIn)
    {
        if (!standIn.Admits(request.Key)) return Reply.Unauthorized;
        return request.Path switch
        {
            "/getservertime" => Date(request.Now),
            "/getsequence" => NextNumber(standIn.Documents),
            _ => request.Path.StartsWith(Actions, StringComparison.Ordinal) ? Act(request, standIn.Documents) : null,
        };
    }

    private static Reply? Act(Request request, Documents documents)
    {
        var body = request.Json;
        var collection = $"{Name(body, "database")}/{Name(body, "collection")}";
        // These three may write documents of their own, so they must run before the action reads
        // the collection.
        RewardCalendar.Renew(Name(body, "database"), documents, request.Now);
        TownRooms.Furnish(Name(body, "database"), documents);
        NoteSupply.Renew(Name(body, "database"), documents, request.Now);
        // The rest of the path is the action: "/action/findOne" gives "findOne". An unknown one
        // gives null, meaning that the path is not this route's.
        return request.Path[Actions.Length..] switch
        {
            "findOne" => Tell("document", Shown().FirstOrDefault()),
            "find" => Tell("documents", new JsonArray([.. Shown()])),
            "aggregate" => Tell("documents", new JsonArray([.. Query.Aggregate(documents.All(collection), body["pipeline"], Dice())])),
            "insertOne" => Insert(documents, collection, body["document"], request.Now),
            "updateOne" => Update(documents, collection, Found().FirstOrDefault(), body["update"]),
            "deleteOne" => Delete(documents, collection, [.. Found().Take(1)]),
            "deleteMany" => Delete(documents, collection, [.. Found()]),
            _ => null,
        };

        // This is evaluated only when an action enumerates it, so an insert never reads the whole
        // collection. The deletions copy the result into an array first.
        IEnumerable<JsonObject> Found() => documents.All(collection).Where(document => Query.Matches(document, body["filter"]));
        IEnumerable<JsonObject> Shown() => Found().Select(document => Query.Project(document, body["projection"]));
        // The seed comes from the clock, so that a run without a window can be repeated
        Random Dice() => new(request.Now.GetHashCode());
    }

    private static Reply Insert(Documents documents, string collection, JsonNode? given, DateTime now)
    {
        var document = given as JsonObject ?? throw new FormatException("The document is missing");
        // A document without an id gets a new one, which the reply reports.
        var id = document["_id"] ??= Guid.NewGuid().ToString();
        // Put would silently replace the existing document, so a duplicate has to be caught before
        // it.
        if (documents.Get(collection, id) != null) return Reply.Text("There is a document with this id", 409);
        documents.Put(collection, document);
        NeighbourLetters.React(collection, document, documents, now);
        // The id already has the document as its parent and cannot be put into the reply without a
        // copy.
        return Tell("insertedId", id.DeepClone()) with { Status = 201 };
    }

    private static Reply Update(Documents documents, string collection, JsonObject? document, JsonNode? update)
    {
        // An update without a match creates nothing; the count of 0 is how the caller learns of
        // it.
        if (document == null) return Tell("matchedCount", 0);
        // The document is a parsed copy, so if Query refuses part of the update, the stored one
        // stays as it was.
        Query.Update(document, update);
        documents.Put(collection, document);
        return Tell("matchedCount", 1);
    }

    private static Reply Delete(Documents documents, string collection, JsonObject[] found)
    {
        foreach (var document in found) documents.Remove(collection, document["_id"]!);
        return Tell("deletedCount", found.Length);
    }

    private static Reply Date(DateTime now) => Reply.Json(new JsonObject
    {
        ["Year"] = now.Year, ["Month"] = now.Month, ["Day"] = now.Day,
        ["Hour"] = now.Hour, ["Minute"] = now.Minute, ["Second"] = now.Second,
    });

    private static Reply NextNumber(Documents documents)
    {
        // The first request finds no "last" and starts at 1; after a stored 41 the search starts
        // at 42.
        var number = ((long?)documents.Get(Sequences, "rooms")?["last"] ?? 0) + 1;
        // Rooms come from other databases as well, with the numbers that they had there
        var taken = documents.All(TownRooms.Rooms).Select(room => $"{room["RoomId"]}").ToHashSet();
        while (TownRooms.IsTaken(number) || taken.Contains($"{number}")) number++;
        // The number is stored as it is handed out, so it is not given again even if no room is
        // ever created with it.
        documents.Put(Sequences, new() { ["_id"] = "rooms", ["last"] = number });
        return Reply.Text($"{number}");
    }

    /// <summary>
    /// A slash inside a name is refused, because "A/B" with "C" and "A" with "B/C" would otherwise
    /// give the same collection.
    /// </summary>
    private static string Name(JsonObject body, string member) =>
        body[member]?.ToString() is { Length: > 0 } name && !name.Contains('/') ? name : throw new FormatException($"No {member} is named");

    private static Reply Tell(string member, JsonNode? value) => Reply.Json(new JsonObject { [member] = value });
}
