using System.Net;
using System.Text;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>What a server answers to a request.</summary>
public sealed record Reply(int Status, byte[] Body, string ContentType = "text/plain; charset=utf-8")
{
    public static Reply NotFound { get; } = new(404, []);
    public static Reply Unauthorized { get; } = new(401, []);

    /// <summary>The length of the body as the server gives it. It is more than the body's own when only the length was asked for.</summary>
    public long Length { get; init; } = Body.Length;

    public bool IsSuccess => Status is >= 200 and < 300;

    /// <summary>The status as text, such as "404 NotFound". These words are our own, because a server could send anything.</summary>
    public string StatusText => Enum.IsDefined((HttpStatusCode)Status) ? $"{Status} {(HttpStatusCode)Status}" : $"{Status}";

    public static Reply Text(string text, int status = 200) => new(status, Encoding.UTF8.GetBytes(text));
    public static Reply Json(JsonNode json, int status = 200) =>
        Text(json.ToJsonString(), status) with { ContentType = "application/json" };
}
