/*
 * Checks the static state of GameData: what a new game resets, how long its tables are, and how
 * saved values turn into text and back. Reflection lists the writable static fields; Change alters
 * one and Describe turns one into text, so a newly added field is covered without a new test. The
 * state is shared by the whole process, so lasting values are copied before the constructor calls
 * Reset, and Dispose puts them back.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using CoreGame;

namespace Tirovan.Tests;

public class GameDataTests : IDisposable
{
    /// <summary>
    /// Readonly and const fields are left out because they cannot be assigned again. NonPublic also
    /// brings in the backing fields of static auto-properties.
    /// </summary>
    private static readonly FieldInfo[] variables =
    [
        .. typeof(GameData).GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => !field.IsInitOnly && !field.IsLiteral),
    ];

    private static bool Lasts(FieldInfo field) => field.IsDefined(typeof(LastingAttribute));

    /// <summary>
    /// Field initialisers run before the constructor body, so this copy is taken before Reset.
    /// Arrays are cloned because Change writes into them in place, and a kept reference would show
    /// the changed content.
    /// </summary>
    private readonly Dictionary<FieldInfo, object?> lasting = variables.Where(Lasts)
        .ToDictionary(field => field, field => field.GetValue(null) is Array list ? list.Clone() : field.GetValue(null));

    public GameDataTests() => GameData.Reset();

    public void Dispose()
    {
        foreach (var (field, value) in lasting) field.SetValue(null, value);
        GameData.Reset();
    }

    [Fact]
    public void A_new_game_puts_back_whatever_was_changed()
    {
        var fresh = variables.ToDictionary(field => field, Describe);
        foreach (var field in variables) Change(field);
        // Proves that Change altered each field. Without this, a field that had stayed the same
        // would pass the check after Reset.
        Assert.All(variables, field => Assert.NotEqual(fresh[field], Describe(field)));

        GameData.Reset();

        foreach (var field in variables)
            if (Lasts(field)) Assert.NotEqual(fresh[field], Describe(field));
            else Assert.True(fresh[field] == Describe(field), $"{field.Name} is {Describe(field)}, not {fresh[field]}");
    }

    [Fact]
    public void A_new_game_begins_on_a_Monday_morning_with_nothing()
    {
        foreach (var field in variables) Change(field);
        GameData.Reset();

        Assert.Equal((360, 0, 1, true), (GameData.currentTime, GameData.DAY, GameData.CURRENT_WEEK, GameData.changingDay));
        Assert.Equal((0, 0, 100, -1), (GameData.money, GameData.coupon, GameData.energy, GameData.WIFE_ID));
        Assert.Equal([.. Enumerable.Repeat(-1, 5), .. Enumerable.Repeat(-2, 10)], GameData.BACKPACK_ITEM);
        Assert.Equal((1, 1), (GameData.OWNED_COSTUME[0], GameData.OWNED_COSTUME.Sum()));
        Assert.Equal(26, GameData.CITIZEN_LETTERS_NPC.Count(letter => letter == 0));
    }

    /// <summary>Saved games keep these values by number, so a name that is added at the end needs a place in its table.</summary>
    [Fact]
    public void Tables_have_a_place_for_every_name()
    {
        Assert.Equal(Places<ItemEnum>(), GameData.INVENTORY_ITEM.Length);
        Assert.Equal(Places<cutsceneTitleEnum>(), GameData.EVENT_COMPLETED.Length);
        Assert.Equal(Places<CGenum>(), GameData.CGDATA.Length);
        Assert.Equal(Places<tutorialEnum>(), GameData.TUTORIAL_COMPLETED.Length);
        Assert.Equal(Places<costume>(), GameData.OWNED_COSTUME.Length);
        Assert.Equal(Places<NPCAlias>(), GameData.CITIZEN_LETTERS_NPC.Length);
        Assert.Equal(Places<WifeAlias>(), GameData.heart1EventOwner.Length);
        Assert.Equal(Places<WifeAlias>(), GameData.WIFE_SKILL_BASE.Count);

        // Takes the highest number plus one, not the count of names, because the number is the
        // index: names at 0, 1 and 5 need six places. The cast through object unboxes to int and
        // throws for an enum with another underlying type.
        static int Places<T>() where T : struct, Enum => Enum.GetValues<T>().Max(name => (int)(object)name) + 1;
    }

    [Fact]
    public void Every_kept_value_comes_back_from_its_text()
    {
        foreach (var field in variables) Change(field);
        GameData.onlineApartmentsReferences.Add(new() { guid = "a", roomId = "7", roomName = "Rumah, \"kita\"" });
        GameData.localApartments.Add(new() { Flooring = [["004", "005"]], Furnitures = [new() { itemId = 3, positionX = 1.5f }] });
        GameData.USING_COUPON_HISTORY = ["5|||Item|||Telur, susu", @"3|||Hint|||C:\"];
        var texts = GameData.All.ToDictionary(saved => saved, saved => saved.ToText());
        // Clears the state while the texts are kept, so that the values compared below can only
        // have come from FromText.
        Dispose();
        Assert.All(texts.Where(pair => pair.Value.Length > 0), pair => Assert.NotEqual(pair.Value, pair.Key.ToText()));

        foreach (var (saved, text) in texts) Assert.True(saved.FromText(text), $"{saved.Key} does not take back {text}");

        foreach (var (saved, text) in texts) Assert.Equal(text, saved.ToText());
        Assert.Equal("Rumah, \"kita\"", GameData.onlineApartmentsReferences[^1].roomName);
        Assert.Equal(1.5f, GameData.localApartments[^1].Furnitures[0].positionX);
        Assert.Equal(@"3|||Hint|||C:\", GameData.USING_COUPON_HISTORY[1]);
    }

    [Theory]
    [InlineData("DAY", "Monday")]
    [InlineData("DAY", "")]
    [InlineData("MONEY", "1.000")]
    [InlineData("CURRENTSMALLPETALIAS", "55")]
    [InlineData("FISHPROBTAMBAK", "{\"list\":[]}")]
    [InlineData("LOCAL_APARTMENTS", "{\"array\":[{\"Language\":\"x\"}]}")]
    public void A_damaged_text_changes_nothing(string key, string text)
    {
        var saved = GameData.All.First(s => s.Key == key);
        var before = saved.ToText();
        // A refusal has to be whole: the answer is false and the old value stands, even when the
        // text is valid JSON with the wrong content.
        Assert.False(saved.FromText(text));
        Assert.Equal(before, saved.ToText());
    }

    [Fact]
    public void Tables_keep_their_length_whatever_a_file_holds()
    {
        GameData.All.First(s => s.Key == "EVENT_COMPLETED").FromText("1,0,1");
        GameData.All.First(s => s.Key == "BACKPACK_ITEM").FromText("5,-1,7");
        GameData.All.First(s => s.Key == "BACKPACK_ITEM_EXPIRED").FromText("3,0,2");
        GameData.All.First(s => s.Key == "FISHPROBTAMBAK").FromText("{\"array\":[]}");

        Assert.Equal(GameData.EVENT_length, GameData.EVENT_COMPLETED.Length);
        Assert.Equal([1, 0, 1, 0], GameData.EVENT_COMPLETED[..4]);
        // Slot 0 joins item 5 with the 3 from the second text, and item -1 with 0 reads as a free
        // slot. The fourth place is in neither text and comes out free.
        Assert.Equal([new(5, 3), BagSlot.Free, new(7, 2), BagSlot.Free], GameData.Backpack[..4]);
        Assert.Equal(GameData.MAX_BACKPACK_SLOT, GameData.Backpack.Length);
        Assert.Equal(6, GameData.fishProbTambak.Length);
    }

    /// <summary>
    /// The sum of 1,000,000,000 and int.MaxValue is 3,147,483,647, which would wrap to a negative
    /// int, yet it must end at 2,000,000,000. Debts pass unchanged: 100 - 150 gives -50.
    /// </summary>
    [Theory]
    [InlineData(0, 2_000_000_000, 2_000_000_000)]
    [InlineData(0, 2_000_000_001, 2_000_000_000)]
    [InlineData(2_000_000_000, 2_000_000_000, 2_000_000_000)]
    [InlineData(1_000_000_000, int.MaxValue, 2_000_000_000)]
    [InlineData(-50, int.MaxValue, 2_000_000_000)]
    [InlineData(100, -150, -50)]
    [InlineData(100, -500_000_100, -500_000_000)]
    public void Money_ends_at_its_limit(int before, int gain, int after)
    {
        GameData.money = before;
        GameData.money += gain;
        Assert.Equal(after, GameData.money);
        // Added as long, because the same sum as int could wrap and seem to lie below the limit.
        var isTooMuch = (long)before + gain > GameData.MONEY_LIMIT;
        // A further sum brings no second notice
        if (isTooMuch) GameData.money += 5;
        // The pattern matches a queue of exactly one general notice, so a second notice fails the
        // test just as a missing one does.
        Assert.Equal(isTooMuch, GameData.popupQueue is [{ _popupName: popupName.generalNotice }]);
    }

    private static string Describe(FieldInfo field) => Describe(field.GetValue(null));

    /// <summary>
    /// Lists are described element by element, as the ToString of an array names only its type and
    /// would hide a change made in place. Dictionaries come before the list case because they are
    /// IEnumerable too.
    /// </summary>
    private static string Describe(object? value) => value switch
    {
        null => "nothing",
        PlayerLogs log => $"session {log.SequenceId}",
        IDictionary map => string.Join(';', map.Keys.Cast<object>().Select(key => $"{key}={map[key]}")),
        IEnumerable list and not string => "[" + string.Join(';', list.Cast<object>().Select(Describe)) + "]",
        _ => value.ToString()!,
    };

    /// <summary>Lists are changed in place, as the game does it.</summary>
    private static void Change(FieldInfo field)
    {
        // The grid comes before Array because SetValue with one index fails on two dimensions, and
        // Array before IList because an array is an IList that refuses Add. Arrays need at least
        // two elements, as place 1 is changed. Null, strings and single values reach the last
        // case, which assigns the field itself.
        switch (field.GetValue(null))
        {
            case int[,] grid: grid[1, 1] += 3; break;
            case Array array: array.SetValue(Another(array.GetType().GetElementType()!, array.GetValue(1)), 1); break;
            case IDictionary map when map.GetType().GenericTypeArguments is [var key, var value]: map[Sample(key)] = Sample(value); break;
            case IList list: list.Add(Sample(list.GetType().GenericTypeArguments[0])); break;
            case PlayerLogs log: log.SequenceId++; break;
            case var value: field.SetValue(null, Another(field.FieldType, value)); break;
        }
    }

    /// <summary>
    /// Numbers, flags and enums get a value that differs from the present one: 3 becomes 10, true
    /// becomes false. Null and other kinds get a sample, chosen without looking at the present
    /// value.
    /// </summary>
    private static object Another(Type type, object? present) => present switch
    {
        int number => number + 7,
        bool flag => !flag,
        Enum => Enum.GetValues(type).Cast<object>().First(value => !value.Equals(present)),
        _ => Sample(type),
    };

    /// <summary>
    /// An interface cannot be constructed, so IHandOver gets a concrete packet. An enum needs at
    /// least two values, since the second is taken. A type without a public parameterless
    /// constructor is created without running one, which leaves its fields at zero or null.
    /// </summary>
    private static object Sample(Type type) => type switch
    {
        _ when type == typeof(int) => 7,
        _ when type == typeof(bool) => true,
        _ when type == typeof(string) => "x",
        _ when type == typeof(System.Numerics.Vector2) => System.Numerics.Vector2.One,
        _ when type == typeof(Action) => () => { },
        _ when type == typeof(BagSlot) => new BagSlot(8, 4, 2),
        _ when type == typeof(IHandOver) => new wakingUpPacket(),
        _ when type.IsEnum => Enum.GetValues(type).GetValue(1)!,
        _ when type.GetConstructor([]) is { } make => make.Invoke([]),
        _ => RuntimeHelpers.GetUninitializedObject(type),
    };
}
