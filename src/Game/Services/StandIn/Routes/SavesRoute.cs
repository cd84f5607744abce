/*
 * Loads, stores and deletes saved games, one document for each slot. The key is read from the
 * form, and both it and the slot's id are checked before the path is looked at.
 */
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Online slots. Each is kept as it was sent, under the id of its player and slot.</summary>
internal sealed class SavesRoute : IRoute
{
    private const string Slots = "slots";

    public Service Service => Service.Saves;

    public Reply? Answer(Request request, StandIn standIn)
    {
        if (!standIn.Admits(request.Form["keyID"])) return Reply.Unauthorized;
        var slot = request.Field("userUniqueID");
        switch (request.Path)
        {
            case "/download":
                // An empty slot is answered with this text and not with an error status.
                return Reply.Text(standIn.Documents.Get(Slots, slot)?["data"]?.ToString() ?? "Savegame Not Found");
            case "/upload":
                var data = request.Field("data");
                // Parsing only checks that the data is a list with something in it; what gets
                // stored is the text as it came.
                if (JsonNode.Parse(data) is not JsonArray { Count: > 0 }) throw new FormatException("The data is no saved game");
                standIn.Documents.Put(Slots, new() { ["_id"] = slot, ["data"] = data });
                return Reply.Json(new JsonObject { ["id"] = 1, ["message"] = "Saved" });
            case "/deleteOneSaveGame":
                // Deleting a slot that is already empty gets the same reply.
                standIn.Documents.Remove(Slots, slot);
                return Reply.Text("Deleted");
            default:
                return null;
        }
    }
}
