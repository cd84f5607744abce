using System.Net;
using System.Text;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>What a far end answers.</summary>
public sealed record Reply(int Status, byte[] Body, string ContentType = "text/plain; charset=utf-8")
{
    public static Reply NotFound { get; } = new(404, []);
    public static Reply Unauthorized { get; } = new(401, []);

    /// <summary>What the far end says that the body would be; more than there is where only this was asked for.</summary>
    public long Length { get; init; } = Body.Length;

    public bool IsSuccess => Status is >= 200 and < 300;

    /// <summary>Such as "404 NotFound". The words are ours: a server's own could be anything.</summary>
    public string StatusText => Enum.IsDefined((HttpStatusCode)Status) ? $"{Status} {(HttpStatusCode)Status}" : $"{Status}";

    public static Reply Text(string text, int status = 200) => new(status, Encoding.UTF8.GetBytes(text));
    public static Reply Json(JsonNode json, int status = 200) =>
        Text(json.ToJsonString(), status) with { ContentType = "application/json" };
}
