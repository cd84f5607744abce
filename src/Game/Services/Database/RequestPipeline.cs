using System.Text.Json;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>The body of a request to the database. `pipeline` and `update` are lists of stages such as "$match" and "$set".</summary>
public sealed record RequestPipeline(
    string? collection, string? database, string? dataSource = MongoHelper.DataSource,
    Dictionary<string, object?>? filter = null, Dictionary<string, int>? projection = null,
    List<Dictionary<string, Dictionary<string, object?>>>? pipeline = null,
    List<Dictionary<string, Dictionary<string, object?>>>? update = null, object? document = null)
{
    private static readonly JsonSerializerOptions form = new()
    {
        IncludeFields = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>An update that writes these members.</summary>
    public static List<Dictionary<string, Dictionary<string, object?>>> Set(Dictionary<string, object?> members) =>
        [new() { ["$set"] = members }];

    /// <summary>Values that are null are left out.</summary>
    public string ToJson() => JsonSerializer.Serialize(this, form);
}
