using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The client of the document database: the one in the setting "database", or the stand-in. A failure is a result, not an
/// exception.</summary>
public static class MongoHelper
{
    public const string DataSource = "TirovanStories";
    private const float Limit = 5;
    private const string Several = "documents";

    public static string BASE_URL => Service.Database.At("/");
    /// <summary>The key for the database. It is sent in a header, never in an address.</summary>
    public static string APIKEY => Settings.Get("database_key") ?? "";
    public static string GETDATE_FUNCTION_URL => Settings.Get("date_server") ?? BASE_URL + "getservertime";
    public static string SEQUENCE_FUNCTION_URL => Settings.Get("sequence_server") ?? BASE_URL + "getsequence";
    /// <summary>The address of a service that forwards requests. It does not get the key, so it must have one of its own.</summary>
    public static string PROXY_URL => Settings.Get("database_proxy") ?? "";

    public static string INSERT_ONE_URL => BASE_URL + "action/insertOne";
    public static string FIND_ONE_URL => BASE_URL + "action/findOne";
    public static string FIND_ALL_URL => BASE_URL + "action/find";
    public static string UPDATE_ONE_URL => BASE_URL + "action/updateOne";
    public static string AGGREGATE_URL => BASE_URL + "action/aggregate";
    public static string DELETE_ONE_URL => BASE_URL + "action/deleteOne";
    public static string DELETE_MANY_URL => BASE_URL + "action/deleteMany";

    public static async Task<NetworkResult> InsertOne(RequestPipeline pipeline, bool useProxy = false) =>
        await Ask(INSERT_ONE_URL, pipeline, useProxy, "insertedId", status: 201);

    /// <summary>The data is the whole reply; its "matchedCount" is 0 when the filter fits no document.</summary>
    public static Task<NetworkResult<JsonNode>> UpdateOne(RequestPipeline pipeline, bool useProxy = false) =>
        Ask(UPDATE_ONE_URL, pipeline, useProxy, "matchedCount");

    public static async Task<NetworkResult> DeleteOne(RequestPipeline pipeline, bool useProxy = false) =>
        await Ask(DELETE_ONE_URL, pipeline, useProxy, "deletedCount");

    public static async Task<NetworkResult> DeleteMany(RequestPipeline pipeline, bool useProxy = false) =>
        await Ask(DELETE_MANY_URL, pipeline, useProxy, "deletedCount");

    /// <summary>The data is the whole reply with its "document"; there is none when nothing matched.</summary>
    public static Task<NetworkResult<JsonNode>> FindOne(RequestPipeline pipeline, bool useProxy = false) =>
        Ask(FIND_ONE_URL, pipeline, useProxy, "document");

    /// <summary>The data is the whole reply with its "documents". A document that is not valid is null in the list.</summary>
    public static Task<NetworkResult<JsonNode>> FindAll(RequestPipeline pipeline, bool useProxy = false) =>
        Ask(FIND_ALL_URL, pipeline, useProxy, Several);

    public static Task<NetworkResult<JsonNode>> FindByAggregate(RequestPipeline pipeline, bool useProxy = false) =>
        Ask(AGGREGATE_URL, pipeline, useProxy, Several);

    /// <summary>Sends a request. Only a reply with the member that belongs to the action counts as a success.</summary>
    private static async Task<NetworkResult<JsonNode>> Ask(
        string address, RequestPipeline pipeline, bool useProxy, string member, int status = 200)
    {
        try
        {
            var sent = await Web.Send(useProxy ? PROXY_URL + address : address, Limit, Web.Json(pipeline.ToJson()),
                useProxy ? ("User-Agent", "Mozilla/5.0 (Mobile)") : (Web.KeyHeader, APIKEY));
            if (sent.Message == Web.TimeOut) return Failed(pipeline, new OperationCanceledException(Web.TimeOut), isError: true);
            if (sent.Result is not { } reply) return Failed(pipeline, new HttpRequestException(sent.Message), isError: false);
            if (reply.Status != status && !(useProxy && reply.Status == 200))
                return Failed(pipeline, new HttpRequestException($"Error response code {reply.Status}"), isError: false);
            if ((member == Several ? WholeJson.ParseEach(reply.Body, member) : WholeJson.Parse(reply.Body)) is not JsonObject answer
                || !answer.TryGetPropertyValue(member, out var content) || !Fits(member, content))
                throw new JsonException($"The reply has no \"{member}\"");
            return new(content == null ? null : answer) { Success = true };
        }
        catch (Exception e) when (e is JsonException or ArgumentException or NotSupportedException or InvalidOperationException)
        {
            return Failed(pipeline, e, isError: true);
        }
    }

    /// <summary>True when a reply has what its action needs: a read may find nothing, but a write must say what it has done.</summary>
    private static bool Fits(string member, JsonNode? content) => member switch
    {
        "document" => content is null or JsonObject,
        Several => content is null or JsonArray,
        "insertedId" => content != null,
        _ => content?.GetValueKind() == JsonValueKind.Number,
    };

    private static NetworkResult<JsonNode> Failed(RequestPipeline pipeline, Exception failure, bool isError)
    {
        Log.Warn($"WebRequest Error: {failure.Message} ({pipeline.database}, {pipeline.collection})");
        return new() { Exception = failure, IsError = isError };
    }
}
