/*
 * Finds the static fields of GameData by name and turns a field into JSON and back, by reflection.
 * The owner is null for static fields, or the object that holds the field, such as a pet.
 */
using System.Reflection;
using System.Text.Json;

namespace CoreGame;

/// <summary>Fields of the game's state as JSON.</summary>
internal static class StateJson
{
    private static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    public static FieldInfo[] Fields => typeof(GameData).GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic);

    public static FieldInfo? Find(string name) => Array.Find(Fields, field => field.Name == name);

    public static string Read(FieldInfo field, object? owner)
    {
        var value = field.GetValue(owner);
        try
        {
            // The serializer takes no two-dimensional arrays, so a grid is cut into rows: 1 to 6
            // in two rows of three gives [[1,2,3],[4,5,6]].
            return JsonSerializer.Serialize(value is int[,] grid ? grid.Cast<int>().Chunk(grid.GetLength(1)) : value, options);
        }
        catch (Exception e) when (e is JsonException or NotSupportedException or InvalidOperationException)
        {
            return $"{value}";
        }
    }

    /// <summary>Only numbers, lists of numbers, flags and texts can be written.</summary>
    public static bool Write(FieldInfo field, object? owner, string json)
    {
        // Constants, read-only fields and fields that hold null are refused, since the present
        // value gives the type to read.
        if (field.IsLiteral || field.IsInitOnly || field.GetValue(owner) is not (int or int[] or bool or string)) return false;
        try
        {
            if (JsonSerializer.Deserialize(json, field.GetValue(owner)!.GetType()) is not { } value) return false;
            field.SetValue(owner, value);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
