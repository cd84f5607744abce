using System.Collections.Specialized;
using System.Text;
using System.Text.Json.Nodes;
using System.Web;

namespace CoreGame;

/// <summary>A request to the stand-in. `Path` is what follows the service's name, such as "/time_server"; `Now` is the time on the
/// server's clock.</summary>
public sealed record Request(string Path, string QueryText, byte[] Body, string? Key, DateTime Now)
{
    public NameValueCollection Query => field ??= HttpUtility.ParseQueryString(QueryText);
    public NameValueCollection Form => field ??= HttpUtility.ParseQueryString(Encoding.UTF8.GetString(Body));
    public JsonObject Json => field ??= WholeJson.Parse(Body) as JsonObject ?? throw new FormatException("The body is no JSON object");

    /// <summary>A field that the form must have.</summary>
    public string Field(string name) => Form[name] is { Length: > 0 } value ? value : throw new FormatException($"\"{name}\" is missing");
}
