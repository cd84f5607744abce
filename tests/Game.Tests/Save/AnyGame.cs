/*
 * Compares a game before and after a round trip by reflection. Places lists pairs of a member and
 * its owner; Fill puts random values there through Scramble and Any, and Describe reads the same
 * pairs through Get and Tell, so two descriptions can be compared line by line. The constructor
 * copies the members marked as lasting, so an instance must be made before anything changes them.
 * Forget puts that copy back and resets the rest.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Gives everything that slots keep a random value, and tells the values without the help of the code that saves them.
/// When it is disposed, what outlives a new game is put back.</summary>
internal sealed class AnyGame : IDisposable
{
    /// <summary>
    /// Looked up by name through reflection: a name that no longer exists makes PlaceOf fail
    /// instead of being skipped.
    /// </summary>
    private static readonly string[] ofResidents =
    [
        "friendshipStatus", "relationshipLevel", "relationshipXp", "firstMeetCutscenePlayed", "scheduledForDating",
        "scheduledForDatingNextWeek", "firstDateCompleted", "hasReceivedGift", "hasTalkedToday", "secondDateCompleted",
        "scheduledForDating_SecondDate", "scheduledForDatingNextWeek_SecondDate", "honeymoonCompleted", "scheduledForHoneymoon",
        "scheduledForHoneymoonNextWeek", "secondDateAnswer",
    ];
    private static readonly string[] ofPets = [.. typeof(petDataToSave).GetFields().Select(field => field.Name).Except(["petName"])];

    /// <summary>
    /// Taken while the instance is being made. Arrays are cloned, since a later write to an element
    /// would otherwise change the copy too.
    /// </summary>
    private readonly Dictionary<FieldInfo, object?> lasting = typeof(GameData).GetFields()
        .Where(field => field.IsDefined(typeof(LastingAttribute)))
        .ToDictionary(field => field, field => field.GetValue(null) is Array list ? list.Clone() : field.GetValue(null));

    /// <summary>The places of all values that a slot keeps, without the settings and without what all slots share.</summary>
    private static IEnumerable<(MemberInfo Member, object? Owner)> Places =>
    [
        .. from store in (Type[])[typeof(GameData), typeof(QuestManager)]
           from member in store.GetMembers()
           where member.GetCustomAttributes<SavedAttribute>().ToArray() is [{ Kind: SaveKind.Slot or SaveKind.Today }]
           select (member, (object?)null),
        .. from resident in NPCDataLibrary.NPCDataList from name in ofResidents select PlaceOf(resident, name),
        .. from pet in NPCDataLibrary.petDataList from name in ofPets select PlaceOf(pet, name),
        PlaceOf(plantLibrary.instance, nameof(plantLibrary.plantSlotList)),
    ];

    public void Fill()
    {
        foreach (var (member, owner) in Places) Scramble(member, owner);
        // Otherwise the values of today are left behind on purpose
        GameData.changingDay = false;
    }

    /// <summary>
    /// The running number tells apart the members of the same name that belong to different
    /// residents or pets.
    /// </summary>
    public string[] Describe() => [.. Places.Select((place, i) => $"{i} {place.Member.Name} {Tell(Get(place.Member, place.Owner))}")];

    /// <summary>Resets the game as if the program had been started anew.</summary>
    public void Forget()
    {
        // The lasting values go back first, so that the reset already finds them as they were at
        // the start.
        Dispose();
        DataLoader.resetData();
    }

    public void Dispose()
    {
        // Cloned once more, so that the copy stays untouched and can be put back again when
        // Dispose follows Forget.
        foreach (var (field, value) in lasting) field.SetValue(null, value is Array list ? list.Clone() : value);
    }

    private static (MemberInfo, object?) PlaceOf(object owner, string name) => (owner.GetType().GetMember(name)[0], owner);

    private static object? Get(MemberInfo member, object? owner) =>
        member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    private static void Scramble(MemberInfo member, object? owner)
    {
        // The present value goes along because Any takes the size of a table from it.
        if (member is FieldInfo field) field.SetValue(owner, Any(field.FieldType, field.GetValue(owner)));
        else if (member is PropertyInfo property) property.SetValue(owner, Any(property.PropertyType, property.GetValue(owner)));
    }

    /// <summary>
    /// "Item" is the name of an indexer, which cannot be read or set without an index. Filling and
    /// telling share this filter, so what is compared is what was filled.
    /// </summary>
    private static IEnumerable<MemberInfo> PartsOf(Type record) => record.GetMembers(BindingFlags.Public | BindingFlags.Instance)
        .Where(member => member is FieldInfo or PropertyInfo { CanWrite: true, Name: not "Item" })
        .Where(member => !member.IsDefined(typeof(JsonIgnoreAttribute)));

    /// <summary>A random value of a type. Tables keep their size.</summary>
    private static object Any(Type type, object? present = null)
    {
        var random = App.Random;
        if (type == typeof(int)) return random.Next(-2, 100_000);
        if (type == typeof(long)) return random.NextInt64(1L << 60);
        if (type == typeof(float)) return (random.NextSingle() - 0.5f) * 100;
        if (type == typeof(bool)) return random.Next(2) == 0;
        // Letters outside ASCII, a comma, quotes, a backslash and a line break: text that is not
        // escaped properly comes back changed.
        if (type == typeof(string)) return $"น้ำ, \"{random.Next()}\"-\\\n";
        if (type == typeof(DateTime)) return new DateTime(random.NextInt64(DateTime.MaxValue.Ticks));
        if (type.IsEnum && Enum.GetValues(type) is var values) return values.GetValue(random.Next(values.Length))!;
        if (present is int[,] grid)
        {
            // One counter walks through both dimensions: with three columns, i = 4 is row 1,
            // column 1. The grid is filled in place.
            for (var i = 0; i < grid.Length; i++) grid[i / grid.GetLength(1), i % grid.GetLength(1)] = random.Next(100);
            return grid;
        }
        // An interface cannot be constructed, so an array of the same length stands for it; an
        // empty one becomes two elements long.
        if (type == typeof(IReadOnlyList<int>)) return Any(typeof(int[]), ((IReadOnlyList<int>)present!).ToArray());
        if (type.GetElementType() is { } element)
        {
            var table = Array.CreateInstance(element, present is Array { Length: > 0 } old ? old.Length : 2);
            for (var i = 0; i < table.Length; i++) table.SetValue(Any(element), i);
            return table;
        }
        // Types without a public parameterless constructor are made without running any
        // constructor; their members are filled below.
        var made = type.GetConstructor([])?.Invoke([]) ?? RuntimeHelpers.GetUninitializedObject(type);
        // Collections are left out, since their own settable properties, such as a capacity, are
        // not content.
        if (made is not ICollection)
            foreach (var part in PartsOf(type)) Scramble(part, made);
        // Adds up to three entries. A key that is drawn twice overwrites its entry, so a
        // dictionary can end up smaller.
        for (var count = random.Next(4); count > 0; count--)
            if (made is IList list) list.Add(Any(type.GenericTypeArguments[0]));
            else if (made is IDictionary map) map[Any(type.GenericTypeArguments[0])] = Any(type.GenericTypeArguments[1]);
        return made;
    }

    /// <summary>
    /// The order of the cases matters: DateTime is a value type and would lose its ticks as plain
    /// text, and a string is enumerable and would be told letter by letter.
    /// </summary>
    private static string Tell(object? value) => value switch
    {
        null => "nothing",
        DateTime time => $"{time.Ticks}",
        string or ValueType => $"{value}",
        IEnumerable list => $"[{string.Join(';', list.Cast<object>().Select(Tell))}]",
        _ => $"({string.Join(';', PartsOf(value.GetType()).Select(part => Tell(Get(part, value))))})",
    };
}
