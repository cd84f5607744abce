/*
 * Checks a gift code for a player and, in a second call, marks it as used. Both paths pass the
 * same checks, so a code that is unknown or already used gets the same reply from either.
 * Validating writes nothing and can be repeated until the update has been made.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Gift codes, each good once for each player. The keeper lists them in "gift-codes.json":
/// { "CODE": { "GenerateBy": "PARTNER", "RewardClaim": [{ "Identifier": "money", "Ammount": 100 }] } }</summary>
internal sealed class GiftCodeRoute : IRoute
{
    private const string Used = "used codes", List = "gift-codes.json";

    public Service Service => Service.WebApi;

    public Reply? Answer(Request request, StandIn standIn)
    {
        if (request.Path is not ("/validate_newlootboy" or "/update_newlootboy")) return null;
        var typed = request.Field("tokenid").Trim();
        var (code, gift) = Codes(standIn).FirstOrDefault(known => known.Key.Equals(typed, StringComparison.OrdinalIgnoreCase));
        // The id is the pair of code and player. It takes the code as the list spells it, so
        // typing it in other letter case does not make it new.
        var use = new JsonArray(code, request.Field("userid"));
        if (gift == null || standIn.Documents.Get(Used, use) != null) return Reply.Text("No data found");
        if (request.Path == "/validate_newlootboy")
            return Reply.Json(new JsonObject
            {
                ["GenerateBy"] = gift["GenerateBy"]?.ToString() ?? "PARTNER", ["RewardClaim"] = gift["RewardClaim"]?.ToJsonString() ?? "[]",
            });
        standIn.Documents.Put(Used, new() { ["_id"] = use });
        return Reply.Text("Used");
    }

    private static JsonObject Codes(StandIn standIn)
    {
        try
        {
            return JsonNode.Parse(standIn.KeepersText(List) ?? "{}")!.AsObject();
        }
        catch (JsonException e)
        {
            // LineNumber counts from 0. The exception is of another type because a JsonException
            // would be reported as the request's mistake, with status 400.
            throw new InvalidDataException($"{List} makes no sense in line {e.LineNumber + 1}, or a comma is missing before it");
        }
    }
}
