/*
 * Keeps JSON documents, grouped by collection name, as text in a single SQLite table. The
 * constructor opens the file and begins one transaction, in which all later reads and writes run;
 * Commit makes the writes last, and Dispose without it rolls them back. Reading parses new objects
 * from the rows, so a change to a document counts only once it is handed to Put. IsDamage and
 * PutAside are static because they serve the case in which the file cannot be used.
 */
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace CoreGame;

/// <summary>The stand-in's documents in their SQLite file. They are opened for one request; without `Commit` its changes are
/// lost.</summary>
public sealed class Documents : IDisposable
{
    public const string FileName = "documents.db";
    private const int Corrupt = 11, NoDatabase = 26, LongestWaitSeconds = 3;
    private const string Tables = """
        CREATE TABLE IF NOT EXISTS documents (
            place INTEGER PRIMARY KEY, collection TEXT NOT NULL, id TEXT NOT NULL, json TEXT NOT NULL, UNIQUE (collection, id))
        """;

    private readonly SqliteConnection connection;
    private readonly SqliteTransaction transaction;

    public Documents(string folder)
    {
        Directory.CreateDirectory(folder);
        // Without pooling, Dispose really closes the file, which lets it be renamed afterwards.
        // The timeout limits how long a command waits for a lock that another connection holds.
        connection = new(new SqliteConnectionStringBuilder
        {
            DataSource = Path.Combine(folder, FileName), Pooling = false, DefaultTimeout = LongestWaitSeconds,
        }.ToString());
        try
        {
            connection.Open();
            // This takes SQLite's write lock at once, so a second instance on the same file waits
            // here and not in the middle of its work.
            transaction = connection.BeginTransaction();
            Run(Tables);
        }
        catch (SqliteException)
        {
            // A constructor that throws leaves the caller nothing to dispose, so the connection
            // must be closed here.
            connection.Dispose();
            throw;
        }
    }

    /// <summary>True when this failure means that the file is damaged.</summary>
    public static bool IsDamage(Exception e) => e is SqliteException { SqliteErrorCode: Corrupt or NoDatabase };

    /// <summary>Renames a damaged file, so that somebody can still repair it. The next request begins a new one.</summary>
    public static void PutAside(string folder)
    {
        var file = Path.Combine(folder, FileName);
        try
        {
            File.Move(file, $"{file}.damaged-{DateTime.UtcNow:yyyyMMddHHmmss}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{FileName} cannot be put aside: {e.Message}");
        }
    }

    /// <summary>All documents of a collection, in the order in which they were added.</summary>
    public List<JsonObject> All(string collection) => Read("SELECT json FROM documents WHERE collection = @0 ORDER BY place", collection);

    /// <summary>
    /// Ids are compared by their JSON text: the number 7 and the text "7" are two different ids,
    /// and an array can be an id too.
    /// </summary>
    public JsonObject? Get(string collection, JsonNode id) =>
        Read("SELECT json FROM documents WHERE collection = @0 AND id = @1", collection, id.ToJsonString()).FirstOrDefault();

    /// <summary>Adds the document, or replaces the one with its "_id".</summary>
    public void Put(string collection, JsonObject document) => Run(
        "INSERT INTO documents (collection, id, json) VALUES (@0, @1, @2) ON CONFLICT (collection, id) DO UPDATE SET json = @2",
        collection, document["_id"]!.ToJsonString(), document.ToJsonString());

    /// <summary>
    /// Removing an id that is not there changes nothing and raises no error.
    /// </summary>
    public void Remove(string collection, JsonNode id) =>
        Run("DELETE FROM documents WHERE collection = @0 AND id = @1", collection, id.ToJsonString());

    public void Clear(string collection) => Run("DELETE FROM documents WHERE collection = @0", collection);

    public void Commit() => transaction.Commit();
    public void Dispose() => connection.Dispose();

    private void Run(string sql, params string[] values)
    {
        using var command = Command(sql, values);
        command.ExecuteNonQuery();
    }

    private List<JsonObject> Read(string sql, params string[] values)
    {
        using var command = Command(sql, values);
        using var rows = command.ExecuteReader();
        List<JsonObject> documents = [];
        // A row that does not yield a JSON object is passed over, so that one bad row does not
        // spoil the whole collection.
        while (rows.Read())
            if (WholeJson.ParseOrSkip(Encoding.UTF8.GetBytes(rows.GetString(0))) is JsonObject document) documents.Add(document);
        return documents;
    }

    private SqliteCommand Command(string sql, string[] values)
    {
        var command = new SqliteCommand(sql, connection, transaction);
        foreach (var (i, value) in values.Index()) command.Parameters.AddWithValue($"@{i}", value);
        return command;
    }
}
