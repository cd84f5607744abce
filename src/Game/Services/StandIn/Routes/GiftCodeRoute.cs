using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Gift codes, each good once for each player. The keeper lists them in "gift-codes.json":
/// { "CODE": { "GenerateBy": "PARTNER", "RewardClaim": [{ "Identifier": "money", "Ammount": 100 }] } }</summary>
internal sealed class GiftCodeRoute : IRoute
{
    private const string Used = "used codes";

    public Service Service => Service.WebApi;

    public Reply? Answer(Request request, StandIn standIn)
    {
        if (request.Path is not ("/validate_newlootboy" or "/update_newlootboy")) return null;
        var code = request.Field("tokenid").Trim();
        var use = new JsonArray(code, request.Field("userid"));
        if (JsonNode.Parse(standIn.KeepersText("gift-codes.json") ?? "{}")?[code] is not { } gift
            || standIn.Documents.Get(Used, use) != null) return Reply.Text("No data found");
        if (request.Path == "/validate_newlootboy")
            return Reply.Json(new JsonObject
            {
                ["GenerateBy"] = gift["GenerateBy"]?.ToString() ?? "PARTNER", ["RewardClaim"] = gift["RewardClaim"]?.ToJsonString() ?? "[]",
            });
        standIn.Documents.Put(Used, new() { ["_id"] = use });
        return Reply.Text("Used");
    }
}
