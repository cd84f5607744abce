using System.Globalization;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The apartments of a few residents, so that somebody can be visited from the first day. Those who speak one language live on one
/// floor: assets/server/rooms.json says how they live, and what they call it.</summary>
internal static class TownRooms
{
    public const string Rooms = "Apartments/Rooms";
    private const int Floors = 8, DoorsPerFloor = 100, WallRows = 3;
    /// <summary>The floor of an apartment, which is laid with square tiles.</summary>
    internal static readonly Rect Ground = new(-9, -4, 9, 4);

    private static readonly Lazy<JsonArray> plans = new(() => JsonNode.Parse(Assets.Read("server/rooms.json"))!.AsArray());
    private static readonly Lazy<string[]> catalogue = new(() =>
        [.. JsonNode.Parse(Assets.Read("apartment/furniture.json"))!.AsArray().Select(piece => $"{piece!["piece"]}"["apartment/".Length..])]);

    public static bool IsTaken(long number) =>
        number / DoorsPerFloor is >= 1 and <= Floors && number % DoorsPerFloor is >= 1 and var door && door <= plans.Value.Count;

    /// <summary>The number of an apartment. Doors are counted from 1.</summary>
    public static long NumberOf(int language, int door) => (language + 1L) * DoorsPerFloor + door;

    public static (int Language, int Door) PlaceOf(long number) => ((int)(number / DoorsPerFloor) - 1, (int)(number % DoorsPerFloor));

    /// <summary>Adds these apartments to the database if they are missing. To be called before a request reads in the database.</summary>
    public static void Furnish(string database, Documents documents)
    {
        if (database != "Apartments" || documents.Get(Rooms, IdOf(Floors - 1, plans.Value.Count - 1)) != null) return;
        for (var language = 0; language < Floors; language++)
        for (var door = 0; door < plans.Value.Count; door++)
            documents.Put(Rooms, Write(language, door));
    }

    public static JsonObject Write(int language, int door)
    {
        var plan = plans.Value[door]!;
        return new()
        {
            ["_id"] = IdOf(language, door), ["RoomId"] = $"{NumberOf(language, door + 1)}",
            ["Name"] = $"{plan["name"]![language]}", ["Language"] = language,
            ["Flooring"] = Tiles(plan["floor"]!, Ground, (int)Ground.Height),
            ["Wallpaper"] = Tiles(plan["wall"]!, Ground with { Bottom = Ground.Top, Top = Ground.Top + WallRows }, WallRows),
            ["Furnitures"] = new JsonArray([.. plan["put"]!.AsArray().Select(line => Piece($"{line}".Split(' ')))]),
        };
    }

    private static string IdOf(int language, int door) => $"town-{language + 1}-{door + 1}";

    /// <summary>The tiles of a floor or wall. Each line covers the whole area, or the box that it names, and lies over the lines
    /// before it.</summary>
    private static JsonArray Tiles(JsonNode lines, Rect area, int rows)
    {
        var covers = lines.AsArray().Select(line => $"{line}".Split(' ')).Reverse().ToArray();
        return new([.. Enumerable.Range(0, (int)area.Width).Select(x => new JsonArray([.. Enumerable.Range(0, rows).Select(y => Tile(x, y))]))]);

        JsonNode Tile(int x, int y)
        {
            var middle = new Vector2(area.Left + x + 0.5f, area.Bottom + y + 0.5f);
            return IndexOf(covers.First(cover => Covers(cover, middle))[0]).ToString("D3", null);
        }
    }

    private static bool Covers(string[] line, Vector2 place) =>
        line.Length == 1 || new Rect(Number(line[1]), Number(line[2]), Number(line[3]), Number(line[4])).Contains(place);

    /// <summary>A piece of furniture, written like "armchair-left 6.75 0.5". The word after the dash says where it faces.</summary>
    private static JsonObject Piece(string[] line)
    {
        string[] faces = ["-front", "-right", "-back", "-left"];
        var turn = Math.Max(0, Array.FindIndex(faces, line[0].EndsWith));
        return new()
        {
            ["itemId"] = IndexOf(line[0].Replace(faces[turn], faces[0], StringComparison.Ordinal)),
            ["positionX"] = Number(line[1]), ["positionY"] = Number(line[2]), ["rotation"] = turn,
        };
    }

    private static int IndexOf(string piece) => Array.IndexOf(catalogue.Value, piece) is >= 0 and var index
        ? index : throw new InvalidDataException($"server/rooms.json: there is no piece \"{piece}\"");

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
